// The cave below the guild's hall: a stair leads down into the relic, and over it the guilds fight for what lies there.
import {
  at,
  bamboo,
  censer,
  circle,
  down,
  drum,
  fade,
  flag,
  glow,
  goldDown,
  lantern,
  line,
  mist,
  type Pictures,
  picture,
  range,
  rock,
  solid,
  stoneLion,
  tent,
  things,
  tint,
  torch,
  tree,
  wall,
} from '../../../../../art/draw';
import { ways } from './places';

/**
 * Shared by the gate of the search and the tablet of the ranking; tint() derives their lighter and
 * darker faces from it.
 */
const stone = '#9fae98';

/**
 * As large as imgBg in the scene. The stage of 1280 is centred on it, so a thing at y on the stage
 * lies at y + 147.5 here.
 */
const cave = picture(720, 1575, (width, height) => {
  // A shelf of rock with a slightly arched top, widening by 30 on both sides towards its foot.
  // ledge(560, 96, 624, 120, ...) runs from 96 to 624 at 560, rises to 545 in the middle, and ends
  // at 680 between 66 and 654.
  const ledge = (y: number, from: number, to: number, high: number, colour: string) =>
    `<path d="M${from} ${y} Q${(from + to) / 2} ${y - 30} ${to} ${y} L${to + 30} ${y + high} H${from - 30}z" fill="${down(tint(colour, 0.26), colour, tint(colour, -0.5))}" ${line(5)}/>`;
  // Eleven roots hang from the upper edge, 68 apart. Their lengths come from a remainder and not
  // from chance, so the picture is the same at each drawing: i = 1 gives 127, and i = 2 gives 60 +
  // 134 % 130 = 64.
  const roots = range(11).map((i) => {
    const x = 20 + i * 68;
    const long = 60 + ((i * 67) % 130);
    // The same curve is stroked twice, wide and then narrow in green, which leaves a dark rim
    // around the root. Odd and even roots bend to opposite sides.
    return `<path d="M${x} 0 q${(i % 2 ? 1 : -1) * 16} ${long / 2} 0 ${long}" fill="none" ${line(9)}/><path d="M${x} 0 q${(i % 2 ? 1 : -1) * 16} ${long / 2} 0 ${long}" fill="none" ${line(4, '#6d8a4c')}/>`;
  });
  // Later entries cover earlier ones, so the order runs from far to near: sky, light, cliffs,
  // roots, then the three ledges downwards with their plants, torches and mist. The sparks come
  // last and lie over all of it. They too are spread by remainders: i = 5 stands at 865 % 720 =
  // 145 and 420 + 1205 % 1000 = 625, with radius 4.
  return [
    `<rect width="${width}" height="${height}" fill="${down('#7fb7b0', '#3f7f78', '#1e4a50', '#132a3a', '#0e1c2a')}"/>`,
    circle(width / 2, 250, 460, glow('#fff6c8dd', '#ffe9a055', '#ffe9a000')),
    `<path d="M${width / 2 - 70} 0 H${width / 2 + 70} L${width / 2 + 300} 900 H${width / 2 - 300}z" fill="${down('#fff9dc66', '#fff9dc00')}"/>`,
    `<path d="M0 0 H200 Q120 180 150 360 Q60 520 110 760 Q30 980 70 1240 L60 ${height} H0z" fill="${down('#3c5a50', '#22393c', '#142430')}" ${line(6)}/>`,
    `<path d="M${width} 0 H520 Q610 190 570 380 Q670 540 612 770 Q694 990 650 1250 L664 ${height} H${width}z" fill="${down('#3c5a50', '#22393c', '#142430')}" ${line(6)}/>`,
    roots.join(''),
    ledge(560, 96, 624, 120, '#6f8f6a'),
    at(128, 560, tree(0.9, '#7fae54', 4)),
    at(604, 566, bamboo(0.62, 5)),
    fade(0.4, mist(width, 590, 150, '#d8fff0')),
    ledge(1010, 60, 660, 130, '#5f7f74'),
    at(92, 1000, torch(1.5)),
    at(630, 1000, torch(1.5)),
    fade(0.35, mist(width, 1030, 150, '#a8e8d8')),
    ledge(1316, -20, 740, 320, '#4c6a68'),
    at(50, 1420, rock(1.6, '#5f7a74', 3)),
    at(680, 1440, rock(1.9, '#5f7a74', 8)),
    range(26)
      .map((i) =>
        circle(
          (i * 173) % width,
          420 + ((i * 241) % 1000),
          2 + (i % 3),
          '#f4ffc0',
          `opacity="${0.35 + (i % 4) * 0.14}"`,
        ),
      )
      .join(''),
  ].join('');
});

/**
 * Gives a drawing the size of its button and puts its origin at the middle, 40 above the lower
 * edge. Drawings therefore grow upwards with negative y: for btnSearch the origin is at 250, 360.
 * The ribbon begins at height - 56, so the ground line in the middle falls behind it.
 */
const drawn = (name: keyof typeof ways, draw: () => string) => {
  const { width, height } = ways[name];
  return picture(width, height, () => at(width / 2, height - 40, draw()));
};
/**
 * The right-hand copy is mirrored, so that the pair is symmetrical about the middle. In contest()
 * the red tent on the right is then painted over by a blue one at the same place.
 */
const both = (far: number, y: number, thing: string, size = 1) =>
  at(-far, y, thing, size) + at(far, y, `<g transform="scale(-1 1)">${thing}</g>`, size);

/** Two camps before one wall. */
const contest = () =>
  [
    at(0, -64, wall(360, 78, '#b9ab92', true)),
    both(96, -30, tent('#c8402f', 0.92)),
    `<g>${at(96, -30, tent('#3f7fb5', 0.92))}</g>`,
    at(-196, -20, flag('#c8402f', '', 150)),
    at(196, -20, `<g transform="scale(-1 1)">${flag('#3f7fb5', '', 150)}</g>`),
    at(0, -34, drum, 0.54),
    at(-52, -214, solid('crossed-swords', 104, '#f3cb66')),
  ].join('');

/** Stairs into the depth, under a gate of old stones. */
const search = () => {
  // A shaft 60 wide between a foot and a head of 84. At 146 from the middle its inner edge is at
  // 116, which covers the edge of the opening at 118.
  const pillar = (x: number) =>
    at(
      x,
      -16,
      `<path d="M-30 0 V-240 H30 V0z" fill="${down(tint(stone, 0.2), stone, tint(stone, -0.34))}" ${line(5)}/><path d="M-12 -20 V-222 M12 -20 V-222" ${line(3.4, tint(stone, -0.4))}/><path d="M-42 0 h84 v-24 h-84z M-42 -240 h84 v-26 h-84z" fill="${tint(stone, 0.14)}" ${line(5)}/>`,
    );
  // The opening and its glow come first, then the steps, and the pillars and lintel over their
  // edges. Going back, a step is 26 narrower, 17 higher and darker: i = 1 starts at -99, -39 and
  // is 198 wide.
  return [
    `<ellipse cy="-10" rx="230" ry="26" fill="#0b1420" opacity=".35"/>`,
    `<path d="M-118 -18 V-190 Q-112 -262 0 -270 Q112 -262 118 -190 V-18z" fill="${down('#d8ffe0', '#5fc8a8', '#1d5a62', '#0c2230')}" ${line(5)}/>`,
    circle(0, -170, 120, glow('#f4ffdcdd', '#a8ffd055', '#a8ffd000')),
    range(6)
      .map(
        (i) =>
          `<path d="M${-112 + i * 13} ${-22 - i * 17} h${224 - i * 26} v-13 h${-224 + i * 26}z" fill="${tint(stone, 0.3 - i * 0.1)}" ${line(3.6)}/>`,
      )
      .join(''),
    pillar(-146),
    pillar(146),
    `<path d="M-204 -268 Q0 -330 204 -268 L190 -306 Q0 -372 -190 -306z" fill="${down(tint(stone, 0.3), stone)}" ${line(5)}/>`,
    at(-38, -350, solid('dragon-head', 76, '#f3cb66')),
    both(204, 0, stoneLion, 0.56),
    fade(0.95, at(-146, -120, lantern(1))),
    fade(0.95, at(146, -120, lantern(1))),
  ].join('');
};

const treasure = () => {
  // Spreads 34 coins between -130 and 131 by remainders, so that the heap looks strewn but stays
  // the same.
  const coins = range(34).map((i) => {
    const x = -130 + ((i * 47) % 262);
    // The heap may rise by 60 in the middle and by nothing from 120 outwards. For i = 7, x is -63,
    // the limit there is 28.5, and nine tenths of it put the coin at -33.65.
    const y = -8 - Math.max(0, 60 - Math.abs(x) * 0.5) * (((i * 7) % 10) / 10);
    // The height is kept beside the markup because the coins are sorted by it below.
    return [
      y,
      `<ellipse cx="${x}" cy="${y}" rx="17" ry="9" fill="${down('#fff0a8', '#f0b030')}" ${line(3)}/>`,
    ] as const;
  });
  // Coins lying higher are painted first, so that the lower, nearer ones overlap them. The chest
  // comes before the coins and stands behind the heap.
  return [
    circle(0, -90, 150, glow('#fff3b0bb', '#ffd76a44', '#ffd76a00')),
    at(-90, -196, things.chest('#c8502c', '#ffd24a'), 1.8),
    coins
      .toSorted((a, b) => a[0] - b[0])
      .map(([, coin]) => coin)
      .join(''),
    at(70, -74, things.emerald('#3fbf8a', '#ffffff'), 0.56),
    at(-128, -66, things.ingot('#ffd24a'), 0.7),
  ].join('');
};

/**
 * The tip of the tablet is 232 above the ground, while the picture leaves 220 over its origin.
 * Scaled by 0.9 the tip stands at about 209 and is not cut off.
 */
const ranks = () =>
  at(
    0,
    0,
    [
      `<ellipse cy="-2" rx="108" ry="16" fill="#0b1420" opacity=".35"/>`,
      both(96, -6, censer, 0.42),
      `<path d="M-72 0 V-150 Q-68 -196 0 -200 Q68 -196 72 -150 V0z" fill="${down(tint(stone, 0.34), stone, tint(stone, -0.24))}" ${line(5)}/>`,
      `<path d="M-54 -12 V-142 Q-50 -176 0 -180 Q50 -176 54 -142 V-12z" fill="${down('#5b6f6a', '#3a4c4c')}" ${line(4)}/>`,
      [0, 1, 2]
        .map(
          (i) =>
            `${circle(-30, -132 + i * 36, 10, ['#f3cb66', '#d5dde6', '#d99a66'][i]!, line(3))}<path d="M-10 ${-132 + i * 36} h48" ${line(7, '#e8f0dc')}/>`,
        )
        .join(''),
      `<path d="M-84 0 h168 v-18 h-168z" fill="${tint(stone, 0.1)}" ${line(5)}/>`,
      `<path d="M-16 -206 L0 -232 L16 -206z" fill="${goldDown}" ${line(4)}/>`,
    ].join(''),
    0.9,
  );

/**
 * The keys are the skins by which the scene and the panel ask for these pictures. The place given
 * to drawn() must be that of the button showing the skin, or the picture would be stretched.
 */
export const pictures: Pictures = {
  'familyMj/Bg_gonghuimingjing.jpg': cave,
  'familyMj/contest.png': drawn('btnTreasureFight', contest),
  'familyMj/search.png': drawn('btnSearch', search),
  'familyMj/treasure.png': drawn('btnTreasureBox', treasure),
  'familyMj/ranks.png': drawn('btnRank', ranks),
};
