// Pendants and accessories.
import { float64, int8, int16, int32, list, received, record, sent } from './schema';

export const CG_PEISHI_DO_UP = sent(1746, { value: int32, value2: int32 });

export const CG_PEISHI_HOLE_WEAR_DO = sent(1747, {
  value: int32,
  value2: int32,
  value3: int8,
  value4: int32,
  value5: int16,
});
export const GC_PEISHI_HOLE_WEAR_DO = received(1814, 'PeishiHandler');
export const CG_PEISHI_HOLE_WEAR_OFF = sent(1748, { value: int32, value2: int32, value3: int8, value4: int32 });
export const GC_PEISHI_HOLE_WEAR_OFF = received(1815, 'PeishiHandler');

export const CG_PEISHI_MAIN_QUERY = sent(1749, { value: int32, value2: int32 });
export const GC_PEISHI_MAIN_QUERY = received(1816, 'PeishiHandler', {
  value: int32,
  value2: int32,
  items: list('ItemInfo'),
  value3: int8,
  value4: int8,
  gemHoles: list('GemHoleInfo'),
  attrs: list('AttrInfo'),
  attrs2: list('AttrInfo'),
  items2: list('ItemInfo'),
});

export const CG_PEISHI_OPEN_DO = sent(1750, { value: int32, value2: int32 });

export const CG_PEISHI_REMAKE_DO = sent(1751, { heroIndex: int32, heroId: int32 });
export const GC_PEISHI_REMAKE_DO = received(1817, 'PeishiHandler', {
  value: int32,
  value2: int32,
  items: list('ItemInfo'),
});
export const CG_PEISHI_REMAKE_QUERY = sent(1752, { heroIndex: int32, heroId: int32 });
export const GC_PEISHI_REMAKE_QUERY = received(1818, 'PeishiHandler', {
  value: int32,
  value2: int32,
  item: 'ItemInfo',
  items: list('ItemInfo'),
});

export const GC_YUPEI_BAG_CHANGE = received(1839, 'PeishiHandler', {
  value: int32,
  value2: int16,
  items: list('ItemInfo'),
});
export const GC_YUPEI_BAG_LIST = received(1840, 'PeishiHandler', { items: list('ItemInfo') });

/** one entry for each piece */
export const CG_YUPEI_FENJIE = sent(1774, { isPreview: int32, bagIndexes: list(int32) });
export const GC_YUPEI_FENJIE = received(1841, 'PeishiHandler', { value: int8, items: list('ItemInfo') });

export const CG_YUPEI_REMAKE = sent(1775, { isPreview: int32, bagIndex: int32 });
export const GC_YUPEI_REMAKE = received(1842, 'PeishiHandler', {
  value: int8,
  item: 'ItemInfo',
  items: list('ItemInfo'),
});

export const GC_YUPEI_SUIT_ACTIVE = received(1843, 'PeishiHandler', { value: int8, value2: int8, attr: 'AttrInfo' });
export const CG_YUPEI_SUIT_QUERY = sent(1776, { value: int32, value2: int16 });

export const YupeiSuitInfo = record({ suitID: int8, rare: int8, needCnt: int8, nowCnt: int8, attr: 'AttrInfo' });
export const GC_YUPEI_SUIT_QUERY = received(1844, 'PeishiHandler', {
  value: int32,
  value2: int16,
  value3: float64,
  attrs: list('AttrInfo'),
  yupeiSuits: list('YupeiSuitInfo'),
  value4: int8,
});

export const CG_YUPEI_UP_DO = sent(1777, { heroId: int32, heroIndex: int32, holeId: int32 });
export const GC_YUPEI_UP_DO = received(1845, 'PeishiHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  item: 'ItemInfo',
});
export const CG_YUPEI_UP_QUERY = sent(1778, { value: int32, value2: int16, value3: int8 });
export const GC_YUPEI_UP_QUERY = received(1846, 'PeishiHandler', {
  value: int32,
  value2: int16,
  value3: int8,
  value4: int16,
  value5: int16,
  items: list('ItemInfo'),
  attrs: list('AttrInfo'),
});
