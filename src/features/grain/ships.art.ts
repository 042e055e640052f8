// Grain ships, seen from the bank behind them as they sail away up the river. Each kind is known by its outline.
import {
  across,
  at,
  ball,
  burning,
  circle,
  colours,
  down,
  type Figures,
  figure,
  go,
  icons,
  inside,
  lantern,
  line,
  loop,
  type Pictures,
  picture,
  range,
  solid,
  tint,
  turn,
} from '../../../art/draw';

/**
 * Counted from the middle of the hull at the waterline: ahead, to starboard and up. project turns
 * 100 ahead into 58 -60 and 100 to starboard into 84 42, while height is taken off y, as y grows
 * downward.
 */
type Spot = readonly [along: number, aside: number, high: number];

/** Ships point up the river: along the hull is to the upper right, to starboard is to the lower right. */
const project = ([along, aside, high]: Spot) =>
  [along * 0.58 + aside * 0.84, along * -0.6 + aside * 0.42 - high].map((one) => one.toFixed(1)).join(' ');
const shape = (...spots: Spot[]) => `M${spots.map(project).join(' L')}z`;
const face = (colour: string, width: number, ...spots: Spot[]) =>
  `<path d="${shape(...spots)}" fill="${colour}" ${line(width)}/>`;

const wood = '#a8683a';

/** Open above, with its planks to be seen: half as long and half as wide as told. */
function hull(long: number, wide: number, high: number, colour: string, trim: string) {
  // Four points from stern to bow. The sign of share picks the side and its size the width: -1 for
  // port, 1 for starboard, 0.7 for the narrower keel. The bow point has no width, so both sides
  // meet in it.
  const side = (share: number, z: number): Spot[] => [
    [-long, wide * 0.8 * share, z + high * 0.3],
    [-long * 0.3, wide * share, z],
    [long * 0.5, wide * 0.82 * share, z],
    [long * 1.12, 0, z + high * 0.5],
  ];
  // Turned to run from bow to stern, without the bow, which star already ends on. Star followed by
  // port is then one closed line around the deck.
  const port = side(-1, high).reverse().slice(1);
  const star = side(1, high);
  const keel = side(0.7, 0).map(([u, v, z]): Spot => [u * 0.9, v, z * 0.3]);
  // After the turn the last port point is the one at the stern. Three points are left there in any
  // case, so at(-1) finds one.
  const stern: Spot[] = [port.at(-1)!, star[0], keel[0], [-long * 0.9, -wide * 0.55, high * 0.1]];
  // Stern first, then the starboard side, and the deck over both. The keel is turned round so that
  // the outline goes forward along the rail and back below without crossing itself.
  return [
    face(tint(colour, -0.34), 4.4, ...stern),
    face(down(tint(colour, 0.1), colour, tint(colour, -0.3)), 4.4, ...star, ...keel.toReversed()),
    face(tint(colour, 0.3), 4.4, ...star, ...port),
    `<path d="M${star.map(project).join(' L')}" fill="none" ${line(4, trim)}/>`,
  ].join('');
}

/** A cabin: its roof, its right and its back are seen. */
function block(from: Spot, [long, wide, high]: Spot, wall: string, top = tint(wall, 0.2)) {
  const [u, v, z] = from;
  const [u2, v2, z2] = [u + long, v + wide, z + high];
  // One window for about every 14 of length, but at least one. A cabin 60 long gets 4, at 5, 19,
  // 33 and 47 from its back, and the last ends at 54.
  const openings = range(Math.max(1, Math.round(long / 14))).map((i) => {
    // Within this callback at is a number and hides the imported at().
    const at = u + 5 + i * 14;
    return face(
      '#ffcf6a',
      2,
      [at, v2, z + high * 0.25],
      [at + 7, v2, z + high * 0.25],
      [at + 7, v2, z + high * 0.8],
      [at, v2, z + high * 0.8],
    );
  });
  // Port and bow sides are left out, since they face away. The top comes last and closes the upper
  // edges of the walls.
  return [
    face(tint(wall, -0.24), 3.6, [u, v, z], [u, v2, z], [u, v2, z2], [u, v, z2]),
    face(wall, 3.6, [u, v2, z], [u2, v2, z], [u2, v2, z2], [u, v2, z2]),
    openings.join(''),
    face(top, 3.6, [u, v, z2], [u, v2, z2], [u2, v2, z2], [u2, v, z2]),
  ].join('');
}

/** A roof that hangs over its cabin, with its ridge along the ship. */
function roof(from: Spot, [long, wide, high]: Spot, colour: string) {
  const [u, v, z] = from;
  // Hangs over by 5 at both ends and, below, by 6 at the sides. The ridge is 5 shorter at each
  // end, which brings it back to the length of the cabin.
  const ends = [u - 5, u + long + 5] as const;
  const middle = v + wide / 2;
  return [
    face(tint(colour, -0.2), 3.6, [ends[0], v - 6, z], [ends[0], v + wide + 6, z], [ends[0] + 5, middle, z + high]),
    face(
      across(tint(colour, 0.12), colour),
      3.6,
      [ends[0], v + wide + 6, z],
      [ends[1], v + wide + 6, z],
      [ends[1] - 5, middle, z + high],
      [ends[0] + 5, middle, z + high],
    ),
    face(
      tint(colour, 0.25),
      3.6,
      [ends[0], v - 6, z],
      [ends[1], v - 6, z],
      [ends[1] - 5, middle, z + high],
      [ends[0] + 5, middle, z + high],
    ),
  ].join('');
}

/** Blows to the left, as the wind fills the sails from behind. */
const pennant = (colour: string, high = 26) =>
  `<path d="M0 0 V${-high}" ${line(6)}/><path d="M0 0 V${-high}" ${line(2.4, '#c79a5c')}/><path d="M1 ${-high} q12 -5 26 2 l-7 6 l7 7 q-14 4 -26 0z" fill="${colour}" ${line(3)}/>`;

/** Bamboo ribs hold it. It stands across the ship and is filled by the wind from behind. */
function sail(along: number, wide: number, low: number, high: number, colour: string, sign = '') {
  // The same line twice, wide and then narrow in a colour of its own, so that the wide one is left
  // as an outline. The mast stands 12 above the sail, which is painted after it and covers what
  // lies behind.
  const mast = `<path d="M${project([along, 0, 0])} L${project([along, 0, high + 12])}" ${line(9)}/><path d="M${project([along, 0, 0])} L${project([along, 0, high + 12])}" ${line(4, '#b98552')}/>`;
  const ribs = range(4).map((i) => {
    // Four ribs cut the sail into five equal parts: from 26 to 112 they lie at 43.2, 60.4, 77.6
    // and 94.8.
    const z = low + ((high - low) * (i + 1)) / 5;
    return `<path d="M${project([along, -wide, z])} L${project([along, wide, z])}" ${line(2.6, tint(colour, -0.35))}/>`;
  });
  const [x, y] = project([along, 0, (low + high) / 2])
    .split(' ')
    .map(Number);
  return [
    mast,
    face(
      down(tint(colour, 0.36), colour),
      4.2,
      [along, -wide, low],
      [along + 4, 0, low - 5],
      [along, wide, low],
      [along, wide * 0.86, high],
      [along, -wide * 0.86, high + 4],
    ),
    ribs.join(''),
    at(x, y, sign),
  ].join('');
}

const sack = (u: number, v: number, z: number) => {
  const [x, y] = project([u, v, z]).split(' ').map(Number);
  return at(
    x,
    y,
    `<path d="M-9 3 Q-12 -10 -4 -12 L-2 -16 H3 L5 -12 Q12 -9 9 3z" fill="${ball('#fff0c8', '#e6c888', '#b8904e')}" ${line(3)}/>`,
  );
};
const hung = (u: number, v: number, z: number, thing: string, size = 1) => {
  const [x, y] = project([u, v, z]).split(' ').map(Number);
  return at(x, y, thing, size);
};
const oars = (long: number, wide: number, count: number) =>
  range(count)
    .map((i) => {
      // Spread from -0.6 of the length forward: with 54 and 4 oars they sit at -32.4, -16.2, 0 and
      // 16.2. They are drawn to starboard alone, the side that is seen.
      const u = -long * 0.6 + (i * long * 1.2) / count;
      return `<path d="M${project([u, wide, 10])} L${project([u - 12, wide + 24, -2])}" ${line(6)}/><path d="M${project([u, wide, 10])} L${project([u - 12, wide + 24, -2])}" ${line(2.6, '#d8a870')}/>`;
    })
    .join('');

interface Kind {
  /** What stands on the water, and what is left of it when it has burnt. */
  body: string;
  above: string;
  /** Of the whole, and of its picture. */
  size: number;
  /**
   * Multiplies size, as the picture shows whole(): for the first kind 1.1 * 0.94 is about 1.03,
   * for the dragon ship 1.16 * 0.47 is about 0.55.
   */
  small: number;
}

/** By quality, from the sampan to the dragon ship. */
const kinds: readonly Kind[] = [
  {
    size: 1.1,
    small: 0.94,
    body: hull(42, 23, 15, wood, '#8fce62'),
    above: [
      sack(30, -4, 16),
      sack(22, 6, 16),
      sack(14, -6, 16),
      // An awning of bent bamboo
      `<path d="M${project([-26, -20, 16])} Q${project([-26, 0, 74])} ${project([-26, 20, 16])} L${project([8, 20, 16])} Q${project([8, 0, 74])} ${project([8, -20, 16])}z" fill="${across('#e2cc94', '#b0925a')}" ${line(4.2)}/>`,
      `<path d="M${project([-26, -20, 16])} Q${project([-26, 0, 74])} ${project([-26, 20, 16])}z" fill="#5b3a24" ${line(4)}/>`,
      hung(-36, 12, 12, pennant('#8fce62', 34)),
    ].join(''),
  },
  {
    size: 1.04,
    small: 0.64,
    body: oars(54, 19, 4) + hull(62, 18, 13, '#9a6a3e', '#6ab4f0'),
    above: sack(-34, 0, 14) + sail(6, 30, 26, 112, '#4f94d8') + hung(-54, 8, 12, pennant('#4a8fd6', 30)),
  },
  {
    size: 1.08,
    small: 0.76,
    body: hull(54, 31, 19, wood, '#c49af0'),
    above: [
      block([-38, -21, 19], [60, 42, 20], '#f2dcb0'),
      roof([-38, -21, 39], [60, 42, 10], '#8a5cc0'),
      block([-28, -13, 47], [40, 26, 18], '#f2dcb0'),
      roof([-28, -13, 65], [40, 26, 20], '#8a5cc0'),
      hung(40, 0, 20, lantern(0.5)),
      hung(-8, 0, 84, pennant('#b47ae8', 24)),
    ].join(''),
  },
  {
    size: 1.1,
    small: 0.53,
    body: hull(62, 33, 21, '#8a5430', '#ffb04a'),
    above: [
      sail(44, 32, 42, 116, '#f0963a'),
      // Battlements before the towers of a gate
      block([-18, -24, 21], [48, 48, 14], '#d8b07c'),
      range(4)
        .map((i) => block([-16 + i * 12, 19, 35], [7, 5, 9], '#e8c894'))
        .join(''),
      block([-44, -26, 21], [20, 20, 48], '#f2d8a8'),
      roof([-44, -26, 69], [20, 20, 16], '#c8602f'),
      block([-44, 6, 21], [20, 20, 48], '#f2d8a8'),
      roof([-44, 6, 69], [20, 20, 16], '#c8602f'),
      hung(-34, -16, 84, pennant('#ffa83a', 22)),
      hung(-34, 16, 84, pennant('#ffa83a', 22)),
    ].join(''),
  },
  {
    size: 1.16,
    small: 0.47,
    body: [
      `<path d="M${project([-58, -8, 14])} Q${project([-92, -4, 24])} ${project([-86, 0, 78])} Q${project([-66, 6, 58])} ${project([-50, 10, 20])}z" fill="${down('#ffd76a', '#d8942c')}" ${line(4)}/>`,
      hull(68, 32, 21, '#c03c2c', '#ffd76a'),
    ].join(''),
    above: [
      hung(80, 0, 34, at(-26, -46, solid(icons.dragon, 66, '#ffcf4a'))),
      sail(32, 36, 44, 124, '#e0503a', circle(0, 0, 12, '#ffd76a', line(2.6))),
      block([-44, -21, 21], [48, 42, 22], '#ffe9b8'),
      roof([-44, -21, 43], [48, 42, 12], '#e9b949'),
      block([-34, -12, 53], [28, 24, 14], '#ffe9b8'),
      roof([-34, -12, 67], [28, 24, 20], '#e9b949'),
      hung(-50, 24, 34, lantern(0.5)),
    ].join(''),
  },
];

const whole = ({ body, above, size }: Kind) => at(0, 4, body + above, size);
/** On its side, with the water above its deck; what it carried swims around it. */
const wreck = ({ body, above, size }: Kind) =>
  inside(
    '<path d="M-140 -200 H140 V6 Q70 18 0 8 Q-70 -2 -140 10z"/>',
    at(0, 22, turn(24, tinted(body + above)), size),
  ) +
  [
    [-44, 10],
    [38, 16],
    [64, 2],
  ]
    .map(([x, y], i) =>
      at(x, y, turn(i * 50 - 30, `<path d="M-14 0 H14" ${line(9)}/><path d="M-14 0 H14" ${line(4, '#8a5a34')}/>`)),
    )
    .join('') +
  at(4, 18, sack(0, 0, 0), 0.9);
const tinted = (body: string) => `<g opacity=".96">${body}</g>`;

/**
 * Two curves of the same width: the second mirrors the first, so the line rises and then dips. It
 * runs from x - wide to x + wide.
 */
const foam = (x: number, y: number, wide: number) =>
  `<path d="M${x - wide} ${y} q${wide / 2} -9 ${wide} 0 t${wide} 0" fill="none" ${line(5, '#eafff4')} opacity=".85"/>`;
/** Water that parts behind the stern. */
const wake = `<path d="M-34 34 Q-62 58 -92 74 M-16 42 Q-34 74 -60 102" fill="none" ${line(6, '#eafff4')} opacity=".7"/>${foam(-34, 40, 20)}${foam(26, 18, 24)}`;

/**
 * Leans from one side to the other and back, and rises 5 whenever it is upright. rock(3, 4) gives
 * y 4, -1, 4, -1, 4 and r -3, 0, 3, 0, -3; first and last agree, so the loop has no jerk.
 */
const rock = (angle: number, sink = 0) =>
  [0, 0.25, 0.5, 0.75, 1].map(
    (share, i) => [share, { y: sink - (i % 2) * 5, r: [-angle, 0, angle, 0, -angle][i] }] as const,
  );

/**
 * The idle loop grows by 180 from kind to kind, from 2600 for the first to 3320 for the fifth, so
 * ships of different kinds do not rock in step.
 */
const ship = (kind: Kind, i: number) => () =>
  figure(
    { wake, ship: whole(kind), wreck: wreck(kind), ripple: foam(-30, 12, 30) + foam(34, 24, 26) },
    {
      idle: loop(
        2600 + i * 180,
        go('wake', [
          [0, { s: 0.92, a: 0.9 }],
          [0.5, { s: 1.08, a: 0.55 }],
          [1, { s: 0.92, a: 0.9 }],
        ]),
        go('ship', rock(2)),
      ),
      die: loop(
        3400,
        go('wreck', rock(3, 4)),
        go('ripple', [
          [0, { s: 0.9, a: 0.9 }],
          [0.5, { s: 1.1, a: 0.5 }],
          [1, { s: 0.9, a: 0.9 }],
        ]),
      ),
    },
  );

/**
 * Names count from 1, the array from 0: the first kind becomes ui/caoyun_boat1_2 and the last
 * ui/caoyun_boat5_2.
 */
export const figures: Figures = {
  ...Object.fromEntries(kinds.map((kind, i) => [`ui/caoyun_boat${i + 1}_2`, ship(kind, i)])),
  // On the dragon ship, and on all others
  'ui/houcanyun_boat2_1': () => burning('animation2', 1.3),
  'ui/houcanyun_boat2_2': () => burning('animation2'),
};

/**
 * One for each entry of kinds, in the same order. A sixth kind needs a sixth colour here, or tint
 * would get undefined.
 */
const berths = ['#7fb890', '#6fa8d0', '#a98cd0', '#e8b070', '#e08a70'];

/**
 * shipPicture builds the same path from a kind's body or, without one, its quality, so the pattern
 * has to match in both places.
 */
export const pictures: Pictures = Object.fromEntries(
  kinds.map((kind, i) => [
    `ship/kind_${i + 1}.png` as const,
    picture(172, 144, (width, height) => {
      // Cuts water and ship to the rounded card. The same rectangle is written again as ground and
      // as border, so a change of its size or corners has to be made three times.
      const frame = `<rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="14"/>`;
      return [
        `<rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="14" fill="${down(tint(berths[i], 0.62), tint(berths[i], 0.2))}"/>`,
        inside(
          frame,
          `<path d="M0 ${height - 50} Q50 ${height - 62} 100 ${height - 50} T200 ${height - 52} V${height} H0z" fill="${down(berths[i], tint(berths[i], -0.3))}"/>` +
            at(width / 2 - 2, height - 48, whole(kind), kind.small),
        ),
        `<rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="14" fill="none" ${line(5, tint(berths[i], -0.45))}/>`,
        `<rect x="6" y="6" width="${width - 12}" height="${height - 12}" rx="11" fill="none" ${line(2, colours.goldLight)}/>`,
      ].join('');
    }),
  ]),
);
