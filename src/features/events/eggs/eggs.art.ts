/*
 * Draws what the egg page shows and makes its two sounds. Egg, pot and cracks share one frame of
 * 116 by 142, so the page can swap one for another and lay the cracks on top without moving
 * anything. The two broken halves come from one function in different colours, and so do the two
 * showers of pieces. The tables at the end are keyed by file name, and those names must match what
 * the page asks for.
 */
import {
  at,
  ball,
  circle,
  down,
  eventView,
  type Figures,
  figure,
  flash,
  glow,
  go,
  goldDown,
  halo,
  inside,
  line,
  medallion,
  once,
  type Pictures,
  palettes,
  picture,
  range,
  type Sounds,
  scatter,
  spark,
  swell,
  things,
  tint,
  title,
} from '../../../../art/draw';

/**
 * It spans 6 to 110 across and 6 to 138 down, which leaves room in the frame for its stroke. It
 * serves both as the body and as the shape that cuts off the decoration.
 */
const EGG = 'M58 6 Q106 22 110 82 Q108 136 58 138 Q8 136 6 82 Q10 22 58 6z';
const POT = 'M34 22 H82 V40 Q112 56 110 92 Q104 136 58 138 Q12 136 6 92 Q4 56 34 40z';

/** Gold, with a band of vermilion on which clouds drift. */
const egg = () => {
  const curl = (x: number) =>
    `<path d="M${x} 92 q0 -13 12 -13 q11 1 10 11 q-2 7 -9 5 q-5 -3 -2 -7" fill="none" ${line(4, '#ffe08a')}/>`;
  // The band is drawn from 0 to 116, wider than the egg, and `inside` trims it to the outline, so
  // its ends follow the curve of the shell.
  return [
    `<path d="${EGG}" fill="${ball('#fff9d0', '#ffd24a', '#c47a16')}" ${line(5)}/>`,
    inside(
      `<path d="${EGG}"/>`,
      [
        `<path d="M0 66 Q58 84 116 66 V104 Q58 124 0 104z" fill="${down('#e8604a', '#b8301f')}" ${line(3.4)}/>`,
        `<path d="M0 71 Q58 89 116 71 M0 99 Q58 119 116 99" fill="none" ${line(3, '#ffd45a')}/>`,
        [10, 46, 82].map(curl).join(''),
        circle(58, 38, 9, '#d8432f', line(3)),
        circle(58, 38, 3.6, '#ffe08a'),
        `<ellipse cx="34" cy="42" rx="11" ry="20" fill="#fff" opacity=".7" transform="rotate(24 34 42)"/>`,
      ].join(''),
    ),
  ].join('');
};

/**
 * The lid stands outside of the clipped part because it is wider than the neck, 26 to 90 against
 * 34 to 82, and would lose its rim there.
 */
const pot = () =>
  [
    `<path d="${POT}" fill="${ball('#ffe6c4', '#c9824a', '#7c4322')}" ${line(5)}/>`,
    inside(
      `<path d="${POT}"/>`,
      [
        `<path d="M0 62 Q58 76 116 62 V78 Q58 92 0 78z" fill="#3f7fb5" ${line(3)}/>`,
        `<ellipse cx="32" cy="74" rx="8" ry="20" fill="#fff" opacity=".45" transform="rotate(12 32 74)"/>`,
      ].join(''),
    ),
    `<path d="M26 12 H90 L86 30 H30z" fill="${down('#e8604a', '#b8301f')}" ${line(4.6)}/>`,
    at(34, 82, things.coins('#ffc53a', '#ffd76c'), 0.48),
  ].join('');

const CRACKS = 'M60 8 L50 30 L66 46 L46 64 L60 84 L50 104 M66 46 L88 54 L96 76 M46 64 L24 60 L16 76 M60 84 L82 98';
/**
 * The same lines twice: a wide pale stroke below and a thin dark one above, so that the cracks
 * seem to be lit from within.
 */
const cracks = () =>
  [
    `<path d="${CRACKS}" fill="none" ${line(8, '#fff6c0')} opacity=".8"/>`,
    `<path d="${CRACKS}" fill="none" ${line(4.6)}/>`,
  ].join('');

/** The lower half, with light in it. */
const half = (light: string, body: string, dark: string) => () => {
  // Shared by the shell and the light in it, so both have the same jagged rim. They differ in how
  // deep they go below it, to 86 and to 56.
  const edge = 'M6 40 L24 22 L40 40 L60 18 L78 42 L98 22 L122 40';
  return [
    `<path d="${edge} Q122 84 64 86 Q6 84 6 40z" fill="${ball(light, body, dark)}" ${line(5)}/>`,
    `<path d="${edge} Q100 56 64 56 Q28 56 6 40z" fill="${down('#fffbe0', '#ffe08a')}" ${line(3.4)}/>`,
    `<path d="M20 64 Q64 80 108 64" fill="none" ${line(3, tint(body, 0.4))} opacity=".7"/>`,
  ].join('');
};

const cushion = () =>
  [
    '<ellipse cx="75" cy="54" rx="72" ry="15" fill="#1a0d06" opacity=".3"/>',
    `<path d="M10 26 Q75 4 140 26 Q150 50 132 58 Q75 70 18 58 Q0 50 10 26z" fill="${down('#f0705a', '#c8402f', '#8e2418')}" ${line(4.6)}/>`,
    `<ellipse cx="75" cy="28" rx="56" ry="12" fill="${glow('#8e2418', '#c8402f')}"/>`,
    `<path d="M16 44 Q75 62 134 44" fill="none" ${line(4, '#ffd45a')}/>`,
    [12, 138].map((x) => circle(x, 40, 7, goldDown, line(3))).join(''),
  ].join('');

/** Pieces that fly off, turning as they go. */
const bits = (colour: string) => {
  // Drawn around the origin, so that it spins about its own middle.
  const piece = `<path d="M-15 9 L-6 -13 L13 -7 L9 12z" fill="${down(tint(colour, 0.5), colour)}" ${line(4)}/>`;
  return figure(
    { piece, glow: halo(palettes.gold, 96), light: spark(palettes.gold, 92), bit: spark(palettes.gold, 17) },
    {
      animation: once(
        900,
        swell('glow'),
        flash('light'),
        scatter('bit', 9, 124),
        ...range(11).map((i) => {
          // Eleven directions spread evenly around the circle, with 0 pointing up; the 0.2 tilts
          // the whole ring a little.
          const angle = (i * 2 * Math.PI) / 11 + 0.2;
          // Uneven but the same each time: the first four pieces fly 74, 111, 96 and 81 far, and
          // none reaches beyond 125.
          const far = 74 + ((i * 37) % 52);
          // Out and up during the first 0.4 of the time, then down to 130 while fading. Odd and
          // even pieces turn in opposite directions.
          return go('piece', [
            [0, { x: 0, y: 10, s: 0.6, r: 0, a: 1 }],
            [0.4, { x: Math.sin(angle) * far, y: -Math.cos(angle) * far - 26, s: 1, r: 140 * (i % 2 ? 1 : -1) }, 'out'],
            [1, { x: Math.sin(angle) * far * 1.5, y: 130, s: 0.7, r: 320 * (i % 2 ? 1 : -1), a: 0 }, 'in'],
          ]);
        }),
      ),
    },
  );
};

/**
 * Only the colour differs. The names are those that eggViews keeps as `bits` for eggs and for
 * pots.
 */
export const figures: Figures = {
  'quanmin/eggshells': () => bits('#ffc53a'),
  'quanmin/sherds': () => bits('#b5713f'),
};

export const pictures: Pictures = {
  'quanmin/eggs.jpg': eventView('market', { hero: '孙尚香', light: 'dawn', tone: 'red' }),
  'cn/quanmin/eggs.png': title(['欢乐砸金蛋', 'Golden eggs']),
  'quanmin/egg.png': picture(116, 142, egg),
  'quanmin/cracks.png': picture(116, 142, cracks),
  'quanmin/shell.png': picture(128, 88, half('#fff9d0', '#ffd24a', '#c47a16')),
  'quanmin/cushion.png': picture(150, 70, cushion),
  'cn/kingwarAct/image_guanzi.png': picture(116, 142, pot),
  'cn/kingwarAct/image_suipian.png': picture(128, 88, half('#ffe6c4', '#c9824a', '#7c4322')),
  'yunying/sub/169.png': medallion(at(4, 2, egg(), 0.8), '#3f9c7f'),
};

export const sounds: Sounds = {
  'ui/eggCrack': [
    0.4,
    (track) => {
      track.drum(0, 190, 0.6, 0.12);
      track.noise(0, 0.07, 0.7, 3400, 900, 0.01);
      // Four small crackles after the blow, each weaker than the last: 0.4, 0.33, 0.26 and 0.19.
      for (const [i, at] of [0.07, 0.12, 0.2, 0.26].entries()) track.noise(at, 0.03, 0.4 - i * 0.07, 4800, 2200, 0.01);
    },
    0.7,
  ],
  'ui/eggOpen': [
    1.1,
    (track) => {
      track.noise(0, 0.16, 0.6, 3800, 1100, 0.01);
      track.noise(0.05, 0.1, 0.4, 5200, 2600, 0.01);
      // A rising G major chord, each note 0.055 after the one before, with a pluck an octave below
      // every bell.
      for (const [i, frequency] of [784, 988, 1175, 1568].entries()) {
        track.bell(0.06 + i * 0.055, frequency, 0.2, 0.8);
        track.pluck(0.06 + i * 0.055, frequency / 2, 0.16, 0.6);
      }
    },
    0.65,
  ],
};
