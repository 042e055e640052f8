import { cpSync, mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { tightOf } from '../src/engine/fileList';
import { bakedPaths } from './bakedPaths';
import { buildClient } from './client';
import { listFiles } from './listedFiles';
import { resourceAt } from './resources';
import { allScenes } from './scenes';
import { withoutProfile } from './withoutProfile';

const AT_ONCE = 8;
/** Smaller pictures are not worth a second file. */
const LARGE = 4000;

/**
 * The client with all of its resources, as any web server can serve it. `own` is a folder with files of a publisher's, which
 * take the place of those that are drawn here. Apps want some more.
 */
export async function writeDist(folder: string, own?: string, isForApps = false) {
  rmSync(folder, { recursive: true, force: true });
  const paths = [...(await bakedPaths((await allScenes()).files, isForApps))];
  const left = [...paths];
  const missing: string[] = [];
  await Promise.all(
    Array.from({ length: AT_ONCE }, async () => {
      for (let path = left.pop(); path; path = left.pop()) {
        const found = await resourceAt(path);
        if (!found) {
          missing.push(path);
          continue;
        }
        const file = join(folder, path);
        mkdirSync(dirname(file), { recursive: true });
        const bytes = found.tight ? withoutProfile(await found.bytes()) : await found.bytes();
        writeFileSync(file, bytes);
        if (!found.tight || bytes.length < LARGE) continue;
        const tight = await found.tight();
        if (tight.length < bytes.length) writeFileSync(tightOf(file), tight);
      }
    }),
  );
  if (own) layOver(folder, own);
  const client = await buildClient(folder, listFiles(folder));
  return { client, resources: paths.length - missing.length, missing };
}

/** A publisher's own files take the place of those in a folder. */
export function layOver(folder: string, own: string) {
  // Whoever reads AVIF would still see the old picture.
  for (const path of readdirSync(own, { recursive: true, encoding: 'utf8' })) {
    rmSync(join(folder, tightOf(path)), { force: true });
  }
  cpSync(own, folder, { recursive: true });
}
