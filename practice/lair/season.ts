// From noon to noon players dig, with half an hour for the accounts.
import { HOUR } from '../../src/base/durations';
import type { Player } from '../frame/Player';
import { seasons } from '../frame/seasons';

const REST = HOUR / 2;
/** An hour of the day. */
export const OPENS_AT = 12;

type Run = (player: Player) => void;
const runs = { over: [] as Run[], settled: [] as Run[], changed: [] as Run[] };
/** Nobody digs any more; all is settled, and still stands as it did; something else holds from now on. */
export const when = (moment: keyof typeof runs, run: Run) => {
  runs[moment].push(run);
};
const come = (moment: keyof typeof runs) => (player: Player) => {
  for (const run of runs[moment]) run(player);
};

export const lair = seasons('lair', {
  about: 'the digging in the dragon lair, and its settlement',
  from: OPENS_AT * HOUR,
  phases: [
    { phase: 'digs', lasts: 24 * HOUR - REST, ends: come('over'), begins: come('changed') },
    { phase: 'settles', lasts: REST, ends: come('settled'), begins: come('changed') },
  ],
});

export const isOpen = (player: Player) => lair(player).phase === 'digs';
/** Seconds until seats can't be taken any more, and until the settlement. */
export function timesOf(player: Player) {
  const { left } = lair(player);
  return isOpen(player) ? { leftTime: left, endTime: left + REST } : { leftTime: 0, endTime: left };
}
