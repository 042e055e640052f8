import type { CombatFinishInfo, CombatStatInfo } from '../../net/records';
import type { Best } from './outcome';

const hurtOf = (units: readonly CombatStatInfo[]) => units.reduce((sum, { hurt }) => sum + hurt, 0);
const shareOf = (hurt: number, all: number) => (all ? Math.floor((hurt / all) * 100) : 0);

const heroesOf = ({ result }: CombatFinishInfo) => result.filter(({ pos }) => pos < 7);
const strongest = (heroes: readonly CombatStatInfo[]) => heroes.toSorted((a, b) => b.hurt - a.hurt)[0];

/** Whoever of the player's heroes has done the most damage, and their share of what all of them have done. */
export function bestHero(record: CombatFinishInfo): Best | undefined {
  const heroes = heroesOf(record);
  const best = strongest(heroes);
  if (!best) return undefined;
  const { body, hurt, name } = best;
  return { body, hurt, name, share: shareOf(hurt, hurtOf(heroes)), title: '全场最佳:{1}' };
}

/** One hero on show, with the share of all damage in the fight. Without a body it is the best. */
export function heroOnShow(record: CombatFinishInfo, wanted?: string): Best | undefined {
  const body = wanted || strongest(heroesOf(record))?.body;
  if (!body) return undefined;
  const hurt = hurtOf(record.result.filter((unit) => unit.body === body));
  return { body, hurt, share: shareOf(hurt, hurtOf(record.result)) };
}
