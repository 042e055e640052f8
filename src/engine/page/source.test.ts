import { afterEach, expect, test, vi } from 'vitest';
import { Unreachable } from '../source';
import { pageSource } from './source';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Sends a file in pieces, one every so many milliseconds, then falls silent. */
function serve(pieces: string[], pause: number, ends: boolean) {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', async (_: string, { signal }: RequestInit) => {
    const body = new ReadableStream({
      async start(stream) {
        signal?.addEventListener('abort', () => stream.error(new Error('given up')));
        for (const piece of pieces) {
          await new Promise((resolve) => setTimeout(resolve, pause));
          stream.enqueue(new TextEncoder().encode(piece));
        }
        if (ends) stream.close();
      },
    });
    return new Response(body);
  });
}

test('a slow file comes whole, one that stops on the way is given up', async () => {
  serve(['slow', ' but ', 'steady'], 10_000, true);
  const slow = pageSource.bytes('a');
  await vi.advanceTimersByTimeAsync(30_000);
  expect(new TextDecoder().decode(await slow)).toBe('slow but steady');

  serve(['half'], 1000, false);
  const broken = pageSource.bytes('b').catch((error) => error);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await broken).toBeInstanceOf(Unreachable);
});

test('a file that is not there is told from one that could not come', async () => {
  const replies: Record<string, number> = { gone: 404, hidden: 403, busy: 502, crowded: 429 };
  vi.stubGlobal('fetch', async (url: string) => {
    if (url === 'far') throw new TypeError('Failed to fetch');
    return new Response('', { status: replies[url] });
  });
  const faults = [...Object.keys(replies), 'far'].map((url) => pageSource.bytes(url).catch(({ name }) => name));
  expect(await Promise.all(faults)).toEqual(['NoSuchFile', 'NoSuchFile', 'Error', 'Error', 'Unreachable']);
});
