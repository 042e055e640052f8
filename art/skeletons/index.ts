import { cached, rasterize } from '../render';
import { beast } from './beast';
import { hero } from './hero';
import { drawSheet, type Rig, skeletonFile } from './rig';

function rigOf(path: string): Rig {
  const id = path.slice(path.lastIndexOf('/') + 1);
  if (/^9\d{4}$/.test(id)) return beast(id);
  return hero(id);
}

export interface SkeletonResource {
  type: string;
  bytes(): Promise<Uint8Array>;
}

/** The `.sk` file and the `.png` sheet of any figure or effect. */
export function skeletonResource(path: string): SkeletonResource | undefined {
  const [, body, ending] = /^res\/(?:spine|cg)\/(.+)\.(sk|png)$/.exec(path) ?? [];
  if (!body) return undefined;
  const make = async () =>
    ending === 'png'
      ? (await rasterize(drawSheet(rigOf(body)))).asPng()
      : new TextEncoder().encode(JSON.stringify(skeletonFile(rigOf(body), body)));
  return { type: ending === 'png' ? 'image/png' : 'application/json', bytes: () => cached(path, make, 'skeletons') };
}
