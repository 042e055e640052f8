// Territory war, guild treasury and relic exploration.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_UNION_TERR_BUY_TICKET = sent(493, { value: int8, value2: int16 });
export const GC_UNION_TERR_BUY_TICKET = received(1038, 'UnionTerrHandler', { value: int16 });
export const CG_UNION_TERR_BUY_TICKET_QUERY = sent(494, { value: int8 });
export const GC_UNION_TERR_BUY_TICKET_QUERY = received(1039, 'UnionTerrHandler', {
  value: int8,
  item: 'ItemInfo',
  value2: int32,
});
export const CG_UNION_TERR_CHANGE_ORDER = sent(495, { value: int8, values: list(int8) });
export const CG_UNION_TERR_CHANGE_WAY = sent(496, { value: int8 });
export const CG_UNION_TERR_HERO_QUERY = sent(666, { value: int8 });
export const GC_UNION_TERR_MAIN_BUTTON = received(1040, 'UnionTerrHandler', { value: int8, value2: int8 });
export const CG_UNION_TERR_QUERY = sent(497);
export const GC_UNION_TERR_QUERY = received(1041, 'UnionTerrHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int8,
  value5: int8,
  value6: int32,
});
export const CG_UNION_TERR_RELIC_BOSS_FIGHT_INFO = sent(498, { value: int32, value2: int8 });
export const GC_UNION_TERR_RELIC_BOSS_FIGHT_INFO = received(1042, 'UnionTerrHandler', {
  heros: list('HeroBriefInfo'),
  items: list('ItemInfo'),
  value: int8,
});
export const GC_UNION_TERR_RELIC_BOSS_INFO = received(1043, 'UnionTerrHandler', {
  value: int32,
  value2: int32,
  text: text,
  value3: int32,
  value4: int8,
});
export const CG_UNION_TERR_RELIC_HELP = sent(499, { value: int8, value2: int32, value3: int8 });
export const CG_UNION_TERR_RELIC_HELP_INDEX_QUERY = sent(500, { value: int32, value2: int8 });
export const GC_UNION_TERR_RELIC_HELP_INDEX_QUERY = received(1044, 'UnionTerrHandler', {
  value: int32,
  text: text,
  value2: int32,
  value3: int16,
});
export const CG_UNION_TERR_RELIC_HELP_LIST = sent(501);

export const UnionRelicHelpInfo = record({
  type: int8,
  uuid: text,
  roleBase: 'RoleBaseInfo',
  layer: int8,
  gridId: int16,
  grid: text,
  info: text,
  time: int32,
});
export const GC_UNION_TERR_RELIC_HELP_LIST = received(1045, 'UnionTerrHandler', {
  unionRelicHelps: list('UnionRelicHelpInfo'),
});
export const CG_UNION_TERR_RELIC_HELP_QUERY = sent(502, { text: text, value: int32 });
export const GC_UNION_TERR_RELIC_HELP_QUERY = received(1046, 'UnionTerrHandler', {
  heros: list('HeroBriefInfo'),
  items: list('ItemInfo'),
  value: int16,
});
export const CG_UNION_TERR_RELIC_HELP_SJ_QUERY = sent(503, { text: text, value: int32, value2: int8 });

export const UnionRelicSubmittedHeroInfo = record({ bagIndex: int16, id: int32 });
export const UnionRelicHeroCondInfo = record({
  type: int8,
  id: int32,
  icon: int32,
  camp: int8,
  star: int8,
  status: int8,
  index: int8,
  bagIndex: int16,
  father: int32,
  oldStar: int8,
});
export const GC_UNION_TERR_RELIC_HELP_SJ_QUERY = received(1047, 'UnionTerrHandler', {
  unionRelicSubmittedHeros: list('UnionRelicSubmittedHeroInfo'),
  unionRelicHeroCond: 'UnionRelicHeroCondInfo',
  items: list('ItemInfo'),
});
export const CG_UNION_TERR_RELIC_HELP_SJ_SUBMIT = sent(504, { text: text, value: int32, value2: int8, value3: int16 });
export const CG_UNION_TERR_RELIC_HELP_UNION_QUERY = sent(505, { levelId: int32 });

export const UnionRelicHelperInfo = record({ unionMember: 'UnionMemberInfo', status: int16 });
export const GC_UNION_TERR_RELIC_HELP_UNION_QUERY = received(1048, 'UnionTerrHandler', {
  value: int32,
  unionRelicHelpers: list('UnionRelicHelperInfo'),
});
export const GC_UNION_TERR_RELIC_MONSTER = received(1049, 'UnionTerrHandler', {
  heros: list('HeroBriefInfo'),
  items: list('ItemInfo'),
  value: int8,
});
export const GC_UNION_TERR_RELIC_NEXT_LAYER_REWARD = received(1050, 'UnionTerrHandler', {
  value: int8,
  value2: int8,
  items: list('ItemInfo'),
});
export const CG_UNION_TERR_RELIC_QUERY = sent(506);

export const UnionRelicInfo = record({ id: int32, status: int8, icon: int32, isLock: int8, showBody: text });
export const GC_UNION_TERR_RELIC_QUERY = received(1051, 'UnionTerrHandler', {
  value: int8,
  value2: int8,
  value3: int32,
  value4: int32,
  value5: int32,
  heros: list('HeroBriefInfo'),
  unionRelics: list('UnionRelicInfo'),
  value6: int8,
});
export const GC_UNION_TERR_RELIC_REWARD_TIPS = received(1052, 'UnionTerrHandler', {
  value: int8,
  items: list('ItemInfo'),
});
export const CG_UNION_TERR_RELIC_SJ_CONFIRM = sent(507, { levelId: int32 });
export const GC_UNION_TERR_RELIC_SJ_QUERY = received(1053, 'UnionTerrHandler', {
  unionRelicHeroConds: list('UnionRelicHeroCondInfo'),
  items: list('ItemInfo'),
  value: int8,
  unionRelicSubmittedHeros: list('UnionRelicSubmittedHeroInfo'),
});
export const CG_UNION_TERR_RELIC_SJ_SUBMIT = sent(508, { levelId: int32, heroIndex: int32, secondHeroIndex: int32 });
export const CG_UNION_TERR_RELIC_TURN = sent(510, { areaId: int32 });
export const CG_UNION_TERR_REWARD_QUERY = sent(511, { value: int8, value2: int8 });
export const GC_UNION_TERR_REWARD_QUERY = received(1054, 'UnionTerrHandler', {
  items: list('ItemInfo'),
  value: int8,
  value2: int8,
});
export const CG_UNION_TERR_TREASURE_QUERY = sent(512, { value: int8 });

export const UnionTerrTreasureNodeInfo = record({ rob: int8, node: list('ItemInfo') });
export const GC_UNION_TERR_TREASURE_QUERY = received(1055, 'UnionTerrHandler', {
  value: int8,
  value2: int16,
  value3: int16,
  value4: int8,
  text: text,
  unionTerrTreasureNodes: list('UnionTerrTreasureNodeInfo'),
  value5: int8,
  items: list('ItemInfo'),
});
export const CG_UNION_TERR_TREASURE_REWARD = sent(513);

export const UnionTerrTreasureRewardInfo = record({ id: int16, reward: list('UnionTerrTreasureNodeInfo') });
export const GC_UNION_TERR_TREASURE_REWARD = received(1056, 'UnionTerrHandler', {
  unionTerrTreasureRewards: list('UnionTerrTreasureRewardInfo'),
});
export const CG_UNION_TERR_WAR_ALL_WAY_QUERY = sent(514);

export const UnionTerrTeamInfo = record({
  index: int8,
  roleBase: 'RoleBaseInfo',
  heroInfo: list('HeroHeadInfo'),
  zhanli: int32,
  moshou: int32,
});
export const UnionTerrWayInfo = record({ terrTeamList: list('UnionTerrTeamInfo') });
export const GC_UNION_TERR_WAR_ALL_WAY_QUERY = received(1057, 'UnionTerrHandler', {
  unionTerrWays: list('UnionTerrWayInfo'),
});
export const CG_UNION_TERR_WAR_GET_INVITE = sent(515);
export const GC_UNION_TERR_WAR_GET_INVITE = received(1058, 'UnionTerrHandler', { value: int8, text: text });
export const CG_UNION_TERR_WAR_INVITE = sent(516);
export const CG_UNION_TERR_WAR_LOGBUCH_QUERY = sent(517, { route: int32 });

export const UnionTerrWarSituationInfo = record({
  teamCnt: list(int8),
  bannerID: int8,
  name: text,
  svrName: text,
  teamList: list('UnionTerrTeamInfo'),
  nowIndex: int8,
});
export const GC_UNION_TERR_WAR_LOGBUCH_QUERY = received(1059, 'UnionTerrHandler', {
  value: int8,
  unionTerrWarSituation: 'UnionTerrWarSituationInfo',
  unionTerrWarSituation2: 'UnionTerrWarSituationInfo',
});
export const CG_UNION_TERR_WAR_ONLINE_MSG = sent(518);

export const UnionTerrWarFightPairInfo = record({ ourBody: int32, enemyBody: int32 });
export const UnionTerrWarBodyInfo = record({ body: int32 });
export const UnionTerrWarLiveInfo = record({
  fightBody: 'UnionTerrWarFightPairInfo',
  ourWaitBody: list('UnionTerrWarBodyInfo'),
  enemyWaitBody: list('UnionTerrWarBodyInfo'),
  result: int8,
  honor: int8,
  leftTime: int32,
});
export const UnionTerrWarTroopCountInfo = record({
  ourMaxCnt: int8,
  ourNowCnt: int8,
  enemyMaxCnt: int8,
  enemyNowCnt: int8,
});
export const GC_UNION_TERR_WAR_ONLINE_MSG = received(1060, 'UnionTerrHandler', {
  unionTerrWarLives: list('UnionTerrWarLiveInfo'),
  unionTerrWarTroopCounts: list('UnionTerrWarTroopCountInfo'),
  values: list(int8),
});
export const CG_UNION_TERR_WAR_QUERY = sent(519);

export const UnionTerrWarUnionInfo = record({
  teamCnt: list(int8),
  teamAllCnt: list(int8),
  result: list(int8),
  bannerID: int8,
  name: text,
  svrName: text,
  zdl: int32,
});
export const GC_UNION_TERR_WAR_QUERY = received(1061, 'UnionTerrHandler', {
  value: int8,
  value2: int32,
  value3: int32,
  value4: int8,
  value5: int8,
  unionTerrWarUnion: 'UnionTerrWarUnionInfo',
  unionTerrWarUnion2: 'UnionTerrWarUnionInfo',
  value6: int32,
});
export const CG_UNION_TERR_WAR_RECORD_PLAY = sent(520);
export const CG_UNION_TERR_WAR_RECORD_QUERY = sent(521, { route: int32 });

export const UnionTerrFightTeamInfo = record({
  roleBase: 'RoleBaseInfo',
  heroList: list('HeroHeadInfo'),
  result: int8,
  moshou: int32,
});
export const UnionTerrWarFightRecordInfo = record({
  ourTeam: 'UnionTerrFightTeamInfo',
  enemyTeam: 'UnionTerrFightTeamInfo',
  index: int32,
});
export const UnionTerrWarDuelInfo = record({
  ourMem: 'RoleBaseInfo',
  enemyMem: 'RoleBaseInfo',
  ourTeam: list('HeroHeadInfo'),
  enemyTeam: list('HeroHeadInfo'),
  ourMoshou: int8,
  enemyMoshou: int8,
});
export const GC_UNION_TERR_WAR_RECORD_QUERY = received(1062, 'UnionTerrHandler', {
  value: int8,
  value2: int8,
  unionTerrWarFightRecords: list('UnionTerrWarFightRecordInfo'),
  unionTerrWarUnion: 'UnionTerrWarUnionInfo',
  unionTerrWarUnion2: 'UnionTerrWarUnionInfo',
  unionTerrWarDuel: 'UnionTerrWarDuelInfo',
  value3: int8,
  value4: int8,
});
export const CG_UNION_TERR_WAY_QUERY = sent(522, { routeIndex: int32 });
export const GC_UNION_TERR_WAY_QUERY = received(1064, 'UnionTerrHandler', {
  value: int8,
  unionTerrTeams: list('UnionTerrTeamInfo'),
  value2: int32,
});
