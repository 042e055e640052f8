import {
  at,
  box,
  button,
  emptyState,
  insetDown,
  mark,
  middle,
  note,
  piece,
  rows,
  scene,
  story,
} from '../../../gamekit/kit';

const WIDTH = 610;

/** It slides in from the left. */
export const BattlefieldLogPanelScene = scene('battlefield/BattlefieldLogPanel', {
  ...box(
    { name: 'box', x: 0, width: WIDTH, top: 170, bottom: 110, solid: true },
    piece('common/panel.png', { left: -60, right: 0, top: 0, bottom: 0 }),
    piece('common/title.png', { x: (WIDTH - 420) / 2, y: -34, width: 420 }),
    mark({ text: '战事记录', ...at((WIDTH - 250) / 2, -26, 250, 50), ...middle, fontSize: 34, stroke: 6 }),
    insetDown(14, 58, 42, 128),
    rows(
      'list',
      { x: 22, width: WIDTH - 72, top: 66, bottom: 136, rowHeight: 96 },
      note({ name: 'txtTime', ...at(18, 8, 480, 28), valign: 'middle' }),
      story({ name: 'txtDesc', ...at(18, 36, WIDTH - 108, 54), valign: 'middle', leading: 4 }),
    ),
    emptyState('empty', '还没有战报', { x: (WIDTH - 430) / 2, y: 260 }),
    button({ name: 'btnFold', label: '收起', x: (WIDTH - 220) / 2, bottom: 38 }),
  ),
  kind: 'dialog',
});
