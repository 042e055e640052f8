// A cat who takes ingots, and gives others back.
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { answer, Deed, day, give, helps, type Player, rounds, switches, take } from '../../kit';
import { whenPaid } from '../../purchases';
import { roundOf } from '../calendar';
import { events, showAgain, showNews, withEventOn } from '../frame';
import { winLog } from '../luck';

const INGOT = ItemConst.ITEM_ZUANSHI;

/** What each play of a day takes, and the most that it gives. */
export const plays = [
  { price: 100, most: 188 },
  { price: 200, most: 388 },
  { price: 500, most: 888 },
  { price: 1000, most: 1888 },
  { price: 2000, most: 3888 },
  { price: 5000, most: 8888 },
  { price: 10_000, most: 18_888 },
];
/** So many are there each day. Whoever has paid so much has one more each time. */
const GIVEN = 2;
const payments = [6, 30, 98, 328, 648];
/** So much of the price always comes back. */
const SURE = 0.6;
/** Great luck is rare: over many plays the cat gives a tenth more than it takes. */
const RARITY = 1.5;

export const cat = switches('wealthRoll', {
  amount: { about: 'What every play wins, or -1 for chance', value: -1 },
  plays: { about: 'Plays that everybody has besides, each day', value: 0 },
});

const today = day.state('wealthRoll', () => ({ used: {} as Record<number, number> }));
const usedOf = (player: Player, page: Panel) => today(player).used[page] ?? 0;
const paidBy = (player: Player) => day.deeds(player, Deed.PAYMENT);

/** How many are left, and what another one wants to be paid. */
function leftOf(player: Player, page: Panel) {
  const paid = paidBy(player);
  const earned = payments.filter((need) => paid >= need).length;
  const next = payments[earned];
  const all = Math.min(plays.length, GIVEN + earned + cat.plays);
  return { left: all - usedOf(player, page), missing: next && all < plays.length ? next - paid : 0 };
}

/** `luck` is from 0 to 1. */
export function paysBack({ price, most }: (typeof plays)[number], luck: number) {
  const sure = price * SURE;
  return Math.round(sure + (most - sure) * luck ** RARITY);
}

const round = rounds(7);
const log = winLog(
  'wealthRoll',
  round,
  '招财获得',
  [168, 88, 3288, 366, 1680, 712, 125, 5888].map((count) => ({ item: INGOT, count })),
);

const names = {
  [Panel.WEALTH_ROLL]: '招财猫',
  [Panel.WEALTH_ROLL_404]: '招财猫',
  [Panel.WEALTH_ROLL_3091]: '招财猫',
  [Panel.CHRISTMAS_ROLL]: '瑞雪招财',
};
const pages = Object.keys(names).map(Number) as (keyof typeof names)[];

for (const page of pages) {
  events({
    [page]: {
      name: names[page],
      round: roundOf(page),
      show(player: Player, { leftTime }: { leftTime: number }) {
        const { left, missing } = leftOf(player, page);
        const next = plays[usedOf(player, page)];
        player.send.GC_ABS_ACT_ZCJB_QUERY({
          panelId: page,
          leftCnt: left,
          price: next?.price,
          maxReward: next?.most,
          // One of the pages is told whole money, the others tenths.
          needCharge: page === Panel.CHRISTMAS_ROLL ? missing : missing * 10,
          leftTime,
          records: log.records(player),
        });
      },
    },
  });
}

whenPaid((player) => {
  for (const page of pages) showNews(player, page);
});

const withCat = withEventOn(...pages);
answer({
  CG_ABS_ACT_ZCJB_DO(player, activityId) {
    withCat(player, activityId, (event) => {
      const page = event.panelId;
      const play = plays[usedOf(player, page)];
      if (!play || leftOf(player, page).left <= 0) player.refuse('招财次数不足');
      else if (take(player, { [INGOT]: play.price })) {
        const amount = cat.amount >= 0 ? cat.amount : paysBack(play, player.random());
        today(player).used[page] = usedOf(player, page) + 1;
        give(player, { [INGOT]: amount });
        player.send.GC_ABS_ACT_ZCJB_DO({ panelId: page, amount });
        log.add(player, [{ item: INGOT, count: amount }]);
        showAgain(player, event);
      }
    });
  },
});

helps({
  [Help.WEALTH_ROLL]: [
    '招财猫',
    '投入元宝，招财猫会还你一些：可能更多，也可能更少。',
    '投入得越多，最高奖励也越高；至少返还六成。',
    '每日可招财2次，当日充值还能获得更多次数。',
  ],
});
