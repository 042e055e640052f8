// The prison dungeon.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const DilaoBuffItemInfo = record({ item: 'ItemInfo', maxCnt: int8, attr: 'AttrInfo' });
export const DilaoShopItemInfo = record({ index: int8, item: 'ItemInfo', zuanshi: int32, jinbi: int32, zhekou: int8 });
export const GC_DILAO_FIGHT_RESULT = received(678, 'DilaoHandler', {
  value: int8,
  value2: int8,
  items: list('ItemInfo'),
  dilaoBuffItems: list('DilaoBuffItemInfo'),
  dilaoShopItems: list('DilaoShopItemInfo'),
});

export const GC_DILAO_ITEM_CHANGE = received(679, 'DilaoHandler', {
  value: int16,
  value2: int16,
  value3: int8,
  value4: int32,
  value5: int16,
});

export const CG_DILAO_QUERY = sent(132);

export const DilaoHeroInfo = record({
  heroSimple: 'HeroBriefInfo',
  isFight: int8,
  mp: int32,
  maxMp: int32,
  name: text,
});
export const GC_DILAO_QUERY = received(680, 'DilaoHandler', {
  value: int8,
  value2: int32,
  value3: int8,
  value4: int8,
  items: list('ItemInfo'),
  dilaoBuffItems: list('DilaoBuffItemInfo'),
  dilaoHeros: list('DilaoHeroInfo'),
  dilaoHeros2: list('DilaoHeroInfo'),
  value5: int32,
  value6: int8,
});

export const GC_DILAO_SAODANG = received(681, 'DilaoHandler', { items: list('ItemInfo') });

export const CG_DILAO_SHOP_BUY = sent(133, { shopType: int32, goodsIndex: int32 });
export const GC_DILAO_SHOP_BUY = received(682, 'DilaoHandler');
export const CG_DILAO_SHOP_CNTS = sent(677);
export const GC_DILAO_SHOP_CNTS = received(689, 'DilaoHandler', { values: list(int32) });
export const CG_DILAO_SHOP_QUERY = sent(134, { shopType: int32 });
export const GC_DILAO_SHOP_QUERY = received(683, 'DilaoHandler', {
  value: int8,
  dilaoShopItems: list('DilaoShopItemInfo'),
});

export const CG_DILAO_UPDATE_FIGHT = sent(135, { heroIndex: int32 });
export const GC_DILAO_UPDATE_FIGHT = received(684, 'DilaoHandler', { value: int8 });
