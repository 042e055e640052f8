// Rockets, and what they become in the sky. They are gold; `inLight` gives them other colours.
import {
  down,
  type Figures,
  figure,
  go,
  halo,
  loop,
  type Move,
  once,
  palettes,
  petal,
  range,
  rise,
  rocketOf,
  type Sounds,
  spark,
} from '../../../art/draw';

const { gold, fire } = palettes;
const LIFE = 1900;

/** The way that everything takes which is thrown out: fast at first, and then it sinks. */
const thrown = (part: string, angle: number, far: number, sinks: number, from = 0): Move => {
  const turned = (angle * Math.PI) / 180;
  const [x, y] = [Math.sin(turned) * far, -Math.cos(turned) * far];
  return go(
    part,
    [
      [0, { x: 0, y: 0, s: 0.2, a: 0 }],
      [from, { x: x * 0.04, y: y * 0.04, s: 0.4, a: 1 }, 'jump'],
      [from + 0.3, { x: x * 0.86, y: y * 0.86, s: 1, a: 1 }, 'out'],
      [0.72, { x, y: y + sinks * 0.4, s: 0.8, a: 0.9 }],
      [1, { x: x * 1.02, y: y + sinks, s: 0.15, a: 0 }],
    ],
    { r: angle },
  );
};
const shell = (part: string, count: number, far: number, sinks = 50, turn = 0) =>
  range(count).map((i) => thrown(part, turn + (i * 360) / count, far * (i % 2 ? 0.93 : 1), sinks));

/** The light of the blow itself. */
const blow = (part: string) =>
  go(part, [
    [0, { s: 0.2, a: 1 }],
    [0.1, { s: 1.5, a: 1 }, 'out'],
    [0.42, { s: 1.9, a: 0 }],
    [1, { a: 0 }],
  ]);
/** Embers that flare up once more where the others have gone out. */
const crackle = (part: string, count: number, far: number) =>
  range(count).map((i) => {
    const turned = i * 2.4;
    const reach = far * (0.55 + ((i * 29) % 45) / 100);
    const at = 0.52 + ((i * 17) % 30) / 100;
    return go(
      part,
      [
        [0, { s: 0, a: 1 }],
        [at, { s: 0 }],
        [at + 0.06, { s: 1, r: 30 }, 'out'],
        [at + 0.14, { s: 0, r: 70 }],
      ],
      { x: Math.sin(turned) * reach, y: 20 - Math.cos(turned) * reach },
    );
  });

/** A streak that is brightest at its head. */
const streak = (long: number) =>
  [
    `<path d="M0 ${-long * 0.3} Q${long * 0.24} ${-long * 0.1} 0 ${long} Q${-long * 0.24} ${-long * 0.1} 0 ${-long * 0.3}z" fill="${down(gold.body, gold.edge, `${gold.edge}00`)}"/>`,
    `<path d="M0 ${-long * 0.24} Q${long * 0.13} ${-long * 0.1} 0 ${long * 0.6} Q${-long * 0.16} ${-long * 0.1} 0 ${-long * 0.24}z" fill="${down(gold.core, gold.body)}"/>`,
  ].join('');
const parts = {
  flash: halo(gold, 150),
  long: streak(84),
  short: streak(56),
  bead: halo(gold, 24),
  star: spark(gold, 34),
};

export const figures: Figures = {
  'fireworks/rocket': () =>
    figure(
      {
        tail: `<path d="M-9 22 Q0 150 0 190 Q0 150 9 22z" fill="${down(`${gold.core}ff`, `${gold.body}cc`, `${gold.edge}00`)}"/>`,
        glow: halo(gold, 62),
        rocket: rocketOf('#d8432f', '#ffc53a'),
        bit: spark(fire, 13),
      },
      {
        animation: loop(
          420,
          go('tail', [
            [0, { sx: 1, sy: 1 }],
            [0.5, { sx: 1.4, sy: 0.86 }],
            [1, { sx: 1, sy: 1 }],
          ]),
          go('glow', [[0, { y: 40, s: 1, a: 0.8 }]]),
          rise('bit', 7, 22, -210, { y: 40 }),
          go('rocket', [
            [0, { r: -2 }],
            [0.5, { r: 2 }],
            [1, { r: -2 }],
          ]),
        ),
      },
    ),
  'fireworks/peony': () =>
    figure(parts, {
      animation: once(
        LIFE,
        blow('flash'),
        ...shell('long', 26, 250),
        ...shell('short', 18, 170, 46, 9),
        ...shell('star', 9, 92, 40, 20),
        ...crackle('star', 12, 250),
      ),
    }),
  'fireworks/willow': () =>
    figure(parts, {
      animation: once(
        LIFE * 1.2,
        blow('flash'),
        ...range(18).flatMap((i) =>
          range(4).map((n) => thrown(n ? 'bead' : 'short', i * 20, 232 * (1 - n * 0.13), 190 - n * 30, n * 0.03)),
        ),
      ),
    }),
  'fireworks/ring': () =>
    figure(
      { ...parts, leaf: petal('#ffd45a', 26) },
      {
        animation: once(
          LIFE,
          blow('flash'),
          ...shell('star', 22, 245, 40),
          ...shell('leaf', 10, 120, 60, 18),
          ...crackle('bead', 14, 190),
        ),
      },
    ),
};

export const sounds: Sounds = {
  // It whistles on its way up.
  'ui/rocket': [
    0.95,
    (track) => {
      track.noise(0, 0.95, 0.4, 700, 4600, 0.12);
      track.sing(0.05, 0.85, {
        pitch: (t) => 820 + 980 * t + 30 * Math.sin(t * 70),
        harmonics: [1, 0.2, 0.08],
        swell: (_, share) => 0.12 * Math.min(1, share * 8) * (1 - share) ** 0.6,
        air: 0.4,
      });
    },
    0.4,
  ],
  // A blow far away, and sparks that crackle.
  'ui/fireworks': [
    1.9,
    (track) => {
      track.drum(0, 52, 0.95, 0.75);
      track.drum(0.012, 96, 0.5, 0.3);
      track.noise(0, 0.5, 0.6, 1400, 160, 0.01);
      track.noise(0.05, 1.2, 0.16, 5200, 2400, 0.1);
      for (let i = 0; i < 26; i++) {
        const at = 0.34 + i * 0.048 + ((i * 37) % 11) * 0.004;
        track.noise(at, 0.022, 0.42 * (1 - i / 34), 5200, 2600, 0.01);
      }
    },
    0.75,
  ],
};
