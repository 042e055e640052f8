import { expect, test } from 'vitest';
import { HOUR } from '../../src/base/durations';
import { startServer } from '../../test/server';
import { seconds } from '../kit';
import { watch } from './life';
import { log } from './log';
import { freeSeats, own, settle } from './seats';

test('others come for a seat while its holder is away, and he has dug until then', () => {
  const { player, pass } = startServer();
  pass(3 * HOUR);
  const [seat] = freeSeats(player);
  settle(player, seat, seat.index);
  const begun = seconds();
  pass(12.5 * HOUR);
  watch(player);
  const times = log(player).entries.map(({ time }) => (time - begun) / HOUR);
  expect(times.length).toBeGreaterThan(0);
  expect(times.length).toBeLessThanOrEqual(12);
  for (const time of times) expect([time > 0, time <= 12]).toEqual([true, true]);
  const { index, since } = own(player);
  if (!index) expect(since).toBe(log(player).entries[0].time);
});
