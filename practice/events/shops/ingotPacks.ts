// Packs for ingots, of which a player can have a few while an event runs.

import { FIREWORK_POWDER } from '../../items/money';
import { events, type Goods, ItemConst, listOf, Panel, type PracticeEvent, reward, roundOf, take } from '../kit';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_SHOULINGDAN } =
  ItemConst;

/**
 * `price` is in ingots, and `limit` is how many a player may buy in one round.
 */
interface Pack {
  price: number;
  limit: number;
  goods: Goods;
}

/**
 * The counts are kept under `name`, so each page needs a name of its own. They go by the place in
 * `packs`, as do the ids, so the order of a list must not change while a round runs.
 */
function ingotPacks(page: Panel, name: string, packs: readonly Pack[]): Partial<Record<Panel, PracticeEvent>> {
  const round = roundOf(page);
  const shop = round.state(`ingotPacks ${name}`, () => ({ bought: packs.map(() => 0) }));
  const event: PracticeEvent = {
    name,
    round,
    // `cnt` is what can still be bought: a limit of 10 with 4 bought tells 6.
    show(player, at) {
      const { bought } = shop(player);
      player.send.GC_ABS_ACT_DIAMOND_BOX_QUERY({
        ...at,
        boxes: packs.map(({ price, limit, goods }, i) => ({
          id: i + 1,
          price,
          reward: listOf(goods),
          cnt: limit - bought[i],
        })),
      });
    },
    // Ids count from 1, and an unknown one is passed over in silence. The limit is checked before
    // `take`, so that a refused purchase costs nothing; goods come only after the ingots are paid.
    // With a limit of 3, the fourth claim is refused.
    claim(player, id) {
      const { bought } = shop(player);
      const pack = packs[id - 1];
      if (!pack) return;
      if (bought[id - 1] >= pack.limit) return player.refuse('已达到购买上限');
      if (!take(player, { [ITEM_ZUANSHI]: pack.price })) return;
      bought[id - 1]++;
      reward(player, pack.goods);
    },
  };
  return { [page]: event };
}

/** Around the heroes of the season: all that makes them strong. */
const forHeroes: readonly Pack[] = [
  { price: 60, limit: 5, goods: { [ITEM_YINGHUN]: 6000, [ITEM_GOLD]: 30_000 } },
  { price: 180, limit: 3, goods: { [ITEM_JINJIEGUO]: 500, [ITEM_YINGHUN]: 12_000 } },
  { price: 380, limit: 2, goods: { [ITEM_SHENJIANGLING]: 3, [ITEM_JINJIEGUO]: 600 } },
  { price: 980, limit: 1, goods: { [ITEM_SHENJIANGLING]: 9, [ITEM_SHOULINGDAN]: 500, [ITEM_ZHAOJINLIN]: 3 } },
];

// The last three pages share one list of packs but not their counts, since their names differ:
// buying on one leaves the others full.
events({
  ...ingotPacks(Panel.INGOT_PACKS, '元宝礼包', [
    { price: 30, limit: 10, goods: { [ITEM_GOLD]: 40_000 } },
    { price: 120, limit: 5, goods: { [ITEM_ZHAOJINLIN]: 1, [ITEM_YINGHUN]: 3000 } },
    { price: 300, limit: 3, goods: { [ITEM_ZHAOJINLIN]: 2, [ITEM_JINJIEGUO]: 400, [ITEM_GOLD]: 100_000 } },
    { price: 880, limit: 1, goods: { [ITEM_ZHAOJINLIN]: 8, [ITEM_SHENJIANGLING]: 2, [ITEM_SHOULINGDAN]: 300 } },
  ]),
  ...ingotPacks(Panel.NATIONAL_DAY_PACKS, '国庆礼包', [
    { price: 50, limit: 5, goods: { [FIREWORK_POWDER]: 10, [ITEM_GOLD]: 20_000 } },
    { price: 150, limit: 3, goods: { [FIREWORK_POWDER]: 30, [ITEM_YINGHUN]: 4000 } },
    { price: 450, limit: 2, goods: { [FIREWORK_POWDER]: 80, [ITEM_ZHAOJINLIN]: 4 } },
    { price: 960, limit: 1, goods: { [FIREWORK_POWDER]: 150, [ITEM_SHENJIANGLING]: 6, [ITEM_JINJIEGUO]: 800 } },
  ]),
  ...ingotPacks(Panel.INGOT_PACKS_3086, '神魔礼包', forHeroes),
  ...ingotPacks(Panel.INGOT_PACKS_4307, '群星礼包', forHeroes),
  ...ingotPacks(Panel.INGOT_PACKS_4407, '仙缘礼包', forHeroes),
});
