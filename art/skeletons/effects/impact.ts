// What a blow leaves where it lands. It flies to the right: a flash that is gone at once, a trace of the weapon, sparks
// that are thrown on in its direction. Half a second, and the fighters can be seen again.
import { line, tint } from '../../svg';
import type { Rig } from '../rig';
import { cloud, crescent, effect, halo, hoop, type Palette, type Piece, shard, star, towards } from './kit';

/** What is bright for a moment, and light without an edge, needs fewer pixels. */
const impact = (...[parts, actions]: Parameters<typeof effect>): Rig => ({
  ...effect(parts, actions, 0.9),
  coarse: ['flash', 'glow'],
});

/** Bright for two frames, larger than what follows. */
const flash = (at = 0, more: Partial<Piece> = {}): Piece => ({
  part: 'flash',
  ...more,
  way: [
    [0, { s: 0.5, a: 0 }],
    [at, { s: 0.7, r: -12, a: 1 }, 'jump'],
    [at + 50, { s: 1.35, r: 0, a: 1 }, 'out'],
    [at + 150, { sx: 0.5, sy: 0.2, r: 18, a: 0 }, 'in'],
  ],
});

/** Sparks within an angle around the direction of the blow (90 is forwards), some far, some near. */
const sparks = (count: number, middle: number, spread: number, far: number, at = 0): Piece[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = middle + ((i / Math.max(1, count - 1)) * 2 - 1) * spread;
    const distance = far * [1, 0.62, 0.84, 0.5][i % 4];
    const ms = 230 + (i % 3) * 70;
    return {
      part: 'spark',
      r: angle - 90,
      way: [
        [0, { a: 0, s: 0.4 }],
        [at, { ...towards(angle, 16), sx: 0.5, sy: 1, a: 1 }, 'jump'],
        [at + ms * 0.5, { ...towards(angle, distance * 0.84), sx: 1.25, sy: 0.8, a: 1 }, 'out'],
        [at + ms, { ...towards(angle, distance), sx: 0.2, sy: 0.3, a: 0 }],
      ],
    };
  });

const wave = (at = 0, large = 1.3, more: Partial<Piece> = {}): Piece => ({
  part: 'wave',
  ...more,
  way: [
    [0, { s: 0.2, a: 0 }],
    [at, { s: 0.25, a: 1 }, 'jump'],
    [at + 130, { s: large * 0.82, a: 0.9 }, 'out'],
    [at + 280, { s: large, a: 0 }],
  ],
});

const sparkOf = ({ core, body }: Palette) =>
  `<path d="M-34 0 Q6 -8 34 0 Q6 8 -34 0z" fill="${body}"/><path d="M-14 0 Q10 -4 30 0 Q10 4 -14 0z" fill="${core}"/>`;
const flashOf = (p: Palette) => `${halo(p, 96)}${star({ ...p, edge: p.body }, 104, 7)}`;

/** Cuts. More strokes follow each other from other sides. */
export const slash = (p: Palette, strokes = 1): Rig =>
  impact(
    { blade: crescent(p, 136), spark: sparkOf(p), flash: flashOf(p) },
    {
      animation: {
        ms: 400 + strokes * 90,
        pieces: Array.from({ length: strokes }, (_, i): Piece[] => {
          const at = i * 90;
          const turn = [-26, 30, 78][i % 3];
          return [
            flash(at, { x: 10 }),
            {
              part: 'blade',
              x: -34,
              r: turn,
              way: [
                [0, { sx: 0.5, sy: 0.3, r: -70, a: 0 }],
                [at, { sx: 0.9, sy: 0.6, r: -60, a: 1 }, 'jump'],
                [at + 70, { sx: 1.25, sy: 1.2, r: 4, a: 1 }, 'out'],
                [at + 170, { sx: 1, sy: 1.3, r: 12, a: 0.9 }],
                [at + 270, { sx: 0.3, sy: 1.4, r: 16, a: 0 }],
              ],
            },
            ...sparks(i ? 5 : 8, 90 + turn * 0.5, 46, 210, at),
          ];
        }).flat(),
      },
    },
  );

/** Goes right through. */
export const pierce = (p: Palette): Rig =>
  impact(
    {
      lance: `<path d="M-250 0 Q40 -22 190 0 Q40 22 -250 0z" fill="${p.body}"/><path d="M-180 0 Q60 -11 172 0 Q60 11 -180 0z" fill="${p.core}"/>`,
      spark: sparkOf(p),
      flash: flashOf(p),
      wave: hoop(p, 60, 11),
    },
    {
      animation: {
        ms: 420,
        pieces: [
          {
            part: 'lance',
            way: [
              [0, { x: -90, sx: 0.4, sy: 1.3, a: 1 }],
              [60, { x: 50, sx: 1.15, sy: 1, a: 1 }, 'out'],
              [210, { x: 120, sx: 0.8, sy: 0.05, a: 0 }, 'in'],
            ],
          },
          flash(),
          { ...wave(10, 1.2), x: 40 },
          ...sparks(9, 90, 30, 250, 10),
        ],
      },
    },
  );

/** Shakes the ground: stones fly, dust rolls away. Made for the middle of a figure, whose feet are so much lower. */
const FEET = 150;
export const smash = (p: Palette): Rig =>
  impact(
    {
      flash: flashOf(p),
      wave: hoop(p, 92, 14, 0.34),
      stone: `<path d="M-13 -9 L4 -14 L15 -2 L9 12 L-9 11z" fill="${p.edge}" ${line(4, tint(p.edge, -0.6))}/><path d="M-8 -6 L3 -9 L8 -2z" fill="${p.body}"/>`,
      dust: cloud(tint(p.body, 0.35), 46),
      spark: sparkOf(p),
    },
    {
      animation: {
        ms: 620,
        pieces: [
          ...[-1, 1, -0.5, 0.5].map(
            (side): Piece => ({
              part: 'dust',
              y: FEET,
              way: [
                [0, { x: side * 20, s: 0.3, a: 0.9 }],
                [260, { x: side * 130, y: -16, s: 1.1, a: 0.85 }, 'out'],
                [600, { x: side * 160, y: -34, s: 1.35, a: 0 }],
              ],
            }),
          ),
          { ...wave(0, 1.7), y: FEET },
          flash(0, { y: 20 }),
          ...[-150, -84, -30, 46, 92, 158].map(
            (x, i): Piece => ({
              part: 'stone',
              y: FEET,
              way: [
                [0, { x: x * 0.1, s: 0.6 + (i % 3) * 0.3, a: 1 }],
                [170, { x: x * 0.6, y: -110 - (i % 3) * 44, r: 120, a: 1 }, 'out'],
                [400, { x, y: 4, r: 300, a: 1 }, 'in'],
                [480, { x: x * 1.06, a: 0 }],
              ],
            }),
          ),
          ...sparks(6, 60, 70, 170),
        ],
      },
    },
  );

/** Craft that breaks open: light, a wave, splinters to all sides. */
export const blast = (p: Palette): Rig =>
  impact(
    { flash: flashOf(p), wave: hoop(p, 84, 13), spark: sparkOf(p), splinter: shard(p, 26), glow: halo(p, 120) },
    {
      animation: {
        ms: 520,
        pieces: [
          {
            part: 'glow',
            way: [
              [0, { s: 0.6, a: 1 }],
              [120, { s: 1.3, a: 0.9 }, 'out'],
              [400, { s: 1.5, a: 0 }],
            ],
          },
          wave(20, 1.5),
          flash(),
          ...sparks(7, 0, 154, 190),
          ...[24, 96, 168, 240, 312].map(
            (angle, i): Piece => ({
              part: 'splinter',
              r: angle,
              way: [
                [0, { ...towards(angle, 14), s: 0.4, a: 1 }],
                [190, { ...towards(angle, 104 + (i % 2) * 30), s: 1.1, r: 50, a: 1 }, 'out'],
                [430, { ...towards(angle, 140 + (i % 2) * 30), s: 0.2, r: 150, a: 0 }],
              ],
            }),
          ),
        ],
      },
    },
  );
