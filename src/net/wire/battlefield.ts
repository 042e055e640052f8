// The battlefield of the fief.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * The same record describes a row of the list and the player's own ownRank, so both can be drawn
 * by the same code.
 */
export const BattlefieldRankInfo = record({ rank: int32, point: int32, roleBase: 'RoleBaseInfo' });
export const CG_GARDEN_BATTLE_BOARD_LIST = sent(1718);
export const GC_GARDEN_BATTLE_BOARD_LIST = received(1791, {
  ranks: list('BattlefieldRankInfo'),
  ownRank: 'BattlefieldRankInfo',
  isMobai: int8,
});

/**
 * The reply repeats rank, which tells the two uses apart: 0 comes back for the reward tab, while 3
 * comes back for a question about rank 3.
 */
export const CG_GARDEN_BATTLE_BOARD_REWARD_QUERY = sent(1719, { rank: int32 }); // 0 for the list of the reward tab
export const GC_GARDEN_BATTLE_BOARD_REWARD_QUERY = received(1792, {
  rank: int32,
  rewards: list('BoardRewardInfo'),
});

export const CG_GARDEN_BATTLE_BUY_ZCL_DO = sent(1720, { count: int8 });

export const CG_GARDEN_BATTLE_BUY_ZCL_QUERY = sent(1721);
/**
 * boughtCnt counts towards maxCnt: 3 bought of 10 leaves 7. The purchase itself sends its count as
 * an int8, so one request can't ask for more than 127.
 */
export const GC_GARDEN_BATTLE_BUY_ZCL_QUERY = received(1793, {
  price: int16,
  boughtCnt: int16,
  maxCnt: int16,
});

export const CG_GARDEN_BATTLE_CHARGE_GET = sent(1722);

/**
 * Both the charge and the reward query use this record. Progress is not in it: needCnt is measured
 * against usedCnt of the surrounding message, so usedCnt 40 against needCnt 50 leaves 10 to go.
 */
export const BattlefieldRewardInfo = record({ id: int32, reward: list('ItemInfo'), status: int8, needCnt: int16 });
export const CG_GARDEN_BATTLE_CHARGE_QUERY = sent(1723);
/**
 * The reply's number can't be worked out from the request's: here they are 71 apart (1723 and
 * 1794), but for the board list 73 (1718 and 1791).
 */
export const GC_GARDEN_BATTLE_CHARGE_QUERY = received(1794, {
  usedCnt: int32,
  isBuy: int8,
  vipExp: int32,
  buyItem: 'BuyItemInfo',
  rewards: list('BattlefieldRewardInfo'),
});

export const CG_GARDEN_BATTLE_HELP_SEND_DO = sent(1724, { heroIndex: int32, heroId: int32 });

export const CG_GARDEN_BATTLE_HELP_SEND_QUERY = sent(1725);
export const GC_GARDEN_BATTLE_HELP_SEND_QUERY = received(1795, {
  minLv: int16,
  heros: list('HeroBriefInfo'),
});

/**
 * uuid is the friend's, as given in friendUuid of BattlefieldHelperInfo; the hero itself is not
 * named in the request.
 */
export const CG_GARDEN_BATTLE_HELP_USE_DO = sent(1726, { uuid: text });

export const BattlefieldHelperInfo = record({
  friendName: written,
  friendUuid: text,
  hisHero: 'HeroBriefInfo',
  isUsingHero: int8,
});
export const CG_GARDEN_BATTLE_HELP_USE_QUERY = sent(1727);
export const GC_GARDEN_BATTLE_HELP_USE_QUERY = received(1796, {
  maxCnt: int8,
  helpers: list('BattlefieldHelperInfo'),
});

export const CG_GARDEN_BATTLE_MAP_CHANGE = sent(1728, { mapId: int32 });
export const CG_GARDEN_BATTLE_MOBAI = sent(1729);

export const CG_GARDEN_BATTLE_MONSTER_DEATIL = sent(1730, { pointId: int32, col: int16, row: int16 });
/**
 * Test leftSweepCnt for -1 before treating it as a count. A plain check for more than 0 would
 * refuse sweeps exactly where they have no limit.
 */
export const GC_GARDEN_BATTLE_MONSTER_DEATIL = received(1797, {
  pointId: int32,
  name: text,
  type: int8,
  zhandouli: int32,
  heros: list('HeroBriefInfo'),
  canSweep: int8,
  leftSweepCnt: int8, // -1 for no limit
  firstRewards: list('ItemInfo'),
  probableRewards: list('ItemInfo'),
  rewards: list('ItemInfo'),
});

/**
 * When wallWay is 0 there is no wall, so wallX and wallY place nothing. A value such as 2 still
 * means a wall, facing left. GC_GARDEN_BATTLE_POINT_LIST and GC_GARDEN_BATTLE_QUERY both carry
 * this record.
 */
export const BattlefieldPointInfo = record({
  id: int32,
  body: int32,
  name: text,
  monsterType: int8,
  posX: int16,
  posY: int16,
  way: int8,
  wallX: int16,
  wallY: int16,
  wallWay: int8, // 0 no wall, 1 faces right, else left
  isCanSaodang: int8,
  canSaodangCnt: int8,
});
export const GC_GARDEN_BATTLE_POINT_LIST = received(1798, {
  points: list('BattlefieldPointInfo'),
});

/**
 * The current map and its neighbours in lastMaps and nextMaps share this shape. progress is a
 * whole percentage, so 45 means 45 of 100 and not a fraction.
 */
export const BattlefieldMapInfo = record({
  mapID: int32,
  mapBinID: int32,
  mapName: text,
  openLeftTime: int32,
  progress: int8, // percent
  campLimit: list(int8),
});
export const CG_GARDEN_BATTLE_QUERY = sent(1731);
/**
 * Handle nextPointId 0 before looking it up in points, since it means there is no next point. It
 * is an int16 although the id of a point is an int32, so a point that comes next must have an id
 * of at most 32767.
 */
export const GC_GARDEN_BATTLE_QUERY = received(1799, {
  leftTime: int32,
  col: int16,
  row: int16,
  nextPointId: int16, // 0 when all are beaten
  points: list('BattlefieldPointInfo'),
  map: 'BattlefieldMapInfo',
  lastMaps: list('BattlefieldMapInfo'),
  nextMaps: list('BattlefieldMapInfo'),
  cloud: int8,
});

/**
 * ts is a moment, unlike the leftTime fields, which are durations. An int32 is too small for
 * present-day milliseconds, so it counts seconds and needs multiplying by 1000 for a JavaScript
 * Date.
 */
export const BattlefieldRecordInfo = record({
  ts: int32, // timestamp
  desc: text,
});
export const CG_GARDEN_BATTLE_RECORD = sent(1732);
export const GC_GARDEN_BATTLE_RECORD = received(1800, { records: list('BattlefieldRecordInfo') });

export const CG_GARDEN_BATTLE_REWARD_GET = sent(1733);

export const CG_GARDEN_BATTLE_REWARD_QUERY = sent(1734);
export const GC_GARDEN_BATTLE_REWARD_QUERY = received(1801, {
  usedCnt: int32,
  rewards: list('BattlefieldRewardInfo'),
});

// bit 0 rewards, bit 1 treasury
export const GC_GARDEN_BATTLE_REWARD_RED = received(1802, { dots: int8 });

/**
 * A short form of a point for the sweep list: it has the two sweep fields of BattlefieldPointInfo
 * but no position or wall, and its key is called battleID instead of id.
 */
export const BattlefieldSweepInfo = record({ battleID: int32, head: int32, canSaodangCnt: int8, isCanSaodang: int8 });
export const CG_GARDEN_BATTLE_SAODANG_BATCH_QUERY = sent(1735);
export const GC_GARDEN_BATTLE_SAODANG_BATCH_QUERY = received(1803, {
  points: list('BattlefieldSweepInfo'),
});

export const CG_GARDEN_BATTLE_SAODANG_DO_BATCH = sent(1736, { pointIds: list(int32) });
export const CG_GARDEN_BATTLE_SAODANG_DO_SINGLE = sent(1737, { pointId: int32 });

export const CG_GARDEN_BATTLE_ZCL_QUERY = sent(1738);
/**
 * leftTime 0 means that no refill is coming, not that one is due now, so a countdown should not
 * start from it.
 */
export const GC_GARDEN_BATTLE_ZCL_QUERY = received(1804, {
  item: 'ItemInfo',
  maxCnt: int16,
  leftTime: int32, // seconds until the next refill, 0 for none
});
