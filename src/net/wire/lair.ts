// The dragon lair.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_LONGXUE_BOARD = sent(397);

export const DragonLairRankInfo = record({ rank: int16, bannerID: int32, name: text, svrName: text, jifen: int32 });
export const DragonLairRankRewardInfo = record({ rank1: int32, rank2: int32, items: list('ItemInfo') });
export const GC_LONGXUE_BOARD = received(570, 'DragonLairHandler', {
  dragonLairRanks: list('DragonLairRankInfo'),
  dragonLairRank: 'DragonLairRankInfo',
  dragonLairRankRewards: list('DragonLairRankRewardInfo'),
});

export const CG_LONGXUE_BUYCNT = sent(402, { count: int32 });
export const GC_LONGXUE_BUYCNT = received(577, 'DragonLairHandler');
export const CG_LONGXUE_BUYCNT_QUERY = sent(435);
export const GC_LONGXUE_BUYCNT_QUERY = received(579, 'DragonLairHandler', {
  item: 'ItemInfo',
  value: int32,
  value2: int32,
  value3: int32,
  value4: int32,
});

export const DragonLairSeatInfo = record({ subID: int8, uuid: text, unionUuid: text });
export const DragonLairCityOccupyInfo = record({ id: int16, uuidList: list('DragonLairSeatInfo') });
export const GC_LONGXUE_CITY_CHANGE = received(580, 'DragonLairHandler', {
  value: int8,
  value2: int8,
  dragonLairCityOccupy: 'DragonLairCityOccupyInfo',
});
export const GC_LONGXUE_CITY_LIST = received(581, 'DragonLairHandler', {
  value: int8,
  dragonLairCityOccupys: list('DragonLairCityOccupyInfo'),
});

export const GC_LONGXUE_CLOSE_DETAIL = received(582, 'DragonLairHandler');

export const CG_LONGXUE_DABIAO = sent(444);

export const DragonLairScoreRewardInfo = record({ id: int16, items: list('ItemInfo'), jifen: int32, status: int8 });
export const GC_LONGXUE_DABIAO = received(583, 'DragonLairHandler', {
  dragonLairScoreRewards: list('DragonLairScoreRewardInfo'),
  value: int32,
  value2: int16,
});
export const CG_LONGXUE_DABIAO_GET = sent(457, { id: int32 });

export const CG_LONGXUE_DETAIL = sent(509, { value: int8, value2: int16 });

export const DragonLairOutputInfo = record({ sec: int8, item: 'ItemInfo' });
export const DragonLairSeatDetailInfo = record({
  subID: int8,
  uuid: text,
  name: text,
  unionUuid: text,
  unionName: text,
  zhandouli: float64,
  rewardTime: int32,
  svrName: text,
  bannerID: int32,
});
export const GC_LONGXUE_DETAIL = received(590, 'DragonLairHandler', {
  value: int8,
  value2: int16,
  dragonLairOutputs: list('DragonLairOutputInfo'),
  dragonLairSeatDetails: list('DragonLairSeatDetailInfo'),
  value3: int16,
});

export const GC_LONGXUE_DOT = received(606, 'DragonLairHandler', { value: int8 });

export const CG_LONGXUE_ENTER = sent(542);

export const GC_LONGXUE_FIRST = received(607, 'DragonLairHandler');

export const CG_LONGXUE_GET_REWARD = sent(557);

export const GC_LONGXUE_INFO = received(608, 'DragonLairHandler', {
  value: int8,
  value2: int16,
  value3: int16,
  value4: int16,
  value5: int16,
  value6: int16,
  value7: int32,
  value8: int32,
  value9: int32,
  value10: int8,
});

export const CG_LONGXUE_LEAVE = sent(558);

export const CG_LONGXUE_LOG = sent(559);

export const DragonLairLogInfo = record({
  logTime: int32,
  logType: int8,
  svrName: text,
  name: text,
  uuid: text,
  id: int32,
  newId: int32,
});
export const GC_LONGXUE_LOG = received(610, 'DragonLairHandler', { dragonLairLogs: list('DragonLairLogInfo') });

export const CG_LONGXUE_MOBAI = sent(560);

export const CG_LONGXUE_MOVE = sent(561, { veinIndex: int32, id: int32, value: int32 });
export const GC_LONGXUE_MOVE = received(611, 'DragonLairHandler', {
  value: int32,
  value2: int8,
  value3: int16,
  value4: int8,
  value5: int16,
});

export const DragonLairCityInfo = record({ id: int16, type: int8, maxCnt: int16, x: int16, y: int16, name: text });
export const DragonLairLinkInfo = record({ id1: int16, id2: int16 });
export const GC_LONGXUE_ONCE = received(612, 'DragonLairHandler', {
  value: int16,
  dragonLairCitys: list('DragonLairCityInfo'),
  dragonLairLinks: list('DragonLairLinkInfo'),
  text: text,
  text2: text,
  text3: text,
  value2: int32,
  value3: int32,
  value4: int32,
});

export const DragonLairSimpleRankInfo = record({ rank: int8, name: text });
export const GC_LONGXUE_SIMPLE_BOARD = received(613, 'DragonLairHandler', {
  dragonLairSimpleRanks: list('DragonLairSimpleRankInfo'),
});

export const CG_LONGXUE_TARGET = sent(562, { combatType: int32, index: text });
export const GC_LONGXUE_TARGET = received(641, 'DragonLairHandler', {
  role: 'RoleBaseInfo',
  playerDefence: 'PlayerDefenceInfo',
});

export const CG_LONGXUE_YUNYING = sent(564);
