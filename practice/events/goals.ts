// Things to reach while an event runs, each with a reward that is taken once.
import type { Panel } from '../../src/data/Panel';
import { type Goods, type Player, reward, state } from '../kit';

export interface Goal {
  id: number;
  done: number;
  of: number;
  goods: Goods;
}

const taken = state('goals', () => ({ by: {} as Record<number, number[]> }));

export function goalState(player: Player, page: Panel, { id, done, of }: Goal) {
  if (taken(player).by[page]?.includes(id)) return 2;
  return done >= of ? 1 : 0;
}

/** Gives the reward of one of them, once, and only to those who have reached it. Says whether it does. */
export function takeGoal(player: Player, page: Panel, goals: readonly Goal[], id: number, bring = reward): boolean {
  const goal = goals.find((one) => one.id === id);
  if (!goal || goalState(player, page, goal) !== 1) {
    player.refuse('不能领取');
    return false;
  }
  const { by } = taken(player);
  by[page] = [...(by[page] ?? []), id];
  bring(player, goal.goods);
  return true;
}

export const hasReached = (player: Player, page: Panel, goals: readonly Goal[]) =>
  goals.some((goal) => goalState(player, page, goal) === 1);
