import {
  at,
  box,
  dailyGift,
  eventGround,
  image,
  insetDown,
  mark,
  middle,
  packRows,
  piece,
  priceButton,
  scene,
  text,
} from '../../../gamekit/kit';

export const WonderfulGiftPanelScene = scene(
  'yuying/welfare/WonderfulGiftPanel',
  eventGround(
    { ground: 'res/image/com/center/flash.jpg', title: 'res/image/cn/center/flash.png' },
    mark({ text: '每日刷新 优惠不停', ...at(14, 124, 420, 40), ...middle, fontSize: 26, color: '#9dffc4' }),
    dailyGift('btnMianfei', { label: '免费礼包', x: 40, y: 172 }),
    insetDown(30, 300, 30, 24),
    packRows(
      'packs',
      { left: 42, width: 636, top: 312, height: 470, isNamed: true, elastic: 0 },
      image({ name: 'icon', ...at(402, 44, 76, 76) }),
    ),
    box(
      { name: 'boxOne', left: 42, top: 796, width: 636, height: 108 },
      piece('common/row_gold.png', { width: 636, height: 108 }),
      text({ text: '一键购买所有礼包', ...at(24, 14, 380, 40), valign: 'middle', fontSize: 26 }),
      text({ name: 'txtOldPrice', ...at(24, 58, 300, 34), valign: 'middle' }),
      priceButton('all', { x: 416, y: 16, tone: 'red' }),
    ),
  ),
);
