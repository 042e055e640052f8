/*
 * Lets four manners of play run through the real client in memory, one run after another, and
 * holds the summary of each against bounds for progress, defeats in a row and time without news.
 */
import { expect, test } from 'vitest';
import { playerOf } from '../practice/frame';
import { heroBag } from '../practice/heroes';
import { MINUTE } from '../src/base/durations';
import { playAsNewcomer } from './newcomer';

/** In real time, for a busy machine. */
const timeout = 240_000;
/**
 * Counts across campaign, dungeons and tower alike, and a single win starts it again: lost, lost,
 * won, lost gives a row of 2.
 */
const MOST_DEFEATS = 4;

// What these figures mean for players, `npm run hour` shows.
test('whoever plays with some sense gets on for an hour, and always meets something new', { timeout }, async () => {
  const { lv, stage, lost, row, quiet } = await playAsNewcomer('sensible');
  expect(stage).toBeGreaterThan(20);
  expect(stage).toBeLessThan(60);
  expect(lv).toBeGreaterThan(15);
  expect(lost).toBeGreaterThan(3);
  expect(lost).toBeLessThan(stage);
  expect(row).toBeLessThanOrEqual(MOST_DEFEATS);
  expect(quiet).toBeLessThan(10 * MINUTE);
});

// Even the stubborn one follows a hand while the guide's overlay teaches, since that comes before
// his own habits.
test.each(['led', 'stubborn'] as const)('whoever is %s comes far enough, too', { timeout }, async (manner) => {
  const { stage, row, quiet } = await playAsNewcomer(manner, 30);
  expect(stage).toBeGreaterThan(10);
  expect(row).toBeLessThanOrEqual(MOST_DEFEATS);
  expect(quiet).toBeLessThan(10 * MINUTE);
});

test('whoever taps everything away before a hand can point at it is still taught what he needs', {
  timeout,
}, async () => {
  const { row, news } = await playAsNewcomer('impatient', 10);
  const met = news.map(([, what]) => what);
  // Panels are met under their class names, other things under the text shown; order and extras
  // don't matter.
  expect(met).toEqual(expect.arrayContaining(['HeroTrainPanel', 'GuideGiftPanel', '任务']));
  expect(heroBag(playerOf('test')).lineup).toHaveLength(6);
  expect(row).toBeLessThanOrEqual(MOST_DEFEATS);
});
