import { GridPreset } from '../../../data/GridPreset';
import { at, box, grid, middle, several, text } from '../../../gamekit/kit';

const CELL = 94;

/** What building takes, two things at most, 260 by 130: `showMaterials` fills it. */
export const materials = <const N extends string>(name: N, x: number, y: number) =>
  several(name, 2, (i) =>
    box(
      { x: x + i * 150, y, width: 110, height: 130 },
      grid({ name: 'cell', type: GridPreset.ITEM1, x: 8, scale: CELL / 110 }),
      text({ name: 'txtCnt', ...at(-10, 98, 130, 32), ...middle, fontSize: 24 }),
    ),
  );
