/*
 * Checks the rules of the war that can be worked out from plain values: reading the size of a
 * land, moving the sight over it, the look of a building and the path of the light.
 */
import { describe, expect, test } from 'vitest';
import { Sight } from './map/Sight';
import { lookOf } from './map/states';
import { readSize } from './map/TileMapView';
import { pathTo } from './treasury/lights';

const FRAME = 1000 / 60;
const LAND = { width: 3000, height: 3000 };
const VIEW = { width: 720, height: 1280 };

test('the size of a land stands after a number that says nothing', () => {
  // `setInt32` writes big-endian here: the width lies at byte 4 and the height at byte 8. The 7
  // before and the 9 after must be ignored.
  const file = new DataView(new ArrayBuffer(16));
  [7, 4200, 2600, 9].forEach((value, i) => {
    file.setInt32(4 * i, value);
  });
  expect(readSize(file.buffer)).toEqual({ width: 4200, height: 2600 });
});

describe('the sight', () => {
  function over(x: number, y: number, land = LAND) {
    const sight = new Sight();
    // Watching comes before fitting on purpose: the wanted spot must be remembered until the size
    // of the land is known.
    sight.watch(x, y);
    sight.fit(land, VIEW);
    return sight;
  }
  /** A finger pulls the land by so much in each frame. */
  function pull(sight: Sight, byX: number, byY: number, frames: number, ms = FRAME) {
    sight.press();
    for (let i = 1; i <= frames; i++) {
      // Drags are measured from where the finger was pressed, not from the last frame, hence `byX
      // * i`.
      sight.drag(byX * i, byY * i);
      sight.update(ms);
    }
  }
  function glide(sight: Sight, ms = FRAME) {
    let frames = 0;
    // `update` tells whether the sight still moves, so the count is the number of frames until it
    // rests.
    while (sight.update(ms)) frames++;
    return frames;
  }

  test('shows what was wanted before the land was there, up to its edges, and keeps it on another screen', () => {
    expect(over(1500, 1500).center).toEqual({ x: 1500, y: 1500 });
    const sight = over(40, 2990);
    // Half a screen back from (40, 2990) would be (-320, 2350); the edges hold it at 0 and at 3000
    // - 1280 = 1720.
    expect([sight.x, sight.y]).toEqual([0, 1720]);
    sight.watch(1500, 1500);
    sight.fit(LAND, { width: 720, height: 1560 });
    expect(sight.center).toEqual({ x: 1500, y: 1500 });
  });

  test('follows the finger, and glides on as far at any frame rate', () => {
    const ends = [FRAME, FRAME * 2].map((ms) => {
      const sight = over(1500, 1500);
      // The finger has the same speed at both frame rates: three steps of 20, or three of 40. From
      // 1500 - 360 = 1140 the sight gets to 1200 or 1260.
      pull(sight, (-20 * ms) / FRAME, 0, 3, ms);
      const { x } = sight;
      expect(x).toBeCloseTo(1140 + (60 * ms) / FRAME);
      sight.release();
      glide(sight, ms);
      return sight.x - x;
    });
    expect(ends[0]).toBeGreaterThan(170);
    expect(Math.abs(ends[0] - ends[1])).toBeLessThan(3);
  });

  test('stays where a finger has held it still, or has only tapped', () => {
    const sight = over(1500, 1500);
    pull(sight, -30, 10, 4);
    // Three frames without a drag must use up the speed of the pull.
    for (let i = 0; i < 3; i++) sight.update(FRAME);
    sight.release();
    expect(glide(sight)).toBe(0);
    sight.press();
    sight.release();
    expect(glide(sight)).toBe(0);
  });

  test.each([
    ['left', 100, 1500, 0],
    ['right', 2900, 1500, 2280],
  ])('drifts back from the %s edge once', (_, x, y, edge) => {
    // The right edge is 3000 - 720 = 2280. Even without any pull, letting go there moves the sight
    // 50 to 65 inwards, and then no more.
    const sight = over(x, y);
    pull(sight, 0, 0, 3);
    sight.release();
    glide(sight);
    expect(Math.abs(sight.x - edge)).toBeGreaterThan(50);
    expect(Math.abs(sight.x - edge)).toBeLessThan(65);
    expect(glide(sight)).toBe(0);
  });

  test.each([790, 700])('comes to rest on a land that is hardly wider than the screen: %i', (width) => {
    // A width of 790 leaves 70 to move in, hardly more than one drift; 700 is narrower than the
    // screen.
    const sight = over(0, 1500, { width, height: 3000 });
    pull(sight, -30, 0, 3);
    sight.release();
    expect(glide(sight)).toBeLessThan(200);
  });
});

// Each row holds state, picture, sign, body of the light and whether it is fought; '' and 0 stand
// for no sign and no light.
test.each([
  [0, 1, '', 0, false],
  [1, 1, '', 0, true],
  [2, 1, '奖', 2003, false],
  [3, 1, '占', 2003, false],
  [3, 10, '占', 2004, false],
  [4, 1, '！', 0, false],
  [4, 9, '！', 0, true],
  [0, 9, '', 0, false],
  [5, 1, '', 0, false],
])('a building in state %i with picture %i', (state, source, sign, light, isFought) => {
  const look = lookOf({ state, source });
  expect([look.sign ?? '', look.light?.body ?? 0, look.isFought]).toEqual([sign, light, isFought]);
});

test('the light runs once over what is left, and then to what was won', () => {
  const slots = (...taken: number[]) =>
    [1, 2, 3, 4, 5, 6].map((index) => ({ index, isGet: Number(taken.includes(index)) }));
  // With 2 and 5 taken, the full round is 1, 3, 4, 6, and the way to place 4 is 1, 3, 4.
  expect(pathTo(slots(2, 5), 4)).toEqual([1, 3, 4, 6, 1, 3, 4]);
  expect(pathTo(slots(), 1)).toEqual([1, 2, 3, 4, 5, 6, 1]);
  expect(pathTo(slots(1, 2, 3, 4, 5, 6), 3)).toEqual([]);
});
