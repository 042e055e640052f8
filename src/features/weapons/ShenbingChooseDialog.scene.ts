import { GridPreset } from '../../data/GridPreset';
import { at, button, cells, dialog, emptyState, grid, insetDown, middle, scene, text } from '../../gamekit/kit';

export const ShenbingChooseDialogScene = scene(
  'weapons/ShenbingChooseDialog',
  dialog(
    '武将选择',
    660,
    860,
    insetDown(36, 66, 36, 138),
    cells(
      'list',
      {
        x: 50,
        top: 78,
        width: 560,
        bottom: 146,
        cellWidth: 130,
        cellHeight: 156,
        columns: 4,
        spacingX: 13,
        spacingY: 8,
      },
      grid({ name: 'hero', x: 10, y: 6, type: GridPreset.HERO2 }),
      text({ name: 'txtName', ...at(0, 120, 130, 32), ...middle, fontSize: 20 }),
    ),
    emptyState('empty', '没有合适的武将', { x: 130, y: 300 }),
    button({ name: 'btnSure', label: '确认', x: 220, bottom: 44, width: 220 }),
  ),
);
