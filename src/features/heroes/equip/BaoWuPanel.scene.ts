import { GridPreset, GridType } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import {
  at,
  button,
  cells,
  dialog,
  emptyState,
  grid,
  inset,
  mark,
  middle,
  note,
  piece,
  progress,
  scene,
  several,
} from '../../../gamekit/kit';

const food = (i: number) => grid({ x: 106 + i * 118, y: 246, scale: 0.9, type: GridType.GRID_TYPE8 });

export const BaoWuPanelScene = scene(
  'heroSystem/BaoWuPanel',
  dialog(
    '宝物升星',
    660,
    960,
    piece('common/glow.png', { x: 350, y: 20, width: 230, height: 230 }),
    grid({ name: 'now', x: 150, y: 80, type: GridPreset.ITEM2 }),
    piece('common/arrow_right.png', { x: 308, y: 116 }),
    grid({ name: 'next', x: 400, y: 80, type: GridPreset.ITEM2 }),
    note({ text: '请放入可吞噬的宝物材料', ...at(40, 206, 580, 32), ...middle, fontSize: 20 }),
    several('foods', 4, food),
    progress({ name: 'bar', x: 122, y: 364, width: 416, height: 34, tone: 'gold' }),
    mark({ name: 'txtExp', ...at(122, 364, 416, 32), ...middle }),
    inset(32, 414, 596, 420),
    emptyState('empty', '仓库里没有可吞噬的宝物', { x: 130, y: 540 }),
    cells(
      'list',
      {
        ...at(40, 420, 580, 408),
        ...{ cellWidth: 110, cellHeight: 110 },
        columns: 4,
        spacingX: 24,
        spacingY: 14,
        paddingTop: 12,
        paddingBottom: 12,
        paddingLeft: 34,
      },
      ...cellLayers(GridType.GRID_TYPE8),
    ),
    button({ name: 'btnUp', label: '升星', tone: 'jade', x: 230, y: 852 }),
  ),
);
