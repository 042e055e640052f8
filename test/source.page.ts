// Stands in for source.ts in a page: the files come over HTTP, and time waits for them unless the line is slow.
import { clock } from '../src/engine/clock';
import { pageSource } from '../src/engine/page/source';
import type { PictureData, Source } from '../src/engine/source';
import { onReset } from '../src/engine/store';
import { after } from '../src/engine/timers';
import { outside } from './time';

export interface Line {
  /** Until a file begins to come, or an answer is there. */
  ms: number;
  kbps: number;
}

/** As fast as can be without one. */
export const line: { now?: Line } = {};

/** They stay from one game to the next. */
const files = new Map<string, Promise<unknown>>();
/** What this game has, and when its line is free again. */
const had = new Set<string>();
let freeAt = 0;
onReset(() => {
  had.clear();
  freeAt = 0;
});

async function fetched<T>(kind: string, url: string, get: () => Promise<T>): Promise<T> {
  const name = `${kind} ${url}`;
  if (!files.has(name)) {
    const file = get();
    file.catch(() => files.delete(name));
    files.set(name, file);
  }
  const file = await outside(files.get(name) as Promise<T>);
  if (line.now && !had.has(url)) await onTheWay(line.now, sizeOf(url));
  had.add(url);
  return file;
}

const sizeOf = (url: string) =>
  (performance.getEntriesByName(new URL(url, location.href).href)[0] as PerformanceResourceTiming)?.encodedBodySize ??
  0;

/** One file after another, in the game's time. */
function onTheWay({ ms, kbps }: Line, bytes: number) {
  freeAt = Math.max(freeAt, clock.time + ms) + (bytes * 8) / kbps;
  return new Promise<void>((resolve) => after({}, 'arrived', freeAt - clock.time, resolve));
}

export const memorySource: Source = {
  bytes: (url) => fetched('bytes', url, () => pageSource.bytes(url)),
  picture: (url) => fetched<PictureData>('picture', url, () => pageSource.picture(url)),
  font: (url, family) => fetched('font', url, () => pageSource.font(url, family)),
};
