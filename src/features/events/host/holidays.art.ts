import { medallion, type Pictures, things } from '../../../../art/draw';

/** The ways to the great holidays, whose groups several events fill. */
export const pictures: Pictures = {
  'yunying/main/410.png': medallion(things.rocket('#e8402a', '#ffc53a'), '#3f5f9c'),
  'yunying/main/411.png': medallion(things.crackers('#e2452a', '#ffc53a'), '#3f9c7f'),
  'yunying/main/4301.png': medallion(things.crown('#ffe9a8', '#3f7fb5'), '#3f5f9c'),
  'yunying/main/4401.png': medallion(things.lotus('#ffd9e4', '#ffc53a'), '#c8862f'),
  'yunying/main/412.png': medallion(things.flute('#ffd88a', '#ffc53a'), '#8a5cc0'),
};
