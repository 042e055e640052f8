/*
 * Lays out the sea before the fief as the ground of a fiefPage: the picture with its water, the
 * king above twenty places for boats, the harbour with two groups of three ships, and a mist.
 * Boats and ships are built by one function each, from the positions in places.ts.
 * FiefExpeditionPanel then fills and wires them by their position in the list.
 */
import {
  at,
  box,
  button,
  figure,
  freesPicture,
  group,
  image,
  mark,
  middle,
  piece,
  plate,
  press,
  progress,
  redDot,
  scene,
  several,
  signButton,
} from '../../../gamekit/kit';
import { BAR, fiefPage } from '../pageScene';
import { BOAT, boats, CHART, HARBOUR, KING, SHIP, ships } from './places';

/**
 * The picture is higher than CHART, which has 1280. Both are centred, so the picture reaches (1575
 * - 1280) / 2 = 147.5 past the chart at the top and at the bottom. Taller screens show more of it,
 * while the boats keep their place on it.
 */
const HEIGHT = 1575;
/**
 * Where a boat meets the water, within its box. hull and fire lie in body, which starts at 8, 4,
 * so that much is taken off: hull is at 54, 80 in there and falls on the same point as water. fire
 * ends up 10 higher.
 */
const FOOT = { x: 62, y: 84 };

/** Bandits in their boat with what is left of them, or a chest that drifts by. */
const boat = (i: number) =>
  box(
    { ...boats[i], ...BOAT, zOrder: boats[i].y, through: true },
    box({ name: 'water', ...FOOT, ghost: true }),
    box(
      { name: 'body', ...at(8, 4, 112, 96), solid: true },
      press(),
      box({ name: 'hull', x: FOOT.x - 8, y: FOOT.y - 4, ghost: true }),
      box({ name: 'fire', x: FOOT.x - 8, y: FOOT.y - 14, ghost: true }),
      image({ name: 'chest', skin: 'fief/chest.png', ...at(14, 12, 84, 78), ghost: true }),
    ),
    progress({ name: 'bar', tone: 'red', ...at(15, 102, 96, 20) }),
    mark({ name: 'txtLife', ...at(15, 100, 96, 22), ...middle, fontSize: 18, stroke: 4 }),
    mark({ name: 'txtTime', ...at(-2, 100, 130, 24), ...middle, fontSize: 18, stroke: 4 }),
  );

/** A war ship, and what can be done with it. */
const ship = (side: number, i: number) =>
  box(
    { ...ships[side][i], ...SHIP, through: true },
    box(
      { name: 'hull', ...at(0, 62, SHIP.width, 96), solid: true },
      press(),
      image({
        name: 'picture',
        skin: 'fief/warship.png',
        ...at(57, -26, 108, 92),
        anchorX: 0.5,
        scaleX: side ? 1 : -1,
        through: true,
      }),
      piece('common/lock.png', { name: 'lock', x: 35, y: -10, through: true }),
      piece('common/plate_light.png', { y: 62, width: SHIP.width, height: 34, through: true }),
      mark({ name: 'txtState', ...at(4, 62, SHIP.width - 8, 34), ...middle, fontSize: 18, stroke: 0 }),
    ),
    box(
      { name: 'sign', ...at(27, 0, 60, 60), solid: true },
      press(),
      box({ name: 'glow', x: 30, y: 30, ghost: true }),
      piece('common/btn_round.png', { width: 60, height: 60, through: true }),
      image({ name: 'icon', ...at(12, 10, 36, 36), through: true }),
    ),
    redDot({ name: 'dot', x: 78, y: -4 }),
  );

/**
 * A position in cities or in one of the ship lists is one less than the server's index, so
 * reordering the places would put boats elsewhere on the sea. Boat 7 stands for index 8: column 2,
 * row 1, drift [0, 9], hence x 294 and y 542. The mist comes last in the ground, to lie over boats
 * and ships.
 */
export const FiefExpeditionPanelScene = scene(
  'fief/FiefExpeditionPanel',
  fiefPage(
    '封地出征',
    [
      box(
        { name: 'Bx_CI', centerY: 0, width: CHART.width, height: HEIGHT, through: true },
        image({ skin: 'fief/fd_bg_chuzheng.jpg', width: CHART.width, height: HEIGHT }, freesPicture()),
        box({ name: 'spWater', ghost: true }),
      ),
      box(
        { centerY: 0, ...CHART, through: true },
        group(
          'Img_BOSS',
          { ...KING, solid: true },
          press(),
          box({ name: 'light', x: KING.width / 2, y: 150, ghost: true }),
          image({ skin: 'fief/king.png', width: KING.width, height: 200, through: true }),
          progress({ name: 'bar', tone: 'red', ...at(20, 190, 220, 28) }),
          mark({ name: 'txtPro', ...at(20, 189, 220, 28), ...middle, fontSize: 20 }),
          plate({ name: 'txtBossTime', ...at(55, 150, 150, 36) }),
          redDot({ name: 'ImgBossDot', x: 196, y: 20 }),
        ),
        several('cities', boats.length, boat),
      ),
      box(
        { bottom: BAR, ...HARBOUR, through: true },
        plate({ label: '我的战舫', tone: 'blue', ...at(104, 0, 150, 36) }),
        plate({ label: '俘获战舫', tone: 'red', ...at(460, 0, 150, 36) }),
        several('ownShips', 3, (i) => ship(0, i)),
        several('capturedShips', 3, (i) => ship(1, i)),
      ),
      figure({ name: 'spCloud', type: 1, body: 'fief/mist', action: 'animation', x: 360, centerY: 0, ghost: true }),
    ],
    signButton('help', { name: 'ImgBtn_Help', x: 636, y: 82 }),
    button({ name: 'btnGain', label: '一键领取', tone: 'gold', x: 230, bottom: 10 }),
    button({ name: 'btnSweep', label: '一键扫荡', x: 486, bottom: 10 }),
  ),
);
