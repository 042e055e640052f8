/*
 * Draws the banner and the slogan in the sizes that the scene gives them, 618 by 150 and 380 by
 * 92.
 */
import { banner, type Pictures, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'seventarget/banner.jpg': banner('camp', { hero: '诸葛亮', light: 'dawn', width: 618, height: 150 }),
  'cn/seventarget/slogan.png': title(['七日建功', 'Seven days of glory'], 380, 92),
};
