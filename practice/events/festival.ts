// A festival: things to do, packs to buy, and a gift each day.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { filled } from '../items/template';
import { Deed, deeds, type Goods, type Player, reward, role, state } from '../kit';
import { product } from '../purchases';
import { listOf } from '../role';
import { dayOf, events, type PracticeEvent } from './frame';
import { type Goal, goalState, hasReached, takeGoal } from './goals';

const DAYS = 7;
const FIRST_ID = 870;
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_SHOULINGDAN } =
  ItemConst;

interface Task extends Goal {
  desc: string;
  panelID: Panel;
}
const goodsFor = (place: number): Goods => ({ [ITEM_ZUANSHI]: 50 * place, [ITEM_YINGHUN]: 2000 * place });
const tasks = (player: Player): Task[] =>
  [
    ...[1, 3, 7].map((of) => ({
      desc: filled('累计登录{1}天', of),
      done: dayOf(player) + 1,
      of,
      panelID: Panel.SIGN_IN,
    })),
    ...[1, 5].map((of) => ({
      desc: filled('扫荡征战{1}次', of),
      done: deeds(player, Deed.SWEEP),
      of,
      panelID: Panel.SWEEP,
    })),
    ...[30, 50].map((of) => ({
      desc: filled('主公等级达到{1}级', of),
      done: role(player).lv,
      of,
      panelID: Panel.CAMPAIGN,
    })),
  ].map((task, i) => ({ ...task, id: i + 1, goods: goodsFor(i + 1) }));

interface Pack {
  name: string;
  price: number;
  limit: number;
  goods: Goods;
}
const shops: readonly { page: Panel; name: string; packs: readonly Pack[]; daily?: Goods; isDaily?: boolean }[] = [
  {
    page: Panel.FESTIVAL_SHOP,
    name: '特惠礼包',
    daily: { [ITEM_ZUANSHI]: 30 },
    packs: [
      { name: '招募礼包', price: 6, limit: 3, goods: { [ITEM_ZHAOJINLIN]: 3, [ITEM_ZUANSHI]: 60 } },
      { name: '英魂礼包', price: 30, limit: 2, goods: { [ITEM_YINGHUN]: 30_000, [ITEM_ZUANSHI]: 300 } },
      { name: '进阶礼包', price: 68, limit: 2, goods: { [ITEM_JINJIEGUO]: 4000, [ITEM_SHOULINGDAN]: 400 } },
      { name: '神将礼包', price: 98, limit: 1, goods: { [ITEM_SHENJIANGLING]: 12, [ITEM_ZUANSHI]: 980 } },
    ],
  },
  {
    page: Panel.FESTIVAL_SHOP_3767,
    name: '每日特惠',
    isDaily: true,
    daily: { [ITEM_GOLD]: 50_000 },
    packs: [
      { name: '进阶礼包', price: 1, limit: 1, goods: { [ITEM_JINJIEGUO]: 200 } },
      { name: '招募礼包', price: 3, limit: 1, goods: { [ITEM_ZHAOJINLIN]: 2 } },
    ],
  },
  {
    page: Panel.FESTIVAL_GIFTS,
    name: '节日礼包',
    packs: [
      { name: '进阶礼包', price: 12, limit: 5, goods: { [ITEM_JINJIEGUO]: 800, [ITEM_SHOULINGDAN]: 100 } },
      { name: '神将礼包', price: 68, limit: 2, goods: { [ITEM_SHENJIANGLING]: 8, [ITEM_ZHAOJINLIN]: 8 } },
    ],
  },
];

const festival = state('festival', () => ({
  bought: {} as Record<string, number>,
  gifts: {} as Record<number, number>,
}));

function shopOf({ page, name, packs, daily, isDaily }: (typeof shops)[number], place: number): PracticeEvent {
  const idOf = (i: number) => FIRST_ID + 5 * place + i;
  const keyOf = (player: Player, i: number) => (isDaily ? `${idOf(i)}/${dayOf(player)}` : String(idOf(i)));
  const leftOf = (player: Player, i: number) => packs[i].limit - (festival(player).bought[keyOf(player, i)] ?? 0);
  const hasGift = (player: Player) => !!daily && festival(player).gifts[page] !== dayOf(player);
  return {
    name,
    days: DAYS,
    show(player, { panelId, leftTime }) {
      player.send.GC_ABS_SHOP_QUERY({
        panelId,
        leftTime,
        dailyState: hasGift(player) ? 0 : 1,
        dailyItems: listOf(daily ?? {}),
        gifts: packs.map((pack, i) => ({
          id: i + 1,
          name: pack.name,
          items: listOf(pack.goods),
          leftCnt: leftOf(player, i),
          buyItem: product(idOf(i), pack.price, pack.name),
        })),
      });
    },
    claim(player) {
      if (!daily || !hasGift(player)) return player.refuse('今日已领取');
      festival(player).gifts[page] = dayOf(player);
      reward(player, daily);
    },
    isRed: hasGift,
    offers: (player) =>
      packs.flatMap((pack, i) => (leftOf(player, i) > 0 ? [product(idOf(i), pack.price, pack.name)] : [])),
    bought(player, buyId) {
      const i = buyId - idOf(0);
      const { bought } = festival(player);
      bought[keyOf(player, i)] = (bought[keyOf(player, i)] ?? 0) + 1;
      reward(player, packs[i].goods);
    },
  };
}

events({
  [Panel.FESTIVAL_GOALS]: {
    name: '节日目标',
    days: DAYS,
    show(player, { panelId, leftTime }) {
      player.send.GC_ABS_DABIAO_QUERY({
        panelId,
        leftTime,
        tasks: tasks(player).map((task) => ({
          id: task.id,
          desc: task.desc,
          nowValue: task.done,
          maxValue: task.of,
          panelID: task.panelID,
          items: listOf(task.goods),
          state: goalState(player, Panel.FESTIVAL_GOALS, task),
        })),
      });
    },
    claim: (player, id) => takeGoal(player, Panel.FESTIVAL_GOALS, tasks(player), id),
    isRed: (player) => hasReached(player, Panel.FESTIVAL_GOALS, tasks(player)),
  },
  ...Object.fromEntries(shops.map((shop, place) => [shop.page, shopOf(shop, place)])),
});
