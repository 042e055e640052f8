/*
 * Draws a ground, a title and a medallion for each of the three pack pages. packs.scene.ts builds
 * its paths from the names packs_day, packs_week and packs_month, so a key changed here has to
 * change there as well.
 */
import { eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'center/packs_day.jpg': eventView('market', { hero: '大乔', light: 'day' }),
  'center/packs_week.jpg': eventView('camp', { hero: '赵云', light: 'dusk' }),
  'center/packs_month.jpg': eventView('hall', { hero: '曹操', light: 'night' }),
  'cn/center/packs_day.png': title(['每日礼包', 'Daily packs']),
  'cn/center/packs_week.png': title(['每周礼包', 'Weekly packs']),
  'cn/center/packs_month.png': title(['每月礼包', 'Monthly packs']),
  'yunying/sub/79.png': medallion(things.gift('#3f9c7f', '#ffc53a'), '#c8402f'),
  'yunying/sub/80.png': medallion(things.gift('#8a5cc0', '#ffc53a'), '#3f7fb5'),
  'yunying/sub/81.png': medallion(things.gift('#d8432f', '#ffc53a'), '#8a5cc0'),
};
