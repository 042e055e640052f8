/*
 * Checks the battle's clock by advancing it by hand, so no test waits for real time. Most of it
 * drives a fresh Timeline with generator scripts and compares what they recorded with the times at
 * which it was due; the last test uses the shared BattleTime.
 */
import { expect, test, vi } from 'vitest';
import { onError } from '../../engine/errors';
import { BattleTime } from './BattleTime';
import { type Script, Timeline } from './Timeline';

test('steps happen at their times, however long a frame takes', () => {
  const time = new Timeline();
  const told: [string, number][] = [];
  const tell = (what: string) => told.push([what, time.time]);
  const thing = { x: 0 };
  let isReady = false;
  function* blow(): Script {
    yield 100;
    tell('blow');
    yield time.glide(thing, { x: 10 }, 100);
    tell(`at ${thing.x}`);
  }
  function* broken(): Script {
    yield 10;
    throw new Error('broken');
  }
  const failed = vi.fn();
  onError(failed);
  time.run(
    (function* () {
      yield* blow();
      // Without the star this runs as a script of its own, so its error is reported and the outer
      // one goes on at 210. With yield* the error would end the outer script too.
      yield broken();
      tell('after a failure');
      yield () => isReady;
      tell('ready');
    })(),
  );
  // One long frame covers the steps at 100, 200 and 210, each seeing its own time. Conditions are
  // asked only at the end of an advance, hence 3000 for the last.
  time.advance(1000);
  time.advance(1000);
  isReady = true;
  time.advance(1000);
  expect(told).toEqual([
    ['blow', 100],
    ['at 10', 200],
    ['after a failure', 210],
    ['ready', 3000],
  ]);
  expect(failed).toHaveBeenCalledOnce();
});

test('another speed counts at once, for what has begun too', () => {
  const time = new Timeline();
  const thing = { x: 0 };
  time.glide(thing, { x: 100 }, 100);
  time.advance(40);
  time.speed = 3;
  // 40 ms at speed 1 and 10 ms at speed 3 make 40 + 30 = 70.
  time.advance(10);
  expect(thing.x).toBeCloseTo(70);
  // A later move takes over.
  time.glide(thing, { x: 0 }, 30);
  time.advance(10);
  expect(thing.x).toBe(0);
});

test('a script that ends everything does not go on itself', () => {
  const time = new Timeline();
  const after = vi.fn();
  time.run(
    (function* () {
      yield 10;
      // clear changes the plan while this step is running, so run drops the script afterwards
      // without calling done.
      time.clear();
      yield 10;
      after();
    })(),
    after,
  );
  time.advance(100);
  expect(after).not.toHaveBeenCalled();
});

test('of several slow motions the slowest counts, each for its time on the player’s clock', () => {
  const passed = (ms: number) => {
    const { time } = BattleTime;
    BattleTime.advance(ms);
    return Math.round(BattleTime.time - time);
  };
  BattleTime.setSpeed(2);
  BattleTime.slowDown(0.5, 400);
  BattleTime.slowDown(0, 200);
  // It never stands still, and faster play shortens it.
  expect([passed(100), passed(100), passed(100)]).toEqual([20, 100, 200]);
  // BattleTime is shared, so its speed is put back for whatever runs next.
  BattleTime.setSpeed(1);
});
