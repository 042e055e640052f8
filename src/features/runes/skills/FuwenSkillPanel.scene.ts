import { at, cells, dialog, inset, middle, scene, skillGrid, tabRow, text } from '../../../gamekit/kit';

const CELL = { cellWidth: 130, cellHeight: 158 };

export const FuwenSkillPanelScene = scene(
  'smithy/FuwenSkillPanel',
  dialog(
    '兵符技能',
    620,
    640,
    tabRow('btnTab', { x: 40, y: 62, width: 540 }, '低级', '中级', '高级', '超级'),
    inset(32, 132, 556, 468),
    cells(
      'list',
      { ...at(50, 148, 520, 438), ...CELL, columns: 4, paddingTop: 6 },
      skillGrid({ name: 'skill', x: 21 }),
      text({ name: 'txtName', ...at(2, 94, 126, 50), ...middle, wrap: true, leading: 0, fontSize: 20 }),
    ),
  ),
);
