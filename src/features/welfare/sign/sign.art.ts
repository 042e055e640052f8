/*
 * Draws the calendar's ground, and one scroll medallion for the numbers 36 and 263.
 */
import { each, eventView, medallion, type Pictures, things } from '../../../../art/draw';

export const pictures: Pictures = {
  'center/flzx_bg_mrqd.jpg': eventView('garden', { hero: '大乔', light: 'day' }),
  ...each('yunying/sub/*.png', [36, 263], () => medallion(things.scroll('#fff3d6', '#d8432f'), '#3f7fb5')),
};
