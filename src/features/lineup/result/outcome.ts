import type { CombatFinishInfo } from '../../../net/records';

/** A result as the rows of `fights` read it. */
export interface Result {
  record: CombatFinishInfo;
  isWon: boolean;
  /** The numbers in its parameter; 0 is what it leaves out. */
  values: readonly number[];
}

export const resultOf = (record: CombatFinishInfo): Result => {
  const parts = record.param.split('|');
  const values = Array.from({ length: Math.max(4, parts.length) }, (_, i) => Number(parts[i]) || 0);
  return { record, isWon: record.ret === 1, values };
};

/** What a side has now, and how that has changed. */
export type Points = readonly [now: number, change: number];

/** What a result shows besides victory or defeat. All of it is optional. */
export interface Outcome {
  /** The middle: what the fight brought, or both players with their heads. A defeat shows ways to grow instead. */
  shows?: 'rewards' | 'sides' | 'nothing';
  /** Nobody loses: it counts what was reached. */
  isAlwaysWon?: boolean;
  /** Of both players, beside their heads. */
  points?: readonly [own: Points, other: Points];
  /** Goes on at once: the same fight again, or the next stage. */
  next?: '下一场' | '下一关';
  /** On the button that closes it. */
  confirm?: '确定' | '下一章';
  canShare?: boolean;
}

/** The same with everything that the row of its kind has left open. */
export function fullOutcome({ isWon, record }: Result, given: Outcome = {}) {
  const shows = given.shows ?? (isWon ? 'rewards' : 'advice');
  return {
    ...given,
    // Whatever was lost, what it has brought comes first.
    shows: !isWon && record.items.length ? 'rewards' : shows,
    looksWon: isWon || !!given.isAlwaysWon,
  };
}
