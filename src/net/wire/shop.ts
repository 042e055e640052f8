// Shops and the money exchange.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_JINBI_EXCHANGE_DO = sent(259, { way: int32 }); // 1 to 3
export const GC_JINBI_EXCHANGE_DO = received(801, { item: 'ItemInfo' });

export const CG_JINBI_EXCHANGE_QUERY = sent(260);
/** One entry for each way; the first way is free, so `costs` holds the other two. */
export const GC_JINBI_EXCHANGE_QUERY = received(803, {
  jinbi: list(int32),
  left: list(int8),
  costs: list(int32),
});

export const CG_SHOP_ACTIVE_QUERY = sent(1756, { shopType: int8 });
export const GC_SHOP_ACTIVE_QUERY = received(1822, { isOn: int8, shopType: int8 });

export const CG_SHOP_AUTO_BUY_ACTIVE = sent(1757, { isOn: int32, shopType: int32 });

export const ShopAutoItemInfo = record({
  item: 'ItemInfo',
  shopIndex: int32,
  needItemID: int32,
  price: int32,
  state: int8, // 1 chosen
});
export const CG_SHOP_AUTO_LIST_QUERY = sent(1758, { shopType: int8 });
export const GC_SHOP_AUTO_LIST_QUERY = received(1823, {
  items: list('ShopAutoItemInfo'),
  shopType: int8,
});

export const ShopAutoRecordInfo = record({
  day: int32, // timestamp
  record: text, // "|" between second of the day and texts
});
export const CG_SHOP_AUTO_LIST_RECORD = sent(1759, { shopType: int8 });
/** Comes in several pieces; `isEnd` marks the last. */
export const GC_SHOP_AUTO_LIST_RECORD = received(1824, {
  records: list('ShopAutoRecordInfo'),
  isEnd: int8,
  shopType: int8,
});

export const CG_SHOP_AUTO_LIST_SELECT = sent(1760, { shopIndexes: text, shopType: int8 });

export const CG_SHOP_BUY = sent(415, { shopType: int32, itemId: int32, itemIndex: int32, count: int32 });
export const GC_SHOP_BUY = received(970, { shopType: int8, item: 'ItemInfo' });

export const GC_SHOP_DOT = received(1597, { dots: int32 }); // one bit a tab

export const ShopItemInfo = record({
  itemData: 'ItemInfo',
  itemIndex: int32,
  needItemID: int32,
  price: int32,
  nowBuy: int16,
  maxCanBuy: int16, // 0 for no limit
  missTime: int32, // seconds until it goes, 0 for never
  zhekou: int32, // percent of the full price, 0 for none
  order: int16, // 0 in the first keeps the server's order
  vipLv: int8,
  arg: list(int32),
});
export const CG_SHOP_QUERY = sent(416, { shopType: int32 });
export const GC_SHOP_QUERY = received(971, {
  shopType: int8,
  goods: list('ShopItemInfo'),
  refreshItemId: int32,
  refreshPrice: int32,
  leftTime: int32, // seconds until the goods change
  freeLeft: int32,
  freeMax: int32,
  paidUsed: int32,
  paidMax: int32,
});

export const CG_SHOP_REFRESH = sent(417, { shopType: int32 });
