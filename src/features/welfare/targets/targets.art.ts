/*
 * Draws the grounds, titles and medallions of the target pages. The scenes build their paths from
 * the names monthly, days and week, and ChargeActPanel builds its own from daily and total while
 * running, so a key has to change together with the place that builds it. The numbers 195 and 264
 * share one lantern.
 */
import { each, eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'center/monthly.jpg': eventView('farm', { hero: '黄盖', light: 'autumn' }),
  'center/days.jpg': eventView('treasure', { hero: '孙策', light: 'day' }),
  'center/week.jpg': eventView('garden', { hero: '甄姬', light: 'dawn' }),
  'center/daily.jpg': eventView('city', { hero: '周瑜', light: 'dusk' }),
  'center/total.jpg': eventView('heaven', { hero: '貂蝉', light: 'night' }),
  'cn/center/monthly.png': title(['本月目标', 'This month']),
  'cn/center/days.png': title(['积天豪礼', 'Day by day']),
  'cn/center/week.png': title(['开工豪礼', 'Week gifts']),
  'cn/center/daily.png': title(['充值有礼', 'Seven days']),
  'cn/center/total.png': title(['累计豪礼', 'All in all']),
  'yunying/sub/65.png': medallion(things.wheat('#ffc53a', '#c8402f'), '#3f9c7f'),
  'yunying/sub/82.png': medallion(things.ingot('#ffc53a'), '#b8452f'),
  ...each('yunying/sub/*.png', [195, 264], () => medallion(things.lantern('#ef5a44', '#ffc53a'), '#3f7fb5')),
  'yunying/sub/294.png': medallion(things.coins('#ffc53a', '#ffd76c'), '#8a5cc0'),
  'yunying/sub/295.png': medallion(things.chest('#d99a4c', '#ffc53a'), '#22527c'),
};
