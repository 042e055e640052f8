/*
 * Lays out the list of friends to call against the king: a row has a head, a name, the power and a
 * button to fight, and a sign is there for when the list is empty.
 */
import { at, dialog, emptyState, gold, head, inset, piece, rows, scene, smallButton, text } from '../../../gamekit/kit';

export const FiefHelpPanelScene = scene(
  'fief/FiefHelpPanel',
  dialog(
    '好友',
    640,
    820,
    inset(34, 66, 572, 716),
    rows(
      'list',
      { ...at(44, 76, 552, 696), rowHeight: 126 },
      head({ name: 'head', x: 14, y: 9 }),
      text({ name: 'txtName', ...at(152, 22, 244, 38), valign: 'middle', fontSize: 26 }),
      piece('common/icon_power.png', at(150, 66, 30, 30)),
      text({ name: 'txtPower', ...at(186, 64, 200, 34), valign: 'middle', color: gold }),
      smallButton({ name: 'btnFight', label: '挑战', x: 404, y: 33 }),
    ),
    emptyState('empty', '还没有好友', { centerX: 0, y: 320 }),
  ),
);
