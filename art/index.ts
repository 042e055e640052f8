// The workshop's counter: answers any resource path that the client asks for.

import { rendered } from './render';
import { pictureOf } from './rules';

export interface Resource {
  /** The mime type. */
  type: string;
  bytes(): Promise<Uint8Array> | Uint8Array;
}

/** Anything the client loads: pictures, fonts, skeletons, sounds. Unknown kinds of files give undefined. */
export function resource(path: string): Resource | undefined {
  const picture = pictureOf(path);
  if (!picture) return undefined;
  return { type: path.endsWith('.jpg') ? 'image/jpeg' : 'image/png', bytes: () => rendered(path, picture.draw) };
}

/** At once, without drawing: layout needs it. */
export function pictureSize(path: string): { width: number; height: number } | undefined {
  const picture = pictureOf(path);
  return picture && { width: picture.width, height: picture.height };
}

/** The picture as SVG text. */
export const drawPicture = (path: string): string | undefined => pictureOf(path)?.draw();
