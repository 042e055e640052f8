import {
  at,
  box,
  button,
  dialog,
  head,
  middle,
  piece,
  scene,
  several,
  signButton,
  teamCells,
  text,
} from '../../../gamekit/kit';

const WIDTH = 700;
const HALF = 100;
const ROW = 2 * HALF + 28;
const STEP = ROW + 8;
const TOP = 204;
const END = TOP + 3 * STEP;

/** One of their teams, and the own one that fights it. */
const pair = (i: number) =>
  box(
    { ...at(38, TOP + i * STEP, 624, ROW) },
    piece('common/row_bronze.png', { width: 624, height: HALF + 28 }),
    piece('common/row.png', { ...at(0, HALF + 28, 624, HALF) }),
    piece('common/row_on.png', { name: 'flag', ...at(0, HALF + 28, 624, HALF), visible: false }),
    text({ name: 'txtMyTeam', ...at(16, 4, 300, 34), valign: 'middle' }),
    teamCells('item', { x: 14, y: 38, scale: 0.74 }),
    teamCells('myItem', { x: 14, y: HALF + 37, scale: 0.74 }),
    signButton('swap', { name: 'btnChange', x: 552, y: HALF + 46, width: 60, height: 60 }),
  );

export const JunZhuAdjustPanelScene = scene(
  'jingji/junzhu/JunZhuAdjustPanel',
  dialog(
    '调整队伍',
    WIDTH,
    END + 112,
    head({ name: 'head1', x: 110, y: 62, scale: 0.9 }),
    text({ name: 'txtName1', ...at(50, 164, 220, 36), ...middle }),
    piece('common/vs.png', at(290, 74, 120, 96)),
    head({ name: 'head2', x: 490, y: 62, scale: 0.9 }),
    text({ name: 'txtName2', ...at(430, 164, 220, 36), ...middle }),
    several('pairs', 3, pair),
    button({ name: 'btnComfire', label: '确定', x: 250, y: END + 8 }),
  ),
);
