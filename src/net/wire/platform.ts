// Host platforms: gift codes, bound accounts, perks and reports.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const CG_ADD_DESKTOP_CANGET = sent(1717, { activityId: int32 });

export const AddDesktopRewardInfo = record({ id: int32, state: int8, items: list('ItemInfo') });
/**
 * The reward is a single record with its own `id` and `state`, while `activityId` is what the
 * claim above sends back.
 */
export const GC_ADD_DESKTOP_QUERY = received(1788, {
  activityId: int32,
  reward: 'AddDesktopRewardInfo',
});

export const CG_BIND_PHONE_GET = sent(1543);
export const CG_BIND_PHONE_QUERY = sent(1561);
/**
 * `rewards` comes along with `isGet`, so the items can still be shown after they have been taken.
 */
export const GC_BIND_PHONE_QUERY = received(1562, { isGet: int8, rewards: list('ItemInfo') });

export const CG_CDK = sent(92, { code: text });
/**
 * The answer has no fields: it brings neither a result code nor the items that the code gave.
 */
export const GC_CDK = received(650);

export const CG_CHANNEL_QUERY = sent(1663);
export const CG_DOUYIN_SDK_OK = sent(959);
export const CG_FENNICK_BIND_PHONE_GET = sent(848);
export const CG_FENNICK_BIND_PHONE_QUERY = sent(849);
/**
 * Laid out exactly like `GC_BIND_PHONE_QUERY`, but under its own id, so a change to one layout
 * doesn't carry over to the other.
 */
export const GC_FENNICK_BIND_PHONE_QUERY = received(1297, { isGet: int8, rewards: list('ItemInfo') });

export const CG_FENNICK_GUUANZHU_GET = sent(1293);
export const CG_FENNICK_GUUANZHU_QUERY = sent(1294);
export const GC_FENNICK_GUUANZHU_QUERY = received(1299, { isGet: int8, rewards: list('ItemInfo') });

export const CG_FENNICK_VIPQQ_QUERY = sent(1295);
/**
 * Both amounts are sent rather than the difference: 100 needed and 30 reached leaves 70.
 */
export const GC_FENNICK_VIPQQ_QUERY = received(1300, { needCharge: int32, nowCharge: int32 });

/**
 * No field is used, yet the layout is described in full, including the two texts whose length
 * varies.
 */
export const GC_HWWD_REPORT = received(796, {
  unused: text,
  unused2: int32,
  unused3: int32,
  unused4: text,
});

export const CG_JUMP_ICON = sent(1490);
export const GC_JUMP_ICON = received(1491, { unused: int32, unused2: int32 });

export const CG_LIFE_ACTIVE = sent(29, { activityId: int32 });
export const GC_LIFE_ACTIVE = received(38);

/**
 * Compare `state` with its numbers instead of testing for truth: 0 is the state in which today's
 * reward can be taken, while 1 and 2 both mean that nothing can be claimed, for different reasons.
 */
export const GC_LIFE_QUERY = received(805, {
  activityId: int32,
  buyRewards: list('ItemInfo'),
  dailyRewards: list('ItemInfo'),
  buyItems: list('BuyItemInfo'),
  cost: list('ItemInfo'),
  vipExp: int32,
  state: int8, // 0 today's reward is open, 1 it is taken, 2 not bought
});

export const CG_METASTASIS_PF_CLIENT_GET = sent(1745, { activityId: int32 });

/**
 * `panelId` and `picture` come from the server, so what is shown can change without a new layout.
 */
export const GC_METASTASIS_PF_QUERY = received(1813, {
  activityId: int32,
  picture: int32,
  panelId: int32,
  rewards: list('ItemInfo'),
});

export const GC_ONLINETIME_REPORT = received(261, { onlineTime: int32 });

export const CG_PDM_GONGZHONGHAO_QUERY = sent(1231);
/**
 * Only `items` is used. It stands first, ahead of the five texts and the number.
 */
export const GC_PDM_GONGZHONGHAO_QUERY = received(1232, {
  items: list('ItemInfo'),
  unused: text,
  unused2: text,
  unused3: text,
  unused4: text,
  unused5: text,
  unused6: int32,
});

/**
 * Each message replaces the whole list of these. A panel that is absent from a later list is no
 * longer closed, and an empty list leaves none closed. The spelling of `roleSytemID` is part of
 * the schema.
 */
export const PfSystemCloseInfo = record({ id: int8, panelID: int32, roleSytemID: int32 });
/** Replaces the list of panels that the channel has closed. */
export const GC_PF_SYTEM_CLOSE = received(1821, { systems: list('PfSystemCloseInfo') });

export const GC_QQ_TEQUAN_CHECK_DOT = received(944, {
  unused: int8,
  unused2: int8,
  unused3: int8,
  unused4: int8,
});

export const CG_QQ_TEQUAN_VIP_DAILY_GET = sent(388);

/**
 * The entry names its `vipLv`, so it can be found by level and needn't rely on its place in the
 * list.
 */
export const QqVipDailyRewardInfo = record({ vipLv: int8, reward: list('ItemInfo') });
export const CG_QQ_TEQUAN_VIP_DAILY_QUERY = sent(389);
/**
 * `items` and `items2` belong to no level and are separate from `rewards`. The unused list still
 * takes a 16-bit count and a byte for each entry: three entries make 5 bytes.
 */
export const GC_QQ_TEQUAN_VIP_DAILY_QUERY = received(945, {
  rewards: list('QqVipDailyRewardInfo'),
  items: list('ItemInfo'),
  items2: list('ItemInfo'),
  unused: list(int8),
});

export const CG_QQ_TEQUAN_VIP_LVUP_GET = sent(390);
/**
 * `id` and `lv` are different numbers: an int8 that identifies the entry and an int32 level. One
 * can't stand in for the other.
 */
export const QqVipLevelRewardInfo = record({ reward: list('ItemInfo'), isGet: int8, lv: int32, id: int8 });
export const CG_QQ_TEQUAN_VIP_LVUP_QUERY = sent(391);
export const GC_QQ_TEQUAN_VIP_LVUP_QUERY = received(946, { rewards: list('QqVipLevelRewardInfo') });
export const CG_QQ_TEQUAN_VIP_XINSHOU_GET = sent(392);

export const CG_QQ_TEQUAN_VIP_XINSHOU_QUERY = sent(393);
export const GC_QQ_TEQUAN_VIP_XINSHOU_QUERY = received(947, {
  items: list('ItemInfo'),
  unused: text,
  unused2: int8,
});

export const CG_RV_TOKEN = sent(290);
/**
 * The request has no fields, and none of the three that come back is used.
 */
export const GC_RV_TOKEN = received(836, { unused: text, unused2: text, unused3: int8 });

/** `kind` is always 1; `count` is in the host's currency. */
export const CG_TENCENT_BUY = sent(446, {
  kind: int32,
  account: text,
  sessionKey: text,
  pf: text,
  count: int32,
  buyId: int32,
});

export const CG_TENCENT_REFRESH = sent(447);

/**
 * `giftVipExp` is a whole `ItemInfo` here, while `PremiumGiftInfo` and the seven-day gifts have an
 * int32 of the same name. Code shared between them has to tell the two apart.
 */
export const MonthCardInfo = record({
  yueKaReward: list('ItemInfo'),
  dailyGift: list('ItemInfo'),
  leftDays: int32,
  giftVipExp: 'ItemInfo',
  buyCnt: int8,
  buyItem: 'BuyItemInfo',
  priceOrg: int32,
  type: int8, // 1 supreme card, 2 honour card
});
/**
 * One message holds one card. The supreme and the honour card therefore come separately, and
 * `type` tells which of them to update.
 */
export const GC_TEQUAN_CARD_QUERY = received(1666, { card: 'MonthCardInfo' });

/**
 * `lvReward` is a single item and not a list, so each level gives one kind of item; its amount is
 * in `cnt`.
 */
export const FundLvRewardInfo = record({ id: int32, lv: int16, lvReward: 'ItemInfo', state: int8 });
/**
 * `fundFlag` concerns the fund as a whole, while each entry of `lvRewardMsg` keeps a `state` of
 * its own.
 */
export const DiamondFundInfo = record({
  buyItem: 'BuyItemInfo',
  fundFlag: int8,
  lvRewardMsg: list('FundLvRewardInfo'),
  vipexp: int32,
});
export const GC_TEQUAN_ZSJIJIN_QUERY = received(615, { activityId: int32, fund: 'DiamondFundInfo' });

export const CG_WEIDUAN_DOWNLOAD_REWARD_GET = sent(1375);
export const GC_WEIDUAN_DOWNLOAD_REWARD_GET = received(1377, { unused: int8 });
/**
 * Has no request of the same name and brings only the flag; the items come with the query below.
 */
export const GC_WEIDUAN_DOWNLOAD_REWARD_LOGIN = received(1379, { isTaken: int8 });
export const CG_WEIDUAN_DOWNLOAD_REWARD_QUERY = sent(1376);
export const GC_WEIDUAN_DOWNLOAD_REWARD_QUERY = received(1378, { items: list('ItemInfo') });
