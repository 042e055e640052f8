import { GridPreset } from '../../data/GridPreset';
import { grid, image, rays } from '../../gamekit/kit';

export const RING_HEIGHT = 340;
/** Where the four gems lie: at the left and at the right, above and below. */
export const gemPlaces = [
  { x: 38, y: 8 },
  { x: 572, y: 8 },
  { x: 96, y: 174 },
  { x: 514, y: 174 },
];

/** Golden channels from four places to the one in the middle, 720 by 340. */
export const gemRing = <const N extends string>(middle: N) =>
  [
    image({ skin: 'smithy/gem_ring.png', x: 60, y: 4, width: 600, height: 320 }),
    rays(400, { name: 'rays', x: 360, y: 146 }),
    grid({ name: middle, type: GridPreset.ITEM1, scale: 1.5, x: 277, y: 64 }),
  ] as const;
