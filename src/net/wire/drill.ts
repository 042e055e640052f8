// The drill.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_DRILL_ATTR_INFO = sent(138);

export const DrillBuffInfo = record({ type: int8, lv: int16, name: text, desc2: text });
export const DrillPriceInfo = record({ type: int8, consume: int8 });
export const GC_DRILL_ATTR_INFO = received(688, 'DrillHandler', {
  drillBuffs: list('DrillBuffInfo'),
  drillPrices: list('DrillPriceInfo'),
  item: 'ItemInfo',
  value: int16,
});

export const CG_DRILL_BUY_TICKET = sent(139, { count: int32 });

export const CG_DRILL_HERO = sent(141);
export const GC_DRILL_HERO = received(690, 'DrillHandler', { heros: list('HeroBriefInfo'), value: int8, value2: int8 });
export const CG_DRILL_HERO_QUERY = sent(835, { value: int8, value2: int8 });

export const GC_DRILL_ID = received(691, 'DrillHandler', { value: int8 });

export const CG_DRILL_INFO = sent(142, { city: int32 });
export const GC_DRILL_INFO = received(692, 'DrillHandler', {
  value: int8,
  text: text,
  role: 'RoleBaseInfo',
  items: list('ItemInfo'),
  heros: list('HeroBriefInfo'),
});

export const GC_DRILL_ITEM_BOX = received(693, 'DrillHandler', { items: list('ItemInfo') });

export const CG_DRILL_OPER_BUFF = sent(143);
export const GC_DRILL_OPER_BUFF = received(694, 'DrillHandler', { value: int8 });
export const CG_DRILL_OPER_HP = sent(144, { operationType: int32, heroIndex: int32 });

export const CG_DRILL_REWARD_PREVIEW = sent(146);

export const DrillRewardInfo = record({ drillId: int8, items: list('ItemInfo') });
export const GC_DRILL_REWARD_PREVIEW = received(695, 'DrillHandler', { drillRewards: list('DrillRewardInfo') });

export const CG_DRILL_SAODANG = sent(863);

export const CG_DRILL_SEC = sent(148);
export const GC_DRILL_SEC = received(698, 'DrillHandler', { value: int32, value2: int8 });
