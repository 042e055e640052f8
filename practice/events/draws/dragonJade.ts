// What the coins of the dragons buy: gear for another job, and treasures from the sea. Beside them stand packs of generals.
import { ItemConst } from '../../../src/data/ItemConst';
import { catalogue } from '../../items/catalogue';
import { pieceFor } from '../../items/gear';
import { product } from '../../purchases';
import { listOf } from '../../role';
import { exchange } from '../exchange';
import { answer, events, type Goods, give, itemInfo, Panel, type PracticeEvent, reward, rounds, take } from '../kit';

/**
 * Registers a page for exchanging gear, a shop paid in sea coins and one page for each pack of
 * generals. The two answers below handle the gear: the query shows a piece and its price, and the
 * change works the piece out again from the item's id before it takes anything. The packs share
 * one counter, keyed by page, which their pages read and each purchase raises.
 */
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_JINJIEGUO, ITEM_YINGHUN } = ItemConst;
const { ITEM_TREASYRE_POINTS: JADE, ITEM_TREASYRE_POINTS2: SEA_COIN, ITEM_SHOULINGDAN } = ItemConst;

const round = rounds(7);
/**
 * The query and the change both read this, so the price shown is also the price taken.
 */
const PRICE: Goods = { [JADE]: 20, [ITEM_GOLD]: 50_000 };

events({
  [Panel.GEAR_EXCHANGE]: { name: '装备置换', round, show() {} },
  [Panel.DRAGON_EXCHANGE]: exchange({
    name: '龙宫兑换',
    round,
    money: SEA_COIN,
    content: '龙宫珍宝，以沧海币兑换。',
    offers: [
      { item: ITEM_SHENJIANGLING, count: 5, price: 60, limit: 2 },
      { item: ITEM_ZHAOJINLIN, count: 2, price: 20, limit: 10, off: 80 },
      { item: 801005, count: 10, price: 80, limit: 3 },
      { item: ITEM_JINJIEGUO, count: 300, price: 12, limit: 20, off: 75 },
      { item: ITEM_YINGHUN, count: 6000, price: 10, limit: 20 },
      { item: ITEM_SHOULINGDAN, count: 200, price: 15, limit: 10 },
    ],
  }),
});

answer({
  /** Only the place on a hero is known: there is one piece for each job. */
  CG_ABS_ACT_DRAWTREASURE_EQUIP_QUERY(player, place, job) {
    const piece = pieceFor(place, job);
    if (!piece) return player.refuse('该装备不能置换');
    player.send.GC_ABS_ACT_DRAWTREASURE_EQUIP_QUERY({
      item: itemInfo(piece.id, 1),
      costs: [JADE, ITEM_GOLD].map((id) => itemInfo(id, PRICE[id])),
    });
  },
  CG_ABS_ACT_DRAWTREASURE_EQUIP_CHANGE(player, id, job) {
    const old = catalogue.get(id);
    // The gear must name a job, and a different one from the job asked for. Otherwise there is no
    // piece and the request is refused.
    const piece = old?.equip?.[0]?.job && old.equip[0].job !== job ? pieceFor(old.subType ?? 0, job) : undefined;
    if (!piece) return player.refuse('该装备不能置换');
    // The old piece goes as part of the price, in the same call as the jade and the gold. The new
    // one is given only when that call succeeds.
    if (!take(player, { ...PRICE, [id]: 1 })) return;
    give(player, { [piece.id]: 1 });
    player.send.GC_ABS_ACT_DRAWTREASURE_EQUIP_CHANGE({ item: itemInfo(piece.id, 1) });
  },
});

const TIMES = 2;
/** Who comes with them, and the first of what they bring. */
const generals: readonly [page: Panel, buyID: number, model: number, fragment: number][] = [
  [Panel.GENERAL_GIFT, 2951, 201003, 801005],
  [Panel.GENERAL_GIFT_3085, 2952, 502001, 801004],
  [Panel.GENERAL_GIFT_4306, 2953, 301001, 801005],
  [Panel.GENERAL_GIFT_4406, 2954, 601003, 801004],
];
const bought = round.state('generalGifts', () => ({ by: {} as Record<number, number> }));

for (const [page, buyID, model, fragment] of generals) {
  const goods: Goods = { [fragment]: 50, [ITEM_ZUANSHI]: 980, [ITEM_SHENJIANGLING]: 10, [ITEM_YINGHUN]: 30_000 };
  const offer = product(buyID, 98, '名将豪礼');
  const event: PracticeEvent = {
    name: '名将豪礼',
    round,
    show(player, at) {
      player.send.GC_ABS_ACT_PREMIUM_GIFT_QUERY({
        ...at,
        gifts: [
          {
            id: 1,
            item: listOf(goods),
            cnt: TIMES - (bought(player).by[page] ?? 0),
            buyMsg: offer,
            giftVipExp: 980,
            model,
          },
        ],
      });
    },
    // With one bought, 1 < 2 still holds; after the second the list is empty and the page offers
    // nothing more.
    offers: (player) => ((bought(player).by[page] ?? 0) < TIMES ? [offer] : []),
    bought(player) {
      // The name of a method is not in scope within its own body, so this calls the counter
      // declared above and not the method itself.
      const { by } = bought(player);
      by[page] = (by[page] ?? 0) + 1;
      reward(player, goods);
    },
  };
  events({ [page]: event });
}
