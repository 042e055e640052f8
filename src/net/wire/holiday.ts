// Holiday making.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Send the `index` of a `HolidayGiftTaskInfo` as `giftIndex`, not its `id`; the record holds both.
 * Tasks are claimed by `id` instead.
 */
export const CG_HOLIDAY_GET_GIFT = sent(355, { activityId: int32, giftIndex: int32 });
export const CG_HOLIDAY_GET_TASK = sent(356, { activityId: int32, taskId: int32 });

/**
 * `kind` is a choice and not an amount: 2 makes ten, so passing 10 would be wrong.
 */
export const CG_HOLIDAY_MAKE = sent(357, {
  activityId: int32,
  kind: int32, // 1 make one, 2 make ten
});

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
/**
 * `makeText` and `makeTenText` correspond to kinds 1 and 2 of `CG_HOLIDAY_MAKE`. `costs` is a
 * list, so do not count on a single price.
 */
export const GC_HOLIDAY_QUERY = received(358, {
  activityId: int32,
  leftTime: int32,
  count: int32,
  tasks: list('HolidayTaskInfo'),
  gifts: list('HolidayGiftTaskInfo'),
  costs: list('ItemInfo'),
  panelId: int16,
  theme: int32,
  makeText: text,
  makeTenText: text,
  countText: text,
  strokeColor: text,
  offset: int32,
});

/**
 * Divide `weight` by 100 to get percent: 250 is 2.5 percent and 10000 is certainty.
 */
export const HolidayRewardInfo = record({
  id: int32,
  weight: int32, // chance in hundredths of a percent
  item: 'ItemInfo',
});
export const CG_HOLIDAY_REWARD_QUERY = sent(359, { activityId: int32 });
/**
 * The activity is not repeated, so with several activities the caller must remember which one it
 * asked about.
 */
export const GC_HOLIDAY_REWARD_QUERY = received(362, { rewards: list('HolidayRewardInfo') });

/**
 * Progress is `cur` of `max` here, but `have` of `need` in `HolidayTaskInfo`, so shared code has
 * to map the names.
 */
export const MonthactDrunkTaskInfo = record({
  id: int32,
  desc: text,
  cur: int32,
  max: int32,
  reward: list('ItemInfo'),
  state: int8,
});
export const GC_MONTHACT_DRUNK_QUERY = received(913, {
  leftTime: int32,
  tasks: list('MonthactDrunkTaskInfo'),
});
