// What can be reached with the heroes of an event.
import { ItemConst } from '../../src/data/ItemConst';
import type { Panel } from '../../src/data/Panel';
import type { AbsActTargetInfo } from '../../src/net/records';
import { heroBag, personOf } from '../heroes';
import { filled } from '../items/template';
import { type Given, type Goods, type Player, reward } from '../kit';
import { listOf } from '../role';
import type { PracticeEvent } from './frame';
import { DAYS, mine, type Summon, TOKEN } from './summons';

const { ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO } = ItemConst;

export interface Goal {
  task: string;
  done: number;
  of: number;
  goods: Goods;
}

const targetsOf = (player: Player, page: Panel, goals: readonly Goal[]) =>
  goals.map(({ task, done, of, goods }, i): Given<AbsActTargetInfo> => {
    const isTaken = mine(player).taken[page]?.includes(i + 1);
    return {
      id: i + 1,
      cur: done,
      max: of,
      desc: task,
      reward: listOf(goods),
      state: isTaken ? 2 : Number(done >= of),
    };
  });

/** Rewards for whatever can be reached, by the panel id of their page. */
export const goalsPage = (
  page: Panel,
  about: Pick<PracticeEvent, 'name' | 'id'>,
  goalsOf: (player: Player) => readonly Goal[],
): PracticeEvent => ({
  ...about,
  days: DAYS,
  show(player, at) {
    player.send.GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY({ ...at, targets: targetsOf(player, page, goalsOf(player)) });
  },
  claim(player, id) {
    const goals = goalsOf(player);
    if (targetsOf(player, page, goals)[id - 1]?.state !== 1) return;
    const { taken } = mine(player);
    taken[page] = [...(taken[page] ?? []), id];
    reward(player, goals[id - 1].goods);
  },
  isRed: (player) => targetsOf(player, page, goalsOf(player)).some((target) => target.state === 1),
});

/** For whoever draws often. */
export const drawGoals = ({ goals, goalsId, summon }: Summon) =>
  goalsPage(goals, { name: '招募有礼', id: goalsId }, (player) =>
    [1, 10, 30, 60, 100, 200].map((of, i) => ({
      task: filled('招募活动武将{1}次', of),
      done: Math.min(mine(player).drawn[summon] ?? 0, of),
      of,
      goods: { [ITEM_ZUANSHI]: 60 * (i + 1), [ITEM_YINGHUN]: 3000 * (i + 1), [TOKEN]: 1 + i },
    })),
  );

/** For whoever lets the hero of the event grow. */
export const starGoals = ({ upgrades, heroes: [hero] }: Summon) =>
  goalsPage(upgrades, { name: '神将成长' }, (player) => {
    const stars = heroBag(player).owned.flatMap(({ id, star }) => (id === hero ? star : []));
    return [5, 6, 7, 8, 9, 10].map((of, i) => ({
      task: filled('{1}达到{2}星', personOf(hero)!.name, of),
      done: Math.max(0, ...stars),
      of,
      goods: { [ITEM_ZUANSHI]: 100 * (i + 1), [ITEM_JINJIEGUO]: 200 * (i + 1) },
    }));
  });
