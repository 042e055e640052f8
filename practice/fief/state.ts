// What stands on a player's estate.
import { DAY } from '../../src/base/durations';
import { Plot } from '../../src/features/fief/kinds';
import { type Player, seconds, state } from '../kit';
import { aDay, OFFICE, roomOf, worksOf } from './buildings';

export interface Built {
  kind: number;
  lv: number;
  /** When its store was last empty. */
  since: number;
}

export const estate = state('fief', () => ({
  /** Of the office. */
  lv: 1,
  built: {} as Record<string, Built>,
  isSettled: false,
}));

export const keyOf = (type: number, index: number) => `${type}/${index}`;
export const allBuilt = (player: Player) => Object.values(estate(player).built);
export const builtAt = (player: Player, type: number, index: number): Built | undefined =>
  type === Plot.GARDEN_CITY
    ? { kind: OFFICE.kind, lv: estate(player).lv, since: seconds() }
    : estate(player).built[keyOf(type, index)];

export function storedIn({ kind, lv, since }: Built) {
  const one = worksOf(kind);
  return Math.min(roomOf(one, lv), Math.floor((aDay(one, lv) * (seconds() - since)) / DAY));
}
/** What is not worth a whole piece yet stays, and the next one comes no later for it. */
export function empty(built: Built) {
  const stored = storedIn(built);
  const one = worksOf(built.kind);
  built.since = stored < roomOf(one, built.lv) ? built.since + (stored * DAY) / aDay(one, built.lv) : seconds();
  return stored;
}
