// Rankings of activities and what they reward.
import { int8, int16, int32, list, received, record, sent, text, uint32, written } from './schema';

export const AbsRankInfo = record({ rank: int32, roleBase: 'RoleBaseInfo', svrName: text, point: int32 });
export const AbsRankRewardInfo = record({
  needPoint: int32,
  rank1: int32, // first place
  rank2: int32, // last place
  reward: list('ItemInfo'),
  desc: text,
});
/** Both texts take a number. */
export const GC_ABS_ACT_BILLBOARD_ITEM_GIVE = received(563, {
  point: int32,
  pointText: text,
  needText: text,
  ranks: list('AbsRankInfo'),
  rewards: list('AbsRankRewardInfo'),
  leftTime: int32,
  unused: int32,
  panelId: int32,
});

export const GC_ABS_ACT_CHONGBANG_QUERY = received(1181, {
  bg: int32,
  leftTime: int32,
  desc1: text,
  desc2: text,
  ranks: list('AbsRankInfo'),
  rewards: list('AbsRankRewardInfo'),
  point: int32,
});

export const SingleBillboardRankInfo = record({
  rank: int32,
  roleBase: list('RoleBaseInfo'), // nobody for a free place
  point: int32,
  needPoint: int32,
  desc: text, // takes `needPoint` and `descArg`
  descArg: text,
});
export const AbsSingleRankRewardInfo = record({
  needPoint: int32,
  rank1: int32, // first place
  rank2: int32, // last place
  reward: list('ItemInfo'),
  desc: text, // takes `needPoint` and `descArg`
  descArg: text,
});
export const GC_ABS_ACT_SINGLE_BILLBOARD_QUERY = received(1364, {
  unused: int32,
  leftTime: int32,
  pointText: text,
  valueText: text,
  ranks: list('SingleBillboardRankInfo'),
  rewards: list('AbsSingleRankRewardInfo'),
  ownRank: list('SingleBillboardRankInfo'),
});

export const CG_ABS_ACT_UINON_ZHULI_BUY = sent(345);
export const GC_ABS_ACT_UINON_ZHULI_BUY = received(1123, {
  unused: int16,
  unused2: int8,
  panelId: int32,
  isRed: int8,
});

export const CG_ABS_ACT_UINON_ZHULI_CHECK = sent(1122);

export const UnionZhuliGiftInfo = record({
  id: int16,
  items: list('ItemInfo'),
  biaoQian: list(int16),
  limitCnt: int8,
  nowCnt: int8,
  buyID: list('BuyItemInfo'),
  cost: list('ItemInfo'),
  order: int8,
});
export const GC_ABS_ACT_UINON_ZHULI_QUERY = received(1274, {
  unused: int32,
  unused2: int32,
  unused3: int32,
  unused4: int8,
  unused5: int8,
  unused6: int8,
  gifts: list('UnionZhuliGiftInfo'),
});

export const GC_ABS_ACT_UINON_ZHULI_RED = received(1275, { unused: list(int8) });

export const UnionPrestigeRankInfo = record({
  rank: int8,
  unionUuid: text,
  unionName: written,
  unionFlag: int32,
  shengwang: int32,
});
export const GC_ABS_ACT_UNION_SW_RANK = received(1219, {
  unused: int32,
  unused2: int32,
  unused3: int32,
  unused4: text,
  ranks: list('UnionPrestigeRankInfo'),
  rewards: list('AbsRankRewardInfo'),
});

export const CG_ABS_ACT_UNION_SW_TARGET_GET = sent(1217);

export const UnionPrestigeTargetInfo = record({
  id: int32,
  cur: int32,
  max: int32,
  reward: list('ItemInfo'),
  desc: text,
  state: int8,
});
export const GC_ABS_ACT_UNION_SW_TARGET_QUERY = received(1218, {
  unused: int32,
  unused2: int32,
  unused3: int32,
  unused4: int32,
  targets: list('UnionPrestigeTargetInfo'),
});

export const KfextactRankInfo = record({
  rank: int16, // 0 for not ranked
  roleBase: list('RoleBaseInfo'), // nobody for a free place
  needValue: uint32,
  value: uint32,
});
export const KfextactRankRewardInfo = record({
  minRank: int32, // 0 for a band without places
  maxRank: int32, // -1 for no end
  items: list('ItemInfo'),
  value: uint32, // amount that the band needs
});
export const CG_KFEXTACT_BOARD_QUERY = sent(130, { boardType: int32 });
export const GC_KFEXTACT_BOARD_QUERY = received(161, {
  boardType: int8,
  actType: int8,
  ranks: list('KfextactRankInfo'),
  ownRank: 'KfextactRankInfo',
  leftTime: int32,
  unused: text,
  ownText: text, // takes the own value
  rewards: list('KfextactRankRewardInfo'),
});

export const CG_KFEXTACT_BOARD_RANK_QUERY = sent(131, { boardType: int32 });
export const GC_KFEXTACT_BOARD_RANK_QUERY = received(162, {
  boardType: int8,
  actType: int8,
  ranks: list('KfextactRankInfo'),
});

export const CG_KFEXTACT_QUERY = sent(140);
export const GC_KFEXTACT_QUERY = received(202, {
  actType: int8,
  unused: int32,
  panelId: int32,
  state: int8, // 1 not started
  openText: text,
  leftTime: int32, // seconds to the start or the end
  unused2: list('ItemInfo'),
});

export const GC_KFEXTACT_STATE_QUERY = received(210, { actType: int8 });

export const OpenActRankInfo = record({
  rank: int16, // 0 for not ranked
  roleBase: list('RoleBaseInfo'), // nobody for a free place
  needValue: int32,
  desc: text, // shown for a free place
  value: int32,
});
export const OpenActRankRewardInfo = record({
  id: int32,
  minRank: int32,
  maxRank: int32,
  items: list('ItemInfo'),
  desc: text,
});
export const GC_OPENACT_CHONGBANG_QUERY = received(40, {
  ranks: list('OpenActRankInfo'),
  rewards: list('OpenActRankRewardInfo'),
  ownRank: 'OpenActRankInfo',
  leftTime: int32,
  panelId: int32,
  groupId: int32,
  valueText: text,
});

export const MiaoshaGiftInfo = record({
  id: int32,
  name: text,
  buyItem: list('BuyItemInfo'), // nothing for the free gift
  items: list('ItemInfo'),
  isBuy: int8,
});
/** `allGifts` buys every gift at once. */
export const GC_OPENACT_MIAOSHA_QUERY = received(1328, {
  gifts: list('MiaoshaGiftInfo'),
  allGifts: 'BuyItemInfo',
  unused: int32,
  unused2: int8,
  unused3: int32,
});
