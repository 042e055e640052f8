/*
 * Draws grounds, titles and medallions for the goal pages. Where several events look alike, one
 * pattern path is filled with each of their numbers.
 */
import { each, eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

const growth = title(['神将成长', 'Growing heroes']);
/**
 * Made once and shared by the numbers below: 121 and 4404 get the day, 3083 and 4304 the night.
 */
const grounds = {
  day: eventView('arena', { hero: '吕布', light: 'day' }),
  night: eventView('cave', { hero: '妲己', light: 'spirit' }),
};

export const pictures: Pictures = {
  ...each('limitHero/*.jpg', [121, 4404], () => grounds.day),
  ...each('limitHero/*.jpg', [3083, 4304], () => grounds.night),
  ...each('cn/limitHero/*.png', [121, 3083, 4304, 4404], () => growth),
  'limitHero/dbyl_bg.jpg': eventView('camp', { hero: '貂蝉', light: 'dusk' }),
  'limitHero/dbyl_bg1.jpg': eventView('heaven', { hero: '哪吒', light: 'dawn' }),
  'cn/limitHero/h_image_dbyl.png': title(['达标有礼', 'Goals']),
  'cn/limitHero/h_image_bjph.png': title(['招募有礼', 'Rewards for draws']),
  ...each('yunying/sub/*.png', [121, 3083, 4304, 4404], () => medallion(things.crown('#ffc53a', '#c8402f'), '#c8402f')),
  ...each('yunying/sub/*.png', [117, 3084, 4305, 4405], () =>
    medallion(things.scroll('#d8432f', '#ffc53a'), '#3f7fb5'),
  ),
};
