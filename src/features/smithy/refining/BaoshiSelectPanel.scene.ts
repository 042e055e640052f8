import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  dialog,
  emptyState,
  gain,
  grid,
  inset,
  note,
  rows,
  scene,
  smallButton,
  tabRow,
  text,
} from '../../../gamekit/kit';

export const BaoshiSelectPanelScene = scene(
  'smithy/BaoshiSelectPanel',
  dialog(
    '宝石镶嵌',
    640,
    820,
    tabRow('btnType', { x: 40, y: 64, width: 560 }, '三角宝石', '方形宝石', '圆形宝石'),
    inset(36, 126, 568, 640),
    rows(
      'listPanel',
      { ...at(46, 136, 548, 620), rowHeight: 136 },
      grid({ name: 'item', type: GridPreset.ITEM2, x: 22, y: 13 }),
      text({ name: 'txtName', ...at(150, 22, 226, 40), valign: 'middle', fontSize: 24 }),
      text({ name: 'txtAttr', ...at(150, 66, 226, 40), valign: 'middle', color: gain }),
      note({ name: 'txtWorn', text: '(已镶嵌)', ...at(392, 16, 132, 28), align: 'center' }),
      smallButton({ name: 'btnWear', x: 392, y: 44 }),
    ),
    emptyState('boxNo', '你还没有宝石', { x: 120, y: 340 }),
  ),
);
