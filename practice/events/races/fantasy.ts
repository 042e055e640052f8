// The fantasy land: a tower that the players of all servers climb against each other.
import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { Field } from '../../fight/fields';
import { battles } from '../../fight/kinds';
import { filled } from '../../items/template';
import { prizes } from '../../mail/prizes';
import { crowdOf } from '../../people/crowd';
import { guardsBy } from '../../towers/ladder';
import { cityIcons } from '../icons';
import { answer, type Goods, give, goals, helps, ItemConst, listOf, Panel, type Player, steps, switches } from '../kit';
import { contestDay, isFantasyOn, roleAcross } from './contests';
import { on, type Runner, race } from './race';

const PAGE = Panel.FANTASY_LAND;
const TOP = 30;
const { ITEM_ZUANSHI, ITEM_SHENJIANGLING, ITEM_YINGHUN, ITEM_GOLD, ITEM_JINJIEGUO } = ItemConst;

const fantasy = switches('fantasy', {
  won: { about: 'Floors of the fantasy land that everybody has won at least, of 30', value: 0 },
});
const climbed = contestDay.state('fantasyLand', () => ({ won: 0 }));
const wonBy = (player: Player) => Math.min(TOP, Math.max(climbed(player).won, fantasy.won));

/** Clients draw their leader at the door. */
const guardsOf = guardsBy('太平道人', 4200, { leader: '张角', lv: -1, growth: 2, perStar: 5, perGrade: 6 });
const gainsOf = (floor: number): Goods => ({ [ITEM_GOLD]: 5000 + 1000 * floor, [ITEM_YINGHUN]: 300 * floor });

const prizesFor = (diamonds: number, seals: number) =>
  prizes([1, 2, 3, 10, 50, 100, 200], (share) => ({
    [ITEM_ZUANSHI]: diamonds * share,
    [ITEM_SHENJIANGLING]: seals * share,
    [ITEM_JINJIEGUO]: 50 * share,
  }));
const climb = race('fantasyLand', {
  round: contestDay,
  others: crowdOf(1),
  best: 28,
  least: 2,
  own: wonBy,
  rewards: prizesFor(200, 2),
  runs: on(PAGE),
  title: '太平幻境奖励',
  text: '太平幻境已经结束，您的最终排名是第{1}，这是您的奖励。',
});
const daily = race('fantasyDay', {
  round: contestDay,
  others: crowdOf(1),
  best: 28,
  least: 2,
  own: wonBy,
  rewards: prizesFor(60, 1),
  runs: on(PAGE),
  title: '幻境每日排名奖励',
  text: '今日您在太平幻境排名第{1}，这是您的奖励。',
});

const heights = goals(PAGE, contestDay, (player) =>
  steps([1, 3, 5, 10, 15, 20, 25, 30], wonBy(player), (place) => ({
    [ITEM_ZUANSHI]: 30 + 30 * place,
    [ITEM_SHENJIANGLING]: place,
  })),
);

function tellNext(player: Player) {
  const next = heights.listOf(player).find(({ state }) => state < 2);
  player.send.GC_TPHUANJING_SHOW_REWARD({
    items: next && listOf(next.goods),
    needCnt: next && Math.max(0, next.of - next.done),
    canGet: Number(heights.isReady(player)),
  });
}

const tellGoals = (player: Player) =>
  player.send.GC_TPHUANJING_REWARD_QUERY({
    nowLv: wonBy(player),
    rewards: heights.listOf(player).map((goal) => ({
      id: goal.id,
      reward: listOf(goal.goods),
      status: goal.state,
      needLv: goal.of,
    })),
  });

const line = (player: Player, { rank, uuid = '', value }: Runner) => ({
  rank,
  roleBase: [roleAcross(player, uuid)],
  value,
});

cityIcons({
  [PAGE]: {
    name: '太平幻境',
    order: 3,
    lv: 45,
    now: (player) => (isFantasyOn(player) ? { isRed: heights.isReady(player) } : undefined),
  },
});

answer({
  CG_TPHUANJING_QUERY(player) {
    if (!isFantasyOn(player)) {
      player.refuse('活动已结束');
      return;
    }
    const all = climb.board(player);
    const { rank } = climb.ownIn(player, all);
    const won = wonBy(player);
    const earned = daily.tiers.find(({ minRank, maxRank }) => rank >= minRank && rank <= maxRank);
    tellNext(player);
    player.send.GC_TPHUANJING_DAYRANK_REWARD({ items: earned?.items });
    player.send.GC_TPHUANJING_QUERY({
      leftTime: contestDay(player).left,
      targetLv: won + 1,
      maxLv: TOP,
      finishLv: won,
      floors: Array.from({ length: TOP }, (_, i) => ({ lv: i + 1, reward: listOf(gainsOf(i + 1)) })),
      roles: all.slice(0, 3).map(({ uuid = '', value }) => ({ roleBase: roleAcross(player, uuid), lv: value })),
      rank,
    });
  },
  CG_TPHUANJING_BOARD_QUERY(player) {
    const all = climb.board(player);
    player.send.GC_TPHUANJING_BOARD_QUERY({
      ranks: all.map((one) => line(player, one)),
      ownRank: line(player, climb.ownIn(player, all)),
      leftTime: contestDay(player).left,
      ownText: '通关{1}层',
      rewards: climb.tiers.map(({ minRank, maxRank, items }, i) => ({ id: i + 1, minRank, maxRank, items })),
    });
  },
  CG_TPHUANJING_REWARD_QUERY: tellGoals,
  CG_TPHUANJING_REWARD_GET(player, id) {
    heights.take(player, id);
    tellGoals(player);
    tellNext(player);
  },
});

battles({
  [Combat.FANTASY_TOWER]: {
    field: Field.NIGHT_LAKE,
    about: (_, floor) => ({ combatName: filled('第{1}层', Number(floor)) }),
    opponent(player, target) {
      const floor = Number(target);
      if (isFantasyOn(player) && floor === wonBy(player) + 1 && floor <= TOP) return guardsOf(floor);
      player.refuse(isFantasyOn(player) ? '该层已经通关' : '活动已结束');
      return undefined;
    },
    fought(player, { isWon }, target) {
      const panelIDs = [PAGE];
      if (!isWon) return { panelIDs };
      const gains = gainsOf(Number(target));
      climbed(player).won = Number(target);
      give(player, gains);
      return { panelIDs, items: listOf(gains) };
    },
  },
});

helps({
  [Help.FANTASY_TOWER]: [
    '太平幻境',
    '各服玩家逐层挑战幻境守将，按通关层数排名。',
    '落败不消耗任何东西，可以随时再战。',
    '到达指定层数，可以领取通关奖励。',
    '每日0点按当时排名发放每日奖励，活动结束时发放最终奖励。',
  ],
});
