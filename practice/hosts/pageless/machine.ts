// What the browser can do. The app uses it, and the game finds none of it, as on a phone.

interface Worker {
  importScripts(address: string): void;
  fonts: FontFaceSet;
  postMessage: MessagePort['postMessage'];
}
const world = globalThis as unknown as typeof globalThis & Worker;
const listen = world.addEventListener.bind(world) as (event: string, hear: (event: never) => void) => void;

export const machine = {
  URL: world.URL,
  Blob: world.Blob,
  FontFace: world.FontFace,
  OffscreenCanvas: world.OffscreenCanvas,
  Response: world.Response,
  TextDecoder: world.TextDecoder,
  WebSocket: world.WebSocket,
  XMLHttpRequest: world.XMLHttpRequest,
  fonts: world.fonts,
  caches: world.caches,
  performance: world.performance,
  atob: world.atob.bind(world),
  btoa: world.btoa.bind(world),
  listen,
  fetch: world.fetch.bind(world),
  createImageBitmap: world.createImageBitmap.bind(world),
  importScripts: world.importScripts.bind(world),
  port: {
    postMessage: world.postMessage.bind(world) as MessagePort['postMessage'],
    set onmessage(hear: (event: MessageEvent) => void) {
      listen('message', hear);
    },
  },
};

/** The language, as far as all phones know it, and the little that they have besides. */
const usual = new Set(
  `globalThis Object Function Array Number parseFloat parseInt Infinity NaN undefined Boolean String Symbol Date Promise RegExp
  Error AggregateError EvalError RangeError ReferenceError SyntaxError TypeError URIError JSON Math ArrayBuffer Uint8Array
  Int8Array Uint16Array Int16Array Uint32Array Int32Array Float32Array Float64Array Uint8ClampedArray BigUint64Array
  BigInt64Array DataView Map BigInt Set WeakMap WeakSet WeakRef FinalizationRegistry Proxy Reflect decodeURI
  decodeURIComponent encodeURI encodeURIComponent escape unescape isFinite isNaN constructor console setTimeout clearTimeout
  setInterval clearInterval requestAnimationFrame cancelAnimationFrame`.split(/\s+/),
);
const young = ['findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'];

// Of more files than browsers usually remember.
performance.setResourceTimingBufferSize(10_000);

/** From now on there is no page, no network and no `eval`: what is left is the app's object. */
export function takeAway() {
  for (let place: object = world; place !== Object.prototype; place = Object.getPrototypeOf(place)) {
    for (const name of Object.getOwnPropertyNames(place)) if (!usual.has(name)) Reflect.deleteProperty(place, name);
  }
  for (const name of young) Reflect.deleteProperty(Array.prototype, name);
}
