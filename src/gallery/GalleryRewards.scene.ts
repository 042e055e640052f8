import {
  dayTabs,
  heading,
  image,
  inset,
  page,
  plate,
  priceButton,
  ranking,
  rewardRows,
  ribbon,
  scene,
  stamp,
  tabStrip,
} from '../gamekit/kit';

/** What events are furnished with: days, rankings, rewards and offers. */
export const GalleryRewardsScene = scene(
  'gallery/GalleryRewards',
  page(
    '奖励',
    {},
    tabStrip('pages', { x: 36, y: 108 }),
    inset(36, 170, 648, 960),
    dayTabs('days', { x: 50, y: 186 }, (day) => [
      image({ skin: `common/cell_${day}.png`, x: 13, y: 12, width: 57, height: 57 }),
    ]),
    heading({ label: '排行', x: 120, y: 308 }),
    ranking('ranks', 624, { x: 48, y: 352, height: 336 }),
    heading({ label: '领取', x: 120, y: 696 }),
    rewardRows('gifts', { x: 48, y: 740, width: 624, height: 306 }),
    priceButton('buy', { x: 50, y: 1050 }),
    priceButton('pay', { x: 262, y: 1058, tone: 'jade', small: true }),
    ribbon({ label: '8折', x: 404, y: 1044, width: 130, tone: 'gold' }),
    plate({ label: '贵族 3', x: 408, y: 1094 }),
    stamp({ label: '已售罄', x: 608, y: 1088 }),
  ),
);
