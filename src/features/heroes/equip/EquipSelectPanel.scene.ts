import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  dialog,
  emptyState,
  grid,
  group,
  inset,
  rows,
  scene,
  several,
  smallButton,
  story,
} from '../../../gamekit/kit';

const cell = (i: number) =>
  story({ ...at((i % 2) * 150, 40 + Math.floor(i / 2) * 30, 166, 28), fontSize: 20, wrap: false });

export const EquipSelectPanelScene = scene(
  'heroSystem/EquipSelectPanel',
  dialog(
    '装备更换',
    680,
    940,
    inset(32, 76, 616, 830),
    emptyState('empty', '仓库里没有合适的装备', { x: 140, y: 380 }),
    rows(
      'list',
      { ...at(40, 84, 600, 814), rowHeight: 150 },
      grid({ name: 'cell', x: 20, y: 20, type: GridPreset.ITEM1 }),
      group(
        'boxText',
        { x: 140, width: 316 },
        story({ name: 'txtName', ...at(0, 0, 316, 34), fontSize: 26, wrap: false }),
        several('attributes', 6, cell),
      ),
      smallButton({ name: 'btnPut', label: '穿戴', tone: 'red', x: 458, y: 46 }),
      smallButton({ name: 'btnOff', label: '卸下', tone: 'blue', x: 458, y: 46 }),
    ),
  ),
);
