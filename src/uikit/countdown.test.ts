/*
 * Runs countdown on a stepped clock, with the same owner and name used again, to check which
 * seconds are shown and how often the question at the end is asked.
 */
import { beforeEach, expect, test } from 'vitest';
import { sleep, step } from '../../test/time';
import { resetStores } from '../engine/store';
import { countdown, momentIn } from './countdown';

beforeEach(resetStores);

test('the seconds run down from the moment that was told, however often they are shown anew', async () => {
  await step(1);
  const end = momentIn(3);
  const seen: number[] = [];
  const show = () => countdown(seen, 'clock', end, (left) => seen.push(left));
  show();
  await step(1000);
  show();
  await step(5000);
  expect(seen).toEqual([3, 2, 2, 1, 0]);
});

test('a panel asks once when its time is up, though it was filled anew or the phone has slept; never if it was over before', async () => {
  await step(1);
  let asked = 0;
  const shown = { timeIsUp: () => asked++ };
  const show = (end: number) => countdown(shown, 'clock', end, () => {});
  const end = momentIn(60);
  show(end);
  await step(2000);
  sleep(58_000);
  // Filling the panel anew replaces only the timer 'clock'; the question waits under 'after clock'
  // and lives on.
  show(end);
  await step(5000);
  expect(asked).toBe(1);
  show(end);
  show(momentIn(0));
  await step(5000);
  expect(asked).toBe(1);
});

test('a server that says "now" again and again is asked once a second', async () => {
  let asked = 0;
  const ask = () => {
    asked++;
    // Zero is shown at once, but the timer calls ask a second later: at 0, 1000, 2000 and 3000, so
    // 4 times in 3500.
    countdown(ask, 'clock', momentIn(0), () => {}, ask);
  };
  ask();
  await step(3500);
  expect(asked).toBe(4);
});
