/*
 * Checks the rules of the range and the board without any panel. Rings and drift are compared with
 * fixed numbers. Whole series are then shot with repeatable dice to see that allowing for the wind
 * pays, and the board is fed one result after another.
 */
import { expect, test, vi } from 'vitest';
import { dice } from '../../../../art/svg';
import { clock } from '../../../engine/clock';
import { ranking, remember } from './board';
import { changeWeather, count, driftOf, MIDDLE, newSeries, ringsAt, type Series, shoot, Wind, ZOOM } from './shooting';

/**
 * East at level 3 unless told otherwise, which carries an arrow by -46 * 3 = -138.
 */
const inWind = (more: Partial<Series>): Series => ({ ...newSeries(), isFeng: Wind.EAST, fengLv: 30, ...more });

test('rings by distance', () => {
  // An edge belongs to the ring outside it: 33.9 is still a ten, 34 a nine, and 255 misses.
  const edges = [0, 33.9, 34, 59.9, 60, 152, 174.9, 231.9, 232, 254.9, 255];
  expect(edges.map(ringsAt)).toEqual([10, 10, 9, 9, 8, 4, 4, 2, 1, 1, 0]);
});

// A target going right leaves the arrow 23 behind, so -138 becomes -161, and going left -115. Half
// a level from the west gives 46 * 0.5 = 23.
test.each([
  [{}, true, -138],
  [{ isMove: true }, true, -161],
  [{ isMove: true }, false, -115],
  [{ isFeng: Wind.WEST, fengLv: 5 }, true, 23],
  // In still air a target that moves is met where it was.
  [{ isFeng: Wind.NONE, fengLv: 0, isMove: true }, true, 0],
])('an arrow in %o, with a target that moves rightward: %s, is carried off by %i', (wind, isRightward, drift) => {
  expect(driftOf(inWind(wind), isRightward)).toBe(drift);
});

/** The mean of many series. */
function meanOf(aims: (series: Series, isRightward: boolean) => number) {
  vi.spyOn(clock, 'random').mockImplementation(dice(7));
  const SERIES = 300;
  let rings = 0;
  for (let i = 0; i < SERIES; i++) {
    const series = newSeries();
    while (series.use < series.have) {
      const isRightward = clock.random() < 0.5;
      // The drift is taken off on the large target and only then divided by the zoom, the reverse
      // of what shoot() does.
      const aim = { x: (MIDDLE.x - aims(series, isRightward)) / ZOOM, y: MIDDLE.y / ZOOM };
      count(series, shoot(series, aim, isRightward).rings, 10);
      changeWeather(series);
    }
    rings += series.score;
  }
  vi.restoreAllMocks();
  return rings / SERIES;
}

test('whoever allows for the wind shoots nearly all rings, whoever aims at the middle some eighty', () => {
  expect(meanOf(driftOf)).toBeGreaterThan(95);
  const careless = meanOf(() => 0);
  expect(careless).toBeGreaterThan(75);
  expect(careless).toBeLessThan(85);
});

test('the board holds the best series, and the quicker one of two that are as good', () => {
  const own = () => {
    const place = ranking().findIndex(({ isOwn }) => isOwn);
    return [place + 1, ranking()[place].score, ranking()[place].usetime];
  };
  const after = (score: number, useTime: number) => {
    remember({ ...newSeries(), score, useTime });
    return own();
  };
  // The order of these lines matters, since the best series stays from one to the next. Without
  // rings the player comes after all eleven others.
  expect(own()).toEqual([12, 0, 0]);
  // Level with another at 95 rings, but 52 seconds beat 53.
  expect(after(95, 520)).toEqual([6, 95, 52]);
  expect(after(95, 600)).toEqual([6, 95, 52]);
  expect(after(94, 100)).toEqual([6, 95, 52]);
  // With 100 rings 45.1 seconds still lose to 45, and the 44 of the next line win.
  expect(after(100, 451)).toEqual([2, 100, 45.1]);
  expect(after(100, 440)).toEqual([1, 100, 44]);
});
