/*
 * Lays out the dialog that tells where an item comes from: its card above, and below it a list
 * with a line of words and a button for each way.
 */
import { dialog, inset, rows, scene, smallButton, text } from '../../uikit/kit';
import { thingCard } from '../cells/thingCard';

export const CommonGetPanelScene = scene(
  'tip/CommonGetPanel',
  dialog(
    '获取途径',
    600,
    700,
    thingCard(40, 66, 520),
    inset(40, 214, 520, 440),
    rows(
      'list',
      { x: 52, y: 226, width: 496, height: 416, rowHeight: 92 },
      text({ name: 'txtDesc', x: 24, width: 300, height: 92, valign: 'middle', fontSize: 26 }),
      smallButton({ name: 'btnGoto', x: 344, y: 16, label: '前往' }),
    ),
  ),
);
