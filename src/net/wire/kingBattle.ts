// The throne contest.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * `videoUuid` is text here as in `KingBattleLogInfo`, the form in which CG_KINGBATTLE_LOG_QUERY
 * takes it, so it can be passed on without conversion.
 */
export const GC_KINGBATTLE_AFTER_FIGHT_TEAM = received(1492, { videoUuid: text, fightCnt: int8 });

export const CG_KINGBATTLE_DO_SURE = sent(1380);
export const GC_KINGBATTLE_DO_SURE = received(1428, { unused: text });

export const CG_KINGBATTLE_HANG_GET = sent(1381);

/**
 * `time` is a moment, so an age has to be worked out against a clock, unlike `hangTime` in
 * `KingBattleInfo`, which counts seconds. `videoUuid` is the key with which
 * CG_KINGBATTLE_LOG_QUERY asks for this fight.
 */
export const KingBattleLogInfo = record({
  time: int32, // timestamp
  roleBase: 'RoleBaseInfo',
  isWin: int8, // 1 victory
  videoUuid: text,
  jifenChange: int32,
  teamCnt: int8,
});
export const CG_KINGBATTLE_LOGS = sent(1382);
export const GC_KINGBATTLE_LOGS = received(1429, { logs: list('KingBattleLogInfo') });

export const CG_KINGBATTLE_LOG_QUERY = sent(1488, { videoUuid: text });
/**
 * The reply does not name the fight, so the caller has to remember which `videoUuid` it asked for.
 * The two sides stay apart, `role` with `teams` and `target` with `targetTeams`, while `results`
 * is one list for both.
 */
export const GC_KINGBATTLE_LOG_QUERY = received(1489, {
  role: 'RoleBaseInfo',
  target: 'RoleBaseInfo',
  teams: list('FightTeamInfo'),
  targetTeams: list('FightTeamInfo'),
  results: list('FightResultInfo'),
});

export const KingBattleMatchInfo = record({
  roleBase: 'RoleBaseInfo',
  lvIcon: int32,
  lvName: text,
  chenghaoIcon: int16,
  score: int32,
});
export const CG_KINGBATTLE_MATCH = sent(1383);
export const GC_KINGBATTLE_MATCH = received(1430, {
  role: 'KingBattleMatchInfo',
  target: 'KingBattleMatchInfo',
});

/**
 * A refusal has its own id, 1502, instead of a field in GC_KINGBATTLE_MATCH, so code that waits
 * for a pairing has to handle both messages.
 */
export const GC_KINGBATTLE_MATCH_ERR = received(1502, {
  code: int8, // 1 no defence line-up yet
  unused: int8,
});

export const CG_KINGBATTLE_MATCH_OK = sent(1384);

/**
 * Check `hangTime` for -1 before showing it as a duration: 90 is a minute and a half, 0 is idling
 * that has just begun, and -1 is no idling at all.
 */
export const KingBattleInfo = record({
  state: int8,
  leftTime: int32,
  rank: int32,
  score: int32,
  maxScore: int32,
  lvIcon: int32,
  lvName: text,
  lvNameNext: text,
  rewardRed: int8,
  dfState: int8,
  tiliCnt: int32,
  tiliVipLv: int8,
  tiliCost: int32,
  tiliLeftBuyCnt: int8,
  cacheScore: int32,
  cacheMaxScore: int32,
  hangOutCnt: int32,
  hangOutCntMax: int32,
  hangTime: int32, // seconds idle, -1 while not idle
  hangOutPer: int32,
  warOrderRed: int8,
  upgradeResults: list(int8),
  teamCnt: int8,
});
export const CG_KINGBATTLE_QUERY = sent(1385);
export const GC_KINGBATTLE_QUERY = received(1431, { info: 'KingBattleInfo' });

export const CG_KINGBATTLE_REWARD_GET = sent(1386, { type: int8, rewardId: int8 });

export const KingBattleRewardInfo = record({
  id: int16,
  desc: text,
  nowValue: int32,
  maxValue: int32,
  state: int8,
  items: list('ItemInfo'),
});
export const CG_KINGBATTLE_REWARD_QUERY = sent(1387, { type: int8 });
/**
 * `type` comes back from the request, which lets a reply be matched to its reward list when
 * several were asked for in a row.
 */
export const GC_KINGBATTLE_REWARD_QUERY = received(1432, {
  type: int8,
  score: int32,
  lvName: text,
  maxLvName: text,
  rewards: list('KingBattleRewardInfo'),
  dots: int8,
});

/**
 * One set of items serves a span of ranks, so a player's row is found by comparing `rank` with
 * both bounds, not by using it as an index.
 */
export const KingBattleRankRewardInfo = record({ minRank: int32, maxRank: int32, items: list('ItemInfo') });
export const GC_KINGBATTLE_REWARD_RANK = received(1433, {
  unused: int32,
  unused2: text,
  rank: int32,
  rewards: list('KingBattleRankRewardInfo'),
  dots: int8,
});

export const CG_KINGBATTLE_TILI_BUY = sent(1388);
export const GC_KINGBATTLE_TILI_BUY = received(1493);

/**
 * Test `maxJifen` before dividing by it: 30 of 120 is a quarter of the way, but at the highest
 * level the divisor is 0. `buyItem` is a list so that it can be empty; check its length before
 * reading an entry.
 */
export const KingBattleWarOrderInfo = record({
  leftTime: int32,
  jifen: int32,
  maxJifen: int32, // 0 at the highest level
  lv: int32,
  buyItem: list('BuyItemInfo'), // empty once bought
});
/**
 * Brings the order in the same record as GC_KINGBATTLE_WARORDER_QUERY, so it can replace the
 * stored one. It has no `levels`; those come with the query.
 */
export const GC_KINGBATTLE_WARORDER_BUY_OK = received(1434, { order: 'KingBattleWarOrderInfo' });

export const CG_KINGBATTLE_WARORDER_BUY_QUERY = sent(1389);
export const GC_KINGBATTLE_WARORDER_BUY_QUERY = received(1435, {
  items: list('ItemInfo'),
  kingItems: list('ItemInfo'),
  buyItems: list('BuyItemInfo'),
});

export const CG_KINGBATTLE_WARORDER_GET = sent(1390, { lv: int32 });

export const KingBattleWarOrderLevelInfo = record({
  lv: int32,
  items: list('ItemInfo'),
  itemsKing: list('ItemInfo'),
  state: int8,
  isRed: int8,
});
export const CG_KINGBATTLE_WARORDER_QUERY = sent(1391);
export const GC_KINGBATTLE_WARORDER_QUERY = received(1436, {
  order: 'KingBattleWarOrderInfo',
  levels: list('KingBattleWarOrderLevelInfo'),
});

export const GC_KINGBATTLE_WARORDER_RED = received(1437, { isRed: int8 });
