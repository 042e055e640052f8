import { Register } from '../../base/registers';
import type { Combat } from '../../data/Combat';
import type { DataHero } from '../../gamekit/cells/GridData';
import type { Outcome, Result } from './result/outcome';

type CombatKind = (typeof Combat)[keyof typeof Combat];

/** What differs between kinds of fights. The way there, the fight and the way back are the same for all. */
export interface FightKind {
  // Before the fight

  /** Who can be chosen, if not all heroes of the player; `helpers` are lent by others. */
  heroes?(helpers: readonly DataHero[]): readonly DataHero[];
  /** Several teams fight, however few the server knows of. */
  teams?: 2 | 3;

  // After it

  /** What the result shows besides victory or defeat: see `Outcome`. */
  outcome?(result: Result): Outcome;
  /** The player is back in the city, and has no panel to go back to. */
  left?(result: Result): void;
}

const kinds = new Register<FightKind>('the kind of fight');

/**
 * The table of all kinds of fights. Each feature adds the rows of its own, in its index.ts:
 *
 *     fights({ [Combat.ILLUSION_TOWER]: { outcome: () => ({ canShare: true }) } });
 *
 * A kind without a row needs none: it shows the rewards of a victory, and ways to grow after a defeat.
 */
export const fights = (rows: Partial<Record<CombatKind, FightKind>>) => kinds.add(rows as Record<string, FightKind>);

export const kindOf = (type: number): FightKind => kinds.get(type) ?? {};
