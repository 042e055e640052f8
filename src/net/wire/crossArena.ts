// The cross-server arena and its teams.
import { float64, int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * One message covers six operations, and the op numbers jump from 5 to 9. Dissolving (3) and
 * leaving (4) sit side by side, so a slip of one ends the team for everybody.
 */
export const CG_JJC_CORSS_OPER_TEAM = sent(262, {
  uuid: text,
  op: int32, // 1 expel, 2 hand over, 3 dissolve, 4 leave, 5 hand the team in, 9 refuse all who have applied
});

export const GC_JJC_CROSS_AFTER_FIGHT = received(806, {
  result: int8, // 1 victory
  role: 'RoleBaseInfo',
  jifen: int16,
  jifenChange: int16,
  target: 'RoleBaseInfo',
  targetJifen: int16,
  targetJifenChange: int16,
  winCnt: int32,
  items: list('ItemInfo'),
  fightCnt: int8,
});

/**
 * isMaster is an int32, not a boolean. Applicants and both sides of a team fight use this record
 * too, so a change here reaches many replies.
 */
export const JjcCrossMemberInfo = record({ roleBase: 'RoleBaseInfo', isMaster: int32 });
export const GC_JJC_CROSS_AFTER_FIGHT_TEAM = received(807, {
  unused: int8,
  isReplay: int8,
  result: int8, // 1 victory
  teamName: written,
  targetTeamName: written,
  jifen: int16,
  jifenChange: int16,
  targetJifen: int16,
  targetJifenChange: int16,
  winCnt: int32,
  members: list('JjcCrossMemberInfo'),
  targetMembers: list('JjcCrossMemberInfo'),
  items: list('ItemInfo'),
  fightCnt: int8,
});

export const JjcCrossDayRewardInfo = record({ maxRank: int32, minRank: int32, items: list('ItemInfo') });
export const GC_JJC_CROSS_DAY_REWARD_QUERY = received(808, {
  unused: int8,
  unused2: int8,
  rank: int32,
  unused3: int32,
  rewards: list('JjcCrossDayRewardInfo'),
});

/** The rankings send 3 and 0 as the last two. */
export const CG_JJC_CROSS_HERO_INFO = sent(263, {
  uuid: text,
  heroIndex: int32,
  heroId: int32,
  kind: int8,
  serverIndex: int32,
});
export const GC_JJC_CROSS_HERO_INFO = received(809, {
  hero: 'HeroShareInfo',
  lianbaos: list('HeroLianbaoInfo'),
  unused: int8,
});

export const JjcCrossRankInfo = record({ rank: int32, roleBase: 'RoleBaseInfo', jifen: int32, svrName: text });
export const CG_JJC_CROSS_QUERY = sent(265, {
  kind: int8, // 1 single, 2 team
  isLastSeason: int8,
});
/**
 * ownRank comes apart from ranks, so a player whose row isn't in the list can still be shown.
 * isLastSeason is in the request as well, which lets a late answer be matched to the right season.
 */
export const GC_JJC_CROSS_QUERY = received(811, {
  leftTime: int32,
  ranks: list('JjcCrossRankInfo'),
  ownRank: 'JjcCrossRankInfo',
  isLastSeason: int8,
});

/**
 * zhandouli is a float64, exact for whole numbers up to 2^53, while joinZdl is an int32 and ends
 * at 2147483647: 3000000000 fits the first only.
 */
export const JjcCrossTeamInfo = record({
  identityMax: int32,
  rank: int32,
  zhandouli: float64,
  jifen: int32,
  teamName: written,
  joinZdl: int32,
  svrName: text,
  member: list('JjcCrossMemberInfo'),
});
export const GC_JJC_CROSS_QUERY_TEAM = received(812, {
  kind: int8,
  leftTime: int32,
  teams: list('JjcCrossTeamInfo'),
  jifen: int32,
  rank: int32,
  zhandouli: float64,
  isLastSeason: int8,
});

export const CG_JJC_CROSS_QUEST_APPLY_LIST = sent(266, { teamId: int32 });
export const GC_JJC_CROSS_QUEST_APPLY_LIST = received(813, { players: list('JjcCrossMemberInfo') });
export const CG_JJC_CROSS_QUEST_INIV_LIST = sent(267);
export const GC_JJC_CROSS_QUEST_INIV_LIST = received(814, { teams: list('JjcCrossTeamInfo') });
export const CG_JJC_CROSS_QUEST_MAY_LIST = sent(268);
export const GC_JJC_CROSS_QUEST_MAY_LIST = received(815, { players: list('JjcCrossMemberInfo') });

/**
 * time is an age, not a timestamp: 90 on a message received at 12:00:00 means 11:58:30. Keep the
 * moment of receipt with it, or the age goes stale while the list stays open.
 */
export const JjcCrossRecordInfo = record({
  identityMax: int32,
  roleBase: 'RoleBaseInfo',
  result: int8, // 1 victory
  jifenChange: int32,
  time: int32, // seconds ago
});
export const CG_JJC_CROSS_RECORD_QUERY = sent(269, { kind: int8 });
export const GC_JJC_CROSS_RECORD_QUERY = received(816, { records: list('JjcCrossRecordInfo') });

export const CG_JJC_CROSS_RECORD_QUERY_LIST = sent(270, { kind: int8, recordId: int32 });
/**
 * teams, targetTeams and results are separate lists, and the shape doesn't make them equally long;
 * check the lengths before pairing them by index.
 */
export const GC_JJC_CROSS_RECORD_QUERY_LIST = received(817, {
  kind: int8,
  role: 'RoleBaseInfo',
  target: 'RoleBaseInfo',
  teams: list('FightTeamInfo'),
  targetTeams: list('FightTeamInfo'),
  results: list('FightResultInfo'),
});

export const GC_JJC_CROSS_RECORD_QUERY_LIST_TEAM = received(818, {
  members: list('JjcCrossMemberInfo'),
  targetMembers: list('JjcCrossMemberInfo'),
  teams: list('FightTeamInfo'),
  targetTeams: list('FightTeamInfo'),
  results: list('FightResultInfo'),
});

export const JjcCrossTeamRecordInfo = record({
  identityMax: int32,
  name: written,
  member: list('JjcCrossMemberInfo'),
  result: int8, // 1 victory
  jifenChange: int32,
  teamIdent: int32, // team to challenge in return
  time: int32, // seconds ago
});
export const GC_JJC_CROSS_RECORD_QUERY_TEAM = received(819, {
  records: list('JjcCrossTeamRecordInfo'),
});

/** `flag` is always 1. */
export const CG_JJC_CROSS_REWARD_QUERY = sent(271, { kind: int8, flag: int8 });

export const GC_JJC_CROSS_SEASON_END = received(820);

export const CG_JJC_CROSS_TARGET_DETAIL = sent(272, { kind: int8, uuid: text });
/**
 * kind and uuid repeat what was asked, so an answer that arrives after another target was opened
 * can be recognised.
 */
export const GC_JJC_CROSS_TARGET_DETAIL = received(821, {
  kind: int8,
  uuid: text,
  name: written,
  identity: text,
  unionName: written,
  zhandouli: float64,
  teams: list('FightTeamInfo'),
});

export const JjcCrossMemberDefenceInfo = record({
  roleBase: 'RoleBaseInfo',
  defence: list('HeroBriefInfo'),
  isMaster: int32,
});
export const CG_JJC_CROSS_TARGET_DETAIL_TEAM = sent(273);
export const GC_JJC_CROSS_TARGET_DETAIL_TEAM = received(822, {
  members: list('JjcCrossMemberDefenceInfo'),
});

/**
 * Same fields in the same order as JjcCrossTeamInfo; only member differs, as its records also hold
 * the defence. Code that reads just the other fields works for both.
 */
export const JjcCrossTeamDetailInfo = record({
  identityMax: int32,
  rank: int32,
  zhandouli: float64,
  jifen: int32,
  teamName: written,
  joinZdl: int32,
  svrName: text,
  member: list('JjcCrossMemberDefenceInfo'),
});
export const CG_JJC_CROSS_TARGET_DETAIL_TEAM_INFO = sent(274, { teamId: int32 });
export const GC_JJC_CROSS_TARGET_DETAIL_TEAM_INFO = received(823, {
  team: 'JjcCrossTeamDetailInfo',
});

export const CG_JJC_CROSS_TARGET_FIND = sent(275, { kind: int8 });
export const GC_JJC_CROSS_TARGET_FIND = received(824, {
  targets: list('JjcCrossRankInfo'),
  freeCnt: int8,
});

/**
 * kind means something else here than in the queries, where 1 is single and 2 is team. Passing the
 * current arena kind on would mix up requests and invitations.
 */
export const CG_JJC_CROSS_TEAM_AGREE = sent(276, {
  uuid: text,
  isAgree: int32,
  kind: int32, // 1 a request to join, 2 an invitation
});

export const CG_JJC_CROSS_TEAM_APPLY = sent(277, { teamId: int32 });
/**
 * Three separate fields rather than a list, so the message has room for exactly three uuids and a
 * bigger team would need a new shape.
 */
export const CG_JJC_CROSS_TEAM_CHANGE = sent(280, { uuid1: text, uuid2: text, uuid3: text });
/**
 * Team names are written in both directions, unlike svrName, which is text; keep this type in step
 * with the replies.
 */
export const CG_JJC_CROSS_TEAM_CREATE = sent(278, { name: written, needZhandouli: int32 });
export const GC_JJC_CROSS_TEAM_EXIT = received(329, { message: text });
export const CG_JJC_CROSS_TEAM_INV = sent(279, { uuid: text });

export const GC_JJC_CROSS_TEAM_QUERY = received(825, {
  teamId: int32,
  zhandouli: float64,
  name: written,
  members: list('JjcCrossMemberInfo'),
  leftCnt: int8,
});

export const CG_JJC_CROSS_TEAM_QUERY_LIST = sent(281, { start: int32 });
/**
 * The reply doesn't repeat start, so the caller has to remember which position this batch belongs
 * to.
 */
export const GC_JJC_CROSS_TEAM_QUERY_LIST = received(826, { teams: list('JjcCrossTeamInfo') });

/**
 * leftTime counts from receipt: at 30 the next attempt is possible half a minute after the message
 * came in.
 */
export const GC_JJC_CROSS_TEAM_TARGET_FIND = received(827, {
  kind: int8,
  teams: list('JjcCrossTeamInfo'),
  leftCnt: int8,
  leftTime: int32, // seconds until the next attempt
  isQuick: int8,
});
