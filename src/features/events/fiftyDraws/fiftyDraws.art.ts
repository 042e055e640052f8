/*
 * Draws the banner, the title and the event's medallion. The banner's 632 by 270 match its place
 * in the dialog.
 */
import { banner, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'haoqi/ground.jpg': banner('hall', { hero: '吕布', width: 632, height: 270, light: 'fire' }),
  'cn/haoqi/bg_hq50c.png': title(['豪送五十抽', 'Fifty free draws']),
  'yunying/main/157.png': medallion(things.token('#d8432f', '#ffc53a'), '#3f7fb5'),
};
