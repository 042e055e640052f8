import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  cells,
  cellsOf,
  eventGround,
  grid,
  group,
  image,
  inset,
  mark,
  middle,
  moneyItem2,
  pageDot,
  piece,
  priceButton,
  rewardRows,
  ribbon,
  scene,
  several,
  signButton,
  smallButton,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { PAGE } from './sizes';

const TOP = 322;
const SLOT = { width: 136, height: 236 };

/** Six prizes on the way, three in a line, and beside them the great one. */
const slot = (i: number) => {
  const isGreat = i === 6;
  const { width, height } = isGreat ? { width: 200, height: 2 * SLOT.height + 8 } : SLOT;
  const place = isGreat
    ? { x: 432, y: 4 }
    : { x: 4 + (i % 3) * (SLOT.width + 6), y: 4 + Math.floor(i / 3) * (SLOT.height + 8) };
  const buttons = height - 84;
  return box(
    { ...place, width, height },
    piece('common/row.png', { name: 'ground', width, height }),
    ...(isGreat ? [ribbon({ name: 'imgFlag', tone: 'gold', label: '财神大奖', ...at(0, 10, width, 50) })] : []),
    grid({
      name: 'cell',
      x: isGreat ? 23 : 13,
      y: isGreat ? 130 : 24,
      scale: isGreat ? 1.4 : 1,
      type: GridPreset.ITEM1,
    }),
    priceButton('buy', { x: (width - 132) / 2, y: buttons, small: true }),
    smallButton({ name: 'btnGet', label: '领取', x: (width - 132) / 2, y: buttons }),
    group(
      'box',
      { y: buttons + 12, width, height: 34 },
      image({ name: 'icon', width: 32, height: 32 }),
      text({ name: 'count', height: 34, valign: 'middle' }),
    ),
  );
};

export const CaishenTaskPanelScene = scene(
  'caishen/CaishenTaskPanel',
  eventGround(
    { ground: 'caishen/BG_caishenrenwu.jpg', title: 'cn/caishen/prizes.png' },
    moneyItem2({ name: 'money', x: 24, y: 176, width: 180 }),
    signButton('help', { name: 'btnHelp', x: 214, y: 176 }),
    tabRow('tabs', { x: 36, y: 250, width: 400 }, '财神任务', '财神大奖'),
    box(
      { name: 'boxAbout', ...at(446, 254, 244, 44), through: true },
      piece('common/toast.png', { width: 244, height: 44 }),
      mark({ text: '每日0点重置', ...at(16, 4, 212, 36), ...middle, color: '#ffef91' }),
    ),
    inset(30, 310, 660, 604),
    box(
      { name: 'boxReward', left: 42, top: TOP, ...PAGE, height: 580 },
      box(
        { name: 'strip', ...PAGE, clip: true },
        several('pages', 2, () => box(PAGE, several('slots', 7, slot))),
      ),
      signButton('left', { name: 'btnPer', x: 150, y: 498 }),
      signButton('right', { name: 'btnNext', x: 426, y: 498 }),
      cells('dots', { ...at(212, 523, 212, 26), ...cellsOf(26, 26, 0), spacingX: 14 }, pageDot({ name: 'dot' })),
    ),
    rewardRows('tasks', at(42, TOP, PAGE.width, 580)),
  ),
);
