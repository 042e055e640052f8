// A shop for each week: some things are for money, some for strong players only.
import { iconOf } from '../../../art/items';
import { ItemConst } from '../../../src/data/ItemConst';
import { product } from '../../purchases';
import { cityIcons } from '../icons';
import { answer, day, events, itemInfo, Panel, type Player, reward, role, rounds, take, withEventOn } from '../kit';

const WEEKLY = 3;
/**
 * A product has this number plus its place in `offers`, and `bought` counts back from it: 753 is
 * place 2, the box for 68. Twelve offers take up 751 to 762.
 */
const FIRST_ID = 751;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_REBORN, ITEM_SHOULINGDAN } = ItemConst;

/**
 * An offer has either `money` with `price`, and is bought through `claim`, or `cost`, and is
 * bought as a product.
 */
interface Offer {
  item: number;
  count: number;
  /**
   * For a week. With `money`, 0 sets no limit; with `cost`, 0 would keep it from being offered at
   * all.
   */
  limit: number;
  money?: number;
  price?: number;
  /** In money. */
  cost?: number;
  /**
   * The least `zhandouli` that `claim` asks for; without it anyone may buy.
   */
  power?: number;
}
/**
 * Places in this list serve as indexes, product numbers and keys of the saved counts, so moving an
 * entry changes what all three mean.
 */
const offers: readonly Offer[] = [
  { item: ITEM_ZHAOJINLIN, count: 10, limit: 3, money: ITEM_ZUANSHI, price: 1280 },
  { item: ITEM_SHENJIANGLING, count: 10, limit: 1, cost: 30 },
  { item: iconOf('box', 7), count: 1, limit: 2, cost: 68 },
  { item: iconOf('gem', 20), count: 1, limit: 1, money: ITEM_ZUANSHI, price: 880, power: 500_000 },
  { item: ITEM_REBORN, count: 1, limit: 2, money: ITEM_ZUANSHI, price: 100 },
  { item: iconOf('box', 27), count: 2, limit: 5, money: ITEM_ZUANSHI, price: 90 },
  { item: 201001, count: 10, limit: 5, money: ITEM_ZUANSHI, price: 360 },
  { item: 102001, count: 10, limit: 5, money: ITEM_ZUANSHI, price: 360 },
  { item: ITEM_SHOULINGDAN, count: 100, limit: 0, money: ITEM_GOLD, price: 60_000 },
  { item: 401001, count: 10, limit: 5, money: ITEM_ZUANSHI, price: 360 },
  { item: iconOf('box', 10), count: 1, limit: 1, cost: 12 },
  { item: iconOf('gem', 15), count: 1, limit: 2, money: ITEM_ZUANSHI, price: 280 },
];
/** So many of them are there in a week, and others in the next one. */
const SHOWN = 9;
const productOf = ({ cost = 0 }: Offer, i: number) => product(FIRST_ID + i, cost, '特惠商城');

const week = rounds(7);
/**
 * The nine move on by 5 places with each week passed and wrap round the list of 12. First come
 * places 0 to 8, then 5 to 11 with 0 and 1.
 */
const shownTo = (player: Player) =>
  Array.from({ length: SHOWN }, (_, i) => (i + 5 * week(player).passed) % offers.length);
/**
 * Counts are kept for all offers, not just the nine shown, so that a place means the same in any
 * week.
 */
const shop = week.state('ownShop', () => ({ bought: offers.map(() => 0) }));
const gift = day.state('ownShopGift', () => ({ isTaken: false }));

/**
 * Both ways of buying end here, after the payment, so that each is counted against the limit.
 */
function give(player: Player, i: number, count: number) {
  const { item, count: each } = offers[i];
  shop(player).bought[i] += count;
  reward(player, { [item]: each * count });
}

cityIcons({ [Panel.OWN_SHOP]: { name: '特惠商城', order: 9, isRight: true } });
events({
  [Panel.OWN_SHOP]: {
    name: '特惠商城',
    show(player, { panelId }) {
      const { bought } = shop(player);
      player.send.GC_OWNSHOP_QUERY({
        panelId,
        limitType: WEEKLY,
        dailyState: Number(!gift(player).isTaken),
        goods: shownTo(player).map((i) => {
          const offer = offers[i];
          return {
            index: i + 1,
            item: itemInfo(offer.item, offer.count),
            costItem: offer.money ? [{ ...itemInfo(offer.money, offer.price ?? 0), price: offer.price }] : [],
            BuyItem: offer.cost ? [productOf(offer, i)] : [],
            maxCanBuy: offer.limit,
            nowCnt: bought[i],
            needZhanDouLi: offer.power ?? 0,
          };
        }),
      });
    },
    // The index comes from the client, so it must be among those shown this week and sold for
    // `money`. A count below 1 stops here, or it would lower what is counted as bought.
    claim(player, index, count) {
      const offer = offers[index - 1];
      if (!shownTo(player).includes(index - 1) || !offer.money || count < 1) return;
      // The whole count must fit: with 2 of 3 bought, asking for 2 more is refused and not cut to
      // 1. A limit of 0 makes this falsy.
      const isOver = offer.limit && shop(player).bought[index - 1] + count > offer.limit;
      if (isOver) player.refuse('已达到购买上限');
      else if (role(player).zhandouli < (offer.power ?? 0)) player.refuse('战力不足');
      else if (take(player, { [offer.money]: (offer.price ?? 0) * count })) give(player, index - 1, count);
    },
    offers: (player) =>
      shownTo(player).flatMap((i) => {
        // Only what is sold for money and not yet used up; the rest goes through `claim`.
        const offer = offers[i];
        return offer.cost && shop(player).bought[i] < offer.limit ? [productOf(offer, i)] : [];
      }),
    bought: (player, buyId) => give(player, buyId - FIRST_ID, 1),
    isRed: (player) => !gift(player).isTaken,
  },
});

/**
 * The daily gift has its own state by the day, apart from the weekly counts, and `isRed` shows
 * while it waits.
 */
const withOwnShop = withEventOn(Panel.OWN_SHOP);
answer({
  CG_OWNSHOP_DAY_REWARD(player, activityId) {
    withOwnShop(player, activityId, () => {
      const mine = gift(player);
      if (mine.isTaken) return player.refuse('今日已领取');
      mine.isTaken = true;
      reward(player, { [ITEM_ZUANSHI]: 20 });
      player.send.GC_OWNSHOP_DAY_REWARD();
    });
  },
});
