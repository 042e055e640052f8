/** The whole estate; a screen shows half of its width. */
export const ESTATE = { width: 1440, height: 1575 };

type Foot = readonly [x: number, y: number];

/** Where buildings stand on the ground. The office is higher than all others, and its plot begins in its middle. */
export const office = { x: 701, y: 446 };
export const halls: readonly Foot[] = [
  [452, 742],
  [988, 742],
  [440, 996],
  [1000, 996],
  [196, 652],
  [1244, 652],
  [176, 914],
  [1264, 914],
];
export const fields: readonly Foot[] = [
  [612, 900],
  [828, 900],
  [612, 1124],
  [828, 1124],
  [250, 1164],
  [1190, 1164],
];

/** From the corner of a plot to the foot of what stands on it. */
const FOOT = { x: 40, y: 152 };
export const plotAt = ([x, y]: Foot) => ({ x: x - FOOT.x, y: y - FOOT.y });
