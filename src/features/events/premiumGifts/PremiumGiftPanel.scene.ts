import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  changingGround,
  dailyGift,
  image,
  insetDown,
  lineGrids,
  mark,
  middle,
  note,
  priceButton,
  rows,
  scene,
  stamp,
} from '../../../gamekit/kit';

export const PremiumGiftPanelScene = scene(
  'limitHero/PremiumGiftPanel',
  changingGround(
    '每档均可获得对应的VIP经验',
    dailyGift('daily', { x: 336, y: 126 }),
    image({ name: 'dailyIcon', ...at(340, 128, 40, 40) }),
    mark({ name: 'dailyCount', ...at(376, 130, 70, 36), valign: 'middle' }),
    insetDown(30, 300, 30, 24),
    rows(
      'gifts',
      { left: 42, width: 636, top: 312, bottom: 36, rowHeight: 150 },
      lineGrids({ name: 'items', x: 16, y: 24, scale: 0.9, type: GridPreset.ITEM1 }),
      note({ name: 'txtLeft', ...at(486, 22, 132, 30), ...middle, fontSize: 20 }),
      priceButton('buy', { x: 486, y: 60, small: true }),
      stamp({ name: 'soldOut', label: '已售罄', x: 552, y: 90, visible: false }),
    ),
  ),
);
