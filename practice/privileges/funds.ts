// Funds: bought once, they pay for levels, for days and for sweeps.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { dayOf, events, type PracticeEvent, showAgain, withEvent } from '../events/frame';
import { type Goal, goalState, hasReached, takeGoal } from '../events/goals';
import { cityIcons } from '../events/icons';
import { answer, Deed, day, type Goods, itemInfo, leftOfDays, type Player, reward, role } from '../kit';
import { product } from '../purchases';
import { listOf } from '../role';
import { holds, privileges } from './held';

const FIRST_ID = 900;
const { ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_ZHAOJINLIN } = ItemConst;
const ingots = (count: number): Goods => ({ [ITEM_ZUANSHI]: count });

interface Fund {
  page: Panel;
  name: string;
  price: number;
  /** What comes at once. */
  pack?: Goods;
  goals(player: Player): readonly Goal[];
  show(player: Player, activityId: number): void;
}

const stateOf = (player: Player, page: Panel, goal: Goal) => (holds(player, page) ? goalState(player, page, goal) : 0);

const levels = (tiers: readonly number[], each: number) => (player: Player) =>
  tiers.map((of, i): Goal => ({ id: i + 1, done: role(player).lv, of, goods: ingots(each * (i + 1)) }));

const levelFund = (page: Panel, fund: Omit<Fund, 'page' | 'show'>): Fund => ({
  ...fund,
  page,
  show(player, activityId) {
    player.send.GC_TEQUAN_ZSJIJIN_QUERY({
      activityId,
      fund: {
        buyItem: product(FIRST_ID + page, fund.price, fund.name),
        fundFlag: Number(holds(player, page)),
        vipexp: 10 * fund.price,
        lvRewardMsg: fund.goals(player).map((goal) => ({
          id: goal.id,
          lv: goal.of,
          lvReward: itemInfo(ITEM_ZUANSHI, goal.goods[ITEM_ZUANSHI]),
          state: stateOf(player, page, goal),
        })),
      },
    });
  },
});

const DAYS = 10;
const superFund = (page: Panel, name: string, price: number): Fund => {
  const goals = (player: Player) =>
    Array.from(
      { length: DAYS },
      (_, i): Goal => ({ id: i + 1, done: dayOf(player) + 1, of: i + 1, goods: ingots(10 * price) }),
    );
  const canBuy = (player: Player) => Number(holds(player, Panel.SUPREME_CARD));
  return {
    page,
    name,
    price,
    pack: ingots(10 * price),
    goals,
    show(player) {
      player.send.GC_SUPER_FUND_QUERY({
        fund: {
          panelID: page,
          canBuy: holds(player, page) ? 2 : canBuy(player),
          vipexp: 10 * price,
          zuanshi: 10 * price,
          worth: 10 * price * (DAYS + 1),
          buyItem: product(FIRST_ID + page, price, name),
          fuliRed: Number(hasReached(player, ladderOf(page), ladder)),
          list: goals(player).map((goal) => ({
            day: goal.id,
            reward: itemInfo(ITEM_ZUANSHI, 10 * price),
            isGet: stateOf(player, page, goal),
          })),
        },
      });
    },
  };
};

const sweepFund = (page: Panel, name: string, price: number, bg: number, steps: readonly number[]): Fund => {
  const goals = (player: Player) =>
    steps.map(
      (of, i): Goal => ({
        id: i + 1,
        done: day.deeds(player, Deed.SWEEP),
        of,
        goods: { [ITEM_ZUANSHI]: 100 * (i + 1), [ITEM_YINGHUN]: 4000 * (i + 1), [ITEM_ZHAOJINLIN]: i + 1 },
      }),
    );
  return {
    page,
    name,
    price,
    goals,
    show(player) {
      player.send.GC_SAODANG_FUND_QUERY({
        fund: {
          panelID: page,
          isBuy: Number(holds(player, page)),
          buyItem: product(FIRST_ID + page, price, name),
          desc: '今日已扫荡{1}次',
          vipExp: 10 * price,
          goPanelID: Panel.SWEEP,
          bg,
          list: goals(player).map((goal) => ({
            id: goal.id,
            nowValue: goal.done,
            maxValue: goal.of,
            state: stateOf(player, page, goal),
            items: listOf(goal.goods),
          })),
        },
      });
    },
  };
};

/** How often everybody together has bought a super fund, and what that brings to all of them. */
const ACTIVATIONS = 1268;
const ladder: readonly Goal[] = [100, 500, 1000, 3000, 8000].map((of, i) => ({
  id: i + 1,
  done: ACTIVATIONS,
  of,
  goods: { [ITEM_ZUANSHI]: 50 * (i + 1), [ITEM_ZHAOJINLIN]: i + 1 },
}));
/** The ladder keeps its own account of what was taken. */
const ladderOf = (page: Panel) => -page as Panel;

const funds: readonly Fund[] = [
  levelFund(Panel.INGOT_FUND, {
    name: '元宝基金',
    price: 98,
    goals: levels([10, 20, 30, 40, 50, 60, 80], 500),
  }),
  levelFund(Panel.GOD_FUND, { name: '大神基金', price: 198, goals: levels([30, 50, 70, 90, 110], 1200) }),
  superFund(Panel.SUPER_FUND, '超值基金', 30),
  superFund(Panel.SUPER_FUND_68, '至尊基金', 98),
  sweepFund(Panel.SWEEP_FUND, '扫荡基金', 30, 1, [1, 2, 3, 5]),
  sweepFund(Panel.SWEEP_FUND_228, '高级扫荡', 68, 2, [1, 3, 5, 8]),
];

const eventOf = ({ page, name, price, pack, goals, show }: Fund): PracticeEvent => ({
  name,
  show: (player, { activityId }) => show(player, activityId),
  claim(player, id) {
    if (holds(player, page)) takeGoal(player, page, goals(player), id);
    else player.refuse('不能领取');
  },
  isRed: (player) => holds(player, page) && hasReached(player, page, goals(player)),
  offers: (player) => (holds(player, page) ? [] : [product(FIRST_ID + page, price, name)]),
  bought(player) {
    privileges(player).bought.push(page);
    if (pack) reward(player, pack);
  },
});
cityIcons({ [Panel.FUNDS]: { name: '基金', order: 12 } });
events(Object.fromEntries(funds.map((fund) => [fund.page, eventOf(fund)])));

answer({
  CG_SUPER_FUND_FULI_QUERY(player, activityId) {
    withEvent(player, activityId, ({ panelId }) => {
      player.send.GC_SUPER_FUND_FULI_QUERY({
        panelId,
        activeCnt: ACTIVATIONS,
        leftTime: leftOfDays(player, DAYS),
        rewards: ladder.map((goal) => ({
          id: goal.id,
          needCnt: goal.of,
          items: listOf(goal.goods),
          state: goalState(player, ladderOf(panelId), goal),
        })),
      });
    });
  },
  CG_SUPER_FUND_FULI_GET(player, activityId, rewardId) {
    withEvent(player, activityId, (event) => {
      const { panelId } = event;
      const goal = ladder.find(({ id }) => id === rewardId);
      const isReady = !!goal && goalState(player, ladderOf(panelId), goal) === 1;
      takeGoal(player, ladderOf(panelId), ladder, rewardId);
      if (isReady) player.send.GC_SUPER_FUND_FULI_GET({ panelId, rewardId });
      showAgain(player, event);
    });
  },
});
