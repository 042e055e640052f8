// The street market and the memorial arch.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_JIESHI_ENTER_QUERY = sent(1858);
export const GC_JIESHI_ENTER_QUERY = received(1863, 'PaifangHandler', { value: int8 });

export const CG_PAIFANG_GET = sent(1859, { value: int8 });
export const GC_PAIFANG_GET = received(1864, 'PaifangHandler', { value: int8 });

export const CG_PAIFANG_QUERY = sent(1860);

export const MemorialGateCardInfo = record({ id: int8, show: int32, camp: int8, grade: int8, state: int8 });
export const MemorialGateRewardInfo = record({ id: int8, item: 'ItemInfo', need: int8, state: int8 });
export const GC_PAIFANG_QUERY = received(1865, 'PaifangHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  memorialGateCards: list('MemorialGateCardInfo'),
  memorialGateRewards: list('MemorialGateRewardInfo'),
  value4: int8,
  item: 'ItemInfo',
  value5: int8,
  values: list(int32),
});

export const CG_PAIFANG_SELECT = sent(1861, { value: int32 });
export const GC_PAIFANG_SELECT = received(1866, 'PaifangHandler', {
  values: list(int32),
  value: int8,
  value2: int32,
  value3: int8,
});
export const CG_PAIFANG_SELECT_YJ = sent(1862);

export const CG_STOCK_BIGYUEKA_TIP_QUERY = sent(1554);
export const GC_STOCK_BIGYUEKA_TIP_QUERY = received(1557, 'StockHandler', { value: int8, text: text, value2: int32 });

/** negative to sell */
export const CG_STOCK_EXCHANGE = sent(1555, { country: int32, count: int32 });

export const StockInfo = record({ countryID: int8, avgPrice: int32, nowPrice: int32, myGet: int16 });
export const GC_STOCK_EXCHANGE = received(1558, 'StockHandler', { value: int8, stock: 'StockInfo', value2: int16 });

export const CG_STOCK_QUERY = sent(1556, { value: int8 });

export const StockTrendInfo = record({ countryID: int8, priceList: list(int32) });
export const GC_STOCK_QUERY = received(1559, 'StockHandler', {
  value: int8,
  value2: int8,
  value3: int32,
  text: text,
  value4: int16,
  value5: int16,
  value6: int8,
  stocks: list('StockInfo'),
  stockTrend: 'StockTrendInfo',
  text2: text,
});
