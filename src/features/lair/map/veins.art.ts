// What is dug for: the better a vein is, the more it shines, and the higher its crystals have grown.
import {
  at,
  breathe,
  circle,
  crate,
  down,
  type Figures,
  figure,
  flag,
  glow,
  go,
  halo,
  house,
  lantern,
  line,
  loop,
  type Move,
  type Pictures,
  palettes,
  petal,
  picture,
  pine,
  range,
  rays,
  rise,
  slant,
  spark,
  spin,
  still,
  tint,
  twinkle,
  wall,
} from '../../../../art/draw';
import { backAt, MAP } from './veins';

/** It stands on 0,0. */
const crystal = (long: number, colour: string) => {
  // Half the breadth at the foot, so that a crystal keeps its shape at every size. With long 50 it
  // is 12: the outline runs from -13.2 to 12 across, and its tip stands at -50, as y grows
  // downward.
  const wide = long * 0.24;
  // The first path is the filled body. The second draws the edges between its faces: they meet at
  // one inner point, 0.6 of the way up, and run from there to the tip and to both shoulders, so
  // its numbers have to follow those of the outline.
  return [
    `<path d="M${-wide} 0 L${-wide * 1.1} ${-long * 0.68} L${-wide * 0.1} ${-long} L${wide} ${-long * 0.72} L${wide * 0.9} 0 Q0 ${wide * 0.5} ${-wide} 0z" fill="${slant('#ffffff', tint(colour, 0.36), colour, tint(colour, -0.34))}" ${line(4)}/>`,
    `<path d="M${-wide * 0.2} ${wide * 0.2} L${-wide * 0.3} ${-long * 0.6} L${-wide * 0.1} ${-long} M${-wide * 0.3} ${-long * 0.6} L${-wide * 1.1} ${-long * 0.68} M${-wide * 0.3} ${-long * 0.6} L${wide} ${-long * 0.72}" fill="none" ${line(2.6, tint(colour, -0.4))} opacity=".7"/>`,
  ].join('');
};
/**
 * The further from the middle, the lower it stands: x of -50 gives 8 - 6 = 2, x of 0 gives -6.
 * Negative degrees lean to the left.
 */
const leaning = (x: number, degrees: number, body: string) =>
  `<g transform="translate(${x} ${Math.abs(x) * 0.16 - 6}) rotate(${degrees})">${body}</g>`;
/**
 * Drawn in the order of the list, so a later crystal covers an earlier one. That is why the lists
 * below end with the tall one in the middle.
 */
const cluster = (colour: string, sizes: readonly (readonly [x: number, long: number, lean: number])[]) =>
  sizes.map(([x, long, lean]) => leaning(x, lean, crystal(long, colour))).join('');

/** Those who dig leave their things there. */
const stones = `<path d="M-78 12 Q-72 -10 -46 -8 Q-30 -22 -6 -8 Q18 -20 38 -8 Q66 -12 76 12 Q0 34 -78 12z" fill="${down('#7f8fa0', '#4a5a70')}" ${line(4)}/>`;
/**
 * The handle and the blade are each drawn twice on the same path. The stroke of 7 lies below the
 * coloured one of 3.4, and 1.8 of it stays visible on either side as an outline.
 */
const tools = `${at(-66, 18, crate, 0.34)}${at(60, -4, lantern(0.56))}<path d="M44 24 L70 -8 M58 -14 Q76 -12 82 4" fill="none" ${line(7)}/><path d="M44 24 L70 -8" ${line(3.4, '#c08a50')}/><path d="M58 -14 Q76 -12 82 4" fill="none" ${line(3.4, '#e8f0f8')}/>`;

const blue = { core: '#ffffff', body: '#8fe0ff', edge: '#2f8fe0' };

/**
 * What sets one vein apart from another; the rest of the figure is shared.
 */
interface Vein {
  colour: string;
  light: (typeof palettes)[keyof typeof palettes] | typeof blue;
  /**
   * Taken from cluster itself, so that both keep the same form: x, height and lean of each
   * crystal.
   */
  crystals: Parameters<typeof cluster>[1];
  /** How far its light reaches. */
  reach: number;
  /** How far below its point it stands: what has grown high needs the room above. */
  foot: number;
  /**
   * Further moves for the same loop. They may use the parts that vein paints, such as 'shard',
   * which no other move here touches.
   */
  more?: readonly Move[];
}
/**
 * The moves name the parts of the first object by their keys. Light, sparks and rock all hang on
 * foot, so they sink together: with a foot of 16 the light is centred at -14, with 50 at 20.
 */
const vein = ({ colour, light, crystals, reach, foot, more = [] }: Vein) =>
  figure(
    {
      light: halo(light, reach),
      mine: at(0, 6, stones) + cluster(colour, crystals) + at(0, 8, tools),
      shard: crystal(34, colour),
      bit: spark(light, 13),
    },
    {
      animation: loop(
        3600,
        breathe('light', { y: foot - 30 }),
        still('mine', { y: foot }),
        ...more,
        twinkle('bit', 4, 52, { y: foot - 44 }),
        rise('bit', 3, 90, 96, { y: foot - 10 }),
      ),
    },
  );

/**
 * A shard that bobs and tilts once in each loop around x, y. Shares 0 and 1 are a whole period
 * apart and give the same pose, so the loop closes without a jerk for whatever late is.
 */
const floating = (x: number, y: number, late: number) =>
  go(
    'shard',
    [0, 0.25, 0.5, 0.75, 1].map((share) => {
      // With late 0 the five keys give 0, 1, 0, -1, 0, so y goes 0, 9, 0, -9, 0. With late 0.4 it
      // starts at about 0.59, a y of 5.3.
      const way = Math.sin((share + late) * 2 * Math.PI);
      return [share, { y: way * 9, r: way * 8 }] as const;
    }),
    { x, y },
  );

/** The pearl of the dragon, with the palace of whoever holds it. */
const palace = () => {
  const light = palettes.gold;
  // The pieces of the pearl are joined in the order of painting: the ball, then wall and houses on
  // it, and the gleams last, over everything.
  return figure(
    {
      light: halo(palettes.fire, 172),
      rays: rays(light, 170, 14),
      pearl: [
        circle(0, -8, 84, glow('#fff6dc', '#ffd98a', '#ff9a5a', '#d8452f'), line(5)),
        at(0, 40, wall(118, 24, '#d8603f')),
        at(0, 20, house({ width: 62, floors: 2, storey: 24, roof: '#e9a92f', wall: '#fff0c0', taper: 16 })),
        at(-42, 28, house({ width: 24, floors: 1, storey: 20, roof: '#c8402f', steps: false })),
        at(42, 28, house({ width: 24, floors: 1, storey: 20, roof: '#c8402f', steps: false })),
        `<path d="M-66 -34 Q-46 -74 -8 -80" fill="none" ${line(9, '#ffffff')} opacity=".85"/><path d="M40 56 Q62 38 70 8" fill="none" ${line(5, '#ffffff')} opacity=".5"/>`,
      ].join(''),
      petal: petal('#ffd45a', 11),
      bit: spark(light, 16),
    },
    {
      animation: loop(
        8000,
        breathe('light', { y: -8 }),
        spin('rays', 1, { y: -8 }),
        still('pearl'),
        ...range(6).map((i) =>
          go(
            'petal',
            range(9).map((n) => {
              // Nine keys make one full turn, and i / 6 sets the six petals 60 degrees apart.
              const angle = ((n / 8 + i / 6) * 360 * Math.PI) / 180;
              // The path is a flat ellipse, and its upper part counts as behind the pearl: for i 0
              // and n 6 the sine is -1, y is -34 and the petal fades to 0.25. The spin ends at 720
              // degrees, two whole turns, so the last key looks like the first.
              return [
                n / 8,
                { x: Math.cos(angle) * 104, y: Math.sin(angle) * 34, r: n * 90, a: Math.sin(angle) > -0.3 ? 1 : 0.25 },
                'line',
              ] as const;
            }),
            { y: 6 },
          ),
        ),
        twinkle('bit', 5, 84, { y: -20 }),
      ),
    },
  );
};

/**
 * Shared by a vein and the seats of the same colour, so that the two match.
 */
const [purple, amber] = ['#b06af0', '#ff9a2c'];

// Behind those who hold a seat

const seat = (colour: string, light: Vein['light']) =>
  figure(
    {
      light: halo(light, 64),
      rock: cluster(colour, [
        [-20, 44, -20],
        [20, 50, 18],
        [0, 66, 0],
      ]),
      bit: spark(light, 10),
    },
    { animation: loop(3000, breathe('light', { y: -26 }), still('rock'), twinkle('bit', 4, 34, { y: -34 })) },
  );

// The land itself

const MIDDLE = { x: MAP.width / 2, y: MAP.height / 2 };
/**
 * Spread evenly over the loop of 20 seconds, they follow each other every 4 seconds.
 */
const BEATS = 5;

/** Light that wanders down his back with every breath, and whatever else stirs around somebody who sleeps. */
const stirring = () => {
  // One light on its way from tail to neck. backAt counts from the corner of the map and the
  // figure from its middle, hence the subtraction of MIDDLE.
  const beat = (late: number) =>
    go(
      'beat',
      range(33).map((i) => {
        // Wraps from the neck back to the tail: with late 0.2, key 26 gives 0.8125 + 0.2, which
        // becomes 0.0125. For the five values of late in use, the keys on both sides of the wrap
        // have alpha 0, so the way back is not seen.
        const share = (i / 32 + late) % 1;
        // Runs from 0.06 to 0.96 of his back and so leaves out both ends.
        const { x, y } = backAt(0.06 + 0.9 * share);
        const isBorn = share < 1 / 64;
        return [
          i / 32,
          { x: x - MIDDLE.x, y: y - MIDDLE.y, a: share > 0.95 || share < 0.05 ? 0 : 0.75 },
          isBorn ? 'jump' : 'line',
        ] as const;
      }),
    );
  // The times have to rise, so late + 0.2 must stay below 1; the last of the four starts at 0.74
  // and ends at 0.94. One puff is gone at 0.2 before the next starts at 0.24.
  const breath = (late: number) =>
    go('breath', [
      [0, { a: 0 }],
      [late, { a: 0, x: 26, y: -24, s: 0.3 }, 'jump'],
      [late + 0.06, { a: 0.8, x: 62, y: -34, s: 0.8 }, 'out'],
      [late + 0.2, { a: 0, x: 150, y: -80, s: 1.7 }, 'line'],
      [1, { a: 0 }],
    ]);
  // A figure of eight, as y swings twice while x swings once. Odd keys are bright and even ones
  // dim, which makes it flicker; the first and the ninth are both even, so the loop closes.
  const fly = (x: number, y: number, late: number) =>
    go(
      'fly',
      range(9).map((i) => {
        const angle = (i / 8 + late) * 2 * Math.PI;
        return [i / 8, { x: Math.cos(angle) * 44, y: Math.sin(2 * angle) * 22, a: i % 2 ? 0.95 : 0.15 }] as const;
      }),
      { x, y },
    );
  // It crosses in 0.55 of the loop, 11 seconds, and then waits out of sight. Even the third,
  // shifted by -108, stops at 712, beyond the map's edge at 680.
  const crane = (i: number) =>
    go(
      'crane',
      [
        [0, { x: -820, y: 0 }, 'line'],
        [0.55, { x: 820, y: -260 }, 'line'],
        [1, { x: 820, y: -260 }],
      ],
      { x: -i * 54, y: -300 + i * 34 },
    );
  return figure(
    {
      beat: circle(0, 0, 46, glow('#f0fff0ee', '#8ffff088', '#5fe0d000')),
      breath: circle(0, 0, 34, glow('#ffffffbb', '#d0f4ff66', '#d0f4ff00')),
      fly: circle(0, 0, 9, glow('#ffffff', '#e8ff8acc', '#b8f06a00')),
      crane: `<path d="M-34 -12 Q-14 -26 0 -4 Q14 -26 34 -12 Q14 -12 4 6 L22 12 L2 12 Q-10 8 -4 2 Q-14 -10 -34 -12z" fill="#ffffff" ${line(2.4)}/><path d="M18 10 L30 12" ${line(3, '#c8402f')}/>`,
    },
    {
      animation: loop(
        20_000,
        ...range(BEATS).map((i) => beat(i / BEATS)),
        ...range(4).map((i) => breath(0.02 + i * 0.24)),
        ...[
          [-480, -520],
          [-300, 560],
          [430, -560],
          [560, 420],
          [-600, 120],
          [600, -60],
          [20, -330],
          [-60, 330],
          [240, 740],
          [-420, 760],
        ].map(([x, y], i) => fly(x, y, i * 0.137)),
        ...range(3).map(crane),
      ),
    },
  );
};

/**
 * Read by index below, one for each of the three houses.
 */
const townRoofs = ['#a8583a', '#3f7f94', '#a8583a'];

export const pictures: Pictures = {
  'dragonlair/town.png': picture(200, 150, () =>
    [
      '<ellipse cx="100" cy="126" rx="92" ry="20" fill="#0d2a38" opacity=".4"/>',
      at(
        100,
        128,
        [
          at(-62, -34, house({ width: 40, floors: 1, storey: 30, roof: townRoofs[0]!, steps: false })),
          at(54, -40, pine(0.5, '#3f9c7a', 3)),
          at(4, -36, house({ width: 52, floors: 2, storey: 24, roof: townRoofs[1]!, steps: false })),
          at(62, -18, house({ width: 36, floors: 1, storey: 28, roof: townRoofs[2]!, steps: false })),
          at(-8, 0, wall(150, 26, '#c9b48c')),
          at(-92, 0, flag('#3f7f94', '', 150), 0.5),
          at(84, -42, lantern(0.5)),
        ].join(''),
        0.78,
      ),
    ].join(''),
  ),
};

/**
 * The keys are the names by which figures are asked for; DragonLairListPanel names three of them,
 * so a new name has to be changed there too. A larger foot makes up for higher crystals: the tips
 * of the three veins come to stand at about -62, -78 and -70.
 */
export const figures: Figures = {
  kuangchang_1: () =>
    vein({
      colour: '#4fb8f0',
      light: blue,
      reach: 104,
      foot: 16,
      crystals: [
        [-30, 50, -24],
        [28, 46, 22],
        [0, 72, 3],
      ],
    }),
  kuangchang_2: () =>
    vein({
      colour: purple,
      light: palettes.dark,
      reach: 126,
      foot: 26,
      crystals: [
        [-50, 46, -36],
        [48, 52, 32],
        [-22, 78, -12],
        [24, 70, 14],
        [2, 98, 2],
      ],
      more: [floating(-62, -44, 0)],
    }),
  // The two shards differ by 0.4 of a loop, so they do not bob in step.
  kuangchang_3: () =>
    vein({
      colour: amber,
      light: palettes.fire,
      reach: 150,
      foot: 50,
      crystals: [
        [-58, 56, -40],
        [56, 60, 38],
        [-32, 92, -18],
        [32, 88, 18],
        [0, 114, 0],
      ],
      more: [floating(-72, -32, 0), floating(72, -40, 0.4)],
    }),
  kuangchang_4: palace,
  // A smaller crystal for a single seat, in the colour and light of a vein above.
  kuangchang_lan: () => seat('#4fb8f0', blue),
  kuangchang_zi: () => seat(purple, palettes.dark),
  kuangchang_hong: () => seat(amber, palettes.fire),
  kuangdao_tx: stirring,
};
