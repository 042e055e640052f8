// A hero gets one star more, and others are given for it.
import { ItemConst } from '../../src/data/ItemConst';
import type { HeroMaterialInfo } from '../../src/net/records';
import { answer, countOf, Deed, deed, type Given, type Goods, give, type Player, reward, take } from '../kit';
import { listOf } from '../role';
import { empowermentsOf } from './empowerments';
import {
  briefOf,
  change,
  dynamicOf,
  greatSkill,
  heroAt,
  heroBag,
  maxStarOf,
  type Owned,
  passives,
  personOf,
  removeHero,
  spentOn,
  total,
} from './heroes';

const NAMED = 1;
const ANY = 2;

export type Need = Required<Pick<HeroMaterialInfo, 'type' | 'id' | 'camp' | 'star' | 'cnt'>>;

/** Copies of the hero, and others of the same camp; from nine stars on, of any. */
export function needsOf({ id, star }: Pick<Owned, 'id' | 'star'>): Need[] {
  const { camp } = personOf(id)!;
  const copies = (cnt: number): Need => ({ type: NAMED, id, camp, star: 5, cnt });
  const others = (wanted: number, cnt: number, from = camp): Need => ({
    type: ANY,
    id: 0,
    camp: from,
    star: wanted,
    cnt,
  });
  if (star < 5) return [others(star, 2)];
  if (star === 5) return [copies(1), others(5, 1)];
  if (star < 9) return [copies(1), others(5, star - 5)];
  return [copies(2), others(9, 1, 0)];
}
export const fruitsFor = ({ star }: Pick<Owned, 'star'>) => (star < 6 ? 0 : 100 * (star - 5));

export const conditionOf = (need: Need): Given<HeroMaterialInfo> => ({
  ...need,
  icon: need.id,
  name: need.id ? personOf(need.id)!.name : '',
});

export const fits = (need: Need, hero: Owned) =>
  hero.star === need.star && (need.id ? hero.id === need.id : !need.camp || personOf(hero.id)!.camp === need.camp);

/** Whether these heroes are exactly what is asked for. */
function areEnough(needs: readonly Need[], given: readonly Owned[]): boolean {
  const left = [...given];
  for (const need of needs) {
    for (let i = 0; i < need.cnt; i++) {
      const at = left.findIndex((hero) => fits(need, hero));
      if (at < 0) return false;
      left.splice(at, 1);
    }
  }
  return !left.length;
}

const UPGRADED = 1;
const UNLOCKED = 0;

const better = (hero: Owned) => ({ ...hero, star: hero.star + 1 });

/** The great skill, before and after. */
const skillsGained = (hero: Owned) =>
  hero.star >= 10 ? empowermentsOf(hero) : [greatSkill(hero), greatSkill(better(hero))];

/** While stars cost no fruits, they let heroes rise to more grades, and each of these may bring a skill. */
function skillsOffered(hero: Owned) {
  if (fruitsFor(hero)) return { skills: skillsGained(hero), skillStatus: [] };
  const opened = passives(hero.id).filter(({ need }) => need === hero.star + 1);
  const skills = [greatSkill(better(hero)), ...opened];
  return { skills, skillStatus: skills.map((_, i) => ({ star: i ? UNLOCKED : UPGRADED })) };
}

function sendNext(player: Player, hero: Owned) {
  const { id: heroId, index: heroIndex, star } = hero;
  if (star >= maxStarOf(heroId)) {
    player.send.GC_HERO_JUEXING_QUERY_MAX({ heroId, heroIndex, skills: star >= 10 ? empowermentsOf(hero) : [] });
    return;
  }
  const needs = needsOf(hero);
  const fruits = fruitsFor(hero);
  const canUp = countOf(player, ItemConst.ITEM_JINJIEGUO) >= fruits && hasOthers(player, hero, needs);
  player.send.GC_HERO_JUEXING_QUERY({
    heroId,
    heroIndex,
    nextStar: star + 1,
    maxLv: dynamicOf(better(hero)).maxLv,
    needItemCnt: fruits,
    ...skillsOffered(hero),
    materials: needs.map(conditionOf),
    canUp: Number(canUp),
  });
}

/** Whether the player could give what is asked for. */
export function hasOthers(player: Player, hero: Owned, needs: readonly Need[]) {
  const others = heroBag(player).owned.filter((one) => one !== hero && !one.isLock);
  return needs.every((need) => others.filter((one) => fits(need, one)).length >= need.cnt);
}

/** The heroes whom the player gives, perhaps for another one, if they are exactly what is asked for. */
export function givenFor(player: Player, hero: Owned | undefined, needs: readonly Need[], indexes: readonly number[]) {
  const given = [...new Set(indexes)].map((index) => heroAt(player, index));
  const free = given.filter((one) => one !== undefined && one !== hero && !one.isLock) as Owned[];
  if (free.length === indexes.length && areEnough(needs, free)) return free;
  player.refuse('材料不足');
  return undefined;
}

/** They are gone, and leave what was spent on them. */
function dismiss(player: Player, spent: readonly Owned[]): Goods {
  const left = total(spent.map(spentOn));
  for (const { index } of spent) removeHero(player, index);
  return left;
}

/** Heroes are given for something, and the player sees what comes back. */
export function spend(player: Player, spent: readonly Owned[]) {
  const left = dismiss(player, spent);
  if (Object.keys(left).length) reward(player, left);
}

const raising: ((player: Player, hero: Owned) => void)[] = [];
/** Runs when a hero has one star more. */
export const whenRaised = (hear: (player: Player, hero: Owned) => void) => {
  raising.push(hear);
};

/** One star more for a hero, and others are gone. */
export function raiseStar(player: Player, hero: Owned, spent: readonly Owned[]) {
  const returned = dismiss(player, spent);
  give(player, returned);
  change(player, hero, () => hero.star++);
  for (const hear of raising) hear(player, hero);
  deed(player, Deed.HERO_STAR);
  return returned;
}

answer({
  CG_HERO_JUEXING_QUERY(player, _id, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (hero) sendNext(player, hero);
  },
  CG_HERO_JUEXING_DO(player, heroId, heroIndex, _ids, indexes) {
    const hero = heroAt(player, heroIndex);
    if (!hero || hero.star >= maxStarOf(hero.id)) return;
    const spent = givenFor(player, hero, needsOf(hero), indexes);
    if (!spent) return;
    const price: Goods = { [ItemConst.ITEM_JINJIEGUO]: fruitsFor(hero) };
    if (!take(player, price)) return;
    const old = { oldHero: briefOf(player, hero), oldDynamic: dynamicOf(hero), skills: skillsGained(hero) };
    const returned = listOf(raiseStar(player, hero, spent));
    const now = { newHero: briefOf(player, hero), newDynamic: dynamicOf(hero) };
    player.send.GC_HERO_JUEXING_DO({ heroId, heroIndex, ...old, ...now, returned });
  },
});
