// Purchases for money, recharge rewards and VIP levels.
import { int8, int32, list, received, record, sent, text } from './schema';

export const CG_BUY_CHECK = sent(89, { buyId: int32 });
/**
 * `buyItem` is inline and so is on the wire whatever `code` says. Read `code` first.
 */
export const GC_BUY_CHECK = received(375, { code: int8, buyItem: 'BuyItemInfo' });

export const CG_BUY_TOKEN = sent(90, { buyId: int32 });
/**
 * The answer doesn't repeat `buyId`, so it can't be matched to a purchase by its content.
 */
export const GC_BUY_TOKEN = received(648, { unused: text, unused2: text });

export const CG_BUY_VOUCHER = sent(1710, { buyId: int32 });

export const FirstChargeGiftInfo = record({ items: list('ItemInfo'), status: int8, id: int32 });
/**
 * `paid` has two units, and no field here tells which applies: 65 is 6.5 in money but 65 in VIP
 * experience.
 */
export const GC_FIRST_CHARGE_GIFT_QUERY = received(710, {
  days: list('FirstChargeGiftInfo'),
  paid: int32, // tenths of the currency unit, or VIP experience
  activityId: int32,
  body: int32,
  slogan: text,
  isOpen: int8,
});

export const CG_FIRST_CHARGE_REPEAT_VIDEO = sent(1539, { activityId: int32, heroId: int32 });
export const GC_TOPUP_BUY = received(32, { unused: int32, unused2: int8 });

/**
 * `cnt` is separate from the price, which is in `buyItem`, and from `vipExp`.
 */
export const TopupInfo = record({
  id: int32,
  icon: int32,
  vipExp: int32,
  isDouble: int8,
  buyItem: 'BuyItemInfo',
  cnt: int32,
});
/**
 * Holds the complete offers, so a purchase can be started with the `buyID` inside `buyItem`.
 */
export const GC_TOPUP_QUERY = received(1008, { offers: list('TopupInfo') });

export const CG_VIP_GIFT_BUY = sent(539, { giftId: int32 });
export const GC_VIP_INFO = received(1080, { lv: int8, maxLv: int8, exp: int32, nextExp: int32 });

/**
 * `fakeZuanshi` is only for show; `needZuanshi` is the price that counts. With 500 and 300 the
 * former price is 500, while with 0 there is none to display.
 */
export const VipPowerInfo = record({
  id: int8,
  desc: text,
  items: list('ItemInfo'),
  fakeZuanshi: int32, // former price, 0 for none
  needZuanshi: int32,
  needLv: int8,
  state: int8, // 1 bought
});
export const CG_VIP_POWER_QUERY = sent(540, { lv: int32 });
/**
 * `lv` comes back so that the powers can be assigned to the level asked for; it shrinks from int32
 * to int8.
 */
export const GC_VIP_POWER_QUERY = received(1081, {
  lv: int8,
  powers: list('VipPowerInfo'),
  hasMonthCard: int8,
});

export const GC_VIP_SUPER_STATE = received(1082, { unused: int32 });
