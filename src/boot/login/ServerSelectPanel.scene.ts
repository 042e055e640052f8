import { cells, dialog, emptyState, gold, image, inset, note, piece, press, rows, scene, text } from '../../uikit/kit';

const state = (x: number, icon: number, label: string) => [
  image({ skin: `server/icon${icon}.png`, x, y: 918, width: 30, height: 30 }),
  note({ text: label, x: x + 38, y: 918, width: 110, height: 30, valign: 'middle', fontSize: 20 }),
];

export const ServerSelectPanelScene = scene(
  'server/ServerSelectPanel',
  dialog(
    '选择服务器',
    680,
    980,
    piece('common/row_gold.png', { x: 36, y: 76, width: 608, height: 72 }),
    text({ text: '上次登录', x: 60, y: 76, width: 150, height: 72, valign: 'middle', color: gold }),
    image({ name: 'imgLastStatus', x: 226, y: 95, width: 34, height: 34 }),
    text({ name: 'txtLast', x: 272, y: 76, width: 350, height: 72, valign: 'middle', fontSize: 26 }),
    inset(36, 164, 190, 736),
    cells(
      'btnList',
      { x: 44, y: 172, width: 174, height: 720, cellWidth: 174, cellHeight: 70, spacingY: 8 },
      press({ sound: '' }),
      piece('common/row_dark.png', { name: 'imgOff', width: 174, height: 70 }),
      piece('common/row_gold.png', { name: 'imgOn', width: 174, height: 70 }),
      text({ name: 'txtLabel', x: 8, width: 158, height: 70, align: 'center', valign: 'middle' }),
    ),
    inset(238, 164, 406, 736),
    rows(
      'list',
      { x: 246, y: 172, width: 390, height: 720, rowHeight: 82, spacingY: 8 },
      press(),
      image({ name: 'imgIcon', x: 18, y: 24, width: 34, height: 34 }),
      text({ name: 'txtName', x: 64, width: 240, height: 82, valign: 'middle', fontSize: 24 }),
      text({ name: 'txtTitle', x: 306, width: 68, height: 82, align: 'right', valign: 'middle', fontSize: 20 }),
    ),
    emptyState('boxEmpty', '还没有登录过', { x: 241, y: 420 }),
    ...state(120, 1, '流畅'),
    ...state(290, 2, '火爆'),
    ...state(460, 3, '维护'),
  ),
);
