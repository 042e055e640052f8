/*
 * Builds the rig of a fire that burns without end: three puffs of smoke a quarter of the loop
 * apart, a breathing light, and two small flames beside a larger one. Key times are shares of the
 * 1500 ms loop, so 0.25 is 375 ms, and the last puff is gone at 0.98. The caller chooses the name
 * of the animation; `size` is only handed on with the rig.
 */
import { circle } from '../../kit/shapes';
import { glow, range } from '../../svg';
import type { Rig } from '../rig';
import { flame, halo, palettes } from './kit';
import { breathe, figure, go, loop } from './moves';

/**
 * The three colours differ only in their alpha, from cc down to 00, so a puff thins out without
 * changing its hue.
 */
const smoke = circle(0, 0, 26, glow('#4a3a4ccc', '#4a3a4c55', '#4a3a4c00'));

/** Something as large as a ship burns, and smoke drifts away from it. */
export const burning = (action = 'animation', size = 1): Rig => ({
  ...figure(
    { smoke, light: halo(palettes.fire, 56), flame: flame(palettes.fire, 44) },
    {
      [action]: loop(
        1500,
        ...range(3).map((i) =>
          go('smoke', [
            [0, { a: 0, s: 0.3 }],
            [i * 0.25, { y: -40, a: 0, s: 0.4 }],
            [i * 0.25 + 0.2, { y: -70, x: 6, a: 0.8, s: 0.9 }],
            [i * 0.25 + 0.48, { y: -130, x: 22, a: 0, s: 1.4 }],
            [1, { a: 0 }],
          ]),
        ),
        breathe('light', { y: -24 }),
        go(
          'flame',
          [
            [0, { s: 0.7, k: 5 }],
            [0.5, { s: 0.84, k: -6 }],
            [1, { s: 0.7, k: 5 }],
          ],
          { x: -24 },
        ),
        go(
          'flame',
          [
            [0, { s: 0.8, k: -5 }],
            [0.5, { s: 0.6, k: 6 }],
            [1, { s: 0.8, k: -5 }],
          ],
          { x: 22 },
        ),
        go('flame', [
          [0, { s: 1, k: 4 }],
          [0.3, { s: 1.14, k: -4 }],
          [0.7, { s: 0.94, k: 5 }],
          [1, { s: 1, k: 4 }],
        ]),
      ),
    },
  ),
  size,
});
