// What can be reached with the heroes of an event.

import { heroBag, personOf } from '../../heroes';
import { filled } from '../../items/template';
import { type Goal, goals } from '../goals';
import { ever, ItemConst, type Panel, type Player, type PracticeEvent, type Term } from '../kit';
import { mine, round, type Summon, TOKEN } from './summons';

const { ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO } = ItemConst;

/** Rewards for whatever can be reached, by the panel id of their page. */
export function goalsPage(
  page: Panel,
  about: Pick<PracticeEvent, 'name' | 'id'>,
  all: (player: Player) => readonly (Omit<Goal, 'id'> & { task: string })[],
  term: Term = round,
): PracticeEvent {
  const targets = goals(page, term, (player) => all(player).map((goal, i) => ({ ...goal, id: i + 1 })));
  return {
    ...about,
    round,
    show(player, at) {
      player.send.GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY({
        ...at,
        targets: targets.listOf(player).map(({ id, done, of, task, items, state }) => ({
          id,
          cur: Math.min(done, of),
          max: of,
          desc: task,
          reward: items,
          state,
        })),
      });
    },
    claim: (player, id) => void targets.take(player, id),
    isRed: targets.isReady,
  };
}

/** For whoever draws often. */
export const drawGoals = ({ goals: page, goalsId, summon }: Summon) =>
  goalsPage(page, { name: '招募有礼', id: goalsId }, (player) =>
    [1, 10, 30, 60, 100, 200].map((of, i) => ({
      task: filled('招募活动武将{1}次', of),
      done: mine(player).drawn[summon] ?? 0,
      of,
      goods: { [ITEM_ZUANSHI]: 60 * (i + 1), [ITEM_YINGHUN]: 3000 * (i + 1), [TOKEN]: 1 + i },
    })),
  );

/** For whoever lets the hero of the event grow, once for each of his stars. */
export const starGoals = ({ upgrades, heroes: [hero] }: Summon) =>
  goalsPage(
    upgrades,
    { name: '神将成长' },
    (player) => {
      const stars = heroBag(player).owned.flatMap(({ id, star }) => (id === hero ? star : []));
      return [5, 6, 7, 8, 9, 10].map((of, i) => ({
        task: filled('{1}达到{2}星', personOf(hero)!.name, of),
        done: Math.max(0, ...stars),
        of,
        goods: { [ITEM_ZUANSHI]: 100 * (i + 1), [ITEM_JINJIEGUO]: 200 * (i + 1) },
      }));
    },
    ever,
  );
