// Before everything else in the page. Time passes there when it is told to, so nothing can sound by itself.
const turns = new MessageChannel();
const waiting: (() => void)[] = [];
turns.port1.onmessage = () => waiting.shift()?.();

// Their sizes say how long files take on a slow line.
performance.setResourceTimingBufferSize(10_000);

Object.assign(globalThis, {
  AudioContext: undefined,
  setImmediate(run: () => void) {
    waiting.push(run);
    turns.port2.postMessage(undefined);
  },
});
