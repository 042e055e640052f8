// Statues that want to see heroes: a certain one, one of a camp, one of a job.
import { type Hero, heroes } from '../../art/people';
import type { UnionRelicHeroCondInfo } from '../../src/net/records';
import { draw } from '../frame/random';
import { personOf } from '../heroes';
import type { Owned } from '../heroes/heroes';

/**
 * Makes the three wishes of a statue from a seed and checks heroes against them. conditionsOf
 * draws a hero for each kind of wish and keeps the part that the kind asks for; meets and
 * somebodyFor both rely on isWanted, so what is accepted and what is lent follow one rule.
 */
export const Wanted = { HERO: 1, CAMP: 2, JOB: 3 } as const;
export const Filled = { NOT: 0, OWN: 1, HELP: 2 } as const;

export type Condition = Pick<
  UnionRelicHeroCondInfo,
  'type' | 'id' | 'icon' | 'camp' | 'star' | 'status' | 'index' | 'bagIndex' | 'father' | 'oldStar'
>;

const STARS = 5;

/** Three of them, the same for the same seed. */
export function conditionsOf(seed: number): Condition[] {
  // A new object for each call, so draws made elsewhere cannot shift these wishes.
  const dice = { at: seed };
  const pick = () => heroes[Math.floor(draw(dice) * heroes.length)];
  // The order of Wanted fixes the order of the result: the hero wish comes first with index 1, and
  // wishOf counts on that when it takes entry 1 or 2.
  return Object.values(Wanted).map((type, i) => {
    const { body, camp, job } = pick();
    const isHero = type === Wanted.HERO;
    return {
      type,
      id: isHero ? body : 0,
      icon: isHero ? body : 0,
      camp: type === Wanted.JOB ? job : camp,
      star: STARS,
      oldStar: STARS,
      status: Filled.NOT,
      index: i + 1,
      bagIndex: 0,
      father: isHero ? body : 0,
    };
  });
}

/**
 * For a job wish the camp field holds the job number, hence the comparison of job with group.
 */
const isWanted = ({ body, camp, job }: Hero, { type, father, camp: group }: Condition) =>
  type === Wanted.HERO ? body === father : type === Wanted.CAMP ? camp === group : job === group;

/**
 * No hero, or an id that personOf does not know, meets nothing. More stars than asked for are
 * fine.
 */
export function meets(hero: Pick<Owned, 'id' | 'star'> | undefined, condition: Condition) {
  const person = hero && personOf(hero.id);
  return !!person && hero.star >= condition.star && isWanted(person, condition);
}

/** Somebody whom others could lend. */
export const somebodyFor = (condition: Condition) => heroes.find((hero) => isWanted(hero, condition))?.body ?? 0;
