import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  costLine,
  grid,
  heading,
  image,
  inset,
  mark,
  middle,
  piece,
  redDot,
  scene,
  signButton,
  text,
} from '../../../gamekit/kit';
import { PAGE } from '../sizes';
import { stageLights } from './stageLights';

const FOOT = PAGE - 92;

const rune = <const N extends 1 | 2>(n: N, x: number) =>
  [
    grid({ name: `grid${n}`, type: GridPreset.ITEM2, scale: 1.3, x, y: 74 }),
    mark({ name: `txtName${n}`, ...at(x - 40, 232, 223, 40), ...middle, fontSize: 24 }),
  ] as const;

export const FuwenJinglianScene = scene(
  'fuwen/FuwenJinglian',
  box(
    { width: 600, height: PAGE, through: true },
    image({ skin: 'fuwen/refining.png', x: 16, width: 568, height: 330 }),
    ...rune(1, 76),
    piece('common/arrow_right.png', { x: 276, y: 118, width: 48, height: 48 }),
    ...rune(2, 381),
    signButton('help', { name: 'btnHelp', x: 516, y: 6 }),
    heading({ label: '精炼加成', x: 60, y: 344 }),
    inset(36, 386, 528, 162),
    stageLights('stages', 74, 400),
    heading({ label: '精炼材料', x: 60, y: 566 }),
    grid({ name: 'costGrid1', type: GridPreset.ITEM2, x: 150, y: 614 }),
    redDot({ name: 'redCost', x: 240, y: 606 }),
    text({ name: 'txtCnt1', ...at(150, 728, 54, 34), align: 'right', valign: 'middle' }),
    text({ name: 'txtNeed1', text: '/1', ...at(206, 728, 54, 34), valign: 'middle' }),
    grid({ name: 'grid', type: GridPreset.ITEM1, x: 340, y: 614 }),
    costLine({ name: 'gold', y: 772 }),
    button({ name: 'btnJinglian', label: '精炼', x: 180, y: FOOT, width: 240 }),
    redDot({ name: 'redJinglian', x: 396, y: FOOT - 6 }),
  ),
);
