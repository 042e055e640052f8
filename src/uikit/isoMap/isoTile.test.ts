import { expect, test } from 'vitest';
import { isoMapSize, isoPosition } from './isoTile';

test('cells lie between the corners of the map', () => {
  expect(isoMapSize(10, 10)).toEqual({ width: 1260, height: 630 });
  expect(isoPosition(0, 9, 10)).toEqual({ x: 0, y: 283.5 });
  expect(isoPosition(9, 0, 10)).toEqual({ x: 1134, y: 283.5 });
  expect(isoPosition(0, 0, 4)).toEqual({ x: 189, y: 0 });
  expect(isoPosition(2, 1, 4)).toEqual({ x: 252, y: 94.5 });
});
