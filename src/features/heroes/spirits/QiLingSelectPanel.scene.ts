/*
 * Lays out the dialog for choosing a spirit: a notice for an empty choice, and rows with a cell, a
 * name, two attribute lines and a button. The panel reaches the controls by the names given here,
 * so both must change together.
 */
import { GridPreset } from '../../../data/GridPreset';
import { at, dialog, emptyState, gain, grid, inset, rows, scene, smallButton, text } from '../../../gamekit/kit';

const attribute = { width: 280, height: 32, valign: 'middle', fontSize: 22, color: gain } as const;

export const QiLingSelectPanelScene = scene(
  'heroSystem/qiling/QiLingSelectPanel',
  dialog(
    '器灵更换',
    640,
    860,
    inset(32, 72, 576, 750),
    emptyState('empty', '没有合适的器灵', { x: 120, y: 360 }),
    rows(
      'list',
      { ...at(40, 80, 560, 734), rowHeight: 142 },
      grid({ name: 'cell', x: 18, y: 16, type: GridPreset.ITEM2 }),
      text({ name: 'txtName', ...at(144, 16, 280, 40), valign: 'middle', fontSize: 26 }),
      text({ name: 'txtFirst', x: 144, y: 58, ...attribute }),
      text({ name: 'txtSecond', x: 144, y: 92, ...attribute }),
      smallButton({ name: 'btnPut', x: 416, y: 42 }),
    ),
  ),
);
