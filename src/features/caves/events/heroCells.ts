import { GridPreset, GridType } from '../../../data/GridPreset';
import { cells, grid } from '../../../gamekit/kit';

/** Heroes with what is left of their life. */
export const heroCells = (place: { x: number; y: number; width: number; height: number }) =>
  cells(
    'list',
    { ...place, cellWidth: 110, cellHeight: 150, spacingX: 15, spacingY: 10, paddingLeft: 5, paddingTop: 10 },
    grid({ name: 'grid', type: GridPreset.HERO1 | GridType.GRID_TYPE5 }),
  );
