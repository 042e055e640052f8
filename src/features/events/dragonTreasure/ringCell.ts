import { GridPreset } from '../../../data/GridPreset';
import { box, grid, image, plate } from '../../../gamekit/kit';

/** One of the prizes, around its middle. */
export const ringCell = (x: number, y: number, scale: number) =>
  box(
    { x, y, width: 110, height: 110, anchorX: 0.5, anchorY: 0.5, scale },
    grid({ name: 'cell', type: GridPreset.ITEM1 }),
    plate({ name: 'rare', label: '稀有', tone: 'red', x: -10, y: -14, width: 76, height: 38, labelSize: 24 }),
    image({ name: 'light', skin: 'dragonTreasure/light.png', x: -25, y: -25, width: 160, height: 160, alpha: 0 }),
  );
