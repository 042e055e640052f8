// Gift packs, funds and the own shop.
import { float64, int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * `id` and `day` are separate: show the entry by its `day`, and do not assume that the two are
 * equal.
 */
export const AbsActDaySevenInfo = record({ items: list('ItemInfo'), status: int8, id: int32, day: int8 });
export const GC_ABS_ACT_DAY_SEVEN_QUERY = received(569, {
  days: list('AbsActDaySevenInfo'),
  panelId: int32,
  leftTime: int32,
  bg: int32,
});

/**
 * `price` is float64 and can hold a fraction, so do not compare or store it as an integer.
 */
export const DiamondBoxInfo = record({ id: int16, price: float64, reward: list('ItemInfo'), cnt: int8 });
export const GC_ABS_ACT_DIAMOND_BOX_QUERY = received(571, {
  panelId: int32,
  boxes: list('DiamondBoxInfo'),
  leftTime: int32,
});

/**
 * `needLv` is int8, so a required level above 127 cannot be expressed.
 */
export const AbsActLevelGiftInfo = record({ index: int16, reward: list('ItemInfo'), state: int8, needLv: int8 });
export const GC_ABS_ACT_LV_GIFT_QUERY = received(1349, {
  gifts: list('AbsActLevelGiftInfo'),
  leftTime: int32,
  ad: int32,
});

export const ItemJiaoBiaoInfo = record({
  itemID: int32,
  jiaoBiao: int32, // 1 great value, 2 double
});
/**
 * Marks travel apart from the gifts and are found in two steps: first the entry whose `id` is the
 * gift, then the `itemID` inside it. An item present in two gifts can thus be marked in only one
 * of them.
 */
export const GiftCornerMarkInfo = record({ id: int32, jiaoBiao: list('ItemJiaoBiaoInfo') });
export const GC_ABS_ACT_NEW_YEAR_PLAT_CART_QUERY = received(597, {
  status: int8, // 1 bought
  unused: int32,
  oldPrice: int32,
  gift: 'PremiumGiftInfo',
  dailyItems: list('ItemInfo'),
  leftTime: int32,
  bg: int32,
  cornerMarks: list('GiftCornerMarkInfo'),
});

/**
 * Unlike the New Year answer above, which has one `gift`, this has a list. `dailyStatus` concerns
 * `dailyItems` and not the gifts.
 */
export const GC_ABS_ACT_PREMIUM_GIFT_QUERY = received(598, {
  gifts: list('PremiumGiftInfo'),
  leftTime: int32,
  panelId: int32,
  activityId: int32,
  dailyStatus: int8,
  unused: int8,
  ad: int32,
  cornerMarks: list('GiftCornerMarkInfo'),
  oneKeyGiftId: int32,
  dailyItems: list('ItemInfo'),
});

export const AbsSuperFundRewardInfo = record({ index: int16, item: 'ItemInfo' });
/**
 * This request has its own number, 866, and its answer lists rewards by `index` with one item
 * each.
 */
export const CG_ABS_ACT_SUPER_FUND_REWARD_QUERY = sent(866, { activityId: int32 });
export const GC_ABS_ACT_SUPER_FUND_REWARD_QUERY = received(867, {
  rewards: list('AbsSuperFundRewardInfo'),
});

export const AbsShopGiftInfo = record({
  id: int32,
  items: list('ItemInfo'),
  name: text,
  buyItem: 'BuyItemInfo',
  leftCnt: int8,
  color: int8,
});
/**
 * Here 0 is the state in which something can be taken, whereas in `SuperFundDayInfo` it is 1.
 * State codes differ from message to message, so do not share one check.
 */
export const GC_ABS_SHOP_QUERY = received(55, {
  leftTime: int32,
  dailyState: int8, // 0 ready, 1 taken
  gifts: list('AbsShopGiftInfo'),
  panelId: int16,
  dailyItems: list('ItemInfo'),
});

/**
 * `value` needs the price setting to be read: 125 shows as 12.5 while prices are money, and as 125
 * otherwise. `roleBase` is a list, so check that it has an entry before taking the first.
 */
export const DailyTopupRankInfo = record({
  rank: int16, // 0 for not ranked
  roleBase: list('RoleBaseInfo'),
  needValue: int32,
  value: int32, // in tenths while prices are shown as money
});
/**
 * Test the special values before comparing. A band from 11 to -1 takes in rank 40, yet a plain
 * `rank <= maxRank` would reject it.
 */
export const DailyTopupRewardInfo = record({
  id: int32,
  minRank: int32, // 0 for a band without places
  maxRank: int32, // -1 for no end
  items: list('ItemInfo'),
  needValue: int32,
});
export const GC_DAILY_TOPUP_BOARD_QUERY = received(1335, {
  unused: int16,
  panelId: int16,
  groupId: int16,
  ranks: list('DailyTopupRankInfo'),
  rewards: list('DailyTopupRewardInfo'),
  rank: int32,
  unused2: int32,
});

export const CG_DAILY_TOPUP_BOARD_RANK_QUERY = sent(1334, { activityId: int32 });
/**
 * `ownRank` uses the same record as the list, so an unranked player still has an entry here, with
 * `rank` 0. That value must not be shown as a place.
 */
export const GC_DAILY_TOPUP_BOARD_RANK_QUERY = received(1336, {
  unused: int16,
  ranks: list('DailyTopupRankInfo'),
  ownRank: 'DailyTopupRankInfo',
  needText: text,
  needArg: text,
});

export const GC_HAOQICHOU_GET = received(769, { taskId: int32 });

/**
 * Any `taskType` other than 1 counts as a login task, so test for 1 and let the rest fall through.
 */
export const HaoqichouTaskInfo = record({
  id: int32,
  taskType: int8, // 1 reach a level, else log in on a day
  panelID: int32,
  nowCnt: int16,
  needCnt: int16,
  state: int8,
  reward: 'ItemInfo',
});
export const GC_HAOQICHOU_QUERY = received(786, { tasks: list('HaoqichouTaskInfo') });

export const JitiangiftTaskInfo = record({
  id: int32,
  cur: int32,
  max: int32,
  state: int8,
  reward: list('ItemInfo'),
  desc: text,
});
export const GC_JITIANGIFT_QUERY = received(255, { tasks: list('JitiangiftTaskInfo') });

export const GC_OWNSHOP_BUY = received(1499, { unused: int32, unused2: int8 });

export const CG_OWNSHOP_DAY_REWARD = sent(1497, { activityId: int32 });
export const GC_OWNSHOP_DAY_REWARD = received(1500, { unused: int32 });

/**
 * Zero means no restriction in `maxCanBuy`, so test for it before subtracting: with 3 bought, 0 -
 * 3 would look like nothing left. The price is taken from `costItem` first, and from `BuyItem`
 * only when that list is empty.
 */
export const OwnShopGoodsInfo = record({
  index: int32,
  item: 'ItemInfo',
  costItem: list('ItemInfo'), // price; when empty, `BuyItem` is for money
  BuyItem: list('BuyItemInfo'),
  maxCanBuy: int16, // 0 for no limit
  nowCnt: int16,
  needZhanDouLi: float64, // 0 for none
  order: int32, // 0 sorts by `index`
});
/**
 * `dailyState` belongs to the daily reward asked for with `CG_OWNSHOP_DAY_REWARD`, not to the
 * goods.
 */
export const GC_OWNSHOP_QUERY = received(1501, {
  panelId: int16,
  unused: text,
  limitType: int8,
  goods: list('OwnShopGoodsInfo'),
  dailyState: int8,
});

/**
 * The results come as a list of `DrawResultInfo`, so one finished task can yield several of them.
 */
export const GC_PRESENT_KING_WORLD_GET = received(541, {
  taskId: int32,
  results: list('DrawResultInfo'),
});

export const KingWorldTaskInfo = record({
  id: int32,
  maxCnt: int32,
  nowCnt: int32,
  state: int8,
  desc: text,
  item: list('ItemInfo'),
  panelID: int32,
});
/**
 * The final reward has its own state beside the states of the tasks, so it is claimed or shown
 * separately from them.
 */
export const GC_PRESENT_KING_WORLD_QUERY = received(289, {
  leftTime: int32,
  tasks: list('KingWorldTaskInfo'),
  finalRewards: list('ItemInfo'),
  finalState: int8,
});

export const GC_PRESENT_TUISONGLIBAO_BUY = received(538, { giftId: int16 });

/**
 * `fanli` is a class and not a percentage, so it must be mapped before it is shown as a rebate.
 * The countdown is in each gift, so gifts in one list may end at different times.
 */
export const TuisongGiftInfo = record({
  id: int32,
  leftTime: int32,
  desc: text,
  reward: list('ItemInfo'),
  bg: int16,
  fanli: int16, // rebate class 1 to 6
  buyItem: 'BuyItemInfo',
  giftVipExp: int32,
  type: int8,
  isBuy: int8,
});
export const GC_PRESENT_TUISONGLIBAO_QUERY = received(436, {
  unused: int8,
  gifts: list('TuisongGiftInfo'),
});

/**
 * `buyItem` is a list so that it can be empty. Check its length before reading the first entry, or
 * a free gift fails.
 */
export const DailyGiftPackInfo = record({
  id: int32,
  item: list('ItemInfo'),
  cnt: int8,
  buyItem: list('BuyItemInfo'), // nothing for a free gift
});
/**
 * One answer covers one period only. A reader showing all three has to keep them apart by `type`,
 * or the weekly packs would replace the daily ones.
 */
export const GC_RICHANGLIBAO_QUERY = received(218, {
  type: int8, // 1 daily, 2 weekly, 3 monthly
  gifts: list('DailyGiftPackInfo'),
  leftTime: int32,
});

export const GC_SAODANG_FUND_GET = received(1109, { panelId: int16, taskId: int32 });

export const SaodangFundTaskInfo = record({
  id: int32,
  nowValue: int32,
  maxValue: int32,
  state: int8,
  items: list('ItemInfo'),
});
/**
 * The key `list` is just a property name; the call beside it is still the imported helper.
 * Progress is kept per task, while `isBuy` and `buyItem` hold for the fund as a whole.
 */
export const SaodangFundInfo = record({
  panelID: int16,
  isBuy: int8,
  buyItem: 'BuyItemInfo',
  list: list('SaodangFundTaskInfo'),
  desc: text,
  vipExp: int32,
  goPanelID: int16,
  bg: int16,
});
export const GC_SAODANG_FUND_QUERY = received(1110, { fund: 'SaodangFundInfo' });

export const CG_SUPER_FUND_FULI_GET = sent(445, { activityId: int32, rewardId: int32 });
/**
 * The answer names the reward and the panel but has no `activityId`, so match it by `rewardId`.
 */
export const GC_SUPER_FUND_FULI_GET = received(999, {
  unused: int32,
  rewardId: int32,
  panelId: int16,
});

export const SuperFundFuliInfo = record({ id: int32, needCnt: int32, items: list('ItemInfo'), state: int8 });
export const CG_SUPER_FUND_FULI_QUERY = sent(614, { activityId: int32 });
/**
 * `activeCnt` is one common figure, held against the `needCnt` of each reward: 60 reaches a reward
 * that needs 50 but not one that needs 100.
 */
export const GC_SUPER_FUND_FULI_QUERY = received(1079, {
  panelId: int16,
  activeCnt: int32,
  leftTime: int32,
  rewards: list('SuperFundFuliInfo'),
});

/**
 * `isGet` has three values, so a truth test is not enough: 1 and 2 both count as true, but only 1
 * can still be claimed.
 */
export const SuperFundDayInfo = record({
  day: int8,
  reward: 'ItemInfo',
  isGet: int8, // 0 not reached, 1 to be claimed, 2 taken
});
/**
 * `canBuy` is not a plain flag either: 2 is also true in a condition, although the fund is then
 * already bought. Compare with 1 before offering it.
 */
export const SuperFundInfo = record({
  panelID: int16,
  canBuy: int8, // 1 can be bought, 2 bought
  list: list('SuperFundDayInfo'),
  vipexp: int32,
  zuanshi: int32,
  buyItem: 'BuyItemInfo',
  fuliRed: int8,
  worth: int32,
});
export const GC_SUPER_FUND_QUERY = received(998, { fund: 'SuperFundInfo' });

export const CG_SUPER_VIP = sent(1486);
export const GC_SUPER_VIP = received(1487, { items: list('ItemInfo'), unused: int32, unused2: int32 });
