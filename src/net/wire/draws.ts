// Hero draws, the wish wheel and the thousand draws.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_BUY_ZHUANPAN_CNT = sent(91, { type: int32, count: int32 });
export const GC_BUY_ZHUANPAN_CNT = received(649);

export const DrawCardOpInfo = record({
  id: int8,
  op: int8, // 1 one draw, else ten
  heros: list('DrawResultInfo'),
  jifen: int32,
  time: int32, // seconds until the free draw
  friendHeart: int32,
  drawSc: int8,
  items: list('ItemInfo'),
});
export const CG_DRAWCARD_OP = sent(136, {
  poolId: int8,
  op: int8, // 1 one draw, 2 ten draws; 0 with pool 0 pays with points
});
export const GC_DRAWCARD_OP = received(686, { result: 'DrawCardOpInfo' });

export const DrawCardPoolInfo = record({
  id: int8,
  time: int32, // seconds until the free draw
  isRed: int32,
  items: list('ItemInfo'), // cost of one draw, then of ten
  zuanshi: list('ItemInfo'),
});
export const CG_DRAWCARD_QUERY = sent(137);
export const GC_DRAWCARD_QUERY = received(687, {
  pools: list('DrawCardPoolInfo'),
  jifen: int32,
  friendHeart: int32,
  drawSc: int8,
});

export const CG_THOUSAND_DRAWCARD_GET = sent(1358, {
  activityId: int32,
  group: int8, // 1 to 3
});
export const GC_THOUSAND_DRAWCARD_GET = received(1359, {
  results: list('DrawResultInfo'),
  group: int8,
  leftCnt: int32,
});

export const GC_THOUSAND_DRAWCARD_REWARD = received(1363, { results: list('DrawResultInfo') });
export const CG_THOUSAND_DRAWCARD_SELECTED = sent(1360, { activityId: int32, drawIndex: int32 });
export const GC_THOUSAND_DRAWCARD_SELECTED = received(1361);

export const ThousandDrawGroupInfo = record({ idx: int8, heros: list('DrawResultInfo') });
export const GC_THOUSAND_QUERY = received(1357, {
  leftCnt: int32,
  leftTime: int32, // of the cycle
  endTime: int32, // seconds left of the event
  round: int8,
  status: int8, // 0, or the group that was taken
  groups: list('ThousandDrawGroupInfo'),
});

export const CG_ZHUANPAN_GET_REWARD = sent(553, {
  type: int8,
  count: int16, // 1 or 10
});
export const GC_ZHUANPAN_GET_REWARD = received(1093, { type: int8, slotIds: list(int16) });

export const ZhuanpanSlotInfo = record({
  id: int32,
  item: 'ItemInfo',
  chance: int32,
  getCnt: int8,
  maxCnt: int8, // 0 for no limit
});
export const CG_ZHUANPAN_QUERY = sent(554, { type: int32 }); // 1 ordinary, 2 advanced
export const GC_ZHUANPAN_QUERY = received(1094, {
  type: int8,
  leftTime: int32,
  freeTime: int32, // seconds until the free refresh
  token: 'ItemInfo',
  tokenCosts: list(int16), // for one wish, for ten
  zuanshi: int16,
  slots: list('ZhuanpanSlotInfo'),
});

export const ZhuanpanRecordInfo = record({ record: text });
export const CG_ZHUANPAN_RECORD_QUERY = sent(555, { type: int32 });
export const GC_ZHUANPAN_RECORD_QUERY = received(1095, {
  type: int8,
  records: list('ZhuanpanRecordInfo'),
});

export const CG_ZHUANPAN_REFRESH = sent(556, { type: int8 });
