import { GridType } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import { at, cells, cellsOf, dialog, emptyState, inset, rarityFilter, scene } from '../../../gamekit/kit';

export const BagTujianPanelScene = scene(
  'bag/BagTujianPanel',
  dialog(
    '宝物图鉴',
    680,
    860,
    rarityFilter('btnSubTab', { x: 135, y: 70 }, 1, 2, 3, 4, 5, 6),
    inset(30, 142, 620, 680),
    cells(
      'bagPanel',
      {
        ...at(34, 146, 612, 672),
        ...cellsOf(110, 110, 5),
        spacingX: 8,
        spacingY: 21,
        paddingTop: 14,
        paddingLeft: 15,
        paddingBottom: 14,
      },
      ...cellLayers(GridType.GRID_TYPE1 | GridType.GRID_TYPE8),
    ),
    emptyState('empty', '还没有这样的宝物', { centerX: 0, y: 400 }),
  ),
);
