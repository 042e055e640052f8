// Weapon spirits.
import { float64, int8, int16, int32, list, received, record, sent } from './schema';

/**
 * Carries the whole spirit and not a difference, so the stored record with the same `id` can be
 * replaced outright.
 */
export const GC_QILING_BAG_CHANGE = received(833, { qiling: 'QiLingInfo' });

/** Comes in several pieces; `isFirst` empties the store first. */
export const GC_QILING_BAG_LIST = received(850, { qilings: list('QiLingInfo'), isFirst: int8 });

export const CG_QILING_BOOK = sent(676);
/**
 * Built like the bag list: a piece with `isFirst` begins anew and the others add to it. Pieces
 * marked 1, 0, 0 form one book. Nothing marks the last piece.
 */
export const GC_QILING_BOOK = received(851, { qilings: list('QiLingInfo'), isFirst: int8 });

export const CG_QILING_INFO = sent(757, { qilingIds: list(int32) });
/**
 * Each spirit has its own `id`; match by that and not by the order of the ids requested.
 */
export const GC_QILING_INFO = received(857, { qilings: list('QiLingInfo') });

export const QiLingOpenLvInfo = record({ pos: int8, lv: int16 });
export const QiLingExpItemInfo = record({ item: 'ItemInfo', addExp: int16 });
export const GC_QILING_LOGIN = received(858, {
  openLvs: list('QiLingOpenLvInfo'),
  expItems: list('QiLingExpItemInfo'),
});

/**
 * `heroId`, `heroIndex`, `subType` and `slot` together address one place. The messages for
 * upgrading use the same four.
 */
export const CG_QILING_PUT = sent(759, {
  heroId: int32,
  heroIndex: int32,
  subType: int32,
  slot: int8,
  qilingId: int32, // 0 takes it off
});
/**
 * The address is repeated so that the answer can be assigned even if the player has moved on to
 * another hero.
 */
export const GC_QILING_PUT = received(861, {
  heroId: int32,
  heroIndex: int32,
  subType: int32,
  slot: int8,
  qilings: list('QiLingInfo'),
});

/**
 * `itemIds` and `counts` run in parallel: [11, 12] with [5, 2] spends five of item 11 and two of
 * item 12. Both must have the same length.
 */
export const CG_QILING_UP_DO = sent(802, {
  heroId: int32,
  heroIndex: int32,
  subType: int32,
  slot: int8,
  itemIds: list(int32),
  counts: list(int32),
});
export const GC_QILING_UP_DO = received(864, {
  heroId: int32,
  heroIndex: int32,
  subType: int32,
  slot: int8,
  returned: list('ItemInfo'),
  qiling: 'QiLingInfo',
});

/**
 * `exp` and `jinbi` are float64, which holds whole numbers exactly up to 2^53, far beyond the
 * range of an int32.
 */
export const QiLingLevelInfo = record({ lv: int16, exp: float64, jinbi: float64, attrs: list('AttrInfo') });
export const CG_QILING_UP_QUERY = sent(829, { heroId: int32, heroIndex: int32, subType: int32, slot: int8 });
export const GC_QILING_UP_QUERY = received(915, {
  heroId: int32,
  heroIndex: int32,
  subType: int32,
  slot: int8,
  levels: list('QiLingLevelInfo'),
});
