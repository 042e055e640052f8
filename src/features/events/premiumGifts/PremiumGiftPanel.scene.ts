import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  freesPicture,
  group,
  image,
  insetDown,
  lineGrids,
  mark,
  middle,
  note,
  piece,
  press,
  priceButton,
  redDot,
  rows,
  scene,
  stamp,
} from '../../../gamekit/kit';

const ROW = 150;

export const PremiumGiftPanelScene = scene(
  'limitHero/PremiumGiftPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0 },
    image({ name: 'ground', width: 720, height: 1200 }, freesPicture()),
    image({ name: 'imgAd', x: 14, y: 12, width: 420, height: 110 }),
    mark({ name: 'txtEnd', ...at(14, 124, 420, 40), ...middle, fontSize: 26, color: '#9dffc4' }),
    piece('common/toast.png', { ...at(-60, 246, 600, 44) }),
    mark({ text: '每档均可获得对应的VIP经验', ...at(36, 250, 440, 36), valign: 'middle', color: '#ffef91' }),
    group(
      'daily',
      { x: 24, y: 166, width: 84, height: 84 },
      press(),
      box({ name: 'light', x: 42, y: 40 }),
      piece('common/btn_round.png', { width: 80, height: 80 }),
      image({ name: 'icon', x: 14, y: 10, width: 52, height: 52 }),
      mark({ name: 'count', ...at(0, 46, 80, 28), ...middle, fontSize: 20 }),
      redDot({ name: 'dot', x: 58, y: -4 }),
    ),
    mark({ name: 'txtDaily', text: '每日礼', ...at(112, 190, 120, 36), valign: 'middle', fontSize: 24 }),
    insetDown(30, 300, 30, 24),
    rows(
      'gifts',
      { left: 42, width: 636, top: 312, bottom: 36, rowHeight: ROW },
      lineGrids({ name: 'items', x: 16, y: 24, scale: 0.9, type: GridPreset.ITEM1 }),
      note({ name: 'txtLeft', ...at(486, 22, 132, 30), ...middle, fontSize: 20 }),
      priceButton('buy', { x: 486, y: 60, small: true }),
      stamp({ name: 'soldOut', label: '已售罄', x: 552, y: 90, visible: false }),
    ),
  ),
);
