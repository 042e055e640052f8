import type { Player } from '../frame/Player';
import { state } from '../frame/state';
import { switches, withSwitches } from '../frame/switches';

export const newcomers = switches('newcomers', {
  rich: {
    about:
      'Whoever logs in has played for long: heroes, money, everything open. Otherwise they begin at level 1, with a guide',
    value: true,
  },
});

const beginning = state('beginning', () => ({ isNew: !newcomers.rich }));

/** Whether the player has begun with nothing. That stays so, however far the way has led since. */
export const isNewcomer = (player: Player) => beginning(player).isNew;

/** The player of somebody who has two of them, and is the other one now. */
const waiting = state('waiting', () => ({ isOther: false, saved: {} as Record<string, unknown> }));

/**
 * Whoever asks in his address for another beginning than others have gets a second player with it. Both are kept, and each
 * way leads to its own.
 */
export function choosePlayer(player: Player) {
  const { saved } = player;
  const isOther = newcomers.rich !== withSwitches(undefined, () => newcomers.rich);
  const hasBegun = 'beginning' in saved;
  const mine = waiting(player);
  if (mine.isOther === isOther) return;
  // He had begun like that before there were two.
  if (isOther && hasBegun && isNewcomer(player) !== newcomers.rich) return;
  const { seed, waiting: _, ...now } = saved;
  for (const family of Object.keys(now)) delete saved[family];
  Object.assign(saved, mine.saved);
  Object.assign(mine, { isOther, saved: now });
}
