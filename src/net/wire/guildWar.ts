// Guild battles.
import { float64, int8, int32, list, received, record, sent, text } from './schema';

export const GC_FIGHT_FINISH_FLAG = received(376, 'UnionHandler');

export const GC_FIGHT_START_FLAG = received(709, 'UnionHandler');

export const CG_UNION_WAR_APPLIED = sent(523);
export const GC_UNION_WAR_APPLIED = received(1065, 'UnionHandler', { value: int8, value2: int8 });
export const CG_UNION_WAR_BATTLE = sent(524);
export const GC_UNION_WAR_FINAL_MATCH = received(1066, 'UnionHandler', { value: int32, value2: int8 });
export const CG_UNION_WAR_FINAL_RECORD_QUERY = sent(525, { placeInFinal: int32 });

export const UnionWarFinalSideInfo = record({ bannerID: int8, name: text, srvName: text, result: int8 });
export const UnionWarFinalRecordInfo = record({
  ourUnion: 'UnionWarFinalSideInfo',
  enemyUnion: 'UnionWarFinalSideInfo',
  vestId: text,
});
export const GC_UNION_WAR_FINAL_RECORD_QUERY = received(1067, 'UnionHandler', {
  value: int8,
  unionWarFinalRecords: list('UnionWarFinalRecordInfo'),
});
export const CG_UNION_WAR_GET_INVITE = sent(526);
export const GC_UNION_WAR_GET_INVITE = received(1068, 'UnionHandler', { value: int8 });
export const CG_UNION_WAR_HALL_QUERY = sent(527);
export const CG_UNION_WAR_INVITE = sent(528);

export const UnionWarUnionInfo = record({ name: text, rankArea: text, rank: int32, server: text, bannerId: int32 });
export const UnionWarTeamInfo = record({
  heroInfo: list('HeroBriefInfo'),
  hide: int32,
  moshou: int32,
  zhandouli: float64,
});
export const GC_UNION_WAR_NORMOL_QUERY = received(1069, 'UnionHandler', {
  value: int8,
  value2: int8,
  unionWarUnion: 'UnionWarUnionInfo',
  unionWarTeams: list('UnionWarTeamInfo'),
  unionWarUnion2: 'UnionWarUnionInfo',
  unionWarTeams2: list('UnionWarTeamInfo'),
});
export const CG_UNION_WAR_QUERY = sent(529);

export const UnionWarMemberInfo = record({
  roleBase: 'RoleBaseInfo',
  team: list('HeroBriefInfo'),
  zhanli: int32,
  moshou: int32,
});
export const GC_UNION_WAR_QUERY = received(1070, 'UnionHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int8,
  unionWarMembers: list('UnionWarMemberInfo'),
  value5: int8,
  value6: int8,
  value7: float64,
  value8: int8,
});
export const CG_UNION_WAR_RANK_QUERY = sent(530);

export const UnionWarRankInfo = record({ srvName: text, unionName: text, score: int32, rank: int32, bannerID: int8 });
export const GC_UNION_WAR_RANK_QUERY = received(1071, 'UnionHandler', {
  unionWarRanks: list('UnionWarRankInfo'),
  unionWarRank: 'UnionWarRankInfo',
});

export const UnionWarReplayTeamInfo = record({
  roleBase: 'RoleBaseInfo',
  heroList: list('HeroBriefInfo'),
  result: int8,
  moshou: int8,
});
export const UnionWarDuelInfo = record({ ourTeam: 'UnionWarReplayTeamInfo', enemyTeam: 'UnionWarReplayTeamInfo' });
export const GC_UNION_WAR_REPLAY_DETAIL_FENBAO = received(147, 'UnionHandler', {
  value: int8,
  unionWarDuels: list('UnionWarDuelInfo'),
});
export const CG_UNION_WAR_REPLAY_DETAIL_QUERY = sent(531, { matchVestId: text, guildUuid: text, flag5Guild: int32 });

export const UnionBannerInfo = record({ bannerID: int32, server: text, name: text });
export const GC_UNION_WAR_REPLAY_DETAIL_QUERY = received(1072, 'UnionHandler', {
  value: int32,
  text: text,
  unionBanner: 'UnionBannerInfo',
  unionBanner2: 'UnionBannerInfo',
  value2: int8,
  value3: int8,
  value4: int8,
});
export const CG_UNION_WAR_REPLAY_PLAY = sent(532, { matchVestId: text, index: int32 });
export const CG_UNION_WAR_REPLAY_QUERY = sent(533);

export const UnionWarReplayInfo = record({
  vestId: text,
  bannerID: int32,
  serName: text,
  result: int32,
  name: text,
  score: int32,
});
export const GC_UNION_WAR_REPLAY_QUERY = received(1073, 'UnionHandler', {
  unionWarReplays: list('UnionWarReplayInfo'),
});

export const UnionWarFinalPairInfo = record({ leftMsg: 'UnionBannerInfo', rightMsg: 'UnionBannerInfo' });
export const GC_UNION_WAR_REST_QUERY = received(1074, 'UnionHandler', {
  unionWarFinalPairs: list('UnionWarFinalPairInfo'),
  value: int32,
});
export const CG_UNION_WAR_REWARD_QUERY = sent(534);

export const UnionWarRewardInfo = record({ item: list('ItemInfo') });
export const GC_UNION_WAR_REWARD_QUERY = received(1075, 'UnionHandler', {
  text: text,
  value: int32,
  unionWarRewards: list('UnionWarRewardInfo'),
});
export const CG_UNION_WAR_RIVAL = sent(535);
export const GC_UNION_WAR_RIVAL = received(1076, 'UnionHandler', {
  unionWarUnion: 'UnionWarUnionInfo',
  unionWarTeams: list('UnionWarTeamInfo'),
});
export const CG_UNION_WAR_SELECT_TEAM = sent(536, { text: text, values: list(int8) });
export const CG_UNION_WAR_SET_TEAM = sent(537);

export const UnionWarTeamHideInfo = record({ uuid: text, hide: int8 });
export const GC_UNION_WAR_SET_TEAM = received(1078, 'UnionHandler', {
  value: int8,
  unionWarTeamHides: list('UnionWarTeamHideInfo'),
});
