// Seven-day gifts, sign-in and seven-day targets.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Has no day number, so its place in `days` is what ties it to a day; sorting or filtering the
 * list would lose that.
 */
export const LoginSignDayInfo = record({
  item: 'ItemInfo',
  state: int8, // 0 later, 1 can be signed, 2 signed
});
/**
 * `leftTime` counts from arrival: 5400 means that the next day begins in an hour and a half.
 */
export const GC_LOGIN_SIGN_QUERY = received(895, {
  activityId: int32,
  days: list('LoginSignDayInfo'),
  leftTime: int32, // seconds until the next day
  today: int8,
  unused: int8,
  recommendIndex: int8,
  bg: int32,
  buttonState: int8,
});

/**
 * Both parts are lists, so either can be left empty when only heroes or only items are to be
 * shown.
 */
export const ShowIconInfo = record({ hero: list('HeroBriefInfo'), item: list('ItemInfo') });
/**
 * `id` starts at 1 while array positions start at 0, so day 3 is at position 2 of a full list.
 * Searching by `id` avoids the shift.
 */
export const SevenDayGiftInfo = record({
  id: int16, // day, from 1
  giftVipExp: int32,
  item: list('ItemInfo'),
  buyMsg: 'BuyItemInfo',
  status: int8, // 1 bought
  title: int32,
  desc: text,
  showIcon: 'ShowIconInfo',
});
/**
 * Uses the same gift record as `GC_SEVENDAYGIFT_QUERY` but has no `body`, so the two messages
 * can't share one layout.
 */
export const GC_MERGE_SEVENDAYGIFT_QUERY = received(578, {
  today: int8,
  gifts: list('SevenDayGiftInfo'),
});

export const GC_MERGE_SEVENDAY_LOGIN_GIFT = received(589, { day: int8 });

/**
 * `day` is part of the record, so the answers that bring only a `day` can find the entry they
 * concern.
 */
export const SevenDayLoginInfo = record({
  day: int8,
  state: int8,
  desc: text,
  title: int32,
  item: list('ItemInfo'),
  showIcon: 'ShowIconInfo',
});
export const GC_MERGE_SEVENDAY_LOGIN_QUERY = received(593, { days: list('SevenDayLoginInfo') });

/**
 * Returns nothing but the day. The items to show have to come from the list received before.
 */
export const GC_PRESENT_SEVENDAY_LOGIN_GIFT = received(264, { day: int8 });
export const GC_PRESENT_SEVENDAY_LOGIN_QUERY = received(319, { days: list('SevenDayLoginInfo') });

/**
 * Carries both an `id` and a `day`; the id is an int32 and needn't equal the day.
 */
export const QYLoginDayInfo = record({ id: int32, day: int8, desc: text, items: list('ItemInfo'), state: int8 });
export const GC_QYLOGIN_QUERY = received(1331, {
  unused: int16,
  days: list('QYLoginDayInfo'),
  leftTime: int32,
});

export const CG_SEVENDAYGIFT_QUERY = sent(310, { activityId: int32, type: int32 });
/**
 * Neither `activityId` nor `type` comes back, so the caller has to know which request this
 * answers.
 */
export const GC_SEVENDAYGIFT_QUERY = received(395, {
  today: int8,
  gifts: list('SevenDayGiftInfo'),
  body: text,
});

/**
 * Brings one complete gift. The entry with the same `id` can be replaced, and the other days stay
 * as they are.
 */
export const GC_SEVENDAYGIFT_UPDATE = received(303, { gift: 'SevenDayGiftInfo' });

export const CG_SEVENDAYTARGET_AIM_GET = sent(221, { activityId: int32, aimId: int32 });
/**
 * Only the target comes back, without its activity or new state.
 */
export const GC_SEVENDAYTARGET_AIM_GET = received(330, { aimId: int32 });

/**
 * Progress is sent as two numbers, so 3 and 5 can be shown as 3/5; whether the reward can be
 * claimed is in `state`.
 */
export const SevenDayTargetAimInfo = record({
  id: int32,
  desc: text,
  items: list('ItemInfo'),
  state: int8,
  panelID: int32,
  nowValue: int32,
  maxValue: int32,
});
/**
 * Priced by `oldPrice` and `newPrice` and bought by its `id`, whereas the record below carries a
 * `BuyItemInfo` for a purchase with money.
 */
export const SevenDayTargetLibaoInfo = record({
  id: int32,
  desc: text,
  items: list('ItemInfo'),
  oldPrice: int32,
  newPrice: int32,
  needVipLv: int8,
  state: int8, // 2 bought
  needItem: 'ItemInfo',
  maxCnt: int16,
  curCnt: int16,
});
/**
 * `itemJBs` runs parallel to `items`: the marks 0 and 2 leave the first item plain and label the
 * second as double. Reordering one list means reordering the other.
 */
export const SevenDayTargetBuyInfo = record({
  id: int32,
  desc: text,
  items: list('ItemInfo'),
  itemJBs: list(int8), // corner mark of each item: 1 great value, 2 double
  state: int8, // 2 bought
  maxCnt: int16,
  curCnt: int16,
  giftVipExp: int32,
  buyMsg: 'BuyItemInfo',
});
/**
 * `tagName` holds a number in the form of a text, so "7" selects the seventh name and isn't itself
 * meant for display.
 */
export const SevenDayTargetTagInfo = record({
  tag: int8,
  tagName: text, // number of the name, 1 to 17
  state: int8, // 1 something to claim, 2 all done
  aims: list('SevenDayTargetAimInfo'),
  libaos: list('SevenDayTargetLibaoInfo'),
  buys: list('SevenDayTargetBuyInfo'), // unused
});
export const SevenDayTargetDayInfo = record({ day: int8, tags: list('SevenDayTargetTagInfo') });
export const CG_SEVENDAYTARGET_DAY_QUERY = sent(322, { activityId: int32, day: int8 });
/**
 * The same day record is also part of `GC_SEVENDAYTARGET_QUERY`, so one routine can fill the tabs
 * from either message.
 */
export const GC_SEVENDAYTARGET_DAY_QUERY = received(363, { day: 'SevenDayTargetDayInfo' });

export const CG_SEVENDAYTARGET_JIFEN_GET = sent(323, { activityId: int32, rewardId: int32 });
/**
 * `rewardId` is the `id` of a `SevenDayTargetRewardInfo`, not a number of points.
 */
export const GC_SEVENDAYTARGET_JIFEN_GET = received(386, { rewardId: int32 });

export const CG_SEVENDAYTARGET_LIBAO_BUY = sent(39, { activityId: int32, giftId: int32 });
export const GC_SEVENDAYTARGET_LIBAO_BUY = received(128, { giftId: int32 });

/**
 * `needJifen` is the threshold for the `jifen` of the query below: 120 points reach a reward at
 * 100 but not one at 150.
 */
export const SevenDayTargetRewardInfo = record({ id: int32, items: list('ItemInfo'), state: int8, needJifen: int32 });
/**
 * Only one day comes in full; the others are present just as their entry in `dots` until they are
 * asked for.
 */
export const GC_SEVENDAYTARGET_QUERY = received(642, {
  leftTime: int32,
  rewards: list('SevenDayTargetRewardInfo'),
  jifen: int32,
  today: int8,
  day: 'SevenDayTargetDayInfo', // the tabs of the day shown
  dots: list(int8), // one a day
  items: list('ItemInfo'),
});

/**
 * Two unused int32 values, 8 bytes in all, come ahead of `giftId`.
 */
export const GC_WORKGIFT_GET = received(24, { unused: int32, unused2: int32, giftId: int32 });

/**
 * JavaScript's `getDay` gives 0 for Sunday where `day` has 7, so the two need converting before
 * they are compared; Monday to Saturday agree.
 */
export const WorkGiftInfo = record({
  id: int32,
  day: int8, // 1 Monday to 7 Sunday
  items: list('ItemInfo'),
  state: int8,
});
export const GC_WORKGIFT_QUERY = received(963, {
  panelId: int32,
  bg: int32,
  gifts: list('WorkGiftInfo'),
});
