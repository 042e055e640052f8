// Mini-games: archery, fishing and the shooter.
import { int8, int32, list, received, record, sent, text } from './schema';

export const CG_FENNICK_BIND_PHONE_GET = sent(848);
export const CG_FENNICK_BIND_PHONE_QUERY = sent(849);
export const GC_FENNICK_BIND_PHONE_QUERY = received(1297, 'FennickHandler', { value: int8, items: list('ItemInfo') });

export const CG_FENNICK_GUUANZHU_GET = sent(1293);
export const CG_FENNICK_GUUANZHU_QUERY = sent(1294);
export const GC_FENNICK_GUUANZHU_QUERY = received(1299, 'FennickHandler', { value: int8, items: list('ItemInfo') });

export const CG_FENNICK_VIPQQ_QUERY = sent(1295);
export const GC_FENNICK_VIPQQ_QUERY = received(1300, 'FennickHandler', { value: int32, value2: int32 });

export const CG_HAPPYFISH_BOARD_QUERY = sent(1739);

export const HappyFishRankInfo = record({ rank: int8, jiFen: int32, roleBase: 'RoleBaseInfo' });
export const HappyFishRankRewardInfo = record({
  id: int8,
  minRank: int32,
  maxRank: int32,
  needPoint: int32,
  items: list('ItemInfo'),
});
export const GC_HAPPYFISH_BOARD_QUERY = received(1805, 'HappyFishHandler', {
  happyFishRanks: list('HappyFishRankInfo'),
  happyFishRank: 'HappyFishRankInfo',
  happyFishRankRewards: list('HappyFishRankRewardInfo'),
});

export const CG_HAPPYFISH_FIGHT_QUERY = sent(1740, { value: int8 });

export const HappyFishGrabTargetInfo = record({ roleBase: 'RoleBaseInfo', jiFen: int32, fish: list('ItemInfo') });
export const GC_HAPPYFISH_FIGHT_QUERY = received(1806, 'HappyFishHandler', {
  value: int8,
  happyFishGrabTargets: list('HappyFishGrabTargetInfo'),
});
export const CG_HAPPYFISH_FIGHT_RECORD_QUERY = sent(1741);

export const HappyFishRecordInfo = record({ desc: text, time: int32 });
export const GC_HAPPYFISH_FIGHT_RECORD_QUERY = received(1807, 'HappyFishHandler', {
  happyFishRecords: list('HappyFishRecordInfo'),
});

export const GC_HAPPYFISH_FINISH_TIPS = received(1808, 'HappyFishHandler', {
  items: list('ItemInfo'),
  value: int8,
  value2: int32,
});

export const CG_HAPPYFISH_LEAVE = sent(1742);

export const GC_HAPPYFISH_OPEN_TIPS = received(1809, 'HappyFishHandler', { items: list('ItemInfo') });

export const CG_HAPPYFISH_QUERY = sent(1743);
export const GC_HAPPYFISH_QUERY = received(1810, 'HappyFishHandler', {
  happyFishRanks: list('HappyFishRankInfo'),
  happyFishRecords: list('HappyFishRecordInfo'),
  value: int8,
  value2: int32,
  value3: int8,
  value4: int8,
  items: list('ItemInfo'),
  value5: int8,
  value6: int8,
});

export const GC_HAPPYFISH_UP_QUERY = received(1811, 'HappyFishHandler', { item: 'ItemInfo' });

export const CG_MINI_ARROW_BOX_GET = sent(1605);
export const CG_MINI_ARROW_CJ = sent(1602);
export const CG_MINI_ARROW_QUERY = sent(1603);
export const GC_MINI_ARROW_QUERY = received(1604, 'MiniArrowHandler', {
  value: int32,
  value2: int8,
  value3: int8,
  value4: int32,
  value5: int8,
  value6: int8,
  value7: int8,
  values: list(int32),
  values2: list(int32),
});
