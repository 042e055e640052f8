import type { Point } from '../../engine/Place';

/** Where feet stand on the battlefield, 720 by 640: six who fight as they do in a line-up, and two in reserve. */
export const places: readonly Point[] = [
  { x: 506, y: 482 },
  { x: 566, y: 326 },
  { x: 376, y: 576 },
  { x: 246, y: 482 },
  { x: 186, y: 326 },
  { x: 376, y: 226 },
  { x: 76, y: 580 },
  { x: 76, y: 434 },
];
export const beastPlace: Point = { x: 376, y: 400 };
export const FIELD = 640;
