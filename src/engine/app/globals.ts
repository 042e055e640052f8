// What the game takes for granted, and apps without a page don't have: only what it uses, and as it uses that. It has to be
// there before anything else.
import { decodeText, encodeText } from './texts';

/** Nothing but a switch that can be listened to. */
class Abort {
  readonly signal = {
    aborted: false,
    waiting: [] as (() => void)[],
    addEventListener(_: string, run: () => void) {
      this.waiting.push(run);
    },
  };
  abort() {
    if (this.signal.aborted) return;
    this.signal.aborted = true;
    for (const run of this.signal.waiting.splice(0)) run();
  }
}

const copyOf = <T>(value: T): T => {
  if (Array.isArray(value)) return value.map(copyOf) as T;
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([key, held]) => [key, copyOf(held)])) as T;
};

const missing: Record<string, unknown> = {
  AbortController: Abort,
  TextDecoder: class {
    decode = decodeText;
  },
  TextEncoder: class {
    encode = encodeText;
  },
  structuredClone: copyOf,
  // The drawing library looks at it while it loads.
  navigator: { userAgent: '' },
};
for (const [name, value] of Object.entries(missing))
  if (!(name in globalThis)) Object.assign(globalThis, { [name]: value });

if (!globalThis.performance?.now) {
  const begun = Date.now();
  const now = () => Date.now() - begun;
  const next = requestAnimationFrame;
  // Frames have to be told by the same clock.
  Object.assign(globalThis, {
    performance: { now },
    requestAnimationFrame: (run: FrameRequestCallback) => next(() => run(now())),
  });
}

/** Younger than some phones. */
const methods: Record<string, (this: unknown[], ...how: never[]) => unknown> = {
  findLast(isWanted: (one: unknown, index: number) => boolean) {
    return this[this.findLastIndex(isWanted)];
  },
  findLastIndex(isWanted: (one: unknown, index: number) => boolean) {
    let index = this.length - 1;
    while (index >= 0 && !isWanted(this[index], index)) index--;
    return index;
  },
  toReversed() {
    return [...this].reverse();
  },
  toSorted(order?: (one: unknown, other: unknown) => number) {
    return [...this].sort(order);
  },
  toSpliced(...how: [start: number, count: number, ...more: unknown[]]) {
    const copy = [...this];
    copy.splice(...how);
    return copy;
  },
  with(index: number, value: unknown) {
    const copy = [...this];
    copy[index] = value;
    return copy;
  },
};
for (const [name, value] of Object.entries(methods)) {
  if (!(name in Array.prototype))
    Object.defineProperty(Array.prototype, name, { value, writable: true, configurable: true });
}
