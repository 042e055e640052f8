import { type Ease, type EaseName, eases } from '../../engine/ease';
import { guard, reportFailure } from '../../engine/errors';

/** What a script waits for: so many milliseconds at the slowest speed, another script, or until something is so. */
export type Wait = number | Script | (() => boolean);

/**
 * Things that happen one after another: `yield 300` waits, `yield* strike()` does all that before it goes on. So every
 * step has exactly one that follows it. After `yield strike()` it goes on even if that fails.
 */
export interface Script extends Generator<Wait, void, void> {}

interface Due {
  at: number;
  run: () => void;
}

interface Glide {
  target: Record<string, number>;
  key: string;
  from: number;
  to: number;
  start: number;
  ms: number;
  ease: Ease;
}

const ROUNDING = 1e-6;
/** Nothing in a battle waits longer, whatever a table says. */
const LONGEST = 30_000;

const bounded = (ms: number) => Math.min(Math.max(0, ms || 0), LONGEST);

/**
 * The time of a battle. All that is timed in it runs faster or slower together, at once when its speed changes, and in
 * the right order however long a frame takes.
 */
export class Timeline {
  /** In milliseconds at the slowest speed. */
  time = 0;
  speed = 1;
  /** By their time; equal ones in the order in which they came. */
  private readonly dues: Due[] = [];
  private readonly conditions: { isSo: () => boolean; script: Script; done?: () => void }[] = [];
  private readonly glides: Glide[] = [];
  /** Another one after every `clear`. */
  private plan = 0;

  /** Starts a script at once. One that fails counts as ended: whoever waits for it goes on. */
  run(script: Script, done?: () => void) {
    const { plan } = this;
    let step: IteratorResult<Wait, void> = { value: undefined, done: true };
    try {
      step = script.next();
    } catch (error) {
      reportFailure(error);
    }
    if (plan !== this.plan) return;
    if (step.done) done?.();
    else if (typeof step.value === 'number') this.after(step.value, () => this.run(script, done));
    else if (typeof step.value === 'function') this.conditions.push({ isSo: step.value, script, done });
    else this.run(step.value, () => this.run(script, done));
  }

  after(ms: number, run: () => void) {
    const at = this.time + bounded(ms);
    let place = this.dues.length;
    while (place > 0 && this.dues[place - 1].at > at) place--;
    this.dues.splice(place, 0, { at, run });
  }

  /** Moves numbers of an object, and gives back the time for `yield`. A later move takes them over. */
  glide<T extends object>(target: T, to: { [K in keyof T]?: number }, time: number, ease: EaseName = 'linear'): number {
    const ms = bounded(time);
    const numbers = target as Record<string, number>;
    for (const [key, value] of Object.entries(to) as [string, number][]) {
      const earlier = this.glides.findIndex((glide) => glide.target === numbers && glide.key === key);
      if (earlier >= 0) this.glides.splice(earlier, 1);
      const from = numbers[key];
      if (ms > 0) {
        this.glides.push({ target: numbers, key, from, to: value, start: this.time, ms, ease: eases[ease] });
      } else {
        numbers[key] = value;
      }
    }
    // Whoever waits for the end finds the target there.
    if (ms > 0) this.after(ms, () => this.move());
    return ms;
  }

  /** So many milliseconds have passed on the player's clock. */
  advance(ms: number) {
    const end = this.time + ms * this.speed;
    while (this.dues.length && this.dues[0].at <= end) {
      const due = this.dues.shift()!;
      this.time = due.at;
      guard(due.run);
    }
    this.time = end;
    this.move();
    for (let i = 0; i < this.conditions.length; i++) {
      const { isSo, script, done } = this.conditions[i];
      if (!holds(isSo)) continue;
      this.conditions.splice(i--, 1);
      this.run(script, done);
    }
  }

  /** Nothing of what was planned happens any more. */
  clear() {
    this.plan++;
    this.dues.length = this.conditions.length = this.glides.length = 0;
  }

  private move() {
    for (let i = this.glides.length - 1; i >= 0; i--) {
      const { target, key, from, to, start, ms, ease } = this.glides[i];
      const passed = this.time - start;
      const part = passed > ms - ROUNDING ? 1 : passed / ms;
      target[key] = from + (to - from) * ease(part);
      if (part === 1) this.glides.splice(i, 1);
    }
  }
}

/** A condition that fails holds nobody up. */
function holds(isSo: () => boolean) {
  try {
    return isSo();
  } catch (error) {
    reportFailure(error);
    return true;
  }
}
