// Draws and lucky games of activities.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const DrawTreasureRecordInfo = record({ record: text });
export const CG_ABS_ACT_DRAWTREASURE_DESC_QUERY = sent(16);
export const GC_ABS_ACT_DRAWTREASURE_DESC_QUERY = received(572, {
  records: list('DrawTreasureRecordInfo'),
});

export const CG_ABS_ACT_DRAWTREASURE_DRAW = sent(17, { activityId: int32, count: int32 });
export const GC_ABS_ACT_DRAWTREASURE_DRAW = received(573, {
  panelId: int32,
  items: list('ItemInfo'),
  slots: list(int32), // from 1, one for each draw
  unused: list(int32),
});

export const CG_ABS_ACT_DRAWTREASURE_DRAW_INFO = sent(10, { activityId: int32 });
export const CG_ABS_ACT_DRAWTREASURE_EQUIP_CHANGE = sent(18, { itemId: int32, job: int32 });
export const GC_ABS_ACT_DRAWTREASURE_EQUIP_CHANGE = received(574, { item: 'ItemInfo' });

export const CG_ABS_ACT_DRAWTREASURE_EQUIP_QUERY = sent(19, { pos: int32, job: int32 });
export const GC_ABS_ACT_DRAWTREASURE_EQUIP_QUERY = received(575, {
  item: 'ItemInfo',
  costs: list('ItemInfo'),
});

export const CG_ABS_ACT_DRAWTREASURE_PREVIEW = sent(26, { activityId: int32 });
export const GC_ABS_ACT_DRAWTREASURE_PREVIEW = received(27, {
  panelId: int32,
  items: list('ItemInfo'),
});

export const DrawTreasureSlotInfo = record({ id: int32, index: int32, isRare: int8, item: 'ItemInfo' });
export const DrawTreasureOptionInfo = record({ cnt: int32, need: int32 });
export const GC_ABS_ACT_DRAWTREASURE_QUERY = received(576, {
  panelId: int32,
  leftTime: int32,
  costItem: 'ItemInfo',
  slots: list('DrawTreasureSlotInfo'),
  records: list('DrawTreasureRecordInfo'),
  options: list('DrawTreasureOptionInfo'),
});

export const EggInfo = record({
  item: list('ItemInfo'),
  flag: int8, // 1 smashed
  id: int32,
});
export const EggBoxInfo = record({
  item: list('ItemInfo'),
  flag: int8, // 0 not reached, 1 to be claimed, 2 taken
  maxCnt: int16,
  id: int32,
});
export const HappyEggInfo = record({
  eggInfo: list('EggInfo'),
  freeCnt: int8,
  freeCntMax: int8, // 0 for none
  leftTime: int32, // seconds until the free one
  smashCnt: int32,
  boxInfo: list('EggBoxInfo'),
  record: list('AbsActRecordInfo'),
  refresh: int16,
  smashCost: 'ItemInfo',
  id: int32,
  tips: int16,
});
export const GC_ABS_ACT_EGG_QUERY = received(862, {
  unused: int32,
  artId: int32,
  info: 'HappyEggInfo',
});

export const GC_ABS_ACT_HEROXUNFANG_QUERY = received(317, {
  unused: int32,
  unused2: int32,
  unused3: int32,
  items: list('ItemInfo'),
  dynamic: 'HeroDynamicInfo',
  hero: 'HeroBriefInfo',
  records: list('AbsActRecordInfo'),
  unused4: int16,
  items2: list('ItemInfo'),
  unused5: list(int16),
  item: 'ItemInfo',
});

export const GC_ABS_ACT_SHENGONG_FANPAI = received(5, {
  panelId: int32,
  slot: int32,
  item: 'ItemInfo',
  isBig: int8,
  leftCnt: int32,
});

export const CG_ABS_ACT_SHENGONG_GONEXT = sent(3, { activityId: int32 });

export const ShengongSlotInfo = record({ index: int32, item: 'ItemInfo' });
export const GC_ABS_ACT_SHENGONG_QUERY = received(6, {
  panelId: int32,
  leftTime: int32,
  curLv: int8,
  maxLv: int8,
  itemFanpai: 'ItemInfo',
  itemBig: list('ItemInfo'), // the chosen big prize, or nothing
  items: list('ShengongSlotInfo'),
  bigIndex: int32, // 0 until the big prize is found
});

export const ShengongBigRewardItemInfo = record({ needLv: int8, item: 'ItemInfo' });
export const ShengongBigRewardInfo = record({ desc: text, items: list('ShengongBigRewardItemInfo') });
export const CG_ABS_ACT_SHENGONG_QUERY_REWARD_BIG = sent(22, { activityId: int32 });
export const GC_ABS_ACT_SHENGONG_QUERY_REWARD_BIG = received(25, {
  panelId: int32,
  nowLv: int8,
  groups: list('ShengongBigRewardInfo'),
});

export const CG_ABS_ACT_SHENGONG_REWARD_PREVIEW = sent(8, { activityId: int32 });
export const GC_ABS_ACT_SHENGONG_REWARD_PREVIEW = received(11, {
  panelId: int32,
  items: list('ItemInfo'),
});

export const CG_ABS_ACT_SHENGONG_SET_REWARD_BIG = sent(4, { activityId: int32, itemId: int32 });
export const GC_ABS_ACT_SHENGONG_SET_REWARD_BIG = received(7, { panelId: int32, item: 'ItemInfo' });

/** An `eggId` of 0 with `isAll` smashes every egg. */
export const CG_ABS_ACT_SMASH_EGG = sent(860, { activityId: int32, eggId: int32, isAll: int32 });
export const GC_ABS_ACT_SMASH_EGG = received(868, { unused: int8 });

export const CG_ABS_ACT_ZCJB_DO = sent(594, { activityId: int32 });
export const GC_ABS_ACT_ZCJB_DO = received(596, { panelId: int32, unused: int32, amount: int32 });

export const GC_ABS_ACT_ZCJB_QUERY = received(595, {
  panelId: int32,
  leftCnt: int8,
  price: int32,
  unused: int32,
  maxReward: int32,
  needCharge: int32,
  leftTime: int32,
  records: list('AbsActRecordInfo'),
});
