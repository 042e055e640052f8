// The bounty task board.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * leftTime and needTime together give the progress: needTime 3600 with leftTime 900 means 2700
 * seconds have passed, or three quarters. isLock decides whether the entry outlives a refresh of
 * the board.
 */
export const BarTaskInfo = record({
  taskID: int16,
  isLock: int8, // accepted: a refresh keeps it
  name: text,
  star: int8,
  leftTime: int32, // seconds until it is done
  needTime: int32, // seconds
  item: 'ItemInfo',
  zuanshiNeed: int16, // diamonds that finish it at once
  heroIndex: list(int32),
});
/**
 * reason decides how the task joins the board: 2 adds an entry, while 5 puts it in the place of
 * one that a refresh took away.
 */
export const GC_BARTASK_ADD = received(618, {
  reason: int8, // 2 new, 5 replaces a refreshed task
  task: 'BarTaskInfo',
});

export const CG_BARTASK_ADD_TASK_CNT = sent(59);
export const GC_BARTASK_DEL = received(619, { reason: int8, taskId: int16 });
export const CG_BARTASK_DELE_TASK = sent(60);

/**
 * Requests send taskId as an int32, but BarTaskInfo declares taskID as an int16, so an id taken
 * from the board fits without loss.
 */
export const CG_BARTASK_FINISH_TASK = sent(61, { taskId: int32 });
export const GC_BARTASK_FINISH_TASK = received(620, { item: 'ItemInfo' });

/**
 * heroIndexes and heroIds describe the same chosen heroes entry by entry, so both need the same
 * length and order.
 */
export const CG_BARTASK_GET_DO = sent(62, { taskId: int32, heroIndexes: list(int32), heroIds: list(int32) });

export const CG_BARTASK_GET_QUERY = sent(63, { taskId: int32 });
export const GC_BARTASK_GET_QUERY = received(621, {
  star: int8,
  starCnt: int8,
  camps: list(int8),
  jobs: list(int8),
});

export const CG_BARTASK_LOCK_TASK = sent(64);
export const GC_BARTASK_LOCK_TASK = received(622, { isLock: int8, taskId: int16 });

export const BarTaskPowerInfo = record({ isActive: int8, desc: text, panelID: int32 });
export const CG_BARTASK_POWER_QUERY = sent(566);
/** First the refresh privilege, then the master privilege. */
export const GC_BARTASK_POWER_QUERY = received(567, { powers: list('BarTaskPowerInfo') });

export const CG_BARTASK_QUERY = sent(65);

/**
 * The state of the board comes in two messages: costs, points and privileges here, the tasks
 * themselves in GC_BARTASK_QUERY_LIST. A view needs both before it is complete.
 */
export const GC_BARTASK_QUERY_BASE = received(623, {
  leftTime: int32, // seconds until the free refresh
  refreshItem: 'ItemInfo',
  refreshCost: int16,
  needPoints: int32,
  nowPoints: int32,
  maxPoints: int32,
  freeCnt: int8,
  hasRefreshPower: int8,
  hasMasterPower: int8,
});

export const GC_BARTASK_QUERY_LIST = received(624, { tasks: list('BarTaskInfo') });
export const CG_BARTASK_QUICK_FINISH = sent(66, { taskId: int32 });
export const CG_BARTASK_REFRESH = sent(67);

/**
 * nowPoints comes along with the changed task, so the total from GC_BARTASK_QUERY_BASE can be
 * brought up to date without another query.
 */
export const GC_BARTASK_UPDATE = received(625, {
  unused: int8,
  task: 'BarTaskInfo',
  nowPoints: int32,
});
