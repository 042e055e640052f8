import { GridType } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  campSign,
  checkBox,
  entryButton,
  footBar,
  freesPicture,
  grid,
  group,
  image,
  largeButton,
  mark,
  middle,
  piece,
  press,
  progress,
  ribbon,
  scene,
  several,
  signButton,
  smallButton,
  storyTitle,
  timeline,
  titleBar,
} from '../../../gamekit/kit';

const { GRID_TYPE2, GRID_TYPE3 } = GridType;

const BAR = 96;
const BOARD = 496;
/** Under the feet of both who fight stands what is left of them. */
const FEET = BOARD + 112;
const OWN = 186;
const ENEMY = 468;

const fighter = <const N extends string>(name: N, x: number, tone: 'jade' | 'red') =>
  group(
    name,
    { x: x - 110, bottom: BOARD + 12, width: 220, height: FEET - BOARD - 12, through: true },
    box({ name: 'place', x: 110, ghost: true }),
    box(
      { name: 'state', y: 16, width: 220, height: 84 },
      piece('common/tip.png', { x: -8, width: 236, height: 84 }),
      campSign('camp', { x: -18, y: -16, scale: 0.84 }),
      mark({ name: 'txtName', ...at(40, 4, 174, 32), valign: 'middle', fontSize: 22 }),
      progress({ name: 'hp', tone, ...at(4, 38, 212, 22) }),
      progress({ name: 'mp', tone: 'blue', ...at(4, 60, 212, 16) }),
    ),
  );

const supply = (x: number) =>
  box(
    { x, y: 18, width: 92, height: 92 },
    press(),
    piece('common/inset_dark.png', { width: 92, height: 92 }),
    image({ name: 'icon', ...at(12, 6, 68, 68) }),
    mark({ name: 'txtCount', ...at(4, 62, 84, 28), align: 'right', valign: 'middle', fontSize: 20 }),
  );

export const DiLaoPanelScene = scene(
  'copy/dilao/DiLaoPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'dilao/yingxiongchuzhan_bg.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    box({ name: 'boxFire', centerX: 0, centerY: 0, width: 0, height: 0, ghost: true }),
    titleBar(),
    storyTitle({ text: '单骑破阵', fontSize: 40, ...at(160, 14, 400, 60), ...middle }),
    signButton('help', { name: 'btnHelp', x: 640, y: 14 }),
    mark({ name: 'txtTime', ...at(24, 100, 420, 34), valign: 'middle', fontSize: 20 }),
    storyTitle({ name: 'txtStage', ...at(140, 136, 440, 64), ...middle, fontSize: 50 }),
    ribbon({ name: 'txtDiff', x: 260, y: 200, width: 200 }),
    mark(
      { name: 'txtAuto', text: '自动战斗中', ...at(210, 256, 300, 40), ...middle, fontSize: 26, color: '#ffe07a' },
      timeline({ name: 'aniAuto', ms: 500, steps: [{ alpha: 1 }, { alpha: 0.35 }, { alpha: 1 }] }),
    ),
    entryButton('btnRank', 'rank', '排行', { x: 622, y: 104 }),
    box({ name: 'boxGlow', x: 664, y: 244, ghost: true }),
    entryButton('btnBoxes', 'treasure', '破阵宝箱', { x: 622, y: 208 }),
    entryButton('btnFoes', 'scout', '敌阵预览', { x: 622, y: 312 }),

    mark({
      name: 'txtFallen',
      text: '武将已全部阵亡',
      x: OWN - 120,
      bottom: BOARD + 130,
      width: 240,
      height: 40,
      ...middle,
    }),
    fighter('hero', OWN, 'jade'),
    fighter('enemy', ENEMY, 'red'),
    box(
      { name: 'boxOffer', x: ENEMY - 100, bottom: BOARD + 12, width: 200, height: 270, through: true },
      box({ name: 'boxShine', x: 100, y: 100, ghost: true }),
      image({ name: 'imgBox', x: 15, y: 24, width: 170, height: 160 }, press()),
      smallButton({ name: 'btnPick', label: '拾取', tone: 'gold', x: 34, y: 200 }),
    ),
    box(
      { name: 'boxPassed', x: ENEMY - 110, bottom: BOARD + 12, width: 220, height: 260, visible: false },
      box({ name: 'boxGate', x: 110, y: 170 }),
      ribbon({ label: '已通关', tone: 'gold', x: 10, y: 176, width: 200 }),
    ),

    box(
      { left: 0, right: 0, bottom: 0, height: BOARD, solid: true },
      piece('common/panel_dark.png', { left: 8, right: 8, top: 0, bottom: BAR }),
      several('potions', 3, (i) => supply(38 + i * 102)),
      several('buffs', 3, (i) => supply(386 + i * 102)),
      several('slots', 5, (i) =>
        box(
          { x: 40 + i * 132, y: 124, width: 112, height: 150 },
          grid({ name: 'cell', x: 6, scale: 0.9, type: GRID_TYPE2 | GRID_TYPE3 }),
          piece('common/cell_on.png', { name: 'imgOn', ...at(-1, -7, 113, 113) }),
          progress({ name: 'hp', ...at(4, 103, 104, 24) }),
          mark({ name: 'txtHp', ...at(4, 102, 104, 24), ...middle, fontSize: 18, stroke: 4 }),
          progress({ name: 'mp', tone: 'blue', ...at(4, 127, 104, 16) }),
        ),
      ),
      largeButton({ name: 'btnFight', label: '战斗', x: 366, y: 286 }),
      footBar(BAR),
      signButton('back', { name: 'btnBack', x: 24, bottom: 10 }),
      checkBox({ name: 'btnSkip', x: 506, bottom: 16, width: 60, height: 60 }),
      mark({ text: '跳过战斗', ...at(572, BOARD - 70, 130, 48), valign: 'middle' }),
    ),
    // While heroes fight by themselves, nothing but the way out of that hears a finger.
    box({ name: 'shade', left: 0, right: 0, top: 0, bottom: 0, solid: true }),
    box(
      { left: 0, bottom: BOARD - 286 - 92, width: 360, height: 92, through: true },
      button({ name: 'btnAuto', tone: 'gold', x: 66, y: 6, width: 240 }),
    ),
  ),
);
