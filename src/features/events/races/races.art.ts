/*
 * Maps picture paths to drawings for the race pages: grounds, titles and round icons. A page
 * picture comes in a pair, the ground as folder/name.jpg and the lettering as cn/folder/name.png,
 * and racePage builds both paths from the same two words.
 */
import { each, eventView, medallion, type Pictures, things, title, view } from '../../../../art/draw';

/**
 * A key has to match the path that a scene asks for. The star in each() stands for the numbers
 * beside it, so 3763 gives yunying/sub/3763.png.
 */
export const pictures: Pictures = {
  'races/podium.jpg': view('arena', { width: 632, height: 266, horizon: 0.5, light: 'dusk' }),
  'kaifu/heroes_race.jpg': eventView('mountain', { hero: '吕布', light: 'dusk' }),
  'cn/kaifu/heroes_race.png': title(['群雄争锋', 'Who is strongest']),
  'fuli/festival_race.jpg': eventView('city', { hero: '孙尚香', light: 'night' }),
  'cn/fuli/festival_race.png': title(['冲榜有礼', 'Festival race']),
  'fuli/points_race.jpg': eventView('camp', { hero: '周瑜', light: 'dawn' }),
  'cn/fuli/points_race.png': title(['积分排行', 'Race for points']),
  'nationalDay/rocket_race.jpg': eventView('city', { hero: '小乔', light: 'night' }),
  'cn/nationalDay/rocket_race.png': title(['礼花排行', 'Sky lighters']),
  'yunying/sub/403.png': medallion(things.crown('#ffc53a', '#d8432f'), '#43346e'),
  'yunying/sub/241.png': medallion(things.crown('#ffc53a', '#d8432f'), '#3f7fb5'),
  'yunying/sub/277.png': medallion(things.drum('#3f7fb5', '#ffc53a'), '#b8452f'),
  ...each('yunying/sub/*.png', [3763, 3773, 3776, 3783], () =>
    medallion(things.crown('#ffc53a', '#d8432f'), '#8a5cc0'),
  ),
  'yunying/main/3040.png': medallion(things.coin('#ffd35c'), '#3f9c7f'),
};
