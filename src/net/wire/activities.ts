// The activity list, its groups and icons, and activities of one page each.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const AbsActScoreRewardInfo = record({
  id: int32,
  item: list('ItemInfo'),
  status: int8,
  needScore: int32,
  nowScore: int32,
});
export const GC_ABS_ACT_CAKE_QUERY = received(565, 'ActivityHandler', {
  value: int32,
  absActScoreRewards: list('AbsActScoreRewardInfo'),
  item: 'ItemInfo',
  item2: 'ItemInfo',
  value2: int32,
  value3: int32,
});
export const CG_ABS_ACT_COMPOUND_CAKE = sent(9, { activityId: int32, value: int32 });
export const GC_ABS_ACT_CONSUME_TARGET_QUERY = received(1216, 'ActivityHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int32,
  value5: int32,
  value6: int32,
  absActTargets: list('AbsActTargetInfo'),
});
export const CG_ABS_ACT_DETAIL_QUERY = sent(14, { value: int32 });
export const CG_ABS_ACT_GET = sent(159, { value: int32, value2: int32, value3: int32, value4: int32 });
export const GC_ABS_ACT_GET = received(160, 'ActivityHandler', {
  items: list('ItemInfo'),
  value: int32,
  value2: int32,
  value3: int32,
});
export const GC_ABS_ACT_HERO_GIFT_QUERY = received(586, 'ActivityHandler', {
  value: int8,
  value2: int32,
  value3: int32,
  premiumGift: 'PremiumGiftInfo',
});

export const AbsHeroUpgradeTaskInfo = record({
  id: int32,
  desc: text,
  status: int8,
  heroId: int32,
  star: int32,
  reward: list('ItemInfo'),
});
export const GC_ABS_ACT_HERO_UPGRADE_QUERY = received(324, 'ActivityHandler', {
  absHeroUpgradeTasks: list('AbsHeroUpgradeTaskInfo'),
});

export const ItemExchangeInfo = record({
  item: 'ItemInfo',
  cnt: int32,
  needItem: 'ItemInfo',
  id: int32,
  zhekou: int32,
});
export const GC_ABS_ACT_ITEM_EXCHANGE_QUERY = received(591, 'ActivityHandler', {
  itemExchanges: list('ItemExchangeInfo'),
  item: 'ItemInfo',
  value: int32,
  value2: int32,
  text: text,
  value3: int32,
});
export const CG_ABS_ACT_ITEM_GIVE_DO = sent(33, { activityId: int32, value: int32 });
export const GC_ABS_ACT_ITEM_GIVE_QUERY = received(35, 'ActivityHandler', {
  value: int32,
  absActScoreRewards: list('AbsActScoreRewardInfo'),
  value2: int8,
  item: 'ItemInfo',
  items: list('ItemInfo'),
  value3: int32,
  absActRecords: list('AbsActRecordInfo'),
  value4: int32,
  value5: int32,
});

export const MingJiangFightInfo = record({
  id: int32,
  zhandouli: int32,
  reward: list('ItemInfo'),
  desc: text,
  state: int8,
});
export const GC_ABS_ACT_MING_JIANG_FIGHT_QUERY = received(1269, 'ActivityHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  mingJiangFights: list('MingJiangFightInfo'),
});

export const QuanmingTargetInfo = record({
  id: int32,
  status: int8,
  desc: text,
  curCnt: int32,
  maxCnt: int32,
  items: list('ItemInfo'),
});
export const GC_ABS_ACT_QUANMING_TARGET_QUERY = received(1182, 'ActivityHandler', {
  value: int32,
  value2: int32,
  quanmingTargets: list('QuanmingTargetInfo'),
});
export const CG_ABS_ACT_QUERY = sent(37, { value: int32 });

export const AbsActInfo = record({
  id: int32,
  actType: int16,
  actLeftTime: int32,
  actName: text,
  order: int16,
  absType: int8,
  panelID: int16,
  ad: int32,
  effect: int32,
  isRed: int8,
});
export const GC_ABS_ACT_QUERY = received(111, 'ActivityHandler', { value: int32, absActs: list('AbsActInfo') });
export const CG_ABS_ACT_REFRESH_EGG = sent(859, { value: int32 });

export const WeekRecTaskInfo = record({ id: int32, cur: int32, max: int32, reward: list('ItemInfo'), desc: text });
export const GC_ABS_ACT_WEEKREC_QUERY = received(609, 'ActivityHandler', {
  unused: int32,
  unused2: int32,
  weekRecTasks: list('WeekRecTaskInfo'),
});

export const AbsDabiaoInfo = record({
  id: int32,
  nowValue: int32,
  maxValue: int32,
  desc: text,
  panelID: int16,
  mainPanelID: int16,
  state: int8,
  items: list('ItemInfo'),
});
export const GC_ABS_DABIAO_QUERY = received(1305, 'ActivityHandler', {
  absDabiaos: list('AbsDabiaoInfo'),
  value: int32,
  value2: int16,
});

export const GC_YUNYING_DEL = received(72, 'YunyingHandler', { value: int16 });

export const CG_YUNYING_GROUP_LIST = sent(82, { panelIdActivity: int32 });

export const YunyingTabInfo = record({
  id: int32,
  icon: int32,
  red: int8,
  panelID: int16,
  effect: int32,
  leftTime: int32,
  endTime: int32,
  startTime: int32,
  param: int32,
  name: text,
  groupId: int32,
});
export const GC_YUNYING_GROUP_LIST = received(149, 'YunyingHandler', {
  value: int16,
  value2: int16,
  yunyingTabs: list('YunyingTabInfo'),
});
export const GC_YUNYING_GROUP_UPDATE = received(360, 'YunyingHandler', { value: int16, yunyingTab: 'YunyingTabInfo' });

export const YunyingIconInfo = record({
  id: int16,
  icon: int32,
  red: int8,
  leftTime: int32,
  sortID: int16,
  panelID: int16,
  pos: int8,
  name: text,
});
export const GC_YUNYING_LIST = received(364, 'YunyingHandler', { yunyingIcons: list('YunyingIconInfo') });

export const CG_YUNYING_OPEN_LV = sent(1664);
export const GC_YUNYING_OPEN_LV = received(1665, 'YunyingHandler', { unused: int16, unused2: int16 });

export const CG_YUNYING_UPDATE = sent(318, { value: int16 });
export const GC_YUNYING_UPDATE = received(365, 'YunyingHandler', { yunyingIcon: 'YunyingIconInfo' });
