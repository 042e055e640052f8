// The street market and the memorial arch.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_JIESHI_ENTER_QUERY = sent(1858);
export const GC_JIESHI_ENTER_QUERY = received(1863, { isOpen: int8 });

export const CG_PAIFANG_GET = sent(1859, { rewardId: int8 });
export const GC_PAIFANG_GET = received(1864, { rewardId: int8 });

/**
 * A card is face up in states 1 and 2, so test for a `state` other than 0; a test for 2 would miss
 * the latest card.
 */
export const MemorialGateCardInfo = record({
  id: int8,
  show: int32,
  camp: int8,
  grade: int8,
  state: int8, // 0 face down, 1 the latest, 2 face up
});
export const MemorialGateRewardInfo = record({ id: int8, item: 'ItemInfo', need: int8, state: int8 });
export const CG_PAIFANG_QUERY = sent(1860);
/**
 * `exchangeRate` is a pair whose order matters: 10 and 3 mean that 10 diamonds give 3 tokens, so
 * 50 give 15.
 */
export const GC_PAIFANG_QUERY = received(1865, {
  leftTime: int32,
  spentDiamonds: int32,
  tokens: int32,
  cards: list('MemorialGateCardInfo'),
  rewards: list('MemorialGateRewardInfo'),
  matchCnt: int8,
  oneKeyCost: 'ItemInfo',
  hasMonthCard: int8,
  exchangeRate: list(int32), // diamonds, then the tokens they give
});

/**
 * One card goes out, but the reply lists `cardIds`. A `state` of 1 there leaves the choice waiting
 * for its second card; 0 and 2 settle it.
 */
export const CG_PAIFANG_SELECT = sent(1861, { cardId: int32 });
export const GC_PAIFANG_SELECT = received(1866, {
  cardIds: list(int32),
  state: int8, // 0 no pair, 1 waiting, 2 a pair
  tokens: int32,
  matchCnt: int8,
});

export const CG_PAIFANG_SELECT_YJ = sent(1862);

export const CG_STOCK_BIGYUEKA_TIP_QUERY = sent(1554);
export const GC_STOCK_BIGYUEKA_TIP_QUERY = received(1557, {
  unused: int8,
  unused2: text,
  panelId: int32,
});

export const StockInfo = record({ countryID: int8, avgPrice: int32, nowPrice: int32, myGet: int16 });
/**
 * One message trades both ways: a `count` of 5 buys five and -5 sells five, so a sign lost on the
 * way turns a sale into a purchase.
 */
export const CG_STOCK_EXCHANGE = sent(1555, {
  country: int32,
  count: int32, // negative to sell
});
export const GC_STOCK_EXCHANGE = received(1558, { country: int8, stock: 'StockInfo', total: int16 });

export const StockTrendInfo = record({ countryID: int8, priceList: list(int32) });
export const CG_STOCK_QUERY = sent(1556, { country: int8 }); // 1 to 3
/**
 * `stocks` is a list for several countries, while `trend` has the prices of one. `refreshTime` is
 * a moment and needs a clock to become a countdown.
 */
export const GC_STOCK_QUERY = received(1559, {
  country: int8,
  isOpen: int8,
  refreshTime: int32, // timestamp
  news: text,
  maxBuy: int16,
  unused: int16,
  hasMonthCard: int8,
  stocks: list('StockInfo'),
  trend: 'StockTrendInfo',
  openingHours: text,
});
