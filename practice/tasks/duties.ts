import type { GoalState } from '../events/goals';
import { type Deed, type Goods, type Player, reward, type Term } from '../kit';
import { sendUnclaimed } from '../mail';

/** Something to do before the day, the week or an event is over. */
export interface Duty {
  desc: string;
  deed: Deed;
  /** Of the deed, where only one counts: a `Combat`, an item. */
  kind?: number;
  of: number;
  /** Where it is done. */
  jump: number;
  goods: Goods;
}

/**
 * Duties whose deeds count by themselves, each with a reward to take: `duties('dailyTasks', day, '每日任务', [...])`. What was
 * earned and not taken comes by letter, if the place `isOpen` to the player.
 */
export function duties(
  family: string,
  term: Term,
  name: string,
  all: readonly Duty[],
  isOpen: (player: Player) => boolean = () => true,
) {
  const progress = term.state(family, () => ({ isFinished: false, taken: [] as number[] }));
  const listOf = (player: Player) => {
    const { isFinished, taken } = progress(player);
    return all.map((duty, i) => {
      const done = isFinished ? duty.of : Math.min(duty.of, term.deeds(player, duty.deed, duty.kind));
      const state: GoalState = taken.includes(i) ? 2 : done >= duty.of ? 1 : 0;
      return { ...duty, done, state };
    });
  };
  /** What was earned by then comes by letter when their time is over. */
  const sendRest = (earned: (player: Player) => readonly Goods[]) =>
    term.ends((player) => {
      if (isOpen(player)) sendUnclaimed(player, name, earned(player));
    });
  sendRest((player) => listOf(player).flatMap(({ state, goods }) => (state === 1 ? [goods] : [])));
  return {
    all,
    /** The same for what opens with so many of them: those that come by letter count as well. */
    sendRest,
    /** How far the player has come with each of them. */
    listOf,
    isReady: (player: Player) => listOf(player).some(({ state }) => state === 1),
    /** Gives the reward of the one at this place, once, or says why not. */
    take(player: Player, place: number): boolean {
      const duty = listOf(player)[place];
      const isReady = duty?.state === 1;
      if (isReady) {
        progress(player).taken.push(place);
        reward(player, duty.goods);
      } else player.refuse('任务尚未完成');
      return isReady;
    },
    /** For those who can't wait: everything is done. */
    finish(player: Player) {
      progress(player).isFinished = true;
    },
  };
}
