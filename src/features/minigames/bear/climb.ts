// The bear's way up the sea, apart from what is seen of it. A step is a sixtieth of a second, lengths are pixels; places of
// ice are its upper left corners, and the bear stands on his point.
import { randomInt } from '../../../engine/clock';
import { eases } from '../../../engine/ease';

type FloeKind = 'default' | 'super_1' | 'super_2';

/** Size as a share of the width, and how high the bear leaps from there, as a share of the height. */
const kinds: Record<FloeKind, { width: number; height: number; leap: number }> = {
  default: { width: 0.3, height: 0.3 * (112 / 243), leap: 0.5 },
  super_1: { width: 0.3, height: 0.3 * (112 / 243), leap: 0.7 },
  super_2: { width: 0.3, height: 0.3 * (200 / 243), leap: 0.9 },
};

export interface Floe {
  kind: FloeKind;
  /** The islands where he starts and where he wants to go. */
  name?: 'start' | 'end';
  x: number;
  y: number;
  width: number;
  height: number;
}

export type Phase = 'waits' | 'rises' | 'falls' | 'lands' | 'won' | 'lost';

export interface Climb {
  readonly width: number;
  readonly height: number;
  phase: Phase;
  /** Steps since the phase began. */
  time: number;
  bear: { x: number; y: number };
  floes: Floe[];
  jumps: number;
  /** What he has landed on last. */
  floe?: Floe;
  /** Where a leap or a fall began, how far it leads, and how much of it the sea comes down instead. */
  from: number;
  way: number;
  scroll: number;
  scrolled: number;
}

/** Steps of a rise, and at most of a fall. */
const LEAP = 40;
/** The bear gets no higher on the stage than this share of it. */
const TOP = 0.4;
/** The island is in sight after so many leaps. */
const LAST_JUMP = 20;
/** Less ice than that above the stage, and more is added. */
const AHEAD = 300;
const BATCH = 11;
/** How deep the ice gives way under him, a step at a time. */
const DIP = 3.5;
const DIPS = 4;
/** The part of the ice on which he can land. */
const SHELF = { left: 0.2, width: 0.6 };
/** He lands this much above the ice's lower edge. */
const LANDS = { from: 48, to: 30 };
const FEET = { left: 10, width: 50 };
/** Pixels for each degree by which the phone is tilted. */
export const TILT = 0.3;
const EDGE = 73.5;

const floeAt = (climb: Pick<Climb, 'width'>, kind: FloeKind, x: number, y: number): Floe => ({
  kind,
  x,
  y,
  width: kinds[kind].width * climb.width,
  height: kinds[kind].height * climb.width,
});

function anyKind(): FloeKind {
  const chance = randomInt(0, 8);
  return chance === 5 ? 'super_1' : chance === 4 ? 'super_2' : 'default';
}
const anyPlace = (width: number) => randomInt(0, Math.round(0.7 * width));
const stretchOf = (height: number) => Math.round(0.15 * height);

export function begin(width: number, height: number): Climb {
  const climb: Climb = {
    width,
    height,
    phase: 'waits',
    time: 0,
    bear: { x: 0.45 * width, y: 0.86 * height },
    floes: [],
    jumps: 0,
    from: 0,
    way: 0,
    scroll: 0,
    scrolled: 0,
  };
  const below = 20 * Math.round(0.0025 * height) - Math.round(0.22 * height);
  for (let i = 1; i <= 5; i++) {
    climb.floes.push(floeAt(climb, anyKind(), anyPlace(width), i * stretchOf(height) + below));
  }
  const start = { x: 0.235 * width, y: 0.7 * height, width: 0.8 * width, height: 0.8 * width * (357 / 639) };
  climb.floes.push({ kind: 'default', name: 'start', ...start });
  return climb;
}

/** The player tilts the phone to the left or to the right: by so many degrees. */
export function steer({ bear, width, phase }: Climb, degrees: number) {
  const isWaiting = phase === 'waits';
  const [from, to] = isWaiting ? [0.25 * width, 0.65 * width] : [0, width - EDGE];
  if (phase === 'won' || phase === 'lost' || (degrees < 0 && bear.x <= from) || (degrees > 0 && bear.x >= to)) return;
  bear.x += degrees * TILT;
}

export function step(climb: Climb) {
  climb.time++;
  if (climb.phase === 'rises') rise(climb);
  else if (climb.phase === 'falls') fall(climb);
  else if (climb.phase === 'lands') land(climb);
}

const enter = (climb: Climb, phase: Phase) => {
  climb.phase = phase;
  climb.time = 0;
};

export function jump(climb: Climb) {
  const { bear, height, floe } = climb;
  climb.jumps++;
  addFloes(climb);
  const leap = Math.round(kinds[floe?.kind ?? 'default'].leap * height);
  climb.from = bear.y;
  climb.way = Math.min(leap, bear.y - Math.round(TOP * height));
  climb.scroll = leap - climb.way;
  climb.scrolled = 0;
  // What has gone by does not come back.
  climb.floes = climb.floes.filter(({ y }) => y < 2 * height);
  enter(climb, 'rises');
}

function addFloes(climb: Climb) {
  const { floes, width, height, jumps } = climb;
  if (floes.some(({ name }) => name === 'end')) return;
  const highest = () => floes.reduce((top, { y }) => Math.min(top, y), height);
  if (highest() > -AHEAD) {
    const gap = stretchOf(height) + 3 * jumps;
    const top = highest();
    for (let i = 1; i <= BATCH; i++) floes.push(floeAt(climb, anyKind(), anyPlace(width), top - i * gap));
  }
  if (jumps < LAST_JUMP) return;
  const size = { width: 0.85 * width, height: 0.85 * width * (584 / 632) };
  floes.push({ kind: 'default', name: 'end', x: 0, y: highest() - 2 * Math.round(0.25 * height), ...size });
}

function rise(climb: Climb) {
  const { bear, floes, time, from, way, scroll, height } = climb;
  const share = time / LEAP;
  bear.y = from - way * eases.quadOut(share);
  const down = scroll * eases.cubicOut(share);
  for (const floe of floes) floe.y += down - climb.scrolled;
  climb.scrolled = down;
  if (time < LEAP) return;
  climb.from = bear.y;
  climb.way = height - bear.y;
  enter(climb, 'falls');
}

/** Where his feet come to rest on it, from above to below. */
export function shelfOf({ name, x, y, width, height }: Floe) {
  const bottom = name === 'end' ? y + 0.65 * height + 17.5 : y + height;
  return {
    left: x + SHELF.left * width - FEET.left - FEET.width,
    right: x + (SHELF.left + SHELF.width) * width - FEET.left,
    from: bottom - LANDS.from,
    to: bottom - (name === 'end' ? -LANDS.to : LANDS.to),
  };
}

function fall(climb: Climb) {
  const { bear, floes, time, from, way, height } = climb;
  const before = bear.y;
  bear.y = from + way * eases.quadIn(time / LEAP);
  let met: Floe | undefined;
  let place = 0;
  for (const floe of floes) {
    const shelf = shelfOf(floe);
    const isBeside = bear.x < shelf.left || bear.x > shelf.right;
    // All of his way since the last step counts, or he would fall through what he visibly hits.
    if (isBeside || bear.y < shelf.from || before >= shelf.to || shelf.from >= height) continue;
    const isFirst = !met || floe.name === 'end' || (met.name !== 'end' && shelf.from < place);
    if (!isFirst) continue;
    met = floe;
    place = shelf.from;
  }
  if (met) {
    climb.floe = met;
    if (met.name !== 'end') bear.y = Math.min(bear.y, shelfOf(met).to - 1);
    enter(climb, met.name === 'end' ? 'won' : 'lands');
  } else if (time >= LEAP) enter(climb, 'lost');
}

function land(climb: Climb) {
  const { bear, floe, time } = climb;
  if (time > 2 * DIPS) {
    jump(climb);
    return;
  }
  const way = time > DIPS ? -DIP : DIP;
  bear.y += way;
  if (floe) floe.y += way;
}
