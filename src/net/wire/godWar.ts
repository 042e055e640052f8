// The gods' war of the king war with its bets.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Describes the traffic of one stage of the king war: season state, match pairs, bets, rankings
 * and battle reports. `CG_` messages are sent and `GC_` messages received, and most queries have a
 * reply of the same name under another number, such as 1396 and 1441 for the season. Every
 * received message names `KingWarHandler`. Records are referred to by quoted name, so renaming one
 * means changing the strings that use it. A bet goes from the pair with its odds, through a check
 * of the odds, to the placed stake, and the outcome has a message of its own.
 */
export const GC_KINGWAR_GOD_ADVISE = received(1438, 'KingWarHandler', {
  roles: list('KingWarRoleInfo'),
  unused: int32,
  unused2: int32,
});
export const CG_KINGWAR_GOD_BOARD_QUERY = sent(1393);
export const GC_KINGWAR_GOD_BOARD_QUERY = received(1439, 'KingWarHandler', {
  ranks: list('KingWarMingrenInfo'),
  ownRank: 'KingWarMingrenInfo',
});
/**
 * `team` counts from 1, so code that keeps teams in an array has to add one before sending: index
 * 0 goes out as 1 and index 2 as 3.
 */
export const CG_KINGWAR_GOD_COMBATVIDEO = sent(1394, {
  state: int8,
  pairIndex: int16,
  team: int8, // 1 to 3
});
/**
 * Both fields are int32 here but int8 and int16 in the reply, so keep `state` within 127 and
 * `pairIndex` within 32767, or the reply cannot repeat them.
 */
export const CG_KINGWAR_GOD_COMBATVIDEO_QUERY = sent(1395, { state: int32, pairIndex: int32 });
export const GC_KINGWAR_GOD_COMBATVIDEO_QUERY = received(1440, 'KingWarHandler', {
  state: int8,
  pairIndex: int16,
  roles: list('KingWarRoleInfo'),
  win: int8, // 0 open, 1 the first, 2 the second
});
export const CG_KINGWAR_GOD_DOOR_QUERY = sent(1396);

/**
 * Shared by the door query and the login message, so a field added or moved here changes both.
 */
export const KingWarGodSeasonInfo = record({
  actState: int8,
  actLeftTime: int32,
  state: int8,
  stateName: text,
  stateDesc: text,
  stateStartTS: int32,
  stateEndTS: int32,
  stateLeftTS: int32,
});
export const GC_KINGWAR_GOD_DOOR_QUERY = received(1441, 'KingWarHandler', {
  season: 'KingWarGodSeasonInfo',
  hasMingren: int8,
});
export const CG_KINGWAR_GOD_JINGCAI = sent(1397);
/**
 * `side` and `odds` count differently: side 1 takes `odds[0]`, side 2 takes `odds[1]`, and side 0
 * has no odds, so test for it before subtracting one. Odds are whole numbers: 150 means 1.50.
 * `coins` is an item record here but a plain number in the reply to a placed bet.
 */
export const GC_KINGWAR_GOD_JINGCAI = received(1442, 'KingWarHandler', {
  state: int8,
  leftTime: int32,
  phase: int8,
  teams: list('KingWarGodTeamInfo'),
  odds: list(int32), // hundredths, left and right
  side: int8, // bet on: 0 none, 1 left, 2 right
  coins: 'ItemInfo',
  win: int8,
  pairIndex: int8,
});
export const CG_KINGWAR_GOD_JINGCAI_BOARD = sent(1398);

export const KingWarJingcaiRankInfo = record({
  rank: int16,
  roleBase: 'KingWarRoleInfo',
  jingCaiBi: int32,
  jingCaiWin: int16,
});
export const GC_KINGWAR_GOD_JINGCAI_BOARD = received(1443, 'KingWarHandler', {
  ranks: list('KingWarJingcaiRankInfo'),
  ownRank: 'KingWarJingcaiRankInfo',
});
export const CG_KINGWAR_GOD_JINGCAI_CHECK = sent(1399);
/**
 * Carries fresh odds and nothing else, so the teams, phase and side have to be kept from
 * GC_KINGWAR_GOD_JINGCAI.
 */
export const GC_KINGWAR_GOD_JINGCAI_CHECK = received(1444, 'KingWarHandler', { odds: list(int32) });
/**
 * The request holds a uuid and no side number; the side comes back in the reply, together with the
 * odds.
 */
export const CG_KINGWAR_GOD_JINGCAI_DO = sent(1400, { uuid: text, coins: int32 });
export const GC_KINGWAR_GOD_JINGCAI_DO = received(1445, 'KingWarHandler', {
  unused: text,
  odds: list(int32),
  side: int8,
  coins: int32,
});
export const CG_KINGWAR_GOD_JINGCAI_RECORD = sent(1401);

export const KingWarJingcaiRecordInfo = record({
  state: int8,
  roles: list('KingWarRoleInfo'),
  win: int8,
  yaCnt: int32,
  yaWinCnt: int32,
  yaLosCnt: int32,
});
export const GC_KINGWAR_GOD_JINGCAI_RECORD = received(1446, 'KingWarHandler', {
  records: list('KingWarJingcaiRecordInfo'),
});
/**
 * `result` does not share the scale of `win` in the combat video reply: 0 is a lost bet here, but
 * an open match there.
 */
export const GC_KINGWAR_GOD_JINGCAI_WIN = received(1447, 'KingWarHandler', {
  state: int8,
  item: 'ItemInfo',
  coins: int32,
  result: int8, // 1 won, 0 lost
});
export const GC_KINGWAR_GOD_LOGIN = received(1448, 'KingWarHandler', {
  season: 'KingWarGodSeasonInfo',
  items: list('ItemInfo'),
});
export const CG_KINGWAR_GOD_MAIN_QUERY = sent(1402);

export const KingWarGodMainInfo = record({ unused: int32 });
/**
 * Unused fields still state a type and a place in the message, so they are not to be dropped or
 * reordered as dead code.
 */
export const GC_KINGWAR_GOD_MAIN_QUERY = received(1449, 'KingWarHandler', {
  entries: list('KingWarGodMainInfo'),
  unused: int32,
  unused2: int32,
  unused3: int32,
  unused4: int8,
  unused5: int8,
  unused6: int32,
  unused7: int16,
  unused8: int32,
  unused9: int32,
});
export const CG_KINGWAR_GOD_MATCH_SCHEDULE_QUERY = sent(1403, {
  groupId: int8, // 1 to 19
});
/**
 * Repeats the `groupId` of the request, so an answer can be matched to its group when several were
 * asked for.
 */
export const GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY = received(1450, 'KingWarHandler', {
  groupId: int8,
  roles: list('KingWarRoleInfo'),
  unused: int8,
  pairIndexes: list(int32),
  state: int8,
  leftTime: int32,
  phase: int8,
  unused2: int8,
});
export const CG_KINGWAR_GOD_MOBAI_DO = sent(1404, { place: int8 });
export const GC_KINGWAR_GOD_MOBAI_DO = received(1451, 'KingWarHandler', {
  unused: int8,
  news: list('KingWarDescInfo'),
});
export const CG_KINGWAR_GOD_MYMATCH_QUERY = sent(1405);
export const GC_KINGWAR_GOD_MYMATCH_QUERY = received(1452, 'KingWarHandler', {
  state: int8,
  leftTime: int32,
  round: int8,
  teams: list('KingWarGodTeamInfo'),
  in32: int8,
  end32: int8,
  end32Win: int8,
  pairsIndex: int8,
  pairsState: int8,
});
export const CG_KINGWAR_GOD_RANK_REWARD = sent(1406);
export const GC_KINGWAR_GOD_RANK_REWARD = received(1453, 'KingWarHandler', { rewards: list('KingWarRankRewardInfo') });
export const GC_KINGWAR_GOD_RANK_TIP = received(1454, 'KingWarHandler', {
  unused: int16,
  unused2: int16,
  unused3: int16,
});
export const CG_KINGWAR_GOD_RECORD = sent(1407);

export const KingWarGodRecordInfo = record({ unused: int32 });
export const GC_KINGWAR_GOD_RECORD = received(1455, 'KingWarHandler', { records: list('KingWarGodRecordInfo') });
export const GC_KINGWAR_GOD_RED = received(1456, 'KingWarHandler', { unused: list(int32) });
export const CG_KINGWAR_GOD_ZHANBAO = sent(1408);

/**
 * Each report names its own `teamIndex`, so take the team from there and not from the position in
 * the list.
 */
export const KingWarGodTeamReportInfo = record({ teamIndex: int8, result: list('CombatStatInfo') });
export const GC_KINGWAR_GOD_ZHANBAO = received(1457, 'KingWarHandler', {
  unused: int8,
  unused2: int16,
  teams: list('KingWarGodTeamReportInfo'),
});
