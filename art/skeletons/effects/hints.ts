// What points at something, or hangs over a head for as long as it holds.
import { across, down, ink, line } from '../../svg';
import type { Rig } from '../rig';
import { type Action, around, effect, halo, hoop, type Palette, type Piece, palettes, star } from './kit';
import { circle } from './light';
import { figure, go, loop } from './moves';

/** Points at its origin; "animation2" draws a line instead of tapping. */
export function hand(): Rig {
  const skin = '#ffe3c8';
  // Shifted and tilted so that the fingertip lies near the origin. Keys with x 0 and y 0 therefore
  // mean a touch, and scaling presses towards the point shown.
  const finger = `<g transform="translate(8 6) rotate(-28)"><path d="M-10 2 q10 -12 20 0 v52 q10 -8 18 0 q10 -4 16 4 q10 -2 12 10 v34 q-2 30 -34 30 q-28 0 -38 -22 l-22 -32 q-2 -12 10 -12 l18 12z" fill="${down('#fff6ea', skin)}" ${line(6)}/><path d="M28 58 v22 M44 62 v20" fill="none" ${line(4.5, '#c98d6c')}/><path d="M-16 128 h64 l4 30 h-72z" fill="${across('#e0573c', '#b3382c')}" ${line(6)}/><path d="M-18 128 h68" ${line(8, '#e9b949')}/></g>`;
  // A ring that springs up at `at` and is gone 460 later. The finger is down at 320, so rings from
  // 340 and 480 look like its echo, and the second ends at 940, before the loop of 1000 does.
  const ring = (at: number): Piece => ({
    part: 'ring',
    way: [
      [0, { s: 0.2, a: 0 }],
      [at, { s: 0.25, a: 1 }, 'jump'],
      [at + 460, { s: 1.2, a: 0 }, 'out'],
    ],
  });
  // The drawn line runs from -50, -50 to 50, 50, through the origin. The hand is invisible at its
  // first and last key, so its return to the start is not seen.
  return effect(
    { ring: hoop(palettes.gold, 44, 9), hand: finger },
    {
      animation: {
        ms: 1000,
        loop: true,
        pieces: [
          ring(340),
          ring(480),
          {
            part: 'hand',
            way: [
              [0, { x: 14, y: 18, r: 4 }],
              [320, { x: 0, y: 0, s: 0.94, r: 0 }, 'in'],
              [420, { x: 0, y: 0, s: 0.92 }],
              [760, { x: 14, y: 18, s: 1, r: 4 }, 'out'],
            ],
          },
        ],
      },
      animation2: {
        ms: 1700,
        loop: true,
        pieces: [
          {
            part: 'hand',
            way: [
              [0, { x: -50, y: -50, a: 0 }],
              [160, { a: 1, s: 0.94 }],
              [1200, { x: 50, y: 50, s: 0.94, a: 1 }],
              [1500, { a: 0, s: 1 }],
              [1700, { x: 50, y: 50, a: 0 }],
            ],
          },
        ],
      },
    },
    1.1,
  );
}

/** Stars that circle over a stunned head. */
export const dizzy = (): Rig =>
  effect(
    {
      star: star(palettes.gold, 19, 5).replace('<path', `<path ${line(4)}`),
      swirl: hoop({ core: '#fff', body: '#ffe9a0', edge: '#e0b050' }, 46, 4, 0.3),
    },
    {
      animation: {
        ms: 1100,
        loop: true,
        pieces: [
          // Around the forehead: the bar stays free.
          { part: 'swirl', y: 30, way: [[0, { a: 0.6 }]] },
          ...around(3, (angle): Piece => ({ part: 'star', y: 30, way: circle(angle, 48, 15, 1100) })),
        ],
      },
    },
    1.3,
  );

/** Ice that holds a figure by the feet and up to the chest. */
export const frozen = (): Rig => {
  const p = palettes.ice;
  // Stands on the ground line and grows upwards by `long`, leaning by `turn`. The group around the
  // spikes shrinks them to 0.7, so the one of 136 reaches about 95. Two alpha digits are added to
  // the palette's body and edge, which must therefore be plain six-digit colours; they let the
  // figure show through the ice.
  const spike = (x: number, long: number, turn: number) =>
    `<g transform="translate(${x} 2) rotate(${turn})"><path d="M-20 6 L-14 ${-long * 0.7} L0 ${-long} L15 ${-long * 0.64} L21 6z" fill="${across('#ffffffd0', `${p.body}b0`, `${p.edge}b0`)}" ${line(4, '#2f7fc0')}/><path d="M-6 -8 L-4 ${-long * 0.7}" ${line(5, '#ffffff')} opacity=".8"/></g>`;
  // The ice only breathes in opacity and keeps its place, since it holds the figure. The three
  // glints follow each other at 500 apart; the last is out at 1460, inside the 1800.
  return effect(
    {
      ice: `<g transform="scale(.7)">${[
        spike(-46, 92, -16),
        spike(44, 104, 14),
        spike(-20, 136, -5),
        spike(20, 122, 6),
        spike(-66, 46, -34),
        spike(66, 50, 32),
        spike(0, 70, 0),
      ].join('')}</g>`,
      bit: star(p, 13),
    },
    {
      animation: {
        ms: 1800,
        loop: true,
        pieces: [
          {
            part: 'ice',
            way: [
              [0, { a: 0.92 }],
              [900, { a: 1 }],
              [1800, { a: 0.92 }],
            ],
          },
          ...[-38, 30, 2].map(
            (x, i): Piece => ({
              part: 'bit',
              x,
              y: -40 - i * 28,
              way: [
                [0, { s: 0 }],
                [i * 500, { s: 0 }],
                [i * 500 + 200, { s: 1, r: 40 }],
                [i * 500 + 460, { s: 0, r: 80 }],
                [1800, { s: 0 }],
              ],
            }),
          ),
        ],
      },
    },
    1,
  );
};

/** A sign that hangs on a figure for as long as a state lasts, where it hides neither face nor bar. */
export function sign(drawing: string, p: Palette, x = 0, y = 0, size = 0.7): Rig {
  // Place and size go into the drawing itself, not into the keys. The keys can then move by small
  // steps around 0 wherever the sign hangs, and glow and sign share one centre.
  const place = (body: string) => `<g transform="translate(${x} ${y}) scale(${size})">${body}</g>`;
  // The glow is brightest at 600, just when the sign is at its highest. The sign rises by 5 before
  // `size` comes into play, so small and large signs bob equally far.
  return effect(
    { glow: place(halo(p, 46)), sign: place(drawing) },
    {
      animation: {
        ms: 1200,
        loop: true,
        pieces: [
          {
            part: 'glow',
            way: [
              [0, { a: 0.4 }],
              [600, { a: 0.9 }],
              [1200, { a: 0.4 }],
            ],
          },
          {
            part: 'sign',
            way: [
              [0, { y: 0 }],
              [600, { y: -5 }],
            ],
          },
        ],
      },
    },
    1.2,
  );
}
/**
 * Drawings around the origin, in the form that `sign` takes, which does the placing and shrinking.
 * Where a stroke appears twice, as in `target`, the wide dark one must come first: it is left
 * showing as an outline around the narrow coloured one.
 */
export const signs = {
  silence: `<path d="M-30 -22 q30 -20 60 0 q10 26 -8 38 q-12 6 -20 4 l-16 14 l2 -15 q-26 -4 -18 -41z" fill="#fff7e6" ${line(5)}/><path d="M-16 -14 L16 12 M16 -14 L-16 12" ${line(8, '#c8402f')}/>`,
  fear: `<path d="M-26 18 q-8 -54 26 -56 q34 2 26 56 l-9 -8 l-9 9 l-8 -9 l-8 9 l-9 -9z" fill="${down('#e8dcff', '#9a78d8')}" ${line(5)}/><ellipse cx="-9" cy="-12" rx="5" ry="8" fill="${ink}"/><ellipse cx="9" cy="-12" rx="5" ry="8" fill="${ink}"/><ellipse cx="0" cy="4" rx="5" ry="7" fill="${ink}"/>`,
  target: `<g fill="none" ${line(10)}><circle r="26"/><path d="M0 -38 v18 M0 38 v-18 M-38 0 h18 M38 0 h-18"/></g><g fill="none" ${line(5, '#ff6a4a')}><circle r="26"/><path d="M0 -38 v18 M0 38 v-18 M-38 0 h18 M38 0 h-18"/></g><circle r="6" fill="#ffd45a" ${line(3)}/>`,
  totem: `<path d="M-20 24 V-34 Q0 -62 20 -34 V24z" fill="${across('#c08a54', '#8a5a34', '#5b3524')}" ${line(5)}/><circle cx="-8" cy="-22" r="6" fill="#ffe58a" ${line(3)}/><circle cx="9" cy="-22" r="6" fill="#ffe58a" ${line(3)}/><path d="M-12 -2 h24 v8 h-24z" fill="#fff2d0" ${line(3)}/><path d="M-30 -44 l14 10 M30 -44 l-14 10 M0 -66 v12" ${line(8, '#e0573c')}/>`,
};

/** Two swords that clash over the place to fight next. */
export const swords = (): Rig => {
  const blade = `<path d="M-8 40 L-9 -38 Q0 -62 9 -38 L8 40z" fill="${across('#ffffff', '#d8e4ec', '#93a7b6')}" ${line(5)}/><path d="M-22 38 h44 v10 h-44z" fill="#e9b949" ${line(4.5)}/><path d="M-6 48 h12 v22 h-12z" fill="#b3382c" ${line(4.5)}/>`;
  // One sword for each side, with -1 and 1 mirroring shift and tilt around a rest of 42. They meet
  // at 300, spring back at 420, settle at 560 and draw apart until 1200, where the values of the
  // first key return and close the loop.
  const cross = (side: number): Piece => ({
    part: 'blade',
    y: -56,
    r: side * 42,
    way: [
      [0, { x: side * 10, r: side * 8 }],
      [300, { x: 0, r: 0 }, 'in'],
      [420, { x: side * 5, r: side * 5 }, 'out'],
      [560, { x: 0, r: 0 }],
      [1200, { x: side * 10, r: side * 8 }],
    ],
  });
  // Everything is timed to the clash at 300: the flash appears at 290 and is largest at 400, and
  // the glow peaks at 320. Move these keys together with those of `cross`.
  return effect(
    { blade, flash: star(palettes.gold, 34, 6), glow: halo(palettes.fire, 74) },
    {
      animation: {
        ms: 1200,
        loop: true,
        pieces: [
          {
            part: 'glow',
            y: -50,
            way: [
              [0, { a: 0.5 }],
              [320, { a: 1, s: 1.15 }],
              [1200, { a: 0.5, s: 1 }],
            ],
          },
          cross(-1),
          cross(1),
          {
            part: 'flash',
            y: -74,
            way: [
              [0, { s: 0, a: 0 }],
              [290, { s: 0.3, a: 1 }],
              [400, { s: 1.2, r: 30, a: 1 }, 'out'],
              [560, { s: 0, r: 50, a: 0 }],
              [1200, { s: 0, a: 0 }],
            ],
          },
        ],
      },
    },
    1.1,
  );
};

/** Stars above a hero's picture: "animation1" shows one, "animation3" two, and so on to six with "animation7". */
export const plusStars = (): Rig => {
  // One loop for a row of `count` stars. All of them stay visible throughout; only a short
  // swelling passes along the row.
  const shining = (count: number): Action => ({
    ms: 2000,
    loop: true,
    pieces: Array.from({ length: count }, (_, i): Piece => {
      // Centres the row on the origin with 16 between stars: three stand at -16, 0 and 16, four at
      // -24, -8, 8 and 24.
      const x = (i - (count - 1) / 2) * 16;
      // Each star follows its left neighbour by 180. The sixth starts at 1100 and is back to
      // normal at 1440, so even the longest row rests before the loop of 2000 begins again.
      const at = 200 + i * 180;
      return {
        part: 'star',
        x,
        way: [
          [0, { s: 1 }],
          [at, { s: 1 }],
          [at + 160, { s: 1.3 }, 'out'],
          [at + 340, { s: 1 }],
        ],
      };
    }),
  });
  // From two stars on, the number in the name is one more than the count, so no "animation2" is
  // made.
  const actions = Object.fromEntries([1, 2, 3, 4, 5, 6].map((n) => [`animation${n === 1 ? 1 : n + 1}`, shining(n)]));
  return effect({ star: star({ core: '#fff8e0', body: '#ff9a5a', edge: '#a8283c' }, 13, 5) }, actions, 2);
};

/** A mark of right or wrong over a card; "idle" waits. */
export const verdict = (): Rig => {
  // Despite its name nothing turns: the frame swells by 6% and brightens, and ends on its first
  // values so that it can loop.
  const spin: Piece['way'] = [
    [0, { s: 1, a: 0.6 }],
    [600, { s: 1.06, a: 1 }],
    [1200, { s: 1, a: 0.6 }],
  ];
  // Falls from double size, is pressed to 0.9 at 160 and settles at 360. Its last key is fully
  // visible, so the mark does not fade out by itself.
  const stamp: Piece['way'] = [
    [0, { s: 2, a: 0 }],
    [160, { s: 0.9, a: 1 }, 'in'],
    [260, { s: 1.08 }],
    [360, { s: 1 }],
  ];
  // Only idle loops; a verdict plays once. "wrong" adds a shake to the shared stamp, and its keys
  // must come after 360 to keep the times rising. The shake is back at 0 by 560, before the action
  // ends at 600.
  return effect(
    {
      frame: `<rect x="-62" y="-88" width="124" height="176" rx="16" fill="none" ${line(9, '#f0a83c')}/><rect x="-62" y="-88" width="124" height="176" rx="16" fill="none" ${line(4, '#fff3c4')}/>`,
      right: `<path d="M-46 4 L-14 38 L50 -38" fill="none" ${line(30)}/><path d="M-46 4 L-14 38 L50 -38" fill="none" ${line(18, '#6fd05a')}/>`,
      wrong: `<path d="M-38 -38 L38 38 M38 -38 L-38 38" fill="none" ${line(30)}/><path d="M-38 -38 L38 38 M38 -38 L-38 38" fill="none" ${line(18, '#e8543c')}/>`,
    },
    {
      idle: { ms: 1200, loop: true, pieces: [{ part: 'frame', way: spin }] },
      right: { ms: 600, pieces: [{ part: 'right', way: stamp }] },
      wrong: {
        ms: 600,
        pieces: [{ part: 'wrong', way: [...stamp, [440, { x: -6 }], [500, { x: 6 }], [560, { x: 0 }]] }],
      },
    },
    1,
  );
};

/** Full energy: its bar shines, and a light runs along it. The life above it can still be read. */
export const energy = (p: Palette): Rig =>
  figure(
    {
      bar: `<rect x="-42" y="-6" width="86" height="9" rx="4.5" fill="${down(p.core, p.body)}" ${line(2, p.edge)}/>`,
      light: `${halo(p, 15)}${star(p, 11)}`,
    },
    {
      animation: loop(
        1200,
        go('bar', [
          [0, { a: 0.65 }],
          [0.5, { a: 1 }],
          [1, { a: 0.65 }],
        ]),
        go('light', [
          [0, { x: -40, y: -2, a: 0 }],
          [0.15, { x: -32, a: 1 }],
          [0.75, { x: 42, y: -2, r: 90, a: 1 }],
          [1, { x: 42, s: 0, a: 0 }],
        ]),
      ),
    },
  );
