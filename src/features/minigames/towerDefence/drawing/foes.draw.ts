// Those who come up the road, walking to the right, their feet at 0,0. Each kind has a colour and an outline of its own.
import { at, ball, circle, down, drawBust, drawFigure, ink, type Look, line, tint } from '../../../../../art/draw';

/**
 * Sits at the feet and is a fifth as high as it is wide: 62 gives radii of 62 and 12.4. It has to
 * come first in a drawing, so that legs and body cover it.
 */
const shadow = (width: number) => `<ellipse cy="1" rx="${width}" ry="${width / 5}" fill="#000" opacity=".24"/>`;

/**
 * The full look that others are laid over: foot soldiers, riders and the one on the elephant name
 * only what differs. A change here shows in each kind that does not override that field.
 */
const soldier: Look = {
  camp: 4,
  job: 1,
  woman: false,
  skin: '#f2c9a5',
  hair: '#241a1a',
  eyes: '#5a3420',
  main: '#d8a83c',
  trim: '#fff0b8',
  dark: '#7a5a2c',
  cape: '#f0c64e',
  head: 'turban',
  beard: 'none',
  weapon: 'sword',
};

/**
 * Gives one of two walking pictures as SVG text. The sign of step turns every swing round, so both
 * pictures lie equally far from the middle pose.
 */
type Draw = (step: 1 | -1) => string;
/**
 * Strides 22 one way or the other. What is passed as more comes after the figure, so it covers it,
 * and it is scaled along with it; its measures are therefore those of the figure before scaling.
 */
const human =
  (look: Partial<Look>, size: number, more = ''): Draw =>
  (step) =>
    at(0, 0, drawFigure({ ...soldier, ...look }, { mood: 'fierce', stride: 22 * step }) + more, size);

/** Hind legs, then fore legs: those of a pair go against each other. */
const legs = (places: readonly number[], y: number, width: number, colour: string, step: number, hoof = '') =>
  places
    .map((x, i) => {
      // Even places swing against odd ones. With step 1, a leg at -40 in place 0 puts its foot at
      // -56 and its knee at -44.8, while one at -28 in place 1 puts its foot at -12. With step -1
      // the same feet go to -24 and -44.
      const swing = (i % 2 ? 1 : -1) * step * 16;
      const [foot, knee] = [x + swing, x + swing * 0.3];
      const path = `M${x} ${y} Q${knee} ${y / 2} ${foot} -4`;
      // Odd places count as the far side and are darker, so the list has to alternate between near
      // and far legs.
      const far = i % 2 ? tint(colour, -0.22) : colour;
      // The same curve is drawn twice, first 7 wider in the outline colour, then in the leg's own,
      // which leaves a rim of 3.5 on either side. A hoof is a short bar across the foot, and is
      // left out when no colour is given.
      return `<path d="${path}" fill="none" ${line(width + 7)}/><path d="${path}" fill="none" ${line(width, far)}/>${hoof ? `<path d="M${foot - width / 2} -3 h${width + 2}" ${line(6, hoof)}/>` : ''}`;
    })
    .join('');

/**
 * Later parts cover earlier ones: tail and legs go behind the body, the head over it. The tip of
 * the tail moves between -42 and -26; y grows downwards, so -42 is the higher one.
 */
const wolf: Draw = (step) =>
  at(
    0,
    0,
    [
      shadow(62),
      `<path d="M-50 -52 Q-92 -62 -98 ${-34 - 8 * step} Q-78 -34 -50 -36z" fill="${down('#9aa6b8', '#5f6b80')}" ${line(5)}/>`,
      legs([-40, -28, 30, 42], -34, 11, '#7d8aa0', step),
      `<path d="M-56 -44 Q-50 -74 -8 -70 Q34 -76 52 -58 Q58 -32 36 -26 Q-10 -18 -44 -26 Q-60 -30 -56 -44z" fill="${down('#a8b4c6', '#74819a')}" ${line(5)}/>`,
      `<path d="M-30 -70 l8 -12 l8 11 l9 -12 l8 12 l9 -11 l8 13" fill="#5f6b80" ${line(4)}/>`,
      `<path d="M34 -70 L40 -104 L56 -84 L70 -102 L76 -72 Q98 -64 104 -50 Q92 -36 66 -38 Q34 -38 34 -70z" fill="${down('#b4c0d0', '#7d8aa0')}" ${line(5)}/>`,
      `<path d="M104 -50 Q92 -36 68 -38 Q78 -50 104 -50z" fill="#f4f6fa" ${line(3.4)}/><path d="M84 -42 l4 8 l5 -10" fill="#fff" ${line(2.6)}/>`,
      `<path d="M60 -70 L76 -62" ${line(5)}/>${circle(68, -60, 5, '#ffce3a', line(2.6))}${circle(103, -53, 4.6, ink)}`,
    ].join(''),
    0.62,
  );

/**
 * The arms get the opposite step, so with step 1 the first leg swings to the left and the first
 * arm to the right. Both copies of the tail's path must stay alike, as the wide one is the outline
 * of the narrow one.
 */
const monkey: Draw = (step) =>
  at(
    0,
    0,
    [
      shadow(40),
      `<path d="M-26 -26 Q-66 -20 -58 ${-62 - 6 * step} Q-52 -80 -40 -70" fill="none" ${line(14)}/><path d="M-26 -26 Q-66 -20 -58 ${-62 - 6 * step} Q-52 -80 -40 -70" fill="none" ${line(7, '#a8622e')}/>`,
      legs([-14, 2], -24, 13, '#a8622e', step),
      legs([20, 30], -40, 11, '#b8723a', -step),
      `<path d="M-28 -34 Q-26 -66 8 -64 Q36 -60 34 -36 Q28 -16 0 -16 Q-26 -16 -28 -34z" fill="${down('#c98346', '#9a5626')}" ${line(5)}/>`,
      circle(4, -82, 10, '#f2c49a', line(4)),
      circle(26, -84, 31, ball('#dc9a5c', '#b8703a', '#8a4c20'), line(5)),
      `<path d="M16 -92 Q20 -108 36 -100 Q54 -106 54 -86 Q58 -66 36 -62 Q16 -64 16 -92z" fill="#f6d3ac" ${line(3.6)}/>`,
      `<path d="M22 -96 L34 -90 M54 -95 L43 -90" ${line(4.4)}/>${circle(30, -85, 4, ink)}${circle(46, -85, 4, ink)}`,
      `<path d="M26 -72 Q38 -62 50 -72 Q38 -74 26 -72z" fill="#fff" ${line(3)}/>`,
      `<path d="M10 -106 Q26 -118 44 -108" fill="none" ${line(10)}/><path d="M10 -106 Q26 -118 44 -108" fill="none" ${line(5, '#e03a2c')}/>`,
    ].join(''),
    0.52,
  );

interface Steed {
  coat: string;
  mane: string;
  /** Cloth or armour on its back. */
  cover: string;
  /**
   * Laid over the soldier, so only the differences are needed.
   */
  rider: Partial<Look>;
  lance?: boolean;
}
/**
 * The order puts the rider together: the bust comes after the cloth and so sits on it, then the
 * leg hangs over both, and the lance passes in front of everything. The bust is scaled twice, by
 * 0.62 and then by size: at 0.56 it ends up at about 0.35.
 */
const horse =
  ({ coat, mane, cover, rider, lance }: Steed, size: number): Draw =>
  (step) =>
    at(
      0,
      0,
      [
        shadow(74),
        `<path d="M-62 -76 Q-98 -70 -96 ${-30 - 10 * step} Q-80 -44 -60 -56z" fill="${mane}" ${line(5)}/>`,
        legs([-46, -32, 34, 48], -44, 13, coat, step, '#3a2a24'),
        `<path d="M-66 -66 Q-62 -92 -20 -88 Q30 -86 52 -84 Q62 -60 50 -46 Q0 -30 -48 -42 Q-66 -48 -66 -66z" fill="${down(tint(coat, 0.2), coat, tint(coat, -0.2))}" ${line(5)}/>`,
        `<path d="M28 -78 Q44 -128 74 -134 L86 -140 L88 -126 Q112 -110 118 -94 Q110 -82 96 -88 Q78 -96 74 -92 Q72 -66 52 -54z" fill="${down(tint(coat, 0.25), coat)}" ${line(5)}/>`,
        `<path d="M26 -80 Q36 -130 76 -140 Q60 -122 52 -84z" fill="${mane}" ${line(4)}/>${circle(90, -112, 4.6, ink)}${circle(112, -94, 2.6, ink)}`,
        `<path d="M-46 -90 Q-10 -96 24 -88 L28 -44 Q-10 -36 -44 -44z" fill="${down(tint(cover, 0.2), cover, tint(cover, -0.3))}" ${line(4.6)}/><path d="M-42 -52 Q-10 -44 26 -52" fill="none" ${line(4, '#f3cb66')}/>`,
        at(-10, -112, drawBust({ ...soldier, ...rider }, 'fierce'), 0.62),
        `<path d="M-14 -84 Q10 -76 14 -50" fill="none" ${line(18)}/><path d="M-14 -84 Q10 -76 14 -50" fill="none" ${line(10, tint(cover, -0.35))}/>`,
        lance
          ? `<path d="M-70 -64 L120 -72" ${line(11)}/><path d="M-70 -64 L120 -72" ${line(5, '#a8773f')}/><path d="M116 -84 L156 -73 L117 -60z" fill="#eef3f8" ${line(4)}/><path d="M104 -70 q-8 16 4 24 q8 -8 6 -24z" fill="#e03a2c" ${line(3.4)}/>`
          : '',
      ].join(''),
      size,
    );

/**
 * Its legs take 0.7 of the step, so a foot swings 11.2 instead of 16, which suits their width of
 * 30. The trunk's tip moves by 5 either way. Castle and rider come before trunk, ear and eye, so
 * the head stays in front of them.
 */
const elephant: Draw = (step) =>
  at(
    0,
    0,
    [
      shadow(104),
      legs([-62, -38, 34, 58], -58, 30, '#8a93a6', step * 0.7, '#f0e6d0'),
      `<path d="M-92 -80 Q-98 -150 -24 -154 Q60 -158 82 -116 Q90 -66 60 -52 Q0 -36 -62 -48 Q-92 -54 -92 -80z" fill="${down('#b4bccb', '#8a93a6', '#6b7488')}" ${line(6)}/>`,
      `<path d="M-94 -96 q-16 20 -8 42" fill="none" ${line(9)}/>`,
      `<path d="M-66 -152 Q-10 -166 42 -152 L50 -84 Q-8 -70 -66 -84z" fill="${down('#e0503a', '#a82a24')}" ${line(5)}/><path d="M-62 -94 Q-8 -80 48 -94" fill="none" ${line(6, '#f3cb66')}/>${circle(-8, -120, 15, '#f3cb66', line(4))}`,
      `<path d="M-50 -158 L-56 -206 H40 L34 -158z" fill="${down('#b57b45', '#7d4a24')}" ${line(5)}/><path d="M-54 -190 H38 M-30 -204 V-160 M-8 -204 V-160 M14 -204 V-160" ${line(3.4)}/>`,
      at(
        -8,
        -214,
        drawBust({ ...soldier, main: '#8e2f4a', head: 'feathers', beard: 'full', skin: '#c98a5c' }, 'fierce', 'low'),
        0.44,
      ),
      `<path d="M60 -150 Q122 -160 128 -104 Q130 -76 136 ${-44 - 5 * step} Q140 -26 156 -34 Q160 -12 138 -10 Q116 -14 112 -48 Q108 -74 96 -76 Q62 -78 54 -108 Q52 -136 60 -150z" fill="${down('#c0c8d6', '#8a93a6')}" ${line(6)}/>`,
      `<path d="M100 -82 Q128 -62 154 -78 Q140 -54 108 -62z" fill="#fffaf0" ${line(4)}/>`,
      `<path d="M58 -148 Q14 -150 22 -96 Q34 -70 62 -92 Q74 -120 58 -148z" fill="${down('#a8b0c0', '#7d8699')}" ${line(5)}/>`,
      `<path d="M92 -128 L110 -120" ${line(5)}/>${circle(102, -114, 5.6, ink)}`,
    ].join(''),
    0.46,
  );

/**
 * A tall shield, placed in the figure's measures before scaling: at a size of 0.37, 44 and -66
 * become about 16 and -24 from the feet. It goes in as the extra part of a human, and so lies in
 * front of the body.
 */
const tower = at(
  44,
  -66,
  `<path d="M-30 -56 Q0 -70 30 -56 V50 Q0 66 -30 50z" fill="${down('#c0623a', '#7a2f1e')}" ${line(6)}/><path d="M-22 -46 Q0 -56 22 -46 V42 Q0 54 -22 42z" fill="none" ${line(4, '#f3cb66')}/><path d="M-12 -16 L0 -30 L12 -16 L0 24z" fill="#f3cb66" ${line(3.4)}/>`,
);
/**
 * A round shield used in the same way. Its rings go from the largest to the smallest, because the
 * filled outer disc would hide the others if it came later.
 */
const rattan = at(
  44,
  -74,
  `${circle(0, 0, 36, ball('#e8cf7a', '#b8983c', '#7d6424'), line(6))}${circle(0, 0, 24, 'none', line(4, '#7d6424'))}${circle(0, 0, 11, '#7d6424', line(3.4))}`,
);

/** By the number of their kind, each in two steps. */
export const foeDrawings: readonly (readonly [width: number, height: number, draw: Draw])[] = [
  [120, 110, human({}, 0.34)],
  [
    140,
    130,
    human(
      { head: 'helmet', weapon: 'spear', main: '#4a78b8', dark: '#28426e', cape: '#7ca8e0', trim: '#e6eef6' },
      0.35,
    ),
  ],
  [140, 76, wolf],
  [
    130,
    138,
    human({ head: 'helmet', weapon: 'sword', main: '#8a4a34', dark: '#4f2a20', cape: '#c0623a' }, 0.37, tower),
  ],
  [80, 74, monkey],
  [
    170,
    160,
    human(
      {
        head: 'band',
        beard: 'full',
        weapon: 'hammer',
        skin: '#d87a5a',
        main: '#6b3a2c',
        dark: '#3a1f1a',
        cape: '#e03a2c',
        hair: '#a82a1c',
      },
      0.5,
    ),
  ],
  [
    150,
    156,
    horse(
      {
        coat: '#b8743c',
        mane: '#4a2a1a',
        cover: '#3f9c7f',
        rider: { head: 'feathers', main: '#3f9c7f', dark: '#1f6652' },
      },
      0.56,
    ),
  ],
  [
    130,
    120,
    human(
      {
        head: 'hood',
        weapon: 'daggers',
        main: '#a8a03c',
        dark: '#5f5a24',
        cape: '#c8c05a',
        trim: '#e8dc8a',
        skin: '#c98a5c',
      },
      0.36,
      rattan,
    ),
  ],
  [
    130,
    120,
    human(
      {
        head: 'horns',
        weapon: 'glaive',
        main: '#7a3f9a',
        dark: '#4a2460',
        cape: '#b06ad0',
        skin: '#b8744c',
        beard: 'full',
        hair: '#e0702c',
      },
      0.36,
    ),
  ],
  [166, 152, elephant],
  [
    230,
    166,
    horse(
      {
        coat: '#4a4e5c',
        mane: '#c8302a',
        cover: '#2a2d38',
        rider: { head: 'winged', main: '#3a3e4c', dark: '#1c1e28', trim: '#e03a2c', cape: '#e03a2c', beard: 'full' },
        lance: true,
      },
      0.62,
    ),
  ],
];

/** From the feet to the lower edge of the picture. */
export const BELOW = 10;
