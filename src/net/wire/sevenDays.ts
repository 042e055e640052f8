// Seven-day gifts, sign-in and seven-day targets.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const LoginSignDayInfo = record({ item: 'ItemInfo', state: int8 });
export const GC_LOGIN_SIGN_QUERY = received(895, 'ActivityHandler', {
  value: int32,
  loginSignDays: list('LoginSignDayInfo'),
  value2: int32,
  value3: int8,
  value4: int8,
  value5: int8,
  value6: int32,
  value7: int8,
});

export const ShowIconInfo = record({ hero: list('HeroBriefInfo'), item: list('ItemInfo') });
export const SevenDayGiftInfo = record({
  id: int16,
  giftVipExp: int32,
  item: list('ItemInfo'),
  buyMsg: 'BuyItemInfo',
  status: int8,
  title: int32,
  desc: text,
  showIcon: 'ShowIconInfo',
});
export const GC_MERGE_SEVENDAYGIFT_QUERY = received(578, 'ActivityHandler', {
  value: int8,
  sevenDayGifts: list('SevenDayGiftInfo'),
});

export const GC_MERGE_SEVENDAY_LOGIN_GIFT = received(589, 'ActivityHandler', { value: int8 });

export const SevenDayLoginInfo = record({
  day: int8,
  state: int8,
  desc: text,
  title: int32,
  item: list('ItemInfo'),
  showIcon: 'ShowIconInfo',
});
export const GC_MERGE_SEVENDAY_LOGIN_QUERY = received(593, 'ActivityHandler', {
  sevenDayLogins: list('SevenDayLoginInfo'),
});

export const GC_PRESENT_SEVENDAY_LOGIN_GIFT = received(264, 'ActivityHandler', { value: int8 });
export const GC_PRESENT_SEVENDAY_LOGIN_QUERY = received(319, 'ActivityHandler', {
  sevenDayLogins: list('SevenDayLoginInfo'),
});

export const QYLoginDayInfo = record({ id: int32, day: int8, desc: text, items: list('ItemInfo'), state: int8 });
export const GC_QYLOGIN_QUERY = received(1331, 'ActivityHandler', {
  value: int16,
  qYLoginDays: list('QYLoginDayInfo'),
  value2: int32,
});

export const CG_SEVENDAYGIFT_QUERY = sent(310, { activityId: int32, tabGiftType: int32 });
export const GC_SEVENDAYGIFT_QUERY = received(395, 'ActivityHandler', {
  value: int8,
  sevenDayGifts: list('SevenDayGiftInfo'),
  text: text,
});

export const GC_SEVENDAYGIFT_UPDATE = received(303, 'ActivityHandler', { sevenDayGift: 'SevenDayGiftInfo' });

export const CG_SEVENDAYTARGET_AIM_GET = sent(221, { activityId: int32, targetId: int32 });
export const GC_SEVENDAYTARGET_AIM_GET = received(330, 'ActivityHandler', { value: int32 });

export const CG_SEVENDAYTARGET_DAY_QUERY = sent(322, { value: int32, value2: int8 });

export const SevenDayTargetAimInfo = record({
  id: int32,
  desc: text,
  items: list('ItemInfo'),
  state: int8,
  panelID: int32,
  nowValue: int32,
  maxValue: int32,
});
export const SevenDayTargetLibaoInfo = record({
  id: int32,
  desc: text,
  items: list('ItemInfo'),
  oldPrice: int32,
  newPrice: int32,
  needVipLv: int8,
  state: int8,
  needItem: 'ItemInfo',
  maxCnt: int16,
  curCnt: int16,
});
export const SevenDayTargetBuyInfo = record({
  id: int32,
  desc: text,
  items: list('ItemInfo'),
  itemJBs: list(int8),
  state: int8,
  maxCnt: int16,
  curCnt: int16,
  giftVipExp: int32,
  buyMsg: 'BuyItemInfo',
});
export const SevenDayTargetTagInfo = record({
  tag: int8,
  tagName: text,
  state: int8,
  aims: list('SevenDayTargetAimInfo'),
  libaos: list('SevenDayTargetLibaoInfo'),
  buys: list('SevenDayTargetBuyInfo'),
});
export const SevenDayTargetDayInfo = record({ day: int8, tags: list('SevenDayTargetTagInfo') });
export const GC_SEVENDAYTARGET_DAY_QUERY = received(363, 'ActivityHandler', {
  sevenDayTargetDay: 'SevenDayTargetDayInfo',
});

export const CG_SEVENDAYTARGET_JIFEN_GET = sent(323, { value: int32, value2: int32 });
export const GC_SEVENDAYTARGET_JIFEN_GET = received(386, 'ActivityHandler', { value: int32 });

export const CG_SEVENDAYTARGET_LIBAO_BUY = sent(39, { activityId: int32, giftId: int32 });
export const GC_SEVENDAYTARGET_LIBAO_BUY = received(128, 'ActivityHandler', { value: int32 });

export const SevenDayTargetRewardInfo = record({ id: int32, items: list('ItemInfo'), state: int8, needJifen: int32 });
export const GC_SEVENDAYTARGET_QUERY = received(642, 'ActivityHandler', {
  value: int32,
  sevenDayTargetRewards: list('SevenDayTargetRewardInfo'),
  value2: int32,
  value3: int8,
  sevenDayTargetDay: 'SevenDayTargetDayInfo',
  values: list(int8),
  items: list('ItemInfo'),
});

export const GC_WORKGIFT_GET = received(24, 'ActivityHandler', { value: int32, value2: int32, value3: int32 });

export const WorkGiftInfo = record({ id: int32, day: int8, items: list('ItemInfo'), state: int8 });
export const GC_WORKGIFT_QUERY = received(963, 'ActivityHandler', {
  value: int32,
  value2: int32,
  workGifts: list('WorkGiftInfo'),
});
