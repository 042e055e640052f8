/*
 * Draws the pictures of the sliding-block game as SVG text and makes the sound of a moved block.
 * The ground takes its measures from BOARD and HrdConfig, so the painted cells and gate lie where
 * the panel puts its pieces. block frames each piece, and its caller supplies what stands in the
 * window. The results are gathered in pictures and sounds under the names by which the panels ask
 * for them.
 */
import {
  across,
  at,
  circle,
  corners,
  dice,
  down,
  drawFigure,
  flag,
  glow,
  goldDown,
  headOf,
  inside,
  line,
  type Pictures,
  picture,
  range,
  rect,
  type Sounds,
  tent,
  tint,
  title,
  torch,
  turn,
  view,
  weaponRack,
} from '../../../../art/draw';
import { BOARD } from './board';
import { HrdConfig } from './HrdConfig';
import { BOSS, generals, SOLDIER } from './people';

/**
 * The panel centres this ground on a stage 1280 high, so it sticks out by (1760 - 1280) / 2 = 240
 * above, and board heights have to be moved down by as much.
 */
const HEIGHT = 1760;
const { HERO_ITEM_WIDTH: CELL, MAP_X, MAP_Y } = HrdConfig;
/** The board on a ground that is higher than the stage. */
const [LEFT, TOP] = [BOARD.x, BOARD.y + (HEIGHT - 1280) / 2];
const { width: WIDE, height: HIGH } = BOARD;

/** Long planks of a table. */
const table = (w: number, h: number) => {
  // One source of numbers serves all planks, for the grain as well as the shade of the wood.
  const next = dice('table');
  const planks = range(6).map((i) => {
    const x = (i * w) / 6;
    const grain = range(9)
      .map(() => {
        // Starts at least 10 from either edge of the plank for numbers from 0 to 1: a plank 120
        // wide takes grain from 10 to 110.
        const [at, from, long] = [x + 10 + next() * (w / 6 - 20), next() * h, 160 + next() * 420];
        return `<path d="M${at.toFixed(0)} ${from.toFixed(0)} q${(next() * 14 - 7).toFixed(0)} ${(long / 2).toFixed(0)} 0 ${long.toFixed(0)}" fill="none" ${line(2 + next() * 2, '#2a150d')} opacity=".35"/>`;
      })
      .join('');
    // Shades the wood by up to 0.06 either way, so neighbouring planks differ.
    const wood = tint('#7a4a2e', next() * 0.12 - 0.06);
    return `<rect x="${x}" width="${w / 6}" height="${h}" fill="${across(tint(wood, 0.08), wood, tint(wood, -0.2))}"/>${grain}<path d="M${x} 0 V${h}" ${line(4, '#2a150d')}/>`;
  });
  return planks.join('');
};

/** A map of the pass lies under the box. */
const scroll = `<rect x="-300" y="-150" width="600" height="300" rx="6" fill="${down('#f3e2b8', '#d9bd84')}" ${line(4)}/><path d="M-260 60 Q-180 -40 -90 10 T70 -10 T260 -70" fill="none" ${line(7, '#8fb7b8')}/>${[-200, -130, 40, 130, 210].map((x, i) => `<path d="M${x} ${-50 + (i % 2) * 120} l26 -44 l26 44" fill="#c9a86a" ${line(4, '#8a6a44')}/>`).join('')}<path d="M-220 100 L-60 60 L60 96 L200 40" fill="none" ${line(4, '#c8402f')} stroke-dasharray="14 12"/>`;

const ground = picture(720, HEIGHT, (w, h) => {
  const rim = 34;
  // The frame reaches one rim beyond the board on each side, so it is 68 wider and higher.
  const [x, y, wide, high] = [LEFT - rim, TOP - rim, WIDE + 2 * rim, HIGH + 2 * rim];
  // Under the second and third columns, where isSolved wants the boss: at column 1 it covers
  // columns 1 and 2. With cells of 150 the gate starts 150 from the left and is 300 wide.
  const gate = { x: LEFT + CELL, y: TOP + HIGH, width: 2 * CELL };
  // Painted in this order, later over earlier. The gate has to come after the rim and the cells,
  // or the rim would close it, and its posts come last to cover its ends.
  return [
    table(w, h),
    circle(130, 420, 620, glow('#ffd98a66', '#ffb45a22', '#ffb45a00')),
    at(560, 250, turn(14, scroll)),
    at(120, h - 190, turn(-11, scroll)),
    `<rect x="${x - 8}" y="${y + 14}" width="${wide + 16}" height="${high + 22}" rx="40" fill="#180a06" opacity=".5"/>`,
    rect(x, y, wide, high, 34, down('#c2452f', '#96281c', '#6e1a14'), line(6)),
    rect(x + 9, y + 9, wide - 18, high - 18, 26, 'none', line(4, '#f0c65a')),
    at(x, y, corners(wide, high, 6, 54)),
    rect(LEFT - 6, TOP - 6, WIDE + 12, HIGH + 12, 12, '#1a1210', line(3, '#f0c65a')),
    rect(LEFT, TOP, WIDE, HIGH, 8, down('#2b4a44', '#38625a', '#2b4a44')),
    range(MAP_X * MAP_Y)
      .map((i) =>
        at(
          LEFT + (i % MAP_X) * CELL,
          TOP + Math.floor(i / MAP_X) * CELL,
          rect(9, 9, CELL - 18, CELL - 18, 18, '#20403a', line(2, '#5f8a7c')),
        ),
      )
      .join(''),
    // The way out, through the rim
    `<path d="M${gate.x} ${gate.y - 4} H${gate.x + gate.width} V${gate.y + rim + 10} H${gate.x}z" fill="${down('#f7d98a', '#ffedb8')}" ${line(4)}/>`,
    range(5)
      .map(
        (i) =>
          `<path d="M${gate.x + 34 + i * 58 - 16} ${gate.y + 8} l16 16 l16 -16" fill="none" ${line(7, '#c8402f')}/>`,
      )
      .join(''),
    [gate.x - 12, gate.x + gate.width - 12]
      .map((post) => rect(post, gate.y - 10, 24, rim + 26, 8, goldDown, line(4)))
      .join(''),
  ].join('');
});

/**
 * One for each general, in the same order.
 */
const colours = ['#3f7fb5', '#8a5cc0', '#3f9c7f', '#d98a2b', '#b8506a'] as const;

/** A carved block: lacquer with a rim, and a window in which somebody stands. */
const block = (cols: number, rows: number, colour: string, inner: (w: number, h: number) => string) =>
  picture(cols * CELL, rows * CELL, (w, h) => {
    // Leaves 17 at the sides, 15 above and 25 below: a block of 150 by 150 gets a window of 116 by
    // 110.
    const window = `<rect x="17" y="15" width="${w - 34}" height="${h - 40}" rx="14"/>`;
    // The dark shape ends at h - 2 and the bright one over it at h - 14, so a strip of 12 below
    // looks like the thickness of the block. The two frames follow the window to cover its cut
    // edge.
    return [
      rect(4, 10, w - 8, h - 12, 24, tint(colour, -0.55), line(5)),
      rect(4, 4, w - 8, h - 18, 24, down(tint(colour, 0.35), colour, tint(colour, -0.15)), line(5)),
      inside(
        window,
        [
          `<rect width="${w}" height="${h}" fill="${down('#fff6d8', '#f0d8a2')}"/>`,
          circle(w / 2, h * 0.44, Math.min(w, h) * 0.52, glow(`${tint(colour, 0.3)}aa`, `${tint(colour, 0.3)}00`)),
          inner(w, h),
        ].join(''),
      ),
      rect(17, 15, w - 34, h - 40, 14, 'none', line(6, tint(colour, -0.5))),
      rect(17, 15, w - 34, h - 40, 14, 'none', line(3, '#ffe08a')),
    ].join('');
  });

/**
 * Here x is the middle of the head, not its left edge: size 112 at x 150 is placed from 94.
 */
const headed = (body: string, size: number, x: number, y: number) => at(x - size / 2, y, headOf(body, size));

/**
 * The names have to match the skins that pieceOf builds. Generals lie in some levels and stand in
 * others, so each has two pictures: number 3 is 3.png when lying and 3_2.png when standing. Boss
 * and soldier have one shape and need one picture.
 */
const pieces: Pictures = {
  'hrdGame/0.png': block(2, 2, '#d8432f', (w, h) =>
    [
      range(12)
        .map((i) => turn(i * 30, `<path d="M150 130 L138 -80 H162z" fill="#ffcf5a" opacity=".5"/>`, w / 2, h * 0.44))
        .join(''),
      at(56, h - 30, flag('#c8402f', '', 190)),
      at(w / 2 + 8, h - 34, drawFigure(BOSS, { shadow: false }), 0.92),
    ].join(''),
  ),
  'hrdGame/6.png': block(1, 1, '#8d8574', (w) => headed(SOLDIER, 106, w / 2, 18)),
  ...Object.fromEntries(
    generals.flatMap((body, i) => {
      // The ! hides a missing colour from the type check, so another general needs another colour
      // above.
      const colour = colours[i]!;
      // flatMap opens just the outer list, which leaves the pairs of name and picture that
      // Object.fromEntries takes.
      return [
        [
          `hrdGame/${i + 1}.png`,
          block(2, 1, colour, (w, h) =>
            [
              at(52, h - 26, flag(colour, '', 96)),
              at(w - 76, h - 26, flag(colour, '', 96)),
              headed(body, 112, w / 2, 14),
            ].join(''),
          ),
        ],
        [
          `hrdGame/${i + 1}_2.png`,
          block(1, 2, colour, (w, h) => at(w / 2 + 4, h - 38, drawFigure(body, { shadow: false }), 0.84)),
        ],
      ];
    }),
  ),
};

/**
 * as const keeps this a tuple of three rather than a list of mixed values.
 */
const fire = (x: number, depth: number) => [x, depth, torch(1.1)] as const;

/**
 * The backdrop of the first page has the same height as the ground, which fits the box of 1760 in
 * its scene.
 */
export const pictures: Pictures = {
  ...pieces,
  'hrdGame/gameBg.jpg': ground,
  'hrdGame/loadBg1.jpg': view('mountain', {
    light: 'dusk',
    height: HEIGHT,
    horizon: 0.42,
    things: [
      [0.8, 0.06, tent('#6a7486', 0.8)],
      [0.56, 0.03, tent('#6a7486', 0.6)],
      [0.95, 0.2, flag('#3f5a8f')],
      [0.1, 0.12, flag('#c8402f')],
      fire(0.42, 0.14),
      fire(0.05, 0.5),
      [0.9, 0.62, weaponRack],
    ],
  }),
  'cn/hrdGame/title.png': title(['兵临城下', 'Surrounded'], 460, 130),
};

/**
 * The name is the one that the board panel plays when a piece is dropped after a move.
 */
export const sounds: Sounds = {
  'miniGame/block': [
    0.16,
    (track) => {
      track.drum(0, 210, 0.6, 0.09);
      track.noise(0, 0.05, 0.35, 2200, 900, 0.02);
    },
    0.6,
  ],
};
