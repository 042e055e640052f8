// The bounty task board.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const BarTaskInfo = record({
  taskID: int16,
  isLock: int8,
  name: text,
  star: int8,
  leftTime: int32,
  needTime: int32,
  item: 'ItemInfo',
  zuanshiNeed: int16,
  heroIndex: list(int32),
});
export const GC_BARTASK_ADD = received(618, 'BarTaskHandler', { value: int8, barTask: 'BarTaskInfo' });
export const CG_BARTASK_ADD_TASK_CNT = sent(59);

export const GC_BARTASK_DEL = received(619, 'BarTaskHandler', { value: int8, value2: int16 });

export const CG_BARTASK_DELE_TASK = sent(60);

export const CG_BARTASK_FINISH_TASK = sent(61, { taskId: int32 });
export const GC_BARTASK_FINISH_TASK = received(620, 'BarTaskHandler', { item: 'ItemInfo' });

export const CG_BARTASK_GET_DO = sent(62, { value: int32, values: list(int32), values2: list(int32) });
export const CG_BARTASK_GET_QUERY = sent(63, { taskId: int32 });
export const GC_BARTASK_GET_QUERY = received(621, 'BarTaskHandler', {
  value: int8,
  value2: int8,
  values: list(int8),
  values2: list(int8),
});

export const CG_BARTASK_LOCK_TASK = sent(64);
export const GC_BARTASK_LOCK_TASK = received(622, 'BarTaskHandler', { value: int8, value2: int16 });

export const CG_BARTASK_POWER_QUERY = sent(566);

export const BarTaskPowerInfo = record({ isActive: int8, desc: text, panelID: int32 });
export const GC_BARTASK_POWER_QUERY = received(567, 'BarTaskHandler', { barTaskPowers: list('BarTaskPowerInfo') });

export const CG_BARTASK_QUERY = sent(65);
export const GC_BARTASK_QUERY_BASE = received(623, 'BarTaskHandler', {
  value: int32,
  item: 'ItemInfo',
  value2: int16,
  value3: int32,
  value4: int32,
  value5: int32,
  value6: int8,
  value7: int8,
  value8: int8,
});
export const GC_BARTASK_QUERY_LIST = received(624, 'BarTaskHandler', { barTasks: list('BarTaskInfo') });

export const CG_BARTASK_QUICK_FINISH = sent(66, { taskId: int32 });

export const CG_BARTASK_REFRESH = sent(67);

export const GC_BARTASK_UPDATE = received(625, 'BarTaskHandler', {
  value: int8,
  barTask: 'BarTaskInfo',
  value2: int32,
});
