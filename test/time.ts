// Time in tests: it jumps to whatever is due next, and nothing sleeps.
import { clock } from '../src/engine/clock';
import { stage } from '../src/engine/stage';
import { nextDue } from '../src/engine/timers';
import { runningTweens } from '../src/engine/tweens';

/** Times are whole parts of this many for each millisecond: sums of them are exact, and 3000 are 3000 whenever they begin. */
const PARTS = 64;
const FRAME = Math.ceil((1000 / 60) * PARTS) / PARTS;
const LONGEST_FRAME = 1000;
const WAITING_FRAME = 250;
const MINUTE = 60_000;
const MIDNIGHT = Date.UTC(2024, 0, 1);

let unfinished = 0;

/** Counts work that is done outside of the game's clock, such as reading a file: time waits for it. */
export async function outside<T>(work: Promise<T>): Promise<T> {
  unfinished++;
  try {
    return await work;
  } finally {
    unfinished--;
  }
}

/** Until all that can happen without time passing has happened. */
export async function settle() {
  do await new Promise(setImmediate);
  while (unfinished);
}

/** One frame; when nothing moves, as long as nothing is due. Pages don't make up for pauses either. */
async function frame(longest: number, shortest = FRAME) {
  const idle = runningTweens() ? 0 : nextDue() - clock.time;
  const passed = Math.ceil(Math.min(Math.max(idle, shortest), LONGEST_FRAME, longest) * PARTS) / PARTS;
  stage.tick(passed, (clock.now || MIDNIGHT) + passed);
  await settle();
}

/** Whoever waits for hours sees few frames until the last minute, and all that are drawn from then on. */
const seenFrame = (left: number) => (left > MINUTE ? WAITING_FRAME : FRAME);

/** Lets time pass; in fewer frames than are drawn where `shortest` says so. */
export async function step(ms: number, shortest = 0) {
  const end = clock.time + ms;
  await settle();
  do await frame(end - clock.time, shortest || seenFrame(end - clock.time));
  while (clock.time < end);
}

/** The device lies in a pocket: nothing moves, and yet it is later then. */
export function sleep(ms: number) {
  clock.now += ms;
}

/** Lets time pass until something is so, and says what it waited for if that does not happen. */
export async function until(what: string | (() => string), isSo: () => unknown, longest = 10_000) {
  const end = clock.time + longest;
  await settle();
  while (!isSo()) {
    if (clock.time >= end) {
      throw new Error(`Waited ${longest / 1000} s for ${typeof what === 'string' ? what : what()}`);
    }
    await frame(end - clock.time);
  }
}
