/*
 * Checks that a ship's load is blessed by the day on which it came home, even if the rivers are
 * next looked at after midnight, when that day's offerings no longer count.
 */
import { expect, test } from 'vitest';
import { HOUR } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import { startServer } from '../../test/server';
import { setLineup } from '../fight/lineups';
import { role } from '../role';
import { given } from './blessings';

test.each([
  ['at once', 1],
  ['the next day', 14],
])('what has come home before midnight is blessed, though its owner looks %s', (_, hours) => {
  const { player, ask, pass } = startServer({ begins: new Date(2024, 4, 15, 21).getTime() });
  setLineup(player, Combat.GRAIN_SHIP_LINEUP, '1');
  // 500 reaches the step that adds a fifth to loads, so 12,000 gold becomes 14,400.
  Object.assign(given(player), { counts: { 1: 500 } });
  ask('CG_CAOYUN_YUNSHU_DO', '', 1);
  const { gold } = role(player);
  player.line = undefined;
  pass(hours * HOUR);
  ask('CG_CAOYUN_QUERY');
  expect(role(player).gold - gold).toBe(1.2 * 12_000);
});
