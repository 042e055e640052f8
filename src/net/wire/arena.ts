// The local arena.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * While state is 1, leftTime counts down to the season's end; in another state it counts down to
 * the start. So 7200 with state 1 means two hours left to play, and 7200 otherwise means two hours
 * to wait. zhandouli is a float64, which holds whole numbers exactly up to 2^53, far beyond the
 * int32 that GC_JJC_QUERY uses for the same name.
 */
export const JingJiDoorInfo = record({
  id: int8,
  panelID: int16,
  titleID: int8,
  bg: int8,
  actType: int8, // 1 always open, 2 a season with a countdown
  desc: text,
  state: int8, // 1 while the season runs
  leftTime: int32, // seconds to the end, or to the start
  boardType: int8,
  chenghaoIcon: int32,
  rank: int16,
  zhandouli: float64,
  zlType: int8, // 1 shows the defence's power, else the team's
  lv: int16,
  args: list(int32),
  reward: list('ItemInfo'),
});
export const CG_JJC_ACT_LIST = sent(810);
export const GC_JJC_ACT_LIST = received(1135, { doors: list('JingJiDoorInfo') });

export const GC_JJC_AFTER_FIGHT = received(804, { items: list('ItemInfo') });

export const JjcDayRewardInfo = record({ maxRank: int32, minRank: int32, items: list('ItemInfo') });
export const GC_JJC_DAY_REWARD_QUERY = received(828, {
  type: int8,
  bestRank: int32,
  unused: int32,
  rewards: list('JjcDayRewardInfo'),
});

/**
 * Rankings and the targets of GC_JJC_TARGET_FIND share this record, so a field changed for one
 * list changes for the other too.
 */
export const JjcRankInfo = record({ rank: int32, jifen: int32, roleBase: 'RoleBaseInfo' });
export const CG_JJC_QUERY = sent(283);
export const GC_JJC_QUERY = received(830, {
  leftTime: int32,
  ranks: list('JjcRankInfo'),
  jifen: int32,
  rank: int32,
  zhandouli: int32,
});

/**
 * time is an age, not a timestamp: 3600 means one hour before the reply, and it goes stale while
 * the list stays open.
 */
export const JjcRecordInfo = record({
  identity: text,
  roleBase: 'RoleBaseInfo',
  result: int8, // 1 victory
  jifenChange: int32,
  time: int32, // seconds ago
});
export const CG_JJC_RECORD_QUERY = sent(284);
export const GC_JJC_RECORD_QUERY = received(831, { records: list('JjcRecordInfo'), freeCnt: int8 });

export const CG_JJC_REWARD_QUERY = sent(285, { type: int32 });
export const GC_JJC_SEASON_END = received(832);

export const CG_JJC_TARGET_FIND = sent(287);
export const GC_JJC_TARGET_FIND = received(834, { targets: list('JjcRankInfo'), freeCnt: int8 });
