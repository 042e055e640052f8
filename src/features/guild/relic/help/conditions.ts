import type { DataHero } from '../../../../gamekit/cells/GridData';
import type { UnionRelicHeroCondInfo } from '../../../../net/records';

/** What a statue wants to see. */
export const Wanted = { HERO: 1, CAMP: 2, JOB: 3 } as const;

type Condition = Pick<UnionRelicHeroCondInfo, 'type' | 'father' | 'camp' | 'star' | 'oldStar'>;
type Hero = Pick<DataHero, 'fatherID' | 'camp' | 'job' | 'star'>;

/** The player's own heroes for a place of his own statue. */
export const heroesFor = <H extends Hero>(heroes: readonly H[], { type, father, camp, star }: Condition) =>
  heroes.filter((hero) => {
    if (hero.star < star) return false;
    if (type === Wanted.HERO) return father > 0 && star > 0 && hero.fatherID === father;
    return (type === Wanted.CAMP ? hero.camp : hero.job) === camp;
  });

/** Those whom he can lend to somebody else: any camp or job will do where none is named. */
export const heroesToLend = <H extends Hero>(heroes: readonly H[], { type, father, camp, oldStar }: Condition) =>
  heroes.filter((hero) => {
    if (hero.star < oldStar) return false;
    if (type === Wanted.HERO) return hero.fatherID === father;
    return !camp || (type === Wanted.CAMP ? hero.camp : hero.job) === camp;
  });
