// Red envelopes of the guild.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Handles listing, opening and sending a guild's red envelopes. Two families of records must be
 * kept apart: this one is an envelope already sent, with its sender and grab state, while
 * UnionRedbagTypeInfo is a kind that can be sent. The list of sent envelopes comes in pieces to be
 * gathered until `isEnd`, and GC_UNION_REDBAG_NEW brings a single one in the same record.
 */
export const UnionRedbagInfo = record({
  id: int8,
  redBagType: int8,
  bg: int8,
  time: int32,
  roleBase: 'RoleBaseInfo',
  redBagItem: 'ItemInfo',
  state: int8, // 0 gone, 1 can be grabbed, 2 grabbed
});
export const UnionRedbagCountInfo = record({
  getItemCnt: int32,
  totalRedCnt: int16,
  isGetRedCnt: int16,
  totalItemCnt: int32,
  isGetItemCnt: int32,
});
export const UnionRedbagGetterInfo = record({ roleBase: 'RoleBaseInfo', getItemCnt: int32, time: int32 });
/**
 * `redbagId` is int32 here, though the `id` in the envelope's record is int8.
 */
export const CG_UNION_REDBAG_CHECK = sent(1166, { redbagId: int32 });
export const GC_UNION_REDBAG_CHECK = received(1171, {
  redbag: 'UnionRedbagInfo',
  counts: 'UnionRedbagCountInfo',
  getters: list('UnionRedbagGetterInfo'),
});

export const GC_UNION_REDBAG_GET = received(1172, { redbagId: int8 });
export const GC_UNION_REDBAG_NEW = received(1173, { redbag: 'UnionRedbagInfo' });

export const CG_UNION_REDBAG_QUERY = sent(1167);
/** Comes in several pieces; `isEnd` marks the last. */
export const GC_UNION_REDBAG_QUERY = received(1174, { redbags: list('UnionRedbagInfo'), isEnd: int8 });

export const CG_UNION_REDBAG_SEND_DO = sent(1168, { redbagId: int32 });
/**
 * Gives the new `state` of a kind of envelope, on the scale of UnionRedbagTypeInfo and not that of
 * UnionRedbagInfo.
 */
export const GC_UNION_REDBAG_SEND_DO = received(1175, { sendRedId: int8, state: int8 });

/**
 * The states skip 3 and are codes, not flags: 5 means free to send, not 4 and 1 together.
 */
export const UnionRedbagTypeInfo = record({
  sendRedID: int8,
  name: text,
  desc: text,
  bg: int8,
  sendItem: list('ItemInfo'),
  redItem: 'ItemInfo',
  vipExp: int16,
  totalRedCnt: int16,
  state: int8, // 1 can be sent, 2 sent, 4 bought, 5 can be sent for free
});
export const UnionRedbagNormalInfo = record({ redBag: 'UnionRedbagTypeInfo', needItem: list('ItemInfo') });
export const CG_UNION_REDBAG_SEND_NORMAL_QUERY = sent(1169);
export const GC_UNION_REDBAG_SEND_NORMAL_QUERY = received(1176, {
  redbags: list('UnionRedbagNormalInfo'),
});

/**
 * Wraps the same kind record as UnionRedbagNormalInfo, but with a purchase in place of a list of
 * needed items.
 */
export const UnionRedbagBuyInfo = record({ redBag: 'UnionRedbagTypeInfo', buyItem: 'BuyItemInfo' });
export const GC_UNION_REDBAG_SEND_QUERY = received(1177, { redbags: list('UnionRedbagBuyInfo') });
export const CG_UNION_REDBAG_SEND_TUHAO_QUERY = sent(1170);
