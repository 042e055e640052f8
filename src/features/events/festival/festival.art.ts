/*
 * Maps picture paths to drawings for the festival pages. Each page has a view under fuli and a
 * title under cn/fuli with the same base name, which is what the scenes build their paths from.
 */
import { each, eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

/**
 * In the calls of each, the numbers take the place of the star, so 3772 gives
 * yunying/sub/3772.png. Ids in one group share one medallion, and a new panel id needs its number
 * added here to get a picture.
 */
export const pictures: Pictures = {
  'fuli/festival_goals.jpg': eventView('arena', { hero: '张飞', light: 'day' }),
  'fuli/festival_shop.jpg': eventView('market', { hero: '貂蝉', light: 'night' }),
  'fuli/festival_day.jpg': eventView('garden', { hero: '蔡文姬', light: 'dawn' }),
  'fuli/festival_gifts.jpg': eventView('treasure', { hero: '黄月英', light: 'dusk' }),
  'cn/fuli/festival_goals.png': title(['节日目标', 'Festival goals']),
  'cn/fuli/festival_shop.png': title(['特惠礼包', 'Festival packs']),
  'cn/fuli/festival_day.png': title(['每日特惠', 'Daily sale']),
  'cn/fuli/festival_gifts.png': title(['节日礼包', 'Festival gifts']),
  ...each('yunying/sub/*.png', [3762, 3772, 3775, 3782], () => medallion(things.drum('#d8432f', '#ffc53a'), '#3f7fb5')),
  ...each('yunying/sub/*.png', [3764, 3774, 3777, 3784, 3787], () =>
    medallion(things.chest('#d99a4c', '#ffc53a'), '#b8452f'),
  ),
  'yunying/sub/3767.png': medallion(things.bun('#fff3d6', '#d8432f'), '#8a5cc0'),
  'yunying/sub/3765.png': medallion(things.gift('#8a5cc0', '#ffc53a'), '#3f9c7f'),
};
