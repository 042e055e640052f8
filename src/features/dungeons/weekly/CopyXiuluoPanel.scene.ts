import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  footBar,
  freesPicture,
  image,
  lineGrids,
  mark,
  middle,
  moneyItem2,
  piece,
  press,
  progress,
  rewardStrip,
  scene,
  several,
  signButton,
  smallButton,
  story,
  storyTitle,
  titleBar,
} from '../../../gamekit/kit';
import { NAME_Y, stars, ways } from './starChart';

const BOARD = 560;
const STAR = 96;

const star = (i: number) => {
  const { name, x, y } = stars[i];
  return box(
    { x: x - STAR / 2, y: y - STAR / 2, width: STAR, height: STAR },
    press(),
    image({ name: 'dark', skin: 'xiuluo/icon_weixuan.png', width: STAR, height: STAR }),
    image({ name: 'light', skin: 'xiuluo/icon_xuanguo.png', width: STAR, height: STAR }),
    image({ name: 'chosen', skin: 'xiuluo/icon_xuanzhong.png', width: STAR, height: STAR }),
    mark({ name: 'txtName', text: name, ...at(-20, NAME_Y, STAR + 40, 32), ...middle, fontSize: 22 }),
  );
};

export const CopyXiuluoPanelScene = scene(
  'copy/xiuluo/CopyXiuluoPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'imgBg', skin: 'xiuluo/bg_beijing.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    box({ name: 'boxEff', centerX: 0, centerY: 0, width: 0, height: 0, ghost: true }),
    titleBar(),
    storyTitle({ text: '修罗战场', fontSize: 40, ...at(160, 14, 400, 60), ...middle }),
    signButton('help', { name: 'btnHelp', x: 640, y: 14 }),
    mark({ name: 'txtTime', ...at(24, 100, 420, 34), valign: 'middle', fontSize: 20 }),

    // The chart, in the middle of what is left above the board.
    box(
      { left: 0, right: 0, top: 118, bottom: BOARD, through: true },
      box(
        { centerX: 0, centerY: 0, width: 720, height: 440, through: true },
        several('ways', 6, (i) => {
          const { x, y, length, rotation } = ways[i];
          return image({ skin: 'xiuluo/way.png', x, y, width: length, height: 18, anchorY: 0.5, rotation });
        }),
        box({ name: 'spNext', ghost: true }),
        several('stars', 7, star),
        box({ name: 'spNow', ghost: true }),
      ),
    ),

    box(
      { left: 0, right: 0, bottom: 0, height: BOARD },
      piece('common/panel_dark.png', { left: 8, right: 8, top: 0, bottom: 96 }),
      piece('common/ribbon.png', { x: 220, y: -22, width: 280, height: 56 }),
      mark({ name: 'txtDiff', ...at(236, -22, 248, 48), ...middle, fontSize: 26 }),
      mark({ text: 'BOSS血量：', ...at(40, 46, 160, 36), valign: 'middle', fontSize: 22 }),
      progress({ name: 'hpBar', ...at(196, 48, 424, 32), tone: 'red' }),
      mark({ name: 'txtHp', ...at(196, 47, 424, 32), ...middle, fontSize: 21 }),
      box(
        { name: 'boxMonsters', ...at(0, 98, 720, 120), through: true },
        lineGrids({ name: 'monsters', type: GridPreset.HERO1 }),
      ),
      mark({ text: '通关奖励', ...at(40, 232, 126, 96), valign: 'middle', wrap: true, fontSize: 22, color: '#ffd98a' }),
      rewardStrip('rewards', at(170, 232, 510, 96)),
      smallButton({ name: 'btnReward', label: '奖励', tone: 'jade', x: 36, y: 346 }),
      button({ name: 'btnSweep', label: '扫荡', tone: 'gold', x: 216, y: 336 }),
      button({ name: 'btnFight', label: '挑战', x: 456, y: 336 }),
      story({ name: 'txtFree', ...at(216, 408, 440, 32), align: 'center', fontSize: 20, color: '#fff6dc' }),
      footBar(96),
      signButton('back', { name: 'btnBack', x: 24, bottom: 10 }),
      moneyItem2({ name: 'tickets', right: 24, bottom: 14, width: 210 }),
    ),
  ),
);
