import { describe, expect, test } from 'vitest';
import { cellsOf, edgeOf, isInPlace, levels, MAP, PICTURE, piecesOf } from './puzzle';

test('a piece is in place within 10 pixels each way', () => {
  const target = { x: 280, y: 51 };
  const near = [
    [290, 41],
    [291, 51],
    [280, 62],
    [270, 61],
  ].map(([x, y]) => isInPlace({ x, y }, target));
  expect(near).toEqual([true, false, false, true]);
});

/** Of an area, by its corners. */
const sizeOf = (dots: readonly number[]) => {
  let twice = 0;
  for (let i = 0; i < dots.length; i += 2) {
    const [x, y, nextX, nextY] = [0, 1, 2, 3].map((k) => dots[(i + k) % dots.length]);
    twice += x * nextY - nextX * y;
  }
  return twice / 2;
};

describe.each(levels.map((level, i) => ({ number: i + 1, level })))('picture $number', ({ level }) => {
  test('is whole when its pieces are in place', () => {
    const edges = cellsOf(level).map(edgeOf);
    expect(edges.map(sizeOf).reduce((sum, size) => sum + size)).toBeCloseTo(PICTURE.width * PICTURE.height);
    // What one piece reaches out with, its neighbour lacks.
    const corners = edges.flatMap((edge) =>
      edge.flatMap((x, i) => (i % 2 ? [] : `${x.toFixed(3)} ${edge[i + 1].toFixed(3)}`)),
    );
    const alone = corners.filter((dot) => {
      const [x, y] = dot.split(' ').map(Number);
      const isInside = x > 0 && y > 0 && x < PICTURE.width && y < PICTURE.height;
      return isInside && corners.indexOf(dot) === corners.lastIndexOf(dot);
    });
    expect(alone).toEqual([]);
  });

  test('begins with all pieces in sight, side by side, and none in place', () => {
    const places = piecesOf(level).map(({ cell, start, target }) => {
      expect(isInPlace(start, target)).toBe(false);
      return { x: start.x - target.x + cell.x, y: start.y - target.y + cell.y, cell };
    });
    for (const [i, { x, y, cell }] of places.entries()) {
      expect([x >= 0, y >= PICTURE.height, x + cell.width <= MAP.width, y + cell.height <= MAP.height]).toEqual(
        Array(4).fill(true),
      );
      const meets = places
        .slice(i + 1)
        .filter(
          (other) =>
            x < other.x + other.cell.width &&
            other.x < x + cell.width &&
            y < other.y + other.cell.height &&
            other.y < y + cell.height,
        );
      expect(meets).toEqual([]);
    }
  });
});
