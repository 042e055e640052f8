// Packs for money around the hero of an event, and a free box each day.

import { EVENTS } from '../../items/ways';
import { product } from '../../purchases';
import { day, type Goods, gives, ItemConst, listOf, type Player, type PracticeEvent, reward, roundOf } from '../kit';
import { marksOf } from '../shops/marks';
import { type Summon, TOKEN } from './summons';

/**
 * Builds pages that sell packs for money and give a free box by the day. giftShop does the work
 * for any such event, and summonGifts supplies the packs and the token for the summons. Purchases
 * are counted by buy id within the round of the page, while the free boxes of all these shops
 * share one list of page ids.
 */
const { ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_SHOULINGDAN } = ItemConst;

const TIMES = 2;
export interface Pack {
  cost: number;
  goods: Goods;
}
/**
 * The place of a pack sets its buy id. An event whose firstOffer is 1201 sells these as 1201 to
 * 1204, so another order would change what an id buys.
 */
const packs: readonly Pack[] = [
  { cost: 6, goods: { [TOKEN]: 2, [ITEM_YINGHUN]: 8000 } },
  { cost: 30, goods: { [TOKEN]: 12, [ITEM_ZUANSHI]: 300, [ITEM_YINGHUN]: 30_000 } },
  { cost: 98, goods: { [TOKEN]: 40, [ITEM_ZUANSHI]: 980, [ITEM_JINJIEGUO]: 1500 } },
  { cost: 198, goods: { [TOKEN]: 132, [ITEM_ZUANSHI]: 1980, [ITEM_SHOULINGDAN]: 1200 } },
];
const daily: Goods = { [ITEM_ZUANSHI]: 30 };
/** By the panel ids of the pages. */
const boxes = day.state('freeBoxes', () => ({ taken: [] as number[] }));

/** The same for any event that sells packs. */
interface GiftShop extends Pick<Summon, 'gifts' | 'firstOffer'> {
  name: string;
  packs: readonly Pack[];
  /** Marked where it is a good buy. */
  token: number;
}

export const summonGifts = (about: Pick<Summon, 'gifts' | 'firstOffer'>) =>
  giftShop({ ...about, name: '神将礼包', packs, token: TOKEN });

export function giftShop({ gifts, firstOffer, name, packs, token }: GiftShop): PracticeEvent {
  const round = roundOf(gifts);
  /** How many of the packs, by their numbers. */
  const shop = round.state(`packs ${gifts}`, () => ({ bought: {} as Record<number, number> }));
  gives(EVENTS, () => packs.map(({ goods }) => goods));
  const isBoxFull = (player: Player) => !boxes(player).taken.includes(gifts);
  const offers = packs.map(({ cost }, i) => product(firstOffer + i, cost, name));
  // No entry means nothing bought yet, so the full two are left.
  const leftOf = (player: Player, buyId: number) => TIMES - (shop(player).bought[buyId] ?? 0);
  return {
    round,
    name,
    show(player, at) {
      player.send.GC_ABS_ACT_PREMIUM_GIFT_QUERY({
        ...at,
        gifts: packs.map(({ goods }, i) => ({
          id: i + 1,
          item: listOf(goods),
          cnt: leftOf(player, firstOffer + i),
          buyMsg: offers[i],
        })),
        dailyStatus: Number(isBoxFull(player)),
        dailyItems: listOf(daily),
        cornerMarks: marksOf(packs, token),
      });
    },
    claim(player) {
      if (!isBoxFull(player)) return;
      // The box is marked before the reward is given, so a second claim on the same day stops at
      // the check above.
      boxes(player).taken.push(gifts);
      reward(player, daily);
    },
    isRed: isBoxFull,
    // A pack bought twice drops out, while the others stay on sale.
    offers: (player) => offers.filter(({ buyID }) => leftOf(player, buyID) > 0),
    bought(player, buyId) {
      const { bought } = shop(player);
      bought[buyId] = (bought[buyId] ?? 0) + 1;
      // This turns the id back into a place: 1203 minus 1201 is 2, the pack for 98.
      reward(player, packs[buyId - firstOffer].goods);
    },
  };
}
