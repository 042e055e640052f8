// What heroes wear: equipment, soul casting, crystals and relics.
import { int8, int16, int32, list, received, record, sent } from './schema';

/**
 * `heroIndex` and `subType` are int32 in the request but int16 and int8 in the reply. An index of
 * 40000 would fit the first and not the second, so the narrower range is the one to respect.
 */
export const CG_HERO_EQUIP_PUTOFF = sent(233, { heroId: int32, heroIndex: int32, subType: int32 });
export const GC_HERO_EQUIP_PUTOFF = received(778, {
  heroId: int32,
  heroIndex: int16,
  subType: int8,
  unused: int16,
});

/**
 * Without a `subType` the request names the whole hero and no single slot, unlike
 * `CG_HERO_EQUIP_PUTOFF`.
 */
export const CG_HERO_EQUIP_PUTOFF_QUICK = sent(234, { heroId: int32, heroIndex: int32 });

/**
 * `qiling` is a list although it belongs to one slot, so check its length before reading the first
 * entry.
 */
export const QiLingSlotInfo = record({ pos: int8, qiling: list('QiLingInfo'), status: int32 });
/**
 * The key `list` does not hide the imported function of that name: a property key creates no
 * variable, so the call beside it still reaches the import.
 */
export const EquipQiLingInfo = record({ subType: int8, list: list('QiLingSlotInfo') });
export const CG_HERO_EQUIP_PUTON = sent(235, { heroId: int32, heroIndex: int32, itemId: int32 });
/**
 * `strengthenLv` is a single number for the piece just put on, while `GC_HERO_EQUIP_QUERY` sends a
 * list of them. Code that merges this reply has to find the right position itself.
 */
export const GC_HERO_EQUIP_PUTON = received(779, {
  heroId: int32,
  heroIndex: int16,
  equip: 'ItemInfo',
  strengthenLv: int16,
  qilings: list('EquipQiLingInfo'),
});

/** The best item for each slot, 0 for none. */
export const CG_HERO_EQUIP_PUTON_QUICK = sent(236, {
  heroId: int32,
  heroIndex: int32,
  equip1: int32,
  equip2: int32,
  equip3: int32,
  equip4: int32,
  equip6: int32,
});

export const CG_HERO_EQUIP_QUERY = sent(237, { heroId: int32, heroIndex: int32 });
/**
 * `fuwenStates` and `strengthenLvs` are bare numbers without a slot key, so they can be read by
 * position alone and must not be sorted or filtered. The entries of `qilings` name their `subType`
 * and can be looked up by it.
 */
export const GC_HERO_EQUIP_QUERY = received(780, {
  heroId: int32,
  heroIndex: int16,
  equips: list('ItemInfo'),
  fuwens: list('HeroFuwenSlotInfo'),
  fuwenStates: list(int8),
  strengthenLvs: list(int16),
  qilings: list('EquipQiLingInfo'),
});

export const EquipSoulPreviewInfo = record({ lv: int16, upValue: int32, skill: 'SkillInfo' });
export const CG_HERO_EQUIP_ZHUHUN_PREVIEW = sent(1366, { heroId: int32, heroIndex: int32, equipPos: int32 });
export const GC_HERO_EQUIP_ZHUHUN_PREVIEW = received(1371, { levels: list('EquipSoulPreviewInfo') });

/**
 * `baseValues` and `nextBaseValues` give the attributes before and after the next step. `nowSkill`
 * is a list, so a soul without a skill can be sent as an empty one, whereas `EquipSoulPreviewInfo`
 * holds exactly one skill.
 */
export const EquipSoulInfo = record({
  pos: int8,
  lv: int16,
  canDo: int8,
  state: int8,
  cost: list('ItemInfo'),
  needHero: list('HeroBriefInfo'),
  nowSkill: list('SkillInfo'),
  upValue: int32,
  nextValue: int32,
  nextUpLV: int16,
  canReset: int8,
  nextBaseValues: list('AttrInfo'),
  baseValues: list('AttrInfo'),
});
export const EquipSoulSlotInfo = record({ pos: int8, lv: int16, isRed: int8 });
export const CG_HERO_EQUIP_ZHUHUN_QUERY = sent(1367, { heroId: int32, heroIndex: int32, equipPos: int32 });
/**
 * `soul` holds the full details of one position and `slots` the short form of several, so moving
 * to another position takes a new request.
 */
export const GC_HERO_EQUIP_ZHUHUN_QUERY = received(1372, {
  soul: 'EquipSoulInfo',
  slots: list('EquipSoulSlotInfo'),
});

export const CG_HERO_EQUIP_ZHUHUN_RESET = sent(1368, { heroId: int32, heroIndex: int32, equipPos: int32 });

/**
 * Takes the same three fields as `CG_HERO_EQUIP_ZHUHUN_RESET` but asks for the price and the
 * returned items. Send this one to show a confirmation and the other to carry the reset out.
 */
export const CG_HERO_EQUIP_ZHUHUN_RESET_QUERY = sent(1369, { heroId: int32, heroIndex: int32, equipPos: int32 });
export const GC_HERO_EQUIP_ZHUHUN_RESET_QUERY = received(1373, {
  returned: list('ItemInfo'),
  cost: 'ItemInfo',
});

/**
 * The position is called `slot` and is int8 here, while the neighbouring requests call it
 * `equipPos` and use int32. The material is one id with one index, so each request spends a single
 * material.
 */
export const CG_HERO_EQUIP_ZHUHUN_UP = sent(1370, {
  heroId: int32,
  heroIndex: int32,
  slot: int8,
  materialId: int32,
  materialIndex: int32,
});
/**
 * Neither hero nor slot comes back, so the caller has to remember which request this answers.
 */
export const GC_HERO_EQUIP_ZHUHUN_UP = received(1374, {
  oldValue: int32,
  newValue: int32,
  newSkills: list('SkillInfo'),
});

/**
 * The two lists are matched by position and need equal lengths. Ids 101, 102 with counts 3, 1 mean
 * three of the first and one of the second.
 */
export const CG_SHENQI_UPLV_DO = sent(413, {
  heroId: int32,
  heroIndex: int16,
  materialIds: list(int32),
  counts: list(int32),
});
export const GC_SHENQI_UPLV_DO = received(968, {
  heroId: int32,
  heroIndex: int16,
  returned: list('ItemInfo'),
});

export const CG_SHENQI_UPLV_QUERY = sent(414, { heroId: int32, heroIndex: int32 });
export const GC_SHENQI_UPLV_QUERY = received(969, {
  heroId: int32,
  heroIndex: int16,
  needExp: int32,
  nextItem: 'ItemInfo',
});

export const CG_SHUIJING_BEST_QUERY = sent(1476, {
  heroId: int32,
  heroIndex: int32,
  kind: int32, // always 0
});
/**
 * The reply does not name the hero, so the item has to be tied to the request that was sent last.
 */
export const GC_SHUIJING_BEST_QUERY = received(1477, { item: 'ItemInfo' });

export const CG_SHUIJING_JIHUO = sent(418, { heroId: int32, heroIndex: int32 });
export const CG_SHUIJING_RESET_DO = sent(1483, { heroId: int32, heroIndex: int32 });

export const CG_SHUIJING_RESET_QUERY = sent(1484, { heroId: int32, heroIndex: int32 });
/**
 * `price` is int16, so at most 32767. `leftFreeCnt` comes before `maxFreeCnt` here, the reverse of
 * `GC_HERO_RESET_QUERY`.
 */
export const GC_SHUIJING_RESET_QUERY = received(1485, {
  returned: list('ItemInfo'),
  price: int16,
  leftFreeCnt: int8,
  maxFreeCnt: int8,
});

export const CG_SHUIJING_TRANS_DO = sent(419, { heroId: int32, heroIndex: int32 });
/**
 * The changed item arrives here, but saving is a separate request. Do not take this reply for the
 * confirmation, which is `GC_SHUIJING_TRANS_SAVE`.
 */
export const GC_SHUIJING_TRANS_DO = received(973, { heroId: int32, heroIndex: int16, item: 'ItemInfo' });

export const CG_SHUIJING_TRANS_QUERY = sent(420, { heroId: int32, heroIndex: int32 });
export const GC_SHUIJING_TRANS_QUERY = received(974, {
  heroId: int32,
  heroIndex: int16,
  needJinbi: int32,
  needItemCnt: int32,
});

export const CG_SHUIJING_TRANS_SAVE = sent(421, { heroId: int32, heroIndex: int32 });
export const GC_SHUIJING_TRANS_SAVE = received(975);

/**
 * `mode` stands before the hero fields and `CG_SHUIJING_UPLV_QUERY` fixes it at 2, so the preview
 * does not tell which mode the player will pick here.
 */
export const CG_SHUIJING_UPLV_DO = sent(422, {
  mode: int32, // 2 keeps the kinds of attributes, 1 does not
  heroId: int32,
  heroIndex: int32,
});
export const GC_SHUIJING_UPLV_DO = received(976, { heroId: int32, heroIndex: int16, item: 'ItemInfo' });

/** `mode` is always 2. */
export const CG_SHUIJING_UPLV_QUERY = sent(423, { mode: int32, heroId: int32, heroIndex: int32 });
/**
 * `nextItems` can hold several candidates, while `GC_SHUIJING_UPLV_DO` returns the one item that
 * resulted.
 */
export const GC_SHUIJING_UPLV_QUERY = received(977, {
  heroId: int32,
  heroIndex: int16,
  needJinbi: int32,
  needItemCnt: int32,
  nextItems: list('ItemInfo'),
  needZuanshi: int32,
});
