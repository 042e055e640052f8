/*
 * Lays out a dialog that lists war reports, each row pairing a text with a button, and an empty
 * notice for when there are none.
 */
import { at, dialog, emptyState, inset, rows, scene, smallButton, story } from '../../../gamekit/kit';

export const WarLogPanelScene = scene(
  'copy/worldwar/WarLogPanel',
  dialog(
    '日志',
    680,
    880,
    inset(32, 70, 616, 766),
    emptyState('empty', '还没有战报', { centerX: 0, y: 340 }),
    rows(
      'listPanel',
      { x: 42, y: 80, width: 596, height: 746, rowHeight: 92 },
      story({ name: 'txtDes', ...at(20, 8, 412, 76), valign: 'middle', leading: 4 }),
      smallButton({ name: 'btnGo', label: '前往', x: 448, y: 16 }),
    ),
  ),
);
