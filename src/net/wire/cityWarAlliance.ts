// The city war: teams, tasks, rankings and treasury.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_MACITYWAR_BAOKU_DRAW = sent(1114);
/**
 * The 'CityWarHandler' string stands between number and fields on each received message of this
 * file; the combat messages pass their fields right after the number. The reply's number (1156)
 * doesn't follow from the request's (1114), so both are written out.
 */
export const GC_MACITYWAR_BAOKU_DRAW = received(1156, 'CityWarHandler', { unused: int32, items: list('ItemInfo') });
export const CG_MACITYWAR_BAOKU_QUERY = sent(1115);

export const CityWarTreasuryInfo = record({ id: int8, num: int32, reward: list('ItemInfo') });
export const GC_MACITYWAR_BAOKU_QUERY = received(1157, 'CityWarHandler', {
  cityWarTreasurys: list('CityWarTreasuryInfo'),
  item: 'ItemInfo',
  item2: 'ItemInfo',
});

/**
 * count is an int8 and holds 127 at most: 200 pieces don't fit in one message, though itemId has
 * the full int32 range.
 */
export const CG_MACITYWAR_CONSUME_BUY = sent(1116, { itemId: int32, count: int8 });
export const CG_MACITYWAR_CONSUME_INFO = sent(1117);
export const GC_MACITYWAR_CONSUME_INFO = received(1158, 'CityWarHandler', {
  unused: int32,
  unused2: int32,
  unused3: int32,
  item: 'ItemInfo',
});

export const CG_MACITYWAR_HELP_QUERY = sent(1145);

/**
 * svrName is a number here but text in CityWarRankInfo, and groupId is int8 here but int16 there,
 * so code that shows one record can't take the other unchanged.
 */
export const CityWarHelpInfo = record({
  mapId: int16,
  cityName: text,
  lv: int32,
  warType: int32,
  unionName: text,
  svrName: int32,
  unionIcon: int32,
  waitCnt: int16,
  npcCnt: int16,
  groupId: int8,
});
export const GC_MACITYWAR_HELP_QUERY = received(1147, 'CityWarHandler', { cityWarHelps: list('CityWarHelpInfo') });

export const CityWarHeroInfo = record({
  bagIndex: int16,
  mapId: int16,
  status: int8,
  maxCnt: int8,
  cnt: int8,
  cost: int8,
});
export const GC_MACITYWAR_HERO_LIST = received(1120, 'CityWarHandler', {
  cityWarHeros: list('CityWarHeroInfo'),
  unused: int8,
  unused2: int8,
});
export const CG_MACITYWAR_HERO_REVIVE_OPER = sent(1118);
/**
 * No fields: its arrival is the whole answer. Neither it nor the request names a hero, so a caller
 * can't learn from this pair who was revived.
 */
export const GC_MACITYWAR_HERO_REVIVE_OPER = received(1213, 'CityWarHandler');

export const CG_MACITYWAR_HUMAN_DABIAO = sent(1103);

/**
 * Shared by the human reply (1211) and the union reply (1212); a field added or resized here
 * changes both messages at once.
 */
export const CityWarDabiaoInfo = record({ id: int16, cnt: int16, items: list('ItemInfo'), status: int8 });
export const GC_MACITYWAR_HUMAN_DABIAO = received(1211, 'CityWarHandler', {
  unused: int32,
  cityWarDabiaos: list('CityWarDabiaoInfo'),
});
export const CG_MACITYWAR_HUMAN_DABIAO_GET = sent(1215);
export const CG_MACITYWAR_HUMAN_RANK = sent(1146);

export const CityWarRankInfo = record({
  id: int16,
  icon: int32,
  groupId: int16,
  uuid: text,
  name: text,
  unionName: text,
  cnt: int32,
  rank: int32,
  svrName: text,
});
/**
 * range is a list, not a fixed pair, so the shape itself doesn't promise two entries. Its int16
 * values stop at 32767, while rank in CityWarRankInfo is an int32.
 */
export const CityWarRankRewardInfo = record({ id: int16, range: list(int16), items: list('ItemInfo') });
/**
 * cityWarRank is one row and cityWarRanks the list, one letter apart. The single row comes on its
 * own, so it needn't be looked up in the list.
 */
export const GC_MACITYWAR_HUMAN_RANK = received(1209, 'CityWarHandler', {
  cityWarRank: 'CityWarRankInfo',
  cityWarRanks: list('CityWarRankInfo'),
  cityWarRankRewards: list('CityWarRankRewardInfo'),
});

export const CG_MACITYWAR_ITEM_INFO = sent(1119);
export const GC_MACITYWAR_ITEM_INFO = received(1159, 'CityWarHandler', {
  unused: int8,
  item: 'ItemInfo',
  unused2: int16,
});

export const CG_MACITYWAR_JIHUO = sent(1136, { cityId: int16, op: int8 });

export const CG_MACITYWAR_MAP_ATK_QUERY = sent(341);
export const GC_MACITYWAR_MAP_ATK_QUERY = received(1101, 'CityWarHandler');
export const CG_MACITYWAR_MAP_ATK_SUMBIT = sent(902, { cityId: int16, lineup: text, teamIndex: int16, petId: int8 });
export const CG_MACITYWAR_MAP_DEF_QUERY = sent(1097);
export const GC_MACITYWAR_MAP_DEF_QUERY = received(1102, 'CityWarHandler');
/**
 * cityId, lineup and teamIndex match the attack submission; only petId is absent, so a shared
 * sender has to leave it out here.
 */
export const CG_MACITYWAR_MAP_DEF_SUMBIT = sent(1098, { cityId: int16, lineup: text, teamIndex: int16 });
export const CG_MACITYWAR_MAP_ENTER_QUERY = sent(1151);
export const GC_MACITYWAR_MAP_ENTER_QUERY = received(1152, 'CityWarHandler', { unused: int8 });
export const CG_MACITYWAR_MAP_NODE_QUERY = sent(1105, { cityId: int16 });
/**
 * Nine unused fields of mixed types precede the two item lists. None of the named fields repeats
 * the cityId that was asked for, so the caller has to remember it.
 */
export const GC_MACITYWAR_MAP_NODE_QUERY = received(1106, 'CityWarHandler', {
  unused: int16,
  unused2: int32,
  unused3: text,
  unused4: int32,
  unused5: text,
  unused6: int16,
  unused7: int16,
  unused8: int8,
  unused9: int8,
  items: list('ItemInfo'),
  items2: list('ItemInfo'),
});

export const GC_MACITYWAR_NPC_ATTACK_CITY_MSG = received(1139, 'CityWarHandler', {
  cityWarCitys: list('CityWarCityInfo'),
});

export const CG_MACITYWAR_OCCUPYGIVEUP = sent(1153);
export const CG_MACITYWAR_OCCUPYGIVEUP_QUERY = sent(1133);

export const CityWarOccupyInfo = record({ mapId: int16, lv: int8, icon: int8, occupyTime: int32, name: text });
export const GC_MACITYWAR_OCCUPYGIVEUP_QUERY = received(1134, 'CityWarHandler', {
  cityWarOccupys: list('CityWarOccupyInfo'),
});

export const CG_MACITYWAR_OCCUPYREWARD_GET = sent(1131, { cityId: int16 });
/**
 * Carries no city, so when two rewards are claimed in a row the answers look alike; the cityId is
 * only in the request.
 */
export const GC_MACITYWAR_OCCUPYREWARD_GET = received(1132, 'CityWarHandler');
export const CG_MACITYWAR_OCCUPYREWARD_QUERY = sent(1126);

export const CityWarOccupyRewardInfo = record({
  mapId: int16,
  name: text,
  icon: int16,
  time: int32,
  state: int8,
  reward: list('ItemInfo'),
});
export const GC_MACITYWAR_OCCUPYREWARD_QUERY = received(1127, 'CityWarHandler', {
  cityWarOccupyRewards: list('CityWarOccupyRewardInfo'),
});

export const CG_MACITYWAR_POS_ATTR_QUERY = sent(1144);
/**
 * Uses the same two element types as GC_COMBAT_POS_ATTR_QUERY, which has a third list, chaos, that
 * this message lacks.
 */
export const GC_MACITYWAR_POS_LIST = received(1160, 'CityWarHandler', {
  campCountBonuss: list('CampCountBonusInfo'),
  campAttrs: list('CampAttrInfo'),
});

export const GC_MACITYWAR_RANK_DOT = received(1238, 'CityWarHandler', { unused: int8 });
export const CG_MACITYWAR_RANK_GET = sent(1149);

export const CG_MACITYWAR_SPECIALTY_QUERY = sent(1128);

export const CityWarSpecialtyInfo = record({
  mapId: int16,
  name: text,
  icon: int16,
  reward: 'ItemInfo',
  unionName: text,
  groupId: int16,
});
export const GC_MACITYWAR_SPECIALTY_QUERY = received(1129, 'CityWarHandler', {
  cityWarSpecialtys: list('CityWarSpecialtyInfo'),
  unused: int16,
  unused2: int16,
});

export const CG_MACITYWAR_TEAM_QUERY = sent(1124);

/**
 * id is text while cityId is a number, so id has to be compared as a string.
 */
export const CityWarTeamInfo = record({
  id: text,
  type: int8,
  cityId: int16,
  heroList: list('HeroBriefInfo'),
  zdl: int32,
  status: int8,
});
export const CityWarMapInfo = record({ mapId: int16, name: text, icon: int16, status: int8, groupId: int8 });
export const GC_MACITYWAR_TEAM_QUERY = received(1125, 'CityWarHandler', {
  unused: int32,
  cityWarTeams: list('CityWarTeamInfo'),
  cityWarMaps: list('CityWarMapInfo'),
});

export const CG_MACITYWAR_UNION_DABIAO = sent(1138);
export const GC_MACITYWAR_UNION_DABIAO = received(1212, 'CityWarHandler', {
  unused: int32,
  cityWarDabiaos: list('CityWarDabiaoInfo'),
});
export const CG_MACITYWAR_UNION_RANK = sent(1148);
/**
 * Field for field the same as GC_MACITYWAR_HUMAN_RANK, so the data can't show which ranking it is;
 * only the message number (1210 against 1209) does.
 */
export const GC_MACITYWAR_UNION_RANK = received(1210, 'CityWarHandler', {
  cityWarRank: 'CityWarRankInfo',
  cityWarRanks: list('CityWarRankInfo'),
  cityWarRankRewards: list('CityWarRankRewardInfo'),
});
