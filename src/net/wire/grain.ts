// Grain transport.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * Covers sending ships along rivers, raiding the ships of others, and the altar, log, rankings and
 * privileges around that. Ships come river by river in GC_CAOYUN_LIST: river 1 with `isFirst` 1,
 * then river 2 with `isFirst` 0, leaves both rivers filled, while clearing on each piece would
 * keep just the last. A single new ship comes in GC_CAOYUN_ADD_SHIP with its river. The friend
 * list is also split, but marks its last piece instead of its first. In the ship record `sailTime`
 * is a countdown, so it is true only for the moment it arrived.
 */
export const CaoyunShipInfo = record({
  id: int32,
  quality: int8,
  sailTime: int32, // seconds left
  status: int8,
  pos: int8,
  head: int32,
});
export const GC_CAOYUN_ADD_SHIP = received(1579, {
  river: int8,
  ship: 'CaoyunShipInfo',
  leftCnt: int8,
});

export const CaoyunRankInfo = record({ rank: int8, roleBase: 'RoleBaseInfo', svrName: text, jifen: int32 });
export const CG_CAOYUN_BOARD = sent(1564, { kind: int8 }); // 1 transport, 2 interception
export const GC_CAOYUN_BOARD = received(1580, {
  kind: int8,
  ranks: list('CaoyunRankInfo'),
  ownRank: 'CaoyunRankInfo',
});

/**
 * Since 0 asks for every ship, it cannot stand for a single one. The reply is a list in both
 * cases, so one ship and all ships can be handled by the same code.
 */
export const CG_CAOYUN_DALAO = sent(1565, { shipId: int32 }); // 0 for all
export const GC_CAOYUN_DALAO = received(1581, { shipIds: list(int32) });

export const CaoyunFriendInfo = record({ roleBase: 'RoleBaseInfo', heros: list('HeroBriefInfo'), status: int8 });
export const CG_CAOYUN_FRIEND_QUERY = sent(1566);
/** Comes in several pieces; `isEnd` marks the last. */
export const GC_CAOYUN_FRIEND_QUERY = received(1582, {
  friends: list('CaoyunFriendInfo'),
  isEnd: int8,
  svrName: text,
});

/**
 * `dots` packs two independent flags into one number, so test each bit by itself; comparing the
 * whole number fails as soon as both are set.
 */
export const GC_CAOYUN_INFO = received(1583, {
  leftCnt: int8,
  maxCnt: int8,
  leftLanjieCnt: int8,
  maxLanjieCnt: int8,
  beLanjieCnt: int8,
  dots: int32, // bit 1 log, bit 2 wrecks
});

export const CG_CAOYUN_JITAN_DO = sent(1567, { tab: int32, entryId: int32 });
/**
 * Confirms without any data. Altars, buffs, progress and the remaining count travel in
 * GC_CAOYUN_JITAN_QUERY.
 */
export const GC_CAOYUN_JITAN_DO = received(1584);

export const CaoyunAltarInfo = record({ id: int8, icon: int32, name: text, item: 'ItemInfo', back: 'ItemInfo' });
export const CaoyunAltarBuffInfo = record({ cnt: int32, name: text, icon: int32 });
export const CG_CAOYUN_JITAN_QUERY = sent(1568, { tab: int32 });
export const GC_CAOYUN_JITAN_QUERY = received(1585, {
  tab: int8,
  altars: list('CaoyunAltarInfo'),
  buffs: list('CaoyunAltarBuffInfo'),
  progress: int32,
  maxProgress: int32,
  leftCnt: int8,
});

export const CaoyunLanjieTargetInfo = record({
  id: int32,
  roleBase: 'RoleBaseInfo',
  svrName: text,
  quality: int8,
  choudi: int8,
});
export const CG_CAOYUN_LANJIE_QUERY = sent(1569);
export const GC_CAOYUN_LANJIE_QUERY = received(1586, {
  targets: list('CaoyunLanjieTargetInfo'),
  leftCnt: int8,
  maxCnt: int8,
});

export const CG_CAOYUN_LANJIE_REFRESH = sent(1570);
/**
 * Brings no targets itself; those are carried by GC_CAOYUN_LANJIE_QUERY.
 */
export const GC_CAOYUN_LANJIE_REFRESH = received(1587);

/** One river a piece; `isFirst` drops all rivers first. */
export const GC_CAOYUN_LIST = received(1588, {
  river: int8,
  ships: list('CaoyunShipInfo'),
  isFirst: int8,
});

/**
 * `logType` is open-ended: anything outside 1 to 6 means escorting, so a switch over it needs a
 * default branch. `logTime` is a point in time, unlike the `sailTime` of a ship, which is a
 * duration.
 */
export const CaoyunLogInfo = record({
  logTime: int32, // timestamp
  quality: int8,
  logType: int8, // 1 arrived, 2 arrived after a raid, 3 raid won, 4 raid gained little, 5 was raided, 6 beat off a raid, else escorting
  itemDesc: text,
  svrName: text,
  name: written,
  uuid: text, // empty once avenged
  id: int32,
});
export const CG_CAOYUN_LOG = sent(1571);
export const GC_CAOYUN_LOG = received(1589, { logs: list('CaoyunLogInfo') });

export const CG_CAOYUN_QUERY = sent(1572);

/**
 * `kind` goes out as int32 but returns as int8, so values above 127 could not be repeated by the
 * reply.
 */
export const CG_CAOYUN_REWARD = sent(1573, { kind: int32 });
export const GC_CAOYUN_REWARD = received(1590, {
  kind: int8,
  rewards: list('BoardRewardInfo'),
  rank: int16,
});

export const GC_CAOYUN_SET_TEAM = received(1601, { unused: int32 });

/**
 * Describes a class of ship and not one under way: it has a `quality` but no ship id. Match it to
 * a ship by `quality`, and do not mix up the two `sailTime` fields, as the one here does not run
 * down.
 */
export const CaoyunShipConfInfo = record({
  quality: int8,
  body: int32,
  name: text,
  sailTime: int32, // seconds
  yunshuCost: list('ItemInfo'),
  yunshuItems: list('ItemInfo'),
  lanjieItems: list('ItemInfo'),
});
export const GC_CAOYUN_SHIP_CONF = received(1591, {
  ships: list('CaoyunShipConfInfo'),
  maxShipCnt: int8, // on one river
});

export const CG_CAOYUN_SHIP_DETAIL = sent(1574, { shipId: int32 });
export const GC_CAOYUN_SHIP_DETAIL = received(1592, {
  shipId: int32,
  quality: int8,
  owner: 'RoleBaseInfo',
  svrName: text,
  isEnemy: int8,
  status: int8,
  leftCnt: int8,
  maxCnt: int8,
  heros: list('HeroBriefInfo'),
});

export const CaoyunPrivilegeInfo = record({ id: int8, name: text, desc: text, status: int8 });
export const CG_CAOYUN_TEQUAN = sent(1575);
export const GC_CAOYUN_TEQUAN = received(1593, {
  privileges: list('CaoyunPrivilegeInfo'),
  privilegeId: int32,
});

/**
 * Names the ship by quality, since it has no id to give yet. The reply is empty; the record with
 * the id is the one in GC_CAOYUN_ADD_SHIP.
 */
export const CG_CAOYUN_YUNSHU_DO = sent(1576, { helperUuid: text, shipQuality: int32 });
export const GC_CAOYUN_YUNSHU_DO = received(1594);

export const CG_CAOYUN_YUNSHU_QUERY = sent(1577);
/**
 * `leftTime` runs to the next single transport, not to a full refill: with `leftCnt` 1, `maxCnt` 3
 * and `leftTime` 90, a second transport is due in a minute and a half. `luck` is a whole
 * percentage, so 25 means 25%.
 */
export const GC_CAOYUN_YUNSHU_QUERY = received(1595, {
  unused: int8,
  leftCnt: int8,
  maxCnt: int8,
  luck: int16, // percent
  isLucky: int8,
  leftTime: int32, // seconds until one more transport
});

export const CG_CAOYUN_YUNSHU_REFRESH = sent(1578);
export const GC_CAOYUN_YUNSHU_REFRESH = received(1596, { quality: int8 });
