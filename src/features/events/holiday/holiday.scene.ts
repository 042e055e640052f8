/*
 * Lays out the page on which presents are made and the dialog that lists the chances.
 * `holidayPage` builds one tree that serves two panels, with `task` and `gift` repeated in it as
 * `tasks` and `gifts`. The names given here are how panels and tests reach the parts.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  cells,
  cellsOf,
  dialog,
  drawButton,
  eventGround,
  figure,
  grid,
  image,
  inset,
  mark,
  middle,
  plate,
  press,
  scene,
  several,
  signButton,
  smallButton,
  stamp,
  text,
} from '../../../gamekit/kit';

/**
 * The size of the pictures that `plate` draws in holiday.art.ts.
 */
const TASK = { width: 222, height: 132 };
/**
 * High enough for the count, which starts at 90 and is 32 high.
 */
const GIFT = { width: 100, height: 122 };
/** From where the places of the presents are counted. */
const GIFTS = 486;

/**
 * Three tasks start at 15, 249 and 483, and the last ends at 705, so 15 stays free on both sides
 * of 720. The icon's middle is 47, 69, where the plate has its circle.
 */
const task = (i: number) =>
  box(
    { x: 15 + i * (TASK.width + 12), y: 176, ...TASK },
    press(),
    image({ name: 'imgLight', ...TASK }),
    image({ name: 'imgItem', ...at(12, 34, 70, 70) }),
    mark({ name: 'txtDesc', ...at(88, 18, 124, 62), ...middle, wrap: true, fontSize: 20, stroke: 4 }),
    mark({ name: 'txtCnt', ...at(88, 82, 124, 34), ...middle, fontSize: 22, stroke: 4 }),
    stamp({ name: 'imgGet', label: '已领取', x: 50, y: 70, scale: 0.66 }),
  );

/**
 * Has no place of its own: `places` in themes.ts holds them, counted from GIFTS. A y of -123 there
 * means 363 on the page.
 */
const gift = () =>
  box(
    { ...GIFT },
    press(),
    box({ name: 'magicBox', x: 50, y: 46 }),
    image({ name: 'imgGift', ...at(50, 46, 92, 92), anchorX: 0.5, anchorY: 0.5 }),
    mark({ name: 'txtCnt', ...at(-12, 90, 124, 32), ...middle, fontSize: 24, stroke: 6 }),
    stamp({ name: 'imgGet', label: '已领取', x: 50, y: 50, scale: 0.8 }),
  );

/** Three tasks, somebody who makes presents, and six of them on the way. */
const holidayPage = () =>
  eventGround(
    { isEmpty: true },
    signButton('help', { name: 'btnHelp', x: 448, y: 24 }),
    smallButton({ name: 'btnYL', label: '奖励预览', tone: 'gold', x: 530, y: 24, width: 172 }),
    several('tasks', 3, task),
    box({ name: 'sparks', x: 360, y: 470 }),
    figure({ name: 'maker', type: 1, action: 'idle', x: 360, y: 592, scale: 0.84 }),
    box({ name: 'boxGifts', y: GIFTS, through: true }, several('gifts', 6, gift)),
    box(
      { left: 0, right: 0, bottom: 118, height: 64, through: true },
      box(
        { name: 'itemBg', ...at(60, 0, 230, 64) },
        press(),
        image({ name: 'costBack', ...at(0, 0, 230, 64) }),
        image({ name: 'iconItem', ...at(14, 5, 54, 54) }),
        mark({ name: 'txtCnt', ...at(74, 0, 140, 60), ...middle, fontSize: 26, stroke: 0 }),
      ),
      plate({ name: 'lblMade', label: '已制作', x: 400, y: 10, width: 130, height: 44 }),
      mark({ name: 'txtMakeCnt', ...at(540, 0, 140, 64), valign: 'middle', fontSize: 34 }),
    ),
    drawButton('btnOne', { label: '制作1个', tone: 'gold', x: 46, bottom: 12 }),
    drawButton('btnTen', { label: '制作10个', tone: 'red', x: 374, bottom: 12 }),
  );

/**
 * Each scene calls `holidayPage` anew and so has its own tree.
 */
export const ChristmasNewPanelScene = scene('yuying/christmasNew/ChristmasNewPanel', holidayPage());
export const HappyNewYearPanelScene = scene('yuying/happyNewYear/HappyNewYearPanel', holidayPage());

const WIDTH = 704;
const HEIGHT = 640;

/**
 * Five cells of 110 with four gaps of 15 and 6 on the left take 616 of the 624. The chance ends at
 * 140, the height of a cell.
 */
export const ChristmasNewRewardPanelScene = scene(
  'yuying/christmasNew/ChristmasNewRewardPanel',
  dialog(
    '奖励预览',
    WIDTH,
    HEIGHT,
    inset(32, 74, WIDTH - 64, HEIGHT - 116),
    cells(
      'list',
      { ...at(40, 90, 624, HEIGHT - 146), ...cellsOf(110, 140, 5), spacingX: 15, spacingY: 10, paddingLeft: 6 },
      grid({ name: 'cell', type: GridPreset.ITEM1 }),
      text({ name: 'txtChance', ...at(-6, 112, 122, 28), ...middle, fontSize: 20, color: '#6b6767' }),
    ),
  ),
);
