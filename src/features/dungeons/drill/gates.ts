import type { Point } from '../../../engine/Place';

/** The map is one picture, 720 by 1575, with its middle in the middle of the screen. */
export const MAP = { width: 720, height: 1575 };

/** Feet of the gates on it, from the first one on. The road goes up the valley in bends. */
export const gates: readonly Point[] = [
  { x: 116, y: 1128 },
  { x: 338, y: 1100 },
  { x: 574, y: 1134 },
  { x: 612, y: 986 },
  { x: 384, y: 956 },
  { x: 140, y: 984 },
  { x: 104, y: 832 },
  { x: 334, y: 804 },
  { x: 580, y: 836 },
  { x: 612, y: 690 },
  { x: 382, y: 656 },
  { x: 142, y: 684 },
  { x: 112, y: 534 },
  { x: 330, y: 500 },
  { x: 566, y: 524 },
];
export const GATES = gates.length;

/** What a gate takes of the map, its foot in the middle below. */
export const GATE = { width: 132, height: 118 };
