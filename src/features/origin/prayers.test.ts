/*
 * Checks the functions that sort a prayer's results, and the places of the drifting camps, without
 * starting a game: results are built by hand with `hero` and `fragments`, one thing to a result.
 */
import { expect, test } from 'vitest';
import { DrawResultInfo, HeroBriefInfo, ItemInfo, ItemSuipianInfo, set } from '../../uikit/panel';
import { placeOf, STEP } from './CampStrip';
import { bestHero, mergedResults, starOfFragments } from './prayers';

const hero = (id: number, star: number, cnt = 1) =>
  set(new DrawResultInfo(), { heroSimple: [set(new HeroBriefInfo(), { id, star, cnt })] });
const fragments = (id: number, cnt: number, star = 4) =>
  set(new DrawResultInfo(), {
    itemData: [set(new ItemInfo(), { id, cnt, suipian: [set(new ItemSuipianInfo(), { star })] })],
  });

test('fragments of one hero lie on one card, and heroes on their own', () => {
  // Fragments of 7 come first and fourth, so their 15 lie on the first card; hero 1 comes twice
  // and keeps two cards.
  const results = [fragments(7, 10), hero(1, 4), fragments(8, 10), fragments(7, 5), hero(1, 4)];
  const merged = mergedResults(results);
  expect(merged.map(({ itemData: [item], heroSimple: [one] }) => (item ? `${item.id}x${item.cnt}` : one.id))).toEqual([
    '7x15',
    1,
    '8x10',
    1,
  ]);
  // What the server has told stays as it was.
  expect(results[0].itemData[0].cnt).toBe(10);
});

// The count of 9 in the first case shows that stars weigh more than counts.
test.each([
  ['the most stars', [hero(1, 4, 9), hero(2, 5)], 2],
  ['the larger count', [hero(1, 5), hero(2, 5, 2)], 2],
  ['the first of equal ones', [fragments(9, 1), hero(1, 5), hero(2, 5)], 1],
  ['nobody', [fragments(9, 1)], undefined],
])('behind the doors stands who has %s', (_, results, best) => {
  expect(bestHero(results)?.id).toBe(best);
});

test('without a hero, the last fragments tell of the star', () => {
  // The hero's 5 does not count, although he comes last.
  expect(starOfFragments([fragments(1, 1, 5), fragments(2, 1, 4), hero(3, 5)])).toBe(4);
});

test('the camps drift past without a gap, and come back on the other side', () => {
  // Around one step, far beyond five and below zero: the five places stay one step apart, with the
  // first within a step left of 0.
  for (const drift of [0, 1, STEP - 1, STEP, 3.5 * STEP, 5 * STEP, 999, -40]) {
    const places = [0, 1, 2, 3, 4].map((i) => placeOf(i, drift, 5)).sort((a, b) => a - b);
    expect(places[0]).toBeGreaterThanOrEqual(-STEP);
    expect(places[0]).toBeLessThanOrEqual(0);
    places.forEach((place, i) => {
      expect(place - places[0]).toBeCloseTo(i * STEP);
    });
  }
});
