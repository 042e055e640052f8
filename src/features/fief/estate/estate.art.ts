// The estate in the first light of a summer's day: terraces of rice above a harbour, with room for all that will be built.
import {
  at,
  bamboo,
  boat,
  bridge,
  circle,
  clouds,
  dice,
  down,
  type Figures,
  fade,
  figure,
  glow,
  go,
  grass,
  house,
  inside,
  lantern,
  line,
  loop,
  lotus,
  mist,
  mountains,
  type Pictures,
  picture,
  pine,
  range,
  rock,
  skiff,
  smokes,
  sun,
  tint,
  tree,
  water,
} from '../../../../art/draw';
import { ESTATE, fields, halls } from './places';

/**
 * Only a part of the drawing follows these. The ledges, ways and things below have written
 * coordinates, laid out around x 720 for the full height of the estate, so another size would need
 * them moved by hand.
 */
const { width: W, height: H } = ESTATE;
/**
 * The stairs stand here, while the main way runs at about x 720 by its own numbers; the two have
 * to agree for the steps to lie on the path.
 */
const MIDDLE = W / 2;

type Spot = readonly [x: number, y: number];

/** Smooth through all of them. */
const curve = (spots: readonly Spot[]) => {
  // The point halfway between two spots, already written as a pair for the path.
  const between = ([a, b]: Spot, [c, d]: Spot) => `${(a + c) / 2} ${(b + d) / 2}`;
  // Needs at least two spots, since the first and the last of the rest are read without a check.
  const [first, ...rest] = spots;
  // Each inner spot is the point a bend is drawn towards, and the bend ends halfway to the next
  // spot, so that one runs into the other without a corner. In the first ledge the spot 120, 742
  // bends the line that comes from 50, 731 and goes on to 210, 771.
  const bends = rest.slice(0, -1).map((spot, i) => `Q${spot.join(' ')} ${between(spot, rest[i + 1])}`);
  // The line touches its first and last spot exactly and begins and ends with a straight piece.
  return `M${first.join(' ')} L${between(first, rest[0])} ${bends.join(' ')} L${rest.at(-1)!.join(' ')}`;
};

/** Where the ground falls to the next terrace, from left to right. */
const ledges: readonly (readonly Spot[])[] = [
  [
    [-20, 720],
    [120, 742],
    [300, 800],
    [520, 812],
    [720, 790],
    [920, 812],
    [1140, 800],
    [1320, 742],
    [1460, 720],
  ],
  [
    [-20, 986],
    [150, 1000],
    [300, 1046],
    [520, 1060],
    [720, 1036],
    [920, 1060],
    [1140, 1046],
    [1290, 1000],
    [1460, 986],
  ],
];
/**
 * From left to right, like the ledges. It has to begin at x -20, because the shapes made from it
 * go back to -20 along the foot and then close: another start would slant their left side. Sand,
 * sea and foam are all cut from this one line.
 */
const shore: readonly Spot[] = [
  [-20, 1268],
  [160, 1276],
  [330, 1244],
  [520, 1222],
  [720, 1226],
  [940, 1222],
  [1120, 1250],
  [1290, 1282],
  [1460, 1270],
];

/**
 * Light and dark for each level, from the far meadow down to the lowest terrace, each pair deeper
 * than the one before. The fixed tuples are needed, as terrace takes exactly two colours and
 * ground spreads the first pair into down.
 */
const grounds = [
  ['#c4dc8a', '#a9cc72'],
  ['#b7d47c', '#97bf62'],
  ['#aac970', '#8db457'],
] as const;

/** A terrace with its wall of field stones, and grass that hangs over it. */
function terrace(edge: readonly Spot[], [light, dark]: readonly [string, string], wall: number, seed: number) {
  // ground gives each terrace a seed of its own, so that the two walls do not show the same
  // stones.
  const next = dice(seed);
  const top = curve(edge);
  // Everything below the ledge, down to the foot of the picture. It serves twice: as the wall, and
  // moved down by the wall's height as the ground before it.
  const face = `${top} V${H} H-20z`;
  const stones = range(90)
    .map((i) => {
      const x = (i / 90) * (W + 40) - 20 + next() * 8;
      // With a wall of 30 the stones begin 9 to 23 below the ledge. Being 8 high, the lowest reach
      // 31, and the ground that is drawn later covers what hangs over. A wall of less than 16
      // would turn the spread round and push stones up towards the edge.
      const y = yAt(edge, x) + 9 + next() * (wall - 16);
      return `<rect x="${x.toFixed(0)}" y="${y.toFixed(0)}" width="${(11 + next() * 9).toFixed(0)}" height="8" rx="3"/>`;
    })
    .join('');
  const fringe = range(110)
    .map((i) => {
      const x = (i / 110) * (W + 40) - 20;
      // A tuft begins 3 above the ledge and is 8 wide. The number drawn is where the curve is
      // pulled to, and it comes down half as far, so 9 to 17 gives grass of 4.5 to 8.5.
      return `M${x.toFixed(0)} ${(yAt(edge, x) - 3).toFixed(0)} q3 ${(9 + next() * 8).toFixed(0)} 8 0`;
    })
    .join('');
  // From back to front: wall, stones, edge, grass, and last the ground, which hides the wall
  // except for a strip as high as wall. Put earlier, it would leave the lowest stones lying on the
  // field.
  return [
    `<path d="${face}" fill="${down('#cbb994', '#a08a66')}"/>`,
    `<g fill="#e2d3b0" ${line(2, '#8a7452')} opacity=".85">${stones}</g>`,
    `<path d="${top}" fill="none" ${line(5, '#5f7f3c')}/>`,
    `<path d="${fringe}" fill="${dark}" ${line(2.4, '#5f7f3c')}/>`,
    at(
      0,
      wall,
      `<path d="${face}" fill="${down(light, dark, tint(dark, -0.06))}"/><path d="${top}" fill="none" ${line(10, '#6d8a48')} opacity=".35"/>`,
    ),
  ].join('');
}

/**
 * How high a ledge is at x. The spots must rise in x, and x has to lie between the first and the
 * last: beyond the last nothing is found, and the first two spots would be used.
 */
function yAt(edge: readonly Spot[], x: number) {
  // At least 1, so that there is a spot before it even when x is at the very first one.
  const i = Math.max(
    1,
    edge.findIndex(([end]) => end >= x),
  );
  const [[a, b], [c, d]] = [edge[i - 1], edge[i] ?? edge.at(-1)!];
  // Two spots with the same x would divide by 0; then 1 is used instead.
  const share = (x - a) / (c - a || 1);
  // Eases from spot to spot and is level at each of them, which comes close to the drawn curve but
  // is not the same line. In the first ledge x 410 lies halfway between 300 and 520 and gives 806,
  // the middle of 800 and 812.
  return b + (d - b) * (0.5 - Math.cos(Math.PI * share) / 2);
}

/** Rice in steps of water that hold the sky. */
function paddies(x: number, y: number, wide: number, steps: number, side: 1 | -1) {
  // The first step is the highest and narrowest, and later ones are drawn over it. With a width of
  // 150 and four steps, the half widths are 78, 97.5, 117 and 136.5, each 34 lower than the last.
  const rows = range(steps).map((i) => {
    const w = wide * (0.52 + i * 0.13);
    const h = 30 + i * 5;
    const top = i * 34;
    const shape = `M${-w} ${top} Q${-w * 0.6} ${top - h} 0 ${top - h * 0.8} Q${w * 0.7} ${top - h} ${w} ${top} Q${w * 0.5} ${top + h * 0.9} 0 ${top + h * 0.7} Q${-w * 0.6} ${top + h} ${-w} ${top}z`;
    const plants = range(Math.round(w / 11))
      .map((n) => {
        // Plants stand 17 apart from the left bank on, moved by 8 in every second step so that
        // they do not line up from one field to the next.
        const px = -w * 0.8 + n * 17 + (i % 2) * 8;
        // Three rows in turn, at 0, 9 and 18, because n * 7 leaves the same rest by 3 as n does.
        const py = top - h * 0.24 + ((n * 7) % 3) * 9;
        return `M${px} ${py} v-9 M${px - 4} ${py - 2} l4 3 l4 -3`;
      })
      .join('');
    // The same shape comes first in brown and 7 lower, which leaves a bank of earth visible under
    // the water.
    return `<path d="${shape}" transform="translate(0 7)" fill="#8a7a4c" ${line(3, '#5f6a38')}/><path d="${shape}" fill="${down('#e4f6ea', '#a8dcd0', '#7cc0b4')}" ${line(4.4, '#7a9448')}/>${inside(`<path d="${shape}"/>`, `<path d="${plants}" fill="none" ${line(2.8, i % 2 ? '#5fa04a' : '#7cb852')}/>`)}`;
  });
  // A side of -1 mirrors the whole field about x, so that the right one answers the left without a
  // second drawing.
  return `<g transform="translate(${x} ${y}) scale(${side} 1)">${rows.join('')}</g>`;
}

/**
 * The first is the main way and has to stay first, as it is drawn at full width. The others leave
 * it at y 700, 930 and 1150, in pairs that mirror each other about x 720.
 */
const ways: readonly (readonly Spot[])[] = [
  [
    [720, 640],
    [716, 760],
    [726, 900],
    [716, 1040],
    [722, 1180],
    [724, 1236],
  ],
  [
    [720, 700],
    [600, 690],
    [470, 748],
    [330, 700],
    [200, 664],
  ],
  [
    [720, 700],
    [840, 690],
    [970, 748],
    [1110, 700],
    [1240, 664],
  ],
  [
    [720, 930],
    [620, 912],
    [520, 960],
    [430, 1000],
    [300, 960],
    [180, 924],
  ],
  [
    [720, 930],
    [820, 912],
    [920, 960],
    [1010, 1000],
    [1140, 960],
    [1260, 924],
  ],
  [
    [720, 1150],
    [600, 1132],
    [430, 1170],
    [250, 1176],
  ],
  [
    [720, 1150],
    [840, 1132],
    [1010, 1170],
    [1190, 1176],
  ],
];
const paths = (() => {
  // One layer draws all ways in one colour before the next layer begins, so that they flow
  // together where they meet and no border cuts across. Side ways have 0.72 of the width: of 54
  // that is about 38.9.
  const layer = (width: number, colour: string) =>
    ways.map((spots, i) => `<path d="${curve(spots)}" fill="none" ${line(width * (i ? 0.72 : 1), colour)}/>`).join('');
  const next = dice('pebbles');
  const pebbles = ways.flatMap((spots) =>
    spots.slice(1).flatMap(([x, y], i) => {
      // slice(1) has moved the count by one, so spots[i] is the spot before this one and the two
      // are the ends of a leg.
      const [fromX, fromY] = spots[i];
      return range(6).map(() => {
        const share = next();
        // Somewhere on the straight line between both ends, and up to 9 to the side and 5 up or
        // down, which keeps pebbles near the middle of the way.
        const [px, py] = [fromX + (x - fromX) * share + next() * 18 - 9, fromY + (y - fromY) * share + next() * 10 - 5];
        return `<ellipse cx="${px.toFixed(0)}" cy="${py.toFixed(0)}" rx="5" ry="3"/>`;
      });
    }),
  );
  // Shadow, border, earth and a worn middle, from broad to narrow. Of the border 4 stay visible on
  // each side of the main way, half of 54 less 46.
  return `${fade(0.5, at(0, 5, layer(60, '#6f7f42')))}${layer(54, '#b79c66')}${layer(46, '#ecdcae')}${fade(0.5, layer(22, '#fbf2d2'))}<g fill="#cbb27c">${pebbles.join('')}</g>`;
})();

/**
 * Runs from behind the meadow's edge to y 1300, beyond the shore, where the sea is painted over
 * its end. The bridges in ground and the mill wheel in figures are placed by hand to suit it, so
 * they must move with it.
 */
const river: readonly Spot[] = [
  [296, 400],
  [318, 520],
  [344, 640],
  [322, 780],
  [314, 900],
  [330, 1010],
  [352, 1110],
  [346, 1200],
  [380, 1300],
];
const stream = (() => {
  const way = curve(river);
  const next = dice('ripples');
  const ripples = river
    .slice(1)
    .flatMap(([x, y], i) => {
      const [fromX, fromY] = river[i];
      return range(7).map((n) => {
        // Each leg is cut into seven parts with one ripple somewhere in each, so that they are
        // uneven but never crowd in one place.
        const share = (n + next()) / 7;
        const wide = 7 + next() * 7;
        // Begins 16 left to 4 right of the middle and is at most 14 wide, so it ends no further
        // than 18 out and stays within water of 40.
        return `M${(fromX + (x - fromX) * share - 16 + next() * 20).toFixed(0)} ${(fromY + (y - fromY) * share).toFixed(0)} q${wide / 2} 5 ${wide} 0`;
      });
    })
    .join('');
  const falls = ledges
    .map((edge) => {
      // Both falls ask for the height at x 320, though the lower one is painted at 334. They start
      // 8 above the ledge and end 34 below it, which covers the wall of 30 that ground gives its
      // terraces.
      const y = yAt(edge, 320);
      const x = edge === ledges[0] ? 320 : 334;
      const lines = range(5)
        .map((i) => `M${x - 20 + i * 10} ${y - 4} v32`)
        .join('');
      return `<path d="M${x - 27} ${y - 8} h54 l5 42 h-64z" fill="${down('#d8f6f4', '#8fd4d8')}" ${line(3.4, '#4f97a4')}/><path d="${lines}" ${line(3.4, '#ffffff')}/><ellipse cx="${x}" cy="${y + 34}" rx="38" ry="9" fill="#ffffff" opacity=".85"/>`;
    })
    .join('');
  // Four strokes along one line, from grass over sand and the dark edge to the water, each
  // narrower than the one before. Ripples follow, and the falls come last so that they lie over
  // the stream.
  return `<path d="${way}" fill="none" ${line(62, '#6d8a48')}/><path d="${way}" fill="none" ${line(54, '#e2d6a8')}/><path d="${way}" fill="none" ${line(46, '#4f97a4')}/><path d="${way}" fill="none" ${line(40, '#7fcbd2')}/><path d="${ripples}" fill="none" ${line(3, '#e4fbf8')} opacity=".85"/>${falls}`;
})();

/** Steps down a ledge. */
const stairs = (y: number) =>
  range(4)
    .map(
      (i) =>
        `<path d="M${MIDDLE - 34 - i * 2} ${y + i * 9} h${68 + i * 4} v10 h${-68 - i * 4}z" fill="${down('#fdf4dc', '#d2c09a')}" ${line(3)}/>`,
    )
    .join('');

/**
 * Lies around 0, 0, the foot of a thing, and goes first into the drawings that use it so that they
 * stand on it.
 */
const shade = '<ellipse cx="0" cy="3" rx="40" ry="8" fill="#3a4a1a" opacity=".25"/>';
const haystack = `${shade}<path d="M-32 2 Q-34 -40 0 -62 Q34 -40 32 2 Q0 12 -32 2z" fill="${down('#ffe59a', '#e6b94a', '#c08f2c')}" ${line(4)}/><path d="M-20 0 Q-16 -30 -4 -52 M2 4 V-56 M20 0 Q18 -30 6 -52" fill="none" ${line(2.4, '#a8782a')}/><path d="M-30 -20 Q0 -10 30 -20" fill="none" ${line(5, '#b8743a')}/>`;
const scarecrow = `${shade}<path d="M0 0 V-70 M-30 -52 H30" ${line(9)}/><path d="M0 0 V-70 M-30 -52 H30" ${line(4, '#b57b45')}/><path d="M-22 -58 H22 L16 -18 H-16z" fill="#5f8fb4" ${line(3.6)}/>${circle(0, -74, 13, '#f4dca8', line(3.4))}<path d="M-28 -80 Q0 -108 28 -80 Q0 -72 -28 -80z" fill="#d9a84a" ${line(3.6)}/>`;
/**
 * Counted from the first post at x 0, not from the middle. Posts are 22 apart and the rail goes 6
 * beyond both ends: five posts stand from 0 to 88, with a rail from -6 to 94.
 */
const fence = (count: number) =>
  `${range(count)
    .map((i) => `<path d="M${i * 22} 0 V-24" ${line(7)}/><path d="M${i * 22} 0 V-24" ${line(3.4, '#c99a5c')}/>`)
    .join(
      '',
    )}<path d="M-6 -16 H${count * 22 - 16}" ${line(7)}/><path d="M-6 -16 H${count * 22 - 16}" ${line(3.4, '#d9ac6c')}/>`;
/**
 * The foot is at 0 and the arm goes out to the right, so the lantern hangs 18 beside the spot
 * where the lamp is placed.
 */
const lamp = `<path d="M0 0 V-70 H18" fill="none" ${line(9)}/><path d="M0 0 V-70 H18" fill="none" ${line(4, '#8a5a34')}/>${at(18, -64, lantern(0.6))}`;
/**
 * The smoke in figures does not follow a cottage by itself: both plumes are set 22 to the right of
 * its foot and 44 above it.
 */
const cottage = (roof: string) => house({ width: 116, floors: 1, storey: 46, roof, lit: true });

const pear = '#f2f2dc';
const green = '#7fb254';
const willow = '#9cc45a';

/** What grows and stands between the plots, from its foot. */
const things: readonly (readonly [x: number, y: number, drawing: string, size?: number])[] = [
  ...range(17).map(
    (i) =>
      [
        i * 92 - 10,
        436 + (i % 3) * 8,
        tree(0.7 + (i % 4) * 0.07, i % 4 === 1 ? pear : tint(green, (i % 3) * 0.08), i + 3),
      ] as const,
  ),
  [560, 500, pine(0.9, '#4f9068', 3)],
  [880, 500, pine(0.95, '#4f9068', 8)],
  [60, 700, tree(1, pear, 4)],
  [236, 566, cottage('#b08a54'), 0.62],
  [1124, 560, cottage('#8a6a4a'), 0.62],
  [1380, 700, tree(1.05, willow, 9)],
  [566, 742, lamp],
  [874, 742, lamp],
  [400, 640, bamboo(0.5, 3)],
  [1060, 640, bamboo(0.5, 5)],
  [60, 930, haystack, 0.9],
  [1376, 930, haystack],
  [540, 862, tree(0.9, pear, 7)],
  [900, 862, tree(0.92, pear, 2)],
  [266, 1010, rock(0.7, '#b4a890', 3)],
  [1140, 990, tree(0.95, willow, 6)],
  [60, 1150, tree(1.2, green, 8)],
  [390, 1126, scarecrow, 0.8],
  [1056, 1126, scarecrow, 0.8],
  [470, 1190, fence(5)],
  [890, 1190, fence(5)],
  [1370, 1160, tree(1.25, pear, 3)],
  [520, 1110, bamboo(0.55, 8)],
  [930, 1108, bamboo(0.55, 2)],
  [644, 1216, lamp],
  [790, 1216, lamp],
];

const flowers = () => {
  // A dice of its own, so that changes to stones or pebbles do not move the flowers.
  const next = dice('estate flowers');
  return range(170)
    .map(() => {
      // Anywhere across the picture between y 470 and 1220, even where a path or the stream will
      // be. Those are painted later and cover what lies under them.
      const [x, y] = [next() * W, 470 + next() * 750];
      // next stays below 1, so the index goes from 0 to 3 and fits the four colours.
      const colour = ['#fffbe8', '#ffe06a', '#ffb4c0', '#c8b4ff'][Math.floor(next() * 4)];
      return circle(x, y, 3.2, colour) + circle(x + 7, y + 3, 2.4, colour) + circle(x - 5, y + 4, 2.4, colour);
    })
    .join('');
};

/** Planks over the water, and what lies there. */
const harbour = [
  `<path d="M664 1220 H786 V1356 H664z" fill="${down('#e2b578', '#b07f48')}" ${line(4.4)}/>`,
  range(9)
    .map((i) => `<path d="M666 ${1234 + i * 14} H784" ${line(2.4, '#8a5a2c')}/>`)
    .join(''),
  [672, 778]
    .flatMap((x) =>
      [1290, 1360].map(
        (y) => `<path d="M${x} ${y} v-34" ${line(15)}/><path d="M${x} ${y} v-34" ${line(8, '#a8743f')}/>`,
      ),
    )
    .join(''),
  at(960, 1350, boat, 1.25),
  at(500, 1330, skiff, 1.1),
  at(250, 1400, skiff, 1.3),
  at(1260, 1430, boat, 1.4),
  ...[
    [120, 1330],
    [400, 1380],
    [1120, 1340],
    [600, 1470],
  ].map(([x, y]) => at(x, y, lotus(0.9))),
].join('');

/** A hollow in the grass, where something can be built. */
const clearing = ([x, y]: Spot) => `<ellipse cx="${x}" cy="${y - 24}" rx="92" ry="44" fill="#e8e2a8" opacity=".5"/>`;

/**
 * Painted from far to near, and the order is what hides the joins: terraces over the meadow, the
 * sea over the end of the stream, ways over the sand. Things are sorted by the height of their
 * foot, in a copy of the table, so that whatever stands lower in the picture covers what is behind
 * it. Rays and mist come last, over everything.
 */
function ground(): string {
  // Filled down to the foot of the picture, so that no gap can open behind the terraces that cover
  // its lower part.
  const meadow = `M0 430 Q360 396 720 424 T1440 420 V${H} H0z`;
  // Goes 10 below the picture so that its lower edge is never seen. The same shape also bounds the
  // foam and the darker depth.
  const sea = `${curve(shore)} V${H + 10} H-20z`;
  return [
    `<rect width="${W}" height="520" fill="${down('#74c2d4', '#b4e2dc', '#f2f4cc', '#ffe9b4')}"/>`,
    sun(1010, 236, 58, '#fffbe0'),
    clouds(W, 40, 210, 9, 4, '#ffffff', 0.8),
    mountains(W, 400, 300, '#8fc0b8', '#f6f2cc', 5),
    mist(W, 250, 150, '#fbf6d4'),
    mountains(W, 440, 190, '#76ac8c', '#e8f0b4', 12),
    mist(W, 330, 120, '#f8f4cc'),
    `<path d="${meadow}" fill="${down(...grounds[0])}"/>`,
    paddies(128, 470, 150, 4, 1),
    paddies(1312, 470, 150, 4, -1),
    terrace(ledges[0], grounds[1], 30, 5),
    terrace(ledges[1], grounds[2], 30, 8),
    [...halls, ...fields].map(clearing).join(''),
    grass(W, 480, 730, 170, '#6f9c48', 17),
    flowers(),
    `<path d="${curve(shore)} V${H} H-20z" transform="translate(0 -16)" fill="#f2e4b4" ${line(4, '#8a7a4c')}/>`,
    stream,
    water(sea, '#4fb0bc', 9, W, 1240, 330),
    inside(
      `<path d="${sea}"/>`,
      `<path d="${curve(shore)}" fill="none" ${line(40, '#e4fbf4')} opacity=".4"/><rect y="1400" width="${W}" height="200" fill="${down('#1f6f8a00', '#1f6f8a66')}"/>`,
    ),
    paths,
    stairs(ledges[0][4][1] - 6),
    stairs(ledges[1][4][1] - 6),
    at(318, 700, bridge(104), 0.9),
    at(320, 962, bridge(104), 0.9),
    at(352, 1184, bridge(104), 0.9),
    things
      .toSorted((a, b) => a[1] - b[1])
      .map(([x, y, drawing, size]) => at(x, y, drawing, size))
      .join(''),
    harbour,
    // Mist still lies on the upper fields, and the sun comes over it.
    `<rect y="360" width="${W}" height="360" fill="${down('#fff8d400', '#fff6cc4a', '#fff6cc00')}"/>`,
    range(5)
      .map(
        (i) =>
          `<path d="M${1010 + i * 26} 236 L${260 + i * 210} 1240 L${380 + i * 210} 1240z" fill="#fffbe0" opacity=".07"/>`,
      )
      .join(''),
  ].join('');
}

const glint = `<path d="M-34 0 Q0 -7 34 0 Q0 7 -34 0z" fill="#ffffff"/>`;
/**
 * Drawn looking to the right, with its waterline at about 0. swim turns it by the sign of sx on
 * the way back.
 */
const duck = `<path d="M-18 0 Q-20 -12 -6 -12 Q2 -12 6 -8 Q4 -22 14 -22 Q24 -22 23 -13 L30 -11 L22 -8 Q20 2 8 3 H-8 Q-16 4 -18 0z" fill="#fffdf0" ${line(3)}/><path d="M22 -14 L31 -11 L22 -8z" fill="#f4a03a" ${line(2.2)}/>${circle(17, -16, 1.8, '#2b1d1a')}`;
/**
 * Eight paddles, 45 degrees apart, around 0, 0, the point about which the figure turns it.
 */
const wheel = (() => {
  const spokes = range(8).map(
    (i) =>
      `<g transform="rotate(${i * 45})"><path d="M0 0 V-42" ${line(7)}/><path d="M0 0 V-42" ${line(3.4, '#c08a50')}/><path d="M-9 -50 h18 v12 h-18z" fill="#b57b45" ${line(3)}/></g>`,
  );
  return `${circle(0, 0, 40, 'none', line(10))}${circle(0, 0, 40, 'none', line(5, '#d9a066'))}${spokes.join('')}${circle(0, 0, 8, '#8a5a34', line(3.4))}`;
})();
const bird = `<path d="M-20 -5 Q-9 -17 0 0 Q9 -17 20 -5 Q9 -8 0 7 Q-9 -8 -20 -5z" fill="#4f6a6c"/>`;
const butterfly = `<path d="M0 0 Q-14 -16 -13 0 Q-12 9 0 2 Q12 9 13 0 Q14 -16 0 0z" fill="#ffd65a" ${line(2)}/>`;
const smoke = circle(0, 0, 20, glow('#ffffffb0', '#f4f0e070', '#f4f0e000'));

/**
 * The first nine lie on the sea and the last three on the stream. Neighbours in this list shine by
 * turns, since the index is added to the beat.
 */
const glints: readonly Spot[] = [
  [70, 1330],
  [210, 1480],
  [430, 1300],
  [560, 1400],
  [640, 1500],
  [880, 1440],
  [1060, 1290],
  [1180, 1500],
  [1380, 1360],
  [320, 560],
  [340, 880],
  [350, 1150],
];

/** From one place to another and back, looking where it goes. */
const swim = (part: string, [x, y]: Spot, far: number, size: number) =>
  go(
    part,
    [
      [0, { x: 0, y: 0, sx: size, sy: size }, 'line'],
      [0.24, { x: far / 2, y: -4, sx: size, sy: size }, 'line'],
      [0.48, { x: far, y: 0, sx: size, sy: size }, 'line'],
      [0.5, { x: far, y: 0, sx: -size, sy: size }, 'line'],
      [0.74, { x: far / 2, y: -4, sx: -size, sy: size }, 'line'],
      [0.98, { x: 0, y: 0, sx: -size, sy: size }, 'line'],
      [1, { x: 0, y: 0, sx: size, sy: size }, 'line'],
    ],
    { x, y },
  );

/**
 * Each place is given in the coordinates of the painted ground, so the two must be changed
 * together. Rounds have to close: the wheel turns 8 times 90 degrees, two full turns, and the
 * glints end on the beat they began with. Clouds and birds are invisible at both ends, which hides
 * their leap from the right side back to the left.
 */
export const figures: Figures = {
  // What moves on the ground: water, a mill wheel, ducks, and smoke from the cottages
  jianzaochangjing: () =>
    figure(
      { glint, wheel, duck, smoke },
      {
        animation: loop(
          16_000,
          ...glints.map(([x, y], i) =>
            go(
              'glint',
              range(9).map((n) => [n / 8, { s: (n + i) % 2 ? 1 : 0.3, a: (n + i) % 2 ? 0.75 : 0 }] as const),
              { x, y },
            ),
          ),
          go(
            'wheel',
            range(9).map((n) => [n / 8, { r: n * 90 }, 'line'] as const),
            { x: 372, y: 596 },
          ),
          swim('duck', [430, 1290], 150, 1),
          swim('duck', [400, 1302], 150, 0.7),
          swim('duck', [1200, 1300], -70, -0.9),
          smokes('smoke', { x: 258, y: 522 }),
          smokes('smoke', { x: 1146, y: 516 }),
        ),
      },
    ),
  // And what is in the air above it
  'fief/air': () =>
    figure(
      { cloud: fade(0.8, clouds(200, 0, 30, 1, 3, '#ffffff', 1)), bird, butterfly },
      {
        animation: loop(
          40_000,
          ...range(3).map((i) =>
            go(
              'cloud',
              [
                [0, { x: 0, a: 0 }],
                [0.1, { x: 140, a: 0.9 }, 'line'],
                [0.9, { x: 1260, a: 0.9 }, 'line'],
                [1, { x: 1400, a: 0 }, 'line'],
              ],
              { x: -60 - i * 160, y: 130 + i * 70 },
            ),
          ),
          ...range(5).map((i) =>
            go(
              'bird',
              [
                [0, { x: 0, a: 0 }],
                [0.05, { x: 80, a: 1 }, 'line'],
                [0.5, { x: 800, y: -60, a: 1 }, 'line'],
                [0.96, { x: 1540, y: 20, a: 1 }, 'line'],
                [1, { x: 1600, a: 0 }, 'line'],
              ],
              { x: -120 - i * 46, y: 300 + (i % 3) * 24 },
            ),
          ),
          ...(
            [
              [560, 960],
              [1080, 860],
              [300, 1120],
              [840, 1180],
            ] as const
          ).map(([x, y], i) =>
            go(
              'butterfly',
              range(21).map(
                (n) =>
                  [
                    n / 20,
                    { x: Math.sin(n * 1.9 + i) * 46, y: Math.cos(n * 1.3 + i) * 26, sx: n % 2 ? 0.5 : 1 },
                  ] as const,
              ),
              { x, y },
            ),
          ),
        ),
      },
    ),
};

/**
 * Only what stands still is in this picture; the moving parts are in figures and have to be laid
 * over it at the same size.
 */
export const pictures: Pictures = {
  'fief/bg_fengdichangjing.jpg': picture(W, H, ground),
};
