// Daily, weekly and main tasks, achievements and online rewards.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Declares the messages for achievements, daily and weekly tasks, main tasks and online rewards.
 * Each area has its own records, and progress is sent as a current count beside a maximum. State
 * codes differ between areas, so a check written for one can't be reused for another.
 */
export const CG_CHENGJIU_GET = sent(104, { groupId: int32 });

/**
 * `canGet` has three values, so a plain truth test would also accept 2, a finished group; compare
 * with 1 before offering a claim.
 */
export const ChengjiuInfo = record({
  groupID: int32,
  desc: text,
  curCnt: int32,
  maxCnt: int32,
  canGet: int8, // 0 not reached, 1 to be claimed, 2 group done
  order: int16,
  items: list('ItemInfo'),
  link: int16, // panel that helps, 0 for none
});
export const GC_CHENGJIU_QUERY = received(660, { groups: list('ChengjiuInfo') });

/**
 * Carries one group, while GC_CHENGJIU_QUERY carries a list; replace the entry with the same
 * `groupID` instead of the whole list.
 */
export const GC_CHENGJIU_UPDATE = received(661, { group: 'ChengjiuInfo' });

export const CG_DAILYTASK_GET_HUOYUEBOX = sent(855, {
  kind: int32, // 1 daily, 2 weekly
  boxId: int32,
});
export const GC_DAILYTASK_GET_HUOYUEBOX = received(856, { kind: int8, boxId: int16 });

export const CG_DAILYTASK_GET_REWARD = sent(126, { kind: int32, taskId: int32 });

export const DailyTaskInfo = record({
  sortID: int16,
  taskID: int32,
  desc: text,
  finishCnt: int16,
  maxCnt: int16,
  itemData: list('ItemInfo'),
  isGet: int8,
  jump: int32, // panel that helps
});
export const DailyTaskBoxInfo = record({
  boxID: int32,
  needHuoYue: int32, // activity points
  isGet: int8,
  items: list('ItemInfo'),
});
export const CG_DAILYTASK_QUERY = sent(127, { kind: int32 }); // 1 daily, 2 weekly
/**
 * Boxes depend on `huoyue`, not on a single task: with 60 points, a box needing 40 is within reach
 * and one needing 80 is not. `isGet` on the box is separate from that comparison.
 */
export const GC_DAILYTASK_QUERY = received(675, {
  kind: int8,
  leftTime: int32,
  tasks: list('DailyTaskInfo'),
  boxes: list('DailyTaskBoxInfo'),
  huoyue: int16,
});

export const CG_MAINTASK_GET = sent(165);
export const GC_MAINTASK_ICON = received(306, { isOpen: int8, isRed: int8 });

export const MainTaskInfo = record({
  taskId: int32,
  desc: text,
  nowCnt: int32,
  maxCnt: int32,
  state: int8,
  panelID: int32,
  item: 'ItemInfo',
});
export const MainTaskChapterInfo = record({
  rewards: list('ItemInfo'),
  finishCnt: int8,
  maxCnt: int8,
  tasks: list('MainTaskInfo'),
});
export const CG_MAINTASK_QUERY = sent(169);
export const GC_MAINTASK_QUERY = received(307, { chapter: 'MainTaskChapterInfo' });

export const CG_MAINTASK_SUB_GET = sent(304, { taskId: int32 });
export const GC_MAINTASK_SUB_GET = received(308, { unused: int32 });

export const CG_ONLINE_GET_REWARD = sent(384, { rewardId: int32 });
export const GC_ONLINE_GET_REWARD = received(942, { isAllGet: int8 });

/**
 * Here 0 means taken and 2 means waiting, almost the reverse of `canGet` in ChengjiuInfo. A test
 * for nonzero would offer rewards whose time has not come.
 */
export const OnlineRewardInfo = record({
  item: 'ItemInfo',
  status: int8, // 0 taken, 1 to be claimed, 2 waiting
  ID: int8,
});
export const GC_ONLINE_REWARD_DATA = received(943, {
  id: int8,
  item: 'ItemInfo',
  rewards: list('OnlineRewardInfo'),
  leftTime: int32,
  isAllGet: int8,
});

export const CG_ONLINE_REWARD_QUERY = sent(385);
