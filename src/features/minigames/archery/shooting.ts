// The rules of the range, apart from what is seen of it.
import { clock, randomInt } from '../../../engine/clock';

export const Wind = { NONE: 0, EAST: 1, WEST: 2 } as const;
export type Wind = (typeof Wind)[keyof typeof Wind];

/** Ten arrows, and how each of them has to be shot. */
export interface Series {
  /** Rings. */
  score: number;
  use: number;
  have: number;
  /** In tenths of a second, like all times here. */
  useTime: number;
  isFeng: Wind;
  /** Tenths of a level. */
  fengLv: number;
  isMove: boolean;
}

/** The first arrow flies through still air. */
export const newSeries = (): Series => ({
  score: 0,
  use: 0,
  have: 10,
  useTime: 0,
  isFeng: Wind.NONE,
  fengLv: 0,
  isMove: false,
});

/** The result shows the target so many times larger than it stands on the range. */
export const ZOOM = 5.913;
/** The middle of the large one. */
export const MIDDLE = { x: 269, y: 256 };
/** By how much a level of wind carries an arrow off, and a target that moves on while it flies. */
const DRIFT = 46;
const LEAD = 23;
/** Outer edges of the rings, from the tenth to the first. */
const RINGS = [34, 60, 83, 106, 129, 152, 175, 198, 232, 255];

export function ringsAt(distance: number) {
  const ring = RINGS.findIndex((edge) => distance < edge);
  return ring < 0 ? 0 : RINGS.length - ring;
}

/** How far an arrow is carried to the right, on the large target. */
export function driftOf({ isFeng, fengLv, isMove }: Series, isRightward: boolean) {
  if (isFeng === Wind.NONE) return 0;
  const wind = ((isFeng === Wind.EAST ? -DRIFT : DRIFT) * fengLv) / 10;
  return wind + (isMove ? (isRightward ? -LEAD : LEAD) : 0);
}

/** What becomes of an arrow that was aimed at a point of the small target. */
export function shoot(series: Series, aim: { x: number; y: number }, isRightward: boolean) {
  const x = aim.x * ZOOM + driftOf(series, isRightward);
  const y = aim.y * ZOOM;
  return { x, y, rings: ringsAt(Math.hypot(x - MIDDLE.x, y - MIDDLE.y)) };
}

export function count(series: Series, rings: number, time: number) {
  series.score += rings;
  series.useTime += time;
  series.use++;
}

/** Wind and target for the next arrow. */
export function changeWeather(series: Series) {
  const isWindy = clock.random() > 0.2;
  series.isFeng = isWindy ? (clock.random() < 0.5 ? Wind.EAST : Wind.WEST) : Wind.NONE;
  series.fengLv = isWindy ? 5 * (1 + randomInt(0, 5)) : 0;
  series.isMove = clock.random() > 0.5;
}
