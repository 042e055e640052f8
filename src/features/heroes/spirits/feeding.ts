import type { QiLingLevelInfo } from '../../../net/records';

export interface Food {
  cnt: number;
  /** Experience that one of them gives. */
  exp: number;
  /** A weapon spirit that is too good to be eaten without being asked for. */
  isPrecious: boolean;
}

/** So many kinds at a time. */
export const MOST_KINDS = 300;
/** Spirits beyond that are precious. */
export const MOST_RARE = 4;

/** How many of each are needed for so much experience, taken from the first on. All of them if that is not enough. */
export function enoughOf(foods: readonly Food[], needed: number): number[] {
  let missing = needed;
  return foods.map(({ cnt, exp, isPrecious }, i) => {
    if (i >= MOST_KINDS || isPrecious || exp <= 0 || missing <= 0) return 0;
    const count = Math.min(cnt, Math.ceil(missing / exp));
    missing -= count * exp;
    return count;
  });
}

/** The last level that so much experience reaches, and the gold for all levels up to there. */
export function reachedWith(levels: readonly QiLingLevelInfo[], exp: number) {
  let [needed, gold] = [0, 0];
  let reached: { level: QiLingLevelInfo; gold: number } | undefined;
  for (const level of levels) {
    needed += level.exp;
    gold += level.jinbi;
    if (needed > exp) break;
    reached = { level, gold };
  }
  return reached;
}
