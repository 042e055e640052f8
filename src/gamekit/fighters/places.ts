import type { Point } from '../../engine/Place';

/** Where feet stand on the player's half of the field, which is 720 by 660: two in front, four behind. */
export const places: readonly Point[] = [
  { x: 262, y: 500 },
  { x: 262, y: 372 },
  { x: 178, y: 626 },
  { x: 92, y: 500 },
  { x: 92, y: 372 },
  { x: 172, y: 260 },
];
export const petPlace: Point = { x: 298, y: 212 };
