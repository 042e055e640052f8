// Shops and the money exchange.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_JINBI_EXCHANGE_DO = sent(259, { exchangeChoice: int32 });
export const GC_JINBI_EXCHANGE_DO = received(801, 'JinbiHandler', { item: 'ItemInfo' });
export const CG_JINBI_EXCHANGE_QUERY = sent(260);
export const GC_JINBI_EXCHANGE_QUERY = received(803, 'JinbiHandler', {
  values: list(int32),
  values2: list(int8),
  values3: list(int32),
});

export const CG_SHOP_ACTIVE_QUERY = sent(1756, { value: int8 });
export const GC_SHOP_ACTIVE_QUERY = received(1822, 'ShopHandler', { value: int8, value2: int8 });

export const CG_SHOP_AUTO_BUY_ACTIVE = sent(1757, { isOn: int32, shopType: int32 });
export const CG_SHOP_AUTO_LIST_QUERY = sent(1758, { value: int8 });

export const ShopAutoItemInfo = record({
  item: 'ItemInfo',
  shopIndex: int32,
  needItemID: int32,
  price: int32,
  state: int8,
});
export const GC_SHOP_AUTO_LIST_QUERY = received(1823, 'ShopHandler', {
  shopAutoItems: list('ShopAutoItemInfo'),
  value: int8,
});
export const CG_SHOP_AUTO_LIST_RECORD = sent(1759, { value: int8 });

export const ShopAutoRecordInfo = record({ day: int32, record: text });
export const GC_SHOP_AUTO_LIST_RECORD = received(1824, 'ShopHandler', {
  shopAutoRecords: list('ShopAutoRecordInfo'),
  value: int8,
  value2: int8,
});
export const CG_SHOP_AUTO_LIST_SELECT = sent(1760, { text: text, value: int8 });

export const CG_SHOP_BUY = sent(415, { shopType: int32, itemId: int32, goodsIndex: int32, count: int32 });
export const GC_SHOP_BUY = received(970, 'ShopHandler', { value: int8, item: 'ItemInfo' });

export const GC_SHOP_DOT = received(1597, 'ShopHandler', { value: int32 });

export const CG_SHOP_QUERY = sent(416, { shopType: int32 });

export const ShopItemInfo = record({
  itemData: 'ItemInfo',
  itemIndex: int32,
  needItemID: int32,
  price: int32,
  nowBuy: int16,
  maxCanBuy: int16,
  missTime: int32,
  zhekou: int32,
  order: int16,
  vipLv: int8,
  arg: list(int32),
});
export const GC_SHOP_QUERY = received(971, 'ShopHandler', {
  value: int8,
  shopItems: list('ShopItemInfo'),
  value2: int32,
  value3: int32,
  value4: int32,
  value5: int32,
  value6: int32,
  value7: int32,
  value8: int32,
});

export const CG_SHOP_REFRESH = sent(417, { shopType: int32 });
