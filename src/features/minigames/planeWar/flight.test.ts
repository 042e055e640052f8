/*
 * Checks the rules of `flight` without any screen, by calling `step` as often as needed and
 * looking at the state. The real levels are tested for being winnable, but not by doing nothing;
 * the other tests mostly build small levels with `ground`, `foe` and `find`, so that one rule
 * shows at a time. Powers are set directly on the flight where collecting them would only get in
 * the way.
 */
import { describe, expect, test } from 'vitest';
import { ENTRY, type Flight, isPaused, LANES, Outcome, SPEED, steer, step, takeOff } from './flight';
import { Buff, type Placement, type PlaneLevel, PlaneWarConfig } from './PlaneWarConfig';
import { wayThrough } from './wayThrough';

const { CONFIG_LIST } = PlaneWarConfig;

/** A level with little in it, and the end far away. */
const ground = (...placements: Placement[]): PlaneLevel => ({
  ...CONFIG_LIST[0],
  placements: [...placements, { lane: 0, distance: 99, isEnd: true }],
});
const foe = (lane: 0 | 1, distance: number, hp: number): Placement => ({ lane, distance, enemy: { body: '1', hp } });
const find = (lane: 0 | 1, distance: number, buff: Buff): Placement => ({ lane, distance, buff });

function fly(flight: Flight, steps: number) {
  for (let i = 0; i < steps; i++) step(flight);
  return flight;
}

describe.each(CONFIG_LIST)('level $id', (level) => {
  test('is won by looking ahead, and not by looking on', () => {
    // Surplus steps do no harm: `step` returns at once when there is an outcome.
    expect(fly(takeOff(level, 1280), 9000).outcome).toBe(Outcome.FAILED);
    expect(wayThrough(takeOff(level, 1280))).toBeDefined();
  });
});

// The waiting hero covers x 320 to 400. Enemies cover 112 to 328 and 392 to 608, so each lane's
// overlaps him by 8; finds cover 156 to 284 and 436 to 564 and miss him.
test('whoever waits between the lanes meets the enemies of both, and finds nothing', () => {
  for (const lane of [0, 1] as const) {
    expect(fly(takeOff(ground(foe(lane, 3, 99)), 1280), 600).outcome).toBe(Outcome.FAILED);
    expect(fly(takeOff(ground(find(lane, 3, Buff.ATTACK)), 1575), 600).taken).toBe(0);
  }
});

test.each([
  [1, [0]],
  [2, [-20, 20]],
  [3, [-40, 0, 40]],
  // The row leans to the left from here on.
  [4, [-60, -20, 20]],
])('a volley of level %i', (count, expected) => {
  const flight = takeOff(ground(), 1280);
  flight.powers[Buff.BULLETS] = count;
  while (!flight.bullets.length) step(flight);
  const middle = flight.bullets[0].x - expected[0];
  expect(flight.bullets.map(({ x }) => x - middle)).toEqual(expected);
});

test.each([
  [1, 15],
  [2, 9],
  [3, 5],
  [7, 5],
])('with speed %i there is a volley every %i steps', (speed, pause) => {
  const flight = takeOff(ground(), 1280);
  flight.powers[Buff.SPEED] = speed;
  // Step ENTRY + 1 merely loads. With a pause of 15 the first volley follows 15 steps later and
  // the twentieth after 300.
  fly(flight, ENTRY + 1 + pause * 20);
  expect(flight.volleys).toBe(20);
});

test('an arrow hurts the first enemy in its way, ends there, and flies no farther than it can', () => {
  const hit = (distance: number, behind: number) => {
    const flight = takeOff(ground(foe(1, distance, 50), foe(1, behind, 50)), 1280);
    steer(flight, 1);
    while (flight.volleys < 6) step(flight);
    return flight.enemies.map(({ hp }) => hp < 50);
  };
  expect(hit(3, 4)).toEqual([true, false]);
  expect(hit(6, 7)).toEqual([false, false]);
});

test('a hero on his way hears no other tap for a while; one who is there already does', () => {
  const flight = fly(takeOff(ground(), 1280), 100);
  // The second tap comes 18 steps after the first and is ignored, the third after 36 and is heard.
  // The fourth asks for the lane he is already in, so it starts no new waiting time, and the tap
  // after the loop is heard just 18 steps later.
  const ways = [1, 0, 0, 0].map((lane, i) => {
    steer(flight, lane as 0 | 1);
    fly(flight, i === 2 ? 60 : 18);
    return flight.hero.to;
  });
  expect(ways).toEqual([460, 460, 180, 180]);
  steer(flight, 1);
  expect(flight.hero.to).toBe(460);
});

test('a beginner is shown both lanes, and nothing moves until he has tapped them', () => {
  const flight = takeOff(CONFIG_LIST[0], 1280, true);
  for (const [way, lane] of [
    [300, 1],
    [900, 0],
  ] as const) {
    // Far more steps than needed: the flight halts by itself at 300 pixels, 75 steps after the
    // entry, and then at 900.
    fly(flight, 500);
    expect([(flight.step - ENTRY) * SPEED, isPaused(flight)]).toEqual([way, true]);
    steer(flight, (1 - lane) as 0 | 1);
    expect(isPaused(flight)).toBe(true);
    // The wrong lane changes nothing; the right one resumes the flight and fires a volley at once,
    // without a step.
    const { volleys } = flight;
    steer(flight, lane);
    expect([isPaused(flight), flight.volleys, flight.hero.to]).toEqual([false, volleys + 1, LANES[lane] - 40]);
  }
});
