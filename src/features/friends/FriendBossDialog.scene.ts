import { at, bossOnRock, button, buttonRow, dialog, image, middle, note, piece, scene, text } from '../../gamekit/kit';

export const FriendBossDialogScene = scene(
  'friend/FriendBossDialog',
  dialog(
    '好友助战',
    620,
    940,
    image({ skin: 'friend/den.jpg', ...at(38, 62, 544, 640) }),
    bossOnRock('boss', { x: 70, y: 96 }),
    piece('common/row.png', at(38, 712, 544, 92)),
    text({ name: 'txtNeedLv', ...at(60, 720, 300, 38), valign: 'middle' }),
    piece('common/icon_energy.png', at(424, 716, 44, 44)),
    text({ name: 'txtTili', ...at(470, 720, 96, 38), ...middle, fontSize: 24 }),
    note({ name: 'txtTime', ...at(60, 762, 500, 30), valign: 'middle' }),
    ...buttonRow(
      820,
      620,
      button({ name: 'btnSaodang', label: '扫荡', tone: 'gold', width: 220 }),
      button({ name: 'btnZhandou', label: '战斗', width: 220 }),
    ),
  ),
);
