// What begins, ends and begins anew by itself: days, the seasons of contests, wars with their phases.
import { type Deed, deeds, tallyOf } from './deeds';
import { greet } from './greet';
import type { Player } from './Player';
import { after, now, playersHere } from './server';
import { state } from './state';
import { switches } from './switches';

const SECOND = 1000;
/** Clocks began on a Thursday. */
const FIRST_MONDAY = 4 * 86_400 * SECOND;

interface Phase<Is> {
  /** What is known of it: `season(player).phase`. */
  phase?: Is;
  /** Seconds. */
  lasts: number;
  /** Its time is over, and all still stands as it did. */
  ends?(player: Player): void;
  begins?(player: Player): void;
}

interface Plan<Is> {
  /** What it is, for whoever reads the switches: "the season of the league". */
  about: string;
  phases: readonly Phase<Is>[];
  /** When the first one begins, in seconds from the midnight before a Monday. */
  from?: number;
}

/** Milliseconds as clocks on walls count them: midnight is midnight in summer, too. */
const wallClock = () => now() - new Date(now()).getTimezoneOffset() * 60 * SECOND - FIRST_MONDAY;

const all: ((player: Player) => unknown)[] = [];
const watched = new WeakSet<Player>();

/** Whoever is here sees things end at their time. For all others they do when they come back. */
function watch(player: Player) {
  if (!player.line) {
    watched.delete(player);
    return;
  }
  after(SECOND, () => watch(player));
  for (const look of all) look(player);
}
greet((player) => {
  if (watched.has(player)) return;
  watched.add(player);
  watch(player);
});

/**
 * Runs through its phases again and again, by the clock or by its switches. Each player has his own, as each has his own
 * rivals.
 *
 *     const season = seasons('trial', {
 *       about: 'the season of the trial',
 *       phases: [
 *         { phase: 'fights', lasts: 6 * DAY, ends: sendRewards },
 *         { phase: 'rest', lasts: DAY },
 *       ],
 *     });
 *     if (season(player).phase === 'rest') player.refuse('活动未开始');
 *     const scores = season.state('scores', () => ({ points: 0 }));  // Begins anew with each season.
 */
export function seasons<const Is>(name: string, { about, phases, from = 0 }: Plan<Is>) {
  const pace = switches(name, {
    next: {
      about: `Ends now, and what comes next begins: ${about}`,
      run() {
        for (const player of playersHere()) goOn(player, wallClock());
      },
    },
    lasts: { about: `Seconds for each part of ${about}, or 0 for as long as usual`, value: 0 },
  });
  const lengthOf = (phase: number) => SECOND * Math.max(1, pace.lasts || phases[phase].lasts);
  const whole = () => phases.reduce((sum, _, phase) => sum + lengthOf(phase), 0);

  const kept = state(`seasons of ${name}`, (player) => {
    let began = wallClock() - ((wallClock() - from * SECOND) % whole());
    let phase = 0;
    while (began + lengthOf(phase) <= wallClock()) began += lengthOf(phase++);
    return { phase, began, passed: 0, before: { ...tallyOf(player) } };
  });

  const ending = new WeakSet<Player>();

  function goOn(player: Player, at: number) {
    const mine = kept(player);
    ending.add(player);
    try {
      phases[mine.phase].ends?.(player);
    } finally {
      ending.delete(player);
      mine.phase = (mine.phase + 1) % phases.length;
      mine.began = at;
      if (!mine.phase) Object.assign(mine, { passed: mine.passed + 1, before: { ...tallyOf(player) } });
    }
    phases[mine.phase].begins?.(player);
  }

  function current(player: Player) {
    const mine = kept(player);
    // It may have been kept when there were more.
    mine.phase %= phases.length;
    const endOf = () => mine.began + lengthOf(mine.phase);
    for (let gone = 1; !ending.has(player) && endOf() <= wallClock(); gone++) {
      goOn(player, endOf());
      if (gone !== phases.length) continue;
      // Nobody was there: whole seasons pass without a trace.
      const missed = Math.floor((wallClock() - mine.began) / whole());
      mine.began += missed * whole();
      mine.passed += missed;
    }
    return mine;
  }
  all.push(current);

  const season = (player: Player) => {
    const { phase, began, passed } = current(player);
    return {
      phase: phases[phase].phase,
      /** Seconds until the next phase. */
      left: Math.max(0, Math.ceil((began + lengthOf(phase) - wallClock()) / SECOND)),
      /** How many seasons have passed since the player came. */
      passed,
    };
  };

  return Object.assign(season, {
    next: pace.next,
    /** How often the player has done something in this season. */
    deeds: (player: Player, what: Deed, kind?: number) => deeds(player, what, kind, current(player).before),
    /** What a family keeps of a player for one season only. */
    state<T extends object>(family: string, start: (player: Player) => T) {
      const begin = (player: Player) => ({ ...start(player), season: current(player).passed });
      const ofSeason = state(family, begin);
      return (player: Player): T => {
        const mine = ofSeason(player);
        return mine.season === current(player).passed ? mine : Object.assign(mine, begin(player));
      };
    },
  });
}
