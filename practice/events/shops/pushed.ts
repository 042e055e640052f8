// Packs that are offered for an hour.
import { HOUR } from '../../../src/base/durations';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { day, type Goods, type Player, playersHere, reward, seconds, switches } from '../../kit';
import { product } from '../../purchases';
import { listOf } from '../../role';
import { events, showIcon, turns } from '../frame';
import { cityIcons } from '../icons';

/**
 * Product numbers are this plus the place of the pack, so 701 to 703 are in use.
 */
const FIRST_ID = 701;
/** How many times the ingots come that the same money buys elsewhere, by the class that clients know. */
const rebates = [6, 8, 10, 12, 15, 18];
/**
 * `fanli` counts from 1 and picks the rebate: a cost of 30 in class 2 gives 10 * 30 * 8 = 2400
 * ingots. `more` is spread last, so ingots named there would replace these.
 */
const worth = (cost: number, fanli: number, more: Goods) => ({
  cost,
  fanli,
  goods: { [ItemConst.ITEM_ZUANSHI]: 10 * cost * rebates[fanli - 1], ...more },
});
const offers: readonly { desc: string; cost: number; fanli: number; goods: Goods }[] = [
  { desc: '新的征程，粮草先行！', ...worth(6, 1, { [ItemConst.ITEM_YINGHUN]: 2000 }) },
  { desc: '良将难求，错过不再！', ...worth(30, 2, { [ItemConst.ITEM_YINGHUN]: 12_000 }) },
  { desc: '兵贵神速，更上一层！', ...worth(68, 3, { [ItemConst.ITEM_SHOULINGDAN]: 900 }) },
];

/** They come each day, and whenever somebody says so. */
const packs = day.state('pushedPacks', () => ({ since: seconds(), bought: [] as number[] }));

/** Those that the player can still buy. */
function offersTo(player: Player) {
  // All packs share one `since` but last differently: one, two and three hours by their place,
  // unless `turns.left` is set and holds for all. `bought` keeps ids from 1, hence `i + 1`.
  const { since, bought } = packs(player);
  return offers.flatMap((offer, i) => {
    const leftTime = since + (turns.left || HOUR * (i + 1)) - seconds();
    return leftTime > 0 && !bought.includes(i + 1) ? [{ ...offer, i, leftTime }] : [];
  });
}

/**
 * Sends only the packs that are left. Each keeps the id of its place in `offers`, so the ids can
 * have gaps.
 */
const offer = (player: Player) =>
  player.send.GC_PRESENT_TUISONGLIBAO_QUERY({
    gifts: offersTo(player).map(({ desc, cost, fanli, goods, i, leftTime }) => ({
      id: i + 1,
      desc,
      fanli,
      leftTime,
      reward: listOf(goods),
      giftVipExp: 10 * cost,
      buyItem: product(FIRST_ID + i, cost, desc),
    })),
  });

export const pushed = switches('gifts', {
  push: {
    about: 'Offers packs to everybody',
    run() {
      // For everybody here the time starts afresh and bought packs can be bought again. This comes
      // before `offer` and `showIcon`, which tell what the state then holds.
      for (const player of playersHere()) {
        Object.assign(packs(player), { since: seconds(), bought: [] });
        offer(player);
        showIcon(player, Panel.PUSHED_GIFTS);
      }
    },
  },
});

cityIcons({
  [Panel.PUSHED_GIFTS]: {
    name: '限时特惠',
    order: 7,
    isRight: true,
    hasTime: true,
    // The icon stays as long as the pack that lasts longest. The check for length is needed, since
    // `Math.max` of nothing is `-Infinity`.
    now(player) {
      const offered = offersTo(player);
      return offered.length ? { left: Math.max(...offered.map(({ leftTime }) => leftTime)) } : undefined;
    },
  },
});
events({
  [Panel.PUSHED_GIFTS]: {
    name: '限时特惠',
    show: offer,
    offers: (player) => offersTo(player).map(({ desc, cost, i }) => product(FIRST_ID + i, cost, desc)),
    // The number leads back to the id: 702 is pack 2. Goods are looked up in `offers` and not in
    // `offersTo`, which no longer has the pack once its id is in `bought`.
    bought(player, buyId) {
      const giftId = buyId - FIRST_ID + 1;
      packs(player).bought.push(giftId);
      player.send.GC_PRESENT_TUISONGLIBAO_BUY({ giftId });
      reward(player, offers[giftId - 1].goods);
    },
  },
});
