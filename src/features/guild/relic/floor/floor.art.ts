// Below the guild's hall lies a lake, below the lake a forge, and below that another sky. Stones lead through each of them.
import {
  at,
  bamboo,
  carved,
  censer,
  circle,
  dice,
  down,
  drawHero,
  during,
  each,
  type Figures,
  figure,
  flame,
  flash,
  glow,
  go,
  goldDown,
  halo,
  hoop,
  lantern,
  line,
  loop,
  lotus,
  mist,
  once,
  type Pictures,
  palettes,
  picture,
  range,
  rise,
  rock,
  scatter,
  solid,
  spark,
  stall,
  stoneLion,
  things,
  tint,
  torch,
} from '../../../../../art/draw';
import { CELL, FLOOR, stones } from './sizes';

/**
 * The colours floor() takes for one floor. The first of wall paints the roof too, while what
 * stands in besides brings colours of its own.
 */
interface Depth {
  /** From the roof of the cave down to where the stones begin. */
  wall: readonly string[];
  stone: string;
  /** What the stones stand in, from far to near. */
  sea: readonly string[];
  shine: string;
  /**
   * Two digits of opacity are written straight after it, so #d8ffe0 becomes #d8ffe055. It has to
   * stay a hex colour of six digits, or the gradients get no valid colour.
   */
  light: string;
}

/**
 * In the order of the floors: floor 1 takes entry 0. The functions in besides follow the same
 * order, so both lists have to change together.
 */
const depths: readonly Depth[] = [
  {
    wall: ['#0f2a2e', '#1d4c4a', '#3c7d6c'],
    stone: '#a9b59a',
    sea: ['#5fb8a4', '#2f8b88', '#175a66', '#0f3c4c'],
    shine: '#c9fff0',
    light: '#d8ffe0',
  },
  {
    wall: ['#1d0f12', '#43201c', '#7d3a22'],
    stone: '#a58a78',
    sea: ['#ffd25e', '#f58a2c', '#c8431c', '#7c1f16'],
    shine: '#fff0a8',
    light: '#ffcf7a',
  },
  {
    wall: ['#0d0d2c', '#241c56', '#4f3d94'],
    stone: '#a8a4cc',
    sea: ['#8a78d8', '#4a3ca4', '#231e66', '#12103c'],
    shine: '#ffffff',
    light: '#d9ccff',
  },
];

/**
 * Where the sea begins. A stone of row 0 has its middle at 506 and its far edge 44 above that, at
 * 462, which leaves 90 of open water behind it.
 */
const HORIZON = 372;

/** Flat on top, and thick enough to stand on. */
const slab = (x: number, y: number, rx: number, colour: string) => {
  // The top is a circle seen from a slant. The ring of mj_dianji and the seal on the lid are
  // flattened by the same 0.54, so they seem to lie on the stone; change them together.
  const ry = rx * 0.54;
  const thick = rx * 0.3;
  // Down the left edge, along the near half of an ellipse and up the right edge. The straight line
  // that closes it runs through the middle of the top, where the ellipse painted later hides it.
  const side = `M${x - rx} ${y} V${y + thick} A${rx} ${ry} 0 0 0 ${x + rx} ${y + thick} V${y}z`;
  return [
    `<ellipse cx="${x}" cy="${y + thick + 10}" rx="${rx * 1.16}" ry="${ry * 1.12}" fill="#0b1420" opacity=".3"/>`,
    `<path d="${side}" fill="${down(tint(colour, -0.18), tint(colour, -0.52))}" ${line(rx > 40 ? 5 : 3.6)}/>`,
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${down(tint(colour, 0.34), colour)}" ${line(rx > 40 ? 5 : 3.6)}/>`,
  ].join('');
};

const great = ({ x, y }: { x: number; y: number }, colour: string, seed: number) => {
  const next = dice(seed);
  const dark = tint(colour, -0.3);
  const cracks = range(3).map(() => {
    const [a, b] = [x - 60 + next() * 90, y - 22 + next() * 44];
    return `<path d="M${a} ${b} l${10 + next() * 14} ${-6 + next() * 12} l${8 + next() * 10} ${4 - next() * 10}" fill="none" ${line(2.6, dark)}/>`;
  });
  return `${slab(x, y, 81, colour)}<ellipse cx="${x}" cy="${y}" rx="66" ry="34" fill="none" ${line(3, dark)} opacity=".7"/>${cracks.join('')}`;
};

/** Small stones between those that touch, so that everybody sees where the way goes on. */
function steps(colour: string): string {
  return stones
    .flatMap((from, i) =>
      stones.slice(i + 1).flatMap((to) => {
        const far = Math.hypot(to.x - from.x, to.y - from.y);
        // Decides which stones touch. One column and one row apart is 180 and 138, about 227 in
        // all, and gets a step; one column and two rows is about 330 and gets none.
        if (far > 310 || Math.abs(to.x - from.x) > 200) return [];
        // Stones right above each other get three steps. Two rows are 276 apart, so the first lies
        // at 0.32 * 276 = 88, just clear of the upper stone, which ends 68 below its middle.
        const shares = to.x === from.x ? [0.32, 0.5, 0.68] : [0.5];
        return shares.map((share) => ({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share }));
      }),
    )
    .toSorted((a, b) => a.y - b.y)
    .map(({ x, y }) => slab(x, y, 19, tint(colour, -0.08)))
    .join('');
}

/** A row of old columns, and between them arches that lead nowhere any more. */
function ruins(width: number, colour: string, light: string): string {
  const far = tint(colour, -0.34);
  const arch = (x: number, size: number) =>
    at(
      x,
      HORIZON + 10,
      `<path d="M-92 0 V-190 Q-92 -282 0 -292 Q92 -282 92 -190 V0 H60 V-180 Q56 -244 0 -250 Q-56 -244 -60 -180 V0z" fill="${down(tint(far, 0.2), far)}" ${line(5)}/><path d="M-60 0 V-180 Q-56 -244 0 -250 Q56 -244 60 -180 V0z" fill="${down(`${light}55`, `${light}11`)}"/><path d="M-14 -292 h28 v44 h-28z" fill="${tint(far, 0.3)}" ${line(4)}/>`,
      size,
    );
  // Its 0 is at the foot, 24 below the horizon. The sea is painted afterwards from the horizon on,
  // so the foot plate, 18 high, vanishes in it and the column seems to stand in the water.
  const column = (x: number, high: number) =>
    at(
      x,
      HORIZON + 24,
      `<path d="M-24 0 V${-high} H24 V0z" fill="${down(tint(colour, 0.05), tint(colour, -0.4))}" ${line(5)}/><path d="M-9 -8 V${-high + 20} M9 -8 V${-high + 20}" ${line(3, tint(colour, -0.45))}/><path d="M-34 0 h68 v-18 h-68z M-34 ${-high} h68 v-20 h-68z" fill="${tint(colour, 0.1)}" ${line(4.6)}/>`,
    );
  // The places mirror each other about 580, but the heights go 230, 150, 270 against 120, 190,
  // 270, so the row looks broken. A column added here needs a height too, or its path gets NaN.
  return [
    ...[130, 360, 800, 1030].map((x) => arch(x, 0.78)),
    arch(width / 2, 1.08),
    ...[20, 246, 452, 708, 914, 1140].map((x, i) => column(x, [230, 150, 270, 270, 190, 120][i]!)),
  ].join('');
}

/**
 * Drawn from right to left. The remainders stand in for dice: tooth 0 hangs down to 84, tooth 1 to
 * 44 + 93 = 137, tooth 9 to 177. The floors share this outline and differ only in its colour.
 */
const roof = (width: number, colour: string) =>
  `<path d="M0 0 H${width} V46 ${range(24)
    .map((i) => {
      const x = width - i * (width / 24);
      const long = 40 + ((i * 53) % 96);
      return `L${x - 10} ${40 + ((i * 31) % 20)} L${x - 26} ${44 + long} L${x - 40} 52`;
    })
    .join(' ')} L0 46z" fill="${down(tint(colour, -0.4), colour)}" ${line(4.6)}/>`;

const ripples = (width: number, top: number, height: number, colour: string, seed: number) => {
  const next = dice(seed);
  return range(64)
    .map(() => {
      const y = top + next() * height;
      // Longer towards the lower edge, which is nearer: 14 at the top, 34 halfway, up to 54 at the
      // end.
      const long = 14 + ((y - top) / height) * 40;
      return `<path d="M${(next() * width).toFixed(0)} ${y.toFixed(0)} q${long / 2} -7 ${long} 0" fill="none" ${line(3.4, colour)} opacity="${(0.12 + next() * 0.3).toFixed(2)}"/>`;
    })
    .join('');
};

/**
 * The drawing is flipped about its own 0 before at() moves it, so its middle has to be at 0. With
 * x 96 the twin stands at 1160 - 96 = 1064.
 */
const both = (thing: string, x: number, y: number, size = 1) =>
  at(x, y, thing, size) + at(FLOOR.width - x, y, `<g transform="scale(-1 1)">${thing}</g>`, size);

/**
 * Moved so that 0 is at the middle of its foot, taking the drawing as 100 wide. Without that the
 * flip in both() would turn it about its corner, and the pair would stand unevenly.
 */
const crystal = at(-50, -96, things.crystals('#8f78f0', '#ffffff'));

/** What grows, burns or floats beside the stones. */
const besides: readonly (() => string)[] = [
  () =>
    [
      both(rock(2.1, '#7f9484', 4), 96, 640),
      both(bamboo(1.05, 3), 70, 1010),
      both(lotus(1.3), 200, 800),
      both(lotus(1), 172, 1180),
      both(lotus(1.5), 110, 1330),
      both(stoneLion, 196, 470, 0.62),
      at(580, 1330, lotus(1.2)),
    ].join(''),
  () =>
    [
      both(rock(2.6, '#6a4a44', 7), 92, 680),
      both(rock(1.7, '#5a3c3a', 2), 190, 1210),
      both(torch(1.9), 186, 560),
      both(torch(2.1), 100, 1010),
      both(censer, 194, 900, 0.8),
      both(rock(2.4, '#5a3c3a', 9), 80, 1400),
    ].join(''),
  () =>
    [
      both(rock(2, '#6a62a4', 3), 96, 660),
      both(crystal, 190, 580, 1.2),
      both(crystal, 100, 1040, 1.7),
      both(lantern(1.4), 196, 800),
      both(crystal, 180, 1260, 1.1),
      both(lantern(1.7), 84, 1290),
    ].join(''),
];

const floor = (depth: number) =>
  picture(FLOOR.width, FLOOR.height, (width, height) => {
    // Depth counts from 1, the lists from 0. Outside 1 to 3 there is nothing to take apart here,
    // and it throws.
    const { wall, stone, sea, shine, light } = depths[depth - 1]!;
    const next = dice(depth);
    const sparks = range(depth === 3 ? 130 : 40).map(() =>
      circle(
        next() * width,
        HORIZON + next() * (height - HORIZON),
        1 + next() * 2.6,
        shine,
        `opacity="${(0.2 + next() * 0.6).toFixed(2)}"`,
      ),
    );
    // From back to front. The wall reaches 20 below the horizon, so no gap shows above the sea;
    // the sea hides the feet of the ruins; the steps come before the stones, which cover them
    // where they meet. A stone takes its seed before the sorting by y, so its cracks hang on its
    // number and not on its turn in the painting.
    return [
      `<rect width="${width}" height="${HORIZON + 20}" fill="${down(...wall)}"/>`,
      circle(width / 2, HORIZON - 90, 420, glow(`${light}cc`, `${light}44`, `${light}00`)),
      roof(width, wall[0]!),
      ruins(width, stone, light),
      `<rect y="${HORIZON}" width="${width}" height="${height - HORIZON}" fill="${down(...sea)}"/>`,
      `<path d="M${width / 2 - 90} ${HORIZON} H${width / 2 + 90} L${width / 2 + 330} ${height} H${width / 2 - 330}z" fill="${down(`${light}66`, `${light}00`)}"/>`,
      mist(width, HORIZON - 40, 110, light),
      ripples(width, HORIZON + 30, height - HORIZON, shine, depth + 3),
      sparks.join(''),
      steps(stone),
      stones
        .map((spot, i) => [spot.y, great(spot, stone, i + 1)] as const)
        .toSorted((a, b) => a[0] - b[0])
        .map(([, one]) => one)
        .join(''),
      besides[depth - 1]!(),
      `<rect width="${width}" height="${height}" fill="${glow('#00000000', '#00000000', '#0a0a1466')}"/>`,
    ].join('');
  });

// What lies on a stone: its middle is at 0,0

const { width: WIDE, height: HIGH, foot: FOOT } = CELL;
/**
 * Draws in coordinates whose 0,0 is the middle of the stone, at 90,164 of a picture 180 by 220.
 * That leaves a drawing 164 above, 56 below and 90 to each side.
 */
const thing = (draw: () => string) => picture(WIDE, HIGH, () => at(WIDE / 2, FOOT, draw()));
const shade = (rx: number) => `<ellipse rx="${rx}" ry="${rx * 0.42}" fill="#140c14" opacity=".35"/>`;

/** A lid with a seal: lit, or still asleep. */
const lid = (isLit: boolean) =>
  thing(() => {
    const gold = isLit ? '#ffe08a' : '#b9c2bc';
    const body = isLit ? '#5fae8a' : '#7d8a86';
    // The glow comes first and so stays behind the stone. The seal is drawn round, its marks
    // turned by 45 degrees each, and only the group around it flattens it, so all of it lies in
    // one plane.
    return [
      isLit ? `<ellipse cy="-14" rx="88" ry="60" fill="${glow('#fff3b0cc', '#ffd76a55', '#ffd76a00')}"/>` : '',
      `<path d="M-66 -16 V4 A66 35 0 0 0 66 4 V-16z" fill="${down(tint(body, -0.2), tint(body, -0.5))}" ${line(5)}/>`,
      `<ellipse cy="-16" rx="66" ry="35" fill="${down(tint(body, 0.3), body)}" ${line(5)}/>`,
      `<ellipse cy="-16" rx="53" ry="27" fill="none" ${line(4, gold)}/>`,
      `<g transform="translate(0 -16) scale(1 .54)">${range(8)
        .map((i) => `<path d="M0 -38 l7 9 h-14z" transform="rotate(${i * 45})" fill="${gold}"/>`)
        .join('')}${at(-23, -23, solid('yin-yang', 46, gold))}</g>`,
      isLit ? '' : `<path d="M-58 -22 q14 16 30 4 q10 14 26 4" fill="none" ${line(6, '#4f7d52')}/>`,
    ].join('');
  });

/**
 * Each step is 14 narrower, 11 lower and a shade darker than the last, from 88 wide to 46, so they
 * seem to lead down into the hole.
 */
const stairs = thing(() =>
  [
    `<ellipse cy="-6" rx="60" ry="32" fill="${down('#0c1420', '#26405a')}" ${line(5)}/>`,
    range(4)
      .map(
        (i) =>
          `<path d="M${-44 + i * 7} ${-24 + i * 11} h${88 - i * 14} v9 h${-88 + i * 14}z" fill="${tint('#c9bfa4', -0.1 * i)}" ${line(3.6)}/>`,
      )
      .join(''),
    `<path d="M-40 -10 L-64 -150 H64 L40 -10z" fill="${down('#fff6c800', '#fff6c899')}"/>`,
  ].join(''),
);

/** Hovers above its stone. */
const small = (drawing: string, light = '#fff3b0') =>
  picture(110, 110, () => circle(55, 55, 54, glow(`${light}cc`, `${light}00`)) + at(10, 10, drawing, 0.9));

/**
 * Moving the drawing left by 66, half of 100 * 1.32, centres it. The chain is one path drawn
 * twice, broad and then thin, pale and dashed, so the first shows as a rim and between the links.
 */
const chest = (isLocked: boolean) =>
  thing(() =>
    [
      shade(62),
      at(-66, -110, things.chest(isLocked ? '#8a6a4a' : '#d0702c', '#ffd24a'), 1.32),
      isLocked
        ? `<path d="M-56 -84 L56 -22 M-56 -22 L56 -84" ${line(13)}/><path d="M-56 -84 L56 -22 M-56 -22 L56 -84" stroke-dasharray="9 6" ${line(7, '#b8c2cc')}/><rect x="-17" y="-68" width="34" height="30" rx="5" fill="${goldDown}" ${line(4)}/><path d="M-9 -68 v-9 q9 -11 18 0 v9" fill="none" ${line(6, '#dfe6ec')}/>`
        : circle(0, -60, 22, glow('#fff6c8ee', '#ffd76a00')),
    ].join(''),
  );

const gate = (isOpen: boolean) =>
  thing(() => {
    const stone = '#b9ad98';
    return [
      shade(80),
      `<path d="M-74 6 V-92 Q-70 -150 0 -156 Q70 -150 74 -92 V6z" fill="${down(tint(stone, 0.2), stone, tint(stone, -0.3))}" ${line(5)}/>`,
      `<path d="M-48 6 V-84 Q-46 -122 0 -126 Q46 -122 48 -84 V6z" fill="${isOpen ? down('#fffbe0', '#ffd76a', '#f09a3a') : down('#7d4c33', '#43261a')}" ${line(5)}/>`,
      isOpen
        ? `<path d="M-48 6 V-84 L-66 -70 V22z M48 6 V-84 L66 -70 V22z" fill="${down('#8a5a3a', '#54301e')}" ${line(4)}/>`
        : `<path d="M0 -126 V6 M-48 -58 H48 M-48 -14 H48" ${line(5)}/>${range(2)
            .map((i) => circle(i ? 15 : -15, -38, 8, goldDown, line(3)))
            .join('')}<path d="M-34 -74 Q0 -14 34 -74" fill="none" stroke-dasharray="8 5" ${line(7, '#b8c2cc')}/>`,
      `<path d="M-20 -156 h40 v26 h-40z" fill="${goldDown}" ${line(4)}/>`,
    ].join('');
  });

/** A general of stone. */
const statue = (name: string, colour: string, eyes: string) =>
  thing(() =>
    [
      shade(66),
      `<path d="M-56 4 L-46 -22 H46 L56 4z" fill="${down(tint(colour, 0.2), tint(colour, -0.4))}" ${line(5)}/>`,
      circle(0, -90, 84, glow(`${eyes}88`, `${eyes}00`)),
      at(0, -20, carved(colour, drawHero(name, { shadow: false })), 0.5),
    ].join(''),
  );

const weakling = (x: number, colour: string) =>
  at(
    x,
    -6,
    `<path d="M-15 0 L-17 -34 Q0 -48 17 -34 L15 0z" fill="${colour}" ${line(4)}/>${circle(0, -54, 19, '#f2cba6', line(4))}<path d="M-20 -56 Q0 -92 20 -56z" fill="${down('#b9a06a', '#84683c')}" ${line(4)}/><path d="M24 8 V-78" ${line(7)}/><path d="M24 8 V-78" ${line(3.4, '#9a6a44')}/><path d="M24 -78 l-6 -4 l6 -18 l6 18z" fill="#dfe8f0" ${line(3)}/><path d="M-8 -54 h4 M6 -54 h4" ${line(4)}/>`,
  );

/**
 * showCell builds the names map_modules_N from the status of a cell, so the numbers here have to
 * agree with the values in RelicCell.
 */
export const pictures: Pictures = {
  ...each('familyMj/floor_*.jpg', [1, 2, 3], floor),
  'familyMj/map_modules_1.png': lid(false),
  'familyMj/map_modules_3.png': lid(true),
  'familyMj/map_modules_5.png': stairs,
  'familyMj/map_modules_2.png': small(things.bun('#ffe9c8', '#c98a4f')),
  'familyMj/map_modules_7.png': small(things.herb('#5fbf6a', '#fff0a8'), '#b8ffc0'),
  'familyMj/map_modules_14.png': small(things.key('#f0b030', '#fff3b0')),
  'familyMj/map_modules_9.png': thing(() => shade(70) + at(0, 4, stall('jade', 3), 0.78) + at(58, -96, lantern(0.8))),
  'familyMj/map_modules_10.png': statue('吕布', '#b7a99a', '#ff5a3a'),
  'familyMj/map_modules_17.png': statue('甄姬', '#a9c4b4', '#7affc0'),
  'familyMj/map_modules_11.png': chest(false),
  'familyMj/map_modules_16.png': chest(true),
  'familyMj/map_modules_12.png': gate(false),
  'familyMj/map_modules_13.png': gate(true),
  'familyMj/map_modules_15.png': thing(
    () => shade(64) + at(0, 10, weakling(-28, '#8a9a5c') + weakling(26, '#a8754a'), 1.15),
  ),
  'familyMj/icon_bukexingzou.png': picture(
    56,
    56,
    () => `${circle(28, 28, 23, down('#f0705a', '#b8301e'), line(4.6))}<path d="M15 28 H41" ${line(9, '#fff6dc')}/>`,
  ),
};

const shard = (size: number) =>
  `<path d="M${-size} ${size * 0.3} L${-size * 0.3} ${-size * 0.7} L${size} ${-size * 0.2} L${size * 0.4} ${size * 0.7}z" fill="${down('#8fd0ae', '#3f8a68')}" ${line(4)}/>`;
const jade = { core: '#fffbe0', body: '#ffe08a', edge: '#5fae8a' };

/**
 * showCell.ts plays mj_dianji and mj_zhakai by these very names. In the second, the parts have
 * windows of their own inside the 760 of the whole; a longer window needs a longer whole.
 */
export const figures: Figures = {
  /** A finger on a stone. */
  mj_dianji: () =>
    figure(
      { ring: hoop(jade, 70, 9, 0.54) },
      {
        animation: once(
          360,
          go('ring', [
            [0, { s: 0.4, a: 1 }],
            [0.6, { s: 1.1, a: 0.8 }, 'out'],
            [1, { s: 1.25, a: 0 }],
          ]),
        ),
      },
    ),
  /** A lid bursts, and light comes out. */
  mj_zhakai: () =>
    figure(
      { flare: halo(jade, 110), large: shard(20), small: shard(12), glint: spark(jade, 14) },
      {
        animation: once(
          760,
          flash('flare'),
          during(0, 560, scatter('large', 6, 104)),
          during(0, 700, scatter('small', 9, 132)),
          during(80, 760, scatter('glint', 8, 120)),
        ),
      },
    ),
  // Something alive on each of the floors
  'relic/floor_1': () =>
    figure(
      {
        fly: halo({ core: '#f6ffd0', body: '#b8f08a', edge: '#5fae5a' }, 16),
        ring: `<ellipse rx="46" ry="18" fill="none" ${line(3, '#d8fff0')} opacity=".6"/>`,
      },
      { animation: loop(9000, rise('fly', 16, 520, 620)) },
    ),
  'relic/floor_2': () =>
    figure(
      { ember: spark(palettes.fire, 10), glow: flame(palettes.fire, 18) },
      { animation: loop(5200, rise('ember', 26, 540, 900)) },
    ),
  'relic/floor_3': () =>
    figure({ star: spark(palettes.ice, 12) }, { animation: loop(11_000, rise('star', 22, 540, 760)) }),
};
