import { GridType } from '../../../data/GridPreset';
import {
  at,
  cells,
  dialog,
  grid,
  group,
  head,
  inset,
  middle,
  note,
  piece,
  progress,
  scene,
  stamp,
  text,
} from '../../../gamekit/kit';

import { rowHeights } from './statistics';

const { GRID_TYPE2, GRID_TYPE3, GRID_TYPE9 } = GridType;
const WIDTH = 608;
const { side: SIDE, unit: UNIT } = rowHeights;

const COLUMNS = [106, 240, 374];
const COLUMN = 126;

const title = (label: string, i: number) => note({ text: label, ...at(COLUMNS[i], 126, COLUMN, 28), ...middle });

const measure = <const T extends string, const B extends string, const S extends string>(
  names: { text: T; bar: B; share: S },
  tone: 'red' | 'jade' | 'blue',
  i: number,
) =>
  [
    text({ name: names.text, ...at(COLUMNS[i], 11, COLUMN, 34), ...middle }),
    progress({ name: names.bar, tone, x: COLUMNS[i] + 4, y: 49, width: COLUMN - 8, height: 28 }),
    text({
      name: names.share,
      ...at(COLUMNS[i], 48, COLUMN, 28),
      ...middle,
      fontSize: 18,
      color: '#fffdef',
      stroke: 4,
      strokeColor: '#3b2118',
    }),
  ] as const;

export const BattleDataDetailDialogScene = scene(
  'battle/BattleDataDetailDialog',
  dialog(
    '战斗数据',
    680,
    1040,
    inset(32, 66, 616, 940),
    cells(
      'panel',
      { x: 36, y: 72, width: WIDTH, height: 928, cellWidth: WIDTH, cellHeight: UNIT, columns: 1 },
      group(
        'side',
        { width: WIDTH, height: SIDE },
        piece('common/row_gold.png', { x: 4, y: 6, width: WIDTH - 8, height: 114 }),
        head({ name: 'head', x: 20, y: 8 }),
        text({ name: 'txtName', ...at(148, 30, 300, 60), valign: 'middle', fontSize: 28 }),
        stamp({ name: 'txtResult', x: 530, y: 62, width: 110, height: 72, labelSize: 34 }),
        title('输出', 0),
        title('治疗', 1),
        title('承受伤害', 2),
        note({ text: '出手回合', ...at(506, 126, 96, 28), ...middle }),
      ),
      group(
        'unit',
        { width: WIDTH, height: UNIT },
        piece('common/row.png', { x: 4, width: WIDTH - 8, height: UNIT - 6 }),
        grid({ name: 'head', x: 13, y: 5, scale: 0.76, type: GRID_TYPE2 | GRID_TYPE3 | GRID_TYPE9 }),
        ...measure({ text: 'txtDamage', bar: 'jinduRed', share: 'txtDamage1' }, 'red', 0),
        ...measure({ text: 'txtLift', bar: 'jinduGreen', share: 'txtLift1' }, 'jade', 1),
        ...measure({ text: 'txtDefend', bar: 'jinduBlue', share: 'txtDefend1' }, 'blue', 2),
        text({ name: 'txtCnt', ...at(506, 0, 96, UNIT - 6), ...middle, fontSize: 26 }),
      ),
    ),
  ),
);
