/*
 * Lays out a floor of the relic: the ground with its stones in a panel that scrolls sideways, and
 * over it the title, stamina, entry buttons and the row of heroes. Each stone is a cell holding
 * everything that could stand on it, one over the other, and the panel decides what is seen.
 * Stones and heroes are built by index, and the panel pairs them by that index with what the
 * server has told. Ground, title and pictures are filled in when the page is shown.
 */
import { GridPreset } from '../../../../data/GridPreset';
import {
  at,
  box,
  entryButton,
  figure,
  footBar,
  freesPicture,
  grid,
  image,
  mark,
  middle,
  piece,
  poser,
  progress,
  scene,
  scrollPanel,
  several,
  signButton,
  storyTitle,
  timeline,
  titleBar,
} from '../../../../gamekit/kit';
import { CELL, FLOOR, stones } from './sizes';

/**
 * Half the width of a cell, by which it is moved left so that its stone's x falls on its centre.
 * The MIDDLE in sizes is another one: the panel scrolls to it.
 */
const MIDDLE = CELL.width / 2;
/**
 * Scale of a hero's grid, which takes the same spot as the empty frame of 92.
 */
const HERO = 0.84;
/** Of the bar with the heroes. */
const BAR = 168;

/** A stone and all that can stand on it; `showCell` shows one of them. */
const cell = (i: number) =>
  box(
    { x: stones[i].x - MIDDLE, y: stones[i].y - CELL.foot + 10, width: CELL.width, height: CELL.height, solid: true },
    box({ name: 'light', x: MIDDLE, y: 100, ghost: true }),
    image({ name: 'floorImg1', width: CELL.width, height: CELL.height }),
    // It shakes on its foot.
    image({
      name: 'floorImg',
      ...at(MIDDLE, CELL.foot, CELL.width, CELL.height),
      anchorX: 0.5,
      anchorY: CELL.foot / CELL.height,
    }),
    image(
      { name: 'itemImg', ...at(MIDDLE - 55, 40, 110, 110) },
      timeline({ name: 'ani1', steps: [{ y: 40 }, { y: 26 }, { y: 40 }], ms: 900, ease: 'sineInOut' }),
    ),
    poser({ name: 'monster', x: MIDDLE, y: CELL.foot, scaleX: -0.5, scaleY: 0.5 }),
    image({ name: 'lockImg', skin: 'familyMj/icon_bukexingzou.png', ...at(MIDDLE + 26, 20, 48, 48) }),
    box({ name: 'gate', x: MIDDLE, y: CELL.foot - 70, ghost: true }),
    box({ name: 'front', x: MIDDLE, y: CELL.foot, ghost: true }),
  );

/**
 * The places are 99 apart and 92 wide, which leaves gaps of 7; the sixth ends at 122 + 5 * 99 + 92
 * = 709. Empty frame and hero lie on the same spot, and the panel shows one or the other, the
 * health bar together with the hero.
 */
const hero = (i: number) =>
  box(
    { x: 122 + i * 99, y: 16, width: 92, height: 122 },
    piece('common/head_empty.png', { name: 'noHeroBox', width: 92, height: 92 }),
    grid({ name: 'cell', type: GridPreset.HERO2, scale: HERO }),
    progress({ name: 'bar', y: 98, width: 92, height: 20 }),
  );

/**
 * The order of the stones matters: the cell at index i shows the server's cell with id i + 1. The
 * heroes' row comes after the foot bar, so it is drawn over it, and its first place at 122 leaves
 * the left corner to the back button.
 */
export const FamilyMjTreasureScene = scene(
  'family/familyMj/FamilyMjTreasure',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box(
      { centerY: 0, width: 720, height: FLOOR.height, through: true },
      scrollPanel(
        { name: 'scroll', direction: 'horizontal', width: 720, height: FLOOR.height, elastic: 0, backTime: 100 },
        box(
          { ...FLOOR, through: true },
          image({ name: 'ground', ...FLOOR }, freesPicture()),
          several('cells', stones.length, cell),
          figure({ name: 'life', type: 1, action: 'animation', x: FLOOR.width / 2, y: FLOOR.height - 260 }),
        ),
      ),
    ),
    titleBar(),
    storyTitle({ name: 'txtTitle', text: '遗迹{1}层', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHelp', x: 640, y: 14 }),
    box(
      { name: 'boxTili', ...at(18, 106, 250, 60) },
      piece('common/plate.png', { width: 206, height: 52, x: 12, y: 4 }),
      image({ name: 'iconTili', width: 58, height: 58 }),
      mark({ name: 'txtTili', ...at(62, 4, 134, 48), ...middle, fontSize: 26 }),
      signButton('plus', { name: 'btnAddTili', x: 196, y: 0 }),
    ),
    mark({ name: 'txtTime', ...at(30, 164, 194, 30), ...middle, fontSize: 20, color: '#9dffc4' }),
    entryButton('btnShop', 'shop', '兑换 ', { x: 424, y: 102 }),
    entryButton('btnZhuzhan', 'team', '助战', { x: 520, y: 102 }),
    entryButton('imgFindBox', 'treasure', '遗迹宝箱', { x: 616, y: 102 }),
    footBar(BAR),
    box({ name: 'heroRow', left: 0, right: 0, bottom: 0, height: BAR - 12 }, several('heroes', 6, hero)),
    signButton('back', { name: 'btnClose', x: 20, bottom: 44 }),
  ),
);
