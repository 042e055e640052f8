// What is rewarded for coming, for paying and for what is done within a month.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { dayOf, events, type PracticeEvent, showAgain, withEvent } from '../events/frame';
import { type Goal, goalState, hasReached, takeGoal } from '../events/goals';
import { cityIcons } from '../events/icons';
import { filled } from '../items/template';
import { answer, Deed, deeds, type Goods, leftOfDays, type Player, weekdayOf } from '../kit';
import { sendGift } from '../mail';
import { listOf } from '../role';
import { daysPaid, paidInAll, paidOn } from './payments';

const MONTH = 30;
const WEEK = 7;
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHOULINGDAN } = ItemConst;

/** An event that consists of such goals. */
const withGoals = (
  page: Panel,
  goalsOf: (player: Player) => readonly Goal[],
  event: Omit<PracticeEvent, 'claim' | 'isRed'>,
): PracticeEvent => ({
  ...event,
  claim: (player, id) => takeGoal(player, page, goalsOf(player), id),
  isRed: (player) => hasReached(player, page, goalsOf(player)),
});

const byMail = (player: Player, goods: Goods) => sendGift(player, '本月目标', '您的礼物已经送到，请查收！', goods);
const sweeps = [1, 2, 3, 5];
const monthly = (player: Player): Goal[] =>
  sweeps.map((of, i) => ({
    id: i + 1,
    done: deeds(player, Deed.SWEEP),
    of,
    goods: { [ITEM_ZUANSHI]: 30 * (i + 1), [ITEM_YINGHUN]: 1500 * (i + 1) },
  }));

const days = (player: Player): Goal[] =>
  [1, 3, 7, 14, 21, 30].map((of, i) => ({
    id: i + 1,
    done: daysPaid(player),
    of,
    goods: { [ITEM_ZUANSHI]: 100 * (i + 1), [ITEM_JINJIEGUO]: 300 * (i + 1), [ITEM_ZHAOJINLIN]: i + 1 },
  }));

const workGifts = (gifts: readonly number[]) => (player: Player) =>
  gifts.map(
    (day, i): Goal => ({
      id: day,
      done: Number(weekdayOf(player) === day),
      of: 1,
      goods: { [ITEM_GOLD]: 40_000 * (i + 1), [ITEM_SHOULINGDAN]: 40 * (i + 1), [ITEM_ZUANSHI]: 30 * (i + 1) },
    }),
  );
const workWeek = (page: Panel, on: readonly number[]) => {
  const goalsOf = workGifts(on);
  return withGoals(page, goalsOf, {
    name: '开工豪礼',
    show(player, { panelId }) {
      const gifts = goalsOf(player).map((goal) => ({
        id: goal.id,
        day: goal.id,
        items: listOf(goal.goods),
        state: goalState(player, page, goal),
      }));
      player.send.GC_WORKGIFT_QUERY({ panelId, gifts });
    },
  });
};

const Type = { DAILY: 1, TOTAL: 2 };
const ANY = 1;
const eachDay = (player: Player): Goal[] =>
  Array.from({ length: WEEK }, (_, day) => ({
    id: day + 1,
    done: paidOn(player, day),
    of: day % 3 ? 30 : ANY,
    goods: { [ITEM_ZUANSHI]: 60 + 20 * day, [ITEM_YINGHUN]: 2000 + 500 * day },
  }));
const inAll = (player: Player): Goal[] =>
  [30, 98, 198, 328, 648].map((of, i) => ({
    id: i + 1,
    done: paidInAll(player),
    of,
    goods: { [ITEM_ZUANSHI]: 200 * (i + 1), [ITEM_ZHAOJINLIN]: 2 * (i + 1) },
  }));
const charges = {
  [Type.DAILY]: { page: Panel.DAILY_RECHARGE, goalsOf: eachDay },
  [Type.TOTAL]: { page: Panel.TOTAL_RECHARGE, goalsOf: inAll },
};
function showCharges(player: Player, type: number) {
  const { page, goalsOf } = charges[type] ?? charges[Type.DAILY];
  player.send.GC_TRANSFER_TOPUP_QUERY({
    day: dayOf(player) + 1,
    paid: paidInAll(player),
    leftTime: dayOf(player) < WEEK ? leftOfDays(player, WEEK) : 0,
    rewards: goalsOf(player).map((goal) => ({
      id: goal.id,
      amount: goal.of,
      items: listOf(goal.goods),
      status: goalState(player, page, goal),
    })),
  });
}
const chargeWeek = (type: number, name: string) => {
  const { page, goalsOf } = charges[type];
  return withGoals(page, goalsOf, {
    name,
    days: WEEK,
    show: (player) => showCharges(player, type),
  });
};

cityIcons({ [Panel.RECHARGE_EVENTS]: { name: '充值活动', order: 13 } });
events({
  [Panel.MONTHLY_TASKS]: {
    name: '本月目标',
    days: MONTH,
    claim: (player, id) => takeGoal(player, Panel.MONTHLY_TASKS, monthly(player), id, byMail),
    isRed: (player) => hasReached(player, Panel.MONTHLY_TASKS, monthly(player)),
    show(player, { leftTime }) {
      player.send.GC_MONTHACT_DRUNK_QUERY({
        leftTime,
        tasks: monthly(player).map((goal) => ({
          id: goal.id,
          desc: filled('扫荡征战{1}次', goal.of),
          cur: goal.done,
          max: goal.of,
          reward: listOf(goal.goods),
          state: goalState(player, Panel.MONTHLY_TASKS, goal),
        })),
      });
    },
  },
  [Panel.RECHARGE_DAYS]: withGoals(Panel.RECHARGE_DAYS, days, {
    name: '积天豪礼',
    show(player) {
      player.send.GC_JITIANGIFT_QUERY({
        tasks: days(player).map((goal) => ({
          id: goal.id,
          cur: goal.done,
          max: goal.of,
          reward: listOf(goal.goods),
          state: goalState(player, Panel.RECHARGE_DAYS, goal),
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
  CG_TRANSFER_TOPUP_GET(player, type, id) {
    const { page, goalsOf } = charges[type] ?? charges[Type.DAILY];
    withEvent(player, 10_000 + page, (event) => {
      takeGoal(player, page, goalsOf(player), id);
      showAgain(player, event);
    });
  },
});
