import { beforeEach, expect, test } from 'vitest';
import { AttrId } from '../../../data/attributes';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { resetStores } from '../../../engine/store';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { canAfford } from '../../../gamekit/growth/showCosts';
import { EquipHechengInfo, ItemInfo } from '../../../net/records';
import { isAffordable, stockFor } from './recipes';

beforeEach(resetStores);

const [ORE, GOLD] = [7, 101];
const item = (id: number, cnt: number) => set(new ItemInfo(), { id, cnt });
const recipe = set(new EquipHechengInfo(), { itemData: [item(8, 1), item(ORE, 1)], cnt: 3, price: 500 });

test.each([
  { ore: 7, gold: 500, products: 2, isEnough: true },
  { ore: 7, gold: 499, products: 2, isEnough: false },
  { ore: 3, gold: 9999, products: 1, isEnough: true },
  { ore: 2, gold: 9999, products: 0, isEnough: false },
])('$ore of 3 and $gold of 500', ({ ore, gold, products, isEnough }) => {
  ItemBag.GC_BAG_LIST([item(ORE, ore)], 1);
  RoleData.setAttrValue(AttrId.JINBI, gold);
  expect(stockFor(recipe)).toEqual({ held: ore, products });
  expect(isAffordable(recipe)).toBe(isEnough);
  expect(canAfford([item(ORE, 3), item(GOLD, 500)])).toBe(isEnough);
  // What can't be had at any price.
  expect(canAfford([])).toBe(false);
});
