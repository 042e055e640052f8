import {
  at,
  box,
  ENTRY_HEIGHT,
  ENTRY_WIDTH,
  entryButton,
  group,
  image,
  MENU_ROOM,
  mark,
  newsDot,
  piece,
  press,
  redDot,
  scene,
  ENTRY_STEP as step,
} from '../../../gamekit/kit';

const TOP = 108;
const SIDE = ENTRY_WIDTH + 12;
const BOTTOM = MENU_ROOM + 16;

/** Lets what stands beside it slide away, and come back. */
const fold = <const N extends string>(name: N, { x, y }: { x: number; y?: number }) =>
  group(
    name,
    { x, y, width: 60, height: 60 },
    press(),
    piece('common/btn_round_blue.png', { width: 60, height: 60 }),
    piece('common/arrow_right.png', { name: 'arrow', ...at(30, 29, 30, 26), anchorX: 0.5, anchorY: 0.5 }),
    redDot({ name: 'dot', x: 38, y: -6 }),
  );

export const MainScreenScene = scene(
  'main/MainPanel',
  // Events: a grid, and a column of those that matter most.
  box(
    { name: 'topLeft', y: TOP, width: 609, height: 110, through: true },
    box(
      { name: 'boxYyIcons', through: true },
      piece('common/row_dark.png', { name: 'board', x: -12, y: -8, solid: true, visible: false }),
      entryButton('btnMore', 'calendar', '更多', {}),
    ),
    fold('btnGrid', { x: -4, y: 16 }),
  ),
  box(
    { name: 'topRight', x: 609, y: TOP, width: 111, through: true },
    piece('common/row_dark.png', { name: 'imgBg', x: 4, y: -8, width: 104, solid: true, visible: false }),
    box({ name: 'boxSubyy1', x: 10, through: true }),
    box({ name: 'boxYunying1', x: 10, through: true }),
    fold('btnColumn', { x: 25 }),
  ),
  // What comes with time: the tasks of the chapter and rewards.
  box(
    { name: 'boxLeft', x: 10, bottom: BOTTOM + 76, width: SIDE, height: 4 * step, through: true },
    entryButton('btnH5Download', 'laptop', '下载微端', { visible: false }),
    entryButton('btnH5Get', 'gift', '微端礼包', { visible: false }),
    entryButton('imgHang', 'report', '主线', { visible: false }),
    group(
      'onlineIconBox',
      { width: ENTRY_WIDTH, height: ENTRY_HEIGHT, visible: false },
      press(),
      box({ name: 'onlineEff', x: 42, y: 36 }),
      piece('common/btn_round_jade.png', { x: 5, width: 74, height: 74 }),
      image({ name: 'onlineIcon', x: 17, y: 10, width: 50, height: 50 }),
      mark({ name: 'txtOnlineNum', ...at(20, 38, 56, 24), align: 'right', valign: 'middle', fontSize: 18 }),
      mark({ name: 'txtTime', x: -6, y: 62, width: 96, height: 28, align: 'center', valign: 'middle', fontSize: 20 }),
      redDot({ name: 'dot', x: 56, y: -2 }),
    ),
    entryButton('btnRongyao', 'medal', '荣耀礼包', { visible: false }),
  ),
  // Tasks and people.
  box(
    { name: 'boxRight', right: 0, bottom: BOTTOM, width: SIDE, height: 4 * step + 62, through: true },
    box(
      { name: 'boxTask', width: SIDE, height: 4 * step, through: true },
      entryButton('btnTask', 'task', '任务', { y: 0 }),
      entryButton('btnRank', 'rank', '排行', { y: step }),
      entryButton('btnMail', 'mail', '邮件', { y: 2 * step }),
      entryButton('btnFriend', 'friend', '好友', { y: 3 * step }),
    ),
    fold('btnFold', { x: 12, y: 4 * step }),
  ),
  group(
    'btnChat',
    { x: 10, bottom: BOTTOM, width: 590, height: 60 },
    press({ downscale: 1.02 }),
    piece('common/money.png', { x: 26, y: 8, width: 564, height: 46 }),
    piece('common/btn_chat.png', { y: -4, width: 66, height: 66 }),
    mark({ name: 'line', ...at(78, 7, 496, 46), valign: 'middle', fontSize: 20, stroke: 3, overflow: 'clip' }),
    newsDot({ name: 'dot', x: 44, y: -8 }),
    piece('common/plate_red.png', { name: 'many', x: 34, y: -12, width: 54, height: 30, visible: false }),
    mark({ name: 'count', x: 34, y: -13, width: 54, height: 30, align: 'center', valign: 'middle', fontSize: 18 }),
  ),
  // Above all others: players put it where it is not in their way.
  entryButton('btnTuiJian', 'thumb', '游戏推荐', { x: 10, y: 590, visible: false }),
);
