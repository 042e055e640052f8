import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  costLine,
  gain,
  grid,
  group,
  growth,
  heading,
  inset,
  middle,
  note,
  piece,
  redDot,
  scene,
  text,
} from '../../../gamekit/kit';
import { ALTAR, PAGE } from '../sizes';

const FOOT = PAGE - 92;
const level = { valign: 'middle', fontSize: 36 } as const;

export const FuWenLvPanelScene = scene(
  'fuwen/FuWenLvPanel',
  box(
    { width: 600, height: PAGE, through: true },
    inset(36, ALTAR + 8, 528, 244),
    text({ name: 'txtCurLv', ...at(76, ALTAR + 20, 180, 60), align: 'center', ...level }),
    piece('common/arrow_right.png', { x: 280, y: ALTAR + 30, width: 40, height: 40 }),
    text({ name: 'txtNextLv', ...at(344, ALTAR + 20, 180, 60), align: 'center', ...level, color: gain }),
    piece('common/divider.png', { x: 66, y: ALTAR + 86, width: 468 }),
    growth('growth', 460, { x: 70, y: ALTAR + 108 }),
    note({ text: '稀有属性以及技能不受升级影响', ...at(40, ALTAR + 206, 520, 36), ...middle }),
    box({ name: 'gains', x: 300, y: ALTAR - 20, width: 0, height: 0 }),
    group(
      'boxCost',
      { y: ALTAR + 268, width: 600, height: 250, through: true },
      heading({ label: '升级材料', x: 60 }),
      grid({ name: 'grid', type: GridPreset.ITEM1, x: 245, y: 60 }),
      costLine({ name: 'gold', y: 190 }),
    ),
    button({ name: 'btnUp', label: '升级', x: 180, y: FOOT, width: 240 }),
    redDot({ name: 'redUp', x: 396, y: FOOT - 6 }),
    button({ name: 'btnTu', label: '突破', tone: 'gold', x: 180, y: FOOT, width: 240 }),
    redDot({ name: 'redTu', x: 396, y: FOOT - 6 }),
  ),
);
