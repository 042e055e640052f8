import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  button,
  dialog,
  emptyState,
  gain,
  grid,
  inset,
  piece,
  rarityFilter,
  rows,
  scene,
  text,
} from '../../../gamekit/kit';

const ROW = 128;

export const GemSelectPanelScene = scene(
  'smithy/GemSelectPanel',
  dialog(
    '宝石选择',
    600,
    860,
    rarityFilter('btnSubTab', { x: 200, y: 64 }, 5, 4, 3),
    inset(36, 136, 528, 608),
    rows(
      'list',
      { ...at(46, 146, 508, 588), rowHeight: ROW },
      piece('common/row_on.png', { name: 'ground', width: 508, height: ROW }),
      grid({ name: 'item', type: GridPreset.ITEM2, x: 18, y: 9 }),
      text({ name: 'txtName', ...at(146, 22, 270, 40), valign: 'middle', fontSize: 24 }),
      text({ name: 'txtAttr', ...at(146, 64, 270, 40), valign: 'middle', color: gain }),
      piece('common/tick.png', { name: 'selected', x: 430, y: 42 }),
    ),
    emptyState('boxNo', '你还没有宝石', { x: 100, y: 340 }),
    button({ name: 'btnConfirm', label: '确定', x: 200, y: 756 }),
  ),
);
