import { beforeEach, expect, test } from 'vitest';
import { set } from '../../engine/set';
import { resetStores } from '../../engine/store';
import { AttrInfo, EquipQiLingInfo, HeroBriefInfo, ItemInfo, QiLingInfo, QiLingSlotInfo } from '../../net/records';
import { HeroBag } from './HeroBag';
import { HeroGear } from './HeroGear';

beforeEach(resetStores);

const hero = (index: number, uuid = `u${index}`) => set(new HeroBriefInfo(), { index, uuid, id: 7 });
const at = (index: number) => HeroGear.of(HeroBag.getGridDataByIndex(index));
const item = (id: number, subType: number) => set(new ItemInfo(), { id, subType });
const spirits = (subType: number) =>
  set(new EquipQiLingInfo(), { subType, list: [set(new QiLingSlotInfo(), { pos: 1, status: 1 })] });

test('what a hero wears follows what goes on and off, and is never another one’s', () => {
  HeroBag.GC_HERO_BAG_LIST([hero(1), hero(2)], 1);
  const told = { heroId: 7, fuwens: [], fuwenStates: [1, 0], strengthenLvs: [3, 0, 0, 0], qilings: [] };
  HeroGear.GC_HERO_EQUIP_QUERY({ ...told, heroIndex: 1, equips: [item(10, 1), item(60, 6)] });
  const on = { heroId: 7, heroIndex: 1, strengthenLv: 8, equip: item(20, 2), qilings: [spirits(2)] };
  HeroGear.GC_HERO_EQUIP_PUTON(on);
  HeroGear.GC_HERO_EQUIP_PUTOFF({ heroId: 7, heroIndex: 1, subType: 1, unused: 0 });
  expect([...at(1)!.equips.keys(), at(1)!.strengthenLvs]).toEqual([6, 2, [3, 8, 0, 0]]);
  expect(at(2)).toBeUndefined();

  const spirit = set(new QiLingInfo(), { id: 5 });
  HeroGear.GC_QILING_PUT({ heroId: 7, heroIndex: 1, subType: 2, slot: 1, qilings: [spirit] });
  expect(at(1)!.spirits.get(2)![0].qiling).toEqual([spirit]);

  HeroBag.GC_HERO_BAG_DELETE(1);
  HeroBag.GC_HERO_BAG_ADD(hero(1, 'newcomer'));
  expect(at(1)).toBeUndefined();
});

test('a rune on a hero has the level that it was given there', () => {
  HeroBag.GC_HERO_BAG_LIST([hero(1)], 1);
  const told = { heroId: 7, heroIndex: 1, fuwens: [], fuwenStates: [1, 1], strengthenLvs: [], qilings: [], equips: [] };
  HeroGear.GC_HERO_EQUIP_QUERY(told);
  const rune = set(new ItemInfo(), { id: 500 });
  rune.fuwen = [{ id: 500, index: -1, lv: 1, attrs: [], skills: [] } as never];
  HeroGear.GC_FUWEN_PUTON({ heroId: 7, heroIndex: 1, slot: 2, fuwen: rune });
  const attrs = [set(new AttrInfo(), { key: 101, value: 9 })];
  const level = { fuwenId: 500, index: -1, heroId: 7, heroIndex: 1, status: 0, lv: 4, attrs, nextAttrs: [], costs: [] };
  HeroGear.GC_FUWEN_LV_UP_QUERY({ ...level, slot: 1, lv: 9 });
  HeroGear.GC_FUWEN_LV_UP_QUERY({ ...level, slot: 2 });
  expect(at(1)!.runes.get(2)!.fuwen[0]).toMatchObject({ lv: 4, attrs });
  HeroGear.GC_FUWEN_PUTOFF({ heroId: 7, heroIndex: 1, slot: 2 });
  expect(at(1)!.runes.size).toBe(0);
});
