// The god of wealth.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Requests in this group name their activity by activityId, but none of the replies repeats it.
 * The receiver has to know which activity it asked about.
 */
export const CG_ABS_ACT_CAISHEN_ADD = sent(13, { activityId: int32, itemId: int32 });
export const CG_ABS_ACT_CAISHEN_ADD_QUERY = sent(43, { activityId: int32 });
export const GC_ABS_ACT_CAISHEN_ADD_QUERY = received(45, { items: list('ItemInfo') });

export const GC_ABS_ACT_CAISHEN_QUERY = received(46, {
  leftTime: int32,
  bg: int8,
  unused: int32,
  addItem: list('ItemInfo'),
});

/**
 * The reply returns the pair in narrower types, int8 and int16, matching groupID and dhID. Both
 * are needed to find the entry: first the group, then the exchange within it.
 */
export const CG_ABS_ACT_CAISHEN_TASK_DH = sent(48, { activityId: int32, groupId: int32, exchangeId: int32 });
export const GC_ABS_ACT_CAISHEN_TASK_DH = received(50, { groupId: int8, exchangeId: int16 });

export const CaishenTaskInfo = record({
  taskID: int16,
  desc: text,
  needCnt: int32,
  nowCnt: int32,
  state: int8, // 1 done
  rewards: list('ItemInfo'),
  panelID: int16,
});
export const CG_ABS_ACT_CAISHEN_TASK_LIST = sent(49, { activityId: int32 });
export const GC_ABS_ACT_CAISHEN_TASK_LIST = received(51, { tasks: list('CaishenTaskInfo') });

/**
 * need is measured against the player's stock of the exchange item: with need 30 and a stock of
 * 25, 5 are short.
 */
export const CaishenExchangeInfo = record({
  dhID: int16,
  index: int8,
  item: 'ItemInfo',
  state: int8, // 1 done
  need: int16,
});
export const CaishenTaskGroupInfo = record({ groupID: int8, groupBg: int32, items: list('CaishenExchangeInfo') });
export const GC_ABS_ACT_CAISHEN_TASK_QUERY = received(52, {
  bg: int8,
  item: 'ItemInfo',
  leftTime: int32,
  groups: list('CaishenTaskGroupInfo'),
});

/**
 * Only the stock is sent again, not the groups, so whether each exchange can be afforded has to be
 * worked out anew from need.
 */
export const GC_ABS_ACT_CAISHEN_TASK_UPDATE = received(53, { cnt: int32 }); // of the exchange item
/**
 * items and addItem stay apart for each day, so a view can show the additional rewards separately.
 */
export const CaishenDayRewardInfo = record({ day: int16, items: list('ItemInfo'), addItem: list('ItemInfo') });
export const CG_ABS_ACT_CAISHEN_VIEW = sent(44, { activityId: int32 });
export const GC_ABS_ACT_CAISHEN_VIEW = received(47, { days: list('CaishenDayRewardInfo') });
