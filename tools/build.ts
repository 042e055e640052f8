// The client as any web server can serve it, with its resources drawn: `npm run build`, into dist/.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { bakedPaths } from './bakedPaths';
import { buildClient, LOGIN_LIMIT, loginSize } from './client';
import { root } from './project';
import { resourceAt } from './resources';
import { allScenes } from './scenes';
import { writeWire } from './wire';

const AT_ONCE = 8;

await writeWire();
const files = await buildClient('dist');
const size = loginSize(files);
console.log(`Scripts before the login: ${Math.round(size)} kB compressed, of ${LOGIN_LIMIT}`);

const paths = [...(await bakedPaths((await allScenes()).files))];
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
      const file = join(root, 'dist', path);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, await found.bytes());
    }
  }),
);
console.log(`Resources: ${paths.length - missing.length} in dist/`);
if (missing.length) console.log(`Nobody draws ${missing.join(', ')}`);
process.exit(size > LOGIN_LIMIT || missing.length ? 1 : 0);
