import { clock } from './clock';
import { guard } from './errors';
import { forgets, type Holder, holds, type Owner } from './owner';
import { onReset } from './store';

interface Timer {
  owner: Owner;
  name: string;
  run: (ms: number) => void;
  /** In milliseconds of the engine clock, or in frames. */
  due: number;
  period: number;
  unit: 'time' | 'frame';
  stopped: boolean;
}

const timers: Timer[] = [];
const named = new Map<Owner, Map<string, Timer>>();
let stopped = 0;

const holder: Holder = { drop: (owner) => stopAll(owner) };

/** Runs once after `ms` milliseconds. The same owner and name replaces the earlier timer. */
export const after = (owner: Owner, name: string, ms: number, run: () => void) =>
  start({ owner, name, run, due: clock.time + ms, period: 0, unit: 'time', stopped: false });

/** Runs every `ms` milliseconds, first after that time. A pause of the page is not made up for. */
export const every = (owner: Owner, name: string, ms: number, run: () => void) =>
  start({ owner, name, run, due: clock.time + ms, period: Math.max(ms, 1), unit: 'time', stopped: false });

export const afterFrames = (owner: Owner, name: string, frames: number, run: () => void) =>
  start({ owner, name, run, due: clock.frame + Math.max(frames, 1), period: 0, unit: 'frame', stopped: false });

/** `ms` have passed since the last frame: what moves goes by them, since no two screens are equally fast. */
export const eachFrame = (owner: Owner, name: string, run: (ms: number) => void) =>
  start({ owner, name, run, due: clock.frame + 1, period: 1, unit: 'frame', stopped: false });

export function stop(owner: Owner, name: string) {
  const own = named.get(owner);
  const timer = own?.get(name);
  if (own && timer) remove(own, timer);
}

export const isRunning = (owner: Owner, name: string) => named.get(owner)?.has(name) ?? false;

function stopAll(owner: Owner) {
  const own = named.get(owner);
  if (own) for (const timer of own.values()) remove(own, timer);
}

function start(timer: Timer) {
  let own = named.get(timer.owner);
  if (own) {
    const earlier = own.get(timer.name);
    if (earlier) remove(own, earlier);
  } else {
    own = new Map();
  }
  named.set(timer.owner, own);
  own.set(timer.name, timer);
  timers.push(timer);
  holds(timer.owner, holder);
}

function remove(own: Map<string, Timer>, timer: Timer) {
  own.delete(timer.name);
  timer.stopped = true;
  stopped++;
  if (own.size) return;
  named.delete(timer.owner);
  forgets(timer.owner, holder);
}

/** Called by the stage once a frame. A timer started by another one runs on a later frame. */
export function runTimers() {
  const count = timers.length;
  for (let i = 0; i < count; i++) {
    const timer = timers[i];
    const current = timer.unit === 'time' ? clock.time : clock.frame;
    if (timer.stopped || timer.due > current) continue;
    if (timer.period) {
      timer.due += timer.period;
      if (timer.due <= current) timer.due = current + timer.period;
    } else {
      const own = named.get(timer.owner);
      if (own) remove(own, timer);
    }
    guard(timer.run, clock.delta);
  }
  if (stopped) sweep();
}

function sweep() {
  let kept = 0;
  for (const timer of timers) if (!timer.stopped) timers[kept++] = timer;
  timers.length = kept;
  stopped = 0;
}

/** When the next timer wants to run: the engine time, or the current time when one waits for a frame. */
export function nextDue(): number {
  let next = Number.POSITIVE_INFINITY;
  for (const timer of timers) if (!timer.stopped) next = Math.min(next, timer.unit === 'time' ? timer.due : clock.time);
  return next;
}

onReset(() => {
  timers.length = stopped = 0;
  named.clear();
});
