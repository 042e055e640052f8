// Hero draws, the wish wheel and the thousand draws.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_BUY_ZHUANPAN_CNT = sent(91, { wheelType: int32, count: int32 });
export const GC_BUY_ZHUANPAN_CNT = received(649, 'ZhuanpanHandler');

export const CG_DRAWCARD_OP = sent(136, { value: int8, value2: int8 });

export const DrawCardOpInfo = record({
  id: int8,
  op: int8,
  heros: list('DrawResultInfo'),
  jifen: int32,
  time: int32,
  friendHeart: int32,
  drawSc: int8,
  items: list('ItemInfo'),
});
export const GC_DRAWCARD_OP = received(686, 'DrawCardHandler', { drawCardOp: 'DrawCardOpInfo' });

export const CG_DRAWCARD_QUERY = sent(137);

export const DrawCardPoolInfo = record({
  id: int8,
  time: int32,
  isRed: int32,
  items: list('ItemInfo'),
  zuanshi: list('ItemInfo'),
});
export const GC_DRAWCARD_QUERY = received(687, 'DrawCardHandler', {
  drawCardPools: list('DrawCardPoolInfo'),
  value: int32,
  value2: int32,
  value3: int8,
});

export const CG_THOUSAND_DRAWCARD_GET = sent(1358, { value: int32, value2: int8 });
export const GC_THOUSAND_DRAWCARD_GET = received(1359, 'ActivityHandler', {
  drawResults: list('DrawResultInfo'),
  value: int8,
  value2: int32,
});
export const GC_THOUSAND_DRAWCARD_REWARD = received(1363, 'ActivityHandler', { drawResults: list('DrawResultInfo') });
export const CG_THOUSAND_DRAWCARD_SELECTED = sent(1360, { activityId: int32, drawIndex: int32 });
export const GC_THOUSAND_DRAWCARD_SELECTED = received(1361, 'ActivityHandler');

export const ThousandDrawGroupInfo = record({ idx: int8, heros: list('DrawResultInfo') });
export const GC_THOUSAND_QUERY = received(1357, 'ActivityHandler', {
  value: int32,
  value2: int32,
  value3: int32,
  value4: int8,
  value5: int8,
  thousandDrawGroups: list('ThousandDrawGroupInfo'),
});

export const CG_ZHUANPAN_GET_REWARD = sent(553, { value: int8, value2: int16 });
export const GC_ZHUANPAN_GET_REWARD = received(1093, 'ZhuanpanHandler', { value: int8, values: list(int16) });

export const CG_ZHUANPAN_QUERY = sent(554, { wheelType: int32 });

export const ZhuanpanSlotInfo = record({ id: int32, item: 'ItemInfo', chance: int32, getCnt: int8, maxCnt: int8 });
export const GC_ZHUANPAN_QUERY = received(1094, 'ZhuanpanHandler', {
  value: int8,
  value2: int32,
  value3: int32,
  item: 'ItemInfo',
  values: list(int16),
  value4: int16,
  zhuanpanSlots: list('ZhuanpanSlotInfo'),
});

export const CG_ZHUANPAN_RECORD_QUERY = sent(555, { wheelType: int32 });

export const ZhuanpanRecordInfo = record({ record: text });
export const GC_ZHUANPAN_RECORD_QUERY = received(1095, 'ZhuanpanHandler', {
  value: int8,
  zhuanpanRecords: list('ZhuanpanRecordInfo'),
});

export const CG_ZHUANPAN_REFRESH = sent(556, { value: int8 });
