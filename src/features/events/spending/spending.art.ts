/*
 * Draws the ground and the title of the spending page, and one ingot icon for both of its events,
 * 245 and 3097.
 */
import { each, eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'fuli/xfyl_bg.jpg': eventView('treasure', { hero: '孙权', light: 'night' }),
  'cn/fuli/h_image_xfyl.png': title(['消费有礼', 'Spending gifts']),
  ...each('yunying/sub/*.png', [245, 3097], () => medallion(things.ingot('#ffb52e'), '#8146b4')),
};
