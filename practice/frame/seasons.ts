// What begins, ends and begins anew by itself: days, the seasons of contests, wars with their phases.
import { DAY } from '../../src/base/durations';
import { type Deed, deeds, tallyOf } from './deeds';
import { greet } from './greet';
import type { Player } from './Player';
import { after, now, playersHere, seconds, stir } from './server';
import { state, stateOfEach } from './state';
import { switches, withSwitches } from './switches';

const SECOND = 1000;
/** Clocks began on a Thursday. */
const FIRST_MONDAY = 4 * DAY * SECOND;

interface Phase<Is> {
  /** What is known of it: `season(player).phase`. */
  phase?: Is;
  /** Seconds. */
  lasts: number;
  /** Its time is over, and all still stands as it did. Other files say `season.ends(run)`. */
  ends?(player: Player): void;
  begins?(player: Player): void;
}

interface Plan<Is> {
  /** What it is, for whoever reads the switches: "the season of the league". */
  about: string;
  phases: readonly Phase<Is>[];
  /** When the first one begins, in seconds from the midnight before a Monday. */
  from?: number;
  /** Who stands in it beside the player: it ends for all of them at once, also for those who are away. */
  rivals?(player: Player): readonly Player[];
  /** It has ended before its time: clients that go by the clock have to be told. */
  hurried?(player: Player): void;
}

/** Milliseconds as clocks on walls count them: midnight is midnight in summer, too. */
const wallClock = () => now() - new Date(now()).getTimezoneOffset() * 60 * SECOND - FIRST_MONDAY;

interface Season {
  isOver(player: Player, moment: number): boolean;
  current(player: Player): unknown;
}
const all: Season[] = [];
const watched = new WeakSet<Player>();

/** Whoever is here sees things end at their time. For all others they do when they come back. */
function watch(player: Player) {
  if (!player.line) {
    watched.delete(player);
    return;
  }
  after(SECOND, () => watch(player));
  const moment = wallClock();
  for (const season of all) {
    if (!season.isOver(player, moment)) continue;
    season.current(player);
    stir(player);
  }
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
export function seasons<const Is>(name: string, { about, phases, from = 0, rivals, hurried }: Plan<Is>) {
  const pace = switches(name, {
    next: {
      about: `Ends now, and what comes next begins: ${about}`,
      run() {
        hurry(...playersHere());
      },
    },
    lasts: { about: `Seconds for each part of ${about}, or 0 for as long as usual`, value: 0 },
  });
  /** What was kept may be of a time with more of them. */
  const phaseAt = (place: number) => phases[place % phases.length];
  const lengthOf = (place: number) => SECOND * Math.max(1, pace.lasts || phaseAt(place).lasts);
  const whole = () => phases.reduce((sum, _, phase) => sum + lengthOf(phase), 0);

  const byClock = () => wallClock() - ((wallClock() - from * SECOND) % whole());
  /** Ends what runs for these players, and what comes next begins. */
  function hurry(...players: readonly Player[]) {
    goOn(players, beginning);
    for (const player of players) {
      withSwitches(player.switches, () => {
        kept(player).since = wallClock();
        hurried?.(player);
      });
    }
  }
  /** Of what begins before its time: a new day still ends at midnight, but the phases of a war take as long as ever. */
  const beginning = () => (pace.lasts || phases.length > 1 ? wallClock() : byClock());

  const kept = state(`seasons of ${name}`, (player) => {
    let began = byClock();
    let phase = 0;
    while (began + lengthOf(phase) <= wallClock()) began += lengthOf(phase++);
    return { phase, began, since: wallClock(), pace: pace.lasts, passed: 0, before: { ...tallyOf(player) } };
  });
  type Kept = ReturnType<typeof kept>;

  const endings: { phase?: Is; run(player: Player): void }[] = [];
  function end(player: Player, { phase, ends }: Phase<Is>) {
    ends?.(player);
    for (const one of endings) if (one.phase === phase) one.run(player);
  }

  /** Whose time goes on at this moment: what ends or begins meanwhile asks for the season as it then stands. */
  const turning = new WeakSet<Player>();

  function turnTo(phase: number, at: number, player: Player) {
    const mine = kept(player);
    Object.assign(mine, { phase, began: at });
    if (phase) return;
    // Nobody was there: whole seasons pass without a trace.
    const missed = Math.max(0, Math.floor((wallClock() - at) / whole()));
    mine.began += missed * whole();
    mine.since = mine.began;
    Object.assign(mine, { passed: mine.passed + 1 + missed, before: { ...tallyOf(player) } });
  }

  /** Until it has ended for the last of them, each still stands for the others as he did. */
  function turn([player, ...others]: readonly Player[], from: (mine: Kept) => number) {
    if (!player) return;
    withSwitches(player.switches, () => {
      const { phase } = kept(player);
      const next = (phase + 1) % phases.length;
      try {
        end(player, phaseAt(phase));
      } finally {
        try {
          turn(others, from);
        } finally {
          turnTo(next, from(kept(player)), player);
        }
      }
      phaseAt(next).begins?.(player);
    });
  }
  function goOn(players: readonly Player[], from: (mine: Kept) => number) {
    for (const one of players) turning.add(one);
    try {
      turn(players, from);
    } finally {
      for (const one of players) turning.delete(one);
    }
  }

  const endOf = ({ phase, began }: Kept) => began + lengthOf(phase);
  /** The player, and those whose time is over with his. */
  function sharing(player: Player) {
    const { phase, began, pace } = kept(player);
    const isWith = (one: Kept) => one.phase === phase && one.began === began && one.pace === pace;
    const others = rivals?.(player).filter((one) => one !== player && !turning.has(one) && isWith(kept(one)));
    return [player, ...(others ?? [])];
  }
  /** Of the whole season. */
  const endOfAll = ({ phase, began }: Kept) =>
    phases.slice(phase).reduce((end, _, i) => end + lengthOf(phase + i), began);
  const isOver = (mine: Kept, moment: number) => mine.pace !== pace.lasts || endOf(mine) <= moment;

  /** Whoever asks: the player may have a pace of his own. */
  const current = (player: Player) =>
    withSwitches(player.switches, () => {
      const mine = kept(player);
      if (mine.pace !== pace.lasts) Object.assign(mine, { pace: pace.lasts, began: beginning() });
      while (!turning.has(player) && endOf(mine) <= wallClock()) goOn(sharing(player), endOf);
      return mine;
    });
  all.push({ current, isOver: (player, moment) => isOver(kept(player), moment) });

  const season = (player: Player) =>
    withSwitches(player.switches, () => {
      const mine = current(player);
      const { phase, passed } = mine;
      return {
        phase: phaseAt(phase).phase,
        /** Seconds until the next phase. */
        left: Math.max(0, Math.ceil((endOf(mine) - wallClock()) / SECOND)),
        /** Of all that it has. */
        lasts: lengthOf(phase) / SECOND,
        /** How many seasons have passed since the player came. */
        passed,
      };
    });

  return Object.assign(season, {
    next: pace.next,
    hurry,
    /** Seconds until a phase is over, be it that of the next season. */
    untilEndOf(player: Player, wanted: Is) {
      const mine = current(player);
      let { phase } = mine;
      let end = endOf(mine);
      while (phaseAt(phase).phase !== wanted) end += lengthOf(++phase);
      return Math.ceil((end - wallClock()) / SECOND);
    },
    /** Whether somebody else is in the same one. If not, what is kept of him belongs to an earlier one. */
    isSame: (player: Player, other: Player) =>
      Math.abs(endOfAll(current(player)) - endOfAll(kept(other))) < whole() / 2,
    /** Only how many have passed, which is asked for often. */
    passed: (player: Player) => current(player).passed,
    /** When it has begun for the player, in seconds: nobody was here before he came. */
    since: (player: Player) => seconds() - Math.floor((wallClock() - current(player).since) / SECOND),
    /** The moment in seconds; once the phase is over, that of its end. */
    clock(player: Player) {
      const over = wallClock() - endOf(current(player));
      return seconds() - Math.max(0, Math.ceil(over / SECOND));
    },
    /** How often the player has done something in this season. */
    deeds: (player: Player, what: Deed, kind?: number) => deeds(player, what, kind, current(player).before),
    /** Runs when a phase is over, or the whole season, and all still stands as it did. */
    ends(run: (player: Player) => void, phase = phases.at(-1)!.phase) {
      endings.push({ phase, run });
    },
    /** What a family keeps of a player for one season only. */
    state: stateOfEach('season', (player) => current(player).passed),
  });
}
