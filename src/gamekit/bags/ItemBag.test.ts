import { beforeEach, expect, test } from 'vitest';
import { AttrId } from '../../data/attributes';
import { ItemConst } from '../../data/ItemConst';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { resetStores } from '../../engine/store';
import { ItemEquipInfo, ItemInfo, ItemSuipianInfo } from '../../net/records';
import { ItemBag } from './ItemBag';

beforeEach(resetStores);

const item = (id: number, fields: Partial<ItemInfo> = {}) =>
  Object.assign(new ItemInfo(), { id, cnt: 1, mainType: 1, subType: 1 }, fields);
const fragment = (id: number, cnt: number, rare: number, camp: number) =>
  item(id, { cnt, rare, subType: 2, suipian: [set(new ItemSuipianInfo(), { camp, fullcnt: 10 })] });
const equip = (id: number, rare: number, level: number, subType = 1) =>
  item(id, { mainType: 2, subType, rare, equip: [set(new ItemEquipInfo(), { level })] });
const ids = (items: { id: number }[]) => items.map(({ id }) => id);

test('a bag comes in pieces, a first one or an empty one replaces all', () => {
  ItemBag.GC_BAG_LIST([item(1), item(2)], 1);
  ItemBag.GC_BAG_LIST([item(2, { cnt: 5 }), item(3)], 0);
  expect([1, 2, 3].map((id) => ItemBag.getCountByID(id))).toEqual([1, 5, 1]);
  ItemBag.GC_BAG_LIST([item(4)], 1);
  expect([...ItemBag.datas.keys()]).toEqual([4]);
  ItemBag.GC_BAG_LIST([], 0);
  expect(ItemBag.datas.size).toBe(0);
});

test('what is gone stays what it was for whoever still shows it', () => {
  ItemBag.GC_BAG_LIST([item(1, { name: 'tea', cnt: 3 })], 1);
  const tea = ItemBag.getGridDataByID(1);
  ItemBag.GC_BAG_CHANGE(1, 2, []);
  expect([tea?.cnt, tea?.source.cnt]).toEqual([2, 2]);
  ItemBag.GC_BAG_CHANGE(1, 0, []);
  ItemBag.GC_BAG_CHANGE(2, 1, [item(2, { name: 'rice' })]);
  // Nothing is known of it.
  ItemBag.GC_BAG_CHANGE(9, 4, []);
  expect([tea?.id, tea?.name, tea?.cnt]).toEqual([1, 'tea', 0]);
  expect([...ItemBag.datas.keys()]).toEqual([2]);
});

test('money is counted where the player has it', () => {
  ItemBag.GC_BAG_LIST([item(ItemConst.ITEM_GOLD, { cnt: 7 })], 1);
  RoleData.setAttrValue(AttrId.JINBI, 500);
  RoleData.setAttrValue(AttrId.ZUANSHI, 80);
  expect([ItemConst.ITEM_GOLD, ItemConst.ITEM_ZUANSHI].map((id) => ItemBag.getCountByID(id))).toEqual([500, 80]);
});

test('each tab has its things, in the order in which players want them', () => {
  ItemBag.GC_BAG_LIST(
    [
      ...[item(11, { rare: 2 }), item(12, { rare: 5 }), item(10, { rare: 2, subType: 4 })],
      // Complete ones come first, then the rarest, then by camp.
      ...[fragment(20, 9, 5, 1), fragment(24, 10, 4, 1), fragment(22, 9, 5, 2), fragment(21, 9, 5, 2)],
      ...[equip(30, 4, 0), equip(32, 4, 2, 3), equip(31, 4, 0), equip(33, 6, 0, 6), equip(34, 6, 0, 5)],
      ...[item(50, { mainType: 5 }), item(60, { subType: 3 })],
    ],
    1,
  );
  const tabs = [0, 1, 2, 3, 10, 4].map((tab) => ids(ItemBag.getDatasByBagMainIndex(tab)));
  expect(tabs).toEqual([[32, 30, 31], [12, 10, 11], [24, 20, 21, 22], [33], [50], []]);
  expect(ids(ItemBag.getEquipsByPos(1))).toEqual([30, 31]);
  expect(ids(ItemBag.getDatasByType(2))).toEqual([33, 34, 32, 30, 31]);
});
