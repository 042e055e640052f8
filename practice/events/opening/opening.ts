// What a new server celebrates with: targets, gifts for levels, and offers.
import { Combat } from '../../../src/data/Combat';
import { filled } from '../../items/template';
import { summonGifts } from '../draws/summonGifts';
import { goalsPage } from '../draws/summonGoals';
import { cityIcons } from '../icons';
import { Deed, events, type Goods, goals, ItemConst, listOf, Panel, type Player, role, rounds, steps } from '../kit';

const round = rounds(7);
const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN, ITEM_SHOULINGDAN } = ItemConst;

interface Count {
  desc: string;
  of: readonly number[];
  count(player: Player): number;
}
const doing = (desc: string, of: readonly number[], deed: Deed, kind?: number): Count => ({
  desc,
  of,
  count: (player) => round.deeds(player, deed, kind),
});
const goodsFor = (place: number): Goods => ({ [ITEM_ZUANSHI]: 40 * (place + 1), [ITEM_YINGHUN]: 1500 * (place + 1) });

const arrivals = (page: Panel, name: string, { desc, of, count }: Count) =>
  goalsPage(page, { name }, (player) =>
    of.map((of, i) => ({ task: filled(desc, of), done: count(player), of, goods: goodsFor(i) })),
  );

const targets = goals(Panel.OPENING_TARGETS, round, (player) =>
  [
    doing('挑战征战关卡{1}次', [5, 20], Deed.FIGHT, Combat.CAMPAIGN),
    doing('招募武将{1}次', [10, 50], Deed.DRAW),
    doing('武将升星{1}次', [1, 5], Deed.HERO_STAR),
  ]
    .flatMap(({ desc, of, count }) =>
      of.map((of) => ({ desc: filled(desc, of), of, done: Math.min(of, count(player)) })),
    )
    .map((target, i) => ({ ...target, id: i + 1, goods: goodsFor(i) })),
);

const levels = goals(Panel.LEVEL_GIFTS, round, (player) =>
  steps([10, 20, 30, 40, 50, 60], role(player).lv, (place) => ({
    [ITEM_GOLD]: 50_000 * place,
    [place % 2 ? ITEM_SHOULINGDAN : ITEM_JINJIEGUO]: 200 * place,
    [ITEM_ZHAOJINLIN]: 1 + place,
  })),
);

cityIcons({
  [Panel.EVENTS_300]: { name: '开服活动', order: 5, hasTime: true },
  [Panel.EVENTS_304]: { name: '招贤练兵', order: 6, hasTime: true },
});
events({
  [Panel.OPENING_PACKS]: { ...summonGifts({ gifts: Panel.OPENING_PACKS, firstOffer: 2131 }), name: '开服特惠' },
  [Panel.OPENING_GOALS]: arrivals(
    Panel.OPENING_GOALS,
    '开服达标',
    doing('挑战征战关卡{1}次', [1, 5, 10, 20, 40], Deed.FIGHT, Combat.CAMPAIGN),
  ),
  [Panel.OPENING_GOALS_418]: arrivals(
    Panel.OPENING_GOALS_418,
    '招贤纳士',
    doing('招募武将{1}次', [10, 30, 60, 100], Deed.DRAW),
  ),
  [Panel.OPENING_GOALS_419]: arrivals(
    Panel.OPENING_GOALS_419,
    '厉兵秣马',
    doing('武将升级{1}次', [10, 50, 100, 200], Deed.HERO_LEVEL),
  ),
  [Panel.OPENING_TARGETS]: {
    name: '全民福利',
    round,
    show(player, { leftTime }) {
      player.send.GC_ABS_ACT_QUANMING_TARGET_QUERY({
        leftTime,
        targets: targets.listOf(player).map((target) => ({
          id: target.id,
          status: target.state,
          desc: target.desc,
          curCnt: target.done,
          maxCnt: target.of,
          items: listOf(target.goods),
        })),
      });
    },
    claim: (player, id) => void targets.take(player, id),
    isRed: targets.isReady,
  },
  [Panel.LEVEL_GIFTS]: {
    name: '等级礼包',
    round,
    show(player, { leftTime }) {
      player.send.GC_ABS_ACT_LV_GIFT_QUERY({
        leftTime,
        gifts: levels.listOf(player).map((gift) => ({
          index: gift.id,
          reward: listOf(gift.goods),
          state: gift.state,
          needLv: gift.of,
        })),
      });
    },
    claim: (player, id) => void levels.take(player, id),
    isRed: levels.isReady,
  },
});
