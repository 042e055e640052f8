import { at, dialog, emptyState, inset, note, rows, scene, smallButton, story, text } from '../../../gamekit/kit';

const WIDTH = 680;

export const DragonLairInfoPanelScene = scene(
  'dragonlair/DragonLairInfoPanel',
  dialog(
    '信息',
    WIDTH,
    960,
    inset(32, 66, WIDTH - 64, 848),
    emptyState('empty', '龙脉上还没有消息', { centerX: 0, y: 370 }),
    rows(
      'listPanel',
      { x: 42, y: 76, width: WIDTH - 84, height: 828, rowHeight: 128 },
      story({ name: 'txtDes', ...at(20, 12, 556, 76), leading: 4 }),
      note({ name: 'txtTime', ...at(20, 92, 240, 28), valign: 'middle', fontSize: 20 }),
      smallButton({ name: 'txtBtn', label: '点击复仇', x: 428, y: 62, width: 152 }),
      text({ name: 'txtDone', text: '复仇成功', ...at(428, 84, 152, 36), align: 'center', valign: 'middle' }),
    ),
  ),
);
