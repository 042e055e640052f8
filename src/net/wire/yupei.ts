// Pendants and accessories.
import { float64, int8, int16, int32, list, received, record, sent } from './schema';

export const CG_PEISHI_DO_UP = sent(1746, { heroIndex: int32, heroId: int32 });

export const CG_PEISHI_HOLE_WEAR_DO = sent(1747, {
  heroIndex: int32,
  heroId: int32,
  holeId: int8,
  yupeiId: int32,
  yupeiIndex: int16,
});
export const GC_PEISHI_HOLE_WEAR_DO = received(1814);

export const CG_PEISHI_HOLE_WEAR_OFF = sent(1748, { heroIndex: int32, heroId: int32, holeId: int8, yupeiId: int32 });
export const GC_PEISHI_HOLE_WEAR_OFF = received(1815);

export const CG_PEISHI_MAIN_QUERY = sent(1749, { heroIndex: int32, heroId: int32 });
export const GC_PEISHI_MAIN_QUERY = received(1816, {
  heroIndex: int32,
  heroId: int32,
  items: list('ItemInfo'),
  itemLv: int8,
  lv: int8,
  holes: list('GemHoleInfo'),
  attrs: list('AttrInfo'),
  nextAttrs: list('AttrInfo'),
  costs: list('ItemInfo'),
});

export const CG_PEISHI_OPEN_DO = sent(1750, { heroIndex: int32, heroId: int32 });

export const CG_PEISHI_REMAKE_DO = sent(1751, { heroIndex: int32, heroId: int32 });
export const GC_PEISHI_REMAKE_DO = received(1817, {
  heroIndex: int32,
  heroId: int32,
  returned: list('ItemInfo'),
});

export const CG_PEISHI_REMAKE_QUERY = sent(1752, { heroIndex: int32, heroId: int32 });
export const GC_PEISHI_REMAKE_QUERY = received(1818, {
  heroIndex: int32,
  heroId: int32,
  cost: 'ItemInfo',
  returned: list('ItemInfo'),
});

/** An empty list removes the pendant. */
export const GC_YUPEI_BAG_CHANGE = received(1839, {
  cnt: int32,
  index: int16,
  items: list('ItemInfo'),
});

export const GC_YUPEI_BAG_LIST = received(1840, { items: list('ItemInfo') });

export const CG_YUPEI_FENJIE = sent(1774, {
  isPreview: int32,
  bagIndexes: list(int32), // one entry for each piece
});
export const GC_YUPEI_FENJIE = received(1841, { isPreview: int8, items: list('ItemInfo') });

export const CG_YUPEI_REMAKE = sent(1775, { isPreview: int32, bagIndex: int32 });
export const GC_YUPEI_REMAKE = received(1842, {
  isPreview: int8,
  cost: 'ItemInfo',
  items: list('ItemInfo'),
});

export const GC_YUPEI_SUIT_ACTIVE = received(1843, { rare: int8, count: int8, attr: 'AttrInfo' });

export const YupeiSuitInfo = record({ suitID: int8, rare: int8, needCnt: int8, nowCnt: int8, attr: 'AttrInfo' });
export const CG_YUPEI_SUIT_QUERY = sent(1776, { heroId: int32, heroIndex: int16 });
export const GC_YUPEI_SUIT_QUERY = received(1844, {
  heroId: int32,
  heroIndex: int16,
  unused: float64,
  attrs: list('AttrInfo'),
  suits: list('YupeiSuitInfo'),
  activeSuitId: int8,
});

export const CG_YUPEI_UP_DO = sent(1777, { heroId: int32, heroIndex: int32, holeId: int32 });
export const GC_YUPEI_UP_DO = received(1845, {
  heroId: int32,
  heroIndex: int16,
  holeId: int8,
  yupei: 'ItemInfo',
});

export const CG_YUPEI_UP_QUERY = sent(1778, { heroId: int32, heroIndex: int16, holeId: int8 });
export const GC_YUPEI_UP_QUERY = received(1846, {
  heroId: int32,
  heroIndex: int16,
  holeId: int8,
  lv: int16,
  maxLv: int16,
  costs: list('ItemInfo'),
  attrs: list('AttrInfo'),
});
