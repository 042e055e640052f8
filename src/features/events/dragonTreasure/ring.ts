/** Prizes around a ring. */
export const CELLS = 16;

export const next = (cell: number) => (cell + 1) % CELLS;

/** How the light runs: from the first cell on, one cell with each tick but the last. */
export interface Run {
  ticks: number;
  /** Where it is in the end; nothing while nobody has said what was hit. */
  end?: number;
}

const hasHit = ([first]: readonly number[]) => !!first;

/** The old dragon always looks at the same cell, whatever he gives. */
const ALWAYS = 22;
export const oldRun = (hits: readonly number[]): Run =>
  hasHit(hits) ? { ticks: ALWAYS, end: (ALWAYS - 1) % CELLS } : { ticks: 1 };

const ROUNDS = 2;
/** Two rounds, and on to the last prize. Hits are counted from 1. */
export function run(hits: readonly number[]): Run {
  if (!hasHit(hits)) return { ticks: 1 };
  const end = hits.at(-1)! - 1;
  return { ticks: ROUNDS * CELLS + end, end };
}
