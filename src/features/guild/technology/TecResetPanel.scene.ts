import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  button,
  cells,
  cellsOf,
  costLine,
  dialog,
  emptyState,
  grid,
  inset,
  middle,
  scene,
  text,
} from '../../../gamekit/kit';

export const TecResetPanelScene = scene(
  'union/TecResetPanel',
  dialog(
    '科技重置',
    660,
    520,
    text({ name: 'txtDesc', ...at(44, 72, 572, 84), ...middle, wrap: true, fontSize: 24 }),
    inset(36, 164, 588, 150),
    cells(
      'items',
      {
        direction: 'horizontal',
        ...at(45, 180, 570, 120),
        ...cellsOf(110, 110, 1),
        spacingX: 5,
        pullsWhenFits: false,
      },
      grid({ name: 'cell', type: GridPreset.ITEM1 }),
    ),
    emptyState('empty', '没有可返还的材料', { x: 130, y: 160 }),
    costLine({ name: 'price', x: 290, y: 334 }),
    button({ name: 'btnReset', label: '重置', x: 230, y: 398 }),
  ),
);
