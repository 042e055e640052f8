import { beforeEach, expect, test } from 'vitest';
import { ItemConst } from '../../data/ItemConst';
import { set } from '../../engine/set';
import { resetStores } from '../../engine/store';
import { FuwenInfo, FuwenSkillInfo, ItemInfo } from '../../net/records';
import { RuneBag } from './RuneBag';

beforeEach(resetStores);

/** Skills by their grades; a rare one has a fraction. */
const rune = (index: number, rare: number, skills: number[] = [], id = 1) =>
  set(new ItemInfo(), {
    id,
    rare,
    fuwen: [
      set(new FuwenInfo(), {
        index,
        skills: skills.map((grade) =>
          set(new FuwenSkillInfo(), { lv: Math.floor(grade), isRare: Number(grade % 1 > 0) }),
        ),
      }),
    ],
  });
const places = () => RuneBag.getDatasByType().map(({ index }) => index);

test('the best runes come first', () => {
  RuneBag.GC_FUWEN_BAG_LIST([rune(1, 5), rune(2, 6, [3, 1.5]), rune(3, 6, [2, 2, 1.5]), rune(4, 6, [3, 3])]);
  RuneBag.GC_FUWEN_BAG_LIST([rune(5, 5, [], 2), rune(6, 5)]);
  expect(places()).toEqual([3, 2, 4, 5, 1, 6]);
});

test('nothing is made of dragon runes, and a login begins with an empty bag', () => {
  const { ITEM_DRAGON_RUNE } = ItemConst;
  RuneBag.GC_FUWEN_BAG_LIST([rune(1, 6, [], ITEM_DRAGON_RUNE), rune(2, 6), rune(3, 6, [], 2), rune(4, 5)]);
  const found = [RuneBag.getDatasByRare(6), RuneBag.getDatasByID(ITEM_DRAGON_RUNE)];
  expect(found.map((runes) => runes.map(({ index }) => index))).toEqual([[3, 2], [1]]);
  RuneBag.clear();
  RuneBag.GC_FUWEN_BAG_LIST([rune(4, 5)]);
  expect(places()).toEqual([4]);
});

test('a rune that has changed stays the same object for whoever shows it', () => {
  RuneBag.GC_FUWEN_BAG_LIST([rune(1, 5), rune(2, 4)]);
  const shown = RuneBag.getGridDataByIndex(1)!;
  RuneBag.GC_FUWEN_BAG_CHANGE(1, 1, [rune(1, 6, [1])]);
  expect([RuneBag.getGridDataByIndex(1), shown.rare, shown.skills.length]).toEqual([shown, 6, 1]);
  RuneBag.GC_FUWEN_BAG_CHANGE(1, 0, [rune(7, 3)]);
  RuneBag.GC_FUWEN_BAG_CHANGE(0, 2, []);
  RuneBag.GC_FUWEN_BAG_CHANGE(0, 99, []);
  expect(places()).toEqual([1, 7]);
});
