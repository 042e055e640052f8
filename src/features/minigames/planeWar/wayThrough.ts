// For tests: a player who looks ahead.
import { type Flight, LANES, Outcome, steer, step } from './flight';

/** He chooses a lane anew after so many steps. */
export const CHOICE = 36;

/** The lanes that lead to the end, in order. Tries one and then the other, and comes back to where it went wrong. */
export function wayThrough(flight: Flight, seen = new Set<string>()): (0 | 1)[] | undefined {
  const here = flight.hero.x < LANES[0] ? 0 : 1;
  for (const lane of [here, 1 - here] as (0 | 1)[]) {
    const next = structuredClone(flight);
    steer(next, lane);
    for (let i = 0; i < CHOICE; i++) step(next);
    if (next.outcome === Outcome.CLEARED) return [lane];
    const state = JSON.stringify([next.step, next.hero, next.powers, next.enemies.map(({ hp }) => hp)]);
    if (next.outcome || next.step === flight.step || seen.has(state)) continue;
    seen.add(state);
    const rest = wayThrough(next, seen);
    if (rest) return [lane, ...rest];
  }
  return undefined;
}
