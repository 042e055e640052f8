// Guild battles.
import { float64, int8, int32, list, received, record, sent, text, written } from './schema';

/**
 * The number is the whole message: this flag and `GC_FIGHT_START_FLAG` carry no fields, so a
 * handler has to act on the arrival itself.
 */
export const GC_FIGHT_FINISH_FLAG = received(376);
export const GC_FIGHT_START_FLAG = received(709);

export const CG_UNION_WAR_APPLIED = sent(523);
/**
 * Both fields are declared again in `GC_UNION_WAR_QUERY` with the same width, so code that keeps
 * them has two sources to update from.
 */
export const GC_UNION_WAR_APPLIED = received(1065, { isApplied: int8, fightFlag: int8 });
export const CG_UNION_WAR_BATTLE = sent(524);

export const GC_UNION_WAR_FINAL_MATCH = received(1066, {
  leftTime: int32,
  stage: int8, // 1 to 4, the last is the final
});

/**
 * Test `bannerID` before showing a side, because 0 means there is no guild behind the name and
 * result. Its width differs between records: int8 here and in `UnionWarRankInfo`, int32 in
 * `UnionBannerInfo` and `UnionWarReplayInfo`.
 */
export const UnionWarFinalSideInfo = record({
  bannerID: int8, // 0 for nobody
  name: written,
  srvName: text,
  result: int8, // 1 victory
});
/**
 * Each side has its own `result`, so a win for the first guild reads as `ourUnion.result` equal to
 * 1.
 */
export const UnionWarFinalRecordInfo = record({
  ourUnion: 'UnionWarFinalSideInfo',
  enemyUnion: 'UnionWarFinalSideInfo',
  vestId: text,
});
/**
 * The reply repeats `stage`, which lets an answer be matched to the stage asked for. It narrows
 * from int32 to int8 on the way back, and the stages 1 to 4 fit both.
 */
export const CG_UNION_WAR_FINAL_RECORD_QUERY = sent(525, { stage: int32 });
export const GC_UNION_WAR_FINAL_RECORD_QUERY = received(1067, {
  stage: int8,
  matches: list('UnionWarFinalRecordInfo'),
});

export const CG_UNION_WAR_GET_INVITE = sent(526);
export const GC_UNION_WAR_GET_INVITE = received(1068, { post: int8 });
export const CG_UNION_WAR_HALL_QUERY = sent(527);
export const CG_UNION_WAR_INVITE = sent(528);

/**
 * The key is spelled `bannerId` here but `bannerID` in the other guild records. JavaScript reads a
 * misspelled key as undefined, so code shared between them must map one to the other.
 */
export const UnionWarUnionInfo = record({ name: written, rankArea: text, rank: int32, server: text, bannerId: int32 });
/**
 * Empty places stay in `heroInfo`, so position has meaning and the list length is not the number
 * of heroes. Ids 7, 0, 9 describe two heroes, in the first and third place.
 */
export const UnionWarTeamInfo = record({
  heroInfo: list('HeroBriefInfo'), // id 0 for an empty place
  hide: int32,
  moshou: int32,
  zhandouli: float64,
});
/**
 * Both sides use the same two records, so one routine can show either. `GC_UNION_WAR_RIVAL`
 * carries the same pair for a single side.
 */
export const GC_UNION_WAR_NORMOL_QUERY = received(1069, {
  tili: int8,
  maxTili: int8,
  union: 'UnionWarUnionInfo',
  teams: list('UnionWarTeamInfo'),
  rivalUnion: 'UnionWarUnionInfo',
  rivalTeams: list('UnionWarTeamInfo'),
});

export const UnionWarMemberInfo = record({
  roleBase: 'RoleBaseInfo',
  team: list('HeroBriefInfo'), // id 0 for an empty place
  zhanli: int32,
  moshou: int32,
});
export const CG_UNION_WAR_QUERY = sent(529);
export const GC_UNION_WAR_QUERY = received(1070, {
  leftTime: int32,
  score: int32,
  rank: int32,
  isApplied: int8,
  members: list('UnionWarMemberInfo'),
  teamCnt: int8,
  fightTeamCnt: int8,
  zhandouli: float64,
  fightFlag: int8,
});

export const UnionWarRankInfo = record({
  srvName: text,
  unionName: written,
  score: int32,
  rank: int32,
  bannerID: int8,
});
export const CG_UNION_WAR_RANK_QUERY = sent(530);
export const GC_UNION_WAR_RANK_QUERY = received(1071, {
  ranks: list('UnionWarRankInfo'),
  ownRank: 'UnionWarRankInfo',
});

/**
 * `moshou` is int8 here, at most 127, but int32 in `UnionWarTeamInfo` and `UnionWarMemberInfo`. Do
 * not assume that a value from those records fits this one.
 */
export const UnionWarReplayTeamInfo = record({
  roleBase: 'RoleBaseInfo',
  heroList: list('HeroBriefInfo'), // id 0 for an empty place
  result: int8, // 1 victory
  moshou: int8,
});
export const UnionWarDuelInfo = record({ ourTeam: 'UnionWarReplayTeamInfo', enemyTeam: 'UnionWarReplayTeamInfo' });
/** Follows `GC_UNION_WAR_REPLAY_DETAIL_QUERY` in several pieces. */
export const GC_UNION_WAR_REPLAY_DETAIL_FENBAO = received(147, {
  isEnd: int8,
  duels: list('UnionWarDuelInfo'),
});

export const UnionBannerInfo = record({ bannerID: int32, server: text, name: written });
/**
 * The battle comes back in parts: a header that repeats `origin` and `vestId`, then the duels in
 * `GC_UNION_WAR_REPLAY_DETAIL_FENBAO`. Those pieces carry neither field, so they have to be joined
 * to the header received before them, up to the one that sets `isEnd`.
 */
export const CG_UNION_WAR_REPLAY_DETAIL_QUERY = sent(531, {
  vestId: text,
  unionUuid: text,
  origin: int32, // 5 from the guild's own records
});
export const GC_UNION_WAR_REPLAY_DETAIL_QUERY = received(1072, {
  origin: int32,
  vestId: text,
  ourUnion: 'UnionBannerInfo',
  enemyUnion: 'UnionBannerInfo',
  winCnt: int8,
  loseCnt: int8,
  result: int8,
});

export const CG_UNION_WAR_REPLAY_PLAY = sent(532, { vestId: text, index: int32 });

/**
 * The server name is `serName` here and `srvName` in the rank and final records, and `result` is
 * int32 rather than int8.
 */
export const UnionWarReplayInfo = record({
  vestId: text,
  bannerID: int32,
  serName: text,
  result: int32, // 1 victory
  name: written,
  score: int32,
});
export const CG_UNION_WAR_REPLAY_QUERY = sent(533);
export const GC_UNION_WAR_REPLAY_QUERY = received(1073, { records: list('UnionWarReplayInfo') });

/**
 * Neither side has a result, unlike in `UnionWarFinalRecordInfo`, since these pairs come with the
 * time left until the final.
 */
export const UnionWarFinalPairInfo = record({ leftMsg: 'UnionBannerInfo', rightMsg: 'UnionBannerInfo' });
export const GC_UNION_WAR_REST_QUERY = received(1074, {
  pairs: list('UnionWarFinalPairInfo'),
  leftTime: int32, // seconds until the final
});

/**
 * The record wraps a single list, so `rewards` in the reply is a list of lists: the outer entry is
 * one reward step, the inner entries are its items.
 */
export const UnionWarRewardInfo = record({ item: list('ItemInfo') });
export const CG_UNION_WAR_REWARD_QUERY = sent(534);
export const GC_UNION_WAR_REWARD_QUERY = received(1075, {
  bestRank: text,
  leftTime: int32,
  rewards: list('UnionWarRewardInfo'),
});

export const CG_UNION_WAR_RIVAL = sent(535);
export const GC_UNION_WAR_RIVAL = received(1076, {
  union: 'UnionWarUnionInfo',
  teams: list('UnionWarTeamInfo'),
});

/**
 * The two fields are matched by position and must be built in the same order. Uuids "a|b" with
 * hides 0 and 1 leave the flag of a at 0 and set that of b to 1.
 */
export const CG_UNION_WAR_SELECT_TEAM = sent(536, {
  uuids: text, // joined by "|"
  hides: list(int8), // one flag for each uuid
});

/**
 * Uuid and flag travel together here, while `CG_UNION_WAR_SELECT_TEAM` wants them split into a
 * joined text and a list. Keep the order when converting.
 */
export const UnionWarTeamHideInfo = record({ uuid: text, hide: int8 });
export const CG_UNION_WAR_SET_TEAM = sent(537);
export const GC_UNION_WAR_SET_TEAM = received(1078, {
  unused: int8,
  members: list('UnionWarTeamHideInfo'),
});
