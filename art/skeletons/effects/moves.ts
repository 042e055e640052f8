// Moving figures in few words: parts, and what each of them does in every action.
//
//     figure(
//       { egg: `<path .../>`, light: halo(palettes.gold, 170), spark: star(palettes.gold, 22) },
//       {
//         idle: loop(1900, breathe('light'), sway('egg', 4)),
//         open: once(1400, during(0, 800, shake('egg')), during(800, 1400, flash('light'), scatter('spark', 10, 190))),
//       },
//     );
//
// A part is drawn around its own joint at 0,0, on which it turns and grows; the last place lies on top.

import type { Reach } from '../motion';
import * as bits from './bits';
import { type Action, around, effect, type Piece, type Step, towards } from './kit';

export { effect as figure };

/** What parts do in a time that others set. */
export type Move = (ms: number) => readonly Piece[];
/** Where a part has its joint, and how it is turned there. */
type Spot = Pick<Piece, 'x' | 'y' | 'r' | 'additive'>;

/** Goes through steps at shares of the time: `go('door', [[0, { x: 0 }], [1, { x: 90 }]])` */
export const go =
  (part: string, steps: readonly (readonly [share: number, step: Step, reach?: Reach])[], spot: Spot = {}): Move =>
  (ms) => [{ part, ...spot, way: steps.map(([share, step, reach]) => [share * ms, step, reach]) }];

export const still = (part: string, spot?: Spot) => go(part, [[0, { s: 1 }]], spot);
export const hover = (part: string, far = 14, spot?: Spot) =>
  go(
    part,
    [
      [0, { y: 0 }],
      [0.5, { y: -far }],
      [1, { y: 0 }],
    ],
    spot,
  );
export const sway = (part: string, angle = 5, spot?: Spot) =>
  go(
    part,
    [
      [0, { r: -angle }],
      [0.5, { r: angle }],
      [1, { r: -angle }],
    ],
    spot,
  );
/** Light that comes and goes. */
export const breathe = (part: string, spot?: Spot) =>
  go(
    part,
    [
      [0, { s: 0.9, a: 0.45 }],
      [0.5, { s: 1.1, a: 0.9 }],
      [1, { s: 0.9, a: 0.45 }],
    ],
    spot,
  );
export const spin = (part: string, turns = 1, spot?: Spot) =>
  go(
    part,
    [0, 1, 2, 3, 4].map((i) => [i / 4, { r: i * 90 * turns }, 'line'] as const),
    spot,
  );
/** Wilder and wilder. */
export const shake = (part: string, angle = 10, spot?: Spot) =>
  go(
    part,
    Array.from({ length: 9 }, (_, i) => [i / 8, { r: i % 8 ? (i % 2 ? 1 : -1) * angle * (0.5 + i / 14) : 0 }] as const),
    spot,
  );
export const appear = (part: string, spot?: Spot) =>
  go(
    part,
    [
      [0, { s: 0, a: 1 }],
      [0.6, { s: 1.12 }, 'out'],
      [1, { s: 1, a: 1 }],
    ],
    spot,
  );
export const vanish = (part: string, spot?: Spot) =>
  go(
    part,
    [
      [0, { s: 1, a: 1 }],
      [0.3, { s: 1.1, a: 1 }],
      [1, { s: 0.2, a: 0 }, 'in'],
    ],
    spot,
  );
export const flash = (part: string, spot?: Spot) =>
  go(
    part,
    [
      [0, { s: 0.3, a: 1 }],
      [0.3, { s: 1.2, r: 20, a: 1 }, 'out'],
      [1, { s: 0.2, r: 40, a: 0 }],
    ],
    spot,
  );

/** Stars that light up one after another around the middle. */
export const twinkle =
  (part: string, count: number, far: number, { x = 0, y = 0 }: Spot = {}): Move =>
  (ms) =>
    around(count, (angle, i) => {
      const spot = towards(angle * 2 + 30, far * (i % 2 ? 0.7 : 1));
      const start = (i / count) * ms * 0.8;
      const length = ms * 0.2;
      return {
        part,
        x: x + spot.x,
        y: y + spot.y,
        way: [
          [0, { s: 0 }],
          [start, { s: 0 }],
          [start + length * 0.4, { s: 1, r: 40 }, 'out'],
          [start + length, { s: 0, r: 90 }],
        ],
      };
    });

const placed = (pieces: readonly Piece[], { x = 0, y = 0 }: Spot) =>
  pieces.map((piece) => ({ ...piece, x: x + (piece.x ?? 0), y: y + (piece.y ?? 0) }));
/** Bits that fly out from the middle. */
export const scatter =
  (part: string, count: number, far: number, spot: Spot = {}): Move =>
  (ms) =>
    placed(bits.scatter(part, count, far * 0.15, far, ms), spot);
/** Bits that rise, one after another. */
export const rise =
  (part: string, count: number, wide: number, high: number, spot: Spot = {}): Move =>
  (ms) =>
    placed(bits.rise(part, count, wide, high, ms), spot);
/** Smoke from a chimney, in four puffs. */
export const smokes =
  (part: string, spot?: Spot): Move =>
  (ms) =>
    [0, 1, 2, 3].flatMap((i) =>
      go(
        part,
        [
          [0, { a: 0 }],
          [i / 8, { y: 0, s: 0.3, a: 0 }],
          [i / 8 + 0.12, { x: 8, y: -34, s: 0.7, a: 0.9 }],
          [i / 8 + 0.4, { x: 30, y: -110, s: 1.4, a: 0 }],
          [1, { a: 0 }],
        ],
        spot,
      )(ms),
    );
/** A ring or a light that grows and is gone. */
export const swell =
  (part: string, spot: Spot = {}): Move =>
  (ms) =>
    placed([bits.swell(part, 0.3, 1.4, ms)], spot);

/** From one moment to another; before and after, nothing of it is seen. */
export const during =
  (from: number, to: number, ...moves: readonly Move[]): Move =>
  (total) =>
    moves
      .flatMap((move) => move(to - from))
      .map(({ way, ...piece }) => {
        const [, first] = way[0]!;
        const [, last] = way.at(-1)!;
        const then = way.slice(1).map(([ms, step, reach]) => [from + ms, step, reach] as const);
        return {
          ...piece,
          way: [
            ...(from ? [[0, { ...first, a: 0 }] as const] : []),
            [from, { a: 1, ...first }, 'jump'],
            ...then,
            ...(to < total ? [[to, { ...last, a: 0 }, 'jump'] as const] : []),
          ],
        };
      });

const acting = (ms: number, moves: readonly Move[]) => ({ ms, pieces: moves.flatMap((move) => move(ms)) });
/** Goes on and on. */
export const loop = (ms: number, ...moves: readonly Move[]): Action => ({ ...acting(ms, moves), loop: true });
/** Stays as it is in the end. */
export const once = (ms: number, ...moves: readonly Move[]): Action => acting(ms, moves);
