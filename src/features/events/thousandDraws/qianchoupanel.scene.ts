/*
 * Lays out the main panel: a banner with round and time, the count of draws left, one stand per
 * group and a row of buttons at the bottom. A stand holds a hero model, an item cell and an
 * unknown figure in the same space, and the panel decides which is visible.
 */
import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  dialog,
  entryButton,
  grid,
  image,
  inset,
  largeButton,
  mark,
  middle,
  poser,
  press,
  rays,
  scene,
  several,
  signButton,
  stamp,
  starRow,
  storyTitle,
  text,
} from '../../../gamekit/kit';
import { GROUPS } from './groups';

/**
 * Leaves equal margins around three stands: the last begins at 38 + 2 * 212 = 462 and ends at 666,
 * which is 38 short of 704.
 */
const WIDTH = 704;
/**
 * Also the size of the stand's picture, which is drawn to the same numbers. The draw button hangs
 * 8 below this height, so a taller stand pushes it down.
 */
const STAND = { width: 204, height: 380 };
/**
 * The height at which the hero is placed, close to the top of the painted dais.
 */
const FEET = 300;

/** Whoever is the best of his ten stands here, and before that somebody whom nobody knows. */
const group = (i: number) =>
  box(
    { x: 38 + i * (STAND.width + 8), y: 300, width: STAND.width, height: 470, through: true },
    box(
      { name: 'boxHero', ...STAND },
      press(),
      image({ skin: 'qianchou/stand.png', ...STAND }),
      rays(230, { name: 'rays', x: STAND.width / 2, y: 180, alpha: 0.5 }),
      image({ name: 'nobody', skin: 'qianchou/nobody.png', ...at(17, 86, 170, 220) }),
      poser({ name: 'hero', x: STAND.width / 2, y: FEET, scale: 0.56 }),
      grid({ name: 'cell', x: 47, y: 130, type: GridPreset.ITEM2 }),
      box({ x: STAND.width / 2, y: 334 }, starRow({ name: 'stars' })),
      text({ name: 'txtName', ...at(10, 14, STAND.width - 20, 36), ...middle, fontSize: 24 }),
    ),
    signButton('search', { name: 'btnLook', x: STAND.width - 58, y: 250 }),
    button({ name: 'btnDraw', label: '十连抽', x: 2, y: STAND.height + 8 }),
    stamp({ name: 'taken', label: '已领取', x: STAND.width / 2, y: STAND.height + 46, visible: false }),
  );

/**
 * The stands end at y 770, so the bottom buttons start just below them.
 */
export const qianchoupanelScene = scene(
  'qianchou/qianchoupanel',
  dialog(
    '千抽点将',
    WIDTH,
    920,
    image({ skin: 'qianchou/banner.jpg', ...at(36, 44, WIDTH - 72, 180) }),
    storyTitle({ text: '开局选卡不用愁', ...at(60, 74, 380, 60), ...middle, fontSize: 44 }),
    mark({ name: 'txtRound', ...at(60, 140, 130, 40), ...middle, fontSize: 26, color: '#ffe07a' }),
    mark({ name: 'txtTime', ...at(190, 140, 290, 40), ...middle, fontSize: 24, color: '#9dffc4' }),
    inset(36, 234, WIDTH - 72, 54),
    text({ name: 'txtCount', ...at(60, 240, WIDTH - 120, 42), ...middle, fontSize: 26 }),
    several('groups', GROUPS, group),
    entryButton('btnRecommend', 'team', '阵容推荐', { x: 52, y: 780 }),
    largeButton({ name: 'btnGet', label: '领取', x: (WIDTH - 300) / 2, y: 776 }),
    signButton('help', { name: 'btnHelp', x: WIDTH - 120, y: 792 }),
  ),
);
