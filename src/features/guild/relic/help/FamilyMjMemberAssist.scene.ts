/*
 * Lays out the dialog that lists guild members beside their count of help given and a fight
 * button, with a sentence for an empty list. The list is 850 high, so six and a half rows of 130
 * show at once.
 */
import { at, dialog, emptyState, head, note, rows, scene, smallButton, text } from '../../../../gamekit/kit';

export const FamilyMjMemberAssistScene = scene(
  'family/familyMj/FamilyMjMemberAssist',
  dialog(
    '成员助战列表',
    660,
    960,
    rows(
      'list',
      { x: 38, y: 78, width: 584, height: 850, rowHeight: 130 },
      head({ name: 'head', x: 20, y: 10 }),
      text({ name: 'txtName', ...at(146, 26, 250, 38), valign: 'middle', fontSize: 24 }),
      text({ name: 'txtLv', ...at(146, 68, 100, 32), valign: 'middle' }),
      note({ text: '助战次数', ...at(250, 68, 100, 32), valign: 'middle', fontSize: 20 }),
      text({ name: 'txtCnt', ...at(354, 68, 60, 32), valign: 'middle' }),
      smallButton({ name: 'btnFight', label: '战斗', x: 430, y: 34 }),
    ),
    emptyState('empty', '公会里还没有其他成员', { x: 130, y: 380 }),
  ),
);
