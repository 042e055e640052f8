/*
 * Lays out a 640 by 760 dialog in which two areas share the space under the long text: four
 * answers from y 304 and a box for a needed item from y 320. They overlap, so the box has to be
 * hidden while a question is shown.
 */
import { GridPreset } from '../../../data/GridPreset';
import { at, box, button, choices, dialog, grid, heading, longText, scene, text } from '../../../gamekit/kit';

const WIDTH = 640;

export const CaveQADialogScene = scene(
  'cave/CaveQADialog',
  dialog(
    '问答事件',
    WIDTH,
    760,
    longText(56, 84, 528, 200),
    choices('answers', 4, { x: 56, y: 304, width: 528 }),
    box(
      { name: 'boxNeed', ...at(56, 320, 528, 240) },
      heading({ label: '需求物品', width: 480, x: 24 }),
      grid({ name: 'need', x: 209, y: 60, type: GridPreset.ITEM1 }),
      text({ name: 'txtNeed', ...at(0, 180, 528, 40), align: 'center', valign: 'middle', fontSize: 26 }),
    ),
    button({ name: 'btnOK', label: '确定', x: 220, y: 644 }),
  ),
);
