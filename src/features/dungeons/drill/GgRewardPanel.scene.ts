/*
 * Lays out a scrolling-list dialog whose rows, 124 high, each hold a medal with the gate's number
 * centred over it and, to the right, a slightly shrunken line of item grids.
 */
import { GridType } from '../../../data/GridPreset';
import { at, dialog, inset, lineGrids, middle, piece, rows, scene, text } from '../../../gamekit/kit';

export const GgRewardPanelScene = scene(
  'copy/guoguan/GgRewardPanel',
  dialog(
    '关卡奖励',
    640,
    860,
    inset(36, 70, 568, 744),
    rows(
      'list',
      { x: 44, y: 78, width: 552, height: 728, rowHeight: 124 },
      piece('common/medal.png', { x: 24, y: 34 }),
      text({ name: 'txtRank', ...at(18, 34, 68, 52), ...middle, fontSize: 26 }),
      lineGrids({ name: '_lines', x: 112, y: 10, scale: 0.94, spaceX: -10, type: GridType.GRID_TYPE1 }),
    ),
  ),
);
