// Daily and weekly dungeons.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_COPY_BUY_CHALLENGE_CNT = sent(119, { dungeonType: int32, count: int32 });
export const GC_COPY_BUY_CHALLENGE_CNT = received(671, 'CopyHandler', { value: int8, value2: int16, value3: int16 });
export const CG_COPY_BUY_CHALLENGE_QUERY = sent(120, { dungeonType: int32 });
export const GC_COPY_BUY_CHALLENGE_QUERY = received(672, 'CopyHandler', {
  value: int8,
  value2: int32,
  value3: int32,
  value4: int16,
  value5: int16,
});

export const CG_COPY_CHALLENGE_QUERY = sent(121, { value: int8 });

export const CopyChallengeInfo = record({
  id: int32,
  level: int8,
  lvNeed: int16,
  zhandouliNeed: float64,
  reward: list('ItemInfo'),
  saodang: int8,
  randomReward: list('ItemInfo'),
});
export const GC_COPY_CHALLENGE_QUERY = received(673, 'CopyHandler', {
  value: int8,
  value2: int32,
  value3: int16,
  value4: int16,
  copyChallenges: list('CopyChallengeInfo'),
  values: list(int8),
});
export const GC_COPY_CHALLENGE_RED = received(145, 'CopyHandler', { value: int8, value2: int8 });
export const CG_COPY_CHALLENGE_SAODANG = sent(378, { dungeonId: int32 });
export const GC_COPY_CHALLENGE_SAODANG = received(379, 'CopyHandler', { value: int8, value2: int32, value3: int16 });

export const CG_COPY_LIST_QUERY = sent(374);

export const CopyDoorInfo = record({
  id: int8,
  panelID: int16,
  roleSystemID: int32,
  titleID: int8,
  bg: int8,
  desc: text,
  lv: int16,
  openDay: int8,
  showReward: list('ItemInfo'),
  isRed: int8,
  startLefTime: int32,
  state: int8,
});
export const GC_COPY_LIST_QUERY = received(377, 'CopyHandler', { copyDoors: list('CopyDoorInfo') });

export const CG_THE_STARS_CHALLENGE = sent(449);
export const GC_THE_STARS_CHALLENGE = received(1001, 'TheStarsHandler', {
  role: 'RoleBaseInfo',
  role2: 'RoleBaseInfo',
  value: int8,
});
export const CG_THE_STARS_QUERY = sent(450);

export const TheStarsThroneInfo = record({ bodyID: text, name: text, id: int8, vestId: text, chenghaoIcon: int32 });
export const GC_THE_STARS_QUERY = received(1002, 'TheStarsHandler', { theStarsThrones: list('TheStarsThroneInfo') });
export const CG_THE_STARS_RECORD_QUERY = sent(452, { throneVestId: text });

export const TheStarsRecordInfo = record({
  atkData: 'RoleBaseInfo',
  defData: 'RoleBaseInfo',
  time: int32,
  videoUuid: text,
  result: int8,
});
export const GC_THE_STARS_RECORD_QUERY = received(1003, 'TheStarsHandler', {
  theStarsRecords: list('TheStarsRecordInfo'),
});
export const CG_THE_STARS_THRONE_QUERY = sent(453, { throneId: int32, throneVestId: text });
export const GC_THE_STARS_THRONE_QUERY = received(1004, 'TheStarsHandler', {
  text: text,
  value: int32,
  value2: int32,
  role: 'RoleBaseInfo',
  attrs: list('AttrInfo'),
  value3: int32,
  value4: int32,
  value5: int32,
});

export const GC_WEEKACT_POSUISWEEP = received(1084, 'WeekActHandler', { items: list('ItemInfo') });

export const CG_WEEKACT_POSUI_DIFF_CHOOSE = sent(601, { value: int8 });

export const WeekactPosuiDiffInfo = record({
  diff: int8,
  isActive: int8,
  icon: int32,
  name: text,
  reward: list('ItemInfo'),
});
export const GC_WEEKACT_POSUI_DIFF_CHOOSE = received(602, 'WeekActHandler', {
  weekactPosuiDiffs: list('WeekactPosuiDiffInfo'),
});
export const CG_WEEKACT_POSUI_QUERY = sent(544, { strongholdNumber0: int32 });
export const GC_WEEKACT_POSUI_QUERY = received(1085, 'WeekActHandler', {
  value: int8,
  value2: int8,
  value3: int8,
  value4: int32,
  value5: int32,
  value6: float64,
  value7: float64,
  heroHeads: list('HeroHeadInfo'),
  items: list('ItemInfo'),
  item: 'ItemInfo',
});
export const CG_WEEKACT_POSUI_REWARD_QUERY = sent(545, { tab: int32 });

export const WeekactPosuiRewardInfo = record({ lv: int32, reward: list('ItemInfo') });
export const GC_WEEKACT_POSUI_REWARD_QUERY = received(1086, 'WeekActHandler', {
  weekactPosuiRewards: list('WeekactPosuiRewardInfo'),
});
