import { GridPreset } from '../../data/GridPreset';
import {
  at,
  cells,
  dialog,
  grid,
  image,
  insetDown,
  piece,
  plate,
  press,
  rect,
  scene,
  tabRow,
  text,
} from '../../gamekit/kit';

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
      text({ name: 'txtName', ...at(132, 14, 148, 36), valign: 'middle', fontSize: 24 }),
      grid({ name: 'hero', x: 134, y: 54, scale: 0.74, type: GridPreset.HERO2 }),
      rect({ name: 'shade', ...at(12, 20, 110, 110), fill: '#1c100c', alpha: 0.4, through: true }),
      image({ name: 'lock', skin: 'common/lock.png', ...at(49, 52, 36, 42), through: true }),
      plate({ name: 'canWake', tone: 'red', label: '可激活', x: 134, y: 66, width: 130 }),
    ),
  ),
);
