// What begins anew after so many days of each player, as events do.
import { DAY } from '../../src/base/durations';
import { courses, day, first, visit } from './calendar';
import { type Deed, deeds, type Tally, tallyOf } from './deeds';
import type { Player } from './Player';
import { state, stateOfEach } from './state';
import { withSwitches } from './switches';

const WEEK = 7;

/** As long as something of a player is kept: a season, a day, a week, a round, or for ever. */
export interface Term {
  /** How often the player has done something since it began. */
  deeds(player: Player, what: Deed, kind?: number): number;
  /** What a family keeps of a player until it ends: `term.state('scores', () => ({ points: 0 }))` */
  state: typeof state;
  /** Runs when it is over, and all still stands as it did. */
  ends(run: (player: Player) => void): void;
}
export const ever: Term = { deeds, state, ends() {} };

/** Where one of the player's days stands. */
interface Place {
  /** How many rounds were over by then. */
  passed: number;
  /** The place of the day in its round, from 0. */
  today: number;
  /** How many days that round has. */
  of: number;
}

/** Of a first round that began before the player came. */
interface Before {
  name: string;
  days(player: Player): number;
}
const known = new Map<string, Rounds>();

/**
 * All that is kept of a player until then belongs to the round:
 *
 *     const round = rounds(7);
 *     const board = round.state('eggs', () => ({ smashed: 0 }));
 *     round.deeds(player, Deed.DRAW);
 *     round.ends((player) => sendPrize(player, board(player).smashed));
 *
 * For whoever is away it ends when he comes back, once.
 */
export function rounds(days: number, before?: Before): Rounds {
  return roundsBy([days, before?.name].join(' ').trim(), days, (player, date) => {
    const all = (before?.days(player) ?? 0) + date;
    return { passed: Math.floor(all / days), today: all % days, of: days };
  });
}
/** The same for what does not begin anew as soon as it is over. `days` is how long it usually lasts. */
export function roundsBy(name: string, days: number, placeOf: (player: Player, date: number) => Place): Rounds {
  const round = known.get(name) ?? newRounds(name, days, placeOf);
  known.set(name, round);
  return round;
}
export type Rounds = ReturnType<typeof newRounds>;

function newRounds(name: string, days: number, placeOf: (player: Player, date: number) => Place) {
  const placeAt = (player: Player, date: number) => withSwitches(player.switches, () => placeOf(player, date));
  const current = (player: Player) => {
    day.passed(player); // Another one may have begun.
    return placeAt(player, visit(player).season);
  };

  const stateOf = stateOfEach('round', (player) => current(player).passed);
  const kept: ((player: Player) => unknown)[] = [];
  const keep: typeof state = (family, start) => {
    const own = stateOf(family, start);
    kept.push(own);
    return own;
  };
  const start = keep(`deeds in ${name}`, (player): { before: Tally } => ({ before: { ...tallyOf(player) } }));

  const ending: ((player: Player) => void)[] = [];
  courses.push({
    begin(player) {
      for (const one of kept) one(player);
    },
    isOver: (player, date) => placeAt(player, date).passed !== current(player).passed,
    end(player) {
      for (const run of ending) run(player);
    },
  });

  const round = (player: Player) => {
    const { passed, today, of } = current(player);
    return {
      /** How many of them have passed since the player came. */
      passed,
      /** The place of today, from 0. */
      today,
      /** Seconds until it is over. */
      left: (of - 1 - today) * DAY + day(player).left,
    };
  };
  return Object.assign(round, {
    days,
    state: keep,
    deeds: (player: Player, what: Deed, kind?: number) => deeds(player, what, kind, start(player).before),
    /** Runs when it is over, and all still stands as it did. */
    ends(run: (player: Player) => void) {
      ending.push(run);
    },
  });
}

/** Weeks of seven such days, from Monday on. */
export const mondays = rounds(WEEK, { name: 'from Monday', days: (player) => first(player).weekday });
