/*
 * Lays out the battlefield page: the bar of costs, the board, four arrows, four weapon buttons and
 * two hints. It holds no rules of the fight; the names given here are the handles by which the
 * panel fills texts, moves pictures and binds presses. Lists made with `several` are reached by
 * index, so their order is part of the contract with the panel.
 */
import {
  at,
  box,
  group,
  image,
  mark,
  middle,
  piece,
  plainButton,
  press,
  scene,
  several,
  signButton,
  text,
} from '../../../../gamekit/kit';
import { cover, ground, wayBack, wayOut } from '../parts';
import { CELL } from '../sizes';
import { FOLDER } from '../tables';
import { COLUMNS, ROWS, weaponCosts } from './field';

/**
 * Centres the columns on a page 720 wide. Everything inside the board counts its pixels from this
 * corner.
 */
const BOARD = { x: (720 - COLUMNS * CELL) / 2, y: 170, width: COLUMNS * CELL, height: ROWS * CELL };

/**
 * The position given is the upper left corner of a square of 96. The anchor lies in its middle,
 * hence the added 48, so that one picture serves all four ways by turning in place: `upBtn` at
 * 112, 966 turns about 160, 1014.
 */
const arrow = <const N extends string>(name: N, x: number, y: number, rotation: number) =>
  plainButton(
    {
      name,
      skin: `${FOLDER}/fight/btn_way.png`,
      x: x + 48,
      y: y + 48,
      width: 96,
      height: 96,
      anchorX: 0.5,
      anchorY: 0.5,
      rotation,
    },
    press(),
  );

/**
 * Two columns and two rows, counted from 0, while the pictures count from 1. The last weapon, `i`
 * = 3, stands at 514, 1116, shows `img_weapon_4` and costs `weaponCosts[3]`, which is 60.
 */
const weapon = <const N extends string, const C extends string>(name: N, cost: C, i: number) =>
  group(
    name,
    { x: 322 + (i % 2) * 192, y: 966 + Math.floor(i / 2) * 150, width: 184, height: 142 },
    press(),
    image({ skin: `${FOLDER}/fight/btn_weapon.png` }),
    image({ skin: `${FOLDER}/fight/img_weapon_${i + 1}.png`, x: 12, y: 8, width: 86, height: 86 }),
    image({ skin: `${FOLDER}/fight/img_reach_${i + 1}.png`, x: 102, y: 12 }),
    image({ skin: `${FOLDER}/common/img_gold.png`, x: 42, y: 94, width: 38, height: 38 }),
    mark({ name: cost, text: String(weaponCosts[i]), ...at(84, 94, 70, 38), valign: 'middle', fontSize: 26 }),
  );

/**
 * Cells are laid row by row, so `cells[i]` shows `grid[i]` of the field. Three `struck` lights are
 * enough, as no weapon strikes more than three cells. Price boxes carry 3, 2 and 1 stars from left
 * to right, and the price text starts behind them: at 86 for three stars, at 38 for one.
 * `guideTop` covers the same strip as `spending`, so the panel shows them in turn.
 */
export const HangUpFightScene = scene(
  `${FOLDER}/pages/Fight`,
  box(
    { ...cover, solid: true },
    ground('fight/img_bg.jpg'),
    wayBack(),
    signButton('refresh', { name: 'refreshBtn', left: 122, top: 26 }),
    wayOut(),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      mark({ name: 'level', ...at(210, 16, 300, 60), ...middle, font: 'title', fontSize: 42 }),
      box(
        { name: 'spending', width: 720, height: 160 },
        image({ skin: `${FOLDER}/common/img_gold.png`, x: 36, y: 104, width: 52, height: 52 }),
        mark({ name: 'cost', ...at(92, 104, 110, 52), valign: 'middle', fontSize: 34, color: '#ffe07a' }),
        several('prices', 3, (i) =>
          box(
            { x: 212 + i * 164, y: 106, width: 156, height: 48 },
            image({ skin: `${FOLDER}/fight/img_price.png` }),
            ...Array.from({ length: 3 - i }, (_, k) =>
              piece('common/star.png', { x: 8 + k * 24, y: 10, width: 27, height: 27 }),
            ),
            mark({ name: 'price', ...at(14 + (3 - i) * 24, 0, 138 - (3 - i) * 24, 46), ...middle, fontSize: 24 }),
          ),
        ),
      ),
      box(
        { name: 'mapList', ...BOARD },
        image({ skin: `${FOLDER}/fight/img_board.png`, x: -18, y: -18 }),
        several('cells', COLUMNS * ROWS, (i) =>
          image({ x: (i % COLUMNS) * CELL, y: Math.floor(i / COLUMNS) * CELL, width: CELL, height: CELL }),
        ),
        several('struck', 3, () =>
          image({ skin: `${FOLDER}/fight/img_struck.png`, width: CELL, height: CELL, alpha: 0 }),
        ),
        image({ name: 'aim', skin: `${FOLDER}/fight/img_aim.png`, anchorX: 0.5, anchorY: 0.5 }),
        box({ name: 'figures', width: BOARD.width, height: BOARD.height, ghost: true }),
      ),
      mark({ name: 'tips', text: '请选择最正确的攻击方式!', ...at(60, 927, 600, 32), ...middle, fontSize: 22 }),
      arrow('upBtn', 112, 966, 0),
      arrow('rightBtn', 206, 1062, 90),
      arrow('downBtn', 112, 1158, 180),
      arrow('leftBtn', 18, 1062, -90),
      weapon('wBtn1', 'cost1', 0),
      weapon('wBtn2', 'cost2', 1),
      weapon('wBtn3', 'cost3', 2),
      weapon('wBtn4', 'cost4', 3),
      box(
        { name: 'guideTop', x: 60, y: 84, width: 600, height: 96, ghost: true },
        image({ skin: `${FOLDER}/fight/img_guide.png` }),
        mark({ name: 'guide4', ...at(40, 8, 520, 76), ...middle, fontSize: 28, wrap: true }),
      ),
      box(
        { name: 'guideDlg', width: 360, height: 126, pivotX: 70, pivotY: 126, ghost: true },
        piece('common/bubble.png', { width: 360, height: 126 }),
        text({ name: 'guide1', text: '移动角色，使用', ...at(18, 12, 190, 42), valign: 'middle' }),
        image({ name: 'guide3', x: 212, y: 4, width: 60, height: 60 }),
        text({ name: 'guide2', text: '攻击怪物', ...at(18, 54, 250, 34), valign: 'middle' }),
      ),
    ),
  ),
);
