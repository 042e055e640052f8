// The hero trial.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * `hurt` is float64 because damage may pass the int32 limit of 2,147,483,647; whole numbers stay
 * exact up to 2 to the power of 53.
 */
export const HeroShilianRankInfo = record({
  rank: int32,
  roleBase: 'RoleBaseInfo',
  svrName: text,
  hurt: float64, // dealt
});
export const CG_HEROSHILIAN_BOARD = sent(293);
export const GC_HEROSHILIAN_BOARD = received(296, {
  ranks: list('HeroShilianRankInfo'),
  ownRank: 'HeroShilianRankInfo',
});

export const HeroShilianBuffInfo = record({ icon: int32, desc: text, title: text });
export const CG_HEROSHILIAN_QUERY = sent(294);
/**
 * The player's own standing is in `rank` and `maxHurt`, apart from `ranks`, so it is known even
 * when the player is not in that list.
 */
export const GC_HEROSHILIAN_QUERY = received(299, {
  boss: 'HeroBriefInfo',
  ranks: list('HeroShilianRankInfo'),
  buffs: list('HeroShilianBuffInfo'),
  leftTime: int32,
  rank: int32,
  maxHurt: float64,
  items: list('ItemInfo'),
});

export const GC_HEROSHILIAN_RED = received(301, { isRed: int8 });

/**
 * One entry covers a band of ranks, and a band for the winner alone has 1 at both ends.
 */
export const HeroShilianRankRewardInfo = record({ minRank: int32, maxRank: int32, rewards: list('ItemInfo') });
export const CG_HEROSHILIAN_REWARD = sent(295);
export const GC_HEROSHILIAN_REWARD = received(297, {
  rewards: list('HeroShilianRankRewardInfo'),
});

/**
 * `needCnt` and `nowCnt` share the width of `hurt`, so they can count damage as well as small
 * numbers. `order` is separate from `id`: sort by the first and claim with the second.
 */
export const HeroShilianTaskInfo = record({
  id: int16,
  order: int8,
  desc: text,
  items: list('ItemInfo'),
  needCnt: float64,
  nowCnt: float64,
  state: int8,
});
export const CG_HEROSHILIAN_TASK = sent(298);
export const GC_HEROSHILIAN_TASK = received(302, {
  tasks: list('HeroShilianTaskInfo'),
  unused: int32,
});

export const CG_HEROSHILIAN_TASK_GET = sent(300, { taskId: int32 });
