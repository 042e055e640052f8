import {
  at,
  button,
  dialog,
  group,
  image,
  mark,
  middle,
  piece,
  progress,
  redDot,
  scene,
  signButton,
  smallButton,
  text,
} from '../../../gamekit/kit';
import { members } from './memberParts';
import { LIST, MENU } from './sizes';

const WIDTH = 680;

/** In the menu that officers use: three side by side. */
const order = <const N extends string>(name: N, label: string, i: number, tone: 'blue' | 'grey' = 'blue') =>
  smallButton({ name, label, tone, x: 14 + (i % 3) * 196, y: 14 + Math.floor(i / 3) * 70, width: 188 });

export const FamilyDetailPanelScene = scene(
  'family/familydetail/FamilyDetailPanel',
  dialog(
    '公会大厅',
    WIDTH,
    1110,
    image({ skin: 'family/hall.jpg', ...at(32, 58, 616, 206) }),
    piece('common/inset_dark.png', { ...at(190, 70, 448, 160), alpha: 0.72 }),
    image({ name: 'flag', ...at(50, 74, 130, 152) }),
    mark({ name: 'txtName', ...at(206, 76, 330, 44), valign: 'middle', fontSize: 30 }),
    mark({ name: 'txtID', ...at(206, 122, 170, 32), valign: 'middle', fontSize: 20 }),
    image({ skin: 'common/icon_team.png', ...at(392, 120, 34, 34) }),
    mark({ name: 'txtCount', ...at(434, 122, 100, 32), valign: 'middle' }),
    mark({ name: 'txtLv', ...at(206, 176, 84, 40), valign: 'middle', fontSize: 26, color: '#ffe07a' }),
    progress({ name: 'bar', tone: 'gold', x: 296, y: 183, width: 314, height: 28 }),
    mark({ name: 'txtExp', ...at(296, 180, 314, 30), ...middle, fontSize: 18 }),
    signButton('help', { name: 'btnHelp', x: 570, y: 74 }),
    piece('common/row.png', { ...at(36, 274, 608, 92) }),
    image({ skin: 'common/icon_notice.png', ...at(52, 298, 44, 44) }),
    text({ name: 'txtNotice', ...at(110, 282, 518, 76), valign: 'middle', wrap: true, fontSize: 20 }),
    piece('common/inset.png', { name: 'ground', x: 36, width: 608, y: LIST.y, height: LIST.height }),
    members('list', { x: 44, y: LIST.y + 8, height: LIST.height - 16, rowHeight: 104 }),
    smallButton({ name: 'btnImpeach', label: '弹劾会长', tone: 'gold', x: 480, y: 296, width: 156 }),
    button({ name: 'btnManage', label: '管理', tone: 'blue', x: 36, y: 986, width: 170 }),
    redDot({ name: 'dotManage', x: 184, y: 980 }),
    button({ name: 'btnLog', label: '日志', tone: 'blue', x: 222, y: 986, width: 170 }),
    button({ name: 'btnSign', label: '签到', x: 416, y: 986, width: 228 }),
    redDot({ name: 'dotSign', x: 622, y: 980 }),
    mark({ name: 'txtTime', ...at(416, 1004, 228, 36), ...middle, fontSize: 24 }),
    group(
      'menu',
      { ...at(36, LIST.y + LIST.height - MENU, 608, MENU), visible: false },
      piece('common/inset_dark.png', { width: 608, height: MENU }),
      order('btnSettings', '修改', 0),
      order('btnMail', '邮件', 1),
      // The blank tells requests of others from what one presses to ask.
      order('btnApplies', '申请 ', 2),
      order('btnMembers', '成员管理', 3),
      order('btnRecruit', '招募', 4),
      order('btnLeave', '退会', 5, 'grey'),
      redDot({ name: 'dot', x: 576, y: 6 }),
    ),
  ),
);
