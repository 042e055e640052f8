// The prison dungeon.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * `maxCnt` is an int8, so it can't exceed 127, and `attr` is one attribute rather than a list.
 */
export const DilaoBuffItemInfo = record({ item: 'ItemInfo', maxCnt: int8, attr: 'AttrInfo' });
/**
 * Test `zhekou` for 0 before calculating with it: 80 means 80 percent of the full price, but 0
 * means no discount, not free.
 */
export const DilaoShopItemInfo = record({
  index: int8,
  item: 'ItemInfo',
  zuanshi: int32,
  jinbi: int32,
  zhekou: int8, // percent of the full price, 0 for none
});
/**
 * Each of the three lists has its own count and may be empty.
 */
export const GC_DILAO_FIGHT_RESULT = received(678, {
  result: int8, // 1 victory
  eventType: int8,
  rewards: list('ItemInfo'),
  buffs: list('DilaoBuffItemInfo'),
  goods: list('DilaoShopItemInfo'),
});

/**
 * The widths are narrower than in the full query: `mp` is an int16 here and an int32 in
 * `DilaoHeroInfo`, and `itemId` is an int16 where `ItemInfo` has an int32.
 */
export const GC_DILAO_ITEM_CHANGE = received(679, {
  itemId: int16,
  cnt: int16,
  heroIndex: int8,
  hp: int32,
  mp: int16,
});

/**
 * Hit points are in `heroSimple` as `hp` and `hpMax`; only `mp` and `maxMp` are added beside it.
 */
export const DilaoHeroInfo = record({
  heroSimple: 'HeroBriefInfo',
  isFight: int8,
  mp: int32,
  maxMp: int32,
  name: text,
});
export const CG_DILAO_QUERY = sent(132);
/**
 * Heroes and monsters share one record, so only the list they come in tells the sides apart.
 */
export const GC_DILAO_QUERY = received(680, {
  unused: int8,
  leftTime: int32,
  stage: int8,
  difficulty: int8,
  items: list('ItemInfo'),
  buffs: list('DilaoBuffItemInfo'),
  heros: list('DilaoHeroInfo'),
  monsters: list('DilaoHeroInfo'),
  unused2: int32,
  isQuick: int8,
});

export const GC_DILAO_SAODANG = received(681, { items: list('ItemInfo') });

/**
 * `index` is the one in `DilaoShopItemInfo`, and it needs `shopType` beside it to name an article.
 */
export const CG_DILAO_SHOP_BUY = sent(133, { shopType: int32, index: int32 });
export const GC_DILAO_SHOP_BUY = received(682);
export const CG_DILAO_SHOP_CNTS = sent(677);
/**
 * The counts carry no ids, so their order is all that tells them apart.
 */
export const GC_DILAO_SHOP_CNTS = received(689, { counts: list(int32) });
export const CG_DILAO_SHOP_QUERY = sent(134, { shopType: int32 });
export const GC_DILAO_SHOP_QUERY = received(683, { shopType: int8, goods: list('DilaoShopItemInfo') });

export const CG_DILAO_UPDATE_FIGHT = sent(135, { heroIndex: int32 });
export const GC_DILAO_UPDATE_FIGHT = received(684, { heroIndex: int8 });
