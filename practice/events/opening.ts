// What a new server celebrates with: targets, gifts for levels, and offers.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { filled } from '../items/template';
import { Deed, deeds, type Goods, type Player, role } from '../kit';
import { listOf } from '../role';
import { events } from './frame';
import { type Goal, goalState, hasReached, takeGoal } from './goals';
import { cityIcons } from './icons';
import { summonGifts } from './summonGifts';
import { goalsPage } from './summonGoals';

const DAYS = 7;
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHOULINGDAN } = ItemConst;

interface Count {
  desc: string;
  of: readonly number[];
  count(player: Player): number;
}
const doing = (desc: string, of: readonly number[], deed: Deed, kind?: number): Count => ({
  desc,
  of,
  count: (player) => deeds(player, deed, kind),
});
const goodsFor = (place: number): Goods => ({ [ITEM_ZUANSHI]: 40 * (place + 1), [ITEM_YINGHUN]: 1500 * (place + 1) });

const goals = (page: Panel, name: string, { desc, of, count }: Count) =>
  goalsPage(page, { name }, (player) =>
    of.map((of, i) => ({ task: filled(desc, of), done: Math.min(of, count(player)), of, goods: goodsFor(i) })),
  );

const targetsOf = (player: Player) =>
  [
    doing('挑战征战关卡{1}次', [5, 20], Deed.FIGHT, Combat.CAMPAIGN),
    doing('招募武将{1}次', [10, 50], Deed.DRAW),
    doing('武将升星{1}次', [1, 5], Deed.HERO_STAR),
  ]
    .flatMap(({ desc, of, count }) =>
      of.map((of) => ({ desc: filled(desc, of), of, done: Math.min(of, count(player)) })),
    )
    .map((target, i) => ({ ...target, id: i + 1, goods: goodsFor(i) }));

const levelsOf = (player: Player) =>
  [10, 20, 30, 40, 50, 60].map(
    (of, i): Goal => ({
      id: i + 1,
      of,
      done: role(player).lv,
      goods: {
        [ITEM_GOLD]: 50_000 * (i + 1),
        [i % 2 ? ITEM_JINJIEGUO : ITEM_SHOULINGDAN]: 200 * (i + 1),
        [ITEM_ZHAOJINLIN]: 2 + i,
      },
    }),
  );

cityIcons({ [Panel.EVENTS_300]: { name: '开服活动', order: 5, hasTime: true } });
events({
  [Panel.OPENING_PACKS]: { ...summonGifts({ gifts: Panel.OPENING_PACKS, firstOffer: 2131 }), name: '开服特惠' },
  [Panel.OPENING_GOALS]: goals(
    Panel.OPENING_GOALS,
    '开服达标',
    doing('挑战征战关卡{1}次', [1, 5, 10, 20, 40], Deed.FIGHT, Combat.CAMPAIGN),
  ),
  [Panel.OPENING_GOALS_418]: goals(
    Panel.OPENING_GOALS_418,
    '招贤纳士',
    doing('招募武将{1}次', [10, 30, 60, 100], Deed.DRAW),
  ),
  [Panel.OPENING_GOALS_419]: goals(
    Panel.OPENING_GOALS_419,
    '厉兵秣马',
    doing('武将升级{1}次', [10, 50, 100, 200], Deed.HERO_LEVEL),
  ),
  [Panel.OPENING_TARGETS]: {
    name: '全民福利',
    days: DAYS,
    show(player, { leftTime }) {
      player.send.GC_ABS_ACT_QUANMING_TARGET_QUERY({
        leftTime,
        targets: targetsOf(player).map((target) => ({
          id: target.id,
          status: goalState(player, Panel.OPENING_TARGETS, target),
          desc: target.desc,
          curCnt: target.done,
          maxCnt: target.of,
          items: listOf(target.goods),
        })),
      });
    },
    claim: (player, id) => takeGoal(player, Panel.OPENING_TARGETS, targetsOf(player), id),
    isRed: (player) => hasReached(player, Panel.OPENING_TARGETS, targetsOf(player)),
  },
  [Panel.LEVEL_GIFTS]: {
    name: '等级礼包',
    days: DAYS,
    show(player, { leftTime }) {
      player.send.GC_ABS_ACT_LV_GIFT_QUERY({
        leftTime,
        gifts: levelsOf(player).map((gift) => ({
          index: gift.id,
          reward: listOf(gift.goods),
          state: goalState(player, Panel.LEVEL_GIFTS, gift),
          needLv: gift.of,
        })),
      });
    },
    claim: (player, id) => takeGoal(player, Panel.LEVEL_GIFTS, levelsOf(player), id),
    isRed: (player) => hasReached(player, Panel.LEVEL_GIFTS, levelsOf(player)),
  },
});
