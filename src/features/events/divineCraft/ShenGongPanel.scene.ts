/*
 * Lays out the palace page: the chosen prize on its cushion at the top, a grid of doors in the
 * middle, and keys and buttons at the bottom. Each door is a stack of room, find, stairs, light,
 * two leaves and a chain, and ShenGongPanel shows or hides these layers by the state of the door.
 * Sizes and the number of rows and columns are shared with the drawings, so that the doors fit the
 * wall painted behind them.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  eventGround,
  grid,
  image,
  mark,
  middle,
  moneyItem2,
  press,
  scene,
  several,
  signButton,
  stamp,
  storyTitle,
} from '../../../gamekit/kit';
import { COLUMNS, ROWS } from './floor';
import { DOOR, PALACE, STEP } from './sizes';

/**
 * The first half centres the whole grid in the palace, and the second centres a door within its
 * own step.
 */
const LEFT = (PALACE.width - COLUMNS * STEP) / 2 + (STEP - DOOR) / 2;
/**
 * Each leaf is this wide, and the light and the find are centred here. The left leaf is drawn from
 * the left edge, and the right one is anchored at its right edge, so when scaleX goes to 0 they
 * fold away to opposite sides.
 */
const HALF = DOOR / 2;
/**
 * The parts around the prize are placed from this corner. The hint comes to 575,76, and the plus
 * button, 80 wide from 535,36, has its centre at that same point.
 */
const PRIZE = { x: 516, y: 10 };

/** A room behind two leaves, and a chain across them until a prize is chosen. */
const door = (i: number) =>
  box(
    {
      x: LEFT + (i % COLUMNS) * STEP,
      y: PALACE.doors + Math.floor(i / COLUMNS) * STEP,
      width: DOOR,
      height: DOOR,
    },
    image({ skin: 'shengong/room.png', width: DOOR, height: DOOR }),
    box(
      { name: 'thing', x: HALF, y: HALF, width: 110, height: 110, anchorX: 0.5, anchorY: 0.5, scale: 0.76 },
      grid({ name: 'cell', type: GridPreset.ITEM2 }),
    ),
    image({ name: 'way', skin: 'shengong/way.png', width: DOOR, height: DOOR }),
    box({ name: 'light', x: HALF, y: HALF }),
    image({ name: 'leafLeft', skin: 'shengong/leaf_left.png', width: HALF, height: DOOR }),
    image({ name: 'leafRight', skin: 'shengong/leaf_right.png', x: DOOR, width: HALF, height: DOOR, anchorX: 1 }),
    image({ name: 'chain', skin: 'shengong/chain.png', width: DOOR, height: DOOR }),
    press(),
  );

/**
 * The doors are listed row by row from index 0, and the page adds 1 to get the place that the
 * server knows.
 */
export const ShenGongPanelScene = scene(
  'shengong/ShenGongPanel',
  eventGround(
    { ground: 'shengong/bg.jpg', title: 'cn/shengong/title.png', isEmpty: true },
    image({ skin: 'shengong/cushion.png', ...at(PRIZE.x - 66, PRIZE.y - 4, 250, 196) }),
    box({ name: 'hint', x: PRIZE.x + 59, y: PRIZE.y + 66 }),
    grid({ name: 'gridTarget', x: PRIZE.x + 4, y: PRIZE.y + 12, type: GridPreset.ITEM2 }),
    signButton('plus', { name: 'btnSelect', x: PRIZE.x + 19, y: PRIZE.y + 26, width: 80, height: 80 }),
    signButton('swap', { name: 'btnReSelect', x: PRIZE.x + 126, y: PRIZE.y + 38 }),
    stamp({ name: 'imgYLQ', label: '已领取', x: PRIZE.x + 59, y: PRIZE.y + 68 }),
    mark({ name: 'txtNote', ...at(PRIZE.x - 76, PRIZE.y + 136, 270, 40), ...middle, fontSize: 24 }),
    box(
      { left: 0, right: 0, top: 196, bottom: 100, through: true },
      box(
        { name: 'palace', width: PALACE.width, height: PALACE.height, centerY: 0, through: true },
        image({ skin: 'shengong/palace.png', width: PALACE.width, height: PALACE.height }),
        storyTitle({ name: 'txtMapName', ...at(250, 44, 220, 48), ...middle, fontSize: 32 }),
        several('doors', ROWS * COLUMNS, door),
      ),
    ),
    moneyItem2({ name: 'moneyAll', x: 30, bottom: 26, width: 190 }),
    signButton('help', { name: 'btnWenhao', x: 508, bottom: 22 }),
    signButton('info', { name: 'btnTanhao', x: 612, bottom: 22 }),
    button({ name: 'btnPrivew', tone: 'gold', label: '奖励', x: 260, bottom: 14 }),
  ),
);
