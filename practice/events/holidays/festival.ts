// A festival: things to do, packs to buy, and a gift each day.
import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { filled } from '../../items/template';
import { product } from '../../purchases';
import { events, type PracticeEvent } from '../frame';
import { cityIcons } from '../icons';
import { Deed, day, type Goods, goals, helps, listOf, Panel, type Player, reward, role, rounds } from '../kit';

/**
 * One term of seven days is shared by all the pages below. Deeds for the goals, the taken goals
 * and the purchases of the longer shops are all kept in it, so they begin anew together.
 */
const round = rounds(7);
/**
 * Each shop has a block of five offer ids, so the seven shops span 2601 to 2635. Purchases are
 * tallied under these ids, so a changed start would part the running tallies from their packs.
 */
const FIRST_ID = 2601;
const { ITEM_ZUANSHI, ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHENJIANGLING, ITEM_SHOULINGDAN } =
  ItemConst;

/**
 * The place counts from 1 through the whole page and not within one aim: the fifth goal brings 250
 * ITEM_ZUANSHI and 10,000 ITEM_YINGHUN.
 */
const goodsFor = (place: number): Goods => ({ [ITEM_ZUANSHI]: 50 * place, [ITEM_YINGHUN]: 2000 * place });

/**
 * One thing to do, with several numbers to reach. Each number in `of` becomes a goal of its own,
 * and stands in for the {1} of `desc`.
 */
interface Aim {
  desc: string;
  of: readonly number[];
  /** Where it is done. */
  panelID: Panel;
  /**
   * Asked each time the goals are listed or checked, so progress is never stored with the goal
   * itself.
   */
  count(player: Player): number;
}
/**
 * An aim that is measured by deeds within the round. A `kind` narrows the deed: FIGHT with
 * Combat.CAMPAIGN counts fights of the campaign only.
 */
const doing = (desc: string, of: readonly number[], panelID: Panel, deed: Deed, kind?: number): Aim => ({
  desc,
  of,
  panelID,
  count: (player) => round.deeds(player, deed, kind),
});

/** What can be reached while a festival lasts. */
function goalsOf(page: Panel, name: string, ...aims: Aim[]): PracticeEvent {
  // Aims are flattened in order, then numbered from 1. With [1, 3, 7] followed by [1, 5], the need
  // of 5 gets id 5 and the goods of place 5. The taken ids are what `goals` remembers, so an aim
  // put in between during a round would shift the marks onto other goals.
  const tasks = goals(page, round, (player) =>
    aims
      .flatMap(({ desc, of, panelID, count }) =>
        of.map((of) => ({ desc: filled(desc, of), of, panelID, done: count(player) })),
      )
      .map((task, i) => ({ ...task, id: i + 1, goods: goodsFor(i + 1) })),
  );
  return {
    name,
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
    // `take` has already refused or rewarded by itself, so its answer is dropped.
    claim: (player, id) => void tasks.take(player, id),
    isRed: tasks.isReady,
  };
}
const { FIGHT, DRAW, SWEEP, LOGIN, HERO_LEVEL, HERO_STAR } = Deed;

/**
 * How long `limit` holds depends on the shop: for a day where `isDaily` is set, otherwise for the
 * whole round.
 */
interface Pack {
  name: string;
  price: number;
  limit: number;
  goods: Goods;
}
/**
 * The index of a shop goes into its offer ids, so new ones belong at the end, and none may have
 * more than five packs or it would run into the ids of the next. `daily` is the free gift; a shop
 * without it has nothing to claim.
 */
const shops: readonly { page: Panel; name: string; packs: readonly Pack[]; daily?: Goods; isDaily?: boolean }[] = [
  {
    page: Panel.FESTIVAL_SHOP,
    name: '特惠礼包',
    daily: { [ITEM_ZUANSHI]: 30 },
    packs: [
      { name: '招募礼包', price: 6, limit: 3, goods: { [ITEM_ZHAOJINLIN]: 3, [ITEM_ZUANSHI]: 60 } },
      { name: '仙灵礼包', price: 18, limit: 2, goods: { [ITEM_SHOULINGDAN]: 200, [ITEM_ZUANSHI]: 180 } },
      { name: '英魂礼包', price: 30, limit: 2, goods: { [ITEM_YINGHUN]: 30_000, [ITEM_ZUANSHI]: 300 } },
      { name: '进阶礼包', price: 68, limit: 2, goods: { [ITEM_JINJIEGUO]: 4000, [ITEM_SHOULINGDAN]: 400 } },
      { name: '神将豪礼', price: 98, limit: 1, goods: { [ITEM_SHENJIANGLING]: 12, [ITEM_ZUANSHI]: 980 } },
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
      { name: '神将豪礼', price: 68, limit: 2, goods: { [ITEM_SHENJIANGLING]: 8, [ITEM_ZHAOJINLIN]: 8 } },
    ],
  },
  {
    page: Panel.FESTIVAL_SHOP_3774,
    name: '特惠礼包',
    daily: { [ITEM_ZUANSHI]: 30 },
    packs: [
      { name: '英魂礼包', price: 6, limit: 3, goods: { [ITEM_YINGHUN]: 5000, [ITEM_ZUANSHI]: 60 } },
      { name: '仙灵礼包', price: 18, limit: 2, goods: { [ITEM_SHOULINGDAN]: 200, [ITEM_ZUANSHI]: 180 } },
      { name: '招募礼包', price: 30, limit: 2, goods: { [ITEM_ZHAOJINLIN]: 12, [ITEM_ZUANSHI]: 300 } },
      { name: '神将豪礼', price: 98, limit: 1, goods: { [ITEM_SHENJIANGLING]: 12, [ITEM_ZUANSHI]: 980 } },
    ],
  },
  {
    page: Panel.FESTIVAL_SHOP_3777,
    name: '每日特惠',
    isDaily: true,
    daily: { [ITEM_YINGHUN]: 3000 },
    packs: [{ name: '英魂礼包', price: 3, limit: 1, goods: { [ITEM_YINGHUN]: 4000 } }],
  },
  {
    page: Panel.FESTIVAL_SHOP_3784,
    name: '特惠礼包',
    daily: { [ITEM_ZUANSHI]: 30 },
    packs: [
      { name: '进阶礼包', price: 6, limit: 3, goods: { [ITEM_JINJIEGUO]: 400, [ITEM_ZUANSHI]: 60 } },
      { name: '仙灵礼包', price: 18, limit: 2, goods: { [ITEM_SHOULINGDAN]: 200, [ITEM_ZUANSHI]: 180 } },
      { name: '招募礼包', price: 30, limit: 2, goods: { [ITEM_ZHAOJINLIN]: 12, [ITEM_ZUANSHI]: 300 } },
      { name: '神将豪礼', price: 68, limit: 2, goods: { [ITEM_SHENJIANGLING]: 8, [ITEM_ZHAOJINLIN]: 8 } },
    ],
  },
  {
    page: Panel.FESTIVAL_SHOP_3787,
    name: '每日特惠',
    isDaily: true,
    daily: { [ITEM_JINJIEGUO]: 60 },
    packs: [{ name: '进阶礼包', price: 3, limit: 1, goods: { [ITEM_JINJIEGUO]: 300 } }],
  },
];

/** How many of each pack, by their numbers. */
const noneBought = () => ({ bought: {} as Record<number, number> });
/**
 * Tallies by offer id that last as long as the round. Both tallies have the same shape, so
 * `shopOf` can pick one and treat it alike.
 */
const ofFestival = round.state('festival', noneBought);
/**
 * The same tallies, but emptied with the day, for shops whose packs can be bought again tomorrow.
 */
const ofDay = day.state('festivalDay', noneBought);
/** By the panel ids of the pages. */
const gifts = day.state('festivalGifts', () => ({ taken: [] as number[] }));

/**
 * Makes the event of one shop. The ids that `show` and `offers` hand out through `product` come
 * back in `bought`, which finds the pack by them, so all three have to use the same numbering.
 */
function shopOf({ page, name, packs, daily, isDaily }: (typeof shops)[number], place: number): PracticeEvent {
  // For the shop at index 3, the pack at index 2 is 2601 + 15 + 2 = 2618.
  const idOf = (i: number) => FIRST_ID + 5 * place + i;
  const sold = isDaily ? ofDay : ofFestival;
  // An id that was never bought has no entry and counts as 0, so the full limit is left.
  const leftOf = (player: Player, i: number) => packs[i].limit - (sold(player).bought[idOf(i)] ?? 0);
  // The gift is daily even where the packs are limited for the round. Without a `daily` this is
  // false, which also keeps the red dot away.
  const hasGift = (player: Player) => !!daily && !gifts(player).taken.includes(page);
  return {
    name,
    round,
    // The `id` of a pack is only its place on the page, from 1; the offer id travels in `buyItem`.
    // A `dailyState` of 0 means the gift can be taken, 1 that it was taken or that there is none.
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
    // `hasGift` covers a missing gift too; the first test is there so that the compiler knows
    // `daily` is set when it is given. The page is marked before the reward, so a second claim on
    // the same day is refused.
    claim(player) {
      if (!daily || !hasGift(player)) return player.refuse('今日已领取');
      gifts(player).taken.push(page);
      reward(player, daily);
    },
    isRed: hasGift,
    // The limit is kept here: a pack of which none are left drops out of the offers.
    offers: (player) =>
      packs.flatMap((pack, i) => (leftOf(player, i) > 0 ? [product(idOf(i), pack.price, pack.name)] : [])),
    // Subtracting the first id of the shop gives back the index: 2618 - 2616 = 2. An id from
    // another shop would find no pack.
    bought(player, buyId) {
      const { bought } = sold(player);
      bought[buyId] = (bought[buyId] ?? 0) + 1;
      reward(player, packs[buyId - idOf(0)].goods);
    },
  };
}

cityIcons({
  [Panel.FESTIVAL]: { name: '节日庆典', order: 5 },
  [Panel.FESTIVAL_3770]: { name: '丰收庆典', order: 5 },
  [Panel.FESTIVAL_3780]: { name: '踏青庆典', order: 5 },
});
// The aim for the level reads the level itself and not deeds of the round, so a player of level 50
// has both of its goals reached as soon as a new round begins. The shops are added from their
// table under their own pages.
events({
  [Panel.FESTIVAL_GOALS]: goalsOf(
    Panel.FESTIVAL_GOALS,
    '节日目标',
    doing('累计登录{1}天', [1, 3, 7], Panel.SIGN_IN, LOGIN),
    doing('扫荡征战{1}次', [1, 5], Panel.SWEEP, SWEEP),
    { desc: '主公等级达到{1}级', of: [30, 50], panelID: Panel.CAMPAIGN, count: (player) => role(player).lv },
  ),
  [Panel.FESTIVAL_GOALS_3772]: goalsOf(
    Panel.FESTIVAL_GOALS_3772,
    '节日目标',
    doing('招募武将{1}次', [10, 50, 100], Panel.RECRUITING, DRAW),
    doing('武将升星{1}次', [1, 5], Panel.HEROES, HERO_STAR),
  ),
  [Panel.FESTIVAL_GOALS_3775]: goalsOf(
    Panel.FESTIVAL_GOALS_3775,
    '征战目标',
    doing('挑战征战关卡{1}次', [3, 10, 30], Panel.CAMPAIGN, FIGHT, Combat.CAMPAIGN),
    doing('扫荡征战{1}次', [1, 5], Panel.SWEEP, SWEEP),
  ),
  [Panel.FESTIVAL_GOALS_3782]: goalsOf(
    Panel.FESTIVAL_GOALS_3782,
    '节日目标',
    doing('累计登录{1}天', [1, 3, 7], Panel.SIGN_IN, LOGIN),
    doing('武将升级{1}次', [10, 50, 100], Panel.HEROES, HERO_LEVEL),
  ),
  ...Object.fromEntries(shops.map((shop, place) => [shop.page, shopOf(shop, place)])),
});

// The last sentence tells players of seven days, so it has to change along with `round`.
helps({
  [Help.FESTIVAL_GOALS]: [
    '节日目标',
    '活动期间达成目标，即可领取对应的奖励。',
    '点击「前往」，可以直达完成目标的地方。',
    '每7天为一期，下一期的目标重新开始。',
  ],
});
