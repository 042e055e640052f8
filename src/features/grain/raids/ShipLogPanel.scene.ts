import { at, dialog, emptyState, inset, note, rows, scene, smallButton, story } from '../../../gamekit/kit';

const WIDTH = 680;

export const ShipLogPanelScene = scene(
  'ship/ShipLogPanel',
  dialog(
    '信息记录',
    WIDTH,
    980,
    inset(32, 66, WIDTH - 64, 868),
    emptyState('empty', '河上还没有消息', { centerX: 0, y: 380 }),
    rows(
      'list',
      { x: 42, y: 76, width: WIDTH - 84, height: 848, rowHeight: 136 },
      story({ name: 'txtDesc', ...at(20, 14, 556, 80), fontSize: 21 }),
      note({ name: 'txtTime', ...at(20, 98, 260, 28), valign: 'middle', fontSize: 20 }),
      smallButton({ name: 'btnDeed', tone: 'red', x: 420, y: 70, width: 160 }),
    ),
  ),
);
