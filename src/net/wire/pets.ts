// Pets and their skins.
import { int8, int16, int32, list, received, sent, text } from './schema';

export const CG_PET_ACTIVE = sent(870, { value: int32 });
export const GC_PET_ACTIVE = received(877, 'PetHandler', { value: int32 });

export const CG_PET_COMBAT_QUERY = sent(348, { petCombatType: int32, value: int32 });
export const GC_PET_COMBAT_QUERY = received(350, 'PetHandler', {
  value: int8,
  value2: int8,
  value3: int32,
  value4: int32,
  pets: list('PetInfo'),
});
export const CG_PET_COMBAT_SET = sent(349, { value: int8, value2: int8, value3: int32 });
export const GC_PET_COMBAT_SET = received(351, 'PetHandler', { value: int8, value2: int8, value3: int32 });

export const CG_PET_HUANHUA_ACTIVE = sent(1000, { petId: int32 });
export const GC_PET_HUANHUA_ACTIVE = received(1015, 'PetHandler', { pet: 'PetInfo' });
export const CG_PET_HUANHUA_QUERY = sent(1009);
export const GC_PET_HUANHUA_QUERY = received(1023, 'PetHandler', { pets: list('PetInfo'), value: int32 });
/** 0 takes the skin off */
export const CG_PET_HUANHUA_SET = sent(1013, { petId: int32 });
export const GC_PET_HUANHUA_SET = received(1063, 'PetHandler', { value: int32 });

export const CG_PET_JUEXING_UP = sent(871, { value: int32 });

export const CG_PET_LV_UP = sent(872, { petId: int32 });
export const CG_PET_LV_UP_QUERY = sent(873, { value: int32 });
export const GC_PET_LV_UP_QUERY = received(879, 'PetHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  skills: list('SkillInfo'),
  items: list('ItemInfo'),
});

export const CG_PET_MAX_PREVIEW = sent(346, { petId: int32 });
export const GC_PET_MAX_PREVIEW = received(347, 'PetHandler', { pet: 'PetInfo' });

export const CG_PET_QUERY = sent(874);
export const GC_PET_QUERY = received(880, 'PetHandler', {
  pets: list('PetInfo'),
  attrs: list('AttrInfo'),
  value: int32,
  value2: int8,
  value3: int8,
});

export const CG_PET_SOUL_QUERY = sent(972);
export const GC_PET_SOUL_QUERY = received(996, 'PetHandler', {
  value: int32,
  value2: int32,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  item: 'ItemInfo',
});
export const CG_PET_SOUL_USE = sent(990);
export const GC_PET_SOUL_USE = received(997, 'PetHandler');

export const CG_PET_STAR_UP = sent(875, { value: int32 });
export const CG_PET_STAR_UP_QUERY = sent(876, { petId: int32 });
export const GC_PET_STAR_UP_QUERY = received(881, 'PetHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  items: list('ItemInfo'),
});

/** joined by "|" */
export const CG_PET_SWALLOW_DO = sent(1753, { petId: int32, materialIds: text, materialCounts: text });
export const CG_PET_SWALLOW_ITEM_SELECT = sent(1754, { value: int32 });
export const GC_PET_SWALLOW_ITEM_SELECT = received(1819, 'PetHandler', { value: int32, items: list('ItemInfo') });
export const CG_PET_SWALLOW_QUERY = sent(1755, { petId: int32 });
export const GC_PET_SWALLOW_QUERY = received(1820, 'PetHandler', {
  value: int32,
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  items: list('ItemInfo'),
  value2: int32,
  value3: int32,
  value4: int32,
  value5: int8,
  value6: int16,
  value7: int16,
});
