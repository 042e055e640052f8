/*
 * Draws the pictures and figures of the drill pages in code: the map with its road, the gates, the
 * blessing icons, the goddesses and their light. The keys of pictures are the skins the scenes and
 * showBlessing ask for, and the keys of figures are the names the panels play, so renaming one
 * means renaming both. The map is built on the same gates and MAP as the page, which keeps the
 * road under the gate buttons when a gate is moved.
 */
import {
  at,
  circle,
  cloud,
  clouds,
  company,
  dice,
  down,
  drawHero,
  each,
  type Figures,
  figure,
  glow,
  go,
  goldDown,
  halo,
  house,
  type IconName,
  icons,
  inside,
  line,
  loop,
  mist,
  mountains,
  type Pictures,
  palettes,
  picture,
  pine,
  range,
  rock,
  shade,
  solid,
  spark,
  sun,
  tint,
  tree,
  twinkle,
  view,
  wall,
} from '../../../../art/draw';
import { GATE, gates, MAP } from './gates';

/** Through all gates, bending where they do. */
const road = (() => {
  // A point before the first gate and one behind the last let the road run on beyond both instead
  // of ending at them.
  const points = [{ x: -60, y: 1180 }, ...gates, { x: 780, y: 470 }];
  // Turns the points into one smooth curve. Each handle lies a sixth of the way between a point's
  // two neighbours: with (0, 0), (60, 0), (120, 60) and (180, 60), the bend from the second to the
  // third has its handles at (80, 10) and (100, 50). At either end, where a neighbour is missing,
  // the end point stands in for it. Because of slice(1), i is the index of the point a bend starts
  // from.
  const bends = points.slice(1).map(({ x, y }, i) => {
    const from = points[i]!;
    const before = points[i - 1] ?? from;
    const after = points[i + 2] ?? { x, y };
    const [ax, ay] = [from.x + (x - before.x) / 6, from.y + (y - before.y) / 6];
    return `C${ax} ${ay} ${x - (after.x - from.x) / 6} ${y - (after.y - from.y) / 6} ${x} ${y}`;
  });
  return `M${points[0]!.x} ${points[0]!.y}${bends.join('')}`;
})();
const trodden = (width: number, colour: string) => `<path d="${road}" fill="none" ${line(width, colour)}/>`;

/**
 * Keeps growth off the gates: a spot is taken only if it is within 92 to the side of one and
 * between 70 above and 54 below its foot. Beside a gate at (300, 600), the spot (350, 600) is
 * taken, while (350, 660) and (400, 600) are free.
 */
const isFree = (x: number, y: number) =>
  gates.every((gate) => Math.abs(gate.x - x) > 92 || y > gate.y + 54 || y < gate.y - 70);

/** The valley in the morning: hills far away, meadows and woods, and the road up to the last gate. */
const valley = (width: number, height: number) => {
  // One run of numbers feeds plants and fields alike, four for each plant and then three for each
  // field. Another number drawn in between, or another order, changes everything that comes after.
  const next = dice(29);
  // Of 120 spots those at the gates are dropped, and the rest are sorted by y so that nearer
  // plants cover those further back. The kind decides what grows: below 0.42 a pine, below 0.8 a
  // tree, green up to 0.6 and orange above, and otherwise a rock.
  const growth = range(120)
    .map(() => ({ x: next() * width, y: 420 + next() * (height - 440), kind: next(), size: 0.34 + next() * 0.24 }))
    .filter(({ x, y }) => isFree(x, y))
    .sort((a, b) => a.y - b.y)
    .map(({ x, y, kind, size }, i) => {
      const drawn =
        kind < 0.42
          ? pine(size, '#5f9a68', i)
          : kind < 0.8
            ? tree(size, kind < 0.6 ? '#8fb85a' : '#e0a050', i)
            : rock(size, '#a89e92', i);
      return shade(x, y + 2, 50 * size, 14 * size) + at(x, y, drawn);
    });
  const fields = range(16).map((i) => {
    const [x, y] = [next() * width, 460 + i * 70];
    return `<ellipse cx="${x}" cy="${y}" rx="${120 + next() * 120}" ry="${30 + next() * 22}" fill="${i % 2 ? '#c9d88e' : '#9dbf74'}" opacity=".5"/>`;
  });
  // Painted from back to front, so the order matters: sky, hills, meadow, fields, road, plants.
  // The road is the same path three times, a dark edge of 58, the surface of 50 and a lighter
  // middle of 30.
  return [
    `<rect width="${width}" height="${height}" fill="${down('#7fb6cf', '#f6dca4', '#b9cf86', '#93b568', '#7fa25a')}"/>`,
    sun(width * 0.7, 250, 62, '#fff3c0'),
    clouds(width, 130, 250, 6, 4, '#ffffff', 0.7),
    mountains(width, 420, 240, '#8fb0b4', '#f3e6c0', 5),
    mist(width, 330, 110, '#f7e8c4'),
    mountains(width, 470, 130, '#7f9f78', '#e8e2b4', 11),
    `<path d="M0 440 Q180 404 360 434 T720 424 V${height} H0z" fill="${down('#b8cf88', '#a2c076', '#86aa5e')}"/>`,
    ...fields,
    trodden(58, '#7c5f38'),
    trodden(50, '#e6cf9a'),
    trodden(30, '#f0dfb4'),
    ...growth,
  ].join('');
};

/** A wall with a gate in it, and above it whoever keeps watch, under a roof. */
const gate = (roofs: string) =>
  picture(GATE.width, GATE.height, (width, height) => {
    const middle = width / 2;
    const tower = house({ width: 92, floors: 1, storey: 44, roof: roofs, steps: false });
    // The tower comes before the wall so that the wall covers its foot.
    return [
      shade(middle, height - 8, 62, 9, 0.3),
      at(middle, height - 52, tower, 0.6),
      at(middle, height - 8, wall(206, 78, '#c9b696'), 0.58),
    ].join('');
  });

/**
 * The key is the type the server gives a blessing, which is also the number in the name of its
 * picture.
 */
const blessings: Readonly<Record<number, readonly [sign: IconName, colour: string]>> = {
  1: ['attack', '#d8432f'],
  2: ['life', '#3f9c7f'],
  3: ['shield', '#3f7fb5'],
  4: ['speed', '#e89a2c'],
};
const blessing = (type: number) =>
  picture(84, 84, () => {
    // A type without an entry would fail here, so a new one needs its line above as well as its
    // number in the list given to each().
    const [sign, colour] = blessings[type]!;
    return [
      circle(42, 42, 39, goldDown, line(4)),
      circle(42, 42, 31, glow(tint(colour, 0.45), colour, tint(colour, -0.4)), line(2.6, '#7c4f14')),
      at(20, 20, solid(icons[sign], 44, '#fff6dc')),
    ].join('');
  });

const light = (width: number, height: number) =>
  circle(width / 2, height / 2, height / 2, glow('#fff6d0', '#ffe9b088', '#ffe9b000'));

/**
 * In shenxiang.png the figure is set 44 below the lower edge, so the rounded frame cuts off her
 * lower part and she appears as a bust.
 */
export const pictures: Pictures = {
  'guoguan/ditu.jpg': picture(MAP.width, MAP.height, valley),
  'guoguan/gate.png': gate('#3f7fb5'),
  'guoguan/gate_last.png': gate('#c8402f'),
  ...each('guoguan/*.png', [1, 2, 3, 4], blessing),
  'guoguan/shenxiang.png': picture(150, 170, (width, height) =>
    [
      light(width, height),
      inside(
        `<rect width="${width}" height="${height - 4}" rx="20"/>`,
        at(width / 2, height + 44, drawHero('玄女', { shadow: false }), 0.78),
      ),
    ].join(''),
  ),
  'guoguan/shennv_bg.jpg': view('heaven', { light: 'dawn', horizon: 0.3 }),
};

const { gold } = palettes;

/**
 * Gives back a function, so a goddess is put together only when her figure is called for.
 */
const goddess = (name: string) => () => company([{ name, x: 0 }]);

/**
 * Both animations end in the state they began in, so their loops close without a jump.
 */
export const figures: Figures = {
  GuoGuan_NvWa: goddess('女娲'),
  GuoGuan_XiWangMu: goddess('西王母'),
  GuoGuan_XuanNv: goddess('玄女'),
  // Clouds drift over the hills
  GuoGuan_Yun: () =>
    figure(
      { cloud: cloud('#ffffff', '#dfeaf0', 2) },
      {
        animation: loop(
          40_000,
          ...range(4).map((i) => {
            // Spreads the four clouds evenly over one crossing. The second starts at 0.25 and x
            // -240, reaches 480 at 0.75, is back at -480 by 0.7501, and is at -240 again when the
            // loop ends.
            const starts = i / 4;
            const step = { y: 250 + (i % 2) * 70, s: 1 + (i % 3) * 0.3 };
            const at = (share: number) => ({ ...step, x: -480 + 960 * share, a: 0.85 });
            return go('cloud', [
              [0, at(starts), 'line'],
              [1 - starts, at(1), 'line'],
              [Math.min(0.9999, 1.0001 - starts), at(0), 'line'],
              [1, at(starts), 'line'],
            ]);
          }),
        ),
      },
    ),
  // Light around whoever is not of this world
  GuoGuan_ShenGuang: () =>
    figure(
      { aura: halo(gold, 130), glint: spark(gold, 12) },
      {
        animation: loop(
          3200,
          go('aura', [
            [0, { s: 0.92, a: 0.5 }],
            [0.5, { s: 1.06, a: 0.8 }],
            [1, { s: 0.92, a: 0.5 }],
          ]),
          twinkle('glint', 7, 120),
        ),
      },
    ),
};
