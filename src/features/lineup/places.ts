import type { Point } from '../../engine/Place';

/** Of the paper with the heroes, on a screen of 1280. */
export const BOTTOM = 476;
/** Where the heroes begin on it, without the filter by jobs. */
export const LIST = 92;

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

/** The field's lower part, in which somebody stands. */
export const FIELD = 620;
/** Along the screen's top. */
export const BAR = 92;
/** Between the field and the heroes to choose from: hints, or what is to be reached. */
export const HINTS = 62;
export const GOALS = 104;
