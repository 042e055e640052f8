/*
 * Checks `marksOf` on five packs, of which only two should get a mark.
 */
import { expect, test } from 'vitest';
import { ItemConst } from '../../../src/data/ItemConst';
import type { Goods } from '../../kit';
import { DOUBLE, GREAT, marksOf } from './marks';

test('a pack is marked for what it brings for the money, against the first that has the same', () => {
  const item = ItemConst.ITEM_ZHAOJINLIN;
  // For the money they bring 0, 1/3, 1/3, 2/5 and 2/3 of the item. The second sets the measure, so
  // the fourth is better and the fifth twice as good.
  const packs: { cost: number; goods: Goods }[] = [
    { cost: 1, goods: { [ItemConst.ITEM_GOLD]: 9000 } },
    { cost: 6, goods: { [item]: 2 } },
    { cost: 30, goods: { [item]: 10 } },
    { cost: 30, goods: { [item]: 12 } },
    { cost: 60, goods: { [item]: 40 } },
  ];
  const marks = marksOf(packs, item).map(({ id, jiaoBiao: [mark] = [] }) => [id, mark?.jiaoBiao]);
  expect(marks).toEqual([
    [4, GREAT],
    [5, DOUBLE],
  ]);
});
