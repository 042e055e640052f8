// Days begin at midnight and weeks on Monday, or when somebody says so.
import { DAY } from '../../src/base/durations';
import { Deed, deed } from './deeds';
import { greet } from './greet';
import type { Player } from './Player';
import { seasons } from './seasons';
import { now } from './server';
import { state } from './state';

const WEEK = 7;

const hurries: ((player: Player) => void)[] = [];
/** Runs for every player who is there when a day has ended before its time. */
export const whenDayHurries = (run: (player: Player) => void) => {
  hurries.push(run);
};

/** `day(player).left` seconds are left of it, and `day.state('shared', () => ({ count: 0 }))` begins anew each day. */
export const day = seasons('day', {
  about: 'the day',
  phases: [{ lasts: DAY, begins: (player) => (player.line ? come(player) : undefined) }],
  hurried(player) {
    for (const run of hurries) run(player);
  },
});
export const week = seasons('week', { about: 'the week', phases: [{ lasts: WEEK * DAY }] });

/** Calendar days by their numbers. */
export const numberOf = (year: number, month: number, date: number) => Date.UTC(year, month, date) / (1000 * DAY);
export function numberAt(moment: number) {
  const date = new Date(moment);
  return numberOf(date.getFullYear(), date.getMonth(), date.getDate());
}

/** When the player's days began: a weekday, from 0, and a calendar day. Those that were ended before their time count, too. */
export const first = state('calendar', (player) => ({
  weekday: (new Date(now()).getDay() + WEEK - 1 - (day(player).passed % WEEK)) % WEEK,
  date: numberAt(now()) - day(player).passed,
}));
/** From 1 for Monday to 7. */
export const weekdayOf = (player: Player) => ((first(player).weekday + day(player).passed) % WEEK) + 1;

/** The last day on which the player has come, by its number. Whatever lasts for days is as old as that. */
export const visit = state('today', (player) => ({ season: day(player).passed, hasCome: false }));

interface Course {
  /** Whatever is kept begins with it, not when somebody first looks. */
  begin(player: Player): void;
  isOver(player: Player, passed: number): boolean;
  end(player: Player): void;
}
/** What lasts for some days of each player, and begins anew on one of them. */
export const courses: Course[] = [];

const mornings: ((player: Player) => void)[] = [];
/** Runs for every player who is there, once a day. */
export const eachDay = (run: (player: Player) => void) => {
  mornings.push(run);
};

/** Whoever stays over midnight has come on both days. */
function come(player: Player): void {
  const { passed } = day(player);
  const last = visit(player);
  if (last.hasCome && last.season === passed) return;
  const begin = () => {
    for (const one of courses) one.begin(player);
  };
  // What an older file has kept without an end belongs to what ends now.
  begin();
  try {
    for (const one of courses) if (one.isOver(player, passed)) one.end(player);
  } finally {
    Object.assign(last, { season: passed, hasCome: true });
  }
  begin();
  first(player);
  // On a Monday it counts for the new week.
  week.passed(player);
  deed(player, Deed.LOGIN);
  for (const run of mornings) run(player);
}
greet(come);
