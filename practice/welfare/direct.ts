// Packs that are bought on the spot.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { events } from '../events/frame';
import { cityIcons } from '../events/icons';
import { type Goods, type Player, reward, rounds } from '../kit';
import { product } from '../purchases';
import { listOf } from '../role';

/**
 * Product ids follow the order of the packs, from 890 for the first to 893 for the fourth. Moving
 * a pack changes the id it is sold under.
 */
const FIRST_ID = 890;
const { ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_SHOULINGDAN } = ItemConst;

const packs: readonly { price: number; limit: number; goods: Goods }[] = [
  { price: 1, limit: 1, goods: { [ITEM_ZUANSHI]: 60, [ITEM_YINGHUN]: 2000 } },
  { price: 12, limit: 2, goods: { [ITEM_ZUANSHI]: 120, [ITEM_ZHAOJINLIN]: 5, [ITEM_SHOULINGDAN]: 80 } },
  { price: 30, limit: 2, goods: { [ITEM_ZUANSHI]: 300, [ITEM_ZHAOJINLIN]: 12, [ITEM_JINJIEGUO]: 1200 } },
  {
    price: 98,
    limit: 3,
    goods: {
      [ITEM_ZUANSHI]: 980,
      [ITEM_SHENJIANGLING]: 12,
      [ITEM_ZHAOJINLIN]: 20,
      [ITEM_JINJIEGUO]: 4000,
      [ITEM_YINGHUN]: 40_000,
    },
  },
];
const round = rounds(3);
/**
 * One counter for each pack, matched by position alone, so this list and the packs must keep the
 * same order and length.
 */
const sold = round.state('directPacks', () => ({ bought: packs.map(() => 0) }));
/**
 * The second pack has a limit of 2, so after one purchase 1 is left.
 */
const leftOf = (player: Player, i: number) => packs[i].limit - sold(player).bought[i];
const productOf = (i: number) => product(FIRST_ID + i, packs[i].price, '限时直购');

cityIcons({ [Panel.TIMED_RECHARGE]: { name: '限时直购', order: 14, isRight: true, hasTime: true } });
events({
  [Panel.TIMED_RECHARGE]: {
    name: '限时直购',
    round,
    show(player, about) {
      player.send.GC_ABS_ACT_PREMIUM_GIFT_QUERY({
        ...about,
        gifts: packs.map(({ goods }, i) => ({
          id: i + 1,
          item: listOf(goods),
          cnt: leftOf(player, i),
          buyMsg: productOf(i),
        })),
      });
    },
    // The position has to survive the filtering, since the product id is made from it. That is why
    // sold-out packs are dropped within flatMap and not by a filter before it, which would shift
    // the ids of those behind.
    offers: (player) => packs.flatMap((_, i) => (leftOf(player, i) > 0 ? [productOf(i)] : [])),
    // Turns the product id back into a position: 892 - 890 = 2 is the pack for 30.
    bought(player, buyId) {
      sold(player).bought[buyId - FIRST_ID]++;
      reward(player, packs[buyId - FIRST_ID].goods);
    },
  },
});
