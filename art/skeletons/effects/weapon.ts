import { drawItem, iconOf } from '../../items';
import { at } from '../../svg';
import type { Rig } from '../rig';
import { effect, halo, palettes, star } from './kit';

/** One of each kind. */
export const weaponNumbers = Array.from({ length: 8 }, (_, i) => iconOf('weapon', i));

/** A divine weapon that hovers beside its hero. Its number is the one of its item. */
export const hoveringWeapon = (item: number): Rig =>
  effect(
    { weapon: at(-75, -75, drawItem(item), 1.5), light: halo(palettes.gold, 74), spark: star(palettes.gold, 16) },
    {
      animation: {
        ms: 2400,
        loop: true,
        pieces: [
          {
            part: 'light',
            way: [
              [0, { s: 0.9, a: 0.35 }],
              [1200, { s: 1.1, a: 0.6 }],
              [2400, { s: 0.9, a: 0.35 }],
            ],
          },
          {
            part: 'weapon',
            way: [
              [0, { y: 0, r: -6 }],
              [1200, { y: -16, r: 4 }],
              [2400, { y: 0, r: -6 }],
            ],
          },
          {
            part: 'spark',
            x: 34,
            y: -46,
            way: [
              [0, { s: 0, a: 1 }],
              [1500, { s: 0, a: 1 }],
              [1750, { s: 1, r: 40, a: 1 }, 'out'],
              [2100, { s: 0, r: 90, a: 0 }],
            ],
          },
        ],
      },
    },
  );
