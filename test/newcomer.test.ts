import { expect, test } from 'vitest';
import { playAsNewcomer } from './newcomer';

const MINUTE = 60;
/** In real time, for a busy machine. */
const timeout = 240_000;

// What these figures mean for players, `npm run hour` shows.
test('whoever plays with some sense gets on for an hour, and always meets something new', { timeout }, async () => {
  const { lv, stage, lost, quiet } = await playAsNewcomer('sensible');
  expect(stage).toBeGreaterThan(20);
  expect(stage).toBeLessThan(45);
  expect(lv).toBeGreaterThan(15);
  expect(lost).toBeGreaterThan(3);
  expect(lost).toBeLessThan(stage);
  expect(quiet).toBeLessThan(10 * MINUTE);
});

test('whoever only follows the hands comes far enough, too', { timeout }, async () => {
  const { stage, quiet } = await playAsNewcomer('led', 30);
  expect(stage).toBeGreaterThan(10);
  expect(quiet).toBeLessThan(10 * MINUTE);
});
