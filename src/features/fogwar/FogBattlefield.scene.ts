import {
  at,
  BEYOND,
  box,
  campSign,
  entryButton,
  figure,
  footBar,
  freesPicture,
  gold,
  group,
  heading,
  image,
  largeButton,
  mark,
  middle,
  note,
  piece,
  pointBoxes,
  scene,
  several,
  signButton,
  storyTitle,
  text,
  titleBar,
} from '../../gamekit/kit';
import { candidates, GROUP } from './candidates';
import { FIELD, places } from './field';

const HEAD = 92;
const FOOT = 124;
const BOARD = 336;
const WIDTH = 700;
/** Below the feet of whoever stands in a place. */
const SIGN = { x: -46, y: 0 };

const count = <const N extends string>(label: string, name: N, x: number) =>
  box(
    at(x, 58, 200, 32),
    note({ text: label, ...at(0, 0, 110, 32), valign: 'middle', align: 'right', fontSize: 20 }),
    text({ name, ...at(116, 0, 84, 32), valign: 'middle', fontSize: 24, color: gold }),
  );

const mainButton = { x: 408, bottom: 14, visible: false };

export const FogBattlefieldScene = scene(
  'fog/FogBattlefield',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'fog/scdj_bg.jpg', bottom: -BEYOND, width: 720, height: 1575 }, freesPicture()),
    figure({
      name: 'mist',
      x: 360,
      bottom: FOOT + BOARD + 300,
      type: 1,
      body: 'fog/mist',
      action: 'animation',
      through: true,
    }),
    box(
      { name: 'field', bottom: FOOT + BOARD + 4, width: 720, height: FIELD, through: true },
      several('signs', places.length, (i) =>
        box(
          { x: places[i].x + SIGN.x, y: places[i].y + SIGN.y, width: 92, height: 46, zOrder: 9999, through: true },
          campSign('camp', { scale: 0.7 }),
          image({ name: 'job', x: 50, y: 1, width: 40, height: 40 }),
        ),
      ),
      mark({ text: '替补', ...at(146, 566, 110, 30), valign: 'middle', fontSize: 20 }),
    ),
    titleBar(HEAD),
    storyTitle({ text: '沙场点将', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnWenhao', x: 18, y: 12 }),
    footBar(FOOT),
    group(
      'spTeam',
      { x: 10, bottom: FOOT + 2, width: WIDTH, height: BOARD, visible: false },
      piece('common/panel_slim.png', { width: WIDTH, height: BOARD }),
      heading({ name: 'title', label: '选择武将', ...at(70, 14, 560, 40) }),
      candidates('list', { x: (WIDTH - GROUP.width) / 2, y: 60 }),
      note({ name: 'txtHint', ...at(26, 286, WIDTH - 52, 32), ...middle, fontSize: 20 }),
    ),
    group(
      'spTotal',
      { x: 10, bottom: FOOT + 2, width: WIDTH, height: BOARD, visible: false },
      piece('common/panel_slim.png', { width: WIDTH, height: BOARD }),
      heading({ label: '累胜奖励', ...at(70, 14, 560, 40) }),
      count('累胜场次：', 'lblTotalCnt', 24),
      count('胜场：', 'lblCnt', 226),
      count('胜率：', 'lblTotalRare', 428),
      pointBoxes('boxes', { x: 24, y: 106, width: 668, count: 8, endsGreat: true }),
      several('flags', 3, (i) =>
        box(
          at(36 + i * 66, 226, 56, 66),
          image({ name: 'flag', width: 56, height: 66 }),
          text({ name: 'txtFlag', text: '败', ...at(6, 6, 44, 42), ...middle, fontSize: 24 }),
        ),
      ),
      note({ name: 'txtRule', text: '战败3次 挑战结束', ...at(246, 230, 420, 30), valign: 'middle', fontSize: 20 }),
      note({ name: 'txtNoReset', text: '重置次数已用完', ...at(246, 230, 420, 30), valign: 'middle', fontSize: 20 }),
      text({ name: 'txtResetDesc', ...at(246, 260, 420, 32), valign: 'middle' }),
    ),
    signButton('back', { name: 'btnClose', x: 20, bottom: 22 }),
    box(
      { bottom: 14, height: 92, width: 720, through: true },
      entryButton('btn1', 'temple', '名将阁', { x: 108 }),
      entryButton('btnShop', 'shop', '兑换', { x: 209 }),
      entryButton('lblLog', 'report', '战斗记录', { x: 310 }),
    ),
    largeButton({ name: 'btnSelectHero', label: '开始点将', ...mainButton }),
    largeButton({ name: 'btnGo', label: '下一组', tone: 'gold', ...mainButton }),
    largeButton({ name: 'btnMatch', label: '快速匹配', ...mainButton }),
    box(
      { name: 'boxReset', ...mainButton, width: 300, height: 100 },
      largeButton({ name: 'btnReset', label: '重置', tone: 'gold', labelY: -16 }),
      image({ name: 'iconResetCost', ...at(104, 52, 34, 34), through: true }),
      mark({ name: 'txtPrice', ...at(142, 52, 100, 34), valign: 'middle', fontSize: 24, through: true }),
    ),
  ),
);
