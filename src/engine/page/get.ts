import { LASTING } from '../fileList';
import { heard, onSilence } from '../silence';
import { NoSuchFile, refused, Unreachable } from '../source';
import { lookForBuild } from './build';

/** The whole file, however slowly it comes, as long as it comes. `take` says as what: a blob, bytes ... */
export async function get<T>(url: string, take: (file: Response) => Promise<T>, signal?: AbortSignal): Promise<T> {
  const abort = new AbortController();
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
    const reply = await fetch(url, { signal: abort.signal }).catch(broken);
    if (refused(reply.status)) {
      // It came with this build.
      if (url.includes(LASTING)) lookForBuild();
      throw new NoSuchFile(url);
    }
    if (!reply.ok) throw new Error(`${reply.status} ${url}`);
    return await take(new Response(reply.body?.pipeThrough(listening))).catch(broken);
  } finally {
    endWatch();
  }
}

export const bytes = (url: string, signal?: AbortSignal) => get(url, (file) => file.arrayBuffer(), signal);
