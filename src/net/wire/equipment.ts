// The smithy: strengthening, synthesis and dissolving; supreme equipment.
import { int8, int16, int32, list, received, record, sent } from './schema';

/**
 * The kinds 1 to 6 fit the int8 `type` of the answer, although the request sends int32.
 */
export const CG_EQUIP_BOOK_QUERY = sent(150, { type: int32 }); // 1 to 6
export const GC_EQUIP_BOOK_QUERY = received(701, { type: int8, items: list('ItemInfo') });

export const CG_EQUIP_HECHENG_DO = sent(152, { itemId: int32, count: int32 });
export const GC_EQUIP_HECHENG_DO = received(703, { item: 'ItemInfo' });

/**
 * `itemData` is read by position: entry 0 is made, entry 1 is used up. With `cnt` 3 and `price`
 * 100, four products take 12 pieces and 400 gold.
 */
export const EquipHechengInfo = record({
  itemData: list('ItemInfo'), // the product, then the material
  cnt: int32, // pieces a product
  price: int32, // gold a product
});
export const CG_EQUIP_HECHENG_QUERY = sent(153, { type: int32 });
export const GC_EQUIP_HECHENG_QUERY = received(704, { type: int8, recipes: list('EquipHechengInfo') });

export const CG_EQUIP_HECHENG_QUICK_DO = sent(696, { type: int8 });
export const GC_EQUIP_HECHENG_QUICK_DO = received(700, { items: list('ItemInfo') });

export const CG_EQUIP_HECHENG_QUICK_QUERY = sent(697, { type: int8 });
/**
 * This gives the items and `needJinbi` for a `type` before `CG_EQUIP_HECHENG_QUICK_DO` is sent
 * with that same `type`.
 */
export const GC_EQUIP_HECHENG_QUICK_QUERY = received(749, {
  type: int8,
  items: list('ItemInfo'),
  needJinbi: int32,
});

/**
 * A hero is named by `heroId` and `heroIndex` together throughout the strengthening messages.
 * `mode` 1 covers several steps in one request.
 */
export const CG_EQUIP_STRENGTHEN_DO = sent(151, {
  heroId: int32,
  heroIndex: int16,
  unused: int32,
  slot: int8,
  mode: int8, // 0 once, 1 as far as it goes
});
/**
 * `nextAttrs` stands before `attrs` here, while `GC_EQUIP_STRENGTHEN_MASTER_QUERY` has them the
 * other way round. Both are lists of `AttrInfo`, so a swap would raise no type error and would
 * show the next values as the present ones.
 */
export const GC_EQUIP_STRENGTHEN_DO = received(936, {
  heroId: int32,
  heroIndex: int16,
  unused: int32,
  slot: int8,
  nextAttrs: list('AttrInfo'),
  attrs: list('AttrInfo'),
  unused2: int8,
});

/**
 * Both levels and both attribute lists travel together, so a jump such as 2 to 4 can be shown
 * without the earlier state at hand.
 */
export const GC_EQUIP_STRENGTHEN_MASTER_ACTIVE = received(956, {
  oldLv: int8,
  newLv: int8,
  oldAttrs: list('AttrInfo'),
  newAttrs: list('AttrInfo'),
});

export const CG_EQUIP_STRENGTHEN_MASTER_QUERY = sent(702, { heroId: int32, heroIndex: int16 });
/** The next master level needs every slot at `needLv`. */
export const GC_EQUIP_STRENGTHEN_MASTER_QUERY = received(937, {
  heroId: int32,
  heroIndex: int16,
  lv: int8,
  maxLv: int8,
  needLv: int16,
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
});

/**
 * Each slot has two separate tracks, one ending in `Equip` and one in `Hero`, each with its own
 * level and attributes, but a single `costItems`.
 */
export const EquipStrengthenInfo = record({
  equipPos: int8,
  strengthenLvEquip: int16,
  strengthenLvHero: int16,
  attrsEquip: list('AttrInfo'),
  attrsHero: list('AttrInfo'),
  costItems: list('ItemInfo'),
});
/** `flag` is always 1. */
export const CG_EQUIP_STRENGTHEN_QUERY = sent(935, { heroId: int32, heroIndex: int16, slot: int8, flag: int8 });
/**
 * `equips` and `slots` are separate lists; match a slot by its `equipPos` and not by assuming that
 * both lists run in step.
 */
export const GC_EQUIP_STRENGTHEN_QUERY = received(938, {
  heroId: int32,
  heroIndex: int16,
  hasEquips: int8,
  equips: list('ItemInfo'),
  unused: int32,
  masterLv: int8,
  maxLv: int16,
  slots: list('EquipStrengthenInfo'),
});

/**
 * The same lists serve preview and execution, and only `kind` decides whether the heroes are
 * really given up. Ids and indexes pair up by position: ids [7, 7] with indexes [1, 2] name two
 * heroes of the same id.
 */
export const CG_FENJIE = sent(158, {
  kind: int8, // 1 preview, 2 do it
  heroIds: list(int32),
  heroIndexes: list(int32),
});
/**
 * Test for 1 and treat the rest as a result; testing for 2 would be narrower than what this field
 * promises.
 */
export const GC_FENJIE = received(708, {
  kind: int8, // 1 preview, else the result
  items: list('ItemInfo'),
});

export const HechengHeroInfo = record({ heroSimple: 'HeroBriefInfo', conditionList: list('HeroMaterialInfo') });
export const CG_HECHENG_QUERY = sent(222, { camp: int32 });
export const GC_HECHENG_QUERY = received(760, { camp: int8, heros: list('HechengHeroInfo') });

/** One dot a camp. */
export const GC_HECHENG_REDS = received(325, { dots: list(int8), canOneKey: int8 });

export const CG_ZHIZUN_UP_DO = sent(916, { heroId: int32, heroIndex: int32, subType: int32 });
/**
 * Only the changed `equip` comes back. Fresh `costs` and `nextAttrs` are part of
 * `GC_ZHIZUN_UP_QUERY`, so a view showing them has to ask again.
 */
export const GC_ZHIZUN_UP_DO = received(922, {
  heroId: int32,
  heroIndex: int32,
  subType: int32,
  equip: 'ItemInfo',
});

export const CG_ZHIZUN_UP_QUERY = sent(921, { heroId: int32, heroIndex: int32, subType: int32 });
export const GC_ZHIZUN_UP_QUERY = received(923, {
  heroId: int32,
  heroIndex: int32,
  subType: int32,
  equip: 'ItemInfo',
  lv: int16,
  costs: list('ItemInfo'),
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
});
