// Heroes and beasts of the fog war. All of them are equally grown, whoever leads them.
import { attrName } from '../../src/data/attributes';
import type { HeroBriefInfo, PetInfo } from '../../src/net/records';
import type { Team } from '../fight';
import { beastSkill } from '../fight/skills';
import { beginner, briefOf, dynamicOf, powerOf, staticOf } from '../heroes/heroes';
import { filled } from '../items/template';
import type { Given, Player } from '../kit';
import { beastAt, fromStars, roarAt } from '../pets/beasts';
import { petInfo } from '../pets/records';

const grown = (id: number) => ({ ...beginner(id), lv: 60, star: 6, quality: 4 });
const GROWN_BEAST = { lv: 60, star: 10, meals: 2 };
const ROAR = roarAt(GROWN_BEAST.lv);

export const heroInfo = (player: Player, id: number): Given<HeroBriefInfo> => briefOf(player, grown(id));
export const heroDetails = (player: Player, id: number) => ({
  hero: heroInfo(player, id),
  dynamic: dynamicOf(grown(id)),
  fixed: staticOf(id),
});

const giftsOf = (id: number) => fromStars(beastAt(id)!, GROWN_BEAST.star);
const PERCENT = 100;

/** Its skill also tells what the whole line-up has of it. */
export function beastInfo(player: Player, id: number): Given<PetInfo> {
  const info = petInfo(player, id, GROWN_BEAST);
  const gifts = giftsOf(id).flatMap(({ key, value }) => [attrName[key] ?? '', value / PERCENT]);
  const { power } = beastSkill(beastAt(id)!.body, ROAR);
  const pattern = '集满灵气时，对所有敌人造成攻击力{1}%的伤害。全队{2}提高{3}%，{4}提高{5}%。';
  const desc = filled(pattern, Math.round(PERCENT * power), ...gifts);
  return { ...info, skill: { ...info.skill, desc } };
}

/** Heroes by their ids, in the order of their places, and the number of a beast. */
export interface Lineup {
  heroes: readonly number[];
  beast: number;
}

export const powerOfLineup = (player: Player, { heroes, beast }: Lineup) =>
  heroes.reduce((sum, id) => sum + powerOf(grown(id)), petInfo(player, beast, GROWN_BEAST).zhandouli ?? 0);

export const teamOf = ({ heroes, beast }: Lineup, role: Team['role']): Team => ({
  heros: heroes.map((id, i) => ({ ...grown(id), index: i + 1 })),
  bonus: giftsOf(beast),
  beast: beastAt(beast)?.body,
  roar: ROAR,
  role,
});
