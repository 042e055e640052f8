// The god of wealth.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_ABS_ACT_CAISHEN_ADD = sent(13, { value: int32, value2: int32 });
export const CG_ABS_ACT_CAISHEN_ADD_QUERY = sent(43, { activityId: int32 });
export const GC_ABS_ACT_CAISHEN_ADD_QUERY = received(45, 'ActivityHandler', { items: list('ItemInfo') });
export const GC_ABS_ACT_CAISHEN_QUERY = received(46, 'ActivityHandler', {
  value: int32,
  value2: int8,
  value3: int32,
  items: list('ItemInfo'),
});
export const CG_ABS_ACT_CAISHEN_TASK_DH = sent(48, { activityId: int32, groupId: int32, exchangeId: int32 });
export const GC_ABS_ACT_CAISHEN_TASK_DH = received(50, 'ActivityHandler', { value: int8, value2: int16 });
export const CG_ABS_ACT_CAISHEN_TASK_LIST = sent(49, { activityId: int32 });

export const CaishenTaskInfo = record({
  taskID: int16,
  desc: text,
  needCnt: int32,
  nowCnt: int32,
  state: int8,
  rewards: list('ItemInfo'),
  panelID: int16,
});
export const GC_ABS_ACT_CAISHEN_TASK_LIST = received(51, 'ActivityHandler', { caishenTasks: list('CaishenTaskInfo') });

export const CaishenExchangeInfo = record({ dhID: int16, index: int8, item: 'ItemInfo', state: int8, need: int16 });
export const CaishenTaskGroupInfo = record({ groupID: int8, groupBg: int32, items: list('CaishenExchangeInfo') });
export const GC_ABS_ACT_CAISHEN_TASK_QUERY = received(52, 'ActivityHandler', {
  value: int8,
  item: 'ItemInfo',
  value2: int32,
  caishenTaskGroups: list('CaishenTaskGroupInfo'),
});
export const GC_ABS_ACT_CAISHEN_TASK_UPDATE = received(53, 'ActivityHandler', { value: int32 });
export const CG_ABS_ACT_CAISHEN_VIEW = sent(44, { value: int32 });

export const CaishenDayRewardInfo = record({ day: int16, items: list('ItemInfo'), addItem: list('ItemInfo') });
export const GC_ABS_ACT_CAISHEN_VIEW = received(47, 'ActivityHandler', {
  caishenDayRewards: list('CaishenDayRewardInfo'),
});
