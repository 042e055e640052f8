// Sharing the game and inviting friends.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Declares the numbered messages and shared records for invitation rankings, group rewards,
 * first-invite rewards and daily sharing. Two families run side by side, one with `ABS` in its
 * names and one without, and both build on the same rank and reward records. A record is named by
 * a string inside a field, so renaming its constant means changing those strings too. Requests
 * carry few or no fields, and the state to display arrives in the matching `GC_` message.
 */
export const SharePlatformRankInfo = record({ rank: int32, roleBase: 'RoleBaseInfo', value: int32 });
export const GC_ABS_SHARE_PLATFORM_BOARD_QUERY = received(30, {
  leftTime: int32,
  ranks: list('SharePlatformRankInfo'),
  ownRank: 'SharePlatformRankInfo',
});

export const SharePlatformBoardRewardInfo = record({ minRank: int32, maxRank: int32, rewards: list('ItemInfo') });
export const CG_ABS_SHARE_PLATFORM_BOARD_REWARD = sent(15);
export const GC_ABS_SHARE_PLATFORM_BOARD_REWARD = received(31, {
  rewards: list('SharePlatformBoardRewardInfo'),
});

export const GC_ABS_SHARE_PLATFORM_FIRST_TIP = received(34, { items: list('ItemInfo') });
export const CG_ABS_SHARE_PLATFORM_GROUP_GET = sent(20, { activityId: int32 });

/**
 * Has the same field types in the same order as GC_SHARE_PLATFORM_GROUP_QUERY, but names
 * `leftTime` and `canGet` where that one has `unused3` and `unused4`. Code moved between the two
 * families can't rely on those names.
 */
export const GC_ABS_SHARE_PLATFORM_GROUP_QUERY = received(36, {
  items: list('ItemInfo'),
  unused: int8,
  unused2: int8,
  leftTime: int32,
  canGet: int8,
});

export const CG_ABS_SHARE_PLATFORM_GROUP_SHAREOK = sent(21);
export const CG_ABS_SHARE_PLATFORM_REWARDS_GET = sent(23);

/**
 * Shared by both reward replies, so a changed field here alters messages 41 and 474 together. Of
 * the two, only 41 names the invited count that goes beside `needValue`.
 */
export const SharePlatformRewardInfo = record({ id: int32, needValue: int32, rewards: list('ItemInfo'), state: int8 });
export const GC_ABS_SHARE_PLATFORM_REWARDS_QUERY = received(41, {
  invitedCnt: int16,
  rewards: list('SharePlatformRewardInfo'),
});

export const DailyShareInfo = record({ finishCnt: int8, maxCnt: int8, itemData: list('ItemInfo') });
export const CG_DAILYSHARE_QUERY = sent(124);
/** Only the first entry counts. */
export const GC_DAILYSHARE_QUERY = received(674, { unused: int32, shares: list('DailyShareInfo') });

/** `kind` is always 1. */
export const CG_DAILYSHARE_SET = sent(125, {
  kind: int32,
  platform: text,
  appId: text,
  step: int32, // 1 started, 2 finished
});

export const CG_SHARE_PLATFORM_BOARD_QUERY = sent(441);
export const GC_SHARE_PLATFORM_BOARD_QUERY = received(456, {
  unused: int32,
  ranks: list('SharePlatformRankInfo'),
  ownRank: 'SharePlatformRankInfo',
});

export const CG_SHARE_PLATFORM_BOARD_REWARD = sent(442);
export const GC_SHARE_PLATFORM_BOARD_REWARD = received(463, {
  rewards: list('SharePlatformBoardRewardInfo'),
});

export const CG_SHARE_PLATFORM_FIRST_INVATE = sent(478);

export const CG_SHARE_PLATFORM_FIRST_QUERY = sent(443);
export const GC_SHARE_PLATFORM_FIRST_QUERY = received(469, {
  unused: int8,
  items: list('ItemInfo'),
});

export const GC_SHARE_PLATFORM_FIRST_TIP = received(543, { items: list('ItemInfo') });
export const CG_SHARE_PLATFORM_GROUP_GET = sent(546);

export const CG_SHARE_PLATFORM_GROUP_QUERY = sent(568);
export const GC_SHARE_PLATFORM_GROUP_QUERY = received(629, {
  items: list('ItemInfo'),
  unused: int8,
  unused2: int8,
  unused3: int32,
  unused4: int8,
});

export const CG_SHARE_PLATFORM_GROUP_SHAREOK = sent(599);
/**
 * Names the reward to claim, unlike CG_ABS_SHARE_PLATFORM_REWARDS_GET, which has no fields.
 */
export const CG_SHARE_PLATFORM_REWARDS_GET = sent(448, { rewardId: int32 });

export const CG_SHARE_PLATFORM_REWARDS_QUERY = sent(451);
export const GC_SHARE_PLATFORM_REWARDS_QUERY = received(474, {
  unused: int16,
  rewards: list('SharePlatformRewardInfo'),
});
