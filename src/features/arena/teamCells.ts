/*
 * Builds the six hero places of a team as one group, with a grid named `item1` to `item6` over the
 * picture of an empty cell.
 */
import { GridPreset } from '../../data/GridPreset';
import { grid, group, piece } from '../../gamekit/kit';

const CELL = 110;
const GAP = 8;

/** Six places in one row, or three in each of two: `teamCells('team', { x: 40, y: 90, scale: 0.66 })`, `showTeam(ui.team, heroes)`. */
export const teamCells = <const N extends string>(
  name: N,
  { perRow = 6, ...place }: { x: number; y: number; scale: number; perRow?: 3 | 6 },
) => {
  const cell = <const C extends string>(slot: C, i: number) => {
    // With three per row, place 4 goes to column 1 of row 1: x = 118, y = 118.
    const at = { x: (i % perRow) * (CELL + GAP), y: Math.floor(i / perRow) * (CELL + GAP) };
    return [
      piece('common/cell_empty.png', { ...at, width: CELL, height: CELL }),
      grid({ name: slot, ...at, type: GridPreset.HERO2 }),
    ] as const;
  };
  // The gap after the last cell is taken off again: six per row give 700 by 110, three per row 346
  // by 228.
  return group(
    name,
    { ...place, width: perRow * (CELL + GAP) - GAP, height: (6 / perRow) * (CELL + GAP) - GAP },
    ...cell('item1', 0),
    ...cell('item2', 1),
    ...cell('item3', 2),
    ...cell('item4', 3),
    ...cell('item5', 4),
    ...cell('item6', 5),
  );
};
