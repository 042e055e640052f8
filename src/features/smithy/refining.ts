import { type Attribute, valueIn } from '../../data/Attr';

/** Who has so many can begin. */
export const REFINING_STARS = 8;

/** What refining gives now, and how much more the next level would. */
export interface Bonus extends Attribute {
  more: number;
}

export const bonusesOf = (now: readonly Attribute[], next: readonly Attribute[]): Bonus[] =>
  now.map(({ key, value }) => ({ key, value, more: next.length ? valueIn(next, key) - value : 0 }));

/** Before it has begun. */
export const bonusesToCome = (first: readonly Attribute[]): Bonus[] =>
  first.map(({ key, value }) => ({ key, value: 0, more: value }));
