// The sleeping dragon who is the map: where he lies, and where people dig in his scales.

export const MAP = { width: 1360, height: 1760 };

export interface Point {
  x: number;
  y: number;
}

const MIDDLE = { x: 680, y: 900 };
const TURNS = 1.6;

/** Along his back, from the tip of the tail at 0 to the neck at 1: coiled around his pearl. */
export function backAt(share: number): Point {
  const angle = 2 * Math.PI * (TURNS * share - 1 / 8);
  const drawn = share ** 0.9;
  return {
    x: MIDDLE.x + (545 - 370 * drawn) * Math.cos(angle),
    y: MIDDLE.y + (640 - 490 * drawn) * Math.sin(angle),
  };
}

/** A mark's upper left corner is so far from the middle of what it marks. */
export const MARK = { x: 100, y: 96 };

interface Place extends Point {
  id: number;
  type: number;
}
const place = (id: number, type: number, x: number, y: number): Place => ({ id, type, x, y });

/** By the middle of each: towns in the valleys around him, veins along his back, and the best one at his pearl. */
export const places: readonly Place[] = [
  place(1, 1, 170, 476),
  place(2, 1, 1190, 1540),
  place(3, 1, 190, 1530),
  place(4, 2, 1162, 656),
  place(5, 2, 1149, 1080),
  place(6, 2, 868, 1383),
  place(7, 2, 464, 1314),
  place(8, 3, 292, 935),
  place(9, 3, 475, 588),
  place(10, 3, 838, 615),
  place(11, 4, 944, 953),
  place(12, 4, 662, 1108),
  place(13, 5, 776, 850),
];
