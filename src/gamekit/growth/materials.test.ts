/*
 * Checks who may be given as material, first through the pure rules and then through
 * MaterialChoice, which keeps a choice while the bag changes. Each test fills HeroBag with small
 * heroes and compares their indexes. The helpers default to one kind of hero, so a test names only
 * the fields that matter to it.
 */
import { beforeEach, expect, test } from 'vitest';
import { set } from '../../engine/set';
import { resetStores } from '../../engine/store';
import { HeroBriefInfo } from '../../net/records';
import { HeroBag } from '../bags/HeroBag';
import { MaterialChoice } from './MaterialChoice';
import { type Condition, chooseMaterials, findMaterials, type MaterialRule, Materials } from './materialRules';

beforeEach(resetStores);

const hero = (index: number, fields: Partial<HeroBriefInfo> = {}) =>
  set(new HeroBriefInfo(), { index, uuid: `u${index}`, id: 7, star: 5, camp: 2, lv: 1, ...fields });
/**
 * Another call replaces the whole bag, which the pair case of the second test needs.
 */
const has = (...heroes: HeroBriefInfo[]) => HeroBag.GC_HERO_BAG_LIST(heroes, 1);
const places = (heroes: readonly { index: number }[]) => heroes.map(({ index }) => index);
const condition = (fields: Partial<Condition>): Condition => ({
  id: 0,
  name: '',
  icon: 0,
  camp: 0,
  star: 5,
  cnt: 1,
  ...fields,
});

const { STARS, SYNTHESIS, SOUL_CASTING, WAR_SOUL, TACTICS } = Materials;
const MY_CAMP = condition({ camp: 2 });
const MYSELF = condition({ id: 7 });

test.each<[string, MaterialRule, Condition, number[]]>([
  ['stars take the camp and those of none', STARS, MY_CAMP, [3, 4, 5, 6]],
  ['or anybody', STARS, condition({}), [2, 3, 4, 5, 6]],
  ['tactics take the camp alone, and nobody bound', TACTICS, MY_CAMP, [4, 6]],
  ['as does synthesis', SYNTHESIS, MY_CAMP, [4, 6]],
  ['which may want one face', SYNTHESIS, condition({ icon: 99 }), [6]],
  ['souls ask for one hero by its id', SOUL_CASTING, MY_CAMP, []],
  ['the best trained first', SOUL_CASTING, MYSELF, [5, 4]],
  ['war souls leave out the bound', WAR_SOUL, MYSELF, [4]],
])('%s', (_, rule, wanted, expected) => {
  has(
    hero(1, { lv: 50 }),
    hero(2, { id: 8, camp: 3 }),
    hero(3, { id: 8, camp: 0 }),
    hero(4, { lv: 10 }),
    hero(5, { lv: 30, isGongMing: 1 }),
    hero(6, { id: 9, icon: 99 }),
    hero(7, { star: 6 }),
  );
  // The first one is improved, and the last one has too many stars.
  const found = places(findMaterials(rule, wanted, HeroBag.getGridDataByIndex(1)));
  // Order counts only where an id is asked for, as findMaterials sorts those by level. The default
  // sort compares as text, which suits one-digit indexes.
  expect(wanted.id ? found : found.sort()).toEqual(expected);
});

test('beginners are chosen by themselves, each for one slot, and nobody who is locked or trained', () => {
  has(hero(1, { lv: 9 }), hero(2), hero(3, { isLock: 1 }), hero(4), hero(5));
  const chosen = (rule: MaterialRule, ...conditions: Condition[]) => chooseMaterials(rule, conditions).map(places);
  // Hero 2 fills the first slot and is then taken, so the last one gets 4 and 5 although it wants
  // three. The middle condition has no id and stays empty.
  expect(chosen(STARS, MYSELF, MY_CAMP, condition({ id: 7, cnt: 3 }))).toEqual([[2], [], [4, 5]]);
  expect(chosen(WAR_SOUL, MYSELF)).toEqual([[]]);
  // Whoever remains is the trained one; the player puts him there.
  has(hero(1, { lv: 9 }), hero(2));
  // Levels 9 and 1 make the pair that beginsWithMain looks for, so slot 0 stays empty and the
  // beginner goes into slot 1.
  expect(chosen(SYNTHESIS, MYSELF, MYSELF)).toEqual([[], [2]]);
});

test('nobody is given who is in another slot, has gone, was locked, or is another one by now', () => {
  has(hero(1, { lv: 9 }), hero(2), hero(3), hero(4), hero(5));
  const choice = new MaterialChoice(STARS);
  const conditions = [MYSELF, condition({ cnt: 2 })];
  choice.begin(conditions, HeroBag.getGridDataByIndex(1));
  // Hero 2 went into the first slot by himself and hero 1 is being improved, which leaves three
  // for the second.
  expect([choice.isComplete, choice.isWaiting(1), places(choice.offered(1))]).toEqual([false, true, [3, 4, 5]]);
  choice.choose(
    1,
    [4, 3].map((index) => HeroBag.getGridDataByIndex(index)!),
  );
  // Slot by slot, and within a slot in the order chosen: 4 before 3.
  expect([choice.isComplete, choice.indexes, choice.ids]).toEqual([true, [2, 4, 3], [7, 7, 7]]);
  // The same question leaves the choice as it is.
  choice.begin(conditions, HeroBag.getGridDataByIndex(1));
  expect(choice.isComplete).toBe(true);

  HeroBag.GC_HERO_BAG_LOCK(4, 1);
  expect(choice.indexes).toEqual([2, 3]);
  HeroBag.GC_HERO_BAG_DELETE(2);
  HeroBag.GC_HERO_BAG_ADD(hero(2, { uuid: 'newcomer' }));
  // The newcomer has index 2 and id 7 like the one who left, and only the uuid differs, so he must
  // not inherit the place.
  expect([choice.isComplete, choice.indexes]).toEqual([false, [3]]);
});
