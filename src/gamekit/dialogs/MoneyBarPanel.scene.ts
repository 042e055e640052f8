import { several } from '../../engine/scene';
import { at, BEYOND, box, mark, middle, newsDot, piece, press, progress, redDot, scene } from '../../uikit/kit';
import { head } from '../cells/headPart';
import { moneyItem } from '../widgets/moneyParts';

const line = { x: 112, width: 156, valign: 'middle' } as const;

export const MoneyBarPanelScene = scene(
  'commonpanel/MoneyBarPanel',
  box(
    { name: 'ground', left: 0, right: 0, height: 96 },
    piece('common/bar_top.png', { left: 0, right: 0, y: -BEYOND, height: 96 + BEYOND }),
  ),
  head({ name: 'head', x: 6, y: 7, scale: 0.86 }, press()),
  piece('common/plate_red.png', { x: 62, y: 76, width: 50, height: 30 }),
  mark({ name: 'txtLv', ...at(64, 73, 50, 30), ...middle, fontSize: 20, stroke: 3 }),
  newsDot({ name: 'redHead', x: 82, y: 4 }),
  mark({ name: 'txtName', y: 4, height: 28, ...line }),
  progress({ name: 'exp', x: 112, y: 33, width: 148, height: 16, inset: 3 }),
  piece('common/icon_power.png', { x: 110, y: 50, width: 30, height: 30 }),
  mark({ name: 'txtZhanli', y: 50, height: 30, ...line, x: 144, width: 124, color: '#ffe07a' }),
  box(
    { name: 'box', y: 12, height: 60 },
    several('money', 4, () => moneyItem({})),
    redDot({ name: 'redJinbi', y: -2 }),
  ),
);
