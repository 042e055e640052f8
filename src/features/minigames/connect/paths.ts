export interface Point {
  readonly x: number;
  readonly y: number;
}

/** Around a head or a home, where a finger finds it. */
const REACH = 128;
/** A line gets another point only that far from its last one. */
export const moveDistanceLimit = 20;
/** Those who walk closer to each other than that bump together. */
export const colliderDistance = 80;
/** Milliseconds that a pixel takes. */
export const moveParm = 5;

export const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

/** Which of the places a finger meets; -1 is none. */
export const touched = (places: readonly Point[], { x, y }: Point) =>
  places.findIndex((place) => Math.abs(place.x - x) <= REACH / 2 && Math.abs(place.y - y) <= REACH / 2);

/** A finger draws from where it was pressed. True when the line has grown. */
export function draw(points: Point[], to: Point) {
  if (points.length > 1 && distance(points.at(-1)!, to) <= moveDistanceLimit) return false;
  points.push(to);
  return true;
}

/** Somebody on his way along a line. */
export interface Walker {
  x: number;
  y: number;
  /** What is still before him. */
  readonly way: Point[];
}

export const setOut = ({ x, y }: Point, line: readonly Point[]): Walker => ({ x, y, way: [...line] });

export const isHome = ({ way }: Walker) => !way.length;

/** They all go on for so many milliseconds. The two who have bumped together, if any have. */
export function walk(walkers: readonly Walker[], ms: number): readonly Walker[] | undefined {
  for (const walker of walkers) goOn(walker, ms / moveParm);
  for (const [a, b] of [
    [0, 1],
    [0, 2],
    [1, 2],
  ]) {
    const pair = [walkers[a], walkers[b]];
    if (!pair.some(isHome) && distance(pair[0], pair[1]) < colliderDistance) return pair;
  }
  return undefined;
}

function goOn(walker: Walker, far: number) {
  let left = far;
  while (left > 0 && walker.way.length) {
    const [next] = walker.way;
    const length = distance(walker, next);
    const share = length > left ? left / length : 1;
    walker.x += (next.x - walker.x) * share;
    walker.y += (next.y - walker.y) * share;
    left -= length;
    if (share === 1) walker.way.shift();
  }
}
