/** Where resources come from: the resource host in the browser, memory in tests. */
export interface Source {
  bytes(url: string, signal?: AbortSignal): Promise<ArrayBuffer>;
  /** Ready to draw; without a renderer only its size is known. */
  picture(url: string): Promise<PictureData>;
  font(url: string, family: string): Promise<void>;
  /** The size of a picture before it is loaded, where it can be known. */
  sizeOf?(url: string): { width: number; height: number } | undefined;
}

export interface PictureData {
  width: number;
  height: number;
  resource?: ImageBitmap;
}

/** There is no such file, however often one asks. */
export class NoSuchFile extends Error {
  override name = 'NoSuchFile';
}

/** Nobody answered, so it says nothing about the file. */
export class Unreachable extends Error {
  override name = 'Unreachable';
}

let current: Source | undefined;

export const setSource = (source: Source) => {
  current = source;
};

export function source(): Source {
  if (!current) throw new Error('No resource source has been set');
  return current;
}
