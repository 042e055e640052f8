// Cards that give something at once, and more by mail on each of the days that follow.
import { ItemConst } from '../../../src/data/ItemConst';
import { FIREWORK_POWDER } from '../../items/money';
import { sendGift } from '../../mail';
import { product } from '../../purchases';
import { roundOf } from '../calendar';
import { eachDay, events, type Goods, listOf, Panel, type Player, type PracticeEvent, reward, state } from '../kit';
import { DOUBLE, GREAT } from './marks';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_JINJIEGUO } = ItemConst;
/** Whose things a mark is for. */
const [DAILY, AT_ONCE] = [1, 2];

interface Card {
  name: string;
  offer: number;
  /**
   * In money. The page also tells ten times as much `giftVipExp`: 180 for a cost of 18.
   */
  cost: number;
  /** Whoever buys it for the first time pays less. */
  first?: number;
  oldPrice: number;
  /** On so many days mail comes. */
  days: number;
  /** Twice the ingots that the same money buys elsewhere, and more. */
  now: Goods;
  /**
   * What each mail brings. It needs at least one item, since the page marks the first key, and
   * number keys come in ascending order: the mark goes to the lowest item number, however the
   * goods are written.
   */
  daily: Goods;
}

const cards = {
  [Panel.BLESSING_CARD]: {
    name: '祝福卡',
    offer: 2401,
    cost: 18,
    first: 12,
    oldPrice: 120,
    days: 5,
    now: { [ITEM_ZUANSHI]: 360, [FIREWORK_POWDER]: 20, [ITEM_ZHAOJINLIN]: 3 },
    daily: { [ITEM_ZUANSHI]: 60, [FIREWORK_POWDER]: 6 },
  },
  [Panel.MERGE_SEAL]: {
    name: '合服宝印',
    offer: 2402,
    cost: 30,
    oldPrice: 198,
    days: 6,
    now: { [ITEM_ZUANSHI]: 600, [ITEM_SHENJIANGLING]: 2 },
    daily: { [ITEM_ZUANSHI]: 80, [ITEM_YINGHUN]: 3000 },
  },
  [Panel.MERGE_SEAL_3093]: {
    name: '同心宝印',
    offer: 2403,
    cost: 68,
    oldPrice: 388,
    days: 7,
    now: { [ITEM_ZUANSHI]: 1360, [ITEM_SHENJIANGLING]: 5, [ITEM_GOLD]: 200_000 },
    daily: { [ITEM_ZHAOJINLIN]: 1, [ITEM_JINJIEGUO]: 200 },
  },
} satisfies Partial<Record<Panel, Card>>;
/**
 * The same cards under plain number keys, so that they can be walked through by id, while
 * `satisfies` above still checks each one.
 */
const all: Readonly<Record<number, Card>> = cards;

/** How many mails are still to come, by the cards. Events may end before them. */
const mails = state('cardMails', () => ({ left: {} as Record<number, number> }));

// It goes through all cards and asks nothing about their events, so mails go on after a page has
// closed. A card never bought, or with 0 left, is passed over.
eachDay((player) => {
  const { left } = mails(player);
  for (const [id, { name, daily }] of Object.entries(all)) {
    if (!left[Number(id)]) continue;
    left[Number(id)]--;
    sendGift(player, name, '这是您今日的礼物，祝主公旗开得胜！', daily);
  }
});

/**
 * Two states are kept for a card. `bought` belongs to the round and allows one purchase in each;
 * `ever` has no round and remembers that the lower first price is spent. A card without `first`
 * takes `cost` for it and so is never told as a first purchase.
 */
function cardPage(id: Panel, card: Card): PracticeEvent {
  const round = roundOf(id);
  const { name, offer, cost, first = cost, oldPrice, days, now, daily } = card;
  const bought = round.state(`card ${id}`, () => ({ isBought: false }));
  const ever = state(`card ${id} ever`, () => ({ isBought: false }));
  const productFor = (player: Player) =>
    product(offer, cost, name, { firstCost: first, isFirst: Number(first !== cost && !ever(player).isBought) });
  return {
    name,
    round,
    show(player, { leftTime }) {
      player.send.GC_ABS_ACT_NEW_YEAR_PLAT_CART_QUERY({
        status: Number(bought(player).isBought),
        oldPrice,
        gift: { id: 1, item: listOf(now), cnt: days, giftVipExp: 10 * cost, buyMsg: productFor(player) },
        dailyItems: listOf(daily),
        leftTime,
        cornerMarks: [
          { id: AT_ONCE, jiaoBiao: [{ itemID: ITEM_ZUANSHI, jiaoBiao: DOUBLE }] },
          { id: DAILY, jiaoBiao: [{ itemID: Number(Object.keys(daily)[0]), jiaoBiao: GREAT }] },
        ],
      });
    },
    // Once bought, the card is not offered again until its round begins anew.
    offers: (player) => (bought(player).isBought ? [] : [productFor(player)]),
    bought(player) {
      const { left } = mails(player);
      bought(player).isBought = ever(player).isBought = true;
      // Added and not set, because mails of an earlier round may still be due: with 2 left, a card
      // of 5 days makes 7. They still come one a day, so they last longer.
      left[id] = (left[id] ?? 0) + days;
      reward(player, now);
    },
  };
}

events(Object.fromEntries(Object.entries(all).map(([id, card]) => [id, cardPage(Number(id) as Panel, card)])));
