// The city war: map, fights, teams, tasks, rankings and treasury.
import { int8, int16, int32, list, received, record, sent, text, written } from './schema';

/**
 * Messages of the city war carry one of two prefixes, MACITYWAR and MCITYWAR. Search for both when
 * tracing a feature, since the map, the tasks and the teams are spread over them.
 */
export const CG_MACITYWAR_BAOKU_DRAW = sent(1114);
export const GC_MACITYWAR_BAOKU_DRAW = received(1156, { unused: int32, items: list('ItemInfo') });

/**
 * num stands beside the reward, so how many there are of an entry is read apart from the amounts
 * inside its items.
 */
export const CityWarTreasuryInfo = record({ id: int8, num: int32, reward: list('ItemInfo') });
export const CG_MACITYWAR_BAOKU_QUERY = sent(1115);
export const GC_MACITYWAR_BAOKU_QUERY = received(1157, {
  treasuries: list('CityWarTreasuryInfo'),
  item: 'ItemInfo',
  item2: 'ItemInfo',
});

/**
 * count is an int8, so a single request can buy at most 127; an input field has to stop there.
 */
export const CG_MACITYWAR_CONSUME_BUY = sent(1116, { itemId: int32, count: int8 });

export const CG_MACITYWAR_CONSUME_INFO = sent(1117);
export const GC_MACITYWAR_CONSUME_INFO = received(1158, {
  unused: int32,
  unused2: int32,
  unused3: int32,
  item: 'ItemInfo',
});

/**
 * svrName is a number here but a text in CityWarRankInfo, so code that shows a server name can't
 * treat the two alike. groupId is an int8, while the id of CityWarGroupInfo is an int16.
 */
export const CityWarHelpInfo = record({
  mapId: int16,
  cityName: text,
  lv: int32,
  warType: int32,
  unionName: written,
  svrName: int32,
  unionIcon: int32,
  waitCnt: int16,
  npcCnt: int16,
  groupId: int8,
});
export const CG_MACITYWAR_HELP_QUERY = sent(1145);
export const GC_MACITYWAR_HELP_QUERY = received(1147, { helps: list('CityWarHelpInfo') });

/**
 * A hero is tied to the bag by bagIndex and to a city by mapId. cnt is read against maxCnt, so 2
 * of 5 leaves 3.
 */
export const CityWarHeroInfo = record({
  bagIndex: int16,
  mapId: int16,
  status: int8,
  maxCnt: int8,
  cnt: int8,
  cost: int8,
});
export const GC_MACITYWAR_HERO_LIST = received(1120, {
  heros: list('CityWarHeroInfo'),
  unused: int8,
  unused2: int8,
});

export const CG_MACITYWAR_HERO_REVIVE_OPER = sent(1118);
/**
 * The reply has no fields, so its arrival is all it tells. Changed hero data has to come from
 * another message such as GC_MACITYWAR_HERO_LIST.
 */
export const GC_MACITYWAR_HERO_REVIVE_OPER = received(1213);

/**
 * Personal and union goals share this record. cnt is an int16, which limits a goal to 32767, and
 * status belongs to each goal and not to the whole list.
 */
export const CityWarDabiaoInfo = record({ id: int16, cnt: int16, items: list('ItemInfo'), status: int8 });
export const CG_MACITYWAR_HUMAN_DABIAO = sent(1103);
export const GC_MACITYWAR_HUMAN_DABIAO = received(1211, {
  unused: int32,
  rewards: list('CityWarDabiaoInfo'),
});

export const CG_MACITYWAR_HUMAN_DABIAO_GET = sent(1215);

/**
 * Personal and union rankings share this record, for the rows and for ownRank alike. The player or
 * union names are declared as written, while uuid and svrName are plain text.
 */
export const CityWarRankInfo = record({
  id: int16,
  icon: int32,
  groupId: int16,
  uuid: text,
  name: written,
  unionName: written,
  cnt: int32,
  rank: int32,
  svrName: text,
});
/**
 * The ranks a reward covers come as a list in range instead of two named fields, so check its
 * length before reading both ends. Its values are int16, while rank in CityWarRankInfo is an
 * int32.
 */
export const CityWarRankRewardInfo = record({ id: int16, range: list(int16), items: list('ItemInfo') });
export const CG_MACITYWAR_HUMAN_RANK = sent(1146);
export const GC_MACITYWAR_HUMAN_RANK = received(1209, {
  ownRank: 'CityWarRankInfo',
  ranks: list('CityWarRankInfo'),
  rewards: list('CityWarRankRewardInfo'),
});

export const CG_MACITYWAR_ITEM_INFO = sent(1119);
export const GC_MACITYWAR_ITEM_INFO = received(1159, {
  unused: int8,
  item: 'ItemInfo',
  unused2: int16,
});

/**
 * op shares one message between several actions on a city, so a call must set it along with
 * cityId; there is no default.
 */
export const CG_MACITYWAR_JIHUO = sent(1136, { cityId: int16, op: int8 });

export const CG_MACITYWAR_MAP_ATK_QUERY = sent(341);
/**
 * An empty answer, like GC_MACITYWAR_MAP_DEF_QUERY: it can only signal that the query was
 * received, and the lineup to edit must be known already.
 */
export const GC_MACITYWAR_MAP_ATK_QUERY = received(1101);
/**
 * The lineup goes out as one text and not as a list, so the sender has to build that text first.
 * Attack also names a petId, which the defence request does not have.
 */
export const CG_MACITYWAR_MAP_ATK_SUMBIT = sent(902, { cityId: int16, lineup: text, teamIndex: int16, petId: int8 });
export const CG_MACITYWAR_MAP_DEF_QUERY = sent(1097);
export const GC_MACITYWAR_MAP_DEF_QUERY = received(1102);
/**
 * Same as the attack request but without petId. Shared code for both must leave that field out
 * here.
 */
export const CG_MACITYWAR_MAP_DEF_SUMBIT = sent(1098, { cityId: int16, lineup: text, teamIndex: int16 });
export const CG_MACITYWAR_MAP_ENTER_QUERY = sent(1151);
export const GC_MACITYWAR_MAP_ENTER_QUERY = received(1152, { unused: int8 });

/**
 * Asks for a single city by cityId. The two item lists of the reply have the same type, so only
 * their names tell them apart.
 */
export const CG_MACITYWAR_MAP_NODE_QUERY = sent(1105, { cityId: int16 });
export const GC_MACITYWAR_MAP_NODE_QUERY = received(1106, {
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

/**
 * One record serves three messages: the list in GC_MACITYWAR_NPC_ATTACK_CITY_MSG, the single city
 * in GC_MCITYWAR_CHANGE_STATUS and the map in GC_MCITYWAR_MAP_COMMON. Owner, defender and attacker
 * each have a group id of their own, and mapConnect holds the ids of linked cities as int32 though
 * id itself is an int16.
 */
export const CityWarCityInfo = record({
  id: int16,
  icon: int32,
  name: text,
  cityLv: int16,
  status: int8,
  srcGroupId: int16,
  defGroupId: int16,
  defUnionName: written,
  defUnionUuid: text,
  atkGroupId: int16,
  atkUnionName: written,
  atkUnionUuid: text,
  atkTime: int32,
  atkNum: int32,
  defNum: int32,
  mapConnect: list(int32),
  pos: list(int16),
  item: list('ItemInfo'),
});
export const GC_MACITYWAR_NPC_ATTACK_CITY_MSG = received(1139, { cities: list('CityWarCityInfo') });

export const CG_MACITYWAR_OCCUPYGIVEUP = sent(1153);

/**
 * icon is an int8 here, an int16 in CityWarOccupyRewardInfo and an int32 in CityWarCityInfo. A
 * value copied from this record fits the others, but not the other way round.
 */
export const CityWarOccupyInfo = record({ mapId: int16, lv: int8, icon: int8, occupyTime: int32, name: text });
export const CG_MACITYWAR_OCCUPYGIVEUP_QUERY = sent(1133);
export const GC_MACITYWAR_OCCUPYGIVEUP_QUERY = received(1134, {
  occupied: list('CityWarOccupyInfo'),
});

/**
 * cityId corresponds to mapId in CityWarOccupyRewardInfo, both int16. The answer is empty, so the
 * new state of the reward is not in it.
 */
export const CG_MACITYWAR_OCCUPYREWARD_GET = sent(1131, { cityId: int16 });
export const GC_MACITYWAR_OCCUPYREWARD_GET = received(1132);

/**
 * state belongs to one city, so rewards are claimed one by one through
 * CG_MACITYWAR_OCCUPYREWARD_GET instead of all together.
 */
export const CityWarOccupyRewardInfo = record({
  mapId: int16,
  name: text,
  icon: int16,
  time: int32,
  state: int8,
  reward: list('ItemInfo'),
});
export const CG_MACITYWAR_OCCUPYREWARD_QUERY = sent(1126);
export const GC_MACITYWAR_OCCUPYREWARD_QUERY = received(1127, {
  rewards: list('CityWarOccupyRewardInfo'),
});

export const CG_MACITYWAR_POS_ATTR_QUERY = sent(1144);

export const GC_MACITYWAR_POS_LIST = received(1160, {
  basic: list('CampCountBonusInfo'),
  camps: list('CampAttrInfo'),
});

export const GC_MACITYWAR_RANK_DOT = received(1238, { unused: int8 });
export const CG_MACITYWAR_RANK_GET = sent(1149);

/**
 * reward is a single item here, unlike the lists in the other reward records, so code that loops
 * over rewards can't take it as it is.
 */
export const CityWarSpecialtyInfo = record({
  mapId: int16,
  name: text,
  icon: int16,
  reward: 'ItemInfo',
  unionName: written,
  groupId: int16,
});
export const CG_MACITYWAR_SPECIALTY_QUERY = sent(1128);
export const GC_MACITYWAR_SPECIALTY_QUERY = received(1129, {
  specialties: list('CityWarSpecialtyInfo'),
  unused: int16,
  unused2: int16,
});

/**
 * id is a text, while teamId in CG_MCITYWAR_TEAM_DETAIL_QUERY is an int32; the two can't be
 * exchanged without a conversion. cityId tells where the team stands.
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
export const CG_MACITYWAR_TEAM_QUERY = sent(1124);
/**
 * Teams and maps come together so that cityId of a team can be matched with mapId of a map to find
 * its name and icon.
 */
export const GC_MACITYWAR_TEAM_QUERY = received(1125, {
  unused: int32,
  teams: list('CityWarTeamInfo'),
  maps: list('CityWarMapInfo'),
});

export const CG_MACITYWAR_UNION_DABIAO = sent(1138);
export const GC_MACITYWAR_UNION_DABIAO = received(1212, {
  unused: int32,
  rewards: list('CityWarDabiaoInfo'),
});

export const CG_MACITYWAR_UNION_RANK = sent(1148);
export const GC_MACITYWAR_UNION_RANK = received(1210, {
  ownRank: 'CityWarRankInfo',
  ranks: list('CityWarRankInfo'),
  rewards: list('CityWarRankRewardInfo'),
});

/**
 * The player's name appears beside the full RoleBaseInfo, so a row can show it without reading the
 * nested record. Note the spelling rolebase here; other records write roleBase.
 */
export const CityWarDefenderInfo = record({
  index: int32,
  playerName: written,
  zhanli: int32,
  rolebase: 'RoleBaseInfo',
  status: int8,
});
export const CG_MCITYWAR_CF_INFO_QUERY = sent(1154);
/**
 * Two lists of the same type arrive in one message. Keep them apart when storing, because the
 * entries themselves do not say which list they came from.
 */
export const GC_MCITYWAR_CF_INFO_QUERY = received(1161, {
  defenders: list('CityWarDefenderInfo'),
  defenders2: list('CityWarDefenderInfo'),
  unused: int32,
  unused2: int32,
  unused3: int32,
});

/**
 * Carries one whole city, so a stored map can replace the entry with the same id and leave the
 * others alone.
 */
export const GC_MCITYWAR_CHANGE_STATUS = received(1016, { city: 'CityWarCityInfo' });

/**
 * hpPerc is a percentage and thisHp an amount, so a bar can be drawn from hpPerc alone: 50 fills
 * half. curPilao is read the same way against maxPilao, but there the share must be calculated: 30
 * of 120 is a quarter. pos and endPos give the two places a movement runs between.
 */
export const CityWarFighterInfo = record({
  index: int32,
  body: int32,
  name: written,
  pos: int8,
  endPos: int8,
  status: int8,
  debuff: int8,
  hpPerc: int8, // percent
  thisHp: int32,
  result: int8,
  line: int8,
  flag: int8,
  curPilao: int16,
  maxPilao: int16,
});
/**
 * The fighters come as two lists of the same record, so the list, not the entry, separates them.
 * Merging both without marking the entries would lose that.
 */
export const GC_MCITYWAR_CITY_FIGHT_INFO = received(1140, {
  unused: int16,
  unused2: int16,
  fighters: list('CityWarFighterInfo'),
  fighters2: list('CityWarFighterInfo'),
});

export const GC_MCITYWAR_CITY_REFRESH_INFO = received(1162, {
  unused: int32,
  unused2: int32,
  unused3: int32,
  unused4: int32,
  unused5: int32,
  unused6: int32,
  unused7: int8,
  unused8: int32,
  unused9: text,
  unused10: int16,
  unused11: int32,
  unused12: text,
  unused13: int16,
  unused14: int16,
  unused15: text,
  unused16: text,
  unused17: int16,
});

export const CG_MCITYWAR_DECLARE = sent(1121);
export const GC_MCITYWAR_DOT = received(1230, { unused: int8 });

export const CG_MCITYWAR_ENTER_ICON_QUERY = sent(1198);
export const GC_MCITYWAR_ENTER_ICON_QUERY = received(1107, {
  unused: int32,
  unused2: int8,
  items: list('ItemInfo'),
});

export const GC_MCITYWAR_FIGHT_END_INFO = received(1141, {
  unused: int8,
  unused2: int8,
  unused3: text,
  unused4: list(int16),
  unused5: list(int16),
});

export const GC_MCITYWAR_GUARD_DOT = received(291, { unused: int8 });

export const CG_MCITYWAR_GUARD_QUERY = sent(1276);
export const GC_MCITYWAR_GUARD_QUERY = received(1278, {
  unused: int16,
  unused2: int16,
  unused3: text,
  unused4: int32,
  unused5: int32,
  unused6: int32,
  unused7: int32,
  unused8: int32,
  unused9: int8,
  unused10: int16,
  unused11: int32,
});

export const CG_MCITYWAR_GUARD_REWARD_QUERY = sent(1279);
export const GC_MCITYWAR_GUARD_REWARD_QUERY = received(1280, { items: list('ItemInfo') });
/**
 * type is the only argument, so it alone picks what is raised; the amount is not sent by the
 * client.
 */
export const CG_MCITYWAR_GUARD_UP = sent(1277, { type: int8 });
export const CG_MCITYWAR_MAIN_ADD = sent(1199);
export const CG_MCITYWAR_MAIN_QUERY = sent(1099);
export const GC_MCITYWAR_MAIN_QUERY = received(1150, { unused: text });

/**
 * self is a flag beside the union and player names, so own marks can be told apart without
 * comparing names.
 */
export const CityWarMarkInfo = record({ id: int16, self: int8, icon: int32, unionName: written, name: written });
export const CityWarGroupInfo = record({ id: int16, name: text });
/**
 * The map is sent as three lists to be joined: a city's srcGroupId, defGroupId and atkGroupId are
 * int16 like the id in groups, which supplies the name. Build the group lookup before drawing the
 * cities, or their names will be missing.
 */
export const GC_MCITYWAR_MAP_COMMON = received(1163, {
  cities: list('CityWarCityInfo'),
  marks: list('CityWarMarkInfo'),
  groups: list('CityWarGroupInfo'),
  unused: int8,
});

export const CG_MCITYWAR_MAP_OUT = sent(1155);

export const CG_MCITYWAR_MAP_QUERY = sent(1100);
export const GC_MCITYWAR_MAP_QUERY = received(1104, {
  unused: int32,
  unused2: list(int16),
  unused3: int8,
  unused4: int8,
});

/**
 * place picks one position and is an int8. The request has no uuid, so it honours whoever holds
 * that position.
 */
export const CG_MCITYWAR_MOBAI = sent(1214, { place: int8 });

export const CityWarBubbleInfo = record({ content: text, oppor: int8 });
/**
 * Texts come ready for display, each with its oppor value. The list can be empty, so check before
 * picking one at random.
 */
export const GC_MCITYWAR_RANDOM_BUBBLES = received(1142, { bubbles: list('CityWarBubbleInfo') });

export const CG_MCITYWAR_RETREAT = sent(1130);
export const CG_MCITYWAR_RETREAT_CITY = sent(1233);
export const CG_MCITYWAR_SET_HERO_LIST = sent(1272);
/**
 * A bare notice without data: it can prompt the client to act, but the list itself must be fetched
 * or sent separately.
 */
export const GC_MCITYWAR_SET_HERO_LIST_NOTIFY = received(1273);
export const GC_MCITYWAR_TASK_DOT = received(292, { unused: int8 });
/**
 * Needs both type and taskId, and type has to be the one that was used in CG_MCITYWAR_TASK_QUERY
 * for the list the task came from.
 */
export const CG_MCITYWAR_TASK_GET = sent(1289, { type: int8, taskId: int32 });
export const GC_MCITYWAR_TASK_GET = received(1291, { unused: int8, unused2: int32 });

/**
 * curCnt against maxCnt shows the progress: 7 of 10 leaves 3. Whether the reward can be claimed is
 * a matter of status, so don't derive it from the counts alone.
 */
export const CityWarTaskInfo = record({
  id: int32,
  desc: text,
  curCnt: int32,
  maxCnt: int32,
  status: int8,
  items: list('ItemInfo'),
});
export const CG_MCITYWAR_TASK_QUERY = sent(1290, { type: int8 });
export const GC_MCITYWAR_TASK_QUERY = received(1292, {
  unused: int8,
  tasks: list('CityWarTaskInfo'),
});

/**
 * The team is found by city and team number together. The answer gives its owner as a RoleBaseInfo
 * and its heroes as short records, enough for a list but without the full hero data.
 */
export const CG_MCITYWAR_TEAM_DETAIL_QUERY = sent(1137, { cityId: int16, teamId: int32 });
export const GC_MCITYWAR_TEAM_DETAIL_QUERY = received(1143, {
  role: 'RoleBaseInfo',
  unused: text,
  unused2: int32,
  heros: list('HeroBriefInfo'),
  unused3: int32,
  unused4: int8,
  unused5: text,
});

export const GC_MCITYWAR_UNION_JIHUO = received(1030, { unused: int32, unused2: list(int16) });

export const GC_MCITYWAR_UNION_OCCUPY = received(1208, {
  unused: int32,
  unused2: int32,
  unused3: int32,
});
