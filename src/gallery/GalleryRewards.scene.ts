import {
  claim,
  dayTabs,
  heading,
  image,
  inset,
  note,
  ownRow,
  page,
  place,
  plate,
  priceButton,
  progress,
  ribbon,
  rows,
  scene,
  stamp,
  tabStrip,
  text,
} from '../gamekit/kit';

const line = () =>
  [
    place('place', 624, 88),
    image({ name: 'imgHead', x: 110, y: 6, width: 76, height: 76 }),
    text({ name: 'txtName', x: 200, y: 14, fontSize: 24 }),
    note({ name: 'txtPower', x: 200, y: 48 }),
  ] as const;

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
    heading({ label: '排行', x: 120, y: 312 }),
    rows('ranks', { x: 48, y: 358, width: 624, height: 284, rowHeight: 88, spacingY: 6 }, ...line()),
    ownRow('own', { x: 48, y: 652, width: 624, height: 88 }, ...line()),
    heading({ label: '领取', x: 120, y: 752 }),
    rows(
      'gifts',
      { x: 48, y: 798, width: 624, height: 216, rowHeight: 68, spacingY: 6 },
      text({ name: 'txtTask', x: 18, y: 8, width: 250, height: 28 }),
      progress({ name: 'bar', x: 18, y: 38, width: 250, height: 20 }),
      claim('claim', { x: 478, y: 4 }),
    ),
    priceButton('buy', { x: 50, y: 1034 }),
    priceButton('pay', { x: 262, y: 1042, tone: 'jade', small: true }),
    ribbon({ label: '8折', x: 404, y: 1026, width: 130, tone: 'gold' }),
    plate({ label: '贵族 3', x: 408, y: 1082 }),
    stamp({ label: '已售罄', x: 608, y: 1070 }),
  ),
);
