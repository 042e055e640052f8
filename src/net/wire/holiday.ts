// Holiday making.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_HOLIDAY_GET_GIFT = sent(355, { activityId: int32, giftIndex: int32 });
export const CG_HOLIDAY_GET_TASK = sent(356, { activityId: int32, taskId: int32 });

export const CG_HOLIDAY_MAKE = sent(357, { activityId: int32, value: int32 });

export const HolidayTaskInfo = record({
  id: int32,
  desc: text,
  have: int32,
  need: int32,
  state: int8,
  item: list('ItemInfo'),
});
export const HolidayGiftTaskInfo = record({
  id: int32,
  index: int8,
  reward: list('ItemInfo'),
  need: int32,
  state: int8,
});
export const GC_HOLIDAY_QUERY = received(358, 'ActivityHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  holidayTasks: list('HolidayTaskInfo'),
  holidayGiftTasks: list('HolidayGiftTaskInfo'),
  items: list('ItemInfo'),
  value4: int16,
  value5: int32,
  text: text,
  text2: text,
  text3: text,
  text4: text,
  value6: int32,
});

export const CG_HOLIDAY_REWARD_QUERY = sent(359, { activityId: int32 });

export const HolidayRewardInfo = record({ id: int32, weight: int32, item: 'ItemInfo' });
export const GC_HOLIDAY_REWARD_QUERY = received(362, 'ActivityHandler', { holidayRewards: list('HolidayRewardInfo') });

export const MonthactDrunkTaskInfo = record({
  id: int32,
  desc: text,
  cur: int32,
  max: int32,
  reward: list('ItemInfo'),
  state: int8,
});
export const GC_MONTHACT_DRUNK_QUERY = received(913, 'ActivityHandler', {
  value: int32,
  monthactDrunkTasks: list('MonthactDrunkTaskInfo'),
});
