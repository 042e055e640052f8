import { GridPreset, GridType } from '../../data/GridPreset';
import { at, cells, dialog, grid, insetDown, piece, plate, press, scene, tabRow, text } from '../../gamekit/kit';

const CARD = { width: 288, height: 150 };

export const ShenbingBagDialogScene = scene(
  'weapons/ShenbingBagDialog',
  dialog(
    '神兵选择',
    680,
    980,
    tabRow('tabs', { x: 40, y: 62, width: 600 }, '全部', '红', '橙', '紫'),
    insetDown(34, 124, 34, 46),
    cells(
      'list',
      {
        x: 46,
        top: 134,
        width: 588,
        bottom: 56,
        cellWidth: CARD.width,
        cellHeight: CARD.height,
        columns: 2,
        spacingX: 12,
        spacingY: 12,
      },
      piece('common/row.png', { name: 'ground', ...CARD }),
      press(),
      grid({ name: 'weapon', x: 12, y: 20, type: GridPreset.ITEM2 }),
      text({ name: 'txtName', ...at(132, 10, 148, 42), valign: 'middle', fontSize: 20, wrap: true, leading: 0 }),
      piece('common/icon_power.png', { name: 'iconPower', ...at(130, 52, 28, 28) }),
      text({ name: 'txtZdl', ...at(162, 50, 116, 32), valign: 'middle', fontSize: 20 }),
      grid({ name: 'hero', x: 134, y: 80, scale: 0.54, type: GridType.GRID_TYPE0 }),
      text({ name: 'txtHero', ...at(200, 90, 80, 40), valign: 'middle', fontSize: 20 }),
      plate({ name: 'canWake', tone: 'red', label: '可激活', x: 134, y: 88, width: 130 }),
    ),
  ),
);
