// What is rewarded for coming, for paying and for what is done within a month.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { events, type PracticeEvent, showAgain, withEvent } from '../events/frame';
import { type Goals, goals, steps } from '../events/goals';
import { cityIcons } from '../events/icons';
import { filled } from '../items/template';
import { answer, Deed, eachDay, ever, type Goods, mondays, type Player, rounds } from '../kit';
import { sendGift } from '../mail';
import { listOf } from '../role';
import { daysPaid, paidOn } from './payments';

const month = rounds(30);
const week = rounds(7);
const today = rounds(1);
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHOULINGDAN } = ItemConst;

/** An event that consists of such goals. */
const withGoals = (all: Goals, event: Omit<PracticeEvent, 'claim' | 'isRed'>): PracticeEvent => ({
  ...event,
  // The void drops what take returns, so that claim gives nothing back.
  claim: (player, id) => void all.take(player, id),
  isRed: all.isReady,
});

/**
 * Handed to take when a monthly goal is claimed; the other goals here call take without it.
 */
const byMail = (player: Player, goods: Goods) => sendGift(player, '本月目标', '您的礼物已经送到，请查收！', goods);
const monthly = goals(Panel.MONTHLY_TASKS, month, (player) =>
  steps([1, 2, 3, 5], month.deeds(player, Deed.SWEEP), (place) => ({
    [ITEM_ZUANSHI]: 30 * place,
    [ITEM_YINGHUN]: 1500 * place,
  })),
);

/**
 * Counts different days with a payment, so several payments on one day move it by one.
 */
const days = goals(Panel.RECHARGE_DAYS, ever, (player) =>
  steps([1, 3, 7, 14, 21, 30], daysPaid(player), (place) => ({
    [ITEM_ZUANSHI]: 100 * place,
    [ITEM_JINJIEGUO]: 300 * place,
    [ITEM_ZHAOJINLIN]: place,
  })),
);

/** On which days of the week the player has come, from 1 for Monday. */
const worked = mondays.state('workDays', () => ({ days: [] as number[] }));
// The count of days starts at 0 on Monday, hence the 1 added, which makes the entries match the
// weekdays given to workWeek.
eachDay((player) => worked(player).days.push(mondays(player).today + 1));

/**
 * The weekday serves as the id, but the goods grow with its place in the list: for [2, 4, 6],
 * Thursday is the second and brings 80,000 gold, 80 ITEM_SHOULINGDAN and 60 ITEM_ZUANSHI. A day is
 * done if the player came on it.
 */
const workWeek = (page: Panel, on: readonly number[]) => {
  const gifts = goals(page, mondays, (player) =>
    on.map((day, i) => ({
      id: day,
      done: Number(worked(player).days.includes(day)),
      of: 1,
      goods: { [ITEM_GOLD]: 40_000 * (i + 1), [ITEM_SHOULINGDAN]: 40 * (i + 1), [ITEM_ZUANSHI]: 30 * (i + 1) },
    })),
  );
  return withGoals(gifts, {
    name: '开工豪礼',
    show(player, { panelId }) {
      player.send.GC_WORKGIFT_QUERY({
        panelId,
        gifts: gifts.listOf(player).map(({ id, items, state }) => ({ id, day: id, items, state })),
      });
    },
  });
};

/**
 * Clients send these numbers, and they are the keys of charges. A number that is not there is
 * treated as DAILY.
 */
const Type = { DAILY: 1, TOTAL: 2 };
const ANY = 1;
const paidInWeek = (player: Player) => week.deeds(player, Deed.PAYMENT);
const byDay = goals(Panel.DAILY_RECHARGE, week, (player) => {
  // The number of the day on which this week began: with 16 days passed and 2 of them in this
  // week, it is 14, and the goals read days 14 to 20. It has to count days just as the payments
  // do, or sums would land on the wrong goal.
  const first = today(player).passed - week(player).today;
  // The remainder picks what a day asks for: days 1, 4 and 7 need a payment of 1, the other four
  // need 30. Days still to come read as 0 paid.
  return Array.from({ length: week.days }, (_, day) => ({
    id: day + 1,
    done: paidOn(player, first + day),
    of: day % 3 ? 30 : ANY,
    goods: { [ITEM_ZUANSHI]: 60 + 20 * day, [ITEM_YINGHUN]: 2000 + 500 * day },
  }));
});
const inAll = goals(Panel.TOTAL_RECHARGE, week, (player) =>
  steps([30, 98, 198, 328, 648], paidInWeek(player), (place) => ({
    [ITEM_ZUANSHI]: 200 * place,
    [ITEM_ZHAOJINLIN]: 2 * place,
  })),
);
const charges = {
  [Type.DAILY]: { page: Panel.DAILY_RECHARGE, rewards: byDay },
  [Type.TOTAL]: { page: Panel.TOTAL_RECHARGE, rewards: inAll },
};
/**
 * Shows either page and also answers the query of the client, which is why it takes a type and not
 * an event.
 */
function showCharges(player: Player, type: number) {
  const { rewards } = charges[type] ?? charges[Type.DAILY];
  // This today is the place within the week, from 0, and hides the outer one of the same name,
  // which is a round of one day.
  const { today, left } = week(player);
  player.send.GC_TRANSFER_TOPUP_QUERY({
    day: today + 1,
    paid: paidInWeek(player),
    leftTime: left,
    rewards: rewards.listOf(player).map((goal) => ({
      id: goal.id,
      amount: goal.of,
      items: listOf(goal.goods),
      status: goal.state,
    })),
  });
}
/**
 * Both pages share the week, so their goals and the time left change together.
 */
const chargeWeek = (type: number, name: string) =>
  withGoals(charges[type].rewards, { name, round: week, show: (player) => showCharges(player, type) });

cityIcons({ [Panel.RECHARGE_EVENTS]: { name: '充值活动', order: 13 } });
events({
  [Panel.MONTHLY_TASKS]: {
    name: '本月目标',
    round: month,
    // Written out instead of using withGoals, because take gets byMail here.
    claim: (player, id) => void monthly.take(player, id, byMail),
    isRed: monthly.isReady,
    show(player, { leftTime }) {
      player.send.GC_MONTHACT_DRUNK_QUERY({
        leftTime,
        tasks: monthly.listOf(player).map((goal) => ({
          id: goal.id,
          desc: filled('扫荡征战{1}次', goal.of),
          cur: goal.done,
          max: goal.of,
          reward: listOf(goal.goods),
          state: goal.state,
        })),
      });
    },
  },
  [Panel.RECHARGE_DAYS]: withGoals(days, {
    name: '积天豪礼',
    show(player) {
      player.send.GC_JITIANGIFT_QUERY({
        tasks: days.listOf(player).map((goal) => ({
          id: goal.id,
          cur: goal.done,
          max: goal.of,
          reward: listOf(goal.goods),
          state: goal.state,
        })),
      });
    },
  }),
  [Panel.WORK_GIFTS]: workWeek(Panel.WORK_GIFTS, [1, 3, 5]),
  [Panel.WORK_GIFTS_264]: workWeek(Panel.WORK_GIFTS_264, [2, 4, 6]),
  [Panel.DAILY_RECHARGE]: chargeWeek(Type.DAILY, '充值有礼'),
  [Panel.TOTAL_RECHARGE]: chargeWeek(Type.TOTAL, '累计豪礼'),
});

answer({
  CG_TRANSFER_TOPUP_QUERY: showCharges,
  // The type decides both the goals to take from and the page to show. Taking comes before
  // showAgain, so that what is shown has the new state of the goal.
  CG_TRANSFER_TOPUP_GET(player, type, id) {
    const { page, rewards } = charges[type] ?? charges[Type.DAILY];
    withEvent(player, 10_000 + page, (event) => {
      rewards.take(player, id);
      showAgain(player, event);
    });
  },
});
