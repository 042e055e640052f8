import type { HeroBriefInfo } from '../../../../net/records';

/** What is left of all of them together, from 1 down to 0. */
export function lifeOf(heroes: readonly Pick<HeroBriefInfo, 'hp' | 'hpMax'>[]) {
  const sum = (of: 'hp' | 'hpMax') => heroes.reduce((all, hero) => all + hero[of], 0);
  return sum('hp') / Math.max(1, sum('hpMax'));
}

/** Whoever still stands has at least one percent. */
export const lifeText = (share: number) => `${Math.ceil(share * 100)}%`;
