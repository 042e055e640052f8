import type { CombatFinishInfo } from '../../src/net/records';
import type { Player } from '../frame/Player';
import { after } from '../frame/server';
import { state } from '../frame/state';
import { switches } from '../frame/switches';
import type { Given } from '../frame/wire';
import { type Fight, fight, type Order } from '.';

/** What the result says besides who has won: rewards, panels to open again. `ret` is for those that know more than 0 and 1. */
export type Ending = Given<Omit<CombatFinishInfo, 'type' | 'self' | 'target' | 'result'>>;

export const showing = switches('fight', {
  pause: { about: 'Milliseconds between the messages of a fight', value: 60 },
  ending: {
    about: 'What comes after the last blow of a fight; or the connection is lost in the middle of it',
    value: 'result',
    choices: ['result', 'nothing', 'disconnection'],
  },
});

/** When the connection is lost, if it is. */
const MIDDLE = 9000;

export const watching = state('watching', () => ({
  speed: 1,
  /** Kinds of battle of which the player wants to see the result only. */
  quick: [] as number[],
  last: undefined as Order | undefined,
  /** Fights that the client will ask for, and how it calls them, if it does. */
  match: [] as { order: Order; ending: Ending }[],
  matchName: '',
}));

export const isSkipped = (player: Player, type: number) => watching(player).quick.includes(type);

/** What is left of an earlier fight is not sent any more. */
const newest = new WeakMap<Player, Fight>();

/**
 * Shows a fight to a player: `play(player, fight, { items, panelIDs: [Panel.SEVEN_DAY_TARGETS] })`. What the fight brings can
 * be given at once: clients never say when they have seen it. Of a quick fight there is nothing but the result.
 */
export function play(player: Player, fight: Fight, ending: Ending = {}, isQuick = isSkipped(player, fight.order.type)) {
  const { order, isWon, stats, begin, frames, rounds } = fight;
  const { attackers, defenders, type } = order;
  const mine = watching(player);
  mine.last = order;
  newest.set(player, fight);
  const finish = () =>
    player.send.GC_COMBAT_FINISH({
      result: { ret: Number(isWon), type, self: attackers.role, target: defenders.role, result: stats, ...ending },
    });
  if (isQuick && !ending.isVideo) {
    finish();
    return;
  }
  player.send.GC_COMBAT_BEGIN({ ...begin, speed: mine.speed });
  const later = (ms: number, send: () => void) =>
    after(ms, () => {
      if (newest.get(player) === fight) send();
    });
  for (let round = 1; round <= rounds; round++) {
    const fought = frames.filter((frame) => frame.round === round);
    later(round * showing.pause, () => player.send.GC_COMBAT_FRAME({ isStart: 1, frames: fought }));
  }
  if (showing.ending === 'result') later((rounds + 1) * showing.pause, finish);
  if (showing.ending === 'disconnection') later(MIDDLE, () => player.hangUp());
}

/**
 * Fights that belong together. The client asks for one after another when it is ready to show it. Where it asks for records
 * in the same words, they mean the next fight as long as the match has that `name`.
 */
export function playMatch(player: Player, orders: readonly Order[], ending: Ending = {}, name = '') {
  Object.assign(watching(player), { match: orders.map((order) => ({ order, ending })), matchName: name });
}

/** Whoever looks at records has left his match. */
export const leaveMatch = (player: Player) => playMatch(player, []);

/** The fight of a match with that number, from 1 on. False when there is none. */
export function playNext(player: Player, number: number) {
  const next = watching(player).match[number - 1];
  if (next) play(player, fight(next.order), next.ending);
  return !!next;
}
