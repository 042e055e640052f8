/*
 * Drives seasons, and what goes on within them, by a clock that moves only through pass. Timers
 * never fire here, so phases end when a test asks for them or turns a switch, and callbacks write
 * to seen in the order in which they run. Each test begins on the same Wednesday with one
 * connected player and nothing saved.
 */
import { beforeEach, expect, test } from 'vitest';
import { DAY, HOUR } from '../../src/base/durations';
import { type Player, playerOf, resetSwitches, start, turn } from '.';
import { day, weekdayOf } from './calendar';
import { Deed, deed, deeds } from './deeds';
import { meanwhile } from './meanwhile';
import { seasons } from './seasons';

/** A Wednesday, ten in the morning. */
const WEDNESDAY = new Date(2024, 4, 15, 10).getTime() / 1000;

let seconds = WEDNESDAY;
const seen: string[] = [];
const failures: unknown[] = [];

function closeStalls(player: Player) {
  seen.push(`${stock(player).sold} sold`);
}
/**
 * Asking for stock asks for the season in the middle of its turn. The player is marked as turning
 * then, so the phase is not ended twice.
 */
function fallAsleep(player: Player) {
  stock(player);
  seen.push('night');
}
const fair = seasons('fair', {
  about: 'the fair',
  phases: [
    { phase: 'market', lasts: 5 * DAY, ends: closeStalls },
    { phase: 'rest', lasts: 2 * DAY, begins: fallAsleep },
  ],
});
const stock = fair.state('stock', () => ({ sold: 0 }));
fair.ends((player) => seen.push(`${stock(player).sold} counted`), 'market');
// Without a phase this waits for the last one, rest, and runs before passed goes up: hence 0 after
// the first season.
fair.ends((player) => seen.push(`goodbye after ${fair.passed(player)}`));
const visitors = meanwhile('visitors', {
  every: 8 * HOUR,
  season: fair,
  happens: (player, at) => seen.push(`somebody after ${(at - WEDNESDAY) / HOUR}, ${stock(player).sold} sold`),
});
const evening = seasons('evening', { about: 'the evening', from: 21 * HOUR, phases: [{ lasts: DAY }] });

const me = () => playerOf('me');
const pass = (time: number) => {
  seconds += time;
};

beforeEach(() => {
  seconds = WEDNESDAY;
  seen.length = failures.length = 0;
  resetSwitches();
  start({
    address: 'ws://here/',
    saved: new Map(),
    now: () => seconds * 1000,
    after: () => {},
    failed: (error) => failures.push(error),
  });
  // Comes after start, which forgets all players. Without a line he would not be among
  // playersHere, and fair.next would pass him by.
  me().line = { send: () => {}, close: () => {} };
});

test('one part follows the other by the clock, and each season begins with nothing', () => {
  expect(fair(me())).toMatchObject({ phase: 'market', left: 2 * DAY + 14 * HOUR, passed: 0 });
  expect(evening(me()).left).toBe(11 * HOUR);
  stock(me()).sold = 7;
  pass(2 * DAY + 14 * HOUR);
  expect(fair(me())).toMatchObject({ phase: 'rest', left: 2 * DAY, passed: 0 });
  expect(stock(me()).sold).toBe(7);
  pass(2 * DAY);
  expect(fair(me())).toMatchObject({ phase: 'market', left: 5 * DAY, passed: 1 });
  expect(stock(me()).sold).toBe(0);
  expect(seen).toEqual(['7 sold', '7 counted', 'night', 'goodbye after 0']);
});

test('what goes on by itself has happened by the time that somebody looks, and ends with its season', () => {
  visitors(me());
  pass(17 * HOUR);
  visitors(me());
  visitors(me());
  expect(seen.splice(0)).toEqual(['somebody after 8, 0 sold', 'somebody after 16, 0 sold']);
  pass(30 * DAY);
  visitors(me());
  pass(9 * HOUR);
  visitors(me());
  // Since the season has begun, five days and a half ago.
  const visits = seen.filter((text) => text.startsWith('somebody'));
  // It is now 746 hours after that Wednesday, and this season began at 614. Its 132 hours hold 16
  // visits, the last at 614 + 128 = 742.
  expect([visits.length, visits.at(-1)]).toEqual([16, `somebody after ${30 * 24 + 22}, 0 sold`]);
});

test('whoever was away for long comes into a season that is as old as everybody else’s', () => {
  fair(me());
  // Both phases end once; then turnTo skips the other 10,435 seasons in one step, counting them
  // without running callbacks.
  pass(10_436 * 7 * DAY);
  expect(fair(me())).toMatchObject({ phase: 'market', left: 2 * DAY + 14 * HOUR, passed: 10_436 });
  expect(seen).toEqual(['0 sold', '0 counted', 'night', 'goodbye after 0']);
});

test('switches end what runs, and say how long the next parts last', () => {
  turn('fair.next', '');
  expect(fair(me())).toMatchObject({ phase: 'rest', left: 2 * DAY });
  turn('fair.lasts', '20');
  expect(fair(me()).left).toBe(20);
  pass(20);
  expect(fair(me())).toMatchObject({ phase: 'market', left: 20, passed: 1 });
  turn('fair.lasts', '0');
  expect(fair(me()).left).toBe(5 * DAY);
  // The next day ends when it would have ended.
  turn('evening.next', '');
  // With a single phase of its usual length, beginning goes by the clock: the new evening dates
  // from 21:00 yesterday, and only the 20 seconds passed above are missing.
  expect(evening(me())).toMatchObject({ left: 11 * HOUR - 20, passed: 1 });
});

test('weekdays go by the days that have passed, whoever has ended them', () => {
  expect(weekdayOf(me())).toBe(3);
  turn('day.next', '');
  pass(DAY);
  // From 3, the switch and the clock add one day each. Four more make 9, which is 2 a week on.
  expect(weekdayOf(me())).toBe(5);
  pass(4 * DAY);
  expect(weekdayOf(me())).toBe(2);
});

test('deeds count for today and for ever, each with those of its kind', () => {
  day(me());
  deed(me(), Deed.FIGHT, 1, 2);
  pass(DAY);
  // Asked for before the next deed, so that the new day starts from a tally of one fight: 4 in all
  // less that 1 leaves 3 for today.
  day(me());
  deed(me(), Deed.FIGHT, 3, 11);
  expect([day.deeds(me(), Deed.FIGHT), day.deeds(me(), Deed.FIGHT, 2), day.deeds(me(), Deed.DRAW)]).toEqual([3, 0, 0]);
  expect([deeds(me(), Deed.FIGHT), deeds(me(), Deed.FIGHT, 2)]).toEqual([4, 1]);
});
