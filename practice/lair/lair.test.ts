/*
 * Plays the lair on a test server by letting hours pass. The first test leaves a seat alone and
 * checks that raids are logged at their own times; the second puts two players into one guild and
 * follows its wealth from the board to the mail.
 */
import { expect, test } from 'vitest';
import { HOUR } from '../../src/base/durations';
import { startServer, startTwo } from '../../test/server';
import { join } from '../guild/membership';
import { seconds } from '../kit';
import { mined } from './guilds';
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
  // Raids come once an hour, so 12.5 hours hold at most twelve.
  expect(times.length).toBeLessThanOrEqual(12);
  for (const time of times) expect([time > 0, time <= 12]).toEqual([true, true]);
  // If the seat was lost, `since` is the time of that raid, not of the visit that caught up with
  // it.
  const { index, since } = own(player);
  if (!index) expect(since).toBe(log(player).entries[0].time);
});

test('a guild is as rich as all who dig for it have made it, until each of them is paid', () => {
  const { player, friend, ask, friendAsks, pass } = startTwo();
  for (const one of [player, friend]) join(one, 'guild2');
  const own = ({ GC_LONGXUE_BOARD: told }: ReturnType<typeof ask>) => told!.ownRank;
  const poor = own(ask('CG_LONGXUE_BOARD'));
  // Enough to lead: sixteen guilds lie at most 15 * 70 = 1050 apart.
  Object.assign(mined(friend), { coins: 5000 });
  const rich = own(ask('CG_LONGXUE_BOARD'));
  expect([poor.rank > 1, rich.rank, rich.jifen - poor.jifen]).toEqual([true, 1, 5000]);
  expect(own(friendAsks('CG_LONGXUE_BOARD'))).toEqual(rich);
  pass(3 * HOUR);
  for (const { saved } of [player, friend])
    expect(JSON.stringify(saved.mail)).toMatch(/公会排名第\{1\}，这是您的奖励。\|\|1"/);
});
