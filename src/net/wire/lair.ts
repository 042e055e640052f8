// The dragon lair.
import { float64, int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * In the lair's messages the names of players and unions are `written`, while those of servers and
 * cities are `text`. Keep to this split when adding a field.
 */
export const DragonLairRankInfo = record({ rank: int16, bannerID: int32, name: written, svrName: text, jifen: int32 });
export const DragonLairRankRewardInfo = record({ rank1: int32, rank2: int32, items: list('ItemInfo') });
export const CG_LONGXUE_BOARD = sent(397);
export const GC_LONGXUE_BOARD = received(570, {
  ranks: list('DragonLairRankInfo'),
  ownRank: 'DragonLairRankInfo',
  rewards: list('DragonLairRankRewardInfo'),
});

export const CG_LONGXUE_BUYCNT = sent(402, { count: int32 });
export const GC_LONGXUE_BUYCNT = received(577);

export const CG_LONGXUE_BUYCNT_QUERY = sent(435);
/**
 * The purchases left are `maxCnt` less `boughtCnt`: 3 bought of 5 leaves 2.
 */
export const GC_LONGXUE_BUYCNT_QUERY = received(579, {
  item: 'ItemInfo',
  price: int32,
  boughtCnt: int32,
  maxCnt: int32,
  maxTili: int32,
});

/**
 * The short form of a seat, with ids and no names. `DragonLairSeatDetailInfo` has the same three
 * ids together with what is needed to show the occupant.
 */
export const DragonLairSeatInfo = record({ subID: int8, uuid: text, unionUuid: text });
export const DragonLairCityOccupyInfo = record({ id: int16, uuidList: list('DragonLairSeatInfo') });
/**
 * Brings one city, where GC_LONGXUE_CITY_LIST brings a zone's list. Match on `zone` as well as on
 * the city's `id` before replacing an entry.
 */
export const GC_LONGXUE_CITY_CHANGE = received(580, {
  zoneCnt: int8,
  zone: int8,
  city: 'DragonLairCityOccupyInfo',
});

export const GC_LONGXUE_CITY_LIST = received(581, {
  zone: int8,
  cities: list('DragonLairCityOccupyInfo'),
});

export const GC_LONGXUE_CLOSE_DETAIL = received(582);

export const DragonLairScoreRewardInfo = record({ id: int16, items: list('ItemInfo'), jifen: int32, status: int8 });
export const CG_LONGXUE_DABIAO = sent(444);
export const GC_LONGXUE_DABIAO = received(583, {
  rewards: list('DragonLairScoreRewardInfo'),
  jifen: int32,
  grandPrizeId: int16,
});

export const CG_LONGXUE_DABIAO_GET = sent(457, { rewardId: int32 });

/**
 * `sec` is read together with a `rewardTime`: at 20 seconds for one output, 90 seconds gathered
 * cover four full outputs, with 10 seconds towards the next.
 */
export const DragonLairOutputInfo = record({
  sec: int8, // seconds that one output takes
  item: 'ItemInfo',
});
export const DragonLairSeatDetailInfo = record({
  subID: int8,
  uuid: text,
  name: written,
  unionUuid: text,
  unionName: written,
  zhandouli: float64,
  rewardTime: int32, // seconds of output gathered
  svrName: text,
  bannerID: int32,
});
export const CG_LONGXUE_DETAIL = sent(509, { zone: int8, cityId: int16 });
/**
 * `zone` and `cityId` repeat the request, so the reply can be matched to the city that is open. A
 * `unionBonus` of 1250 is 12.5 percent; divide by 10000 to get a factor.
 */
export const GC_LONGXUE_DETAIL = received(590, {
  zone: int8,
  cityId: int16,
  outputs: list('DragonLairOutputInfo'),
  seats: list('DragonLairSeatDetailInfo'),
  unionBonus: int16, // hundredths of a percent
});

export const GC_LONGXUE_DOT = received(606, { dots: int8 });
export const CG_LONGXUE_ENTER = sent(542);
export const GC_LONGXUE_FIRST = received(607);
export const CG_LONGXUE_GET_REWARD = sent(557);

/**
 * The times are durations, not moments, so they age from the time of arrival. `rewardTime` counts
 * what has been gathered and grows while a seat is held; `tiliTime`, `leftTime` and `endTime` run
 * down.
 */
export const GC_LONGXUE_INFO = received(608, {
  zone: int8,
  cityId: int16,
  tili: int16,
  maxTili: int16,
  tiliCost: int16,
  tiliTime: int16, // seconds until the next stamina
  leftTime: int32, // seconds left to occupy
  rewardTime: int32, // seconds of output gathered
  endTime: int32, // seconds until the settlement
  canBuy: int8,
});

export const CG_LONGXUE_LEAVE = sent(558);

/**
 * Types 1 and 2 are attacks on the player, 3 and 4 the player's own; 2 and 3 went well for the
 * player. Check `uuid` for being empty before offering revenge.
 */
export const DragonLairLogInfo = record({
  logTime: int32, // timestamp
  logType: int8, // 1 lost the seat, 2 held it, 3 took one, 4 failed to take one
  svrName: text,
  name: written,
  uuid: text, // empty once avenged
  id: int32,
  newId: int32, // city to which the player fell back
});
export const CG_LONGXUE_LOG = sent(559);
export const GC_LONGXUE_LOG = received(610, { logs: list('DragonLairLogInfo') });

export const CG_LONGXUE_MOBAI = sent(560);

/** `kind` is always 2. */
export const CG_LONGXUE_MOVE = sent(561, { zone: int32, cityId: int32, kind: int32 });
/**
 * Names both ends of the move, each by zone and city, because a city id is given together with its
 * zone throughout these messages.
 */
export const GC_LONGXUE_MOVE = received(611, {
  moveTime: int32,
  zone: int8,
  cityId: int16,
  toZone: int8,
  toCityId: int16,
});

export const DragonLairCityInfo = record({ id: int16, type: int8, maxCnt: int16, x: int16, y: int16, name: text });
/**
 * A link joins two cities by their ids, which are to be looked up in `cities` of GC_LONGXUE_ONCE
 * and are not indexes into it.
 */
export const DragonLairLinkInfo = record({ id1: int16, id2: int16 });
/**
 * `maxRewardTime` is the ceiling for the `rewardTime` in GC_LONGXUE_INFO: with 7200 here, a
 * `rewardTime` of 1800 is a seat a quarter full.
 */
export const GC_LONGXUE_ONCE = received(612, {
  unused: int16,
  cities: list('DragonLairCityInfo'),
  links: list('DragonLairLinkInfo'),
  uuid: text,
  unionUuid: text,
  unused2: text,
  bannerId: int32,
  head: int32,
  maxRewardTime: int32, // seconds of output that a seat holds
});

export const DragonLairSimpleRankInfo = record({ rank: int8, name: written });
export const GC_LONGXUE_SIMPLE_BOARD = received(613, { ranks: list('DragonLairSimpleRankInfo') });

/**
 * The order of the parts matters: zone 2, city 14 and seat 3 are sent as "2|14|3".
 */
export const CG_LONGXUE_TARGET = sent(562, {
  combatType: int32,
  target: text, // zone, city and seat joined by "|"
});
export const GC_LONGXUE_TARGET = received(641, {
  role: 'RoleBaseInfo',
  defence: 'PlayerDefenceInfo',
});

export const CG_LONGXUE_YUNYING = sent(564);
