// The bag, using and buying items, fragments.
import { float64, int8, int32, list, received, sent } from './schema';

export const CG_BAG_ITEM_SELL = sent(58, { itemId: int32, count: int32 });
/** Sold when neither is 0. */
export const GC_BAG_ITEM_SELL = received(616, { itemId: int32, count: int32 });

/** A full bag comes in several pieces; `isFirst` empties the store first. */
export const GC_BAG_LIST = received(617, { items: list('ItemInfo'), isFirst: int8 });

export const GC_BAG_NORMB = received(320);

export const CG_BOX_GET_ITEM = sent(86, {
  itemId: int32,
  choice: int32, // from 1
  count: int32,
});

export const GC_BOX_QUERY = received(643, { items: list('ItemInfo') });

/** `items` holds the record of a new item, else nothing; a count of 0 removes the item. */
export const GC_ITEM_BAG_CHANGE = received(797, {
  itemId: int32,
  cnt: float64,
  items: list('ItemInfo'),
});

export const GC_ITEM_BAG_ROLL = received(798, { items: list('ItemInfo') });

export const CG_ITEM_BUY = sent(256, {
  itemId: int32,
  packSize: int32, // 1 or 10
  count: int32,
});
export const GC_ITEM_BUY = received(88, { itemId: int32 });

export const CG_ITEM_BUY_QUERY = sent(257, { itemId: int32 });
/** `price1` pays for one piece, `price10` for ten. */
export const GC_ITEM_BUY_QUERY = received(799, {
  unused: int32,
  items: list('ItemInfo'),
  unused2: list(int32),
  price1: list('ItemInfo'),
  price10: list('ItemInfo'),
});

export const CG_ITEM_COMMON_BUY = sent(101, { itemId: int32, count: int32 });
export const GC_ITEM_COMMON_BUY = received(251, { itemId: int32 });

export const CG_ITEM_COMMON_BUY_QUERY = sent(243, { itemId: int32 });
export const GC_ITEM_COMMON_BUY_QUERY = received(282, {
  item: 'ItemInfo',
  price: int32, // diamonds a piece
});

export const GC_ITEM_GET_LIST = received(83, { items: list('ItemInfo') });
export const GC_ITEM_GET_LIST_NICE = received(668, { results: list('DrawResultInfo') });

export const CG_ITEM_PATH = sent(853, {
  itemId: int32,
  flag: int32, // 1 shows the ways to get it, else its tip
});
export const GC_ITEM_PATH = received(854, { item: 'ItemInfo', flag: int32 });

export const CG_ITEM_QUERY = sent(1744, { itemId: int32 });
export const GC_ITEM_QUERY = received(1812, { item: 'ItemInfo' });

export const CG_ITEM_RANDOM_CONTENT_HELP = sent(129, { itemId: int32 });

export const CG_ITEM_USE = sent(258, { itemId: int32, count: int32 });
export const GC_ITEM_USE = received(800, { unused: int32 });

export const CG_SUIPIAN_HERO_QUERY = sent(438, { itemId: int32 });
export const GC_SUIPIAN_HERO_QUERY = received(992, { unused: int32, hero: 'HeroBriefInfo' });
export const CG_SUIPIAN_HERO_SUMMON_QUERY = sent(439, { itemId: int32 });
export const GC_SUIPIAN_HERO_SUMMON_QUERY = received(993, { heros: list('HeroBriefInfo') });

export const GC_SUIPIAN_ITEM_SUMMON_QUERY = received(994, { items: list('ItemInfo') });

/** `count` is in fragments. */
export const CG_SUIPIAN_SUMMON = sent(440, { itemId: int32, count: int32 });
export const GC_SUIPIAN_SUMMON = received(995, {
  kind: int8,
  heros: list('HeroBriefInfo'),
  items: list('ItemInfo'),
  fenjieItems: list('ItemInfo'),
});
