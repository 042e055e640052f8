import { NoSuchFile, type Source, Unreachable } from '../source';
import { fontsChanged } from '../text/fonts';

/** When nothing at all has come for so many milliseconds, nothing will. A single file may have to wait for others. */
const SILENCE = 15_000;
let heardAt = 0;

/** The whole file, however slowly it comes, as long as it comes. `take` says as what: a blob, bytes ... */
async function get<T>(url: string, take: (file: Response) => Promise<T>, signal?: AbortSignal): Promise<T> {
  const abort = new AbortController();
  signal?.addEventListener('abort', () => abort.abort());
  let timer: ReturnType<typeof setTimeout> | undefined;
  const begun = performance.now();
  const listen = () => {
    const left = Math.max(begun, heardAt) + SILENCE - performance.now();
    if (left > 0) timer = setTimeout(listen, left);
    else abort.abort();
  };
  // The browser puts the pieces together. A blob made of them here would hold up the frame.
  const listening = new TransformStream<Uint8Array, Uint8Array>({
    transform(piece, rest) {
      heardAt = performance.now();
      rest.enqueue(piece);
    },
  });
  const broken = (cause: unknown) => {
    throw new Unreachable(url, { cause });
  };
  try {
    listen();
    const reply = await fetch(url, { signal: abort.signal }).catch(broken);
    if (refused(reply.status)) throw new NoSuchFile(url);
    if (!reply.ok) throw new Error(`${reply.status} ${url}`);
    return await take(new Response(reply.body?.pipeThrough(listening))).catch(broken);
  } finally {
    clearTimeout(timer);
  }
}

/** Some hosts say "forbidden" of what they don't have. The other two ask for patience. */
const refused = (status: number) => status >= 400 && status < 500 && status !== 408 && status !== 429;

export const bytes = (url: string, signal?: AbortSignal) => get(url, (file) => file.arrayBuffer(), signal);

export const pageSource: Source = {
  bytes,
  async picture(url) {
    const resource = await createImageBitmap(await get(url, (file) => file.blob()));
    return { width: resource.width, height: resource.height, resource };
  },
  async font(url, family) {
    document.fonts.add(await new FontFace(family, await bytes(url)).load());
    fontsChanged();
  },
};
