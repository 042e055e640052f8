// The illusion realm.
import { int8, int16, int32, list, received, record, sent, text, uint32 } from './schema';

/**
 * `roleBase` is a list even though a rank has one holder, so check that it is not empty before
 * reading the first entry. `value` is uint32 and reaches 4,294,967,295, twice the range of int32.
 */
export const TphuanjingRankInfo = record({ rank: int32, roleBase: list('RoleBaseInfo'), value: uint32 });
/**
 * Handle the two special bounds before comparing numbers. A band from 101 to -1 covers rank 101
 * and all after it, yet a plain test of rank against `maxRank` would fail for each of them.
 */
export const TphuanjingRankRewardInfo = record({
  id: int8,
  minRank: int32, // 0 for players outside the ranking
  maxRank: int32, // -1 for no end
  value: uint32,
  items: list('ItemInfo'),
});
export const CG_TPHUANJING_BOARD_QUERY = sent(305);
/**
 * `ownText` is a template and not finished text: the player's own value has to be put in before it
 * is shown.
 */
export const GC_TPHUANJING_BOARD_QUERY = received(326, {
  ranks: list('TphuanjingRankInfo'),
  ownRank: 'TphuanjingRankInfo',
  leftTime: int32,
  unused: text,
  ownText: text, // takes the own value
  rewards: list('TphuanjingRankRewardInfo'),
});

export const CG_TPHUANJING_BOARD_RANK_QUERY = sent(309);
export const GC_TPHUANJING_BOARD_RANK_QUERY = received(327, { ranks: list('TphuanjingRankInfo') });

export const GC_TPHUANJING_DAYRANK_REWARD = received(328, { items: list('ItemInfo') });

/**
 * Has no `value` threshold, unlike `TphuanjingRankRewardInfo`, so the daily rewards depend on the
 * rank band alone.
 */
export const TphuanjingDayRankRewardInfo = record({ minRank: int32, maxRank: int32, items: list('ItemInfo') });
export const CG_TPHUANJING_DAYRANK_REWARD_QUERY = sent(311);
export const GC_TPHUANJING_DAYRANK_REWARD_QUERY = received(331, {
  rewards: list('TphuanjingDayRankRewardInfo'),
});

export const CG_TPHUANJING_FIGHT_QUERY = sent(313);
/**
 * Two placeholders come before `monsters` and have to stay declared to keep it in its place.
 */
export const GC_TPHUANJING_FIGHT_QUERY = received(332, {
  unused: int32,
  unused2: int32,
  monsters: list('HeroBriefInfo'),
});

export const TphuanjingFloorInfo = record({ lv: int16, reward: list('ItemInfo') });
export const TphuanjingRoleInfo = record({ roleBase: 'RoleBaseInfo', lv: int32 });
export const CG_TPHUANJING_QUERY = sent(314);
/**
 * Levels are int32 here and in `TphuanjingRoleInfo` but int16 in `TphuanjingFloorInfo`, so floors
 * end at 32767.
 */
export const GC_TPHUANJING_QUERY = received(333, {
  leftTime: int32,
  targetLv: int32,
  maxLv: int32,
  finishLv: int32,
  floors: list('TphuanjingFloorInfo'),
  roles: list('TphuanjingRoleInfo'),
  rank: int32,
});

export const CG_TPHUANJING_REWARD_GET = sent(315, { rewardId: int32 });
export const GC_TPHUANJING_REWARD_GET = received(352);

/**
 * `id` is the value to send as `rewardId` when claiming. `needLv` is the level to hold against
 * `nowLv` from the reply: with 30 needed and 25 reached, five are missing.
 */
export const TphuanjingRewardInfo = record({ id: int32, reward: list('ItemInfo'), status: int8, needLv: int16 });
export const CG_TPHUANJING_REWARD_QUERY = sent(316);
export const GC_TPHUANJING_REWARD_QUERY = received(353, {
  rewards: list('TphuanjingRewardInfo'),
  nowLv: int32,
});

/**
 * The items are shown along with `canGet`, so seeing them in this message does not mean that the
 * player has received them.
 */
export const GC_TPHUANJING_SHOW_REWARD = received(354, {
  items: list('ItemInfo'),
  needCnt: int8,
  canGet: int8,
});
