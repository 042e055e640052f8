// The battlefields, and all that is pressed on them.
import {
  at,
  circle,
  down,
  glow,
  line,
  type Pictures,
  picture,
  range,
  rect,
  rock,
  things,
} from '../../../../../art/draw';
import { folder, named } from '../lightBox.draw';
import { CELL } from '../sizes';
import { COLUMNS, ROWS } from './field';

/**
 * The 36 extra pixels are a rim of 18 on each side, which is why the scene puts this picture at
 * -18, -18. Changing one means changing the other.
 */
const board = picture(COLUMNS * CELL + 36, ROWS * CELL + 36, (w, h) =>
  [
    rect(4, 8, w - 8, h - 10, 24, '#12061a', 'opacity=".5"'),
    rect(4, 4, w - 8, h - 12, 24, down('#7d3a2c', '#4b1f28'), line(5)),
    rect(10, 10, w - 20, h - 24, 18, 'none', line(3, '#f3cb66')),
  ].join(''),
);
/**
 * The plain square fills the cell to its edge and the lighter tile keeps 1.5 away from it, so two
 * neighbours show a seam 3 wide.
 */
const open = picture(
  CELL,
  CELL,
  (w) =>
    `<rect width="${w}" height="${w}" fill="#e9c98e"/>${rect(1.5, 1.5, w - 3, w - 3, 9, down('#fff4d4', '#fbe6b8'))}`,
);
/**
 * Has the same ground and inset as the open cell, so that the seams run on; only the tile is
 * darker and carries a rock.
 */
const block = picture(CELL, CELL, (w) =>
  [
    `<rect width="${w}" height="${w}" fill="#e9c98e"/>${rect(1.5, 1.5, w - 3, w - 3, 9, '#c9a06c')}`,
    at(w / 2, w - 12, rock(1.02, '#7a6a86', 4)),
  ].join(''),
);
/**
 * Later shapes cover earlier ones: shadow, plate, golden rim, and `body` on top.
 */
const button = (w: number, h: number, body = '') =>
  [
    rect(3, 6, w - 6, h - 8, 22, '#12061a', 'opacity=".5"'),
    rect(3, 3, w - 6, h - 10, 22, down('#b8414a', '#6b1c40'), line(4.6)),
    rect(9, 8, w - 18, h - 22, 17, 'none', line(2.6, '#f3cb66')),
    body,
  ].join('');
/**
 * Points up and is symmetrical about the middle at 48, so the scene can turn it for the other
 * three ways.
 */
const way = picture(96, 96, (w) =>
  button(w, w, `<path d="M48 20 L72 50 H58 V70 H38 V50 H24z" fill="${down('#fffbe0', '#ffd98a')}" ${line(4)}/>`),
);

/** What a weapon strikes: the hero below, and the cells before him. */
const reach = (cells: readonly (readonly [x: number, y: number])[]) =>
  picture(70, 76, () =>
    [
      ...range(9).map((i) => rect(2 + (i % 3) * 22, 4 + Math.floor(i / 3) * 22, 20, 20, 4, '#3b1133', 'opacity=".75"')),
      ...cells.map(([x, y]) => rect(2 + x * 22, 4 + y * 22, 20, 20, 4, down('#fff0a8', '#f5a623'))),
      circle(34, 58, 8, '#8fe0b4', line(2.4)),
    ].join(''),
  );
/**
 * The shaft is drawn twice, 12 wide and then 6 wide in its own colour, which leaves an edge of 3
 * on either side. The coordinates belong to a picture of 100 by 100.
 */
const spear = `<path d="M14 88 L66 34" ${line(12)}/><path d="M14 88 L66 34" ${line(6, '#c98a4f')}/><path d="M92 6 L60 26 L74 40z" fill="${down('#ffffff', '#b8c8d8')}" ${line(4.4)}/><path d="M58 30 l14 14 l-10 12 l-16 -16z" fill="#d8432f" ${line(3.6)}/>`;
const glaive = `<path d="M12 92 L58 44" ${line(12)}/><path d="M12 92 L58 44" ${line(6, '#7a4a2a')}/><path d="M44 46 Q36 14 70 2 Q100 14 98 52 Q86 32 62 44 L54 56z" fill="${down('#ffffff', '#a8c0cc')}" ${line(4.4)}/><path d="M54 38 Q54 20 70 12" fill="none" ${line(3, '#ffffff')}/>${circle(54, 48, 7, '#f3cb66', line(3.6))}`;

const price = picture(156, 48, (w, h) =>
  rect(2, 2, w - 4, h - 4, 20, '#3b1133', `opacity=".82" ${line(2.6, '#f3cb66')}`),
);

/**
 * The lit one gets a halo behind it and warmer colours on the same outline. The halo's radius of
 * 78 is wider than half the picture, but its last colour is fully transparent.
 */
const place = (isOn: boolean) =>
  picture(148, 158, (w, h) =>
    [
      isOn ? circle(w / 2, h / 2, 78, glow('#fff6cc', '#ffe07a88', '#ffe07a00')) : '',
      `<path d="M14 26 Q${w / 2} 4 ${w - 14} 26 L${w - 8} ${h - 24} Q${w / 2} ${h - 2} 8 ${h - 24}z" fill="${isOn ? down('#ffdf8a', '#ee8a3a') : down('#b8414a', '#6b1c40')}" ${line(4.8)}/>`,
      `<path d="M21 32 Q${w / 2} 12 ${w - 21} 32 L${w - 16} ${h - 30} Q${w / 2} ${h - 11} 16 ${h - 30}z" fill="none" ${line(2.6, isOn ? '#fffbe0' : '#f3cb66')}/>`,
    ].join(''),
  );

/**
 * As large as `guideTop` in the scene. The ends run to a point at half the height, and the inner
 * line repeats the shape further in.
 */
const guide = picture(600, 96, (w, h) =>
  [
    `<path d="M10 ${h / 2} L40 6 H${w - 40} L${w - 10} ${h / 2} L${w - 40} ${h - 6} H40z" fill="${down('#a8323f', '#5c1838')}" opacity=".96" ${line(4.6)}/>`,
    `<path d="M22 ${h / 2} L46 13 H${w - 46} L${w - 22} ${h / 2} L${w - 46} ${h - 13} H46z" fill="none" ${line(2.6, '#f3cb66')}/>`,
  ].join(''),
);

/**
 * The keys are the paths that the scenes use as skins, so both must be renamed together. Weapons
 * and reaches are listed in the order of `Weapon`. A reach is drawn on three by three squares with
 * the hero in the lowest row, in the middle: [1, 1] is the cell before him and [1, 0] the one
 * behind it. They repeat by hand what `targetsOf` computes, so a weapon that strikes other cells
 * needs a new drawing here.
 */
export const pictures: Pictures = {
  [`${folder}/fight/img_board.png`]: board,
  [`${folder}/fight/img_normal.png`]: open,
  [`${folder}/fight/img_block.png`]: block,
  [`${folder}/fight/img_price.png`]: price,
  [`${folder}/fight/img_guide.png`]: guide,
  [`${folder}/fight/img_chapter.png`]: place(false),
  [`${folder}/fight/img_chapter_on.png`]: place(true),
  [`${folder}/fight/img_struck.png`]: picture(CELL, CELL, (w) =>
    rect(3, 3, w - 6, w - 6, 10, '#ff8a3c', 'opacity=".75"'),
  ),
  [`${folder}/fight/img_aim.png`]: picture(CELL, CELL, (w) =>
    [
      rect(5, 5, w - 10, w - 10, 12, '#ffc93c', 'opacity=".28"'),
      `<path d="M18 30 L${w / 2} 12 L${w - 18} 30" fill="none" ${line(9, '#b5541c')}/><path d="M18 30 L${w / 2} 12 L${w - 18} 30" fill="none" ${line(5, '#ffd23c')}/>`,
    ].join(''),
  ),
  [`${folder}/fight/btn_way.png`]: way,
  [`${folder}/fight/btn_weapon.png`]: picture(184, 142, (w, h) => button(w, h)),
  ...named(
    'fight/img_weapon_',
    [things.sword('#c8402f', '#ffc53a'), spear, glaive, things.bow('#c8402f', '#ffc53a')].map((body) =>
      picture(100, 100, () => body),
    ),
  ),
  ...named('fight/img_reach_', [
    reach([[1, 1]]),
    reach([
      [1, 0],
      [1, 1],
    ]),
    reach([
      [0, 1],
      [1, 1],
      [2, 1],
    ]),
    reach([[1, 0]]),
  ]),
};
