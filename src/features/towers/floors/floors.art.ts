/*
 * Draws a storey of a pagoda for each row of `looks`, once dark and once lit, and the leaf of its
 * door as well. `storey` joins SVG strings back to front: colours come from `looks[tower]`,
 * hangings and side figures from `ornaments[tower]`, so both tables must keep the same order of
 * towers. Parts that belong to two sides take a `side` of -1 or 1 and are placed from the middle.
 * `pictures` hands out the results under the names that `HuanjingTowerPanel` asks for.
 */
import {
  across,
  at,
  bamboo,
  circle,
  cloud,
  down,
  each,
  edge,
  fade,
  glow,
  goldDown,
  inside,
  lantern,
  line,
  lotus,
  type Pictures,
  picture,
  range,
  rect,
  roof,
  stoneLion,
  tint,
} from '../../../../art/draw';
import { looks, STOREY } from './looks';

const { width: WIDTH, height: HEIGHT } = STOREY;
/** From the middle to the outer columns, and to those of the door. */
const OUTER = 196;
/**
 * Half the width of the opening, measured from the middle. It is also the full width of one
 * `leaf`, so two leaves of 74 close an opening of 148.
 */
const DOOR = 74;
/**
 * Lower end of the opening. `storey` starts it at 158, which leaves 322 - 158 = 164, the height of
 * a `leaf`; a change to one needs the other.
 */
const SILL = 322;

/** The floor on which those above stand: it ends the storey below it. */
const balcony = (wood: string) =>
  [
    rect(66, 2, WIDTH - 132, 24, 5, down(tint(wood, 0.3), wood, tint(wood, -0.35)), line(4.4)),
    `<path d="M76 9 H${WIDTH - 76}" ${line(3, '#f3cb66')}/>`,
    ...range(12).map((i) => circle(93 + i * 37.6, 18, 3.4, goldDown, line(1.8))),
  ].join('');

/**
 * `x` is the left edge of the pane, while the frame stands out by 5 around it. The bars lie at
 * thirds: with `x` 128 the upright ones stand at about 152.7 and 177.3.
 */
const window = (x: number, light: string) => {
  const [y, w, h] = [176, 74, 92];
  const bars = `M${x + w / 3} ${y} v${h} M${x + (w * 2) / 3} ${y} v${h} M${x} ${y + h / 3} h${w} M${x} ${y + (h * 2) / 3} h${w}`;
  return [
    rect(x, y, w, h, 4, down(tint(light, 0.4), light), line(4.6)),
    `<path d="${bars}" ${line(3, '#6b2c1c')}/>`,
    edge(x - 5, y - 5, w + 10, h + 10, 6, '#2b1d1a', 2),
  ].join('');
};

/**
 * `x` is the axis. It starts at 104 and is as long as the whole picture, so its lower end falls
 * outside and no closing line shows where the next storey goes on.
 */
const column = (x: number, wood: string) =>
  rect(x - 11, 104, 22, HEIGHT, 3, across(tint(wood, 0.28), wood, tint(wood, -0.34)), line(4));

const MIDDLE = WIDTH / 2;
/** The tips of the eaves, from which things hang. */
const TIP = { x: 278, y: 100 };

const bell = (metal: string) =>
  `<path d="M0 0 v14" ${line(3)}/><path d="M-15 46 Q-14 16 0 14 Q14 16 15 46z" fill="${across(tint(metal, 0.4), metal, tint(metal, -0.3))}" ${line(3.6)}/>${circle(0, 50, 5, metal, line(2.6))}`;
const pennant = (colour: string) =>
  `<path d="M0 0 v10" ${line(3)}/><path d="M-14 10 H14 V84 L0 70 L-14 84z" fill="${down(tint(colour, 0.25), colour, tint(colour, -0.3))}" ${line(3.6)}/><path d="M-7 20 H7 M0 20 V58" ${line(2.4, '#f3cb66')}/>`;
const chime = `<path d="M0 0 v12 M-14 14 v34 M-5 14 v44 M5 14 v38 M14 14 v48" ${line(3)}/><path d="M-14 18 v28 M-5 18 v38 M5 18 v32 M14 18 v42" ${line(6, '#9fc85a')}/><path d="M-20 13 H20" ${line(6, '#6b4a2a')}/>`;

/** Rungs that go on from storey to storey. */
const ladder = (x: number) => {
  // 31 goes ten times into the step of 310 between storeys, so the rungs of one storey fall on
  // those of the next. The last of the 17 lies at 16 * 31 = 496.
  const rungs = range(17)
    .map((i) => `M${x - 17} ${i * 31} h34`)
    .join('');
  const poles = `M${x - 17} 0 V${HEIGHT} M${x + 17} 0 V${HEIGHT}`;
  // The same path is drawn twice: the thin stroke of 5 leaves 2.5 of the thick one to be seen on
  // both sides, which makes the outline.
  return `<path d="${poles}${rungs}" ${line(10)}/><path d="${poles}${rungs}" ${line(5, '#b98a4e')}/>`;
};
/**
 * The horizontal scale is 0.42 on the left and -0.42 on the right, so the right lion is the mirror
 * image of the left one.
 */
const lions = (side: number) => at(MIDDLE + side * 236, 324, stoneLion, `${-side * 0.42} 0.42`);
const bamboos = (side: number) => at(MIDDLE + side * 236, 324, bamboo(0.86, side + 4));
const waves = (side: number) =>
  at(
    MIDDLE + side * 238,
    318,
    `<path d="M-40 8 Q-34 -26 -6 -26 Q16 -24 12 -6 Q4 -16 -6 -10 Q6 -4 22 -14 Q34 -22 44 8z" fill="${down('#8fd4ec', '#4a9cc4')}" ${line(4)}/>${lotus(0.6)}`,
  );
const flames = (side: number) =>
  at(
    MIDDLE + side * 238,
    320,
    `${circle(0, -58, 56, glow('#a8ff8a77', '#a8ff8a00'))}<path d="M-18 0 L-8 -34 H8 L18 0z M-20 -34 H20 L12 -46 H-12z" fill="#43285f" ${line(4)}/><path d="M-15 -46 Q-24 -70 -4 -88 Q-4 -74 4 -74 Q6 -92 14 -98 Q26 -66 14 -46z" fill="${down('#f2ffd8', '#8aff6a', '#2f9c6a')}" ${line(3.4)}/>`,
  );
const ring = (side: number) => at(MIDDLE + side * 248 - 62, 292, cloud('#ffffff', '#e8d8b0', 2.4), 1.1);

/** What hangs from the eaves, what stands on both sides of the door, and whether it stands behind the wall. */
const ornaments: readonly { hung: string; beside?: (side: number) => string; isBehind?: boolean }[] = [
  { hung: lantern(1.1) },
  { hung: bell('#8fa8cc'), beside: lions },
  { hung: chime, beside: bamboos },
  { hung: pennant('#c04468'), beside: waves },
  { hung: bell('#c89a4a'), beside: (side) => ladder(MIDDLE + side * 226), isBehind: true },
  { hung: pennant('#5a2c86'), beside: flames },
  { hung: bell('#f3cb66'), beside: ring },
];

/** One storey of a pagoda. Those above and below run on into it: `lit` where the player has come to. */
function storey(tower: number, lit: boolean) {
  // `tower` is an index into both tables and must have a row in each: the `!` only quiets the
  // compiler, and a missing row would throw here.
  const { roof: tiles, wall, wood, light } = looks[tower]!;
  const { hung, beside = () => '', isBehind } = ornaments[tower]!;
  const both = (draw: (side: number) => string) => [-1, 1].map(draw).join('');
  const panes = lit ? light : '#5c5468';
  // Shade under the eaves, which fades out 60 below the top of the wall. It is cut to the wall's
  // width, so the air beside it stays clear.
  const shadow = inside(
    `<path d="M${MIDDLE - OUTER} 100 h${2 * OUTER} v60 h${-2 * OUTER}z"/>`,
    rect(MIDDLE - OUTER, 100, 2 * OUTER, 60, 0, down('#1c101090', '#1c101000')),
  );
  // What comes later covers what came before. Ladders therefore go in ahead of the wall, other
  // side figures after the columns, and the roof after the hangings, whose upper ends it hides.
  // `${light}88` appends an alpha to the colour, so `light` has to be written as six hex digits.
  return [
    isBehind ? both(beside) : '',
    rect(MIDDLE - OUTER, 100, 2 * OUTER, HEIGHT, 0, down(tint(wall, -0.3), wall, wall), line(4.4)),
    rect(MIDDLE - DOOR, 158, 2 * DOOR, SILL - 158, 0, down('#1c1020', '#3c2038'), line(4.6)),
    ...[MIDDLE - OUTER + 24, MIDDLE + DOOR + 26].map((x) => window(x, panes)),
    lit ? both((side) => circle(MIDDLE + side * 135, 222, 96, glow(`${light}88`, `${light}00`))) : '',
    ...[-OUTER, -DOOR - 8, DOOR + 8, OUTER].map((x) => column(MIDDLE + x, wood)),
    rect(MIDDLE - DOOR - 22, 146, 2 * DOOR + 44, 18, 3, down(tint(wood, 0.2), tint(wood, -0.25)), line(4)),
    shadow,
    isBehind ? '' : both(beside),
    both((side) => at(MIDDLE + side * TIP.x, TIP.y, hung, 0.84)),
    at(MIDDLE, 124, roof(580, 104, tiles, 0.8)),
    balcony(wood),
  ].join('');
}

/**
 * Studs fill three columns and five rows: number 7 is in column 1 and row 2, at (37, 82). The ring
 * sits near the right edge.
 */
const leaf = picture(74, 164, (width, height) =>
  [
    rect(2, 2, width - 4, height - 4, 2, across('#8e2f22', '#b8452f', '#8e2f22'), line(4)),
    edge(10, 10, width - 20, height - 20, 3, '#f3cb66', 2.4),
    ...range(15).map((i) => circle(22 + (i % 3) * 15, 30 + Math.floor(i / 3) * 26, 4, goldDown, line(1.6))),
    fade(0.8, circle(width - 12, height / 2, 7, 'none', line(3.4, '#f3cb66'))),
  ].join(''),
);

/**
 * Takes its arguments in two steps, so that `each` can be given one function for the dark pictures
 * and another for the lit ones.
 */
const storeyOf = (lit: boolean) => (tower: number) => picture(WIDTH, HEIGHT, () => storey(tower, lit));
const towers = looks.map((_, i) => i);

/**
 * The lit storeys bear `_1` at the end of their names, as `pictureOf` in `HuanjingTowerPanel`
 * spells them.
 */
export const pictures: Pictures = {
  ...each('huanjing/img_tower*.png', towers, storeyOf(false)),
  ...each('huanjing/img_tower*_1.png', towers, storeyOf(true)),
  'huanjing/door.png': leaf,
};
