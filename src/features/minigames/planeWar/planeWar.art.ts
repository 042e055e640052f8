/*
 * Draws the game's pictures as SVG markup, makes its two sounds and lists the figures it needs.
 * Small helpers return strings of markup that larger ones join, and what comes later in a string
 * is painted over what came before. `pictures` ties the results to the paths that the panels use
 * as skins. Sizes of the hero, enemies, finds and the finish come from `flight`, so that art and
 * rules agree. Scattered details take their numbers from `dice` in turn: one more or one fewer
 * call to `next` changes everything drawn after it from the same dice.
 */
import {
  across,
  at,
  badge,
  ball,
  circle,
  cloud,
  dice,
  down,
  each,
  type Figures,
  fade,
  flag,
  glow,
  heroRig,
  house,
  line,
  type Pictures,
  picture,
  pine,
  range,
  rock,
  type Sounds,
  star,
  things,
  tint,
  title,
  tree,
  turn,
} from '../../../../art/draw';
import { END, ENEMY, FIND, HERO, LANES } from './flight';
import { PlaneWarConfig } from './PlaneWarConfig';

const WIDTH = 720;
/** The land below comes back after so many pixels. */
const HEIGHT = 1280;

/** Whatever reaches over the upper or the lower edge goes on at the other one. */
const around = (x: number, y: number, body: string, size = 1) =>
  [y - HEIGHT, y, y + HEIGHT].map((place) => at(x, place, body, size)).join('');

/** An island seen from high above, with a beach and some life on it. */
function island(seed: number, wide: number, life: string) {
  // For the spots alone; the shore has dice of its own.
  const next = dice(seed);
  // The outline has nine points on a flattened ring. For dice from 0 to 1 each lies at 0.78 to
  // 1.18 times `size` from the middle, and heights are then cut to 0.62.
  const shore = (size: number) => {
    // New dice from the same seed on each call, so that the three shores drawn below have one
    // shape in three sizes and lie neatly inside each other.
    const turns = dice(seed + 9);
    const points = range(9).map((i) => {
      const r = size * (0.78 + turns() * 0.4);
      // 6.283 is nearly a full turn in radians, so the nine points go once round.
      return [Math.cos((i / 9) * 6.283) * r, Math.sin((i / 9) * 6.283) * r * 0.62] as const;
    });
    // Half way from point i to the next one. The remainder by 9 closes the ring: `middle(8)` lies
    // between points 8 and 0.
    const middle = (i: number) => {
      const [a, b] = [points[i % 9]!, points[(i + 1) % 9]!];
      return `${((a[0] + b[0]) / 2).toFixed(1)} ${((a[1] + b[1]) / 2).toFixed(1)}`;
    };
    // Curves run from middle to middle, with the points themselves as control points. Neighbouring
    // curves meet along the same straight line, so the shore has no corners, and the last one ends
    // at `middle(8)`, where the path began.
    return `M${middle(8)}${range(9)
      .map((i) => `Q${points[i]![0].toFixed(1)} ${points[i]![1].toFixed(1)} ${middle(i)}`)
      .join('')}z`;
  };
  // Half as high as wide, to follow the flattened island: for a width of 118 the centres keep
  // within 59 sideways and 29.5 up and down.
  const spots = range(7)
    .map(() => circle((next() - 0.5) * wide, (next() - 0.5) * wide * 0.5, 6 + next() * 14, '#8cc46a', 'opacity=".5"'))
    .join('');
  // From the largest to the smallest: shallow water, sand, grass. Each leaves a rim of the one
  // before it.
  return [
    `<path d="${shore(wide * 1.16)}" fill="#8fe0e0" opacity=".5"/>`,
    `<path d="${shore(wide)}" fill="${down('#fbeebc', '#e6c98a')}" ${line(3, '#a98a4c')}/>`,
    `<path d="${shore(wide * 0.84)}" fill="${down('#9ad06a', '#6aa852')}" ${line(2.4, '#4f8a48')}/>`,
    spots,
    life,
  ].join('');
}

const grove = (seed: number) => {
  const next = dice(seed);
  // Sorted by y, so that plants farther down, which seem nearer, cover those behind. The number is
  // given before sorting and picks the kind: 0 and 3 are pines, the other four are trees.
  return range(6)
    .map((i) => [(next() - 0.5) * 130, (next() - 0.5) * 60, i] as const)
    .sort((a, b) => a[1] - b[1])
    .map(([x, y, i]) => at(x, y, i % 3 ? tree(0.42, '#5f9f4e', i) : pine(0.4, '#3f7f58', i)))
    .join('');
};

/** The streams of wind on which one flies. */
const stream = (x: number) => {
  // The lane's x is the seed, which gives the two streams different gusts.
  const next = dice(x);
  const gusts = range(11)
    .map(() => {
      const [at, y, long] = [x + (next() - 0.5) * 170, next() * HEIGHT, 70 + next() * 130];
      // Drawn once more a HEIGHT higher, for gusts that run over the lower edge. One from 1200 to
      // 1350 loses its last 70 pixels there, and its copy from -80 to 70 shows them at the top.
      return [y, y - HEIGHT]
        .map(
          (top) =>
            `<path d="M${at.toFixed(0)} ${top.toFixed(0)} v${long.toFixed(0)}" ${line(3 + next() * 3, '#ffffff')} opacity=".42"/>`,
        )
        .join('');
    })
    .join('');
  // The strip is centred on the lane and as wide as an enemy. Its colours end in an alpha value
  // and start and finish at 00, so it has no visible side edges.
  return `<rect x="${x - 108}" width="216" height="${HEIGHT}" fill="${across('#ffffff00', '#ffffff38', '#ffffff4a', '#ffffff38', '#ffffff00')}"/>${gusts}`;
};

/**
 * This picture is repeated downwards while the hero flies, so its top must continue its bottom.
 * Whatever may cross those edges goes through `around` or brings its own copy, as the gusts do;
 * anything new near an edge needs the same.
 */
const land = picture(WIDTH, HEIGHT, () => {
  const next = dice('sea');
  const waves = range(70)
    .map(() =>
      around(
        next() * WIDTH,
        next() * HEIGHT,
        `<path d="M0 0 q8 -7 16 0 q8 7 16 0" fill="none" ${line(2.4, '#c8f4f4')} opacity=".55"/>`,
      ),
    )
    .join('');
  // Nine clouds at intervals of 142 fill 1278 of the 1280 pixels. Odd ones start at 560 or farther
  // right, even ones at 0 or farther left, which frames the flight on both sides.
  const banks = range(9)
    .map((i) =>
      around(
        i % 2 ? 560 + next() * 110 : -70 + next() * 70,
        i * 142 + next() * 60,
        cloud('#ffffff', '#cfe6f2', 2),
        1.1 + next() * 0.9,
      ),
    )
    .join('');
  // Water first, then waves and islands, the wind over them, and the half-clear clouds on top.
  return [
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${across('#3f9cc4', '#58bcd0', '#4fb2cc', '#3a94bf')}"/>`,
    waves,
    around(120, 210, island(3, 118, grove(5))),
    around(
      610,
      520,
      island(
        8,
        136,
        at(0, 10, house({ width: 96, floors: 2, storey: 34, taper: 26 }), 0.62) + at(-66, 24, tree(0.4, '#f3a6bf', 3)),
      ),
    ),
    around(180, 860, island(12, 140, grove(9) + at(40, 30, rock(0.5)))),
    around(540, 1130, island(15, 96, at(-6, 8, house({ width: 84, floors: 1, storey: 34, roof: '#3f7f6c' }), 0.55))),
    ...LANES.map(stream),
    fade(0.85, banks),
  ].join('');
});

/** A cloud that somebody rides; its middle is at 0,0. */
const mount = (wide: number, light: string, dark: string) => {
  // Each puff is x, y and radius. x and radius grow with `wide`, y does not: at 150 the first puff
  // is at -60, 6 with a radius of 22.5.
  const puffs = [-0.4, -0.14, 0.16, 0.42].map(
    (x, i) => [x * wide, [6, -4, -2, 7][i]!, wide * [0.15, 0.2, 0.19, 0.14][i]!] as const,
  );
  // The same four circles with other attributes, so that outline and filling match exactly.
  const all = (more: (r: number) => string) =>
    puffs.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" ${more(r)}/>`).join('');
  // Left open on purpose: both uses below add their own fill and close the tag.
  const flat = `<rect x="${-wide * 0.5}" y="4" width="${wide}" height="${wide * 0.15}" rx="${wide * 0.075}"`;
  // All dark shapes with thick lines come first, then the light ones without lines. These hide the
  // lines inside the cloud, and one outline around the whole is left.
  return [
    all(() => `fill="${dark}" ${line(8)}`),
    `${flat} fill="${dark}" ${line(8)}/>`,
    all(() => `fill="${ball('#ffffff', light, dark)}"`),
    `${flat} fill="${down(light, dark)}"/>`,
    `<path d="M${-wide * 0.22} 4 q${wide * 0.02} ${-wide * 0.12} ${wide * 0.12} ${-wide * 0.1} q${wide * 0.08} ${wide * 0.03} ${wide * 0.03} ${wide * 0.1} M${wide * 0.12} 8 q${wide * 0.01} ${-wide * 0.1} ${wide * 0.11} ${-wide * 0.08}" fill="none" ${line(3, tint(dark, -0.25))}/>`,
  ].join('');
};

/**
 * Three arrows in a fan: offsets of -26, 0 and 26 are turned by -18.2, 0 and 18.2 about a point
 * just below the shafts. Each shaft is drawn thick and then thin in gold, which leaves a dark
 * border.
 */
const threeArrows = [-26, 0, 26]
  .map((x) =>
    turn(
      x * 0.7,
      `<path d="M${50 + x} 92 V26" ${line(9)}/><path d="M${50 + x} 92 V26" ${line(4, '#e9b949')}/><path d="M${50 + x} 8 l-13 26 h26z" fill="#dfe8f2" ${line(4)}/>`,
      50,
      96,
    ),
  )
  .join('');
/**
 * The order counts: position plus one becomes the number in the picture's name, so the bow is
 * `buffType1_1`, and moving an entry gives its picture to another number.
 */
const finds = [
  [things.bow('#3f9c7f', '#ffd76c'), ['射程', 'Range'], '#4fc09a'],
  [things.sword('#c8402f', '#ffc53a'), ['攻击', 'Attack'], '#ff7a5a'],
  [threeArrows, ['箭数', 'Arrows'], '#ffc53a'],
  [things.boots('#3f7fb5', '#ffd76c'), ['射速', 'Speed'], '#6ab4f0'],
] as const;

/**
 * Finds are square, and the layers around them use `w / 2` for both coordinates of the middle.
 * With unequal sides they would sit off centre.
 */
const { width: wide, height: high } = FIND;

/** Floating land that carries who rules a level; in the dark as long as nobody comes so far. */
const ground = (isLit: boolean) =>
  picture(310, 190, () => {
    // The lit land is `imageLevel1` and the dark one `imageLevel2`; the map panel chooses between
    // them by whether the level is open.
    const [grass, stone] = isLit ? ['#8cc862', '#b58f68'] : ['#7f8ea0', '#66718a'];
    const top = 'M14 66 Q40 34 108 40 Q160 22 214 38 Q284 36 296 66 Q290 92 214 96 Q150 108 92 96 Q26 94 14 66z';
    // The rock is painted first, so that the grass covers its upper edge, and clouds come last to
    // hide part of its foot.
    return [
      `<path d="M22 76 Q44 128 84 124 Q98 168 140 172 Q160 188 184 158 Q222 156 236 120 Q276 116 288 76z" fill="${down(stone, tint(stone, -0.4))}" ${line(5)}/>`,
      `<path d="M84 124 Q92 108 88 98 M140 172 Q146 130 136 104 M184 158 Q182 126 196 100 M236 120 Q232 106 240 96" fill="none" ${line(3, tint(stone, -0.5))}/>`,
      `<path d="${top}" fill="${down(tint(grass, 0.25), grass, tint(grass, -0.15))}" ${line(5)}/>`,
      isLit
        ? at(50, 74, tree(0.42, '#f3a6bf', 4)) + at(264, 74, pine(0.44, '#4f8f5e', 2))
        : at(56, 68, rock(0.7)) + at(258, 70, rock(0.6, '#7a8496', 3)),
      at(4, 120, cloud(isLit ? '#ffffff' : '#aab6cc', isLit ? '#bcd8ea' : '#7c8aa6', 3), 1.05),
      at(196, 132, cloud(isLit ? '#ffffff' : '#aab6cc', isLit ? '#bcd8ea' : '#7c8aa6', 3), 0.9),
    ].join('');
  });

/**
 * The plate is inset by 3 because half of its line of 5 lies outside the shape; that leaves half a
 * pixel to the picture's edge.
 */
const tab = (isOn: boolean) =>
  picture(114, 64, (w, h) =>
    [
      `<rect x="3" y="3" width="${w - 6}" height="${h - 6}" rx="20" fill="${isOn ? down('#fff6cf', '#ffd45a', '#f0a02c') : down('#6aa6c8', '#37749a')}" ${line(5, isOn ? '#8b4a13' : '#1d4a68')}/>`,
      `<path d="M20 12 H${w - 20}" ${line(4, '#ffffff')} opacity=".6"/>`,
    ].join(''),
  );

/** Where a flight ends: the gate of the next land, on clouds. */
const gate = picture(END.width, END.height, (w, h) =>
  [
    circle(w / 2, h * 0.5, h * 0.62, glow('#fff6c4cc', '#ffe58a55', '#ffe58a00')),
    at(w / 2, h - 26, house({ width: 196, floors: 1, storey: 76, roof: '#c8402f', steps: false }), 0.9),
    at(w / 2 - 70, h - 20, mount(150, '#ffffff', '#c4dcec')),
    at(w / 2 + 74, h - 18, mount(140, '#ffffff', '#c4dcec')),
  ].join(''),
);

/**
 * Used for `bgResult1_1` and `bgResult2_1`. The number is the value of `Outcome`, from which the
 * result panel builds the name: 1 for cleared, 2 for failed.
 */
const verdict = (isWon: boolean) =>
  picture(600, 330, (w, h) => {
    const [sky, deep] = isWon ? ['#7ec8ea', '#3f8fc4'] : ['#6f7a96', '#3c4560'];
    // Fourteen rays at 25.7 degrees make 359.8, practically a full circle about 300, 181.5. They
    // are put into the picture for a win only.
    const rays = range(14).map((i) =>
      turn(
        i * 25.7,
        `<path d="M${w / 2} ${h * 0.55} L${w / 2 - 26} -260 H${w / 2 + 26}z" fill="#fff" opacity=".16"/>`,
        w / 2,
        h * 0.55,
      ),
    );
    // The rays reach up to -260 and the clouds past the sides, so they are clipped to the rounded
    // card. The group is closed before the frame is drawn, which keeps the frame's thick line
    // whole.
    return [
      `<clipPath id="verdict"><rect x="4" y="4" width="${w - 8}" height="${h - 8}" rx="26"/></clipPath><g clip-path="url(#verdict)"><rect width="${w}" height="${h}" fill="${down(sky, deep)}"/>`,
      isWon ? rays.join('') : '',
      at(-30, h - 86, cloud(isWon ? '#fff' : '#aab4cc', isWon ? '#b8d8ec' : '#6a7694', 3), 2.1),
      at(w - 230, h - 76, cloud(isWon ? '#fff' : '#aab4cc', isWon ? '#b8d8ec' : '#6a7694', 3), 2),
      at(w / 2 - 130, h - 58, cloud(isWon ? '#fff' : '#b8c0d4', isWon ? '#b8d8ec' : '#6a7694', 3), 2),
      '</g>',
      `<rect x="5" y="5" width="${w - 10}" height="${h - 10}" rx="26" fill="none" ${line(8, '#5d3a0c')}/><rect x="5" y="5" width="${w - 10}" height="${h - 10}" rx="26" fill="none" ${line(4, '#f3cb66')}/>`,
    ].join('');
  });

const map = picture(WIDTH, 1760, (w, h) => {
  const next = dice('air');
  // The way is drawn in the coordinates of a stage 1280 high. In this picture of 1760 it is moved
  // down by 240, so that it stays centred.
  const middle = h / 2 - 640;
  // Heights are spread evenly and only x and size are left to the dice. Opacity grows with size,
  // from 0.64 at 0.7 to 0.94 at 2.2, so small clouds look farther away.
  const puffs = range(26)
    .map((i) => [next() * w - 60, 80 + (i / 26) * h, 0.7 + next() * 1.5] as const)
    .map(([x, y, size]) => fade(0.5 + size * 0.2, at(x, y, cloud('#ffffff', '#b6dcf0', 2.4), size)))
    .join('');
  // Used twice below, as a broad pale band and as a line of short dashes on it, so both follow any
  // change made here.
  const way = 'M492 1108 C420 1180 240 1120 190 970 C150 870 420 860 520 716 C560 620 330 640 190 596';
  return [
    `<rect width="${w}" height="${h}" fill="${down('#2f86bf', '#5ab4de', '#9edcf0', '#d8f3f4', '#ffe9c0')}"/>`,
    circle(560, 430, 420, glow('#fff8d8dd', '#fff2b055', '#fff2b000')),
    circle(560, 430, 74, '#fffbe0'),
    puffs,
    at(
      0,
      middle,
      `<path d="${way}" fill="none" ${line(16, '#ffffff')} opacity=".35"/><path d="${way}" fill="none" ${line(7, '#fffbe0')} stroke-dasharray="2 24"/>`,
    ),
    at(-90, h - 150, cloud('#fff', '#c4dcec', 2), 3.6),
    at(330, h - 130, cloud('#fff', '#c4dcec', 2), 3.8),
  ].join('');
});

/**
 * The keys must match the skins named in the scenes and panels letter for letter. Those of the
 * finds are built from the list above, with position plus one as the number.
 */
export const pictures: Pictures = {
  'planeWar/bg.jpg': land,
  'planeWar/imageMapBg.jpg': map,
  'cn/planeWar/title.png': title(['腾云斩将', 'Cloud Raider'], 480, 120),
  'planeWar/imageLevel1.png': ground(true),
  'planeWar/imageLevel2.png': ground(false),
  'planeWar/imgSelect.png': picture(70, 70, () =>
    [
      circle(35, 35, 30, ball('#b4f08a', '#4fae4a', '#2a7a3c'), line(5)),
      `<path d="M20 36 L31 48 L51 23" fill="none" ${line(12)}/><path d="M20 36 L31 48 L51 23" fill="none" ${line(7, '#fffdf0')}/>`,
    ].join(''),
  ),
  'planeWar/btn_normal.png': tab(false),
  'planeWar/btn_down.png': tab(true),
  'planeWar/heroCloud.png': picture(HERO.width + 70, 72, (w) => at(w / 2, 40, mount(w - 16, '#fff6cf', '#f0c45a'))),
  'planeWar/enemyCloud.png': picture(ENEMY.width, 96, (w) => at(w / 2, 50, mount(w - 20, '#b49ad0', '#5f4a86'))),
  'planeWar/bullet1.png': picture(18, 44, () =>
    [
      `<path d="M9 2 L16 18 Q15 34 9 43 Q3 34 2 18z" fill="${down('#ffffff', '#ffe98a', '#ff9a3a')}" ${line(2.4, '#b8481a')}/>`,
      '<path d="M9 7 L12 18 Q11 26 9 31 Q7 26 6 18z" fill="#fffff4"/>',
    ].join(''),
  ),
  'planeWar/imageEnd.png': gate,
  'planeWar/imageEnd1.png': picture(134, 160, () => at(18, 156, flag('#e9b949', '', 134))),
  'planeWar/imageEnd2.png': picture(
    298,
    60,
    (w) =>
      `${range(12)
        .map(
          (i) =>
            `<rect x="${(i * w) / 12}" y="6" width="${w / 12}" height="20" fill="${i % 2 ? '#2b1d1a' : '#fffdf0'}"/><rect x="${(i * w) / 12}" y="26" width="${w / 12}" height="20" fill="${i % 2 ? '#fffdf0' : '#2b1d1a'}"/>`,
        )
        .join('')}<path d="M2 5 H${w - 2} M2 47 H${w - 2}" ${line(5, '#e9b949')}/>`,
  ),
  // Around a find: light that turns, the bubble, and what shines on it.
  'planeWar/bgBuffType1_0.png': picture(
    wide,
    high,
    (w) => `<path d="${star(w / 2, w / 2, 62, 47, 14)}" fill="#fff8c8" opacity=".75"/>`,
  ),
  'planeWar/bgBuffType1_1.png': picture(
    wide,
    high,
    (w) =>
      circle(w / 2, w / 2, 49, glow('#ffffff66', '#ffffff88', '#aee8ffdd'), line(4, '#ffffff')) +
      circle(w / 2, w / 2, 52, 'none', line(2.4, '#3a8fbf')),
  ),
  'planeWar/bgBuffType1_2.png': picture(
    wide,
    high,
    () =>
      `<path d="M30 48 Q38 28 60 25" fill="none" ${line(7, '#ffffff')} opacity=".95"/><circle cx="76" cy="27" r="4" fill="#fff"/>`,
  ),
  ...Object.fromEntries(
    finds.map(([thing, words], i) => [
      `cn/planeWar/buffType${i + 1}_1.png`,
      picture(
        wide,
        high,
        (w, h, language) =>
          at(29, 18, thing, 0.7) + at(w / 2 - 50, h - 44, badge(words, 100, 40).body(100, 40, language)),
      ),
    ]),
  ),
  'planeWar/bgResult1_1.png': verdict(true),
  'planeWar/bgResult2_1.png': verdict(false),
};

/** They begin before the music's next beat, and are many: all are short and dry. */
export const sounds: Sounds = {
  'miniGame/arrow': [
    0.14,
    (track) => {
      track.noise(0, 0.12, 0.5, 3200, 900, 0.05);
      track.pluck(0, 620, 0.18, 0.1);
    },
    0.5,
  ],
  'miniGame/burst': [
    0.4,
    (track) => {
      track.drum(0, 120, 0.5, 0.2);
      track.noise(0, 0.3, 0.5, 1800, 300, 0.05);
      track.bell(0.04, 1180, 0.16, 0.3);
    },
    0.6,
  ],
};

/**
 * Bodies named here get no figure from this list, even when a level uses them.
 */
const drawnElsewhere = ['204018', '405002', '405010'];
/**
 * Whoever is shown on the map and whoever is met in flight. A placement without an enemy gives an
 * empty list, which flatMap drops.
 */
const bodies = PlaneWarConfig.CONFIG_LIST.flatMap(({ showBody, placements }) => [
  showBody,
  ...placements.flatMap(({ enemy }) => enemy?.body ?? []),
]);
/**
 * The hero's own body is added by hand, since it need not occur in the level list. The Set leaves
 * one entry for a body that several levels share.
 */
export const figures: Figures = each(
  'hero/*',
  [...new Set(['205012', ...bodies])].filter((body) => !drawnElsewhere.includes(body)),
  (body) => () => heroRig(String(body)),
);
