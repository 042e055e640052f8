import { NoSuchFile, type Source } from './source';
import { fontsChanged } from './text/fonts';

/** A server that sends nothing for so many milliseconds will not send the rest either. */
const SILENCE = 15_000;

/** The whole file, however slowly it comes, as long as it comes. */
async function get(url: string): Promise<Blob> {
  const abort = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stillThere = () => {
    clearTimeout(timer);
    timer = setTimeout(() => abort.abort(), SILENCE);
  };
  try {
    stillThere();
    const reply = await fetch(url, { signal: abort.signal });
    if (reply.status === 404) throw new NoSuchFile(url);
    if (!reply.ok) throw new Error(`${reply.status} ${url}`);
    const reader = reply.body?.getReader();
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    for (let piece = await reader?.read(); piece && !piece.done; piece = await reader?.read()) {
      stillThere();
      pieces.push(piece.value);
    }
    return new Blob(pieces);
  } finally {
    clearTimeout(timer);
  }
}

export const webSource: Source = {
  bytes: async (url) => (await get(url)).arrayBuffer(),
  async picture(url) {
    const resource = await createImageBitmap(await get(url));
    return { width: resource.width, height: resource.height, resource };
  },
  async font(url, family) {
    document.fonts.add(await new FontFace(family, await (await get(url)).arrayBuffer()).load());
    fontsChanged();
  },
};
