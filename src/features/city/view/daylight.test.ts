import { expect, test } from 'vitest';
import { daylightAt, mixColour } from './daylight';

test.each([
  [0, 'night', 0, 1],
  [3, 'night', 0, 1],
  [12, 'day', 0, 0],
  [18.3, 'dusk', 0, 0.65],
  [24, 'night', 0, 1],
])('at %s the sky is that of the %s', (hour, sky, share, lamps) => {
  const light = daylightAt(hour);
  expect(light).toMatchObject({ sky, share });
  expect(light.lamps).toBeCloseTo(lamps, 1);
});

test('one sky turns into the next, and the light never jumps', () => {
  const dusk = daylightAt(17.15);
  expect([dusk.sky, dusk.nextSky]).toEqual(['day', 'dusk']);
  expect(dusk.share).toBeCloseTo(0.5);
  for (let minute = 0; minute < 24 * 60; minute++) {
    const [now, then] = [daylightAt(minute / 60), daylightAt((minute + 1) / 60)];
    for (const shift of [0, 8, 16]) {
      expect(Math.abs(((now.land >> shift) & 255) - ((then.land >> shift) & 255))).toBeLessThan(5);
    }
    expect(Math.abs(now.lamps - then.lamps)).toBeLessThan(0.02);
  }
  expect(mixColour(0x000000, 0xff8040, 0.5)).toBe(0x804020);
});
