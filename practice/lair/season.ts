// From noon to noon players dig, with half an hour for the accounts.
import { HOUR } from '../../src/base/durations';
import type { Player } from '../frame/Player';
import { seasons } from '../frame/seasons';
import { playersIn } from '../guild/guild';

const REST = HOUR / 2;
/** An hour of the day. */
export const OPENS_AT = 12;

const changing: ((player: Player) => void)[] = [];
/** Who hears that something else holds from now on. */
export const whenChanged = (run: (player: Player) => void) => {
  changing.push(run);
};
const begins = (player: Player) => {
  for (const run of changing) run(player);
};

export const lair = seasons('lair', {
  about: 'the digging in the dragon lair, and its settlement',
  rivals: playersIn,
  from: OPENS_AT * HOUR,
  phases: [
    { phase: 'digs', lasts: 24 * HOUR - REST, begins },
    { phase: 'settles', lasts: REST, begins },
  ],
});

export const isOpen = (player: Player) => lair(player).phase === 'digs';
/** Seconds until seats can't be taken any more, and until the settlement. */
export function timesOf(player: Player) {
  const { left } = lair(player);
  return isOpen(player) ? { leftTime: left, endTime: left + REST } : { leftTime: 0, endTime: left };
}
