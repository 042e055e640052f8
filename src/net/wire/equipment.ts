// The smithy: strengthening, synthesis and dissolving; supreme equipment.
import { int8, int16, int32, list, received, record, sent } from './schema';

export const CG_EQUIP_BOOK_QUERY = sent(150, { page: int32 });
export const GC_EQUIP_BOOK_QUERY = received(701, 'ItemHandler', { value: int8, items: list('ItemInfo') });

export const CG_EQUIP_HECHENG_DO = sent(152, { itemId: int32, count: int32 });
export const GC_EQUIP_HECHENG_DO = received(703, 'EquipHandler', { item: 'ItemInfo' });
export const CG_EQUIP_HECHENG_QUERY = sent(153, { equipmentKind: int32 });

export const EquipHechengInfo = record({ itemData: list('ItemInfo'), cnt: int32, price: int32 });
export const GC_EQUIP_HECHENG_QUERY = received(704, 'EquipHandler', {
  value: int8,
  equipHechengs: list('EquipHechengInfo'),
});
export const CG_EQUIP_HECHENG_QUICK_DO = sent(696, { value: int8 });
export const GC_EQUIP_HECHENG_QUICK_DO = received(700, 'EquipHandler', { items: list('ItemInfo') });
export const CG_EQUIP_HECHENG_QUICK_QUERY = sent(697, { value: int8 });
export const GC_EQUIP_HECHENG_QUICK_QUERY = received(749, 'EquipHandler', {
  value: int8,
  items: list('ItemInfo'),
  value2: int32,
});

export const CG_EQUIP_STRENGTHEN_DO = sent(151, {
  value: int32,
  value2: int16,
  value3: int32,
  value4: int8,
  value5: int8,
});
export const GC_EQUIP_STRENGTHEN_DO = received(936, 'EquipHandler', {
  value: int32,
  value2: int16,
  value3: int32,
  value4: int8,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  value5: int8,
});
export const GC_EQUIP_STRENGTHEN_MASTER_ACTIVE = received(956, 'EquipHandler', {
  value: int8,
  value2: int8,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
});
export const CG_EQUIP_STRENGTHEN_MASTER_QUERY = sent(702, { value: int32, value2: int16 });
export const GC_EQUIP_STRENGTHEN_MASTER_QUERY = received(937, 'EquipHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  value4: int8,
  value5: int16,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
});
export const CG_EQUIP_STRENGTHEN_QUERY = sent(935, { value: int32, value2: int16, value3: int8, value4: int8 });

export const EquipStrengthenInfo = record({
  equipPos: int8,
  strengthenLvEquip: int16,
  strengthenLvHero: int16,
  attrsEquip: list('AttrInfo'),
  attrsHero: list('AttrInfo'),
  costItems: list('ItemInfo'),
});
export const GC_EQUIP_STRENGTHEN_QUERY = received(938, 'EquipHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  items: list('ItemInfo'),
  value4: int32,
  value5: int8,
  value6: int16,
  equipStrengthens: list('EquipStrengthenInfo'),
});

export const CG_FENJIE = sent(158, { value: int8, values: list(int32), values2: list(int32) });
export const GC_FENJIE = received(708, 'EquipHandler', { value: int8, items: list('ItemInfo') });

export const CG_HECHENG_QUERY = sent(222, { kind: int32 });

export const HechengHeroInfo = record({ heroSimple: 'HeroBriefInfo', conditionList: list('HeroMaterialInfo') });
export const GC_HECHENG_QUERY = received(760, 'EquipHandler', { value: int8, hechengHeros: list('HechengHeroInfo') });

export const GC_HECHENG_REDS = received(325, 'EquipHandler', { values: list(int8), value: int8 });

export const CG_ZHIZUN_UP_DO = sent(916, { value: int32, value2: int32, value3: int32 });
export const GC_ZHIZUN_UP_DO = received(922, 'ItemHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  item: 'ItemInfo',
});
export const CG_ZHIZUN_UP_QUERY = sent(921, { value: int32, value2: int32, value3: int32 });
export const GC_ZHIZUN_UP_QUERY = received(923, 'ItemHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  item: 'ItemInfo',
  value4: int16,
  items: list('ItemInfo'),
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
});
