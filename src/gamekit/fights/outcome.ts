import type { CombatFinishInfo, RoleBaseInfo } from '../../net/records';

/** A result as the rows of `fights` read it. */
export interface Result {
  record: CombatFinishInfo;
  isWon: boolean;
  /** The numbers in its parameter; 0 is what it leaves out. */
  values: readonly number[];
}

const FEWEST = 4;

export const resultOf = (record: CombatFinishInfo): Result => {
  const parts = record.param.split('|');
  const values = Array.from({ length: Math.max(FEWEST, parts.length) }, (_, i) => Number(parts[i]) || 0);
  return { record, isWon: record.ret === 1, values };
};

/** What a side has now, and how that has changed. */
export type Points = readonly [now: number, change: number];

/** A number that counts up at its place in a text, or behind it: `{ text: '伤害：{1}', value: hurt }`. */
export interface Line {
  text: string;
  value: number;
  tone?: 'gain' | 'gold' | 'lack';
}

/** One hero who stands for the whole side. */
export interface Best {
  body: string;
  hurt: number;
  /** Of all damage, in percent. */
  share: number;
  /** Below the hero, whose name stands at {1}. */
  title?: string;
  name?: string;
  /** Or a picture with words. */
  caption?: string;
  /** The large picture instead of the figure of the fight. */
  isPicture?: boolean;
}

/** What was to be reached besides the victory. */
export interface Goal {
  text: string;
  isReached: boolean;
}

/** What a result shows besides victory or defeat. All of it is optional. */
export interface Outcome {
  /** The middle: what the fight brought, or both players with their heads. A defeat shows ways to grow instead. */
  shows?: 'rewards' | 'sides' | 'nothing';
  /** Nobody loses: it counts what was reached. */
  isAlwaysWon?: boolean;
  /** Of both players, below their heads. */
  points?: readonly [own: Points, other: Points];
  lines?: readonly Line[];
  /** This time was the best of all. */
  isRecord?: boolean;
  isBossKilled?: boolean;
  goals?: readonly Goal[];
  best?: Best;
  /** A row of fights that goes on until it is complete, or until the third defeat. */
  series?: { won: number; of: number } | { lost: number };
  /** So many of the first rewards come only once. */
  firstRewards?: number;
  /** What it has brought needs no title. */
  isPlain?: boolean;

  /** Goes on at once: the same fight again, or the next stage. */
  next?: '下一场' | '下一关';
  /** On the button that closes it; null for none. */
  confirm?: '确定' | '下一章' | '下一场' | null;
  canShare?: boolean;
  hasNoStatistics?: boolean;
}

/** What is really shown. */
export interface Shown extends Omit<Outcome, 'shows'> {
  shows: NonNullable<Outcome['shows']> | 'advice';
  looksWon: boolean;
  canSave?: boolean;
  /** Of both teams, instead of a single head on each side. */
  members?: readonly [own: readonly RoleBaseInfo[], other: readonly RoleBaseInfo[]];
}

/** Fills in what the row of its kind has left open, and what holds for all kinds. */
export function shownOf({ isWon, record }: Result, given: Outcome = {}): Shown {
  const looksWon = isWon || !!given.isAlwaysWon;
  if (record.isVideo) {
    // A record brings nothing. It shows the players of an arena, without their points.
    const { series, best } = given;
    return { series, best, shows: given.points ? 'sides' : 'nothing', looksWon, canSave: false, canShare: false };
  }
  // Whatever was lost, what it has brought comes first.
  const hasComfort = !isWon && record.items.length > 0;
  const shows = hasComfort ? 'rewards' : (given.shows ?? (isWon ? 'rewards' : 'advice'));
  return { ...given, shows, looksWon, canSave: true };
}
