// The cross-server arena and its teams.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_JJC_CORSS_OPER_TEAM = sent(262, { roleUuid: text, teamOperation: int32 });

export const GC_JJC_CROSS_AFTER_FIGHT = received(806, 'JjcCrossHandler', {
  value: int8,
  role: 'RoleBaseInfo',
  value2: int16,
  value3: int16,
  role2: 'RoleBaseInfo',
  value4: int16,
  value5: int16,
  value6: int32,
  items: list('ItemInfo'),
  value7: int8,
});

export const JjcCrossMemberInfo = record({ roleBase: 'RoleBaseInfo', isMaster: int32 });
export const GC_JJC_CROSS_AFTER_FIGHT_TEAM = received(807, 'JjcCrossHandler', {
  value: int8,
  value2: int8,
  value3: int8,
  text: text,
  text2: text,
  value4: int16,
  value5: int16,
  value6: int16,
  value7: int16,
  value8: int32,
  jjcCrossMembers: list('JjcCrossMemberInfo'),
  jjcCrossMembers2: list('JjcCrossMemberInfo'),
  items: list('ItemInfo'),
  value9: int8,
});

export const JjcCrossDayRewardInfo = record({ maxRank: int32, minRank: int32, items: list('ItemInfo') });
export const GC_JJC_CROSS_DAY_REWARD_QUERY = received(808, 'JjcCrossHandler', {
  value: int8,
  value2: int8,
  value3: int32,
  value4: int32,
  jjcCrossDayRewards: list('JjcCrossDayRewardInfo'),
});
export const CG_JJC_CROSS_HERO_INFO = sent(263, {
  text: text,
  value: int32,
  value2: int32,
  value3: int8,
  value4: int32,
});
export const GC_JJC_CROSS_HERO_INFO = received(809, 'JjcCrossHandler', {
  heroShare: 'HeroShareInfo',
  heroLianbaos: list('HeroLianbaoInfo'),
  value: int8,
});
export const CG_JJC_CROSS_QUERY = sent(265, { value: int8, value2: int8 });

export const JjcCrossRankInfo = record({ rank: int32, roleBase: 'RoleBaseInfo', jifen: int32, svrName: text });
export const GC_JJC_CROSS_QUERY = received(811, 'JjcCrossHandler', {
  value: int32,
  jjcCrossRanks: list('JjcCrossRankInfo'),
  jjcCrossRank: 'JjcCrossRankInfo',
  value2: int8,
});

export const JjcCrossTeamInfo = record({
  identityMax: int32,
  rank: int32,
  zhandouli: float64,
  jifen: int32,
  teamName: text,
  joinZdl: int32,
  svrName: text,
  member: list('JjcCrossMemberInfo'),
});
export const GC_JJC_CROSS_QUERY_TEAM = received(812, 'JjcCrossHandler', {
  value: int8,
  value2: int32,
  jjcCrossTeams: list('JjcCrossTeamInfo'),
  value3: int32,
  value4: int32,
  value5: float64,
  value6: int8,
});
export const CG_JJC_CROSS_QUEST_APPLY_LIST = sent(266, { value: int32 });
export const GC_JJC_CROSS_QUEST_APPLY_LIST = received(813, 'JjcCrossHandler', {
  jjcCrossMembers: list('JjcCrossMemberInfo'),
});
export const CG_JJC_CROSS_QUEST_INIV_LIST = sent(267);
export const GC_JJC_CROSS_QUEST_INIV_LIST = received(814, 'JjcCrossHandler', {
  jjcCrossTeams: list('JjcCrossTeamInfo'),
});
export const CG_JJC_CROSS_QUEST_MAY_LIST = sent(268);
export const GC_JJC_CROSS_QUEST_MAY_LIST = received(815, 'JjcCrossHandler', {
  jjcCrossMembers: list('JjcCrossMemberInfo'),
});
export const CG_JJC_CROSS_RECORD_QUERY = sent(269, { value: int8 });

export const JjcCrossRecordInfo = record({
  identityMax: int32,
  roleBase: 'RoleBaseInfo',
  result: int8,
  jifenChange: int32,
  time: int32,
});
export const GC_JJC_CROSS_RECORD_QUERY = received(816, 'JjcCrossHandler', {
  jjcCrossRecords: list('JjcCrossRecordInfo'),
});
export const CG_JJC_CROSS_RECORD_QUERY_LIST = sent(270, { value: int8, value2: int32 });
export const GC_JJC_CROSS_RECORD_QUERY_LIST = received(817, 'JjcCrossHandler', {
  value: int8,
  role: 'RoleBaseInfo',
  role2: 'RoleBaseInfo',
  fightTeams: list('FightTeamInfo'),
  fightTeams2: list('FightTeamInfo'),
  fightResults: list('FightResultInfo'),
});
export const GC_JJC_CROSS_RECORD_QUERY_LIST_TEAM = received(818, 'JjcCrossHandler', {
  jjcCrossMembers: list('JjcCrossMemberInfo'),
  jjcCrossMembers2: list('JjcCrossMemberInfo'),
  fightTeams: list('FightTeamInfo'),
  fightTeams2: list('FightTeamInfo'),
  fightResults: list('FightResultInfo'),
});

export const JjcCrossTeamRecordInfo = record({
  identityMax: int32,
  name: text,
  member: list('JjcCrossMemberInfo'),
  result: int8,
  jifenChange: int32,
  teamIdent: int32,
  time: int32,
});
export const GC_JJC_CROSS_RECORD_QUERY_TEAM = received(819, 'JjcCrossHandler', {
  jjcCrossTeamRecords: list('JjcCrossTeamRecordInfo'),
});
export const CG_JJC_CROSS_REWARD_QUERY = sent(271, { value: int8, value2: int8 });
export const GC_JJC_CROSS_SEASON_END = received(820, 'JjcCrossHandler');
export const CG_JJC_CROSS_TARGET_DETAIL = sent(272, { value: int8, text: text });
export const GC_JJC_CROSS_TARGET_DETAIL = received(821, 'JjcCrossHandler', {
  value: int8,
  text: text,
  text2: text,
  text3: text,
  text4: text,
  value2: float64,
  fightTeams: list('FightTeamInfo'),
});
export const CG_JJC_CROSS_TARGET_DETAIL_TEAM = sent(273);

export const JjcCrossMemberDefenceInfo = record({
  roleBase: 'RoleBaseInfo',
  defence: list('HeroBriefInfo'),
  isMaster: int32,
});
export const GC_JJC_CROSS_TARGET_DETAIL_TEAM = received(822, 'JjcCrossHandler', {
  jjcCrossMemberDefences: list('JjcCrossMemberDefenceInfo'),
});
export const CG_JJC_CROSS_TARGET_DETAIL_TEAM_INFO = sent(274, { teamId: int32 });

export const JjcCrossTeamDetailInfo = record({
  identityMax: int32,
  rank: int32,
  zhandouli: float64,
  jifen: int32,
  teamName: text,
  joinZdl: int32,
  svrName: text,
  member: list('JjcCrossMemberDefenceInfo'),
});
export const GC_JJC_CROSS_TARGET_DETAIL_TEAM_INFO = received(823, 'JjcCrossHandler', {
  jjcCrossTeamDetail: 'JjcCrossTeamDetailInfo',
});
export const CG_JJC_CROSS_TARGET_FIND = sent(275, { value: int8 });
export const GC_JJC_CROSS_TARGET_FIND = received(824, 'JjcCrossHandler', {
  jjcCrossRanks: list('JjcCrossRankInfo'),
  value: int8,
});
export const CG_JJC_CROSS_TEAM_AGREE = sent(276, { roleUuid: text, value: int32, value2: int32 });
export const CG_JJC_CROSS_TEAM_APPLY = sent(277, { value: int32 });
export const CG_JJC_CROSS_TEAM_CHANGE = sent(280, { uuid1: text, uuid2: text, uuid3: text });
export const CG_JJC_CROSS_TEAM_CREATE = sent(278, { text: text, value: int32 });
export const GC_JJC_CROSS_TEAM_EXIT = received(329, 'JjcCrossHandler', { text: text });
export const CG_JJC_CROSS_TEAM_INV = sent(279, { text: text });
export const GC_JJC_CROSS_TEAM_QUERY = received(825, 'JjcCrossHandler', {
  value: int32,
  value2: float64,
  text: text,
  jjcCrossMembers: list('JjcCrossMemberInfo'),
  value3: int8,
});
export const CG_JJC_CROSS_TEAM_QUERY_LIST = sent(281, { value: int32 });
export const GC_JJC_CROSS_TEAM_QUERY_LIST = received(826, 'JjcCrossHandler', {
  jjcCrossTeams: list('JjcCrossTeamInfo'),
});
export const GC_JJC_CROSS_TEAM_TARGET_FIND = received(827, 'JjcCrossHandler', {
  value: int8,
  jjcCrossTeams: list('JjcCrossTeamInfo'),
  value2: int8,
  value3: int32,
  value4: int8,
});
