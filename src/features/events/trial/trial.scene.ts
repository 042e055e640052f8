import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  campSign,
  dialog,
  entryButton,
  footBar,
  freesPicture,
  image,
  inset,
  largeButton,
  lineGrids,
  MENU_ROOM,
  mark,
  middle,
  note,
  piece,
  poser,
  press,
  raceTabs,
  rewardRows,
  scene,
  several,
  signButton,
  storyTitle,
  text,
  titleBar,
} from '../../../gamekit/kit';
import { ARROW } from './sizes';

const BAR = 92;
const FOOT = 232;

/** The first three of the moment, the best in the middle. */
const first = (i: number) =>
  box(
    { ...at([246, 12, 480][i], i ? 112 : 104, 228, 44), through: true },
    piece('common/tip.png', { width: 228, height: 44 }),
    image({ skin: `common/medal_${i + 1}.png`, ...at(2, -2, 42, 48) }),
    mark({ name: 'txtName', ...at(48, 0, 172, 44), valign: 'middle', fontSize: 20 }),
  );

const camp = (i: number) =>
  box(
    { x: 140 + 96 * i, width: 90, height: 84, solid: true },
    press(),
    campSign('sign', { x: 8, y: 8 }),
    image({ name: 'arrow', skin: 'common/arrow_left.png', ...at(62, ARROW, 30, 24) }),
  );

export const TrailDialogScene = scene(
  'trail/TrailDialog',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'trail/ground.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    titleBar(BAR),
    storyTitle({ text: '名将试炼', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHelp', x: 640, y: 14 }),
    several('first', 3, first),
    mark({ name: 'txtEnd', ...at(160, 160, 400, 36), ...middle, color: '#9dffc4' }),
    box(
      { left: 0, right: 0, top: 200, bottom: MENU_ROOM + FOOT, through: true },
      piece('common/glow.png', { ...at(60, 0, 600, 460), centerY: 0 }),
      poser({ name: 'boss', x: 360, bottom: 60, scale: 1.36 }),
      box(
        { name: 'boxCamp', y: 8, width: 340, height: 90, through: true },
        mark({ text: '阵营加成：', ...at(0, 26, 136, 36), valign: 'middle' }),
        several('camps', 2, camp),
      ),
      box(
        { name: 'boxTip', ...at(110, 104, 500, 60), visible: false, through: true },
        piece('common/toast.png', { width: 500, height: 60 }),
        mark({ name: 'txtTip', ...at(20, 0, 460, 60), ...middle, color: '#ffef91' }),
      ),
      entryButton('btnTask', 'task', '试炼任务', { x: 622, y: 120 }),
      entryButton('btnRank', 'rank', '排行奖励', { x: 622, y: 224 }),
    ),
    box(
      { left: 0, right: 0, bottom: MENU_ROOM, height: FOOT, solid: true },
      footBar(FOOT),
      piece('common/row.png', at(24, 20, 672, 104)),
      note({ text: '当前排名:', ...at(44, 30, 130, 38), valign: 'middle', fontSize: 20 }),
      text({ name: 'txtRank', ...at(160, 30, 150, 38), valign: 'middle' }),
      note({ text: '最高伤害:', ...at(44, 74, 130, 38), valign: 'middle', fontSize: 20 }),
      text({ name: 'txtHurt', ...at(160, 74, 150, 38), valign: 'middle' }),
      note({ name: 'txtGains', text: '我的奖励', ...at(318, 52, 92, 38), valign: 'middle', fontSize: 20 }),
      lineGrids({ name: 'rewards', x: 412, y: 32, scale: 0.7, room: 270, type: GridPreset.ITEM1 }),
      signButton('back', { name: 'btnClose', x: 24, y: 140 }),
      largeButton({ name: 'btnFight', label: '挑战', x: 210, y: 126 }),
    ),
  ),
);

export const TrailRankPanelScene = scene(
  'trail/TrailRankPanel',
  raceTabs('伤害排行', '活动结束后奖励统一邮件发送', ['伤害排行', '排行奖励']),
);

const WIDTH = 680;
const HEIGHT = 760;

export const TrailTaskPanelScene = scene(
  'trail/TrailTaskPanel',
  dialog(
    '试炼任务',
    WIDTH,
    HEIGHT,
    note({ text: '每日完成任务即可领取对应奖励', ...at(40, 62, WIDTH - 80, 32), ...middle, fontSize: 20 }),
    inset(36, 100, WIDTH - 72, HEIGHT - 142),
    rewardRows('tasks', { x: 44, y: 108, width: WIDTH - 88, height: HEIGHT - 158 }),
  ),
);
