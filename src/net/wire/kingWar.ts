// The king war: hall of fame, ladder, cheering and fireworks.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_KINGWAR_DOOR = sent(1392);

export const GC_KINGWAR_JINGCAI_TIP = received(1458, 'KingWarHandler', { items: list('ItemInfo') });

export const CG_KINGWAR_LADDER_BOARD = sent(1409);
export const GC_KINGWAR_LADDER_BOARD = received(1459, 'KingWarHandler', {
  ranks: list('RoleBaseInfo'),
  role: 'RoleBaseInfo',
  unused: int32,
});
export const CG_KINGWAR_LADDER_BUYCNT = sent(1410);
export const GC_KINGWAR_LADDER_BUYCNT = received(1460, 'KingWarHandler', {
  unused: int32,
  unused2: int32,
  unused3: int32,
});
export const CG_KINGWAR_LADDER_COMBAT_ONEKEY = sent(1411);
export const CG_KINGWAR_LADDER_DEF = sent(1412);
export const GC_KINGWAR_LADDER_DEF = received(1461, 'KingWarHandler', { team: 'KingWarGodTeamInfo' });
export const CG_KINGWAR_LADDER_LOG = sent(1413);

export const KingWarLadderLogInfo = record({ time: int32, content: text, isWin: int8, index: int32 });
export const GC_KINGWAR_LADDER_LOG = received(1462, 'KingWarHandler', { logs: list('KingWarLadderLogInfo') });
export const CG_KINGWAR_LADDER_QUERY = sent(1414);

export const KingWarLadderInfo = record({ unused: int32 });
export const GC_KINGWAR_LADDER_QUERY = received(1463, 'KingWarHandler', { ladder: 'KingWarLadderInfo' });
export const CG_KINGWAR_LADDER_RANK_REWARD = sent(1415);
export const GC_KINGWAR_LADDER_RANK_REWARD = received(1464, 'KingWarHandler', {
  rewards: list('KingWarRankRewardInfo'),
});
export const GC_KINGWAR_LADDER_READY_TIP = received(1465, 'KingWarHandler', { unused: text });
export const CG_KINGWAR_LADDER_REFRESH = sent(1416);
export const CG_KINGWAR_LADDER_VIDEO = sent(1417);

export const GC_KINGWAR_LIHUA_GIFT_STATE = received(1540, 'KingWarHandler', {
  ranks: list(int32), // whose gift can be taken
});

export const CG_KINGWAR_MAIN = sent(1418);
export const GC_KINGWAR_MAIN = received(1466, 'KingWarHandler', { unused: int8, unused2: int8, unused3: int32 });

export const CG_KINGWAR_MINGREN_LIHUA_DO = sent(1419);
export const GC_KINGWAR_MINGREN_LIHUA_DO = received(1467, 'KingWarHandler', { liHuaRank: int8, liHuaRankRed: int8 });
export const CG_KINGWAR_MINGREN_LIHUA_GET = sent(1420, { rank: int8 });
export const GC_KINGWAR_MINGREN_LIHUA_GET = received(1468, 'KingWarHandler', {
  unused: int8,
  content: text,
  items: list('ItemInfo'),
});
/** always 1 */
export const CG_KINGWAR_MINGREN_LIHUA_QUERY = sent(1421, { kind: int32 });
export const GC_KINGWAR_MINGREN_LIHUA_QUERY = received(1469, 'KingWarHandler', {
  unused: int8,
  items: list('ItemInfo'),
  items2: list('ItemInfo'),
  leftCnt: int8,
});
export const GC_KINGWAR_MINGREN_LOGIC = received(1470, 'KingWarHandler', {
  mingrens: list('KingWarMingrenInfo'),
  prizes: list('ItemInfo'),
  news: list('KingWarDescInfo'),
  unused: list(int32),
  liHuaRank: int8,
  liHuaRankRed: int8,
});
/** The zone's top three, then the others. */
export const GC_KINGWAR_MINGREN_MIDDLE = received(1471, 'KingWarHandler', {
  roles: list('KingWarRoleInfo'),
  unused: int16,
});
export const CG_KINGWAR_MINGREN_QUERY = sent(1422, {
  tab: int8, // 1 own server, 2 zone
});

export const CG_KINGWAR_SAICHENG_QUERY = sent(1423);

export const KingWarSaichengInfo = record({ day: int8, startTS: int32, desc: text });
export const GC_KINGWAR_SAICHENG_QUERY = received(1472, 'KingWarHandler', {
  days: list('KingWarSaichengInfo'),
  nowDay: int8,
});

/** 1 to 3, -1 for none */
export const CG_KINGWAR_ZHUWEI_DO = sent(1424, { uuid: text, option: int32 });
export const CG_KINGWAR_ZHUWEI_DO_QUERY = sent(1425);
/** One entry for each kind of cheer. */
export const GC_KINGWAR_ZHUWEI_DO_QUERY = received(1473, 'KingWarHandler', {
  costs: list('ItemInfo'),
  bonuses: list(int32),
});
export const CG_KINGWAR_ZHUWEI_QUERY = sent(1426);

export const KingWarZhuweiInfo = record({ rank: int16, role: 'KingWarRoleInfo', cnt: int32, totalCnt: int32 });
export const KingWarZhuweiRecordInfo = record({ desc: text, time: int32 });
/** Comes in several pieces. */
export const GC_KINGWAR_ZHUWEI_QUERY = received(1474, 'KingWarHandler', {
  players: list('KingWarZhuweiInfo'),
  isFirst: int8,
  isEnd: int8,
  maxCnt: int8,
  cheeredUuid: text, // whom the player cheered today
  records: list('KingWarZhuweiRecordInfo'),
});
export const CG_KINGWAR_ZHUWEI_RECORD = sent(1427);
export const GC_KINGWAR_ZHUWEI_RECORD = received(1475, 'KingWarHandler', { records: list('KingWarZhuweiRecordInfo') });
