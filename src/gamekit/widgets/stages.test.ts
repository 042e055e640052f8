import { expect, test } from 'vitest';
import { filledPart, stagesReached } from './stages';

test.each([
  ['nothing yet', [100, 200, 300, 400], 0, 0],
  ['below the first', [100, 200, 300, 400], 50, 0.5],
  ['exactly the first', [100, 200, 300, 400], 100, 1],
  ['halfway between two', [100, 200, 300, 400], 150, 1.5],
  ['more than the last needs', [100, 200, 300, 400], 500, 4],
  ['two that need the same, reached', [20, 20, 60, 100], 20, 2],
  ['two that need the same, on the way to them', [20, 20, 60, 100], 10, 0.5],
  ['on the way after them', [20, 20, 60, 100], 40, 2.5],
  ['all need the same', [80, 80, 80, 80], 80, 4],
  ['the first needs nothing', [0, 10, 20, 30], 0, 1],
])('stages of a way: %s', (_, needs, points, reached) => {
  expect(stagesReached(needs, points)).toBeCloseTo(reached);
  expect(filledPart(needs, points)).toBeCloseTo(reached / 4);
});

test('a bar without stages is empty', () => {
  expect(filledPart([], 70)).toBe(0);
});
