// Where the land is wet, where roads lead, and what room is left for mountains and woods.
import { range } from '../../../../art/draw';
import { LAND, townIds, towns } from './towns';

export type Point = readonly [x: number, y: number];

const far = ([x, y]: Point, [a, b]: Point) => Math.hypot(x - a, y - b);

/** A smooth line through points, in steps. */
function through(points: readonly Point[], steps: number): Point[] {
  return points.slice(0, -1).flatMap((from, i) => {
    const to = points[i + 1]!;
    const before = points[i - 1] ?? from;
    const after = points[i + 2] ?? to;
    return range(steps).map((n): Point => {
      const t = n / steps;
      const between = (a: number, b: number, c: number, d: number) =>
        0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t ** 3);
      return [between(before[0], from[0], to[0], after[0]), between(before[1], from[1], to[1], after[1])];
    });
  });
}

const courses: readonly (readonly Point[])[] = [
  [
    [-100, 1190],
    [330, 1140],
    [700, 1170],
    [1000, 1060],
    [1330, 1090],
    [1640, 1130],
    [1960, 1110],
    [2210, 980],
    [2500, 900],
    [2900, 880],
  ],
  [
    [-100, 2240],
    [230, 2200],
    [570, 2130],
    [930, 2030],
    [1230, 2060],
    [1560, 2030],
    [1850, 2130],
    [2140, 2110],
    [2440, 2110],
    [2900, 2060],
  ],
];
export const rivers = courses.map((points) => through(points, 12));

/** Where the sea begins. */
export const coastAt = (y: number) => 2690 + 46 * Math.sin(y / 230 + 1) + 24 * Math.sin(y / 83);

/** The wall that keeps riders out, along the northern edge. */
export const wall = range(66).map((i): Point => [i * 42 - 20, 150 + 44 * Math.sin(i / 3.1) + 16 * Math.sin(i / 1.3)]);

/** Bent a little, each to its own side. */
export const roads = townIds.flatMap((id) =>
  towns[id].roads.map((other) => {
    const [from, to] = [towns[id], towns[other]];
    const bend = ((id * 7 + other * 3) % 2 ? 1 : -1) * 0.09;
    const middle: Point = [(from.x + to.x) / 2 + (to.y - from.y) * bend, (from.y + to.y) / 2 - (to.x - from.x) * bend];
    return through([[from.x, from.y], middle, [to.x, to.y]], 14).concat([[to.x, to.y]]);
  }),
);

const isNear = (point: Point, all: readonly Point[], room: number) => all.some((one) => far(one, point) < room);

export const isWet = (point: Point, room = 0) =>
  point[0] > coastAt(point[1]) - room || rivers.some((river) => isNear(point, river, 58 + room));

const places = townIds.map((id): Point => [towns[id].x, towns[id].y]);

/** Nothing stands there yet: `room` keeps it away from water and roads, and towns have a field around them. */
export const isFree = (point: Point, room: number) =>
  point[0] > 20 &&
  point[0] < LAND.size &&
  !isWet(point, room) &&
  !isNear(point, places, 130 + room) &&
  !isNear(point, wall, 20 + room) &&
  !roads.some((road) => isNear(point, road, 26 + room));
