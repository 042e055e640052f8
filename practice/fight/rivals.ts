import { heroes } from '../../art/people';
import type { HeroBriefInfo } from '../../src/net/records';
import { draw } from '../frame/random';
import type { Given } from '../frame/wire';
import { grownAs, personOf, powerOf } from '../heroes';
import type { Member, Team } from './fighters';

/** Warriors in front, then whoever needs protection. */
const places = [1, 1, 3, 2, 5, 4];

export interface Strength {
  lv: number;
  star?: number;
  quality?: number;
  /** How many they are, up to six. */
  count?: number;
  /** Who stands first, by name. */
  leader?: string;
  /** The first of them is a boss with so many times the life of others. */
  boss?: number;
}

/** Somebody to fight with, the same for the same seed: `rivals('虎牢关守将', 7, { lv: 30 })`. */
export function rivals(
  name: string,
  seed: number,
  { lv, star = 5, quality = 2, count = 6, leader: first, boss }: Strength,
): Team {
  const dice = { at: seed };
  const named = heroes.find((hero) => hero.name === first);
  const left = [...heroes];
  const heros = places.slice(0, count).map((job, i): Member => {
    const fitting = left.filter((hero) => hero.job === job);
    const hero = (!i && named) || fitting[Math.floor(draw(dice) * fitting.length)];
    left.splice(left.indexOf(hero), 1);
    return { id: hero.body, index: i + 1, lv, star, quality, boss: i ? undefined : boss };
  });
  const [leader] = heros;
  const zhandouli = heros.reduce((sum, one) => sum + powerOf(grownAs(one)), 0);
  return { heros, role: { uuid: '', name, lv, maxLv: lv, head: leader.id, body: String(leader.id), zhandouli } };
}

/** As those who look at them see them. Whoever has not fought yet is whole. */
export const briefsIn = ({ heros }: Team) =>
  heros.map((one): Given<HeroBriefInfo> => {
    const { body: icon, name, camp, job } = personOf(one.id!)!;
    const { hp = 100, hpMax = 100, ...rest } = one;
    return { ...rest, hp, hpMax, icon, body: String(icon), name, camp, job };
  });

/** Of all who fight in it. */
export const powerIn = ({ heros }: Team) => Math.round(heros.reduce((sum, { zhandouli = 0 }) => sum + zhandouli, 0));
