// The city war: map, marches and fights.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_MCITYWAR_CF_INFO_QUERY = sent(1154);

export const CityWarDefenderInfo = record({
  index: int32,
  playerName: text,
  zhanli: int32,
  rolebase: 'RoleBaseInfo',
  status: int8,
});
export const GC_MCITYWAR_CF_INFO_QUERY = received(1161, 'CityWarHandler', {
  cityWarDefenders: list('CityWarDefenderInfo'),
  cityWarDefenders2: list('CityWarDefenderInfo'),
  unused: int32,
  unused2: int32,
  unused3: int32,
});

export const GC_MCITYWAR_CHANGE_STATUS = received(1016, 'CityWarHandler', { cityWarCity: 'CityWarCityInfo' });

export const CityWarFighterInfo = record({
  index: int32,
  body: int32,
  name: text,
  pos: int8,
  endPos: int8,
  status: int8,
  debuff: int8,
  hpPerc: int8,
  thisHp: int32,
  result: int8,
  line: int8,
  flag: int8,
  curPilao: int16,
  maxPilao: int16,
});
export const GC_MCITYWAR_CITY_FIGHT_INFO = received(1140, 'CityWarHandler', {
  unused: int16,
  unused2: int16,
  cityWarFighters: list('CityWarFighterInfo'),
  cityWarFighters2: list('CityWarFighterInfo'),
});
export const GC_MCITYWAR_CITY_REFRESH_INFO = received(1162, 'CityWarHandler', {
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

export const GC_MCITYWAR_DOT = received(1230, 'CityWarHandler', { unused: int8 });

export const CG_MCITYWAR_ENTER_ICON_QUERY = sent(1198);
export const GC_MCITYWAR_ENTER_ICON_QUERY = received(1107, 'CityWarHandler', {
  unused: int32,
  unused2: int8,
  items: list('ItemInfo'),
});

export const GC_MCITYWAR_FIGHT_END_INFO = received(1141, 'CityWarHandler', {
  unused: int8,
  unused2: int8,
  unused3: text,
  unused4: list(int16),
  unused5: list(int16),
});

export const GC_MCITYWAR_GUARD_DOT = received(291, 'CityWarHandler', { unused: int8 });
export const CG_MCITYWAR_GUARD_QUERY = sent(1276);
export const GC_MCITYWAR_GUARD_QUERY = received(1278, 'CityWarHandler', {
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
export const GC_MCITYWAR_GUARD_REWARD_QUERY = received(1280, 'CityWarHandler', { items: list('ItemInfo') });
export const CG_MCITYWAR_GUARD_UP = sent(1277, { type: int8 });

export const CG_MCITYWAR_MAIN_ADD = sent(1199);
export const CG_MCITYWAR_MAIN_QUERY = sent(1099);
export const GC_MCITYWAR_MAIN_QUERY = received(1150, 'CityWarHandler', { unused: text });

export const CityWarMarkInfo = record({ id: int16, self: int8, icon: int32, unionName: text, name: text });
export const CityWarGroupInfo = record({ id: int16, name: text });
export const GC_MCITYWAR_MAP_COMMON = received(1163, 'CityWarHandler', {
  cityWarCitys: list('CityWarCityInfo'),
  cityWarMarks: list('CityWarMarkInfo'),
  cityWarGroups: list('CityWarGroupInfo'),
  unused: int8,
});
export const CG_MCITYWAR_MAP_OUT = sent(1155);
export const CG_MCITYWAR_MAP_QUERY = sent(1100);
export const GC_MCITYWAR_MAP_QUERY = received(1104, 'CityWarHandler', {
  unused: int32,
  unused2: list(int16),
  unused3: int8,
  unused4: int8,
});

export const CG_MCITYWAR_MOBAI = sent(1214, { place: int8 });

export const CityWarBubbleInfo = record({ content: text, oppor: int8 });
export const GC_MCITYWAR_RANDOM_BUBBLES = received(1142, 'CityWarHandler', {
  cityWarBubbles: list('CityWarBubbleInfo'),
});

export const CG_MCITYWAR_RETREAT = sent(1130);
export const CG_MCITYWAR_RETREAT_CITY = sent(1233);

export const CG_MCITYWAR_SET_HERO_LIST = sent(1272);
export const GC_MCITYWAR_SET_HERO_LIST_NOTIFY = received(1273, 'CityWarHandler');

export const GC_MCITYWAR_TASK_DOT = received(292, 'CityWarHandler', { unused: int8 });
export const CG_MCITYWAR_TASK_GET = sent(1289, { type: int8, taskId: int32 });
export const GC_MCITYWAR_TASK_GET = received(1291, 'CityWarHandler', { unused: int8, unused2: int32 });
export const CG_MCITYWAR_TASK_QUERY = sent(1290, { type: int8 });

export const CityWarTaskInfo = record({
  id: int32,
  desc: text,
  curCnt: int32,
  maxCnt: int32,
  status: int8,
  items: list('ItemInfo'),
});
export const GC_MCITYWAR_TASK_QUERY = received(1292, 'CityWarHandler', {
  unused: int8,
  cityWarTasks: list('CityWarTaskInfo'),
});

export const CG_MCITYWAR_TEAM_DETAIL_QUERY = sent(1137, { cityId: int16, teamId: int32 });
export const GC_MCITYWAR_TEAM_DETAIL_QUERY = received(1143, 'CityWarHandler', {
  role: 'RoleBaseInfo',
  unused: text,
  unused2: int32,
  heros: list('HeroBriefInfo'),
  unused3: int32,
  unused4: int8,
  unused5: text,
});

export const GC_MCITYWAR_UNION_JIHUO = received(1030, 'CityWarHandler', { unused: int32, unused2: list(int16) });
export const GC_MCITYWAR_UNION_OCCUPY = received(1208, 'CityWarHandler', {
  unused: int32,
  unused2: int32,
  unused3: int32,
});
