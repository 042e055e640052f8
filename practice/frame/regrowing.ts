import type { Player } from './Player';
import { seconds } from './server';
import { state } from './state';

interface Growth {
  most: number;
  /** Seconds until one comes back. */
  each(): number;
}

/**
 * What is spent and comes back by itself, one after another, until there are `most`: keys, attempts.
 *
 *     const keys = regrowing('towerKeys', { most: 10, each: () => HALF_HOUR });
 *     if (keys(player).count) keys.spend(player);
 */
export function regrowing(family: string, { most, each }: Growth) {
  const kept = state(family, () => ({ count: most, since: seconds() }));

  /** How many there are, and the seconds until the next one. */
  function left(player: Player) {
    const mine = kept(player);
    const come = Math.floor((seconds() - mine.since) / each());
    mine.since += come * each();
    mine.count = Math.max(mine.count, Math.min(most, mine.count + come));
    return { count: mine.count, next: mine.count < most ? mine.since + each() - seconds() : 0 };
  }

  return Object.assign(left, {
    /** Whoever has had all of them waits from now on. */
    spend(player: Player) {
      if (!left(player).next) kept(player).since = seconds();
      kept(player).count--;
    },
    /** Bought ones may be more than there can be otherwise. */
    add(player: Player, count: number) {
      kept(player).count = left(player).count + count;
    },
  });
}
