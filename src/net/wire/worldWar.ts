// The world war.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_WORLDWAR_BAOKU_GET = sent(600, { value: int16 });
export const GC_WORLDWAR_BAOKU_GET = received(906, 'WorldWarHandler', {
  value: int16,
  value2: int8,
  items: list('ItemInfo'),
  value3: int32,
});

export const CG_WORLDWAR_BOARD_LIST = sent(878);

export const WorldWarRankInfo = record({
  rank: int32,
  gongxun: int32,
  rewards: list('ItemInfo'),
  roleBase: 'RoleBaseInfo',
});
export const WorldWarLastTopInfo = record({
  uuid: text,
  name: text,
  head: int32,
  headFrame: int32,
  lv: int32,
  todayCnt: int32,
  totalCnt: int32,
  hasMobai: int8,
});
export const GC_WORLDWAR_BOARD_LIST = received(907, 'WorldWarHandler', {
  worldWarRanks: list('WorldWarRankInfo'),
  worldWarLastTops: list('WorldWarLastTopInfo'),
  worldWarRank: 'WorldWarRankInfo',
});
export const CG_WORLDWAR_BOARD_MOBAI = sent(882);
export const GC_WORLDWAR_BOARD_MOBAI = received(908, 'WorldWarHandler', { value: int8 });

export const WorldWarBaokuItemInfo = record({ index: int8, item: 'ItemInfo', isGet: int8 });
export const GC_WORLDWAR_BUILD_BAOKU = received(909, 'WorldWarHandler', {
  value: int16,
  value2: int32,
  worldWarBaokuItems: list('WorldWarBaokuItemInfo'),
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
  state: int8,
});
export const GC_WORLDWAR_BUILD_COMMON = received(910, 'WorldWarHandler', {
  worldWarBuildDetail: 'WorldWarBuildDetailInfo',
});
export const CG_WORLDWAR_BUILD_GET = sent(883, { value: int16 });
export const CG_WORLDWAR_BUILD_GET_QUICK = sent(1077);
export const CG_WORLDWAR_BUILD_QUERY = sent(884, { value: int16 });
export const CG_WORLDWAR_BUILD_SAODANG = sent(885, { value: int8 });

export const WorldWarShopItemInfo = record({
  id: int16,
  item: 'ItemInfo',
  costItem: 'ItemInfo',
  buyCnt: int32,
  buyCntMax: int32,
  zhe: int8,
});
export const GC_WORLDWAR_BUILD_SHOP = received(911, 'WorldWarHandler', {
  value: int16,
  worldWarShopItems: list('WorldWarShopItemInfo'),
});

export const WorldWarMapBuildInfo = record({ id: int16, x: int16, y: int16, source: int32, name: text, state: int8 });
export const GC_WORLDWAR_BUILD_UPDATE = received(912, 'WorldWarHandler', { worldWarMapBuild: 'WorldWarMapBuildInfo' });

export const CG_WORLDWAR_BUYCNT = sent(939, { value: int16 });
export const GC_WORLDWAR_BUYCNT = received(914, 'WorldWarHandler');
export const CG_WORLDWAR_BUYCNT_QUERY = sent(886);
export const GC_WORLDWAR_BUYCNT_QUERY = received(950, 'WorldWarHandler', {
  item: 'ItemInfo',
  value: int16,
  value2: int16,
  value3: int16,
});

export const CG_WORLDWAR_LOGS = sent(887);

export const WorldWarLogInfo = record({ txt: text, buildID: int16 });
export const GC_WORLDWAR_LOGS = received(917, 'WorldWarHandler', { worldWarLogs: list('WorldWarLogInfo') });

export const CG_WORLDWAR_QUERY = sent(888);

export const WorldWarInfo = record({
  worldLv: int16,
  leftTime: int32,
  cnt: int8,
  cntMax: int8,
  cntTime: int32,
  rewardRed: int8,
  mobaiRed: int8,
  bufList: list('WorldWarBuffInfo'),
  shuaguaiID: int16,
});
export const GC_WORLDWAR_QUERY = received(918, 'WorldWarHandler', {
  worldWarMapBuilds: list('WorldWarMapBuildInfo'),
  worldWar: 'WorldWarInfo',
});

export const CG_WORLDWAR_QUESTION_ANSWER = sent(889, { questionId: int32, answerIndex: int32 });
export const GC_WORLDWAR_QUESTION_ANSWER = received(919, 'WorldWarHandler', { value: int16 });
export const CG_WORLDWAR_QUESTION_QUERY = sent(890, { value: int16 });

export const WorldWarAnswerInfo = record({ index: int8, answer: text });
export const GC_WORLDWAR_QUESTION_QUERY = received(920, 'WorldWarHandler', {
  value: int16,
  text: text,
  worldWarAnswers: list('WorldWarAnswerInfo'),
});

export const GC_WORLDWAR_REFRESH = received(924, 'WorldWarHandler');
export const CG_WORLDWAR_REFRESH_CNT = sent(891);
export const GC_WORLDWAR_REFRESH_CNT = received(925, 'WorldWarHandler', { value: int8, value2: int32 });

export const CG_WORLDWAR_REWARD_GET = sent(892, { value: int8 });
export const GC_WORLDWAR_REWARD_GET = received(932, 'WorldWarHandler', { value: int8, value2: int8 });
export const CG_WORLDWAR_REWARD_LIST = sent(893);

export const WorldWarCityRewardInfo = record({ id: int32, cnt: int32, rewards: list('ItemInfo'), state: int8 });
export const GC_WORLDWAR_REWARD_LIST = received(933, 'WorldWarHandler', {
  worldWarCityRewards: list('WorldWarCityRewardInfo'),
  value: int16,
  items: list('ItemInfo'),
  value2: int8,
});

export const CG_WORLDWAR_SHOP_BUY = sent(894, { value: int16, value2: int8 });
export const GC_WORLDWAR_SHOP_BUY = received(934, 'WorldWarHandler', {
  value: int16,
  value2: int8,
  items: list('ItemInfo'),
});
