import { LASTING } from '../fileList';
import { heard, onSilence } from '../silence';
import { NoSuchFile, refused, Unreachable } from '../source';
import { lookForBuild } from './build';

interface Request {
  abort: AbortController;
  reply: Promise<Response>;
}
/** What the page has asked for before the game was there, by its address. */
declare const firstFiles: Map<string, Request>;

/** What did not come as it should. The browser may have kept it like that, so it is asked for past all that was kept. */
const doubted = new Set<string>();

function request(url: string): Request {
  const begun = typeof firstFiles === 'undefined' ? undefined : firstFiles.get(url);
  if (begun) {
    firstFiles.delete(url);
    return begun;
  }
  const abort = new AbortController();
  return { abort, reply: fetch(url, { signal: abort.signal, cache: doubted.has(url) ? 'reload' : 'default' }) };
}

/** What the game has not wanted by then it never will. */
export function dropFirstFiles() {
  if (typeof firstFiles !== 'undefined') for (const { abort } of firstFiles.values()) abort.abort();
}

/** The whole file, however slowly it comes, as long as it comes. `take` says as what: a blob, bytes ... */
export async function get<T>(url: string, take: (file: Response) => Promise<T>, signal?: AbortSignal): Promise<T> {
  const { abort, reply: asked } = request(url);
  signal?.addEventListener('abort', () => abort.abort());
  const endWatch = onSilence(() => abort.abort());
  // The browser puts the pieces together. A blob made of them here would hold up the frame.
  const listening = new TransformStream<Uint8Array, Uint8Array>({
    transform(piece, rest) {
      heard();
      rest.enqueue(piece);
    },
  });
  const broken = (cause: unknown) => {
    throw new Unreachable(url, { cause });
  };
  try {
    const reply = await asked.catch(broken);
    if (refused(reply.status)) {
      // It came with this build.
      if (url.includes(LASTING)) lookForBuild();
      throw new NoSuchFile(url);
    }
    if (!reply.ok) throw new Error(`${reply.status} ${url}`);
    // Some networks first want to see the player.
    if (reply.headers.get('Content-Type')?.startsWith('text/html')) throw new Error(`A page in place of ${url}`);
    const file = await take(new Response(reply.body?.pipeThrough(listening))).catch(broken);
    doubted.delete(url);
    return file;
  } catch (error) {
    doubted.add(url);
    throw error;
  } finally {
    endWatch();
  }
}

export const bytes = (url: string, signal?: AbortSignal) => get(url, (file) => file.arrayBuffer(), signal);
