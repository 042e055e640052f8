// Packs that are there again every day, every week and every month. The first one is free.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { events, type PracticeEvent } from '../events/frame';
import { type Goods, gives, type Player, reward, rounds } from '../kit';
import { product } from '../purchases';
import { listOf } from '../role';

const FIRST_ID = 840;
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

/**
 * The place of a price is also the number of the pack within its kind, and the 0 in front marks
 * the free one.
 */
const kinds = [
  { page: Panel.DAILY_PACKS, name: '每日礼包', days: 1, prices: [0, 6, 12, 30] },
  { page: Panel.WEEKLY_PACKS, name: '每周礼包', days: 7, prices: [0, 30, 68, 98] },
  { page: Panel.MONTHLY_PACKS, name: '每月礼包', days: 30, prices: [0, 98, 198, 328] },
] as const;

/**
 * The free pack and the first paid one can be had once, the next twice and the last three times.
 */
const limitOf = (i: number) => (i ? i : 1);
/**
 * Goods grow with the price. For 12 it is 120, 240 and 3600 of ITEM_YINGHUN. For 98 it is 980,
 * 1960, then 98 / 15 rounded up to 7 and 98 / 60 rounded up to 2.
 */
const goodsOf = (price: number): Goods => {
  if (!price) return { [ITEM_ZUANSHI]: 20, [ITEM_GOLD]: 20_000 };
  const goods: Goods = { [ITEM_ZUANSHI]: 10 * price, [ITEM_JINJIEGUO]: 20 * price };
  if (price > 20) goods[ITEM_ZHAOJINLIN] = Math.ceil(price / 15);
  else goods[ITEM_YINGHUN] = 300 * price;
  if (price > 90) goods[ITEM_SHENJIANGLING] = Math.ceil(price / 60);
  return goods;
};

events(
  Object.fromEntries(
    kinds.map(({ page, name, days, prices }, kind): [Panel, PracticeEvent] => {
      // Each kind owns four ids in a row: weekly packs start at 844, so the third of them is 846.
      // A fifth price in a kind would run into the ids of the next.
      const idOf = (i: number) => FIRST_ID + 4 * kind + i;
      const round = rounds(days);
      /** How many of each pack, by their numbers. */
      const sold = round.state(`limitedPacks ${days}`, () => ({ bought: {} as Record<number, number> }));
      const leftOf = (player: Player, id: number) => limitOf(id - idOf(0)) - (sold(player).bought[id] ?? 0);
      // Serves both the free claim and the paid purchase, so the limit and the count are handled
      // in one place.
      const give = (player: Player, id: number) => {
        const price = prices[id - idOf(0)];
        // Compares with undefined because the price of the free pack is 0 and must pass. An id of
        // another kind has no price here and is refused.
        if (price === undefined || leftOf(player, id) <= 0) return player.refuse('已达到购买上限');
        const { bought } = sold(player);
        bought[id] = (bought[id] ?? 0) + 1;
        reward(player, goodsOf(price));
      };
      return [
        page,
        {
          name,
          show(player) {
            player.send.GC_RICHANGLIBAO_QUERY({
              type: kind + 1,
              leftTime: round(player).left,
              gifts: prices.map((price, i) => ({
                id: idOf(i),
                item: listOf(goodsOf(price)),
                cnt: leftOf(player, idOf(i)),
                buyItem: price ? [product(idOf(i), price, name)] : [],
              })),
            });
          },
          // Paid packs cannot be claimed, only bought; other ids are ignored.
          claim: (player, id) => (id === idOf(0) ? give(player, id) : undefined),
          isRed: (player) => leftOf(player, idOf(0)) > 0,
          // The free pack is skipped because its price is 0, so it never becomes a product.
          offers: (player) =>
            prices.flatMap((price, i) => (price && leftOf(player, idOf(i)) > 0 ? [product(idOf(i), price, name)] : [])),
          bought: give,
        },
      ];
    }),
  ),
);

gives(Panel.WEEKLY_PACKS, () => kinds[1].prices.map(goodsOf));
