import { beforeEach, expect, test, vi } from 'vitest';
import { startGame } from '../../../test/game';
import { Combat } from '../../data/Combat';
import { set } from '../../engine/set';
import { resetStores } from '../../engine/store';
import { Msg } from '../../net/Msg';
import {
  CombatPosInfo,
  CombatPosSlotInfo,
  CombatPosTeamInfo,
  HeroBagDotInfo,
  HeroBriefInfo,
  HeroDynamicInfo,
} from '../../net/records';
import { HeroBag } from './HeroBag';
import { HeroWatch } from './HeroWatch';
import { HeroOrder, heroChanged } from './heroMessages';
import { heroGradeSkin } from './heroRules';

const hero = (index: number, fields: Partial<HeroBriefInfo> = {}) =>
  set(new HeroBriefInfo(), { index, uuid: `u${index}`, id: 100 + index, star: 5, ...fields });
const places = (heroes: readonly { index: number }[]) => heroes.map(({ index }) => index);
const fight = (...indexes: number[]) =>
  HeroBag.GC_HERO_BAG_DOTS(indexes.map((bagIndex) => set(new HeroBagDotInfo(), { bagIndex })));

beforeEach(resetStores);

test('a bag comes in pieces, the first of which replaces the old one, as does an empty one', () => {
  HeroBag.GC_HERO_BAG_LIST([hero(1), hero(2)], 1);
  HeroBag.GC_HERO_BAG_LIST([hero(2, { star: 9 }), hero(3)], 0);
  expect(places(HeroBag.getActiveHerosInHeroBag())).toEqual([2, 3, 1]);
  HeroBag.GC_HERO_BAG_LIST([hero(4)], 1);
  expect(places(HeroBag.getActiveHeros())).toEqual([4]);
  HeroBag.GC_HERO_BAG_LIST([], 0);
  expect(HeroBag.datas.size).toBe(0);
});

test('what somebody holds of a hero changes with that hero and never names another one', () => {
  HeroBag.GC_HERO_BAG_LIST([hero(1), hero(2)], 1);
  const [chosen, other] = HeroBag.getActiveHeros();
  HeroBag.GC_HERO_BAG_ADD(hero(1, { id: 777, star: 6, lv: 40 }));
  expect(chosen).toMatchObject({ id: 777, star: 6, lv: 40 });
  expect(HeroBag.isStillHere(chosen)).toBe(true);

  HeroBag.GC_HERO_BAG_DELETE(1);
  HeroBag.GC_HERO_BAG_ADD(hero(1, { uuid: 'newcomer', id: 5 }));
  expect(chosen.id).toBe(777);
  expect(HeroBag.isStillHere(chosen)).toBe(false);
  // The server may send the whole bag again meanwhile.
  HeroBag.GC_HERO_BAG_LIST([hero(1, { uuid: 'newcomer', id: 5 }), hero(2)], 1);
  expect(HeroBag.isStillHere(other)).toBe(true);
});

test('heroes stand in the order that each list wants', () => {
  const heroes = [
    hero(9, { star: 5, zhandouli: 10, id: 1 }),
    hero(4, { star: 5, zhandouli: 10, id: 2 }),
    hero(6, { star: 5, zhandouli: 30, isGongMing: 1 }),
    hero(2, { star: 3, zhandouli: 99, isPuppet: 1 }),
    hero(7, { star: 8, uuid: '' }),
  ];
  HeroBag.GC_HERO_BAG_LIST(heroes, 1);
  expect(places(HeroBag.getActiveHeros())).toEqual([6, 4, 9, 2]);
  expect(places(HeroBag.getActiveHeros(false))).toEqual([4, 9, 2]);
  expect(places(HeroBag.getTeamHeros())).toEqual([6, 4, 9]);
  fight(2, 9);
  expect(places(HeroBag.getActiveHerosInHeroBag())).toEqual([9, 2, 7, 6, 4]);
  fight();
  expect(places(HeroBag.getActiveHerosInHeroBag())).toEqual([7, 6, 4, 9, 2]);
});

test('the main line-up says who fights there, and that of the arena who defends', () => {
  const lineup = (combatType: number, ...bagIndexes: number[]) => {
    const netList = bagIndexes.map((bagIndex) => set(new CombatPosSlotInfo(), { bagIndex }));
    const list = [set(new CombatPosTeamInfo(), { netList })];
    return set(new CombatPosInfo(), { combatType, teamType: combatType, list });
  };
  fight(4, 5, 9);
  HeroBag.GC_COMBAT_POS_QUERY(lineup(Combat.LEAGUE, 1));
  expect([...HeroBag.fightList.keys()]).toEqual([4, 5, 9]);
  HeroBag.GC_COMBAT_POS_QUERY(lineup(Combat.CAMPAIGN, 4, 9, 12));
  HeroBag.GC_COMBAT_POS_QUERY(lineup(Combat.DEFENCE, 5, 2));
  expect([[...HeroBag.fightList.keys()], HeroBag.defendHero]).toEqual([
    [4, 9],
    [5, 2],
  ]);
});

test.each([
  [1, 12, 'S'],
  [3, 1, 'SSS'],
  [0, 1, 'D'],
  [0, 5, 'S'],
  [0, 6, 'S'],
])('grade %d with %d stars shows %s', (grade, star, letters) => {
  expect(heroGradeSkin(grade, star)).toBe(`grid/${letters}.png`);
});

test('a hero changes for those who look at it: first the effects, which still see the old record', async () => {
  const game = await startGame();
  const [first, second] = HeroBag.getActiveHerosInHeroBag();
  const seen: (number | undefined)[] = [];
  heroChanged.add(() => seen.push(HeroBag.curDynamicData?.id), HeroOrder.COMPARISON);
  heroChanged.add(() => seen.push(HeroBag.curDynamicData?.id));
  HeroWatch.herIndex = first.index;
  Msg.CG_HERO_BAG_DYNAMIC(second.id, second.index);
  Msg.CG_HERO_BAG_DYNAMIC(first.id, first.index);
  await game.step(100);
  expect(seen).toEqual([undefined, first.id]);
  expect(HeroBag.curData).toBe(first);
});

test('an awakened hero is known by its new id, or the server is asked', () => {
  const ask = vi.spyOn(Msg, 'CG_HERO_BAG_STATIC').mockReturnValue(true);
  HeroBag.GC_HERO_BAG_LIST([hero(3)], 1);
  HeroBag.GC_HERO_JUEXING_DO(900, 3, new HeroDynamicInfo());
  expect(ask).toHaveBeenCalledWith(900);
  ask.mockRestore();
});
