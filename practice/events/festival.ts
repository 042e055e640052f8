// A festival: things to do, packs to buy, and a gift each day.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { filled } from '../items/template';
import { Deed, day, type Goods, type Player, reward, role, rounds } from '../kit';
import { product } from '../purchases';
import { listOf } from '../role';
import { events, type PracticeEvent } from './frame';
import { goals } from './goals';

const round = rounds(7);
const FIRST_ID = 870;
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_SHOULINGDAN } =
  ItemConst;

const goodsFor = (place: number): Goods => ({ [ITEM_ZUANSHI]: 50 * place, [ITEM_YINGHUN]: 2000 * place });
const tasks = goals(Panel.FESTIVAL_GOALS, round, (player) =>
  [
    ...[1, 3, 7].map((of) => ({
      desc: filled('累计登录{1}天', of),
      done: round.deeds(player, Deed.LOGIN),
      of,
      panelID: Panel.SIGN_IN,
    })),
    ...[1, 5].map((of) => ({
      desc: filled('扫荡征战{1}次', of),
      done: round.deeds(player, Deed.SWEEP),
      of,
      panelID: Panel.SWEEP,
    })),
    ...[30, 50].map((of) => ({
      desc: filled('主公等级达到{1}级', of),
      done: role(player).lv,
      of,
      panelID: Panel.CAMPAIGN,
    })),
  ].map((task, i) => ({ ...task, id: i + 1, goods: goodsFor(i + 1) })),
);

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

/** How many of each pack, by their numbers. */
const noneBought = () => ({ bought: {} as Record<number, number> });
const ofFestival = round.state('festival', noneBought);
const ofDay = day.state('festivalDay', noneBought);
/** By the panel ids of the pages. */
const gifts = day.state('festivalGifts', () => ({ taken: [] as number[] }));

function shopOf({ page, name, packs, daily, isDaily }: (typeof shops)[number], place: number): PracticeEvent {
  const idOf = (i: number) => FIRST_ID + 5 * place + i;
  const sold = isDaily ? ofDay : ofFestival;
  const leftOf = (player: Player, i: number) => packs[i].limit - (sold(player).bought[idOf(i)] ?? 0);
  const hasGift = (player: Player) => !!daily && !gifts(player).taken.includes(page);
  return {
    name,
    round,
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
      gifts(player).taken.push(page);
      reward(player, daily);
    },
    isRed: hasGift,
    offers: (player) =>
      packs.flatMap((pack, i) => (leftOf(player, i) > 0 ? [product(idOf(i), pack.price, pack.name)] : [])),
    bought(player, buyId) {
      const { bought } = sold(player);
      bought[buyId] = (bought[buyId] ?? 0) + 1;
      reward(player, packs[buyId - idOf(0)].goods);
    },
  };
}

events({
  [Panel.FESTIVAL_GOALS]: {
    name: '节日目标',
    round,
    show(player, { panelId, leftTime }) {
      player.send.GC_ABS_DABIAO_QUERY({
        panelId,
        leftTime,
        tasks: tasks.listOf(player).map((task) => ({
          id: task.id,
          desc: task.desc,
          nowValue: task.done,
          maxValue: task.of,
          panelID: task.panelID,
          items: listOf(task.goods),
          state: task.state,
        })),
      });
    },
    claim: (player, id) => void tasks.take(player, id),
    isRed: tasks.isReady,
  },
  ...Object.fromEntries(shops.map((shop, place) => [shop.page, shopOf(shop, place)])),
});
