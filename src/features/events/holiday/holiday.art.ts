/*
 * Draws what the holiday pages show: three makers of presents, the present that leaps out,
 * grounds, titles, plates, medallions and one sound. Shapes are SVG strings joined in painting
 * order, so a later part covers an earlier one. Makers stand with their feet at y 0 and grow
 * towards negative y. `maker` sets a body and a separate arm in motion as `idle` and `make`, and
 * the three exported tables hand everything out by key. Several sizes here repeat those in
 * holiday.scene.ts and have to change together with them.
 */
import {
  at,
  ball,
  circle,
  down,
  type Figures,
  figure,
  flash,
  go,
  halo,
  lantern,
  line,
  loop,
  type Move,
  medallion,
  once,
  type Pictures,
  palettes,
  picture,
  range,
  rect,
  type Sounds,
  scatter,
  spark,
  still,
  sway,
  swell,
  things,
  tint,
  title,
  turn,
  view,
} from '../../../../art/draw';

const { gold } = palettes;
/**
 * These numbers go into the keys of `figures` and `pictures`, so MOON gives `holiday/7` and
 * `happyNewYear/7.jpg`. Changing one renames all that is keyed by it. 7 and 8 are also the keys of
 * the dresses in themes.ts.
 */
const [WINTER, MOON, NATION] = [1, 7, 8];

// Those who make the presents, from their feet up, about 250 high

const snowman = [
  '<ellipse cx="0" cy="2" rx="112" ry="16" fill="#1a2a40" opacity=".25"/>',
  circle(0, -66, 78, ball('#ffffff', '#eef6fc', '#b4cce0'), line(5.6)),
  circle(0, -168, 58, ball('#ffffff', '#f2f8fc', '#bed4e6'), line(5.6)),
  `<path d="M-54 -128 Q0 -102 54 -128 L58 -108 Q0 -80 -58 -108z" fill="${down('#e8604a', '#b8301f')}" ${line(4.6)}/><path d="M28 -112 L52 -54 L28 -50 L12 -100z" fill="${down('#e8604a', '#b8301f')}" ${line(4.6)}/>`,
  circle(-21, -182, 6.5, '#2b1d1a'),
  circle(21, -182, 6.5, '#2b1d1a'),
  `<path d="M-4 -172 L44 -160 L-2 -156z" fill="${down('#ffb04a', '#e87a24')}" ${line(4)}/><path d="M-22 -146 Q0 -132 22 -146" fill="none" ${line(5)}/>`,
  [-76, -52].map((y) => circle(0, y, 7, '#3f6fb5', line(3))).join(''),
  `<path d="M-62 -206 Q0 -224 62 -206 L58 -192 Q0 -210 -58 -192z" fill="#3b2a44" ${line(4.6)}/><path d="M-42 -208 L-36 -268 H36 L42 -208 Q0 -220 -42 -208z" fill="${down('#5b4468', '#3b2a44')}" ${line(5)}/><path d="M-40 -224 Q0 -236 40 -224 L41 -212 Q0 -224 -41 -212z" fill="#d8432f" ${line(3.4)}/>`,
].join('');
/**
 * The same path is stroked twice, 12 wide and then 5 wide in brown, which leaves an edge of 3.5 on
 * either side. It starts at 0 0, the point that `waves` puts at the shoulder.
 */
const twig = `<path d="M0 0 L62 -34 M44 -24 L70 -16 M46 -26 L60 -52" fill="none" ${line(12)}/><path d="M0 0 L62 -34 M44 -24 L70 -16 M46 -26 L60 -52" fill="none" ${line(5, '#8a5a34')}/>`;

/** Round, with a face that differs by its ears and its eyes. */
const animal = (fur: string, ears: string, eyes: string) =>
  [
    '<ellipse cx="0" cy="2" rx="112" ry="16" fill="#1a0d06" opacity=".28"/>',
    `<path d="M-78 0 Q-98 -92 -52 -116 H52 Q98 -92 78 0z" fill="${ball('#ffffff', fur, tint(fur, -0.22))}" ${line(5.6)}/>`,
    ears,
    `<path d="M0 -234 Q92 -234 92 -164 Q92 -100 0 -100 Q-92 -100 -92 -164 Q-92 -234 0 -234z" fill="${ball('#ffffff', '#fffaf2', '#dccdb8')}" ${line(5.6)}/>`,
    eyes,
    '<ellipse cx="-58" cy="-142" rx="14" ry="9" fill="#f58a7a" opacity=".65"/><ellipse cx="58" cy="-142" rx="14" ry="9" fill="#f58a7a" opacity=".65"/>',
    `<path d="M-7 -150 h14 l-7 8z" fill="#d8607a" ${line(3)}/><path d="M-14 -136 q7 9 14 -3 q7 12 14 3" fill="none" ${line(4.6)}/>`,
  ].join('');
/**
 * Leans around its own root at y -214. That root lies below the top of the head at -234, and
 * `animal` paints the head after the ears, so the joint stays covered at either lean.
 */
const ear = (x: number, lean: number) =>
  turn(
    lean,
    `<path d="M${x - 20} -214 Q${x - 28} -322 ${x} -332 Q${x + 28} -322 ${x + 20} -214z" fill="${ball('#ffffff', '#fffaf2', '#dccdb8')}" ${line(5.6)}/><path d="M${x - 8} -226 Q${x - 12} -296 ${x} -306 Q${x + 12} -296 ${x + 8} -226z" fill="#f5a8a0"/>`,
    x,
    -214,
  );
/**
 * The animal moves 34 to the left to make room for the bowl, which comes later in the list and so
 * stands in front of it. The middle of the bowl's rim is x 90, and `pounds` uses that number for
 * the pestle: move both or neither.
 */
const rabbit = [
  at(
    -34,
    0,
    animal(
      '#fffaf2',
      ear(-38, -10) + ear(38, 12),
      `${circle(-34, -168, 9, '#b8304a', line(3))}${circle(34, -168, 9, '#b8304a', line(3))}${circle(-31, -171, 3, '#fff')}${circle(37, -171, 3, '#fff')}`,
    ),
  ),
  `<path d="M34 -74 H146 L132 0 H48z" fill="${down('#c98a4f', '#9a6236', '#6b3f1e')}" ${line(5.6)}/><ellipse cx="90" cy="-74" rx="56" ry="15" fill="${down('#fff6dc', '#f2dcae')}" ${line(5)}/><path d="M40 -46 Q90 -34 140 -46" fill="none" ${line(5, '#f3cb66')}/>`,
].join('');
/**
 * The paw is part of this drawing, so it rises and falls with the wood. Its two strokes, 27 and 17
 * wide, leave an edge of 5 on either side. The foot of the pestle is near y 0, which lets `pounds`
 * place it by the point that strikes.
 */
const pestle = `<path d="M-9 -132 H9 V-30 H-9z" fill="${down('#d99a5c', '#9a6236')}" ${line(4.6)}/><path d="M-21 -34 H21 Q26 0 0 4 Q-26 0 -21 -34z" fill="${down('#d99a5c', '#7d4a24')}" ${line(4.6)}/><path d="M-58 -40 Q-34 -74 -6 -72" fill="none" ${line(27)}/><path d="M-58 -40 Q-34 -74 -6 -72" fill="none" ${line(17, '#fffaf2')}/>`;

/**
 * Only the dark patch is turned, around its own middle; the eye is added outside of `turn` and
 * stays upright. White and pupil come after the patch, or it would hide them.
 */
const patch = (x: number, lean: number) =>
  `${turn(lean, `<ellipse cx="${x}" cy="-166" rx="19" ry="24" fill="#3b302c"/>`, x, -166)}${circle(x, -168, 7, '#ffffff')}${circle(x, -168, 4, '#2b1d1a')}`;
/**
 * Ears go in as the second argument because `animal` paints them behind the head. The lantern
 * follows the whole animal and hangs in front of its belly.
 */
const panda = [
  animal(
    '#4a3f3a',
    [-66, 66].map((x) => circle(x, -222, 28, ball('#6b5f58', '#3b302c'), line(5.6))).join(''),
    patch(-35, 24) + patch(35, -24),
  ),
  at(0, -96, lantern(1.15)),
].join('');
/**
 * Arm and brush are one drawing that begins at the shoulder, 0 0, so one turn swings both. The arm
 * is stroked 34 and then 23 wide, for an edge of 5.5 on either side.
 */
const brush = `<path d="M0 0 Q14 -44 34 -62" fill="none" ${line(34)}/><path d="M0 0 Q14 -44 34 -62" fill="none" ${line(23, '#4a3f3a')}/><path d="M18 -38 L52 -116" ${line(13)}/><path d="M18 -38 L52 -116" ${line(6, '#d99a5c')}/><path d="M46 -112 L60 -106 L66 -142z" fill="#d8432f" ${line(4)}/>`;

/** They look forward to it, and then they work. */
const maker = (body: string, arm: string, idle: readonly Move[], make: readonly Move[]) => () =>
  figure(
    { body, arm, light: halo(gold, 190) },
    {
      idle: loop(2600, ...idle),
      make: loop(500, go('light', [[0, { y: -110, a: 0.8 }]]), ...make),
    },
    0.9,
  );
/**
 * Ends on the angle it began with, so the loop closes without a jump. With -44 and 16 the arm goes
 * from -44 to 16 by the middle of the loop and is back at -44 at its end.
 */
const waves = (x: number, y: number, from: number, to: number): Move =>
  go(
    'arm',
    [
      [0, { r: from }],
      [0.5, { r: to }],
      [1, { r: from }],
    ],
    { x, y },
  );
/**
 * Rises for 0.55 of the loop and falls in the next 0.35, so the blow is faster than the lift. With
 * `high` 58 it climbs to -58, strikes 4 below its rest and settles at 0, where the next round
 * starts.
 */
const pounds = (high: number): Move =>
  go(
    'arm',
    [
      [0, { y: 0 }],
      [0.55, { y: -high }, 'out'],
      [0.9, { y: 4 }, 'in'],
      [1, { y: 0 }],
    ],
    { x: 90, y: -66 },
  );
/**
 * Stretched to 1.04 at the top and pressed to 0.96 on landing. The last step repeats the first,
 * which keeps the loop smooth.
 */
const hops: Move = go('body', [
  [0, { y: 0, sy: 1 }],
  [0.5, { y: -18, sy: 1.04 }, 'out'],
  [0.9, { y: 0, sy: 0.96 }, 'in'],
  [1, { y: 0, sy: 1 }],
]);

/**
 * Things are drawn about 100 wide, so 0.92 fits them into the 92 that `imgGift` has in the scene.
 * A closed one sits 2 lower than an open one.
 */
const presents = (isOpen: boolean, thing: string) => picture(92, 92, () => at(0, isOpen ? 0 : 2, thing, 0.92));
/** As it hangs in the streets. */
const lamp = at(50, 4, lantern(1.5));
/**
 * Both greys belong to gifts that are still closed. The lamp has no colours to pass in, so its
 * closed picture is faded with opacity instead.
 */
const pale = '#a9b6c4';
const paleEdge = '#d8e0e8';

/** What a task stands on: it shines when it is done. */
const plate = (isDone: boolean, ground: string, edge: string) =>
  picture(222, 132, (width, height) =>
    [
      isDone ? rect(2, 2, width - 4, height - 4, 26, '#ffe07a88') : '',
      rect(
        7,
        7,
        width - 14,
        height - 14,
        22,
        isDone ? down(tint(ground, 0.26), ground) : down(ground, tint(ground, -0.18)),
        line(4.6),
      ),
      rect(13, 13, width - 26, height - 26, 17, 'none', line(3, isDone ? '#ffe07a' : edge)),
      circle(47, 69, 41, isDone ? '#fff6d066' : '#1a0d0622'),
    ].join(''),
  );
/**
 * As large as `costBack` in the scene, 230 by 64. The body is 8 less in height but starts at 3,
 * which leaves 5 free below it.
 */
const counter = (ground: string, edge: string) =>
  picture(230, 64, (width, height) =>
    [
      rect(3, 3, width - 6, height - 8, 28, down(tint(ground, 0.14), ground, tint(ground, -0.16)), line(4.4)),
      rect(9, 8, width - 18, height - 18, 23, 'none', line(2.6, edge)),
    ].join(''),
  );

/**
 * The type of `place` is taken from `view` itself, so a place that `view` doesn't accept fails to
 * compile here too.
 */
const ground = (place: Parameters<typeof view>[0], light: 'snow' | 'night' | 'dusk') =>
  view(place, { width: 720, height: 1200, light, horizon: 0.36, tone: 'red' });

/**
 * Each maker gets its moves for `idle` first and those for `make` second; the scene and the tests
 * ask for these two by name. While the rabbit works its body is held still and the pestle goes up
 * 58 instead of 16. The gift in `holiday/presents` is shifted by -50 both ways, so that it grows
 * and turns around its own middle.
 */
export const figures: Figures = {
  [`holiday/${WINTER}`]: maker(
    snowman,
    twig,
    [sway('body', 1.6), waves(66, -88, -6, 12)],
    [hops, waves(66, -88, -44, 16)],
  ),
  [`holiday/${MOON}`]: maker(rabbit, pestle, [sway('body', 0.8), pounds(16)], [still('body'), pounds(58)]),
  [`holiday/${NATION}`]: maker(
    panda,
    brush,
    [sway('body', 1.2), waves(66, -64, -4, 10)],
    [sway('body', 2.4), waves(66, -64, -46, 14)],
  ),
  // What was made leaps out of a light.
  'holiday/presents': () =>
    figure(
      {
        present: at(-50, -50, things.gift('#d8432f', '#ffc53a')),
        glow: halo(gold, 120),
        light: spark(gold, 120),
        bit: spark(gold, 20),
      },
      {
        animation: once(
          1000,
          swell('glow'),
          flash('light'),
          scatter('bit', 14, 190),
          go('present', [
            [0, { s: 0, y: 20, r: -20, a: 1 }],
            [0.35, { s: 1.15, y: -110, r: 10 }, 'out'],
            [0.7, { s: 1, y: -90, r: -4, a: 1 }],
            [1, { s: 0.5, y: -230, r: 0, a: 0 }, 'in'],
          ]),
        ),
      },
    ),
};

/**
 * The endings don't mean the same everywhere: `_1` is a closed present but a finished task, whose
 * unfinished plate is `_2`. For the later holidays just the folder tells them apart:
 * `cn/happyNewYear/7_1.png` is the closed present, `happyNewYear/7_1.png` the finished plate.
 */
export const pictures: Pictures = {
  [`christmasNew/bg_${WINTER}.jpg`]: ground('city', 'snow'),
  'cn/christmasNew/title.png': title(['瑞雪迎宾', 'Snow fair']),
  'christmasNew/cost.png': counter('#2f5f8a', '#bfe0ff'),
  [`christmasNew/${WINTER}.png`]: presents(true, things.gift('#d8432f', '#ffc53a')),
  [`christmasNew/${WINTER}_1.png`]: presents(false, things.gift(pale, paleEdge)),
  [`christmasNew/task${WINTER}_1.png`]: plate(true, '#2f7a5e', '#9fd8c0'),
  [`christmasNew/task${WINTER}_2.png`]: plate(false, '#3a5f86', '#9fc4e0'),
  [`happyNewYear/${MOON}.jpg`]: ground('garden', 'night'),
  [`cn/happyNewYear/title_${MOON}.png`]: title(['花好月圆', 'Full moon']),
  [`happyNewYear/cost_shuzidi_${MOON}_1.png`]: counter('#e8dcf0', '#a89ac8'),
  [`cn/happyNewYear/${MOON}.png`]: presents(true, things.gift('#8a5cc0', '#ffc53a')),
  [`cn/happyNewYear/${MOON}_1.png`]: presents(false, things.gift(pale, paleEdge)),
  [`happyNewYear/${MOON}_1.png`]: plate(true, '#fbe6b8', '#c98a4f'),
  [`happyNewYear/${MOON}_2.png`]: plate(false, '#e8d6b4', '#b08a5c'),
  [`happyNewYear/${NATION}.jpg`]: ground('city', 'dusk'),
  [`cn/happyNewYear/title_${NATION}.png`]: title(['普天同庆', 'Lantern fair']),
  [`happyNewYear/cost_shuzidi_${NATION}_1.png`]: counter('#ffe9c0', '#d8833a'),
  [`cn/happyNewYear/${NATION}.png`]: presents(true, lamp),
  [`cn/happyNewYear/${NATION}_1.png`]: presents(false, `<g opacity=".55">${lamp}</g>`),
  [`happyNewYear/${NATION}_1.png`]: plate(true, '#d8553c', '#ffc98a'),
  [`happyNewYear/${NATION}_2.png`]: plate(false, '#b84a36', '#e8a070'),
  'yunying/sub/5001.png': medallion(things.gift('#d8432f', '#ffc53a'), '#3f7fb5'),
  'yunying/sub/5057.png': medallion(things.bun('#ffd9a0', '#d8432f'), '#553080'),
  'yunying/sub/5058.png': medallion(lamp, '#3f7fb5'),
  'yunying/main/5000.png': medallion(things.snowball('#e8f6ff', '#7fb5d8'), '#3f7fb5'),
  'yunying/main/5050.png': medallion(lamp, '#3f9c7f'),
};

export const sounds: Sounds = {
  'ui/present': [
    0.9,
    (track) => {
      track.noise(0, 0.18, 0.3, 1600, 4200, 0.3);
      // Three notes start 0.07 apart, at 0.05, 0.12 and 0.19. Each bell is doubled by a pluck an
      // octave below, as 880 with 440.
      for (const [i, frequency] of [659, 880, 1319].entries()) {
        track.bell(0.05 + i * 0.07, frequency, 0.24, 0.7);
        track.pluck(0.05 + i * 0.07, frequency / 2, 0.2, 0.5);
      }
      // Five faint bells climb after the chord, from 2093 at 0.3 to 2813 at 0.5.
      for (const i of range(5)) track.bell(0.3 + i * 0.05, 2093 + i * 180, 0.06, 0.3);
    },
    0.6,
  ],
};
