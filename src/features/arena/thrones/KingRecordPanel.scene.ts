import {
  at,
  dialog,
  emptyState,
  head,
  inset,
  middle,
  note,
  piece,
  resultMark,
  rows,
  scene,
  signButton,
  text,
} from '../../../gamekit/kit';

const WIDTH = 680;
const HEIGHT = 900;
const ROW = 158;

export const KingRecordPanelScene = scene(
  'jingji/king/KingRecordPanel',
  dialog(
    '战斗记录',
    WIDTH,
    HEIGHT,
    inset(32, 70, WIDTH - 64, HEIGHT - 118),
    emptyState('empty', '还没有战斗记录', { centerX: 0, y: 340 }),
    rows(
      'scroll',
      { x: 42, y: 80, width: WIDTH - 84, height: HEIGHT - 138, rowHeight: ROW },
      resultMark('result1', { x: 8, y: 24 }),
      head({ name: 'head1', x: 72, y: 14, scale: 0.8 }),
      text({ name: 'txtName1', ...at(24, 110, 184, 36), ...middle }),
      piece('common/vs.png', at(198, 34, 64, 51)),
      head({ name: 'head2', x: 292, y: 14, scale: 0.8 }),
      resultMark('result2', { x: 390, y: 24 }),
      text({ name: 'txtName2', ...at(244, 110, 184, 36), ...middle }),
      signButton('play', { name: 'btnRecord', x: 500, y: 26, width: 60, height: 60 }),
      note({ name: 'txtTime', ...at(456, 110, 136, 34), ...middle }),
    ),
  ),
);
