import { clock } from './clock';
import { type Ease, type EaseName, eases } from './ease';
import { guard } from './errors';
import { type Holder, holds, type Owner } from './owner';
import { onReset } from './store';

type NumberKeys<T> = { [K in keyof T]-?: number extends T[K] ? K : never }[keyof T];
/** The properties of a target that can move: those that hold a number. */
export type Moves<T> = { [K in NumberKeys<T>]?: number };

export interface TweenOptions {
  ease?: EaseName | Ease;
  delay?: number;
  /** How often it runs in all; `Infinity` for ever. */
  times?: number;
  /** Every second run goes backwards. */
  back?: boolean;
  /** It goes on while the page sleeps, like everything that the server moves as well. */
  sleepless?: boolean;
  /** Called on every step with how far it has come. */
  step?: (progress: number) => void;
  done?: () => void;
}

interface Tween {
  owner: Owner;
  target: Record<string, number>;
  keys: string[];
  from: number[];
  to: number[];
  ease: Ease;
  start: number;
  ms: number;
  begun: boolean;
  stopped: boolean;
  options: TweenOptions;
}

const timeFor = ({ sleepless }: TweenOptions) => (sleepless ? clock.now : clock.time);

const tweens: Tween[] = [];
const holder: Holder = {
  drop(owner) {
    for (const tween of tweens) if (tween.owner === owner) tween.stopped = true;
  },
};

/**
 * Moves number properties of any object to new values. A later tween takes the properties that it names away from
 * earlier ones on the same target. The values it starts from are read when its delay is over.
 */
export function tween<T extends object>(owner: Owner, target: T, to: Moves<T>, ms: number, options: TweenOptions = {}) {
  const keys = Object.keys(to);
  const numbers = target as unknown as Record<string, number>;
  for (const earlier of tweens) {
    if (earlier.target === numbers && !earlier.stopped) letGo(earlier, keys);
  }
  tweens.push({
    owner,
    target: numbers,
    keys,
    from: [],
    to: keys.map((key) => (to as Record<string, number>)[key]),
    ease: typeof options.ease === 'function' ? options.ease : eases[options.ease ?? 'linear'],
    start: timeFor(options) + (options.delay ?? 0),
    ms: Math.max(ms, 1),
    begun: false,
    stopped: false,
    options,
  });
  holds(owner, holder);
}

function letGo(tween: Tween, taken: string[]) {
  for (let i = tween.keys.length - 1; i >= 0; i--) {
    if (!taken.includes(tween.keys[i])) continue;
    tween.keys.splice(i, 1);
    tween.to.splice(i, 1);
    tween.from.splice(i, 1);
  }
  if (!tween.keys.length) tween.stopped = true;
}

/** Stops every tween of a target where it stands, whoever started it. */
export function stopTweens(target: object) {
  for (const tween of tweens) if ((tween.target as object) === target) tween.stopped = true;
}

export const isMoving = (target: object) =>
  tweens.some((tween) => (tween.target as object) === target && !tween.stopped);
export const runningTweens = () => tweens.length;

/** Called by the stage once a frame. */
export function runTweens() {
  const count = tweens.length;
  if (!count) return;
  for (let i = 0; i < count; i++) {
    const tween = tweens[i];
    if (!tween.stopped && timeFor(tween.options) >= tween.start) guard(move, tween);
  }
  let kept = 0;
  for (const tween of tweens) if (!tween.stopped) tweens[kept++] = tween;
  tweens.length = kept;
}

function move(tween: Tween) {
  const { target, keys, options } = tween;
  if (!tween.begun) {
    tween.begun = true;
    tween.from = keys.map((key) => target[key] ?? 0);
  }
  const runs = (timeFor(options) - tween.start) / tween.ms;
  const over = runs >= (options.times ?? 1);
  const run = over ? (options.times ?? 1) - 1 : Math.floor(runs);
  const forth = over ? 1 : runs - run;
  const progress = tween.ease(options.back && run % 2 ? 1 - forth : forth);
  for (let i = 0; i < keys.length; i++) target[keys[i]] = tween.from[i] + (tween.to[i] - tween.from[i]) * progress;
  options.step?.(progress);
  if (!over || tween.stopped) return;
  tween.stopped = true;
  options.done?.();
}

onReset(() => {
  tweens.length = 0;
});
