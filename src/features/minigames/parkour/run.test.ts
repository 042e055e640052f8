/*
 * Tests the rules of a run without any page: setOut makes a run, step moves it on by a sixtieth of
 * a second, and the tests read or change its fields in between. Chance is fixed through
 * clock.random, either to one outcome or to a seeded die. The exact step numbers matter, since a
 * time counts as over only once it is exceeded.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { dice } from '../../../../art/svg';
import { clock } from '../../../engine/clock';
import { CHOICE, laneAhead } from './lookAhead';
import { Buff, type Run, setOut, step, strengthen } from './run';

afterEach(() => {
  vi.restoreAllMocks();
});

/** As if the die always fell like this: 1 brings a monster to both lanes, 2 something that helps, 4 nothing. */
const always = (outcome: number) => vi.spyOn(clock, 'random').mockReturnValue(outcome / 5 + 0.01);

function runFor(run: Run, steps: number) {
  for (let i = 0; i < steps; i++) step(run);
  return run;
}

test('a row comes every two seconds, and the finish three after the last one', () => {
  always(1);
  const run = setOut(0, 1280);
  const seen: number[] = [];
  for (let pieces = 0; run.step < 1150; pieces = run.pieces) {
    // Cleared before each step, or a monster would stop the hero; step would then no longer count
    // and this loop would never end.
    run.monsters.length = 0;
    step(run);
    if (run.pieces > pieces) seen.push(run.step);
  }
  // 120 steps are exactly two seconds and not yet over, so the first row comes at 121 and the
  // count starts again.
  expect(seen).toEqual([121, 242, 363, 484, 605, 726, 847, 968, 1089]);
  always(4);
  const lasts = [0, 1, 2, 3].map((chapter) => {
    const whole = setOut(chapter, 1280);
    while (!whole.finish) step(whole);
    const came = whole.step;
    while (whole.isWon === undefined) step(whole);
    return [came, whole.isWon];
  });
  // Chapter 0 ends its rows at step 1201, and 181 steps later, at 1382, the finish appears.
  expect(lasts).toEqual([1382, 2582, 3782, 4982].map((came) => [came, true]));
});

test.each<[string, Buff[], every: number, places: number[]]>([
  ['at first', [], 16, [0]],
  ['twice as quick', [Buff.SPEED, Buff.SPEED], 8, [0]],
  ['with two bows', [Buff.BOWS], 16, [-40, 0]],
  ['with four', [Buff.BOWS, Buff.BOWS, Buff.BOWS], 16, [-80, -40, 0, 40]],
])('%s the arrows leave in time and from their places', (_, finds, every, places) => {
  always(4);
  const run = setOut(0, 1280);
  for (const kind of finds) strengthen(run.power, kind);
  runFor(run, every - 1);
  expect(run.arrows).toEqual([]);
  step(run);
  // Measured from 200, the middle of the left lane. Four bows begin at -4 * 40 / 2 = -80 and go on
  // by 40.
  expect(run.arrows.map(({ x, width }) => x + width / 2 - 200)).toEqual(places);
});

test('arrows fly as far as they may, and hurt whom they meet', () => {
  always(4);
  const run = setOut(0, 1280);
  const highest = () => Math.min(...runFor(run, 40).arrows.map(({ y }) => y));
  expect(highest()).toBeGreaterThanOrEqual(600);
  strengthen(run.power, Buff.RANGE);
  strengthen(run.power, Buff.ATTACK);
  runFor(run, 40);
  run.arrows = [{ x: 190, y: 700, width: 18, height: 54 }];
  const monster = { x: 120, y: 540, width: 160, height: 150, order: 0, look: 0, hp: 5 } as const;
  run.monsters = [{ ...monster }, { ...monster, y: 520 }];
  step(run);
  // The arrow rises to 680. The first monster then reaches down to 696 and loses 2 of 5; the
  // second ends at 676 and is missed.
  expect([run.monsters.map(({ hp }) => hp), run.arrows]).toEqual([[3, 5], []]);
});

test('the hero reaches the other lane, turns on his way, and begins the next fight in a lane', () => {
  always(4);
  const run = setOut(0, 1280);
  const middle = () => run.hero.x + run.hero.width / 2;
  run.lane = 1;
  runFor(run, 10);
  expect(middle()).toBe(400);
  run.lane = 0;
  runFor(run, 2);
  expect(middle()).toBe(360);
  run.lane = 1;
  runFor(run, 30);
  // Thirty steps of 20 would carry him much farther, but he stops at the middle of the lane.
  expect(middle()).toBe(520);
  expect(setOut(1, 1280, run.lane).hero.x).toBe(run.hero.x);
});

test.each([1280, 1575])(
  'at a height of %i whoever looks ahead always wins, and whoever never taps seldom does',
  (height) => {
    const wins = (count: number, chapter: number, looks: boolean) =>
      Array.from({ length: count }, (_, seed) => {
        vi.spyOn(clock, 'random').mockImplementation(dice(seed));
        const run = setOut(chapter, height);
        while (run.isWon === undefined) {
          // Without looking ahead the lane stays 0 for the whole run.
          if (looks && run.step % CHOICE === 0) run.lane = laneAhead(run);
          step(run);
        }
        return run.isWon;
      }).filter(Boolean).length / count;
    for (const chapter of [0, 1, 2, 3]) expect(wins(100, chapter, false)).toBeLessThanOrEqual(0.35);
    expect(wins(20, 0, true)).toBe(1);
  },
);
