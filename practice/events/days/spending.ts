// Rewards for spending: one target can be reached each day, and each is higher than the one before.
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { whenDone } from '../../frame/deeds';
import { filled } from '../../items/template';
import { Deed, day, events, type Goods, goals, helps, type Player, type PracticeEvent, rounds, steps } from '../kit';

/**
 * Runs a ladder of daily spending targets in which at most one rung is reached per day. Each
 * finished deed is checked against today's target, and the rung count kept for the round feeds the
 * goals from which rewards are claimed. A flag that lasts one day holds the next rung back until
 * tomorrow.
 */
const { ITEM_ZUANSHI, ITEM_ZHAOJINLIN, ITEM_YINGHUN, ITEM_JINJIEGUO } = ItemConst;
const round = rounds(7);
const DAYS = round.days;
const STEP = 200;
const numbers = Array.from({ length: DAYS }, (_, i) => i + 1);

const kept = round.state('spendingTargets', () => ({ reached: 0 }));
const today = day.state('spendingToday', () => ({ hasReached: false }));

const spent = (player: Player) => day.deeds(player, Deed.SPENDING, ITEM_ZUANSHI);
/** The number of today's target. */
const targetOf = (player: Player) => Math.min(DAYS, kept(player).reached + (today(player).hasReached ? 0 : 1));

// With 2 rungs reached before today, the target is 3 and needs 3 * 200 = 600 spent today. The
// count and the flag must change together: without the flag, a spending of 1000 on the first day
// would climb several rungs at once.
whenDone((player) => {
  const mine = kept(player);
  if (today(player).hasReached || mine.reached >= DAYS || spent(player) < STEP * targetOf(player)) return;
  mine.reached++;
  today(player).hasReached = true;
});

const giftOf = (number: number): Goods => ({
  [ITEM_ZHAOJINLIN]: number,
  [ITEM_YINGHUN]: 800 * number,
  [ITEM_JINJIEGUO]: 60 * number,
});

const gifts = goals(Panel.KING_WAR_TARGETS, round, (player) => steps(numbers, kept(player).reached, giftOf));

const targets: PracticeEvent = {
  name: '消费有礼',
  round,
  show(player, about) {
    const now = targetOf(player);
    player.send.GC_ABS_ACT_CONSUME_TARGET_QUERY({
      ...about,
      nowCnt: spent(player),
      maxCnt: STEP * now,
      targets: gifts.listOf(player).map(({ id, items, state }) => {
        const max = STEP * id;
        // Reached rungs show a full bar, today's shows what was spent, and later ones stay at 0.
        const cur = state ? max : id === now ? spent(player) : 0;
        return { id, cur, max, state, desc: filled('单日消费{1}元宝', max), reward: items };
      }),
    });
  },
  claim: (player, id) => void gifts.take(player, id),
  isRed: gifts.isReady,
};

events({ [Panel.KING_WAR_TARGETS]: targets });
helps({
  [Help.SPENDING_GIFTS]: ['消费有礼', '每日可以达成一档消费目标，达成后领取奖励。', '次日的目标会比前一日更高。'],
});
