import { GridPreset, GridType } from '../../../data/GridPreset';
import { button, cells, dialog, emptyState, grid, insetDown, scene } from '../../../gamekit/kit';

export const YuPeiSelectPanelScene = scene(
  'smithy/peishi/YuPeiSelectPanel',
  dialog(
    '材料选择',
    640,
    700,
    insetDown(34, 66, 34, 138),
    cells(
      'list',
      {
        x: 50,
        top: 80,
        width: 540,
        bottom: 146,
        cellWidth: 110,
        cellHeight: 110,
        columns: 4,
        spacingX: 33,
        spacingY: 20,
      },
      grid({ name: 'pendant', type: GridPreset.ITEM2 | GridType.GRID_TYPE9 }),
    ),
    emptyState('empty', '没有强化过的佩玉', { x: 120, y: 220 }),
    button({ name: 'btnSure', label: '确定', x: 210, bottom: 42, width: 220 }),
  ),
);
