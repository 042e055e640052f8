// Territory war, guild treasury and relic exploration.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

export const CG_UNION_TERR_BUY_TICKET = sent(493, { kind: int8, count: int16 });
export const GC_UNION_TERR_BUY_TICKET = received(1038, { cnt: int16 });

export const CG_UNION_TERR_BUY_TICKET_QUERY = sent(494, { kind: int8 }); // 1 stamina, 2 statue tokens
export const GC_UNION_TERR_BUY_TICKET_QUERY = received(1039, {
  kind: int8,
  item: 'ItemInfo',
  price: int32,
});

export const CG_UNION_TERR_CHANGE_ORDER = sent(495, { way: int8, teamIndexes: list(int8) });
export const CG_UNION_TERR_CHANGE_WAY = sent(496, { way: int8 }); // 1 to 3
export const CG_UNION_TERR_HERO_QUERY = sent(666, { kind: int8 });
export const GC_UNION_TERR_MAIN_BUTTON = received(1040, { unused: int8, unused2: int8 });

export const CG_UNION_TERR_QUERY = sent(497);
export const GC_UNION_TERR_QUERY = received(1041, {
  tili: int32,
  maxTili: int32,
  leftTime: int32, // seconds until the next stamina
  isCleared: int8,
  phase: int8, // 1 exploration, 2 treasure contest, 3 treasure sent
  phaseTime: int32, // seconds left of the phase
});

export const CG_UNION_TERR_RELIC_BOSS_FIGHT_INFO = sent(498, {
  gridId: int32,
  op: int8, // 1 fight, 2 skip with tokens, 3 send heroes
});
export const GC_UNION_TERR_RELIC_BOSS_FIGHT_INFO = received(1042, {
  heros: list('HeroBriefInfo'),
  rewards: list('ItemInfo'),
  state: int8, // 1 when all the player's relic heroes are dead
});

export const GC_UNION_TERR_RELIC_BOSS_INFO = received(1043, {
  cnt: int32,
  needCnt: int32,
  itemName: text,
  gridId: int32,
  way: int8, // 2 sends heroes, else a fight
});

export const CG_UNION_TERR_RELIC_HELP = sent(499, {
  kind: int8, // 1 statue guards, 2 collecting heroes
  gridId: int32,
  slot: int8,
});

export const CG_UNION_TERR_RELIC_HELP_INDEX_QUERY = sent(500, { gridId: int32, slot: int8 });
export const GC_UNION_TERR_RELIC_HELP_INDEX_QUERY = received(1044, {
  unused: int32,
  unused2: text,
  unused3: int32,
  unused4: int16,
});

export const UnionRelicHelpInfo = record({
  type: int8, // 1 fight a statue, else collect heroes
  uuid: text,
  roleBase: 'RoleBaseInfo',
  layer: int8,
  gridId: int16,
  grid: text, // JSON of the hero there
  info: text,
  time: int32, // seconds since the player left, 0 while online
});
export const CG_UNION_TERR_RELIC_HELP_LIST = sent(501);
export const GC_UNION_TERR_RELIC_HELP_LIST = received(1045, { helps: list('UnionRelicHelpInfo') });

export const CG_UNION_TERR_RELIC_HELP_QUERY = sent(502, { uuid: text, gridId: int32 });
export const GC_UNION_TERR_RELIC_HELP_QUERY = received(1046, {
  heros: list('HeroBriefInfo'),
  rewards: list('ItemInfo'),
  leftCnt: int16,
});

export const UnionRelicSubmittedHeroInfo = record({ bagIndex: int16, id: int32 });
export const UnionRelicHeroCondInfo = record({
  type: int8, // 1 that hero, 2 a hero of the camp, 3 a hero of the job
  id: int32,
  icon: int32,
  camp: int8, // or the job for type 3; 0 for any
  star: int8,
  status: int8,
  index: int8,
  bagIndex: int16,
  father: int32, // the hero for type 1
  oldStar: int8, // lowest star
});
export const CG_UNION_TERR_RELIC_HELP_SJ_QUERY = sent(503, { uuid: text, gridId: int32, slot: int8 });
export const GC_UNION_TERR_RELIC_HELP_SJ_QUERY = received(1047, {
  submitted: list('UnionRelicSubmittedHeroInfo'),
  condition: 'UnionRelicHeroCondInfo',
  rewards: list('ItemInfo'),
});

export const CG_UNION_TERR_RELIC_HELP_SJ_SUBMIT = sent(504, {
  uuid: text,
  gridId: int32,
  slot: int8,
  heroIndex: int16,
});

export const UnionRelicHelperInfo = record({ unionMember: 'UnionMemberInfo', status: int16 });
export const CG_UNION_TERR_RELIC_HELP_UNION_QUERY = sent(505, { gridId: int32 });
export const GC_UNION_TERR_RELIC_HELP_UNION_QUERY = received(1048, {
  gridId: int32,
  helpers: list('UnionRelicHelperInfo'),
});

export const GC_UNION_TERR_RELIC_MONSTER = received(1049, {
  heros: list('HeroBriefInfo'),
  rewards: list('ItemInfo'),
  state: int8, // 1 when all the player's relic heroes are dead
});

export const GC_UNION_TERR_RELIC_NEXT_LAYER_REWARD = received(1050, {
  energy: int8,
  state: int8, // 1 when all floors of the day are done
  rewards: list('ItemInfo'),
});

export const UnionRelicInfo = record({
  id: int32,
  status: int8, // 1, 3 and 5 have a picture
  icon: int32,
  isLock: int8,
  showBody: text,
});
export const CG_UNION_TERR_RELIC_QUERY = sent(506);
export const GC_UNION_TERR_RELIC_QUERY = received(1051, {
  kind: int8, // 0 the whole floor, else changed cells only
  layer: int8,
  tili: int32,
  maxTili: int32,
  leftTime: int32, // seconds until the next stamina
  heros: list('HeroBriefInfo'),
  grids: list('UnionRelicInfo'),
  unused: int8,
});

export const GC_UNION_TERR_RELIC_REWARD_TIPS = received(1052, {
  kind: int8, // 1 a chest, 2 thanks for helping
  items: list('ItemInfo'),
});

export const CG_UNION_TERR_RELIC_SJ_CONFIRM = sent(507, { gridId: int32 });

export const GC_UNION_TERR_RELIC_SJ_QUERY = received(1053, {
  conditions: list('UnionRelicHeroCondInfo'),
  rewards: list('ItemInfo'),
  state: int8, // 0 not complete
  submitted: list('UnionRelicSubmittedHeroInfo'),
});

export const CG_UNION_TERR_RELIC_SJ_SUBMIT = sent(508, {
  gridId: int32,
  slot: int32,
  heroIndex: int32, // 0 for none
});

export const CG_UNION_TERR_RELIC_TURN = sent(510, { gridId: int32 });

export const CG_UNION_TERR_REWARD_QUERY = sent(511, {
  side: int8, // 1 own chest, 2 the enemy's
  way: int8,
});
export const GC_UNION_TERR_REWARD_QUERY = received(1054, {
  items: list('ItemInfo'),
  unused: int8,
  unused2: int8,
});

export const UnionTerrTreasureNodeInfo = record({ rob: int8, node: list('ItemInfo') });
/** `kind` is always 2. */
export const CG_UNION_TERR_TREASURE_QUERY = sent(512, { kind: int8 });
export const GC_UNION_TERR_TREASURE_QUERY = received(1055, {
  kind: int8,
  energy: int16,
  starEnergy: int16, // energy that one star takes
  starCnt: int8,
  unused: text,
  nodes: list('UnionTerrTreasureNodeInfo'),
  unused2: int8,
  unused3: list('ItemInfo'),
});

export const UnionTerrTreasureRewardInfo = record({ id: int16, reward: list('UnionTerrTreasureNodeInfo') });
export const CG_UNION_TERR_TREASURE_REWARD = sent(513);
export const GC_UNION_TERR_TREASURE_REWARD = received(1056, {
  rewards: list('UnionTerrTreasureRewardInfo'),
});

export const UnionTerrTeamInfo = record({
  index: int8,
  roleBase: 'RoleBaseInfo',
  heroInfo: list('HeroHeadInfo'), // id 0 for an empty place
  zhanli: int32,
  moshou: int32,
});
export const UnionTerrWayInfo = record({ terrTeamList: list('UnionTerrTeamInfo') });
export const CG_UNION_TERR_WAR_ALL_WAY_QUERY = sent(514);
export const GC_UNION_TERR_WAR_ALL_WAY_QUERY = received(1057, { ways: list('UnionTerrWayInfo') });

export const CG_UNION_TERR_WAR_GET_INVITE = sent(515);
export const GC_UNION_TERR_WAR_GET_INVITE = received(1058, { result: int8, message: text });
export const CG_UNION_TERR_WAR_INVITE = sent(516);

export const UnionTerrWarSituationInfo = record({
  teamCnt: list(int8),
  bannerID: int8,
  name: written,
  svrName: text,
  teamList: list('UnionTerrTeamInfo'),
  nowIndex: int8,
});
export const CG_UNION_TERR_WAR_LOGBUCH_QUERY = sent(517, { way: int32 });
export const GC_UNION_TERR_WAR_LOGBUCH_QUERY = received(1059, {
  way: int8,
  ourUnion: 'UnionTerrWarSituationInfo',
  enemyUnion: 'UnionTerrWarSituationInfo',
});

export const UnionTerrWarFightPairInfo = record({ ourBody: int32, enemyBody: int32 });
export const UnionTerrWarBodyInfo = record({ body: int32 });
export const UnionTerrWarLiveInfo = record({
  fightBody: 'UnionTerrWarFightPairInfo',
  ourWaitBody: list('UnionTerrWarBodyInfo'),
  enemyWaitBody: list('UnionTerrWarBodyInfo'),
  result: int8, // of this fight, to be shown once it is over: 2 lost, else won
  honor: int8, // 1 when whoever wins it is celebrated
  leftTime: int32, // seconds until it is over, 0 when nobody fights
});
export const UnionTerrWarTroopCountInfo = record({
  ourMaxCnt: int8,
  ourNowCnt: int8,
  enemyMaxCnt: int8,
  enemyNowCnt: int8,
});
export const CG_UNION_TERR_WAR_ONLINE_MSG = sent(518);
/** One entry a road. */
export const GC_UNION_TERR_WAR_ONLINE_MSG = received(1060, {
  lives: list('UnionTerrWarLiveInfo'),
  troops: list('UnionTerrWarTroopCountInfo'),
  results: list(int8), // 1 won, 0 lost, -1 undecided
});

export const UnionTerrWarUnionInfo = record({
  teamCnt: list(int8),
  teamAllCnt: list(int8),
  result: list(int8),
  bannerID: int8,
  name: written,
  svrName: text,
  zdl: int32,
});
export const CG_UNION_TERR_WAR_QUERY = sent(519);
export const GC_UNION_TERR_WAR_QUERY = received(1061, {
  ourTeamStatus: int8, // 0 while the player's team stands on no road
  startTime: int32, // seconds until the fight, 0 once it runs, -1 when it is over
  endTime: int32, // seconds left of the fight
  maxTeamCnt: int8,
  nowTeamCnt: int8,
  ourUnion: 'UnionTerrWarUnionInfo',
  enemyUnion: 'UnionTerrWarUnionInfo',
  matchTime: int32, // seconds of matching left
});

export const CG_UNION_TERR_WAR_RECORD_PLAY = sent(520);

export const UnionTerrFightTeamInfo = record({
  roleBase: 'RoleBaseInfo',
  heroList: list('HeroHeadInfo'),
  result: int8, // 1 victory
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
export const CG_UNION_TERR_WAR_RECORD_QUERY = sent(521, { way: int32 });
/** Comes in several pieces. */
export const GC_UNION_TERR_WAR_RECORD_QUERY = received(1062, {
  way: int8,
  result: int8,
  records: list('UnionTerrWarFightRecordInfo'),
  ourUnion: 'UnionTerrWarUnionInfo',
  enemyUnion: 'UnionTerrWarUnionInfo',
  duel: 'UnionTerrWarDuelInfo',
  isFirst: int8,
  isEnd: int8,
});

export const CG_UNION_TERR_WAY_QUERY = sent(522, { way: int32 });
export const GC_UNION_TERR_WAY_QUERY = received(1064, {
  way: int8,
  teams: list('UnionTerrTeamInfo'),
  zhandouli: int32,
});
