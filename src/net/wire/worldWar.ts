// The world war.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

export const CG_WORLDWAR_BAOKU_GET = sent(600, { buildId: int16 });
export const GC_WORLDWAR_BAOKU_GET = received(906, {
  buildId: int16,
  index: int8,
  items: list('ItemInfo'),
  leftCnt: int32,
});

export const WorldWarRankInfo = record({
  rank: int32,
  gongxun: int32,
  rewards: list('ItemInfo'),
  roleBase: 'RoleBaseInfo',
});
export const WorldWarLastTopInfo = record({
  uuid: text,
  name: written,
  head: int32,
  headFrame: int32,
  lv: int32,
  todayCnt: int32,
  totalCnt: int32,
  hasMobai: int8,
});
export const CG_WORLDWAR_BOARD_LIST = sent(878);
export const GC_WORLDWAR_BOARD_LIST = received(907, {
  ranks: list('WorldWarRankInfo'),
  lastTops: list('WorldWarLastTopInfo'),
  ownRank: 'WorldWarRankInfo',
});

export const CG_WORLDWAR_BOARD_MOBAI = sent(882);
export const GC_WORLDWAR_BOARD_MOBAI = received(908, { mobaiRed: int8 });

export const WorldWarBaokuItemInfo = record({ index: int8, item: 'ItemInfo', isGet: int8 });
export const GC_WORLDWAR_BUILD_BAOKU = received(909, {
  buildId: int16,
  leftCnt: int32,
  items: list('WorldWarBaokuItemInfo'),
});

export const WorldWarBuffInfo = record({ id: int8, icon: int32, value: int16, leftTime: int32 });
export const WorldWarBuildDetailInfo = record({
  buildType: int8,
  id: int16,
  name: text,
  icon: int32,
  diff: int8,
  desc: text,
  limitDesc: text,
  ownerRewards: list('ItemInfo'),
  ownerBuffs: list('WorldWarBuffInfo'),
  singleReward: list('ItemInfo'),
  monsters: list('HeroHeadInfo'),
  zhandouli: int32,
  value1: int32,
  value2: int32,
  state: int8, // 1 can be fought, 5 can be swept
});
export const GC_WORLDWAR_BUILD_COMMON = received(910, { build: 'WorldWarBuildDetailInfo' });

export const CG_WORLDWAR_BUILD_GET = sent(883, { buildId: int16 });
export const CG_WORLDWAR_BUILD_GET_QUICK = sent(1077);
export const CG_WORLDWAR_BUILD_QUERY = sent(884, { buildId: int16 });
export const CG_WORLDWAR_BUILD_SAODANG = sent(885, { buildId: int8 });

export const WorldWarShopItemInfo = record({
  id: int16,
  item: 'ItemInfo',
  costItem: 'ItemInfo',
  buyCnt: int32,
  buyCntMax: int32,
  zhe: int8, // percent of the full price, 0 for none
});
export const GC_WORLDWAR_BUILD_SHOP = received(911, {
  buildId: int16,
  goods: list('WorldWarShopItemInfo'),
});

export const WorldWarMapBuildInfo = record({ id: int16, x: int16, y: int16, source: int32, name: text, state: int8 });
export const GC_WORLDWAR_BUILD_UPDATE = received(912, { build: 'WorldWarMapBuildInfo' });

export const CG_WORLDWAR_BUYCNT = sent(939, { count: int16 });
export const GC_WORLDWAR_BUYCNT = received(914);

export const CG_WORLDWAR_BUYCNT_QUERY = sent(886);
export const GC_WORLDWAR_BUYCNT_QUERY = received(950, {
  item: 'ItemInfo',
  price: int16,
  boughtCnt: int16,
  maxCnt: int16,
});

export const WorldWarLogInfo = record({ txt: text, buildID: int16 });
export const CG_WORLDWAR_LOGS = sent(887);
export const GC_WORLDWAR_LOGS = received(917, { logs: list('WorldWarLogInfo') });

export const WorldWarInfo = record({
  worldLv: int16,
  leftTime: int32,
  cnt: int8,
  cntMax: int8,
  cntTime: int32, // seconds until the next one comes back
  rewardRed: int8,
  mobaiRed: int8,
  bufList: list('WorldWarBuffInfo'),
  shuaguaiID: int16, // building with monsters, 0 for none
});
export const CG_WORLDWAR_QUERY = sent(888);
export const GC_WORLDWAR_QUERY = received(918, {
  builds: list('WorldWarMapBuildInfo'),
  info: 'WorldWarInfo',
});

export const CG_WORLDWAR_QUESTION_ANSWER = sent(889, { questionId: int32, answerIndex: int32 });
export const GC_WORLDWAR_QUESTION_ANSWER = received(919, { result: int16 });

export const WorldWarAnswerInfo = record({ index: int8, answer: text });
export const CG_WORLDWAR_QUESTION_QUERY = sent(890, { buildId: int16 });
export const GC_WORLDWAR_QUESTION_QUERY = received(920, {
  questionId: int16,
  question: text,
  answers: list('WorldWarAnswerInfo'),
});

export const GC_WORLDWAR_REFRESH = received(924);

export const CG_WORLDWAR_REFRESH_CNT = sent(891);
export const GC_WORLDWAR_REFRESH_CNT = received(925, {
  cnt: int8,
  leftTime: int32, // seconds until the next one
});

export const CG_WORLDWAR_REWARD_GET = sent(892, { rewardId: int8 });
export const GC_WORLDWAR_REWARD_GET = received(932, { rewardId: int8, rewardRed: int8 });

export const WorldWarCityRewardInfo = record({
  id: int32,
  cnt: int32, // cities to take
  rewards: list('ItemInfo'),
  state: int8,
});
export const CG_WORLDWAR_REWARD_LIST = sent(893);
export const GC_WORLDWAR_REWARD_LIST = received(933, {
  rewards: list('WorldWarCityRewardInfo'),
  cityCnt: int16,
  grandPrize: list('ItemInfo'),
  isGet: int8,
});

export const CG_WORLDWAR_SHOP_BUY = sent(894, {
  buildId: int16,
  slot: int8, // from 1
});
export const GC_WORLDWAR_SHOP_BUY = received(934, {
  buildId: int16,
  slot: int8,
  items: list('ItemInfo'),
});
