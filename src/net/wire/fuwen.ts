// Runes.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * A worn rune is placed by hero and `pos`, whereas a rune in the bag is addressed by an index.
 */
export const FuwenWornInfo = record({ fuwen: 'ItemInfo', pos: int8, heroID: int32, heroIndex: int32 });
export const GC_FUWEN_ALL_LIST = received(1314, { fuwens: list('FuwenWornInfo'), unused: int8 });

export const CG_FUWEN_ATTR_QUERY = sent(181);
/**
 * Both lists are of the same type, so only their order and names keep them apart.
 */
export const GC_FUWEN_ATTR_QUERY = received(727, { attrs: list('AttrInfo'), attrs2: list('AttrInfo') });

/** A count of 0 removes the rune. */
export const GC_FUWEN_BAG_CHANGE = received(728, { cnt: int32, index: int16, items: list('ItemInfo') });

/**
 * This is the bag as a list, while `GC_FUWEN_BAG_CHANGE` alters a single `index`.
 */
export const GC_FUWEN_BAG_LIST = received(729, { items: list('ItemInfo') });

export const CG_FUWEN_EXCHANGE = sent(182);
/**
 * It has the same shape as the query answer below, so only the message number separates a finished
 * exchange from one merely looked at.
 */
export const GC_FUWEN_EXCHANGE = received(730, { item: 'ItemInfo' });
export const CG_FUWEN_EXCHANGE_QUERY = sent(183);
export const GC_FUWEN_EXCHANGE_QUERY = received(731, { item: 'ItemInfo' });

/**
 * `index` is needed beside `fuwenId` because several runes of one id may be in the bag.
 */
export const CG_FUWEN_FENJIE = sent(184, { fuwenId: int32, index: int32 });
export const GC_FUWEN_FENJIE = received(732);

/**
 * Runes are picked by index alone, so two equal ones can be used together. The outcome comes under
 * one of two numbers, `GC_FUWEN_HECHENG_SUCCESS` or `GC_FUWEN_HECHENG_FAIL`, and a caller waiting
 * for only the first would hang on a failure.
 */
export const CG_FUWEN_HECHENG = sent(185, { indexes: list(int32) });
export const GC_FUWEN_HECHENG_FAIL = received(733, { unused: int16, unused2: int16 });

export const CG_FUWEN_HECHENG_QUERY = sent(186, { fuwenId: int32, count: int32 });
/**
 * `rate` is a whole percentage: 75 means three tries in four. The unused fields have different
 * types, so keep each one in place and as it is declared.
 */
export const GC_FUWEN_HECHENG_QUERY = received(734, {
  rate: int8, // percent
  price: int32,
  fuwen: 'ItemInfo',
  unused: int16,
  unused2: int16,
  unused3: text,
  unused4: text,
  unused5: list('AttrInfo'),
  unused6: list('AttrInfo'),
});

export const GC_FUWEN_HECHENG_SUCCESS = received(735, { fuwen: 'ItemInfo' });

/**
 * `costIndex` names a second rune or item beside the one being worked on, so do not confuse it
 * with `index`. The small types here differ from the query below, which sends the same kind of
 * values as int32.
 */
export const CG_FUWEN_JINGLIAN_DO = sent(1711, {
  fuwenId: int32,
  index: int16,
  slot: int8,
  heroId: int32,
  heroIndex: int16,
  costIndex: int16,
});
export const GC_FUWEN_JINGLIAN_DO = received(1713, { flag: int8 });

/**
 * The place is called `fuwenIndex` and `position` here but `index` and `slot` in the answer, so
 * copying fields by name from one to the other would miss them.
 */
export const CG_FUWEN_JINGLIAN_QUERY = sent(1712, {
  fuwenId: int32,
  fuwenIndex: int32,
  position: int32,
  heroId: int32,
  heroIndex: int32,
});
export const GC_FUWEN_JINGLIAN_QUERY = received(1714, {
  fuwenId: int32,
  index: int16,
  slot: int8,
  heroId: int32,
  heroIndex: int16,
  costs: list('ItemInfo'),
  fuwen: 'ItemInfo',
  flag: int8,
});

/**
 * Takes the same five fields in the same order as `CG_FUWEN_LV_UP_QUERY`, so the values used for
 * the query can be sent again.
 */
export const CG_FUWEN_LV_UP = sent(584, { fuwenId: int32, index: int32, slot: int32, heroId: int32, heroIndex: int32 });

/** The last three are 0 for a rune in the bag. */
export const CG_FUWEN_LV_UP_QUERY = sent(585, {
  fuwenId: int32,
  index: int32,
  slot: int32,
  heroId: int32,
  heroIndex: int32,
});
/**
 * The address comes back complete, though in smaller types than it was sent: an `index` above
 * 32767 would fit the request but not this answer.
 */
export const GC_FUWEN_LV_UP_QUERY = received(592, {
  fuwenId: int32,
  index: int16,
  slot: int8,
  heroId: int32,
  heroIndex: int16,
  status: int8,
  lv: int16,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
});

export const CG_FUWEN_PUTOFF = sent(187, { heroId: int32, heroIndex: int32, slot: int32 });
export const GC_FUWEN_PUTOFF = received(736, { heroId: int32, heroIndex: int16, slot: int8 });

/**
 * `index` says which rune to take from the bag. The answer drops it and gives the rune itself, now
 * at `slot` of the hero.
 */
export const CG_FUWEN_PUTON = sent(188, { heroId: int32, heroIndex: int32, slot: int32, index: int32 });
export const GC_FUWEN_PUTON = received(737, {
  heroId: int32,
  heroIndex: int16,
  slot: int8,
  fuwen: 'ItemInfo',
});

/**
 * No slot and no index are sent, so the choice of runes is not the caller's.
 */
export const CG_FUWEN_PUTON_QUICK = sent(588, { heroId: int32, heroIndex: int32 });

export const CG_FUWEN_RARE_SKILL_QUERY = sent(189, { rare: int32 });
export const GC_FUWEN_RARE_SKILL_QUERY = received(738, { skills: list('FuwenSkillInfo'), rare: int8 });

/**
 * This names no rune, unlike `CG_FUWEN_REFINE_QUERY`, so the rune has to be settled before this is
 * sent.
 */
export const CG_FUWEN_REFINE_DO = sent(1307);
export const GC_FUWEN_REFINE_DO = received(1315, { fuwen: 'ItemInfo' });
export const CG_FUWEN_REFINE_LIST_QUERY = sent(1311);
export const CG_FUWEN_REFINE_PREVIEW_QUERY = sent(1312);
export const GC_FUWEN_REFINE_PREVIEW_QUERY = received(1316, { fuwen: 'ItemInfo' });

export const FuwenRefineDescInfo = record({ desc: text });
export const CG_FUWEN_REFINE_QUERY = sent(1313, {
  fuwenId: int32,
  index: int16,
  slot: int8,
  heroId: int32,
  heroIndex: int16,
});
export const GC_FUWEN_REFINE_QUERY = received(1317, {
  fuwen: 'ItemInfo',
  costs: list('ItemInfo'),
  descs: list('FuwenRefineDescInfo'),
});

/**
 * Here `slot` comes last, while the refresh query and the save have it before `heroId`. All five
 * are int32, so values passed in the wrong order would raise no type error and would point to
 * another hero or slot.
 */
export const CG_FUWEN_REFRESH_DO = sent(190, {
  fuwenId: int32,
  index: int32,
  heroId: int32,
  heroIndex: int32,
  slot: int32,
});
/**
 * The only field is unused, so the new result has to be read from `fuwenTemp` in
 * `GC_FUWEN_REFRESH_QUERY`.
 */
export const GC_FUWEN_REFRESH_DO = received(739, { unused: 'ItemInfo' });

/** The last three are 0 for a rune in the bag. */
export const CG_FUWEN_REFRESH_QUERY = sent(191, {
  fuwenId: int32,
  index: int32,
  slot: int32,
  heroId: int32,
  heroIndex: int32,
});
/** `fuwenTemp` is the result not yet saved; at `needCnt` comes the lucky refresh. */
export const GC_FUWEN_REFRESH_QUERY = received(740, {
  fuwen: 'FuwenInfo',
  fuwenTemp: 'FuwenInfo',
  costJinbi: int32,
  costJinghua: int32,
  refreshCnt: int8,
  needCnt: int8,
});

/**
 * A refresh alone leaves `fuwen` and `fuwenTemp` side by side; this separate request is what keeps
 * the new one.
 */
export const CG_FUWEN_REFRESH_SAVE = sent(192, {
  fuwenId: int32,
  index: int32,
  slot: int32,
  heroId: int32,
  heroIndex: int32,
});

/**
 * Choices are made slot by slot: this lists the attributes for one slot,
 * `CG_FUWEN_SELECT_ATTR_SELECT` picks one by `attrKey`, and `CG_FUWEN_SELECT_SURE` then speaks for
 * the whole item.
 */
export const CG_FUWEN_SELECT_ATTR_QUERY = sent(1337, { itemId: int32, slot: int32 });
export const GC_FUWEN_SELECT_ATTR_QUERY = received(1342, {
  itemId: int32,
  slot: int8,
  attrs: list('AttrInfo'),
});

export const CG_FUWEN_SELECT_ATTR_SELECT = sent(1338, { itemId: int32, slot: int32, attrKey: int32 });

export const CG_FUWEN_SELECT_QUERY = sent(1339, { itemId: int32 });
export const GC_FUWEN_SELECT_QUERY = received(1343, {
  item: 'ItemInfo',
  attrs: list('AttrInfo'),
  skills: list('FuwenSkillInfo'),
  unused: int32,
  unused2: int32,
});

/**
 * Runs parallel to the attribute query, but the pick goes out as a `skillId`. `slot` is int32 in
 * the request and int8 in the answer.
 */
export const CG_FUWEN_SELECT_SKILL_QUERY = sent(1340, { itemId: int32, slot: int32 });
export const GC_FUWEN_SELECT_SKILL_QUERY = received(1344, {
  itemId: int32,
  slot: int8,
  skills: list('FuwenSkillInfo'),
});

export const CG_FUWEN_SELECT_SKILL_SELECT = sent(1341, { itemId: int32, slot: int32, skillId: int32 });
export const CG_FUWEN_SELECT_SURE = sent(1345, { itemId: int32 });
export const GC_FUWEN_SELECT_SURE = received(1346, { unused: int32 });

export const CG_FUWEN_SMELT_VAL_QUERY = sent(193);
/**
 * `smeltValue` is int16, so it cannot exceed 32767.
 */
export const GC_FUWEN_SMELT_VAL_QUERY = received(741, { smeltValue: int16 });

export const CG_FUWEN_TUPO = sent(587, { fuwenId: int32, index: int32, slot: int32, heroId: int32, heroIndex: int32 });

/**
 * `slot` comes before the hero here, the reverse of `CG_FUWEN_PUTON`. The answer names only the
 * slot, so remember which hero was meant.
 */
export const CG_FUWEN_UNLOCK_GRID = sent(194, { slot: int32, heroId: int32, heroIndex: int32 });
export const GC_FUWEN_UNLOCK_GRID = received(742, { state: int8, slot: int8 });
