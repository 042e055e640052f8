import { GridPreset } from '../../data/GridPreset';
import { box, group, piece, several } from '../../uikit/kit';
import { grid } from '../cells/parts';

const CELL = 110;
const GAP = 8;

/** Six places in one row, or three in each of two: `teamCells('team', { x: 40, y: 90, scale: 0.66 })`, `showTeam(ui.team, heroes)`. */
export const teamCells = <const N extends string>(
  name: N,
  { perRow = 6, ...place }: { x: number; y: number; scale: number; perRow?: 3 | 6 },
) => {
  const at = (i: number) => ({ x: (i % perRow) * (CELL + GAP), y: Math.floor(i / perRow) * (CELL + GAP) });
  return group(
    name,
    { ...place, width: perRow * (CELL + GAP) - GAP, height: (6 / perRow) * (CELL + GAP) - GAP },
    several('cells', 6, (i) =>
      box(
        { ...at(i), width: CELL, height: CELL },
        piece('common/cell_empty.png', { width: CELL, height: CELL }),
        grid({ name: 'hero', type: GridPreset.HERO2 }),
      ),
    ),
  );
};
