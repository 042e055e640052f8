import { medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'cn/kingWorld/image_bwjl.png': title(['霸王降临', 'A king is waiting'], 420, 96),
  'yunying/main/103.png': medallion(things.sword('#dfe8f2', '#c8402f'), '#c8402f'),
};
