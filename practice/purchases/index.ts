// What is paid with money: the check before it, vouchers, and a cashier who takes no real money.
import { ItemConst } from '../../src/data/ItemConst';
import type { BuyItemInfo } from '../../src/net/records';
import { playerOf } from '../frame/server';
import { services } from '../frame/services';
import { answer, Deed, deed, type Given, type Player, state, switches, take } from '../kit';
import { sendGift } from '../mail';
import { cashierPage, closedPage } from './cashier';

export interface Offer {
  item: Given<BuyItemInfo>;
  /** Gives the player what was paid for. */
  bought(): void;
}

const sellers: ((player: Player) => readonly Offer[])[] = [];

/** What a family sells at the moment: `sells((player) => [{ item: product(5, 30, '月卡'), bought: () => ... }])` */
export const sells = (offers: (player: Player) => readonly Offer[]) => {
  sellers.push(offers);
};

/** Something that costs money. */
export const product = (buyID: number, cost: number, name: string, more: Given<BuyItemInfo> = {}) =>
  ({ buyID, cost, firstCost: cost, name, desc: name, region: 'CN', ...more }) satisfies Given<BuyItemInfo>;

/** All that is for sale, by its number. */
export function offersFor(player: Player): ReadonlyMap<number, Offer> {
  const all = new Map<number, Offer>();
  for (const offer of sellers.flatMap((offers) => offers(player))) {
    const { buyID = 0, name } = offer.item;
    const other = all.get(buyID);
    if (other) throw new Error(`Two offers have the number ${buyID}: ${other.item.name} and ${name}`);
    all.set(buyID, offer);
  }
  return all;
}

type Payment = (player: Player, item: Given<BuyItemInfo>, paid: number) => void;
const payments: Payment[] = [];

/** Hears of everything that somebody has paid for, and how much that was. */
export const whenPaid = (run: Payment) => {
  payments.push(run);
};

/** Some things cost less the first time. */
const priceOf = ({ isFirst, firstCost = 0, cost = 0 }: Given<BuyItemInfo>) => (isFirst ? firstCost : cost);

function deliver(player: Player, { item, bought }: Offer, paid = priceOf(item)) {
  deed(player, Deed.PAYMENT, paid);
  for (const hear of payments) hear(player, item, paid);
  bought();
}

const INGOTS = 10;
/** An event may end while somebody pays: then he has ingots for his money, as many as it buys elsewhere. */
const instead = (player: Player, buyId: number, paid: number): Offer => ({
  item: product(buyId, paid, '元宝'),
  bought() {
    const goods = { [ItemConst.ITEM_ZUANSHI]: INGOTS * paid };
    sendGift(player, '充值补偿', '您付款时商品已经下架，这是与付款等价的元宝。', goods);
  },
});

function withOffer(player: Player, buyId: number, run: (offer: Offer) => void) {
  const offer = offersFor(player).get(buyId);
  if (offer) run(offer);
  else player.refuse('商品已下架');
}

const purchases = switches('purchases', {
  way: { about: 'How players of chat apps pay: 0 by the app itself, 1 in another way', value: 0 },
});

/** What an app has taken from the player, who has got nothing for it yet. */
const till = state('till', () => ({ money: 0 }));

answer({
  CG_BUY_CHECK(player, buyId) {
    withOffer(player, buyId, ({ item }) => player.send.GC_BUY_CHECK({ code: purchases.way, buyItem: item }));
  },
  /** Whoever says that he has paid is believed as far as there is money. */
  CG_TENCENT_BUY(player, _kind, _account, _sessionKey, _pf, _coins, buyId) {
    const mine = till(player);
    const offer = offersFor(player).get(buyId) ?? instead(player, buyId, mine.money);
    const price = priceOf(offer.item);
    if (!mine.money || mine.money < price) return;
    mine.money -= price;
    deliver(player, offer, price);
  },
  CG_BUY_VOUCHER(player, buyId) {
    withOffer(player, buyId, (offer) => {
      const { noCash, cost = 0 } = offer.item;
      if (!noCash && take(player, { [ItemConst.ITEM_DJQ]: cost })) deliver(player, offer, cost);
    });
  },
});

services({
  /** Where the game's page sends those who pay. */
  '/practice/pay'({ query, body }) {
    const result = new URLSearchParams(body).get('result');
    if (!result) return cashierPage(query);
    const player = playerOf(query.get('account') ?? '');
    const [buyId, money] = [Number(query.get('payid')), Number(query.get('money'))];
    if (result === 'paid' && !buyId) till(player).money += money;
    else if (result === 'paid') deliver(player, offersFor(player).get(buyId) ?? instead(player, buyId, money));
    if (result === 'refused') player.refuse('支付失败');
    return closedPage(result);
  },
});
