import { medallion, type Pictures, things } from '../../../../art/draw';

export const pictures: Pictures = {
  'yunying/main/4200.png': medallion(things.lotus('#ff9ac0', '#ffc53a'), '#3f7fb5'),
};
