// Weapon spirits.
import { float64, int8, int16, int32, list, received, record, sent } from './schema';

export const GC_QILING_BAG_CHANGE = received(833, 'ItemHandler', { qiLing: 'QiLingInfo' });
export const GC_QILING_BAG_LIST = received(850, 'ItemHandler', { qiLings: list('QiLingInfo'), value: int8 });

export const CG_QILING_BOOK = sent(676);
export const GC_QILING_BOOK = received(851, 'ItemHandler', { qiLings: list('QiLingInfo'), value: int8 });

export const CG_QILING_INFO = sent(757, { values: list(int32) });
export const GC_QILING_INFO = received(857, 'ItemHandler', { qiLings: list('QiLingInfo') });

export const QiLingOpenLvInfo = record({ pos: int8, lv: int16 });
export const QiLingExpItemInfo = record({ item: 'ItemInfo', addExp: int16 });
export const GC_QILING_LOGIN = received(858, 'ItemHandler', {
  qiLingOpenLvs: list('QiLingOpenLvInfo'),
  qiLingExpItems: list('QiLingExpItemInfo'),
});

export const CG_QILING_PUT = sent(759, { value: int32, value2: int32, value3: int32, value4: int8, value5: int32 });
export const GC_QILING_PUT = received(861, 'ItemHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int8,
  qiLings: list('QiLingInfo'),
});

export const CG_QILING_UP_DO = sent(802, {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int8,
  values: list(int32),
  values2: list(int32),
});
export const GC_QILING_UP_DO = received(864, 'ItemHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int8,
  items: list('ItemInfo'),
  qiLing: 'QiLingInfo',
});
export const CG_QILING_UP_QUERY = sent(829, { value: int32, value2: int32, value3: int32, value4: int8 });

export const QiLingLevelInfo = record({ lv: int16, exp: float64, jinbi: float64, attrs: list('AttrInfo') });
export const GC_QILING_UP_QUERY = received(915, 'ItemHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int8,
  qiLingLevels: list('QiLingLevelInfo'),
});
