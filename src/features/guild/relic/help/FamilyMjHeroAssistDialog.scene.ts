import { GridPreset, GridType } from '../../../../data/GridPreset';
import { cellLayers } from '../../../../gamekit/cells/layers';
import { at, button, cells, dialog, emptyState, inset, lineGrids, middle, note, scene } from '../../../../gamekit/kit';

const WIDTH = 660;

export const FamilyMjHeroAssistDialogScene = scene(
  'family/familyMj/FamilyMjHeroAssistDialog',
  dialog(
    // The blank tells it from the choice of somebody to carry a weapon.
    '武将选择 ',
    WIDTH,
    960,
    lineGrids({ name: 'rewards', y: 76, scale: 0.9, type: GridPreset.ITEM1 }),
    note({ text: '武将仅用于帮助完成收集，不会消耗', ...at(40, 186, WIDTH - 80, 32), ...middle, fontSize: 20 }),
    inset(32, 224, 596, 600),
    cells(
      'list',
      {
        ...at(40, 230, 580, 588),
        cellWidth: 110,
        cellHeight: 110,
        columns: 4,
        spacingX: 26,
        spacingY: 45,
        paddingTop: 18,
        paddingBottom: 40,
        paddingLeft: 31,
      },
      ...cellLayers(GridType.GRID_TYPE2 | GridType.GRID_TYPE3),
    ),
    emptyState('empty', '没有合适的武将', { x: 130, y: 430 }),
    button({ name: 'btnSure', label: '确定', x: 230, y: 846 }),
  ),
);
