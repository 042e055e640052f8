import { at, dialog, emptyState, head, inset, note, rows, scene, signButton, text } from '../../../gamekit/kit';

const WIDTH = 580;

export const HuanjingVideoPanelScene = scene(
  'huanjing/HuanjingVideoPanel',
  dialog(
    '最近通关',
    WIDTH,
    720,
    inset(36, 72, WIDTH - 72, 600),
    emptyState('empty', '还没有人通关', { centerX: 0, y: 260 }),
    rows(
      'list',
      { x: 46, y: 82, width: WIDTH - 92, height: 580, rowHeight: 112 },
      head({ name: 'head', x: 16, y: 12, scale: 0.8 }),
      text({ name: 'txtName', ...at(122, 18, 250, 40), valign: 'middle', fontSize: 24 }),
      note({ name: 'txtLv', ...at(122, 60, 250, 32), valign: 'middle', fontSize: 20 }),
      signButton('play', { name: 'btnVideo', x: 408, y: 26 }),
    ),
  ),
);
