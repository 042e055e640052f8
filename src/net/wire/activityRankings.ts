// Rankings of activities and what they reward.
import { int8, int16, int32, list, received, record, sent, text, uint32 } from './schema';

export const AbsRankInfo = record({ rank: int32, roleBase: 'RoleBaseInfo', svrName: text, point: int32 });
export const AbsRankRewardInfo = record({
  needPoint: int32,
  rank1: int32,
  rank2: int32,
  reward: list('ItemInfo'),
  desc: text,
});
export const GC_ABS_ACT_BILLBOARD_ITEM_GIVE = received(563, 'ActivityHandler', {
  value: int32,
  text: text,
  text2: text,
  absRanks: list('AbsRankInfo'),
  absRankRewards: list('AbsRankRewardInfo'),
  value2: int32,
  value3: int32,
  value4: int32,
});
export const GC_ABS_ACT_CHONGBANG_QUERY = received(1181, 'ActivityHandler', {
  value: int32,
  value2: int32,
  text: text,
  text2: text,
  absRanks: list('AbsRankInfo'),
  absRankRewards: list('AbsRankRewardInfo'),
  value3: int32,
});

export const SingleBillboardRankInfo = record({
  rank: int32,
  roleBase: list('RoleBaseInfo'),
  point: int32,
  needPoint: int32,
  desc: text,
  descArg: text,
});
export const AbsSingleRankRewardInfo = record({
  needPoint: int32,
  rank1: int32,
  rank2: int32,
  reward: list('ItemInfo'),
  desc: text,
  descArg: text,
});
export const GC_ABS_ACT_SINGLE_BILLBOARD_QUERY = received(1364, 'ActivityHandler', {
  value: int32,
  value2: int32,
  text: text,
  text2: text,
  singleBillboardRanks: list('SingleBillboardRankInfo'),
  absSingleRankRewards: list('AbsSingleRankRewardInfo'),
  singleBillboardRanks2: list('SingleBillboardRankInfo'),
});
export const CG_ABS_ACT_UINON_ZHULI_BUY = sent(345);
export const GC_ABS_ACT_UINON_ZHULI_BUY = received(1123, 'ActivityHandler', {
  value: int16,
  value2: int8,
  value3: int32,
  value4: int8,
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
export const GC_ABS_ACT_UINON_ZHULI_QUERY = received(1274, 'ActivityHandler', {
  unused: int32,
  unused2: int32,
  unused3: int32,
  unused4: int8,
  unused5: int8,
  unused6: int8,
  unionZhuliGifts: list('UnionZhuliGiftInfo'),
});
export const GC_ABS_ACT_UINON_ZHULI_RED = received(1275, 'ActivityHandler', { unused: list(int8) });

export const UnionPrestigeRankInfo = record({
  rank: int8,
  unionUuid: text,
  unionName: text,
  unionFlag: int32,
  shengwang: int32,
});
export const GC_ABS_ACT_UNION_SW_RANK = received(1219, 'ActivityHandler', {
  unused: int32,
  unused2: int32,
  unused3: int32,
  unused4: text,
  unionPrestigeRanks: list('UnionPrestigeRankInfo'),
  absRankRewards: list('AbsRankRewardInfo'),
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
export const GC_ABS_ACT_UNION_SW_TARGET_QUERY = received(1218, 'ActivityHandler', {
  unused: int32,
  unused2: int32,
  unused3: int32,
  unused4: int32,
  unionPrestigeTargets: list('UnionPrestigeTargetInfo'),
});

export const CG_KFEXTACT_BOARD_QUERY = sent(130, { value: int32 });

export const KfextactRankInfo = record({
  rank: int16,
  roleBase: list('RoleBaseInfo'),
  needValue: uint32,
  value: uint32,
});
export const KfextactRankRewardInfo = record({
  minRank: int32,
  maxRank: int32,
  items: list('ItemInfo'),
  value: uint32,
});
export const GC_KFEXTACT_BOARD_QUERY = received(161, 'KfExtActHandler', {
  value: int8,
  value2: int8,
  kfextactRanks: list('KfextactRankInfo'),
  kfextactRank: 'KfextactRankInfo',
  value3: int32,
  text: text,
  text2: text,
  kfextactRankRewards: list('KfextactRankRewardInfo'),
});
export const CG_KFEXTACT_BOARD_RANK_QUERY = sent(131, { value: int32 });
export const GC_KFEXTACT_BOARD_RANK_QUERY = received(162, 'KfExtActHandler', {
  value: int8,
  value2: int8,
  kfextactRanks: list('KfextactRankInfo'),
});

export const CG_KFEXTACT_QUERY = sent(140);
export const GC_KFEXTACT_QUERY = received(202, 'KfExtActHandler', {
  value: int8,
  value2: int32,
  value3: int32,
  value4: int8,
  text: text,
  value5: int32,
  items: list('ItemInfo'),
});

export const GC_KFEXTACT_STATE_QUERY = received(210, 'KfExtActHandler', { value: int8 });

export const OpenActRankInfo = record({
  rank: int16,
  roleBase: list('RoleBaseInfo'),
  needValue: int32,
  desc: text,
  value: int32,
});
export const OpenActRankRewardInfo = record({
  id: int32,
  minRank: int32,
  maxRank: int32,
  items: list('ItemInfo'),
  desc: text,
});
export const GC_OPENACT_CHONGBANG_QUERY = received(40, 'ActivityHandler', {
  openActRanks: list('OpenActRankInfo'),
  openActRankRewards: list('OpenActRankRewardInfo'),
  openActRank: 'OpenActRankInfo',
  value: int32,
  value2: int32,
  value3: int32,
  text: text,
});

export const MiaoshaGiftInfo = record({
  id: int32,
  name: text,
  buyItem: list('BuyItemInfo'),
  items: list('ItemInfo'),
  isBuy: int8,
});
export const GC_OPENACT_MIAOSHA_QUERY = received(1328, 'ActivityHandler', {
  miaoshaGifts: list('MiaoshaGiftInfo'),
  buyItem: 'BuyItemInfo',
  value: int32,
  value2: int8,
  value3: int32,
});
