// Behind and before a hero who casts his great skill. They last as long as he is seen, and hide none of his face.
import { closeUpBand, closeUpSlant } from '../../closeUp';
import { across, tint } from '../../svg';
import type { Rig } from '../rig';
import { effect, type Piece, palettes, star } from './kit';

const MS = 1000;
/** Nothing is seen of the next round, which begins before the client takes them away. */
const START = 50;
const { fire, gold } = palettes;

/** Opens like an eye, and closes again. */
const opening: Piece['way'] = [
  [0, { sy: 0.04, a: 0 }],
  [START, { sy: 0.04, a: 1 }, 'jump'],
  [START + 100, { sy: 1.08 }, 'out'],
  [START + 160, { sy: 1 }],
  [900, { sy: 1, a: 1 }],
  [985, { sy: 0.04, a: 0 }, 'in'],
];

/** Air that rushes past him: from `at` on, again and again. */
const rush = (y: number, at: number, long: number): Piece => ({
  part: 'streak',
  y,
  r: closeUpSlant,
  way: [
    [0, { x: -820, sx: long, a: 0 }],
    [at, { x: -820, sx: long, a: 0.9 }, 'jump'],
    [at + 260, { x: 820, sx: long }, 'line'],
    [at + 261, { x: -820 }, 'jump'],
    [at + 400, { x: -820 }, 'jump'],
    [at + 660, { x: 820, a: 0.9 }, 'line'],
    [at + 670, { a: 0 }],
  ],
});

export const closeUpBack = (): Rig =>
  effect(
    {
      band: closeUpBand(),
      streak: `<path d="M-230 0 L230 -7 L214 7z" fill="${across(`${fire.body}00`, fire.body, '#ffffff')}"/>`,
    },
    {
      animation: {
        ms: MS,
        loop: true,
        pieces: [
          { part: 'band', way: opening },
          ...[-96, 40, -38, 92, -10, 66].map((y, i) => rush(y - 58, 60 + i * 47, 0.7 + (i % 3) * 0.3)),
        ],
      },
    },
    0.75,
  );

export const closeUpFront = (): Rig =>
  effect(
    {
      cut: `<path d="M-460 0 Q0 -26 460 0 Q0 26 -460 0z" fill="${across('#ffffff00', '#ffffff', '#ffffff00')}"/>`,
      ember: star(gold, 15),
      glint: `<path d="M-90 0 Q0 -9 90 0 Q0 9 -90 0z" fill="${tint(gold.core, 0.5)}"/>`,
    },
    {
      animation: {
        ms: MS,
        loop: true,
        pieces: [
          // The blade that opens the band
          {
            part: 'cut',
            y: -58,
            r: closeUpSlant,
            way: [
              [0, { sx: 0.2, sy: 1, a: 0 }],
              [START, { sx: 0.2, sy: 1, a: 1 }, 'jump'],
              [START + 60, { sx: 1.3, sy: 2.4, a: 1 }, 'out'],
              [START + 170, { sx: 1.5, sy: 0.1, a: 0 }],
            ],
          },
          // Light that runs along its edges
          ...[-198, 82].map(
            (y, i): Piece => ({
              part: 'glint',
              y,
              r: closeUpSlant,
              way: [
                [0, { x: i ? 420 : -420, a: 0 }],
                [240, { x: i ? 420 : -420, a: 1 }, 'jump'],
                [760, { x: i ? -420 : 420, a: 1 }, 'both'],
                [800, { a: 0 }],
              ],
            }),
          ),
          ...[-300, -214, -150, -246, -90].map(
            (x, i): Piece => ({
              part: 'ember',
              x,
              way: [
                [0, { y: 60, s: 0, a: 0 }],
                [160 + i * 90, { y: 40 - i * 12, s: 0.5, a: 1 }, 'jump'],
                [560 + i * 70, { y: -150 - i * 14, x: 30, s: 1, r: 90, a: 0.9 }, 'out'],
                [700 + i * 60, { y: -190, s: 0, a: 0 }],
              ],
            }),
          ),
        ],
      },
    },
    0.8,
  );
