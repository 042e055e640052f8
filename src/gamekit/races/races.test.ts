/*
 * Checks how names are split from their servers, which tier counts for a rank, and how tiers are
 * laid out as single places.
 */
import { expect, test } from 'vitest';
import { tierOf } from '../widgets/showTiers';
import { eachPlace, splitServer } from './places';

// The server ends at the first closing bracket, so a second tag stays in the name. Without a
// closing bracket, or without the S, the whole text is the name.
test.each([
  ['[S3]Tom', '[S3]', 'Tom'],
  ['[S3]A]B', '[S3]', 'A]B'],
  ['[S12][S3]', '[S12]', '[S3]'],
  ['Tom[S3]', '', 'Tom[S3]'],
  ['[Sam', '', '[Sam'],
  ['[X]Tom', '', '[X]Tom'],
])('only what leads a name is its server: %s', (tagged, server, name) => {
  expect(splitServer(tagged)).toEqual({ server, name });
});

const tier = (minRank: number, maxRank: number) => ({ minRank, maxRank, items: [] });

test.each([
  [[tier(1, 3), tier(4, 10), tier(4, 20)], 5, 2],
  [[tier(1, 3), tier(4, 10)], 11, -1],
  // Without an end it is nobody's ...
  [[tier(1, 50), tier(51, -1)], 51, -1],
  // ... and some bring something to those without a place.
  [[tier(1, 50), tier(0, 0)], 0, 1],
  [[tier(1, 50)], 0, -1],
])('the last tier that holds a rank counts: %j, %i', (tiers, rank, place) => {
  expect(tiers.indexOf(tierOf(tiers, rank)!)).toBe(place);
});

test('places stand one after another, in the order of their tiers', () => {
  // The tiers hold 1, 1, 8, 0 and 99,990 places. The endless one adds none, so index 10 already
  // falls to the last tier.
  const tiers = [tier(1, 1), tier(2, 2), tier(3, 10), tier(51, -1), tier(11, 100_000)];
  const places = eachPlace(tiers);
  expect(places.length).toBe(100_000);
  expect([0, 1, 2, 9, 10, 99_999, 100_000].map((i) => tiers.indexOf(places.at(i)!))).toEqual([0, 1, 2, 2, 4, 4, -1]);
});
