/*
 * Checks touching, drawing and walking with plain numbers and no page, then tries every layout:
 * straight lines must win the first and lose the others, and linesHome must find an answer for
 * each.
 */
import { describe, expect, test } from 'vitest';
import { comeHome, linesHome } from './detours';
import { layouts } from './layouts';
import { draw, isHome, type Point, setOut, touched, walk } from './paths';

test('a finger meets what is within 64 pixels, and a line grows by more than 20', () => {
  const places = [
    { x: 100, y: 100 },
    { x: 200, y: 100 },
  ];
  // The reach is a square: (164, 164) is 64 away on both axes and still counts. It lies within
  // reach of both places, and the earlier one wins.
  const met = [
    [164, 164],
    [165, 100],
    [100, 165],
    [264, 36],
  ].map(([x, y]) => touched(places, { x, y }));
  expect(met).toEqual([0, 1, -1, 1]);

  const line: Point[] = [{ x: 0, y: 0 }];
  // The first point after the start is taken at any distance, hence 1. Then 21 is exactly 20
  // further and refused, while 22 is taken.
  const grown = [1, 21, 22, 42, 43].filter((x) => draw(line, { x, y: 0 }));
  expect(grown).toEqual([1, 22, 43]);
});

test('200 pixels take a second, round corners too', () => {
  const walker = setOut({ x: 0, y: 0 }, [
    { x: 100, y: 0 },
    { x: 100, y: 100 },
  ]);
  const far = [{ x: 1000, y: 1000 }];
  // walk compares three walkers, so two more stand far enough away never to bump.
  const others = [setOut(far[0], [{ x: 9000, y: 1000 }]), setOut({ x: 1000, y: 3000 }, [{ x: 9000, y: 3000 }])];
  // 750 ms are 150 pixels: 100 to the corner and 50 beyond it.
  walk([walker, ...others], 750);
  expect([walker.x, walker.y, isHome(walker)]).toEqual([100, 50, false]);
  walk([walker, ...others], 250);
  expect([walker.x, walker.y, isHome(walker)]).toEqual([100, 100, true]);
});

test.each([
  [79, false, true],
  [80, false, false],
  [20, true, false],
])('%d pixels apart, one of them at home: %s', (apart, isThere, isBump) => {
  const ahead = (y: number) => [{ x: 900, y }];
  // One millisecond moves a walker 0.2 pixels, so the one at home stands at 0.2 to keep the
  // distance exact.
  const walkers = [
    setOut({ x: 0, y: 0 }, ahead(0)),
    setOut({ x: 0, y: 900 }, ahead(900)),
    setOut({ x: isThere ? 0.2 : 0, y: apart }, isThere ? [] : ahead(apart)),
  ];
  expect(!!walk(walkers, 1)).toBe(isBump);
});

describe.each(layouts.map((layout, i) => ({ level: i + 1, ...layout })))('layout $level', ({ level, roles, homes }) => {
  test(level === 1 ? 'is won with straight lines' : 'is lost with straight lines, and won with a detour', () => {
    const straight = comeHome(
      roles,
      roles.map((role, i) => [role, homes[i]]),
    );
    expect(straight).toBe(level === 1);
    expect(linesHome({ roles, homes })).toBeDefined();
  });
});
