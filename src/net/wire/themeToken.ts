// Theme tokens.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Declares the messages for theme tokens: buying progress, claiming tiered rewards and completing
 * tasks. The reward and task replies name their activity with `activityId`, carry start and end
 * timestamps, and hold one dot entry a tab. Claims send that activity back together with the
 * reward or task id.
 */
export const CG_THEMETOKEN_BUY_PROCESS_DO = sent(1761);

export const CG_THEMETOKEN_BUY_PROCESS_QUERY = sent(1762);
export const GC_THEMETOKEN_BUY_PROCESS_QUERY = received(1825, {
  unused: int32,
  unused2: int32,
  unused3: int32,
  unused4: int16,
  item: 'ItemInfo',
  unused5: int32,
});

export const GC_THEMETOKEN_JHS_BUY = received(1826, { items: list('ItemInfo') });

export const GC_THEMETOKEN_JHS_QUERY = received(1827, {
  activityId: int32,
  items: list('ItemInfo'),
  unused: list('ItemInfo'),
  buyItem: 'BuyItemInfo',
  unused2: int32,
});

export const CG_THEMETOKEN_QUERY = sent(1763, { activityId: int32, type: int8 });
export const CG_THEMETOKEN_REWARD_GET = sent(1764, { activityId: int32, rewardId: int32 });

/**
 * Status 2 is not final: the free part is gone but the locked part is not yet taken. Only 3 means
 * both lists have been received, so a check such as `status > 1` would mark the tier finished too
 * early.
 */
export const ThemeTokenRewardInfo = record({
  id: int32,
  rewardFree: list('ItemInfo'),
  rewardLock: list('ItemInfo'),
  status: int8, // 0 not reached, 1 to be claimed, 2 free part taken, 3 all taken
  needProcess: int32,
});
export const GC_THEMETOKEN_REWARD_QUERY = received(1828, {
  activityId: int32,
  unused: int32,
  desc: text,
  item: 'ItemInfo',
  startTime: int32, // timestamp
  endTime: int32, // timestamp
  rewards: list('ThemeTokenRewardInfo'),
  buyJHS: int8,
  dots: list(int8), // one a tab
});

export const CG_THEMETOKEN_TASK_GET = sent(1765, { activityId: int32, type: int8, taskId: int32 });
/**
 * Has no named result, so the updated count and status of a task must be read from
 * GC_THEMETOKEN_TASK_QUERY.
 */
export const GC_THEMETOKEN_TASK_GET = received(1829, {
  unused: int32,
  unused2: int8,
  unused3: int32,
});

export const ThemeTokenTaskInfo = record({
  id: int32,
  desc: text,
  curCnt: int32,
  maxCnt: int32,
  panelID: int32,
  status: int8,
  reward: list('ItemInfo'),
});
export const GC_THEMETOKEN_TASK_QUERY = received(1830, {
  activityId: int32,
  type: int8,
  startTime: int32, // timestamp
  endTime: int32, // timestamp
  tasks: list('ThemeTokenTaskInfo'),
  dots: list(int8), // one a tab
});
