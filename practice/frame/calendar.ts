// Days begin at midnight and weeks on Monday, or when somebody says so.
import { Deed, deed } from './deeds';
import { greet } from './greet';
import type { Player } from './Player';
import { seasons } from './seasons';
import { now } from './server';
import { state } from './state';

const DAY = 86_400;
const WEEK = 7;

/** `day(player).left` seconds are left of it, and `day.state('shared', () => ({ count: 0 }))` begins anew each day. */
export const day = seasons('day', {
  about: 'the day',
  phases: [{ lasts: DAY, begins: (player) => (player.line ? come(player) : undefined) }],
});
/** Seconds until what lasts so many days is over. It begins anew when it ends. */
export const leftOfDays = (player: Player, days: number) => {
  const { passed, left } = day(player);
  return (days - 1 - (passed % days)) * DAY + left;
};
export const week = seasons('week', { about: 'the week', phases: [{ lasts: WEEK * DAY }] });

/** The weekday, from 0, before which the player's days began. */
const first = state('calendar', (player) => ({
  weekday: (new Date(now()).getDay() + WEEK - 1 - (day(player).passed % WEEK)) % WEEK,
}));
/** From 1 for Monday to 7. */
export const weekdayOf = (player: Player) => ((first(player).weekday + day(player).passed) % WEEK) + 1;

const today = day.state('today', () => ({ hasCome: false }));

const mornings: ((player: Player) => void)[] = [];
/** Runs for every player who is there, once a day. */
export const eachDay = (run: (player: Player) => void) => {
  mornings.push(run);
};

/** Whoever stays over midnight has come on both days. */
function come(player: Player): void {
  if (today(player).hasCome) return;
  today(player).hasCome = true;
  first(player);
  deed(player, Deed.LOGIN);
  for (const run of mornings) run(player);
}
greet(come);
