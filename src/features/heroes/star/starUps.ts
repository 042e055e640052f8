import { PerHero } from '../../../gamekit/bags/PerHero';
import type { DataHero } from '../../../gamekit/cells/GridData';
import type { ReceivedFields, SkillInfo } from '../../../uikit/panel';

/** What the next star brings and costs, or what a hero has who has them all. */
type StarUp = { next: ReceivedFields['GC_HERO_JUEXING_QUERY'] } | { max: readonly SkillInfo[] };

const told = new PerHero<StarUp>();

export const StarUps = {
  GC_HERO_JUEXING_QUERY(next: ReceivedFields['GC_HERO_JUEXING_QUERY']) {
    told.tell(next.heroIndex, { next });
  },
  GC_HERO_JUEXING_QUERY_MAX({ heroIndex, skills: max }: ReceivedFields['GC_HERO_JUEXING_QUERY_MAX']) {
    told.tell(heroIndex, { max });
  },

  /** Nothing for a star that the hero has by now: its price is not asked for any more. */
  nextOf(hero: DataHero | undefined) {
    const star = told.of(hero);
    return hero && star && 'next' in star && star.next.nextStar > hero.star ? star.next : undefined;
  },
  maxOf(hero: DataHero | undefined) {
    const star = told.of(hero);
    return star && 'max' in star ? star.max : undefined;
  },
};
