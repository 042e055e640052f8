// The activity list, its groups and icons, and activities of one page each.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const AbsActScoreRewardInfo = record({
  id: int32,
  item: list('ItemInfo'),
  status: int8,
  needScore: int32,
  nowScore: int32,
});
export const GC_ABS_ACT_CAKE_QUERY = received(565, {
  unused: int32,
  rewards: list('AbsActScoreRewardInfo'),
  material: 'ItemInfo',
  unused2: 'ItemInfo',
  leftTime: int32,
  bg: int32,
});

export const CG_ABS_ACT_COMPOUND_CAKE = sent(9, {
  activityId: int32,
  count: int32, // 1 or 10
});

export const GC_ABS_ACT_CONSUME_TARGET_QUERY = received(1216, {
  activityId: int32,
  leftTime: int32,
  panelId: int32,
  ad: int32,
  nowCnt: int32,
  maxCnt: int32,
  targets: list('AbsActTargetInfo'),
});

export const CG_ABS_ACT_DETAIL_QUERY = sent(14, { activityId: int32 });

/** Claims or buys one entry of an activity. A plain claim sends 0 twice; the own shop sends its count third, exchanges send theirs last. */
export const CG_ABS_ACT_GET = sent(159, { activityId: int32, id: int32, count: int32, count2: int32 });
export const GC_ABS_ACT_GET = received(160, {
  items: list('ItemInfo'),
  activityId: int32,
  id: int32,
  unused: int32,
});

export const GC_ABS_ACT_HERO_GIFT_QUERY = received(586, {
  unused: int8,
  unused2: int32,
  unused3: int32,
  gift: 'PremiumGiftInfo',
});

export const AbsHeroUpgradeTaskInfo = record({
  id: int32,
  desc: text,
  status: int8,
  heroId: int32,
  star: int32,
  reward: list('ItemInfo'),
});
export const GC_ABS_ACT_HERO_UPGRADE_QUERY = received(324, {
  tasks: list('AbsHeroUpgradeTaskInfo'),
});

export const ItemExchangeInfo = record({
  item: 'ItemInfo',
  cnt: int32,
  needItem: 'ItemInfo',
  id: int32,
  zhekou: int32, // percent of the full price, 0 for none
});
export const GC_ABS_ACT_ITEM_EXCHANGE_QUERY = received(591, {
  exchanges: list('ItemExchangeInfo'),
  item: 'ItemInfo',
  panelId: int32,
  unused: int32,
  content: text,
  leftTime: int32,
});

export const CG_ABS_ACT_ITEM_GIVE_DO = sent(33, {
  activityId: int32,
  count: int32, // 1 or 10
});

export const GC_ABS_ACT_ITEM_GIVE_QUERY = received(35, {
  unused: int32,
  rewards: list('AbsActScoreRewardInfo'),
  unused2: int8,
  item: 'ItemInfo',
  prizes: list('ItemInfo'),
  leftTime: int32,
  records: list('AbsActRecordInfo'),
  bg: int32,
  bg2: int32,
});

export const MingJiangFightInfo = record({
  id: int32,
  zhandouli: int32,
  reward: list('ItemInfo'),
  desc: text,
  state: int8, // 0 closed, 1 can be challenged, 2 beaten
});
export const GC_ABS_ACT_MING_JIANG_FIGHT_QUERY = received(1269, {
  leftTime: int32,
  unused: int32,
  unused2: int32,
  fights: list('MingJiangFightInfo'),
});

export const QuanmingTargetInfo = record({
  id: int32,
  status: int8,
  desc: text,
  curCnt: int32,
  maxCnt: int32,
  items: list('ItemInfo'),
});
export const GC_ABS_ACT_QUANMING_TARGET_QUERY = received(1182, {
  ad: int32,
  leftTime: int32,
  targets: list('QuanmingTargetInfo'),
});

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
export const CG_ABS_ACT_QUERY = sent(37, { panelId: int32 });
export const GC_ABS_ACT_QUERY = received(111, { panelId: int32, activities: list('AbsActInfo') });

export const CG_ABS_ACT_REFRESH_EGG = sent(859, { activityId: int32 });

export const WeekRecTaskInfo = record({ id: int32, cur: int32, max: int32, reward: list('ItemInfo'), desc: text });
export const GC_ABS_ACT_WEEKREC_QUERY = received(609, {
  unused: int32,
  unused2: int32,
  tasks: list('WeekRecTaskInfo'),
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
export const GC_ABS_DABIAO_QUERY = received(1305, {
  tasks: list('AbsDabiaoInfo'),
  leftTime: int32,
  panelId: int16,
});

export const GC_YUNYING_DEL = received(72, { iconId: int16 });

export const YunyingTabInfo = record({
  id: int32,
  icon: int32,
  red: int8,
  panelID: int16,
  effect: int32,
  leftTime: int32,
  endTime: int32, // seconds left as well
  startTime: int32,
  param: int32,
  name: text,
  groupId: int32,
});
export const CG_YUNYING_GROUP_LIST = sent(82, { panelId: int32 });
export const GC_YUNYING_GROUP_LIST = received(149, {
  unused: int16,
  panelId: int16,
  tabs: list('YunyingTabInfo'),
});

export const GC_YUNYING_GROUP_UPDATE = received(360, { panelId: int16, tab: 'YunyingTabInfo' });

export const YunyingIconInfo = record({
  id: int16,
  icon: int32,
  red: int8,
  leftTime: int32, // 0 for no countdown
  sortID: int16, // the highest first
  panelID: int16,
  pos: int8, // 0 not shown, 1 left, 2 right, 3 lower left
  name: text,
});
export const GC_YUNYING_LIST = received(364, { icons: list('YunyingIconInfo') });

export const CG_YUNYING_OPEN_LV = sent(1664);
export const GC_YUNYING_OPEN_LV = received(1665, { unused: int16, unused2: int16 });

export const CG_YUNYING_UPDATE = sent(318, { iconId: int16 });
export const GC_YUNYING_UPDATE = received(365, { icon: 'YunyingIconInfo' });
