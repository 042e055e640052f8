/*
 * Plays the climb without a screen: whole games with seeded chance and two ways of steering, then
 * single falls, leaps and tilts set up by hand. The single falls skip the rise and put the bear
 * straight at his peak, so that one piece of ice decides the outcome.
 */
import { expect, test, vi } from 'vitest';
import { dice } from '../../../../art/svg';
import { clock } from '../../../engine/clock';
import { begin, type Climb, type Floe, jump, steer, step } from './climb';
import { steerWell } from './steerWell';
import { degreesOf } from './tilted';

/**
 * At sixty steps a second this is about five and a half minutes; a game still running then counts
 * as not won.
 */
const LONGEST = 20_000;

function play(height: number, steered: (climb: Climb) => void) {
  const climb = begin(720, height);
  jump(climb);
  for (let i = 0; i < LONGEST && climb.phase !== 'won' && climb.phase !== 'lost'; i++) {
    steered(climb);
    step(climb);
  }
  return climb.phase;
}

test.each([1280, 1575])('at a height of %i a bear that is steered well comes home, and no other', (height) => {
  const games = Array.from({ length: 100 }, (_, i) => i);
  const wins = (steered: (climb: Climb) => void) =>
    games.filter((seed) => {
      vi.spyOn(clock, 'random').mockImplementation(dice(seed));
      return play(height, steered) === 'won';
    }).length;
  expect(wins(steerWell)).toBeGreaterThanOrEqual(90);
  expect(wins(() => {})).toBeLessThan(5);
  vi.restoreAllMocks();
});

/** Right below the bear, with its lower edge at this height. */
const iceAt = (bottom: number, more: Partial<Floe> = {}): Floe => ({
  kind: 'default',
  x: 250,
  y: bottom - 100,
  width: 216,
  height: 100,
  ...more,
});

/** Where a bear lands who falls from as high as he gets. */
function fall(...floes: Floe[]) {
  const climb = begin(720, 1280);
  // This is the state a rise leaves behind on a stage of 1280: the peak is 0.4 * 1280 = 512, and
  // 768 remain to the lower edge. The loop ends in any case, as a fall without ice is lost at step
  // 40.
  Object.assign(climb, { floes, phase: 'falls', time: 0, from: 512, way: 768, bear: { x: 320, y: 512 } });
  while (climb.phase === 'falls') step(climb);
  return climb;
}

test('he lands on all that he hits on his way, however fast he falls, and on the upper one first', () => {
  // The last step of a fall covers about 38 pixels, but the band in which he lands is only 18
  // high, so a check of his position alone would miss some of these heights.
  for (let bottom = 600; bottom < 1310; bottom++)
    expect([bottom, fall(iceAt(bottom)).phase]).toEqual([bottom, 'lands']);
  const [upper, lower] = [iceAt(1100), iceAt(1120)];
  expect(fall(lower, upper).floe).toBe(upper);
  expect(fall(iceAt(1100, { x: 420 })).phase).toBe('lost');
  expect(fall(iceAt(1340)).phase).toBe('lost');
});

test('the island counts before any ice', () => {
  const home = iceAt(1150, { name: 'end' });
  // One step takes him from about 1067 to 1100 and reaches both, the ice at 1072 and the island at
  // 1084.5. The ice is higher, yet the island wins.
  const { phase, floe } = fall(iceAt(1120), home);
  expect([phase, floe]).toEqual(['won', home]);
});

test.each([
  ['default', 640],
  ['super_1', 896],
  ['super_2', 1152],
] as const)('from ice of the kind %s he leaps %i high', (kind, leap) => {
  const climb = fall(iceAt(1100, { kind }));
  while (climb.phase === 'lands') step(climb);
  // The sea comes down by whatever part of the leap would carry him above 512, so both parts
  // together give the full leap.
  expect(climb.way + climb.scroll).toBe(leap);
  expect(climb.from - climb.way).toBe(512);
});

test('before the first leap he stays on his island', () => {
  const climb = begin(720, 1280);
  // A step is 9 pixels and the bounds are 180 and 468. The bound is checked before the move, so he
  // may pass it by less than one step.
  const ends = [-30, 30].map((degrees) => {
    for (let i = 0; i < 200; i++) steer(climb, degrees);
    return climb.bear.x;
  });
  expect(ends[0]).toBeGreaterThan(170);
  expect(ends[1]).toBeLessThan(478);
});

// A turn of 340 degrees is read as -20, which outweighs a tilt of 5 and gives 20.
test.each([
  ['a usual phone', 50, 12, false, 12],
  ['one that is turned like a wheel', 340, 5, true, 20],
  ['the same to the other side', 25, -5, true, -25],
  ['one that is tilted more than turned', 10, 20, true, 20],
])('%s', (_, turned, tilted, isWheel, degrees) => {
  expect(degreesOf(turned, tilted, isWheel)).toBe(degrees);
});
