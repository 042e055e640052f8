import { expect, test } from 'vitest';
import { draw, seedOf } from '../frame/random';
import { prizeOf } from './prayers';

const COUNT = 10_000;

// As the gate's own dialog states them.
test.each([
  ['the kingdoms', 2, { '5 hero': 21, '5 fragments': 20, '4 hero': 59 }],
  ['demons and immortals', 5, { '5 hero': 8.6, '5 fragments': 19.6, '4 hero': 32.2, '4 fragments': 39.6 }],
])('ten thousand prayers to %s fall as players were told', (_, choice, stated) => {
  const dice = seedOf('prayers');
  const fallen: Record<string, number> = {};
  for (let i = 0; i < COUNT; i++) {
    const [, star, what] = prizeOf(choice, () => draw(dice));
    fallen[`${star} ${what}`] = (fallen[`${star} ${what}`] ?? 0) + 100 / COUNT;
  }
  expect(Object.keys(fallen).sort()).toEqual(Object.keys(stated).sort());
  for (const [prize, chance] of Object.entries(stated)) expect(Math.abs(fallen[prize] - chance)).toBeLessThan(1.5);
});
