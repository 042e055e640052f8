import { expect, test } from 'vitest';
import { advanced, firstGroupOf, groupBeside, groupOf, letterOf, matchIn, plainName, viewAt } from './bracket';

const eight = [...'abcdefgh'];

test.each([
  ['before any result everybody is in', 1, eight, 'abcdefgh'],
  ['the losers of the first matches are out', 1, [...eight, 'a', 'c', 'f', 'h'], 'acfhacfh'],
  ['and so are those of the next', 1, [...eight, ...'acfh', 'a', 'h'], 'acfhahah'],
  ['one is left of a group', 1, [...eight, ...'acfh', 'a', 'h', 'h'], 'acfhahhh'],
  ['two are left of the last sixteen', 17, [...eight, ...'acfh', 'a', 'h'], 'acfhahah'],
  ['the champion', 19, [...'abcd', 'a', 'd', 'd'], 'addd'],
])('%s', (_, group, slots, still) => {
  expect(advanced(slots, group).flatMap((isIn, i) => (isIn ? slots[i] : []))).toEqual([...still]);
});

test.each([
  [16, [60, 61, 62, 63, 30, 31, 15], [2, 2, 2, 2, 3, 3, 4]],
  [18, [4, 5, 6, 7, 2, 3], [5, 5, 5, 5, 6, 6]],
  [19, [0, 1, 0], [7, 7, 8]],
])('the matches of group %i belong to their stages, and lead back to it', (group, pairs, states) => {
  const matches = pairs.map((_, number) => matchIn(group, number, pairs));
  expect(matches).toEqual(pairs.map((pairIndex, i) => ({ state: states[i], pairIndex })));
  expect(new Set(matches.map(groupOf))).toEqual(new Set([group]));
});

test('groups go round', () => {
  expect([groupBeside(1, -1), groupBeside(16, 1), groupBeside(18, 1), groupBeside(17, -1)]).toEqual([16, 1, 17, 18]);
  expect([1, 16, 17, 18, 19].map(letterOf)).toEqual(['A', 'P', 'A', 'B', '']);
  expect([-1, 0, 4, 5, 6, 7, 9].map((state) => firstGroupOf(viewAt(state)))).toEqual([1, 1, 1, 17, 17, 19, 19]);
});

test('a name stands without the tag of its server', () => {
  expect(['[S3]关羽', '关羽', '[S3]关[羽]'].map(plainName)).toEqual(['关羽', '关羽', '关[羽']);
});
