// What the city's buildings stand on: meadows, paved streets, the harbour, the wall, and the small houses between.
import { circle, rect } from '../kit/shapes';
import { at, blur, dice, down, fade, glow, inside, line } from '../svg';
import { buildings, shine, windowGlow, windowPanes } from './cityHouses';
import { bamboo, grass, house, lantern, lotus, petals, pine, rock, tree, wall, water } from './parts';

/**
 * Units of the drawing, y growing downward; the placements in these city files are written in them
 * by hand, so changing either number stretches nothing. Some ways begin at x = -60 and end at x =
 * 1720 so that their ends fall outside the picture.
 */
export const citySize = [1660, 2180] as const;
const [WIDTH, HEIGHT] = citySize;

type Spot = readonly [x: number, y: number];

/** People walk along these: whoever moves one moves their ways too. */
const streets: readonly (readonly [width: number, ...Spot[]])[] = [
  [70, [842, 1086], [850, 1180], [800, 1290], [690, 1350], [640, 1560], [720, 1730]],
  [64, [300, 1236], [420, 1300], [690, 1350], [1000, 1310], [1086, 1262]],
  [58, [1086, 1262], [1230, 1290], [1556, 1268], [1700, 1290]],
  [84, [490, 1830], [636, 1768], [965, 1625], [1073, 1575], [1534, 1405], [1720, 1336]],
  [78, [-60, 1537], [50, 1588], [432, 1766], [500, 1800]],
  [74, [640, 1416], [712, 1451], [965, 1575], [1237, 1673], [1568, 1841], [1720, 1918]],
  [78, [490, 1944], [1118, 1698], [1237, 1673]],
  [82, [490, 1946], [856, 2116], [1010, 2190]],
  [82, [800, 2190], [1013, 2034], [1534, 1744], [1720, 1640]],
  [104, [500, 1810], [484, 1860], [490, 1910], [496, 1950]],
];

/**
 * Rounds the corners of a way. The inner spots are control points and are not touched; the curve
 * meets itself halfway between neighbours, where both bends share a tangent, so there is no kink.
 * The way 58 wide gives M1086 1262 L1158 1276 Q1230 1290 1393 1279 Q1556 1268 1628 1279 L1700
 * 1290.
 */
const curve = (spots: readonly Spot[]) => {
  const middle = ([a, b]: Spot, [c, d]: Spot) => `${(a + c) / 2} ${(b + d) / 2}`;
  // Needs two spots or more, which the type of the streets does not enforce: with one, rest is
  // empty and middle fails on undefined. Two spots give a straight line.
  const [first, ...rest] = spots;
  // The last spot is left out because it has no neighbour to share a middle with; the closing L
  // reaches it instead. The index counts within rest, so rest[i + 1] exists for every spot that is
  // mapped.
  const bends = rest.slice(0, -1).map((spot, i) => `Q${spot.join(' ')} ${middle(spot, rest[i + 1]!)}`);
  return `M${first!.join(' ')} L${middle(first!, rest[0]!)} ${bends.join(' ')} L${rest.at(-1)!.join(' ')}`;
};

function drawStreets(): string {
  // Each path is worked out once and kept with its width, since the layers below stroke the same
  // line again and again.
  const ways = streets.map(([width, ...spots]) => [curve(spots), width] as const);
  // Strokes all the ways with the same amount added to their widths. A way of 70 becomes 84, 77
  // and 70 wide, which leaves two rims of 3.5 on either side, and 26 for the pale middle at -44. A
  // way of 44 or less would have no width left in that last layer.
  const layer = (more: number, colour: string, rest = '') =>
    ways.map(([d, width]) => `<path d="${d}" fill="none" ${line(width + more, colour)} ${rest}/>`).join('');
  // Slabs lie across the way: short dashes of wide lines.
  const slabs = ways
    .map(
      ([d, width]) =>
        `<path d="${d}" fill="none" stroke="#c9b48c" stroke-width="${width - 6}" stroke-dasharray="2.6 27"/><path d="${d}" fill="none" stroke="#c9b48c" stroke-width="2.4"/>`,
    )
    .join('');
  // All edges first, so that streets run into each other.
  return `${fade(0.2, at(0, 9, layer(18, '#3b2a18')))}${layer(14, '#8d7350')}${layer(7, '#fbf0d4')}${layer(0, '#eadcb8')}${fade(0.75, slabs)}${fade(0.35, layer(-44, '#fff8e2'))}`;
}

/** Where the streets meet. */
const plaza = at(
  1000,
  1604,
  `<ellipse cx="0" cy="6" rx="150" ry="62" fill="#8d7350"/><ellipse cx="0" cy="0" rx="150" ry="62" fill="#fbf0d4"/><ellipse cx="0" cy="0" rx="142" ry="57" fill="${down('#e6d5ae', '#f2e6c6')}"/><ellipse cx="0" cy="0" rx="104" ry="41" fill="none" ${line(7, '#cdb68a')}/><ellipse cx="0" cy="0" rx="64" ry="25" fill="none" ${line(4, '#cdb68a')}/>${Array.from(
    { length: 12 },
    (_, i) => {
      const [x, y] = [Math.cos((i * Math.PI) / 6), Math.sin((i * Math.PI) / 6)];
      return `<path d="M${x * 64} ${y * 25} L${x * 104} ${y * 41}" ${line(4, '#cdb68a')}/>`;
    },
  ).join('')}<ellipse cx="0" cy="0" rx="30" ry="12" fill="#d8816a" ${line(3, '#b0604c')}/>`,
);

/**
 * The outline runs past the left and lower edges of the picture, to x = -20 and y = 2230, so that
 * its closing strokes stay out of sight. Bank, water and reflections share it and move together.
 */
const shore = 'M-20 1622 Q180 1690 372 1806 Q424 1846 408 1926 Q398 1990 500 2036 Q700 2120 820 2230 H-20z';
const harbour = (() => {
  // A thin coloured line over a wider one leaves a rim, here (15 - 7.5) / 2 = 3.75 on either side.
  // Poles and beams are outlined in this way throughout, so both paths must keep the same points.
  const posts = [
    [96, 1672],
    [196, 1712],
    [290, 1766],
  ]
    .map(([x, y]) => `<path d="M${x} ${y} v30" ${line(15)}/><path d="M${x} ${y} v30" ${line(7.5, '#9a6a44')}/>`)
    .join('');
  // The bank is the shore itself drawn twice, 15 and 7 units higher, and then covered by the water
  // in its true place. What stays visible along the upper edge is a light strip of about 8 and a
  // darker one of about 7. Drawn after the water, the two would lie on top of it.
  return `<path d="${shore}" transform="translate(0 -15)" fill="#f4ead2" ${line(4.4)}/><path d="${shore}" transform="translate(0 -7)" fill="${down('#b8a684', '#8f7d60')}" ${line(3)}/>${water(shore, '#4aa6c4', 9, 700, 1680, 480)}${inside(`<path d="${shore}"/>`, `${fade(0.3, `<path d="${shore}" fill="none" ${line(46, '#d8fbff')}/>`)}<path d="M-20 1960 Q140 1900 260 1990 T520 2200 H-20z" fill="#2f7fa6" opacity=".28"/>`)}${posts}${[
    [52, 1780, 0.7],
    [330, 1890, 0.8],
    [60, 1990, 1],
    [210, 2060, 1],
    [470, 2090, 0.9],
  ]
    .map(([x, y, size]) => at(x!, y!, lotus(size)))
    .join('')}`;
})();

/** Roofs of the people who live here, without names: [x, y, size, width, floors, colour]. */
const dwellings: readonly (readonly [number, number, number, number, number, string])[] = [
  [70, 1052, 0.62, 130, 1, '#8a6a4a'],
  [176, 1030, 0.6, 150, 2, '#7d8a94'],
  [300, 1046, 0.62, 120, 1, '#b08a54'],
  [402, 1030, 0.6, 140, 2, '#8e5a48'],
  [654, 1034, 0.62, 130, 1, '#7d8a94'],
  [1010, 1046, 0.62, 130, 2, '#8a6a4a'],
  [1120, 1030, 0.62, 140, 1, '#8e5a48'],
  [1226, 1048, 0.62, 120, 2, '#7d8a94'],
  [1610, 1036, 0.6, 120, 1, '#b08a54'],
  [66, 1190, 0.7, 130, 1, '#7d8a94'],
  [640, 1226, 0.7, 130, 1, '#b08a54'],
  [1270, 1196, 0.7, 120, 1, '#8a6a4a'],
  [70, 1392, 0.78, 140, 2, '#8e5a48'],
  [1612, 1628, 0.86, 140, 1, '#7d8a94'],
  [1462, 1960, 0.9, 160, 2, '#8e5a48'],
  [1640, 2030, 0.92, 150, 1, '#b08a54'],
  [1290, 2090, 0.92, 150, 1, '#7d8a94'],
];
/**
 * One plan object serves the house, its white panes and its glow, so that the windows lie at the
 * same places in all three. Storey and taper are equal for every dwelling; the differences come
 * from width, floors and size.
 */
const plans = dwellings.map(([x, y, size, width, floors, roof]) => ({
  x,
  y,
  size,
  plan: { width, floors, roof, storey: 50, taper: 30 },
}));

const green = '#7fb254';
const blossom = '#f7a0b8';
/**
 * The name counts: plant puts this constant into its colour table by shorthand, so it has to match
 * the kind 'maple'.
 */
const maple = '#f0a04a';
/**
 * The foot of the plant comes first, in city units. A missing size means 1, and that default is
 * written twice, in plant and in shadows; change both or the shadow no longer fits.
 */
type Plant = readonly [
  x: number,
  y: number,
  kind: 'tree' | 'plum' | 'maple' | 'pine' | 'bamboo' | 'rock',
  size?: number,
];
/**
 * The position in this list feeds the seed of the plant, so a new entry in the middle hands other
 * seeds to those behind it; add at the end to leave them alone. For depth the order hardly
 * matters, because standing sorts by the foot.
 */
const plants: readonly Plant[] = [
  ...([
    [20, 1100, 'pine'],
    [126, 1110, 'tree', 0.8],
    [438, 1140, 'plum', 0.9],
    [664, 1120, 'pine', 0.9],
  ] as const),
  ...([
    [700, 1092, 'plum', 0.8],
    [990, 1120, 'plum', 0.95],
    [1190, 1130, 'tree', 0.85],
    [1330, 1120, 'pine', 0.9],
  ] as const),
  ...([
    [1600, 1130, 'maple', 0.85],
    [1640, 1110, 'pine', 0.9],
    [60, 1262, 'plum', 1],
    [150, 1290, 'tree', 0.9],
  ] as const),
  ...([
    [470, 1250, 'tree', 0.95],
    [760, 1236, 'maple', 0.85],
    [940, 1200, 'tree', 0.8],
    [1210, 1240, 'plum', 0.9],
  ] as const),
  ...([
    [1400, 1290, 'tree', 0.85],
    [30, 1480, 'pine', 1.1],
    [250, 1410, 'maple', 1],
    [330, 1420, 'pine', 0.95],
  ] as const),
  ...([
    [446, 1560, 'plum', 1.1],
    [770, 1400, 'pine', 0.9],
    [1060, 1420, 'plum', 0.95],
  ] as const),
  ...([
    [1100, 1500, 'maple', 0.9],
    [1500, 1520, 'tree', 0.95],
    [1630, 1470, 'plum', 1.05],
    [450, 1680, 'tree', 0.95],
  ] as const),
  ...([
    [560, 1700, 'bamboo', 0.72],
    [800, 1870, 'plum', 0.9],
    [1020, 1880, 'maple', 0.95],
    [1290, 1800, 'plum', 1],
  ] as const),
  ...([
    [1380, 1790, 'tree', 0.85],
    [1640, 1760, 'maple', 1.1],
    [640, 2000, 'pine', 0.95],
    [590, 1990, 'rock', 0.8],
  ] as const),
  ...([
    [1080, 2090, 'tree', 1.15],
    [1380, 1980, 'pine', 1.15],
    [1560, 2060, 'plum', 1.3],
    [1150, 2120, 'plum', 1.2],
  ] as const),
  ...([
    [1500, 1680, 'rock', 0.7],
    [1230, 1560, 'rock', 0.6],
    [24, 1610, 'bamboo', 0.8],
    [1440, 2140, 'tree', 1.3],
  ] as const),
];
/**
 * Pines and trees are drawn somewhat larger than their listed size, by 1.1 and 1.08, while shadows
 * uses the listed one. A pine of 1.1 therefore comes out at 1.21.
 */
const plant = ([, , kind, size = 1]: Plant, seed: number) => {
  if (kind === 'pine') return pine(size * 1.1, '#4c8f62', seed);
  if (kind === 'bamboo') return bamboo(size, seed);
  if (kind === 'rock') return rock(size, '#a89e90', seed);
  // Only the three leafy kinds get this far. A new kind in Plant needs a branch above or a colour
  // in this table.
  return tree(size * 1.08, { tree: green, plum: blossom, maple }[kind], seed);
};

/** Beside the streets, on the side away from the houses. */
const lights: readonly Spot[] = [
  ...([
    [752, 1200],
    [910, 1250],
    [520, 1330],
    [1180, 1290],
    [1440, 1290],
    [610, 1450],
    [820, 1640],
  ] as const),
  ...([
    [1160, 1590],
    [1440, 1480],
    [200, 1700],
    [400, 1790],
    [700, 1800],
    [980, 1790],
    [1420, 1800],
    [1300, 1930],
  ] as const),
  ...([
    [620, 2050],
    [1080, 2020],
  ] as const),
];
/**
 * The foot is at 0,0 and the arm reaches 22 to the right. Standing scales it by 0.86, which puts
 * the lantern about 19 right of the foot; drawGlow has that 19 written out, so a longer arm must
 * be changed there as well.
 */
const street = `<ellipse cx="0" cy="2" rx="15" ry="5" fill="#2b1d1a" opacity=".3"/><path d="M0 0 V-84 H22" fill="none" ${line(10)}/><path d="M0 0 V-84 H22" fill="none" ${line(4.6, '#a33a2a')}/>${at(22, -76, lantern(0.72))}`;

const stalls = [
  [1010, 1530, '#e8644a'],
  [1130, 1640, '#3a74b0'],
  [760, 1560, '#e9a02c'],
  [1560, 1510, '#3f9c7f'],
] as const;
/**
 * The awning comes last because it covers the pole tops: the poles end at -52, and the cloth spans
 * -70 to -46. The fruit is painted after the box so that it lies on its upper edge.
 */
const stall = (colour: string) =>
  `<ellipse cx="0" cy="2" rx="42" ry="8" fill="#2b1d1a" opacity=".25"/><path d="M-30 0 V-52 M30 0 V-52" ${line(6)}/><path d="M-30 0 V-52 M30 0 V-52" ${line(2.6, '#b57b45')}/>${rect(-32, -24, 64, 22, 3, down('#d0935a', '#8f5a2c'), line(3.4))}${[-22, -8, 7, 21].map((a, i) => circle(a, -27, 7, ['#ef6a50', '#ffc53a', '#7fbf5a', '#f08c34'][i]!, line(2.4))).join('')}<path d="M-30 -70 H30 L42 -46 H-42z" fill="${colour}" ${line(3.6)}/><path d="M-16 -70 h13 l-2 24 h-16z M12 -70 h10 l8 24 h-15z" fill="#fff3dc"/>`;

/** Black, as far as it can be seen at all. */
const asShade = (body: string) => `<g filter="url(#shade)">${body}</g>`;
/**
 * The three colour rows are zero and the last row keeps alpha as it is, so any colour turns black
 * with its own transparency. In a mask, black hides, and a half-transparent part hides by half.
 */
const shadeFilter = '<filter id="shade"><feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0"/></filter>';

/** Everything that stands upright, from the back to the front; or only its windows, white where nothing hides them. */
function standing(lowest: number, isWindows = false): string {
  // Every entry carries the y of its foot, its picture and, for buildings and dwellings, the
  // windows in the same place and scale. Plants, lights and stalls leave the third part out and
  // merely hide what is behind them.
  const things: (readonly [y: number, body: string, windows?: string])[] = [
    ...buildings.map(({ x, y, body, panes, size }) => [y, at(x, y, body, size), at(x, y, panes ?? '', size)] as const),
    ...plans.map(
      ({ x, y, size, plan }) => [y, at(x, y, house(plan), size), at(x, y, windowPanes(plan), size)] as const,
    ),
    ...plants.map((one, i) => [one[1], at(one[0], one[1], plant(one, i + 3))] as const),
    ...lights.map(([x, y]) => [y, at(x, y, street, 0.86)] as const),
    ...stalls.map(([x, y, colour]) => [y, at(x, y, stall(colour))] as const),
  ];
  // A foot exactly on the line is left out. Sorting by y paints the nearer things later, over the
  // farther ones. On equal feet the order of the list above holds: the building at y = 1640 comes
  // before the stall at 1640.
  const seen = things.filter(([y]) => y < lowest).sort(([a], [b]) => a - b);
  if (!isWindows) return seen.map(([, body]) => body).join('');
  // The windows must follow directly after their own black shape and before the next one. So a
  // nearer house blackens the windows behind it; with all windows at the end, they would shine
  // through whatever stands in front.
  return shadeFilter + seen.map(([, body, windows = '']) => asShade(body) + windows).join('');
}

/** Long soft shadows to the left, away from the sun. */
const shadows = (() => {
  // A slanted four-sided patch: the upper edge is the foot, the lower one is moved left by 0.7 and
  // down by 0.34 of the height, times the size. For x = 842, y = 1080, size 0.92, width 190 and
  // height 150, the foot runs from 754.6 to 929.4, and the lower edge lies 96.6 further left at
  // about y = 1127.
  const cast = ({ x, y, size }: { x: number; y: number; size: number }, width: number, height: number) =>
    `<path d="M${x - (width / 2) * size} ${y} L${x + (width / 2) * size} ${y} L${x + (width / 2 - height * 0.7) * size} ${y + height * 0.34 * size} L${x - (width / 2 + height * 0.7) * size} ${y + height * 0.34 * size}z"/>`;
  // Buildings share one rough measure of 190 by 150, whatever they look like. Lights and stalls
  // are not listed, since they bring a small dark ellipse of their own.
  const all = [
    ...buildings.map((one) => cast(one, 190, 150)),
    ...plans.map((one) => cast(one, one.plan.width, 90)),
    ...plants.map(([x, y, , size = 1]) => cast({ x, y, size }, 30, 96)),
  ];
  // Opacity belongs to the group, not to the patches, so that overlapping shadows do not grow
  // darker where they meet.
  return `<g fill="#4a3a5c" opacity=".2" ${blur(5)}>${all.join('')}</g>`;
})();

const flowers = () => {
  const next = dice('flowers');
  return Array.from({ length: 150 }, () => {
    // The range ends at 1090 + 1080 = 2170, just above the lower edge of the picture.
    const [x, y] = [next() * WIDTH, 1090 + next() * 1080];
    // Four colours fit indices 0 to 3, so next() has to stay below 1; 0.6, for instance, picks the
    // third.
    const colour = ['#fff6dc', '#ffd65a', '#ff9db0', '#d9a8ff'][Math.floor(next() * 4)]!;
    return `${circle(x, y, 3.4, colour)}${circle(x + 8, y + 4, 2.6, colour)}${circle(x - 5, y + 6, 2.8, colour)}`;
  }).join('');
};

/** The wall with its towers, where the hills begin. */
const rampart = [
  at(842, 966, wall(1900, 70, '#c9b896', false)),
  ...[120, 470, 1190, 1540].map((x) =>
    at(
      x,
      968,
      wall(96, 100, '#bda988', false) +
        at(0, -98, house({ width: 78, floors: 1, storey: 34, roof: '#9c4030', steps: false })),
    ),
  ),
  at(
    842,
    970,
    wall(170, 118, '#bda988') +
      at(0, -116, house({ width: 150, floors: 2, storey: 40, roof: '#9c4030', steps: false })),
  ),
].join('');

function meadow(lowest: number): string {
  const next = dice('meadow');
  // The patches are dropped again when the line is above the lower edge, which leaves the plain
  // ground: slice(0, 0) keeps none, slice(0, undefined) keeps all 80.
  const patches = Array.from({ length: 80 }, () => {
    const y = 1070 + next() * 1110;
    const colour = ['#a9cc74', '#8fbb62', '#d9d08a', '#c3d98c'][Math.floor(next() * 4)];
    return `<ellipse cx="${(next() * WIDTH).toFixed(0)}" cy="${y.toFixed(0)}" rx="${(70 + next() * 150).toFixed(0)}" ry="${(14 + next() * 30).toFixed(0)}" fill="${colour}" opacity="${(0.25 + next() * 0.35).toFixed(2)}"/>`;
  }).slice(0, lowest < HEIGHT ? 0 : undefined);
  // T mirrors the control point before it, here 420,940 about 840,956 to 1260,972, so the horizon
  // swells on the left and sinks on the right without a kink in the middle.
  return `<path d="M0 968 Q420 940 840 956 T${WIDTH} 950 V${HEIGHT} H0z" fill="${down('#b5d083', '#a4c873', '#b2c876', '#c2c47a')}"/>${patches.join('')}`;
}

/** Everything below the sky, or only what has its foot above a line. */
export function drawTown(lowest: number = HEIGHT): string {
  // Painting order, from the ground up. The rampart comes first, so that the meadow covers what
  // reaches below the horizon. Water and streets hide the flowers that fell on them, shadows lie
  // on the paving, and upright things stand over the shadows. A raised line also leaves out the
  // harbour.
  return [
    rampart,
    meadow(lowest),
    grass(WIDTH, 1010, 1160, 230, '#6f9c48', 17),
    flowers(),
    lowest < HEIGHT ? '' : harbour,
    drawStreets(),
    plaza,
    shadows,
    standing(lowest),
    petals(WIDTH, 1040, 1100, 90, '#ffc2d0', 6),
    // Haze before the hills, warmth in front.
    `<rect y="900" width="${WIDTH}" height="420" fill="${down('#fff0cc00', '#fff0cc2c', '#fff0cc00')}"/>`,
    `<rect y="1700" width="${WIDTH}" height="${HEIGHT - 1700}" fill="${down('#7a3a1e00', '#7a3a1e38')}"/>`,
  ].join('');
}

/** Windows, for the time when the rest is dark ... */
export const drawWindows = () =>
  `<mask id="seen" maskUnits="userSpaceOnUse" x="0" y="0" width="${WIDTH}" height="${HEIGHT}">${standing(HEIGHT, true)}</mask><rect width="${WIDTH}" height="${HEIGHT}" fill="#ffd472" mask="url(#seen)"/>`;

/** ... and the light around them, around lanterns and fires. */
export function drawGlow(): string {
  // These lights repeat the places used in standing, but are neither sorted nor masked, so a glow
  // spreads over neighbours too. The five x values in the last row are those of the towers and the
  // gate in rampart, and have to move with them.
  return [
    ...plans.map(({ x, y, size, plan }) => at(x, y, windowGlow(plan), size)),
    ...buildings.map(({ x, y, lit, size }) => at(x, y, lit ?? '', size)),
    ...lights.map(
      ([x, y]) =>
        shine(x + 19, y - 50, 66, '#ff9a4a') +
        fade(0.5, `<ellipse cx="${x + 14}" cy="${y + 2}" rx="92" ry="30" fill="${glow('#ffc270b0', '#ffb04a00')}"/>`),
    ),
    shine(216, 1836, 60),
    ...[470, 842, 1190, 120, 1540].map((x) => shine(x, 880, 60)),
  ].join('');
}
