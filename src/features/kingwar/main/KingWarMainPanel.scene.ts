import {
  at,
  box,
  button,
  cream,
  ENTRY_STEP,
  entryButton,
  figure,
  footBar,
  freesPicture,
  group,
  image,
  ink,
  label,
  largeButton,
  mark,
  middle,
  piece,
  plainButton,
  plate,
  press,
  progress,
  richText,
  scene,
  several,
  signButton,
  storyTitle,
  strokeDark,
  tabRow,
  text,
  titleBar,
} from '../../../gamekit/kit';

const HEAD = 92;
const FOOT = 92;
/** All that stands on the summit is measured from below: taller screens see more sky. */
const HEIGHT = 1100;
const TERRACE = HEIGHT - 565;
const BAR = 456;
const LEFT = (720 - BAR) / 2;

const ground = <const N extends string>(name: N, skin: string) =>
  image({ name, skin, bottom: 0, width: 720, height: 1575 }, freesPicture());

const side = { y: HEAD + 58 };
const ways = box(
  { width: 720, height: HEAD + 58 + 3 * ENTRY_STEP, through: true },
  entryButton('btnOrder', 'medal', '巅峰战令', { x: 18, ...side }),
  entryButton('btnReward', 'gift', '巅峰奖励', { x: 18, y: side.y + ENTRY_STEP }),
  entryButton('btnRank', 'rank', '巅峰排行', { x: 618, ...side }),
  entryButton('btnRecord', 'report', '录像', { x: 618, y: side.y + ENTRY_STEP }),
  entryButton('btnShop', 'shop', '巅峰商店', { x: 618, y: side.y + 2 * ENTRY_STEP }),
);

/** How far it is to the next rank: a bar to fill, or three fights. */
const score = box(
  { ...at(LEFT, TERRACE + 60, BAR, 64), through: true },
  group(
    'boxScore',
    { width: BAR, height: 64 },
    progress({ name: 'barBefore', tone: 'red', y: 10, width: BAR, height: 40 }),
    progress({ name: 'barScore', skin: '', tone: 'gold', y: 10, width: BAR, height: 40 }),
    mark({ name: 'txtScore', ...at(0, 9, BAR, 40), ...middle, fontSize: 26 }),
  ),
  group(
    'boxBouts',
    { width: BAR, height: 64 },
    piece('common/inset_dark.png', at(-14, -6, BAR + 28, 74)),
    mark({ text: '晋级: 3局2胜', ...at(6, 0, 210, 60), valign: 'middle', fontSize: 26, color: '#ffe07a' }),
    several('bouts', 3, (i) =>
      box(
        at(228 + i * 76, 0, 62, 62),
        piece('common/cell_empty.png', { width: 62, height: 62 }),
        image({ name: 'mark', centerX: 0, centerY: 0, width: 40, height: 36 }),
      ),
    ),
  ),
);

/** What idle hours bring, and with how many teams the player fights. */
const board = box(
  { ...at(20, TERRACE + 136, 680, 170), solid: true },
  piece('common/panel_slim.png', { width: 680, height: 170 }),
  plainButton(
    { name: 'btnChest', skin: 'common/chest.png', ...at(30, 36, 112, 103) },
    press(),
    group(
      'bubble',
      { ...at(-6, -48, 126, 60), visible: false },
      piece('common/bubble.png', { width: 126, height: 60 }),
      text({ text: '可领取', ...at(4, 4, 118, 36), ...middle, fontSize: 20 }),
    ),
  ),
  text({ name: 'txtIdle', ...at(152, 28, 176, 32), ...middle, fontSize: 26 }),
  progress({ name: 'barIdle', x: 152, y: 66, width: 176 }),
  image({ skin: 'equipment/500.png', ...at(156, 102, 36, 36) }),
  text({ name: 'txtPer', ...at(196, 104, 132, 32), valign: 'middle' }),
  text({ text: '当前模式', ...at(350, 30, 120, 44), valign: 'middle', fontSize: 24 }),
  several('teams', 3, (i) => image({ skin: 'common/icon_team.png', ...at(476 + i * 58, 26, 50, 50) })),
  text({
    text: '可获得大量巅峰币和战令积分',
    ...at(350, 84, 304, 56),
    valign: 'middle',
    fontSize: 20,
    wrap: true,
    leading: 2,
  }),
);

const start = box(
  { ...at(0, TERRACE + 316, 720, 110), through: true },
  entryButton('btnDefence', 'shield', '防守阵容', { x: 60, y: 10 }),
  largeButton({ name: 'btnStart', label: '开始匹配', x: 210, y: 4 }),
  plate({ name: 'txtStrength', ...at(518, 34, 124, 42), labelSize: 22 }),
  signButton('plus', { name: 'btnStrength', x: 638, y: 24 }),
);

const ladder = group(
  'boxLadder',
  { left: 0, right: 0, top: 0, bottom: 0, through: true },
  ground('ground', 'jingji/kingWar/bg.jpg'),
  box(
    { bottom: 0, width: 720, height: HEIGHT, through: true },
    figure({ name: 'wind', x: 360, y: TERRACE }),
    figure({ name: 'emblem', x: 360, y: TERRACE - 190 }),
    storyTitle({ name: 'txtRank', ...at(160, TERRACE - 88, 400, 56), ...middle, fontSize: 44 }),
    piece('common/toast.png', at(160, TERRACE - 34, 400, 38)),
    mark({ name: 'txtPlace', ...at(160, TERRACE - 32, 400, 34), ...middle }),
    score,
    board,
    start,
  ),
  ways,
);

const stage = box(
  { ...at(60, TERRACE + 60, 600, 190), solid: true },
  piece('common/panel_slim.png', { width: 600, height: 190 }),
  label({ name: 'txtStage', ...at(40, 22, 520, 46), ...middle, fontSize: 34, font: 'title', color: ink }),
  text({ name: 'txtStageDesc', ...at(40, 68, 520, 34), ...middle, fontSize: 20 }),
  text({ text: '阶段时间：', ...at(44, 106, 130, 30), valign: 'middle', fontSize: 20 }),
  text({ name: 'txtStageDates', ...at(176, 106, 380, 30), valign: 'middle', fontSize: 20 }),
  text({ text: '剩余时间：', ...at(44, 138, 130, 30), valign: 'middle', fontSize: 20 }),
  text({ name: 'txtStageLeft', ...at(176, 138, 380, 30), valign: 'middle', fontSize: 20 }),
);

const tournament = group(
  'boxTournament',
  { left: 0, right: 0, top: 0, bottom: 0, through: true },
  ground('ground1', 'jingji/kingWar/bg1.jpg'),
  box(
    { bottom: 0, width: 720, height: HEIGHT, through: true },
    figure({ name: 'hero1', x: 200, y: TERRACE + 20 }),
    figure({ name: 'hero2', x: 520, y: TERRACE + 20 }),
    piece('common/vs.png', at(285, TERRACE - 140, 150, 120)),
    stage,
    piece('common/toast.png', at(60, TERRACE + 256, 600, 38)),
    richText({
      name: 'txtBets',
      ...at(60, TERRACE + 258, 600, 34),
      ...middle,
      fontSize: 20,
      color: cream,
      stroke: 4,
      strokeColor: strokeDark,
    }),
    entryButton('btnFamous', 'vip', '名人堂', { y: TERRACE + 296 }),
    entryButton('btnPrizes', 'gift', '排行奖励', { y: TERRACE + 296 }),
    entryButton('btnExchange', 'shop', '兑换', { y: TERRACE + 296 }),
    entryButton('btnSchedule', 'calendar', '赛程', { y: TERRACE + 296 }),
    button({ name: 'btnEnter', label: '进入赛程', ...at(250, TERRACE + 392, 220, 76) }),
  ),
);

export const KingWarMainPanelScene = scene(
  'jingji/kingWar/KingWarMainPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    ladder,
    tournament,
    titleBar(HEAD),
    storyTitle({ name: 'txtName', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHelp', x: 18, y: 12 }),
    piece('common/toast.png', at(110, HEAD + 2, 500, 42)),
    mark({ name: 'txtTime', ...at(110, HEAD + 6, 500, 34), ...middle, fontSize: 20, color: '#fff283' }),
    footBar(FOOT),
    signButton('back', { name: 'btnClose', x: 20, bottom: 10 }),
    box(
      { bottom: 12, width: 720, height: 62, through: true },
      tabRow('tabs', { x: 130, width: 560 }, '常规赛', '巅峰赛'),
    ),
  ),
);
