/*
 * Checks the sums behind feeding on small tables, without a panel: how many of each food one level
 * takes, and which level and how much gold some experience leads to.
 */
import { describe, expect, test } from 'vitest';
import { set } from '../../../engine/set';
import { QiLingLevelInfo } from '../../../net/records';
import { enoughOf, type Food, reachedWith } from './feeding';

const food = (cnt: number, exp: number, isPrecious = false): Food => ({ cnt, exp, isPrecious });

// Counts are rounded up: for 40, two of 30 are taken, and the surplus of 20 means that the next
// food is left alone.
describe('one key feeds just enough for one level', () => {
  test.each<[string, Food[], number, number[]]>([
    ['from the first on', [food(5, 10), food(5, 10), food(5, 10)], 120, [5, 5, 2]],
    ['and no more than it takes', [food(9, 30), food(9, 1)], 40, [2, 0]],
    ['everything, if that is not enough', [food(2, 10), food(1, 10)], 500, [2, 1]],
    ['nothing precious, nor what is worth nothing', [food(3, 100, true), food(8, 0), food(3, 10)], 20, [0, 0, 2]],
  ])('%s', (_, foods, needed, counts) => {
    expect(enoughOf(foods, needed)).toEqual(counts);
  });
});

test('experience reaches the last level that it pays for, and the gold is for all of them', () => {
  // Each exp is the step from the level before, so the thresholds are 100, 300 and 600. That is
  // why 299 still gives level 2.
  const levels = [100, 200, 300].map((exp, i) => set(new QiLingLevelInfo(), { lv: i + 2, exp, jinbi: 1000 * exp }));
  const reached = (exp: number) => {
    const { level, gold } = reachedWith(levels, exp) ?? {};
    return [level?.lv, gold];
  };
  expect([99, 100, 299, 300, 9999].map(reached)).toEqual([
    [undefined, undefined],
    [2, 100_000],
    [2, 100_000],
    [3, 300_000],
    [4, 600_000],
  ]);
});
