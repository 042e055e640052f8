// Pets and their skins.
import { int8, int16, int32, list, received, sent, text } from './schema';

/**
 * Ids follow no fixed step between request and answer: 870 goes out and 877 comes back. Each
 * direction has to be looked up by its own number.
 */
export const CG_PET_ACTIVE = sent(870, { petId: int32 });
export const GC_PET_ACTIVE = received(877, { petId: int32 });

/** `slot` is always 1. */
export const CG_PET_COMBAT_QUERY = sent(348, { combatType: int32, slot: int32 });
/**
 * `combatType` and `slot` go out as int32 but come back as int8. The fixed part before the count
 * of `pets` is therefore 1 + 1 + 4 + 4 = 10 bytes.
 */
export const GC_PET_COMBAT_QUERY = received(350, {
  combatType: int8,
  slot: int8,
  petId: int32,
  huanhuaId: int32,
  pets: list('PetInfo'),
});

/** `slot` is always 1. */
export const CG_PET_COMBAT_SET = sent(349, { combatType: int8, slot: int8, petId: int32 });
/**
 * Brings only the id of the pet, so its details have to come from a `PetInfo` received elsewhere.
 */
export const GC_PET_COMBAT_SET = received(351, { combatType: int8, slot: int8, petId: int32 });

export const CG_PET_HUANHUA_ACTIVE = sent(1000, { petId: int32 });
/**
 * A skin travels as a `PetInfo`: its id is in `petID` and its remaining seconds are in `endTime`,
 * where -1 means for good and not expired.
 */
export const GC_PET_HUANHUA_ACTIVE = received(1015, { skin: 'PetInfo' });
export const CG_PET_HUANHUA_QUERY = sent(1009);
export const GC_PET_HUANHUA_QUERY = received(1023, { skins: list('PetInfo'), huanhuaId: int32 });
export const CG_PET_HUANHUA_SET = sent(1013, { petId: int32 }); // 0 takes the skin off
/**
 * The id goes out as `petId` and comes back as `huanhuaId`; both name a skin here.
 */
export const GC_PET_HUANHUA_SET = received(1063, { huanhuaId: int32 });

/**
 * Only the pet is named, here and in the level-up below. Neither a cost nor a target level can be
 * passed.
 */
export const CG_PET_JUEXING_UP = sent(871, { petId: int32 });
export const CG_PET_LV_UP = sent(872, { petId: int32 });

export const CG_PET_LV_UP_QUERY = sent(873, { petId: int32 });
export const GC_PET_LV_UP_QUERY = received(879, {
  petId: int32,
  unused: int16,
  state: int8,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  skills: list('SkillInfo'),
  costs: list('ItemInfo'),
});

export const CG_PET_MAX_PREVIEW = sent(346, { petId: int32 });
/**
 * The preview has the same shape as an owned pet and no mark of its own, so it must be kept apart
 * from the pets of `GC_PET_QUERY`.
 */
export const GC_PET_MAX_PREVIEW = received(347, { pet: 'PetInfo' });

export const CG_PET_QUERY = sent(874);
/**
 * `huanhuaRed` and `soulRed` stand beside the list because they don't belong to a single pet; the
 * bits for one pet are in its `redPointFlag`.
 */
export const GC_PET_QUERY = received(880, {
  pets: list('PetInfo'),
  totalAttrs: list('AttrInfo'),
  huanhuaId: int32,
  huanhuaRed: int8,
  soulRed: int8,
});

export const CG_PET_SOUL_QUERY = sent(972);
/**
 * `item` is one inline record and so is present in each answer, unlike the `costs` lists
 * elsewhere, which can be empty.
 */
export const GC_PET_SOUL_QUERY = received(996, {
  cnt: int32,
  maxCnt: int32,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  item: 'ItemInfo',
});

export const CG_PET_SOUL_USE = sent(990);
export const GC_PET_SOUL_USE = received(997);

export const CG_PET_STAR_UP = sent(875, { petId: int32 });

export const CG_PET_STAR_UP_QUERY = sent(876, { petId: int32 });
export const GC_PET_STAR_UP_QUERY = received(881, {
  petId: int32,
  star: int16,
  state: int8,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
});

/**
 * The two texts run in parallel, so both need the same number of parts in the same order.
 * "101|102" with "3|1" offers three of item 101 and one of item 102.
 */
export const CG_PET_SWALLOW_DO = sent(1753, {
  petId: int32,
  materialIds: text, // joined by "|"
  materialCounts: text, // joined by "|"
});

export const CG_PET_SWALLOW_ITEM_SELECT = sent(1754, { petId: int32 });
export const GC_PET_SWALLOW_ITEM_SELECT = received(1819, { petId: int32, materials: list('ItemInfo') });

export const CG_PET_SWALLOW_QUERY = sent(1755, { petId: int32 });
/**
 * Unlike the level and star queries, this answer doesn't name the pet. The caller has to remember
 * which `petId` it asked about.
 */
export const GC_PET_SWALLOW_QUERY = received(1820, {
  canSwallow: int32,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
  materialFrame: int32,
  materialCnt: int32,
  materialIcon: int32,
  isRed: int8,
  maxLv: int16,
  nextMaxLv: int16,
});
