/** A row of the rewards, and from one to the next. */
export const ROW = 132;
export const GAP = 10;
export const CELL = 106;
/** Where the columns begin, so that words can stand above them: the level, the reward for all, those that are bought. */
export const PASS_COLUMNS = { level: 12, free: 104, bought: 236 };
const USUAL = 3;
const BETWEEN = 112;

/** Where the things of a level stand, and how large: three of them, or more that share their room. */
export function placeOfThing(i: number, count: number, isForAll: boolean) {
  const scale = Math.min(1, USUAL / count);
  const x = PASS_COLUMNS.free + 4 + i * BETWEEN * scale + (isForAll ? 0 : 20 * scale);
  return { x, y: (ROW - CELL * scale) / 2, scale };
}

/**
 * The part of a track that stands beside one of its rows, from and to where in it, and where it is filled to. The track
 * leads from the middle of the first row to that of the last. `reached` counts as in `stagesReached`.
 */
export function trackBeside(place: number, count: number, reached: number) {
  const middle = ROW / 2;
  const from = place ? -GAP / 2 : middle;
  const to = place < count - 1 ? ROW + GAP / 2 : middle;
  const filled = middle + (reached - place - 1) * (ROW + GAP);
  return { from, to, filledTo: Math.min(to, Math.max(from, filled)) };
}
