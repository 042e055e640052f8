// Things to reach, each with a reward that is taken once.
import type { Panel } from '../../src/data/Panel';
import { ever, type Goods, type Player, reward, type Term } from '../kit';
import { sendUnclaimed } from '../mail';
import { listOf as itemsOf } from '../role';
import { nameOf, wasOn } from './frame';

export interface Goal {
  id: number;
  done: number;
  of: number;
  goods: Goods;
}

/** Of a goal: still ahead, to be taken, taken. */
export type GoalState = 0 | 1 | 2;

/** One goal after another: `steps([5, 15, 30], board(player).smashed, (place) => ({ [ITEM_ZUANSHI]: 100 * place }))` */
export const steps = (needs: readonly number[], done: number, goodsAt: (place: number) => Goods): Goal[] =>
  needs.map((of, i) => ({ id: i + 1, done, of, goods: goodsAt(i + 1) }));

/**
 * All that can be reached on a page, and what was taken there. With its term all of it begins anew, and what was not taken
 * comes by letter; what is reached once and for all belongs to `ever`:
 *
 *     const boxes = goals(PAGE, round, (player) => steps([5, 15, 30], board(player).smashed, goodsAt));
 */
export function goals<G extends Goal>(page: Panel, term: Term, all: (player: Player) => readonly G[]) {
  const account = term.state(term === ever ? 'goals' : `goals ${page}`, () => ({ by: {} as Record<number, number[]> }));
  const takenBy = (player: Player) => account(player).by[page] ?? [];
  const stateOf = ({ id, done, of }: Goal, taken: readonly number[]): GoalState =>
    taken.includes(id) ? 2 : done >= of ? 1 : 0;
  const listOf = (player: Player) => {
    const taken = takenBy(player);
    return all(player).map((goal) => ({
      ...goal,
      state: stateOf(goal, taken),
      /** The goods as clients hear of them. */
      get items() {
        return itemsOf(goal.goods);
      },
    }));
  };
  /** What was reached and not taken comes by letter. */
  function sendRest(player: Player) {
    if (!wasOn(player, page)) return;
    const left = listOf(player).filter(({ state }) => state === 1);
    account(player).by[page] = [...takenBy(player), ...left.map(({ id }) => id)];
    sendUnclaimed(
      player,
      nameOf(page),
      left.map(({ goods }) => goods),
    );
  }
  term.ends(sendRest);
  return {
    /** Their ids, also of those that came by letter. */
    takenBy,
    /** How it stands with each of them. */
    listOf,
    isReady(player: Player) {
      const taken = takenBy(player);
      return all(player).some((goal) => stateOf(goal, taken) === 1);
    },
    /** For what goes away although it is there for ever. */
    sendRest,
    /** Gives the reward of one of them, once, and only to those who have reached it. Says whether it does. */
    take(player: Player, id: number, bring = reward): boolean {
      const goal = listOf(player).find((one) => one.id === id);
      if (goal?.state !== 1) {
        player.refuse('不能领取');
        return false;
      }
      account(player).by[page] = [...takenBy(player), id];
      bring(player, goal.goods);
      return true;
    },
  };
}
export type Goals = ReturnType<typeof goals>;
