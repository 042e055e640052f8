// What the game takes for granted, and apps without a page don't have: only what it uses, and as it uses that. It has to be
// there before anything else.
import '../youngFunctions';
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
