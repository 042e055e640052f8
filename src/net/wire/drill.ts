// The drill.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const DrillBuffInfo = record({ type: int8, lv: int16, name: text, desc2: text });
export const DrillPriceInfo = record({ type: int8, consume: int8 });
export const CG_DRILL_ATTR_INFO = sent(138);
/**
 * buffs and prices are separate lists whose entries share a type field, so a buff and its price
 * can be matched by type instead of position.
 */
export const GC_DRILL_ATTR_INFO = received(688, {
  buffs: list('DrillBuffInfo'),
  prices: list('DrillPriceInfo'),
  ticket: 'ItemInfo',
  price: int16,
});

export const CG_DRILL_BUY_TICKET = sent(139, { count: int32 });

export const CG_DRILL_HERO = sent(141);
export const GC_DRILL_HERO = received(690, {
  heros: list('HeroBriefInfo'),
  isFirst: int8,
  redraw: int8,
});

/**
 * stage and heroIndex are int8 here but int32 in CG_DRILL_INFO and CG_DRILL_OPER_HP, so values
 * above 127 fit those messages only.
 */
export const CG_DRILL_HERO_QUERY = sent(835, { stage: int8, heroIndex: int8 });
export const GC_DRILL_ID = received(691, { stage: int8 });

export const CG_DRILL_INFO = sent(142, { stage: int32 });
export const GC_DRILL_INFO = received(692, {
  stage: int8,
  unused: text,
  defender: 'RoleBaseInfo',
  rewards: list('ItemInfo'),
  heros: list('HeroBriefInfo'),
});

export const GC_DRILL_ITEM_BOX = received(693, { items: list('ItemInfo') });

export const CG_DRILL_OPER_BUFF = sent(143);
/**
 * The request carries no choice of buff; buffType in this reply is what tells the client the kind.
 */
export const GC_DRILL_OPER_BUFF = received(694, { buffType: int8 });
export const CG_DRILL_OPER_HP = sent(144, { op: int32, heroIndex: int32 });

export const DrillRewardInfo = record({ drillId: int8, items: list('ItemInfo') });
export const CG_DRILL_REWARD_PREVIEW = sent(146);
export const GC_DRILL_REWARD_PREVIEW = received(695, { rewards: list('DrillRewardInfo') });

export const CG_DRILL_SAODANG = sent(863);

export const CG_DRILL_SEC = sent(148);
/**
 * isOpen is sent beside leftTime, so read the state from it rather than taking a leftTime of 0 to
 * mean closed.
 */
export const GC_DRILL_SEC = received(698, { leftTime: int32, isOpen: int8 });
