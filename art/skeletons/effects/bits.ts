// Small pieces that fly, swell and rise: `ms` long, from `start` on.
import { around, type Piece, towards } from './kit';

/** Bits that fly out from the middle and go out. */
export const scatter = (
  part: string,
  count: number,
  from: number,
  to: number,
  ms: number,
  start = 0,
  turn = 0,
): Piece[] =>
  around(count, (angle, i) => {
    // Odd pieces are turned 9 further and fly only 76% as far, which breaks up the even ring: with
    // `to` at 100 the reaches are 100 and 76 by turns.
    const way = angle + turn + (i % 2) * 9;
    const far = to * (i % 2 ? 0.76 : 1);
    return {
      part,
      r: way,
      way: [
        [0, { ...towards(way, from), s: 0.3, a: 0 }],
        [start, { ...towards(way, from), s: 0.4, a: 1 }, 'jump'],
        [start + ms * 0.55, { ...towards(way, from + (far - from) * 0.86), s: 1, a: 1 }, 'out'],
        [start + ms, { ...towards(way, far), s: 0.1, a: 0 }],
      ],
    };
  });

/**
 * Makes 82% of its growth in the first half, then fades over the rest. `more` is spread before
 * `way`, so it can place or turn the piece but not replace its keys.
 */
export const swell = (
  part: string,
  small: number,
  large: number,
  ms: number,
  start = 0,
  more: Partial<Piece> = {},
): Piece => ({
  part,
  ...more,
  way: [
    [0, { s: small, a: 0 }],
    [start, { s: small, a: 1 }, 'jump'],
    [start + ms * 0.5, { s: small + (large - small) * 0.82, a: 0.95 }, 'out'],
    [start + ms, { s: large, a: 0 }],
  ],
});

/** Bits that rise and go out, one after another. */
export const rise = (part: string, count: number, wide: number, high: number, ms: number, start = 0): Piece[] =>
  Array.from({ length: count }, (_, i) => {
    // Multiplying by 37 shuffles the places, so that neighbours in time are not neighbours in
    // space. Needs a count of at least 2, since it divides by count - 1.
    const x = (((i * 37) % count) / (count - 1) - 0.5) * 2 * wide;
    // Starts are spread over 45% of `ms` and a flight takes 55%, so the last piece is gone before
    // start + ms.
    const at = start + (i * ms * 0.45) / count;
    const top = -high * (0.6 + ((i * 53) % 40) / 100);
    return {
      part,
      x,
      way: [
        [0, { y: 0, s: 0.3, a: 0 }],
        [at, { y: 0, s: 0.4, a: 0.2 }, 'jump'],
        [at + ms * 0.2, { y: top * 0.45, s: 1, a: 1 }, 'out'],
        [at + ms * 0.55, { y: top, x: i % 2 ? 6 : -6, s: 0.2, a: 0 }],
      ],
    };
  });
