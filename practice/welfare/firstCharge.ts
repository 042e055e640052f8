// The first ingots that a player buys bring gifts on three days, and many of them bring more.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { dayOf, events, type PracticeEvent } from '../events/frame';
import { cityIcons } from '../events/icons';
import { type Goods, type Player, reward, state } from '../kit';
import { whenPaid } from '../purchases';
import { listOf } from '../role';
import { paidInAll } from './payments';

const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING } = ItemConst;

interface Gift {
  /** As clients know it. */
  id: number;
  page: Panel;
  name: string;
  /**
   * Compared with all that the player has ever paid, not with a single payment.
   */
  need: number;
  body: number;
  slogan: string;
  /**
   * One entry for each day. Its length also decides when the gift is over.
   */
  days: readonly Goods[];
}
const gifts: readonly Gift[] = [
  {
    id: 1,
    page: Panel.FIRST_RECHARGE_GIFT,
    name: '首充赠礼',
    need: 6,
    body: 203001,
    slogan: '得吾相助，何愁天下不定！',
    days: [
      { [ITEM_ZUANSHI]: 300, 203001: 50, [ITEM_GOLD]: 100_000 },
      { [ITEM_ZHAOJINLIN]: 5, [ITEM_YINGHUN]: 5000 },
      { [ITEM_ZHAOJINLIN]: 10, [ITEM_JINJIEGUO]: 800 },
    ],
  },
  {
    id: 2,
    page: Panel.SECOND_RECHARGE_GIFT,
    name: '100元赠礼',
    need: 100,
    body: 405001,
    slogan: '愿随主公，共赏太平盛世。',
    days: [
      { [ITEM_ZUANSHI]: 860, [ITEM_SHENJIANGLING]: 5 },
      { [ITEM_SHENJIANGLING]: 5, [ITEM_YINGHUN]: 20_000 },
      { [ITEM_SHENJIANGLING]: 10, [ITEM_JINJIEGUO]: 3000 },
    ],
  },
];

/** The day on which so much had been paid, and the gifts that were taken, by the ids of the gifts. */
const first = state('firstCharge', () => ({
  since: {} as Record<number, number>,
  taken: {} as Record<number, number>,
}));

// Runs at each payment and checks both gifts, so one large payment can start them together. The
// ??= keeps the day on which the sum was first reached: if that was day 4, a payment on day 9
// leaves it at 4 and the waiting does not begin anew.
whenPaid((player) => {
  const { since } = first(player);
  for (const { id, need } of gifts) if (paidInAll(player) >= need) since[id] ??= dayOf(player);
});

/**
 * Gives 2 for taken, 1 for ready and 0 for not yet. Here days count from 0: with since at 4, the
 * three days open on days 4, 5 and 6. Without an entry in since, nothing is ready.
 */
function statusOf(player: Player, id: number, day: number) {
  const { since, taken } = first(player);
  // What is stored is the number of the day claimed last, counted from 1. After the first claim it
  // is 1, so day 0 reads as taken and day 1 does not.
  if (day < (taken[id] ?? 0)) return 2;
  return since[id] !== undefined && dayOf(player) >= since[id] + day ? 1 : 0;
}
const isOver = (player: Player, { id, days }: Gift) => (first(player).taken[id] ?? 0) >= days.length;

const eventOf = (gift: Gift): PracticeEvent => {
  const { id, name, body, slogan, days } = gift;
  return {
    id,
    name,
    isOver: (player) => isOver(player, gift),
    show(player) {
      player.send.GC_FIRST_CHARGE_GIFT_QUERY({
        activityId: id,
        paid: 10 * paidInAll(player),
        body,
        slogan,
        isOpen: isOver(player, gift) ? 0 : 1,
        days: days.map((goods, day) => ({ id: day + 1, items: listOf(goods), status: statusOf(player, id, day) })),
      });
    },
    // Clients count days from 1, as show sends them, while statusOf and the list of goods count
    // from 0; hence day - 1 in both places.
    claim(player, day) {
      if (statusOf(player, id, day - 1) !== 1) return player.refuse('不能领取');
      // Stored before the reward is given, so that a second claim for the same day finds status 2
      // and is refused.
      first(player).taken[id] = day;
      reward(player, days[day - 1]);
    },
    isRed: (player) => days.some((_, day) => statusOf(player, id, day) === 1),
  };
};
cityIcons({ [Panel.FIRST_RECHARGE]: { name: '首充', order: 6, isRight: true, lv: 1 } });
// Each gift becomes an event of its own under its page, and both keep their progress in the same
// state, apart by id.
events(Object.fromEntries(gifts.map((gift) => [gift.page, eventOf(gift)])));
