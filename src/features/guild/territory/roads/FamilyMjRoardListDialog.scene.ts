import {
  at,
  button,
  dialog,
  emptyState,
  gold,
  inset,
  note,
  piece,
  rows,
  scene,
  signButton,
  teamCells,
  text,
} from '../../../../gamekit/kit';

const WIDTH = 680;
const HEIGHT = 960;
const ROW = 142;

export const FamilyMjRoardListDialogScene = scene(
  'family/familyMj/FamilyMjRoardListDialog',
  dialog(
    '上路阵容',
    WIDTH,
    HEIGHT,
    note({ text: '排在前面的队伍先出战', ...at(44, 66, 340, 44), valign: 'middle', fontSize: 20 }),
    piece('common/icon_power.png', at(416, 71, 34, 34)),
    text({ name: 'txtZdl', ...at(456, 66, 180, 44), valign: 'middle', fontSize: 26, color: gold }),
    inset(34, 114, WIDTH - 68, HEIGHT - 254),
    emptyState('empty', '这条路上还没有队伍', { centerX: 0, y: 360 }),
    rows(
      'scroll',
      { x: 44, y: 122, width: WIDTH - 88, height: HEIGHT - 270, rowHeight: ROW },
      piece('common/row_on.png', { name: 'own', width: WIDTH - 88, height: ROW }),
      text({ name: 'txtNo', ...at(16, 8, 96, 38), valign: 'middle', fontSize: 24, color: gold }),
      text({ name: 'txtName', ...at(116, 8, 210, 38), valign: 'middle' }),
      piece('common/icon_power.png', at(336, 13, 28, 28)),
      text({ name: 'txtPower', ...at(370, 8, 130, 38), valign: 'middle', color: gold }),
      teamCells('team', { x: 10, y: 52, scale: 0.74 }),
      signButton('swap', { name: 'btnChange', x: 529, y: 62, width: 60, height: 60 }),
      piece('common/cell_on.png', { name: 'picked', x: 526, y: 59, width: 66, height: 66 }),
    ),
    button({ name: 'btnJoin', label: '加入阵容', x: (WIDTH - 240) / 2, y: HEIGHT - 118, width: 240 }),
  ),
);
