import { GridPreset } from '../../../data/GridPreset';
import { at, cells, cellsOf, dialog, emptyState, grid, inset, rarityFilter, scene } from '../../../gamekit/kit';

export const QiLingBagPanelScene = scene(
  'heroSystem/qiling/QiLingBagPanel',
  dialog(
    '器灵图鉴',
    680,
    860,
    rarityFilter('btnSubTab', { x: 205, y: 70 }, 6, 5, 4, 3),
    inset(30, 142, 620, 680),
    cells(
      'bagPanel',
      { ...at(34, 146, 612, 672), ...cellsOf(110, 110, 5), spacingX: 8, spacingY: 21, paddingTop: 14, paddingLeft: 15 },
      grid({ name: 'cell', type: GridPreset.ITEM2 }),
    ),
    emptyState('empty', '还没有这样的器灵', { centerX: 0, y: 400 }),
  ),
);
