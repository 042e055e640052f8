import { GridPreset, GridType } from '../../../data/GridPreset';
import {
  at,
  dialog,
  emptyState,
  grid,
  insetDown,
  note,
  rows,
  scene,
  smallButton,
  tabStrip,
  text,
} from '../../../gamekit/kit';

export const PeiShiListPanelScene = scene(
  'smithy/peishi/PeiShiListPanel',
  dialog(
    '佩玉列表',
    680,
    940,
    tabStrip('tabs', { x: 38, y: 62, width: 604, cellWidth: 146 }),
    insetDown(34, 126, 34, 46),
    rows(
      'listPanel',
      { x: 44, top: 136, width: 592, bottom: 56, rowHeight: 136 },
      grid({ name: 'item', x: 16, y: 18, scale: 0.9, type: GridPreset.ITEM1 | GridType.GRID_TYPE9 }),
      text({ name: 'txtName', ...at(132, 12, 300, 34), valign: 'middle', fontSize: 24 }),
      note({ name: 'txtAttr', ...at(132, 50, 300, 80), wrap: true, fontSize: 20, leading: 4 }),
      smallButton({ name: 'btnWear', label: '镶嵌', x: 444, y: 38 }),
      smallButton({ name: 'btnOff', label: '卸下', tone: 'blue', x: 444, y: 38 }),
    ),
    emptyState('empty', '没有这种佩玉', { x: 140, y: 400 }),
  ),
);
