// The trial tower.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

/**
 * Declares the messages for the trial tower: floors, star goals, sweeps, rewards, a gift and a
 * shop. The floor list gives a brief entry for each level, and the detail query fetches teams,
 * rewards and star goals for one floor. Star rewards and the gift share a reward record.
 */
export const CG_SHILIAN_STAR_SELECT = sent(1613, { tab: int32 });
export const GC_SHILIAN_STAR_SELECT = received(1675, { starCnt: int8, floors: list(int16) });

export const ShilianTowerTeamInfo = record({ zhandouli: int32, monsterList: list('HeroHeadInfo') });
export const CG_SHILIAN_TOWER_DETAIL_QUERY = sent(1614, { floor: int32 });
/**
 * `stars` is JSON inside a text field, so it needs its own parse after the message is read, and
 * JSON.parse throws on malformed text.
 */
export const GC_SHILIAN_TOWER_DETAIL_QUERY = received(1676, {
  lv: int16,
  sweepCnt: int8,
  teams: list('ShilianTowerTeamInfo'),
  firstRewards: list('ItemInfo'),
  rewards: list('ItemInfo'),
  stars: text, // JSON: desc1 to desc3, starState
});

// bit 1 star rewards, bit 2 the gift
export const GC_SHILIAN_TOWER_DOT = received(1677, { dots: int8 });

export const CG_SHILIAN_TOWER_GIFT_GET = sent(1667);

export const ShilianTowerRewardInfo = record({ id: int32, reward: list('ItemInfo'), status: int8, needStar: int16 });
export const CG_SHILIAN_TOWER_GIFT_QUERY = sent(1668);
export const GC_SHILIAN_TOWER_GIFT_QUERY = received(1678, {
  isBuy: int8,
  buyItem: 'BuyItemInfo',
  vipExp: int32,
  rewards: list('ShilianTowerRewardInfo'),
});

/**
 * Wraps a single text, so a body in the floor list is read as `bodyIDs[i].body`, not as
 * `bodyIDs[i]`.
 */
export const ShilianTowerBodyInfo = record({ body: text });
export const ShilianTowerLevelInfo = record({
  lv: int16,
  bodyIDs: list('ShilianTowerBodyInfo'),
  items: list('ItemInfo'),
});
export const CG_SHILIAN_TOWER_QUERY = sent(1669);
export const GC_SHILIAN_TOWER_QUERY = received(1679, {
  sweepCnt: int8,
  sweepLv: int32,
  floors: list('ShilianTowerLevelInfo'),
  combatType: int8,
});

export const CG_SHILIAN_TOWER_REWARD_GET = sent(1670, { rewardId: int32 });

export const CG_SHILIAN_TOWER_REWARD_QUERY = sent(1671);
export const GC_SHILIAN_TOWER_REWARD_QUERY = received(1680, {
  starCnt: int16,
  rewards: list('ShilianTowerRewardInfo'),
});

export const CG_SHILIAN_TOWER_SAODANG = sent(1672, { floor: int32 });
export const CG_SHILIAN_TOWER_SHOP_BUY = sent(1673, { order: int32, itemId: int32, count: int32 });
export const GC_SHILIAN_TOWER_SHOP_BUY = received(1681, { item: 'ItemInfo' });

export const ShilianTowerShopItemInfo = record({
  order: int16,
  itemData: 'ItemInfo',
  needItem: 'ItemInfo',
  nowBuyCnt: int16,
  maxBuyCnt: int16,
  zhekou: int32,
  needLv: int32,
});
/**
 * One request can bring several replies. With pieces of 20, 20 and 5 goods, the first has
 * `isFirst` set and clears the old list, and the other two are appended, giving 45. Replacing the
 * list each time would leave 5. The flag marks the start, not the end, so it can't tell when the
 * list is complete.
 */
export const CG_SHILIAN_TOWER_SHOP_QUERY = sent(1674);
/** Comes in several pieces; `isFirst` starts a new list. */
export const GC_SHILIAN_TOWER_SHOP_QUERY = received(1682, {
  nowLv: int32,
  goods: list('ShilianTowerShopItemInfo'),
  isFirst: int8,
});
