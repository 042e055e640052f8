// The gods' war of the king war with its bets.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const GC_KINGWAR_GOD_ADVISE = received(1438, 'KingWarHandler', {
  kingWarRoles: list('KingWarRoleInfo'),
  value: int32,
  value2: int32,
});
export const CG_KINGWAR_GOD_BOARD_QUERY = sent(1393);
export const GC_KINGWAR_GOD_BOARD_QUERY = received(1439, 'KingWarHandler', {
  kingWarMingrens: list('KingWarMingrenInfo'),
  kingWarMingren: 'KingWarMingrenInfo',
});
export const CG_KINGWAR_GOD_COMBATVIDEO = sent(1394, { value: int8, value2: int16, value3: int8 });
export const CG_KINGWAR_GOD_COMBATVIDEO_QUERY = sent(1395, { state: int32, pairIndex: int32 });
export const GC_KINGWAR_GOD_COMBATVIDEO_QUERY = received(1440, 'KingWarHandler', {
  value: int8,
  value2: int16,
  kingWarRoles: list('KingWarRoleInfo'),
  value3: int8,
});
export const CG_KINGWAR_GOD_DOOR_QUERY = sent(1396);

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
  kingWarGodSeason: 'KingWarGodSeasonInfo',
  value: int8,
});
export const CG_KINGWAR_GOD_JINGCAI = sent(1397);
export const GC_KINGWAR_GOD_JINGCAI = received(1442, 'KingWarHandler', {
  value: int8,
  value2: int32,
  value3: int8,
  kingWarGodTeams: list('KingWarGodTeamInfo'),
  values: list(int32),
  value4: int8,
  item: 'ItemInfo',
  value5: int8,
  value6: int8,
});
export const CG_KINGWAR_GOD_JINGCAI_BOARD = sent(1398);

export const KingWarJingcaiRankInfo = record({
  rank: int16,
  roleBase: 'KingWarRoleInfo',
  jingCaiBi: int32,
  jingCaiWin: int16,
});
export const GC_KINGWAR_GOD_JINGCAI_BOARD = received(1443, 'KingWarHandler', {
  kingWarJingcaiRanks: list('KingWarJingcaiRankInfo'),
  kingWarJingcaiRank: 'KingWarJingcaiRankInfo',
});
export const CG_KINGWAR_GOD_JINGCAI_CHECK = sent(1399);
export const GC_KINGWAR_GOD_JINGCAI_CHECK = received(1444, 'KingWarHandler', { values: list(int32) });
export const CG_KINGWAR_GOD_JINGCAI_DO = sent(1400, { uuid: text, coins: int32 });
export const GC_KINGWAR_GOD_JINGCAI_DO = received(1445, 'KingWarHandler', {
  text: text,
  values: list(int32),
  value: int8,
  value2: int32,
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
  kingWarJingcaiRecords: list('KingWarJingcaiRecordInfo'),
});
export const GC_KINGWAR_GOD_JINGCAI_WIN = received(1447, 'KingWarHandler', {
  value: int8,
  item: 'ItemInfo',
  value2: int32,
  value3: int8,
});
export const GC_KINGWAR_GOD_LOGIN = received(1448, 'KingWarHandler', {
  kingWarGodSeason: 'KingWarGodSeasonInfo',
  items: list('ItemInfo'),
});
export const CG_KINGWAR_GOD_MAIN_QUERY = sent(1402);

export const KingWarGodMainInfo = record({ unused: int32 });
export const GC_KINGWAR_GOD_MAIN_QUERY = received(1449, 'KingWarHandler', {
  kingWarGodMains: list('KingWarGodMainInfo'),
  value: int32,
  value2: int32,
  value3: int32,
  value4: int8,
  value5: int8,
  value6: int32,
  value7: int16,
  value8: int32,
  value9: int32,
});
export const CG_KINGWAR_GOD_MATCH_SCHEDULE_QUERY = sent(1403, { value: int8 });
export const GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY = received(1450, 'KingWarHandler', {
  value: int8,
  kingWarRoles: list('KingWarRoleInfo'),
  value2: int8,
  values: list(int32),
  value3: int8,
  value4: int32,
  value5: int8,
  value6: int8,
});
export const CG_KINGWAR_GOD_MOBAI_DO = sent(1404, { value: int8 });
export const GC_KINGWAR_GOD_MOBAI_DO = received(1451, 'KingWarHandler', {
  value: int8,
  kingWarDescs: list('KingWarDescInfo'),
});
export const CG_KINGWAR_GOD_MYMATCH_QUERY = sent(1405);
export const GC_KINGWAR_GOD_MYMATCH_QUERY = received(1452, 'KingWarHandler', {
  value: int8,
  value2: int32,
  value3: int8,
  kingWarGodTeams: list('KingWarGodTeamInfo'),
  value4: int8,
  value5: int8,
  value6: int8,
  value7: int8,
  value8: int8,
});
export const CG_KINGWAR_GOD_RANK_REWARD = sent(1406);
export const GC_KINGWAR_GOD_RANK_REWARD = received(1453, 'KingWarHandler', {
  kingWarRankRewards: list('KingWarRankRewardInfo'),
});
export const GC_KINGWAR_GOD_RANK_TIP = received(1454, 'KingWarHandler', { value: int16, value2: int16, value3: int16 });
export const CG_KINGWAR_GOD_RECORD = sent(1407);

export const KingWarGodRecordInfo = record({ unused: int32 });
export const GC_KINGWAR_GOD_RECORD = received(1455, 'KingWarHandler', {
  kingWarGodRecords: list('KingWarGodRecordInfo'),
});
export const GC_KINGWAR_GOD_RED = received(1456, 'KingWarHandler', { values: list(int32) });
export const CG_KINGWAR_GOD_ZHANBAO = sent(1408);

export const KingWarGodTeamReportInfo = record({ teamIndex: int8, result: list('CombatStatInfo') });
export const GC_KINGWAR_GOD_ZHANBAO = received(1457, 'KingWarHandler', {
  value: int8,
  value2: int16,
  kingWarGodTeamReports: list('KingWarGodTeamReportInfo'),
});
