// All shops that sell for what the player has: their goods come and go, and some are bought by themselves.
import { DAY, HOUR } from '../../src/base/durations';
import { Shop } from '../../src/data/Shop';
import { System } from '../../src/data/System';
import type { ShopItemInfo } from '../../src/net/records';
import {
  answer,
  countOf,
  Deed,
  day,
  deed,
  follow,
  type Given,
  give,
  itemInfo,
  type Player,
  reward,
  role,
  seconds,
  state,
  switches,
  take,
} from '../kit';
import { dotAt } from '../notices';
import { plans, type ShopPlan, type Ware } from './wares';

/** The list of what was bought goes back so far, and nothing happens in a shop for longer. */
const RECORDED = 3 * DAY;

interface Kept {
  /** How often it has had new goods, and since when these are there. */
  turn: number;
  since: number;
  until: number;
  /** How many of each were bought, by their numbers. */
  bought: Record<number, number>;
  day: number;
  freeUsed: number;
  paidUsed: number;
  isAuto: boolean;
  ticked: number[];
  records: { second: number; item: number; count: number }[];
}
const shops = state('shops', () => ({ all: {} as Record<number, Kept> }));

export const shop = switches('shop', {
  left: { about: 'Seconds until shops have new goods, or 0 for hours', value: 0 },
});

function keptOf(player: Player, type: number, plan: ShopPlan): Kept {
  const { all } = shops(player);
  const fresh = { freeUsed: 0, paidUsed: 0, day: day(player).passed };
  all[type] ??= { turn: 0, since: seconds(), until: 0, bought: {}, isAuto: false, ticked: [], records: [], ...fresh };
  const kept = all[type];
  if (kept.day !== fresh.day) Object.assign(kept, fresh);
  const lasts = shop.left || plan.hours * HOUR;
  if (!kept.until) kept.until = seconds() + lasts;
  // Of a long absence only the last days count.
  if (kept.until < seconds() - RECORDED) kept.until = seconds() - RECORDED;
  while (kept.until <= seconds()) {
    renew(kept, kept.until);
    kept.until += lasts;
    buyTicked(player, type, plan, kept, kept.since);
  }
  return kept;
}

function renew(kept: Kept, at = seconds()) {
  kept.turn++;
  kept.since = at;
  kept.bought = {};
}

/** Seconds until some of them are gone; 0 for those that stay. */
const timeOf = ({ since }: Kept, { hours = 0 }: Ware, at = seconds()) => hours && since + hours * HOUR - at;

/** Some of the wares, from another one on each time. Their numbers are never used again. */
const goodsOf = ({ wares, shows }: ShopPlan, kept: Kept, at = seconds()) =>
  Array.from({ length: Math.min(shows, wares.length) }, (_, i) => ({
    index: kept.turn * 100 + i + 1,
    ware: wares[(kept.turn * shows + i) % wares.length],
  })).filter(({ ware }) => !ware.hours || timeOf(kept, ware, at) > 0);

const infoOf = (plan: ShopPlan, kept: Kept, index: number, ware: Ware): Given<ShopItemInfo> => ({
  itemData: itemInfo(ware.item, ware.count),
  itemIndex: index,
  needItemID: ware.money ?? plan.money,
  price: ware.price,
  nowBuy: kept.bought[index] ?? 0,
  maxCanBuy: ware.limit,
  missTime: timeOf(kept, ware),
  zhekou: ware.off ?? 0,
  vipLv: ware.vipLv ?? 0,
});

function withShop(player: Player, type: number, run: (plan: ShopPlan, kept: Kept) => void) {
  const plan = plans[type];
  if (plan) run(plan, keptOf(player, type, plan));
  else player.refuse('商店尚未开张');
}

function show(player: Player, type: number) {
  withShop(player, type, (plan, kept) => {
    buyTicked(player, type, plan, kept);
    const [refreshItemId = 0, refreshPrice = 0] = plan.refresh ?? [];
    const { free = 0, paid = 0 } = plan;
    player.send.GC_SHOP_QUERY({
      shopType: type,
      goods: goodsOf(plan, kept).map(({ index, ware }) => infoOf(plan, kept, index, ware)),
      refreshItemId,
      refreshPrice,
      leftTime: kept.until - seconds(),
      freeLeft: free - kept.freeUsed,
      freeMax: free,
      paidUsed: kept.paidUsed,
      paidMax: paid,
    });
  });
}

/** Takes the price and gives the goods, or says why not. */
function buy(player: Player, type: number, index: number, count: number) {
  withShop(player, type, (plan, kept) => {
    const ware = goodsOf(plan, kept).find((one) => one.index === index)?.ware;
    const bought = kept.bought[index] ?? 0;
    if (!ware) player.refuse('商品已下架');
    else if (role(player).vipLv < (ware.vipLv ?? 0)) player.refuse('贵族等级不足');
    else if (count < 1 || (ware.limit && bought + count > ware.limit)) player.refuse('已达到购买上限');
    else if (take(player, { [ware.money ?? plan.money]: ware.price * count })) {
      kept.bought[index] = bought + count;
      reward(player, { [ware.item]: ware.count * count });
      player.send.GC_SHOP_BUY({ shopType: type, item: itemInfo(ware.item, ware.count * count) });
      deed(player, Deed.EXCHANGE, count, type);
    }
  });
}

// What is bought by itself

/** One of whatever the player has ticked, as soon as it is there and can be paid, whether he looks or not. */
function buyTicked(player: Player, type: number, plan: ShopPlan, kept: Kept, second = seconds()) {
  if (!kept.isAuto) return;
  for (const { index, ware } of goodsOf(plan, kept, second)) {
    const { item, count, price, money = plan.money, vipLv = 0 } = ware;
    const isWanted = kept.ticked.includes(plan.wares.indexOf(ware) + 1) && !kept.bought[index];
    if (!isWanted || role(player).vipLv < vipLv || countOf(player, money) < price) continue;
    take(player, { [money]: price });
    give(player, { [item]: count });
    deed(player, Deed.EXCHANGE, 1, type);
    kept.bought[index] = 1;
    kept.records.push({ second, item, count });
  }
  kept.records = kept.records.filter((one) => one.second > seconds() - RECORDED);
}

answer({
  CG_SHOP_QUERY: show,
  CG_SHOP_BUY(player, type, _item, index, count) {
    buy(player, type, index, count);
    show(player, type);
  },
  CG_SHOP_REFRESH(player, type) {
    withShop(player, type, (plan, kept) => {
      const { free = 0, paid = 0, refresh } = plan;
      if (kept.freeUsed < free) kept.freeUsed++;
      else if (!refresh || (paid && kept.paidUsed >= paid)) {
        player.refuse('今日刷新次数已用完');
        return;
      } else if (take(player, { [refresh[0]]: refresh[1] })) kept.paidUsed++;
      else return;
      renew(kept);
      show(player, type);
    });
  },
  CG_SHOP_ACTIVE_QUERY(player, type) {
    withShop(player, type, (_, { isAuto }) =>
      player.send.GC_SHOP_ACTIVE_QUERY({ isOn: isAuto ? 1 : 0, shopType: type }),
    );
  },
  CG_SHOP_AUTO_BUY_ACTIVE(player, isOn, type) {
    withShop(player, type, (_, kept) => {
      kept.isAuto = isOn === 1;
      show(player, type);
    });
  },
  CG_SHOP_AUTO_LIST_QUERY(player, type) {
    withShop(player, type, (plan, { ticked }) =>
      player.send.GC_SHOP_AUTO_LIST_QUERY({
        shopType: type,
        items: plan.wares.map(({ item, count, price, money = plan.money }, i) => ({
          item: itemInfo(item, count),
          shopIndex: i + 1,
          needItemID: money,
          price,
          state: ticked.includes(i + 1) ? 1 : 0,
        })),
      }),
    );
  },
  CG_SHOP_AUTO_LIST_SELECT(player, indexes, type) {
    withShop(player, type, (_, kept) => {
      kept.ticked = indexes.split(',').filter(Boolean).map(Number);
      show(player, type);
    });
  },
  CG_SHOP_AUTO_LIST_RECORD(player, type) {
    withShop(player, type, (_, { records }) => {
      const names = records.map(({ second, item, count }) => ({
        day: Math.floor(second / DAY) * DAY,
        record: [second, '自动购买了', itemInfo(item, count).name, '×', count].join('|'),
      }));
      player.send.GC_SHOP_AUTO_LIST_RECORD({ records: names, isEnd: 1, shopType: type });
    });
  },
});

/** New goods are free in the general store or in the tactics shop. */
function dotsOf(player: Player) {
  const isFree = (type: number) => {
    const plan = plans[type];
    return plan ? (plan.free ?? 0) > keptOf(player, type, plan).freeUsed : false;
  };
  return (isFree(Shop.GROCERY) ? 2 : 0) + (isFree(Shop.TACTICS) ? 4 : 0);
}
follow(dotsOf, (player, dots) => player.send.GC_SHOP_DOT({ dots }));
dotAt(System.SHOP, (player) => dotsOf(player) > 0);
