// The king war: seasons, the gods' war with its bets, cheering, the hall of fame and the ladder.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_KINGWAR_DOOR = sent(1392);

/**
 * Adds a server name to a role. Other records hold this one in a field that is itself called
 * `roleBase`, so the inner role is then reached as `roleBase.roleBase`.
 */
export const KingWarRoleInfo = record({ svrName: text, roleBase: 'RoleBaseInfo' });
export const GC_KINGWAR_GOD_ADVISE = received(1438, {
  roles: list('KingWarRoleInfo'),
  unused: int32,
  unused2: int32,
});

/**
 * The same record serves the rows and the player's own place in GC_KINGWAR_GOD_BOARD_QUERY, so a
 * change to it touches both, and GC_KINGWAR_MINGREN_LOGIC as well.
 */
export const KingWarMingrenInfo = record({ rank: int16, roleBase: 'KingWarRoleInfo', mobaiCnt: int32, isMobai: int8 });
export const CG_KINGWAR_GOD_BOARD_QUERY = sent(1393);
export const GC_KINGWAR_GOD_BOARD_QUERY = received(1439, {
  ranks: list('KingWarMingrenInfo'),
  ownRank: 'KingWarMingrenInfo',
});

/**
 * `state` and `pairIndex` pick the pairing as in CG_KINGWAR_GOD_COMBATVIDEO_QUERY, and `team`
 * picks one fight within it. It counts from 1, so the third entry of a list, index 2, is sent as
 * 3.
 */
export const CG_KINGWAR_GOD_COMBATVIDEO = sent(1394, {
  state: int8,
  pairIndex: int16,
  team: int8, // 1 to 3
});

export const CG_KINGWAR_GOD_COMBATVIDEO_QUERY = sent(1395, { state: int32, pairIndex: int32 });
/**
 * `win` counts from 1 while `roles` is indexed from 0: a `win` of 2 means `roles[1]`. Rule out 0
 * first, since it would point before the list.
 */
export const GC_KINGWAR_GOD_COMBATVIDEO_QUERY = received(1440, {
  state: int8,
  pairIndex: int16,
  roles: list('KingWarRoleInfo'),
  win: int8, // 0 open, 1 the first, 2 the second
});

/**
 * Moments and durations are mixed here. `stateStartTS` and `stateEndTS` are moments, but
 * `stateLeftTS` is a duration in spite of its ending. `actLeftTime` can't be read without
 * `actState`: 3600 means an hour to the settlement when `actState` is 1, else an hour to the
 * start.
 */
export const KingWarGodSeasonInfo = record({
  actState: int8, // 1 while the season runs
  actLeftTime: int32, // seconds to the settlement, or to the start
  state: int8,
  stateName: text,
  stateDesc: text,
  stateStartTS: int32, // timestamp
  stateEndTS: int32, // timestamp
  stateLeftTS: int32, // seconds left
});
export const CG_KINGWAR_GOD_DOOR_QUERY = sent(1396);
export const GC_KINGWAR_GOD_DOOR_QUERY = received(1441, {
  season: 'KingWarGodSeasonInfo',
  hasMingren: int8,
});

/**
 * Empty places stay in `heroList`, so an index still tells the position. Count heroes by their
 * ids, not by the length: ids 5, 0 and 7 are two heroes on three places. Filtering out the zeros
 * before drawing would move the last hero up.
 */
export const FormationTeamInfo = record({
  formation: int16,
  heroList: list('HeroBriefInfo'), // id 0 for an empty place
});
/**
 * Shared by the betting page, the player's own match and the ladder's defence, so a change here
 * reaches all three replies.
 */
export const KingWarGodTeamInfo = record({
  roleBase: 'KingWarRoleInfo',
  zhuWeiCnt: int32,
  teamList: list('FormationTeamInfo'),
});
export const CG_KINGWAR_GOD_JINGCAI = sent(1397);
/**
 * Odds are whole numbers to avoid fractions: 185 stands for 1.85. With odds of 185 and 210, a
 * `side` of 2 goes with 2.10, which is index 1 of the list; a `side` of 0 has no entry and must be
 * handled first. `coins` is a whole `ItemInfo` here, not a bare number.
 */
export const GC_KINGWAR_GOD_JINGCAI = received(1442, {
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

export const KingWarJingcaiRankInfo = record({
  rank: int16,
  roleBase: 'KingWarRoleInfo',
  jingCaiBi: int32,
  jingCaiWin: int16,
});
export const CG_KINGWAR_GOD_JINGCAI_BOARD = sent(1398);
export const GC_KINGWAR_GOD_JINGCAI_BOARD = received(1443, {
  ranks: list('KingWarJingcaiRankInfo'),
  ownRank: 'KingWarJingcaiRankInfo',
});

export const CG_KINGWAR_GOD_JINGCAI_CHECK = sent(1399);
/**
 * Brings the odds without the teams, so the figures on an open betting page can be refreshed while
 * the rest of GC_KINGWAR_GOD_JINGCAI is kept.
 */
export const GC_KINGWAR_GOD_JINGCAI_CHECK = received(1444, { odds: list(int32) });

/**
 * The bet is placed with a `uuid`, not with a side number, though the reply gives the side back as
 * a number.
 */
export const CG_KINGWAR_GOD_JINGCAI_DO = sent(1400, { uuid: text, coins: int32 });
/**
 * `coins` is a plain number here, so it cannot simply be written over the `ItemInfo` of the same
 * name from GC_KINGWAR_GOD_JINGCAI.
 */
export const GC_KINGWAR_GOD_JINGCAI_DO = received(1445, {
  unused: text,
  odds: list(int32),
  side: int8,
  coins: int32,
});

/**
 * Winnings and losses have separate fields, so neither needs a sign to tell them apart. A `win` of
 * 0 is a match still open, and the record should not be shown as lost on that account.
 */
export const KingWarJingcaiRecordInfo = record({
  state: int8,
  roles: list('KingWarRoleInfo'),
  win: int8, // 0 open, 1 the first, 2 the second
  yaCnt: int32, // coins bet
  yaWinCnt: int32, // coins won
  yaLosCnt: int32, // coins lost
});
export const CG_KINGWAR_GOD_JINGCAI_RECORD = sent(1401);
export const GC_KINGWAR_GOD_JINGCAI_RECORD = received(1446, {
  records: list('KingWarJingcaiRecordInfo'),
});

/**
 * A `result` of 0 means a lost bet, whereas a `win` of 0 in `KingWarJingcaiRecordInfo` means that
 * nothing is decided yet. The two can't share one check.
 */
export const GC_KINGWAR_GOD_JINGCAI_WIN = received(1447, {
  state: int8,
  item: 'ItemInfo',
  coins: int32,
  result: int8, // 1 won, 0 lost
});

/**
 * Holds the same season record as GC_KINGWAR_GOD_DOOR_QUERY, so one handler can store the season
 * from either message.
 */
export const GC_KINGWAR_GOD_LOGIN = received(1448, {
  season: 'KingWarGodSeasonInfo',
  items: list('ItemInfo'),
});

export const KingWarGodMainInfo = record({ unused: int32 });
export const CG_KINGWAR_GOD_MAIN_QUERY = sent(1402);
export const GC_KINGWAR_GOD_MAIN_QUERY = received(1449, {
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

export const CG_KINGWAR_GOD_MATCH_SCHEDULE_QUERY = sent(1403, { groupId: int8 }); // 1 to 19
/**
 * `groupId` comes back from the request, so a late reply can be told from the one for the group
 * now on screen.
 */
export const GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY = received(1450, {
  groupId: int8,
  roles: list('KingWarRoleInfo'),
  unused: int8,
  pairIndexes: list(int32),
  state: int8,
  leftTime: int32,
  phase: int8,
  unused2: int8,
});

export const KingWarDescInfo = record({ desc: text });
export const CG_KINGWAR_GOD_MOBAI_DO = sent(1404, { place: int8 });
export const GC_KINGWAR_GOD_MOBAI_DO = received(1451, {
  unused: int8,
  news: list('KingWarDescInfo'),
});

export const CG_KINGWAR_GOD_MYMATCH_QUERY = sent(1405);
export const GC_KINGWAR_GOD_MYMATCH_QUERY = received(1452, {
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

/**
 * Used for the gods' war and for the ladder, in GC_KINGWAR_GOD_RANK_REWARD and
 * GC_KINGWAR_LADDER_RANK_REWARD. A change made for one of them alters the other.
 */
export const KingWarRankRewardInfo = record({ minRank: int16, maxRank: int16, rewards: list('ItemInfo') });
export const CG_KINGWAR_GOD_RANK_REWARD = sent(1406);
export const GC_KINGWAR_GOD_RANK_REWARD = received(1453, { rewards: list('KingWarRankRewardInfo') });

export const GC_KINGWAR_GOD_RANK_TIP = received(1454, {
  unused: int16,
  unused2: int16,
  unused3: int16,
});

export const KingWarGodRecordInfo = record({ unused: int32 });
export const CG_KINGWAR_GOD_RECORD = sent(1407);
export const GC_KINGWAR_GOD_RECORD = received(1455, { records: list('KingWarGodRecordInfo') });
export const GC_KINGWAR_GOD_RED = received(1456, { unused: list(int32) });

/**
 * The team number travels with its statistics, so a report is to be matched by `teamIndex` and
 * need not rely on its place in the list.
 */
export const KingWarGodTeamReportInfo = record({ teamIndex: int8, result: list('CombatStatInfo') });
export const CG_KINGWAR_GOD_ZHANBAO = sent(1408);
export const GC_KINGWAR_GOD_ZHANBAO = received(1457, {
  unused: int8,
  unused2: int16,
  teams: list('KingWarGodTeamReportInfo'),
});

export const GC_KINGWAR_JINGCAI_TIP = received(1458, { items: list('ItemInfo') });

export const CG_KINGWAR_LADDER_BOARD = sent(1409);
export const GC_KINGWAR_LADDER_BOARD = received(1459, {
  ranks: list('RoleBaseInfo'),
  role: 'RoleBaseInfo',
  unused: int32,
});

export const CG_KINGWAR_LADDER_BUYCNT = sent(1410);
export const GC_KINGWAR_LADDER_BUYCNT = received(1460, {
  unused: int32,
  unused2: int32,
  unused3: int32,
});

export const CG_KINGWAR_LADDER_COMBAT_ONEKEY = sent(1411);
export const CG_KINGWAR_LADDER_DEF = sent(1412);
export const GC_KINGWAR_LADDER_DEF = received(1461, { team: 'KingWarGodTeamInfo' });
export const KingWarLadderLogInfo = record({ time: int32, content: text, isWin: int8, index: int32 });
export const CG_KINGWAR_LADDER_LOG = sent(1413);
export const GC_KINGWAR_LADDER_LOG = received(1462, { logs: list('KingWarLadderLogInfo') });
export const KingWarLadderInfo = record({ unused: int32 });
export const CG_KINGWAR_LADDER_QUERY = sent(1414);
export const GC_KINGWAR_LADDER_QUERY = received(1463, { ladder: 'KingWarLadderInfo' });

export const CG_KINGWAR_LADDER_RANK_REWARD = sent(1415);
export const GC_KINGWAR_LADDER_RANK_REWARD = received(1464, {
  rewards: list('KingWarRankRewardInfo'),
});

export const GC_KINGWAR_LADDER_READY_TIP = received(1465, { unused: text });
export const CG_KINGWAR_LADDER_REFRESH = sent(1416);
export const CG_KINGWAR_LADDER_VIDEO = sent(1417);

// whose gift can be taken
export const GC_KINGWAR_LIHUA_GIFT_STATE = received(1540, { ranks: list(int32) });

export const CG_KINGWAR_MAIN = sent(1418);
export const GC_KINGWAR_MAIN = received(1466, { unused: int8, unused2: int8, unused3: int32 });

export const CG_KINGWAR_MINGREN_LIHUA_DO = sent(1419);
/**
 * The same two fields are in GC_KINGWAR_MINGREN_LOGIC, so after the action they can be updated in
 * the stored data without loading the rest again.
 */
export const GC_KINGWAR_MINGREN_LIHUA_DO = received(1467, { liHuaRank: int8, liHuaRankRed: int8 });

/**
 * `rank` tells whose gift is taken; the ranks that have one to give are listed in
 * GC_KINGWAR_LIHUA_GIFT_STATE.
 */
export const CG_KINGWAR_MINGREN_LIHUA_GET = sent(1420, { rank: int8 });
export const GC_KINGWAR_MINGREN_LIHUA_GET = received(1468, {
  unused: int8,
  content: text,
  items: list('ItemInfo'),
});

export const CG_KINGWAR_MINGREN_LIHUA_QUERY = sent(1421, { kind: int32 }); // always 1
export const GC_KINGWAR_MINGREN_LIHUA_QUERY = received(1469, {
  unused: int8,
  items: list('ItemInfo'),
  items2: list('ItemInfo'),
  leftCnt: int8,
});

export const GC_KINGWAR_MINGREN_LOGIC = received(1470, {
  mingrens: list('KingWarMingrenInfo'),
  prizes: list('ItemInfo'),
  news: list('KingWarDescInfo'),
  unused: list(int32),
  liHuaRank: int8,
  liHuaRankRed: int8,
});

/** The zone's top three, then the others. */
export const GC_KINGWAR_MINGREN_MIDDLE = received(1471, {
  roles: list('KingWarRoleInfo'),
  unused: int16,
});

export const CG_KINGWAR_MINGREN_QUERY = sent(1422, { tab: int8 }); // 1 own server, 2 zone

/**
 * The current row is the one whose `day` equals `nowDay` in GC_KINGWAR_SAICHENG_QUERY. Compare the
 * values instead of using `nowDay` as an index.
 */
export const KingWarSaichengInfo = record({
  day: int8,
  startTS: int32, // timestamp
  desc: text,
});
export const CG_KINGWAR_SAICHENG_QUERY = sent(1423);
export const GC_KINGWAR_SAICHENG_QUERY = received(1472, {
  days: list('KingWarSaichengInfo'),
  nowDay: int8,
});

/**
 * `kind` counts from 1, but the lists in GC_KINGWAR_ZHUWEI_DO_QUERY are indexed from 0: a `kind`
 * of 2 costs `costs[1]` and brings `bonuses[1]`.
 */
export const CG_KINGWAR_ZHUWEI_DO = sent(1424, {
  uuid: text,
  kind: int32, // 1 to 3
});

export const CG_KINGWAR_ZHUWEI_DO_QUERY = sent(1425);
/** One entry for each kind of cheer. */
export const GC_KINGWAR_ZHUWEI_DO_QUERY = received(1473, {
  costs: list('ItemInfo'),
  bonuses: list(int32),
});

export const KingWarZhuweiInfo = record({ rank: int16, role: 'KingWarRoleInfo', cnt: int32, totalCnt: int32 });
export const KingWarZhuweiRecordInfo = record({
  desc: text,
  time: int32, // timestamp
});
/**
 * The answer has to be gathered. `isFirst` starts a new list, later pieces add their `players`,
 * and the list is whole once `isEnd` is set. If pieces of 50, 50 and 20 players each replaced the
 * one before, just the last 20 would remain.
 */
export const CG_KINGWAR_ZHUWEI_QUERY = sent(1426);
/** Comes in several pieces. */
export const GC_KINGWAR_ZHUWEI_QUERY = received(1474, {
  players: list('KingWarZhuweiInfo'),
  isFirst: int8,
  isEnd: int8,
  maxCnt: int8,
  cheeredUuid: text, // whom the player cheered today
  records: list('KingWarZhuweiRecordInfo'),
});

export const CG_KINGWAR_ZHUWEI_RECORD = sent(1427);
export const GC_KINGWAR_ZHUWEI_RECORD = received(1475, { records: list('KingWarZhuweiRecordInfo') });
