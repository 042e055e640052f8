import type { Player } from './Player';

/** Those that have all the fields of today. */
const whole = new WeakSet<object>();

/** A part of what is kept somewhere, with all the fields of today. */
export function part<T extends object>(saved: Record<string, unknown>, family: string, start: () => T): T {
  const kept = saved[family];
  if (kept instanceof Object && whole.has(kept)) return kept as T;
  const now = { ...start(), ...(kept instanceof Object && kept) };
  whole.add(now);
  saved[family] = now;
  return now;
}

/**
 * A family's part of a player's state, made when it is first asked for:
 *
 *     const shop = state('shop', () => ({ goods: someGoods(7) }));
 *     shop(player).goods
 *
 * Plain data only: it may be kept in a file. What was kept before a field was added gets that field as it is at the start.
 */
export const state =
  <T extends object>(family: string, start: (player: Player) => T) =>
  (player: Player): T =>
    part(player.saved, family, () => start(player));

/** The same for what begins anew with each of something, and is marked with its number or name. */
export const stateOfEach =
  (mark: string, markOf: (player: Player) => number | string, keep = state): typeof state =>
  <T extends object>(family: string, start: (player: Player) => T) => {
    const begin = (player: Player): T & Record<string, unknown> => ({ ...start(player), [mark]: markOf(player) });
    const kept = keep(family, begin);
    return (player) => {
      const mine = kept(player);
      return mine[mark] === markOf(player) ? mine : Object.assign(mine, begin(player));
    };
  };
