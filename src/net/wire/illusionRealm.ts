// The illusion realm.
import { int8, int16, int32, list, received, record, sent, text, uint32 } from './schema';

export const CG_TPHUANJING_BOARD_QUERY = sent(305);

export const TphuanjingRankInfo = record({ rank: int32, roleBase: list('RoleBaseInfo'), value: uint32 });
export const TphuanjingRankRewardInfo = record({
  id: int8,
  minRank: int32,
  maxRank: int32,
  value: uint32,
  items: list('ItemInfo'),
});
export const GC_TPHUANJING_BOARD_QUERY = received(326, 'TpHuanjingHandler', {
  tphuanjingRanks: list('TphuanjingRankInfo'),
  tphuanjingRank: 'TphuanjingRankInfo',
  value: int32,
  text: text,
  text2: text,
  tphuanjingRankRewards: list('TphuanjingRankRewardInfo'),
});
export const CG_TPHUANJING_BOARD_RANK_QUERY = sent(309);
export const GC_TPHUANJING_BOARD_RANK_QUERY = received(327, 'TpHuanjingHandler', {
  tphuanjingRanks: list('TphuanjingRankInfo'),
});

export const GC_TPHUANJING_DAYRANK_REWARD = received(328, 'TpHuanjingHandler', { items: list('ItemInfo') });
export const CG_TPHUANJING_DAYRANK_REWARD_QUERY = sent(311);

export const TphuanjingDayRankRewardInfo = record({ minRank: int32, maxRank: int32, items: list('ItemInfo') });
export const GC_TPHUANJING_DAYRANK_REWARD_QUERY = received(331, 'TpHuanjingHandler', {
  tphuanjingDayRankRewards: list('TphuanjingDayRankRewardInfo'),
});

export const CG_TPHUANJING_FIGHT_QUERY = sent(313);
export const GC_TPHUANJING_FIGHT_QUERY = received(332, 'TpHuanjingHandler', {
  value: int32,
  value2: int32,
  heros: list('HeroBriefInfo'),
});

export const CG_TPHUANJING_QUERY = sent(314);

export const TphuanjingFloorInfo = record({ lv: int16, reward: list('ItemInfo') });
export const TphuanjingRoleInfo = record({ roleBase: 'RoleBaseInfo', lv: int32 });
export const GC_TPHUANJING_QUERY = received(333, 'TpHuanjingHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int32,
  tphuanjingFloors: list('TphuanjingFloorInfo'),
  tphuanjingRoles: list('TphuanjingRoleInfo'),
  value5: int32,
});

export const CG_TPHUANJING_REWARD_GET = sent(315, { value: int32 });
export const GC_TPHUANJING_REWARD_GET = received(352, 'TpHuanjingHandler');
export const CG_TPHUANJING_REWARD_QUERY = sent(316);

export const TphuanjingRewardInfo = record({ id: int32, reward: list('ItemInfo'), status: int8, needLv: int16 });
export const GC_TPHUANJING_REWARD_QUERY = received(353, 'TpHuanjingHandler', {
  tphuanjingRewards: list('TphuanjingRewardInfo'),
  value: int32,
});

export const GC_TPHUANJING_SHOW_REWARD = received(354, 'TpHuanjingHandler', {
  items: list('ItemInfo'),
  value: int8,
  value2: int8,
});
