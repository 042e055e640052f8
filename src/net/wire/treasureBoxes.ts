// Treasure boxes.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Declares the messages for opening treasure boxes and for showing their contents, odds, stock,
 * records and shop. Prizes pair an item with a box type, or with odds and a sold flag in the type
 * list. Most requests have no fields, so the box concerned is told by the replies. Stock is given
 * as a left count beside a total.
 */
export const TreasureBoxGetInfo = record({ boxType: int8, itemData: 'ItemInfo' });
export const CG_TREASURE_BOX_GET = sent(180);
export const GC_TREASURE_BOX_GET = received(1629, {
  prizes: list('TreasureBoxGetInfo'),
  unused: int32,
  unused2: int8,
  unused3: int8,
});

/**
 * `prob` is text here, as in the pool and type records; sorting it as it stands compares
 * characters, so "10" would come before "9".
 */
export const TreasureBoxItemInfo = record({ itemData: 'ItemInfo', boxType: int8, prob: text });
export const CG_TREASURE_BOX_ITEM = sent(1624);
export const GC_TREASURE_BOX_ITEM = received(1628, {
  prizes: list('TreasureBoxItemInfo'),
  unused: int32,
  unused2: int32,
  unused3: int8,
});

export const GC_TREASURE_BOX_LAST = received(1626, { hero: 'HeroBriefInfo' });
/**
 * Calls its key `id`, while TreasureBoxPoolInfo has `boxType` beside the same stock counts.
 */
export const TreasureBoxInfo = record({ id: int8, icon: int32, leftCount: int32, totalCount: int32 });
export const CG_TREASURE_BOX_LIST = sent(1610);
export const GC_TREASURE_BOX_LIST = received(2, { unused: int32, boxes: list('TreasureBoxInfo') });

export const GC_TREASURE_BOX_POPOUT = received(1662, {
  unused: int32,
  unused2: text,
  unused3: int16,
});

export const TreasureBoxPoolInfo = record({
  name: text,
  leftCount: int32,
  totalCount: int32,
  icon: int32,
  boxType: int8,
  prob: text,
});
export const CG_TREASURE_BOX_QUERY = sent(288);
export const GC_TREASURE_BOX_QUERY = received(1615, {
  unused: int32,
  unused2: int32,
  item: 'ItemInfo',
  pools: list('TreasureBoxPoolInfo'),
  unused3: int8,
});

export const TreasureBoxRecordInfo = record({
  boxType: int8,
  itemData: 'ItemInfo',
  roleBase: 'RoleBaseInfo',
  time: int32,
});
export const CG_TREASURE_BOX_RECORD = sent(1612);
export const GC_TREASURE_BOX_RECORD = received(1616, {
  records: list('TreasureBoxRecordInfo'),
  unused: int32,
  unused2: int32,
  unused3: int8,
});

export const CG_TREASURE_BOX_REWARD = sent(1623);
export const TreasureBoxShopInfo = record({ name: text, number: int8, buyItem: 'BuyItemInfo' });
export const CG_TREASURE_BOX_SHOP = sent(1618);
export const GC_TREASURE_BOX_SHOP = received(1619, { offers: list('TreasureBoxShopInfo') });

export const TreasureBoxTypeItemInfo = record({ itemData: 'ItemInfo', prob: text, sold: int8 });
export const CG_TREASURE_BOX_TYPE_LIST = sent(1625);
export const GC_TREASURE_BOX_TYPE_LIST = received(1627, {
  prizes: list('TreasureBoxTypeItemInfo'),
  unused: int8,
});

export const CG_TREASURE_BOX_VIDEO = sent(1622);

/**
 * `heros` is a single hero despite its plural name, while `heros` in GC_TREASURE_QUERY is a list
 * of these records. The first hero is therefore at `heros[0].heros`, with its counts and offsets
 * one level up.
 */
export const TreasureHeroInfo = record({
  heros: 'HeroBriefInfo',
  leftCount: int32,
  totalCount: int32,
  ratio: text,
  offsetX: int32,
  offsetY: int32,
  sort: int8,
});
export const GC_TREASURE_QUERY = received(1617, {
  unused: int8,
  item: 'ItemInfo',
  heros: list('TreasureHeroInfo'),
  unused2: int32,
});
