import { medallion, type Pictures, things } from '../../../../art/draw';

export const pictures: Pictures = {
  'yunying/main/4200.png': medallion(things.mask('#ffe9a8', '#d8432f'), '#c8862f'),
};
