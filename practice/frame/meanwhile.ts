// What goes on by itself, whether the player is here or not.
import type { Player } from './Player';
import { ever } from './rounds';
import type { seasons } from './seasons';
import { seconds } from './server';

type Season = Pick<ReturnType<typeof seasons>, 'state' | 'clock' | 'since'>;
const always: Season = { state: ever.state, clock: seconds, since: seconds };

interface Course {
  /** Seconds from one time to the next. */
  every: number;
  /** Of a long absence only the last so many times count. */
  most?: number;
  /** Where it belongs to a season: it begins anew and ends with it. */
  season?: Season;
  /** Since when the first one is on its way. Usually that is when the player comes, and later when a season begins. */
  from?(player: Player): number;
  happens(player: Player, at: number): void;
}

/**
 * Whoever is about to tell of it, or to pay for it, catches up first: all that is due happens then, each time at its moment.
 *
 *     const catchUp = meanwhile('lakeBites', { every: 2 * MINUTE, season: fishing, happens: bite });
 *     catchUp(player);
 */
export function meanwhile(name: string, { every, most = 200, season = always, from = season.since, happens }: Course) {
  const kept = season.state(`meanwhile ${name}`, (player) => ({ last: from(player) }));
  return (player: Player) => {
    const mine = kept(player);
    const due = Math.floor((season.clock(player) - mine.last) / every);
    const { last } = mine;
    // What happens may look again.
    mine.last += Math.max(0, due) * every;
    for (let i = Math.max(1, due - most + 1); i <= due; i++) happens(player, last + i * every);
  };
}
