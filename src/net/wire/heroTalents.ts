// War souls, tactics and talents of heroes.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const GC_TIANFU_BTN = received(1693, { isRed: int8 });

/**
 * The hero is named by `heroIndex` alone in the requests of this group, unlike in the equipment
 * requests, which send `heroId` too.
 */
export const CG_TIANFU_LOCK_DO = sent(1683, { heroIndex: int32, tianfuId: int8 });
export const GC_TIANFU_LOCK_DO = received(1694, { heroIndex: int32, tianfuId: int8 });

/**
 * Serves both as a choice among talents and as one level of a talent. In a `levels` list the
 * entries are told apart by `lv`, in `subs` by `subID`.
 */
export const TianfuSubInfo = record({
  subID: int8,
  subTianfuID: int32,
  icon: int32,
  name: text,
  desc: text,
  lv: int16,
});
/**
 * `tianfuId` is int32 here but int8 in the reply and in `CG_TIANFU_LOCK_DO`, so ids must stay
 * within 127.
 */
export const CG_TIANFU_LOCK_QUERY = sent(1684, { heroIndex: int32, tianfuId: int32 });
export const GC_TIANFU_LOCK_QUERY = received(1695, {
  heroIndex: int32,
  tianfuId: int8,
  subs: list('TianfuSubInfo'),
  costs: list('ItemInfo'),
});

export const CG_TIANFU_ON_DO = sent(1685, { heroIndex: int32, tianfuId: int8, subId: int8 });
export const GC_TIANFU_ON_DO = received(1696, {
  heroIndex: int32,
  tianfuId: int8,
  subId: int8,
  unused: int8,
});

export const CG_TIANFU_ON_QUERY = sent(1686, { heroIndex: int32, tianfuId: int8, subId: int8 });
/**
 * Compare `mode` with 1 and treat any other value as a replacement; waiting for one particular
 * second value could miss the case.
 */
export const GC_TIANFU_ON_QUERY = received(1697, {
  heroIndex: int32,
  mode: int8, // 1 activate, else replace
  tianfuId: int8,
  subId: int8,
  subs: list('TianfuSubInfo'),
  costs: list('ItemInfo'),
});

export const CG_TIANFU_PREVIEW = sent(1687, { heroIndex: int32, tianfuId: int8, subId: int8 });
export const GC_TIANFU_PREVIEW = received(1698, {
  heroIndex: int32,
  tianfuId: int8,
  subId: int8,
  levels: list('TianfuSubInfo'),
});

/**
 * `choose` counts from 1 while arrays count from 0, so a choice of 2 is at index 1. Rule out 0
 * first, or the subtraction gives -1.
 */
export const TianfuInfo = record({
  id: int8,
  star: int16,
  status: int8,
  choose: int8, // from 1, 0 for none yet
  subList: list('TianfuSubInfo'),
  isMaxLv: int8,
  dot: int8,
});
export const CG_TIANFU_QUERY = sent(1688, { heroIndex: int32 });
export const GC_TIANFU_QUERY = received(1699, {
  heroIndex: int32,
  tianfus: list('TianfuInfo'),
  item: 'ItemInfo',
});

export const CG_TIANFU_RESET_DO = sent(1689, { heroIndex: int32 });
export const GC_TIANFU_RESET_DO = received(1700, { heroIndex: int32 });

export const CG_TIANFU_RESET_QUERY = sent(1690, { heroIndex: int32 });
/**
 * Nothing is reset by this message: it shows the price and the returned items before
 * `CG_TIANFU_RESET_DO` is sent.
 */
export const GC_TIANFU_RESET_QUERY = received(1701, {
  heroIndex: int32,
  returned: list('ItemInfo'),
  price: int32,
});

export const CG_TIANFU_UP_DO = sent(1691, { heroIndex: int32, tianfuId: int8, subId: int8 });
/**
 * Has the same fields in the same order as `GC_TIANFU_UP_QUERY`, so a change to one layout should
 * be weighed against the other.
 */
export const GC_TIANFU_UP_DO = received(1702, {
  heroIndex: int32,
  tianfuId: int8,
  subId: int8,
  levels: list('TianfuSubInfo'),
  costs: list('ItemInfo'),
});

export const CG_TIANFU_UP_QUERY = sent(1692, { heroIndex: int32, tianfuId: int8, subId: int8 });
/** `levels` holds this level, then the next. */
export const GC_TIANFU_UP_QUERY = received(1703, {
  heroIndex: int32,
  tianfuId: int8,
  subId: int8,
  levels: list('TianfuSubInfo'),
  costs: list('ItemInfo'),
});

/**
 * A `key` of 0 means the entry has no attribute, though its `skill` list may still have something
 * to show. Check the key before printing `value`.
 */
export const WuhunAttrInfo = record({
  key: int32, // 0 for none
  value: int32,
  needLv: int16,
  skill: list('SkillInfo'),
});
export const HeroMaterialCostInfo = record({ heros: list('HeroMaterialInfo'), items: list('ItemInfo') });
/**
 * Test `status` for 1, 2 and 3 first and let the rest fall through to the star condition: a status
 * of 0 with `star` 10 means the hero needs ten stars. `upNeed` is a single record, but both lists
 * inside it may be empty.
 */
export const WuhunJuexingInfo = record({
  id: int8,
  name: text,
  icon: int32,
  lv: int16, // 5 is the highest
  status: int8, // 1 can awaken, 2 at its highest level, 3 needs the stage before, else needs `star`
  star: int8,
  list: list('WuhunAttrInfo'),
  upNeed: 'HeroMaterialCostInfo',
});
export const CG_WUHUN_JUEXING_QUERY = sent(838, { heroIndex: int32 });
export const GC_WUHUN_JUEXING_QUERY = received(843, {
  heroIndex: int16,
  name: text,
  icon: int8,
  stages: list('WuhunJuexingInfo'),
  isUnlocked: int8,
  dots: int8,
});

/**
 * The material lists run in parallel: the index at position 0 belongs to the id at position 0.
 * Drop or reorder entries in both together. `CG_ZHANFA_LOCK_DO` uses the same scheme with int32
 * indexes.
 */
export const CG_WUHUN_JUEXING_UP = sent(839, {
  heroIndex: int16,
  stageId: int8,
  materialIds: list(int32),
  materialIndexes: list(int16),
});
/**
 * Just the changed stage returns, so replace the entry with the same `id` in `stages` from
 * `GC_WUHUN_JUEXING_QUERY` and leave the others alone.
 */
export const GC_WUHUN_JUEXING_UP = received(844, {
  heroIndex: int16,
  stage: 'WuhunJuexingInfo',
  dots: int8,
});

export const CG_WUHUN_LV_QUERY = sent(840, { heroIndex: int32 });
/**
 * The hero is not named, unlike in the other replies of this group, so it has to be remembered
 * from the request. `attrs` and `nextAttrs` give the values before and after the step.
 */
export const GC_WUHUN_LV_QUERY = received(845, {
  lv: int16,
  maxLv: int16,
  costs: list('ItemInfo'),
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  status: int8,
});

export const CG_WUHUN_LV_UP = sent(841, { heroIndex: int16 });
export const GC_WUHUN_LV_UP = received(846, { heroIndex: int16, dots: int8 });

export const CG_WUHUN_UNLOCK = sent(842, { heroIndex: int32 });
export const GC_WUHUN_UNLOCK = received(847, { heroIndex: int16, dots: int8 });

/**
 * The hero and `pos` sent here reappear in `GC_ZHANFA_JIHUO_QUERY`, `GC_ZHANFA_LOCK_QUERY` and
 * `GC_ZHANFA_UP_QUERY`, which differ in what they offer for the place: choices to learn, a
 * material to unlock it, or skills with costs.
 */
export const CG_ZHANFA_GRID_QUERY = sent(1779, { heroIndex: int32, pos: int32 });

export const CG_ZHANFA_JIHUO_DO = sent(1780, { heroIndex: int32, pos: int32, zhanfaId: int32 });
export const GC_ZHANFA_JIHUO_DO = received(1847, { heroIndex: int32, pos: int8, skill: 'SkillInfo' });

/**
 * Every choice brings its own `cost`, so the price has to follow the selected entry.
 */
export const ZhanfaJihuoInfo = record({ id: int32, skill: 'SkillInfo', cost: 'ItemInfo', tuijian: int8 });
export const GC_ZHANFA_JIHUO_QUERY = received(1848, {
  heroIndex: int32,
  pos: int8,
  zhanfas: list('ZhanfaJihuoInfo'),
});

export const CG_ZHANFA_LOCK_DO = sent(1781, {
  heroIndex: int32,
  pos: int32,
  materialIds: list(int32),
  materialIndexes: list(int32),
});
export const GC_ZHANFA_LOCK_DO = received(1849, { heroIndex: int32, pos: int8 });

export const GC_ZHANFA_LOCK_QUERY = received(1850, {
  heroIndex: int32,
  pos: int8,
  attrs: list('AttrInfo'),
  material: 'HeroMaterialInfo',
});

export const CG_ZHANFA_QUERY = sent(1782, { heroIndex: int32 });
export const GC_ZHANFA_QUERY = received(1851, {
  heroIndex: int32,
  isRed: int8,
  zhanfas: list('ZhanfaInfo'),
});

export const CG_ZHANFA_RESET_DO = sent(1783, { heroIndex: int32, pos: int32 });
export const GC_ZHANFA_RESET_DO = received(1852, { heroIndex: int32, pos: int8 });

/**
 * `pos` is int8 here but int32 in `CG_ZHANFA_RESET_DO`, although both name the same kind of place.
 */
export const CG_ZHANFA_RESET_QUERY = sent(1784, { heroIndex: int32, pos: int8 });
export const GC_ZHANFA_RESET_QUERY = received(1853, {
  heroIndex: int32,
  pos: int8,
  returned: list('ItemInfo'),
  costs: list('ItemInfo'),
});

export const ZhanfaSkillViewInfo = record({ rare: int8, special: int8, order: int16, skill: 'SkillInfo' });
export const CG_ZHANFA_SKILL_VIEW = sent(1785, { type: int32 });
export const GC_ZHANFA_SKILL_VIEW = received(1854, {
  type: int8,
  skills: list('ZhanfaSkillViewInfo'),
});

/**
 * Carries one complete `ZhanfaInfo` and a fresh `isRed`, so a single entry of the list from
 * `GC_ZHANFA_QUERY` can be replaced without asking for all of them again.
 */
export const GC_ZHANFA_UPDATE = received(1855, {
  heroIndex: int32,
  zhanfa: 'ZhanfaInfo',
  isRed: int8,
});

export const CG_ZHANFA_UP_DO = sent(1786, { heroIndex: int32, pos: int32 });
/**
 * Confirms the place but not its new state. That has to come from a message that carries a
 * `ZhanfaInfo`, such as `GC_ZHANFA_UPDATE`.
 */
export const GC_ZHANFA_UP_DO = received(1856, { heroIndex: int32, pos: int8 });

export const GC_ZHANFA_UP_QUERY = received(1857, {
  heroIndex: int32,
  pos: int8,
  skills: list('SkillInfo'),
  costs: list('ItemInfo'),
});
