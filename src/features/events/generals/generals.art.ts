/*
 * Draws the ground, title and medallion of the famous generals, keyed by the paths they replace.
 */
import { eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'kaifu/bg_11609.jpg': eventView('arena', { hero: '黄忠', light: 'dusk' }),
  'cn/kaifu/img_11609.png': title(['名将挑战', 'Famous generals']),
  'yunying/sub/265.png': medallion(things.axe('#8fa8c4', '#b8452f'), '#c8862f'),
};
