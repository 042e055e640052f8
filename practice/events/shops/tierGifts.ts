// Three packs that are there again every day, and cost less together.
import { ItemConst } from '../../../src/data/ItemConst';
import { product } from '../../purchases';
import { day, events, type Goods, listOf, Panel, type Player, type PracticeEvent, reward, roundOf } from '../kit';
import { marksOf } from './marks';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

const packs: readonly { cost: number; goods: Goods }[] = [
  { cost: 6, goods: { [ITEM_ZUANSHI]: 60, [ITEM_GOLD]: 60_000, [ITEM_YINGHUN]: 3000 } },
  { cost: 30, goods: { [ITEM_ZUANSHI]: 360, [ITEM_ZHAOJINLIN]: 5, [ITEM_JINJIEGUO]: 400 } },
  { cost: 98, goods: { [ITEM_ZUANSHI]: 1960, [ITEM_ZHAOJINLIN]: 10, [ITEM_SHENJIANGLING]: 5 } },
];
/**
 * The place of the bundle, just behind the packs: they have 0 to 2, it has 3.
 */
const ALL = packs.length;
/**
 * Bought one by one, the three cost 6 + 30 + 98 = 134.
 */
const PRICE_OF_ALL = 108;

/**
 * One list serves all the pages. It keeps offer numbers and not places, so that a pack bought on
 * one page stays open on the others.
 */
const today = day.state('tierGifts', () => ({ bought: [] as number[] }));

/**
 * Each page uses four numbers from `firstOffer` on, such as 2151 to 2154, and these must not
 * overlap with another's.
 */
function tierGifts(page: Panel, name: string, firstOffer: number): Partial<Record<Panel, PracticeEvent>> {
  const offers = [...packs.map(({ cost }) => cost), PRICE_OF_ALL].map((cost, i) => product(firstOffer + i, cost, name));
  // The bundle is left only while none of its packs has been bought today, or one would be had
  // twice.
  const isLeft = (player: Player, place: number) => {
    const places = place === ALL ? packs.map((_, i) => i) : [place];
    return places.every((i) => !today(player).bought.includes(firstOffer + i));
  };
  const event: PracticeEvent = {
    name,
    round: roundOf(page),
    // The bundle has no entry in `packs` and so shows no goods of its own. By ingots for the
    // money, 10, 12 and 20, the second pack is marked as better and the third as double.
    show(player, at) {
      player.send.GC_ABS_ACT_PREMIUM_GIFT_QUERY({
        ...at,
        gifts: offers.map((buyMsg, i) => ({
          id: i + 1,
          item: listOf(packs[i]?.goods ?? {}),
          cnt: Number(isLeft(player, i)),
          buyMsg,
        })),
        oneKeyGiftId: ALL + 1,
        cornerMarks: marksOf(packs, ITEM_ZUANSHI),
      });
    },
    offers: (player) => offers.filter((_, i) => isLeft(player, i)),
    bought(player, buyId) {
      const place = buyId - firstOffer;
      // The bundle is entered as its three packs and never under its own number, which closes all
      // four offers for the day.
      for (const [i, { goods }] of packs.entries()) {
        if (place !== ALL && place !== i) continue;
        today(player).bought.push(firstOffer + i);
        reward(player, goods);
      }
    },
  };
  return { [page]: event };
}

events({
  ...tierGifts(Panel.WEALTH_GOD_GIFTS, '财神礼包', 2151),
  ...tierGifts(Panel.OPENING_GIFTS, '开服礼包', 2161),
  ...tierGifts(Panel.OPENING_GIFTS_3096, '合服礼包', 2171),
  ...tierGifts(Panel.NATIONAL_DAY_GIFTS, '国庆特惠', 2181),
});
