// What the game names somewhere and nobody has written yet: `npm run missing -- [messages] [panels] [scenes] [texts] ...`.
import { basename } from 'node:path/posix';
import { createServer } from 'vite';
import { clientConfig } from './client/client';
import { filesEnding, inProject } from './project';
import { writeWire } from './wire';

/**
 * One topic: the missing names under the titles of their lists. Each file in `missing/` exports one as `missing`, and runs
 * with the whole client and the practice server loaded.
 */
export type Missing = () => Record<string, string[]> | Promise<Record<string, string[]>>;

const FIRST = 5;

const wanted = process.argv.slice(2);
const topics = filesEnding('.ts', 'tools/checks/missing').filter((file) => !file.endsWith('.test.ts'));
const names = topics.map((file) => basename(file, '.ts'));
const unknown = wanted.filter((name) => !names.includes(name));
if (unknown.length) {
  console.error(`There is no ${unknown.join(', ')}, only ${names.join(', ')}`);
  process.exit(2);
}

await writeWire();
const vite = await createServer({
  ...clientConfig,
  server: { middlewareMode: true, hmr: false, ws: false, watch: null },
  appType: 'custom',
  optimizeDeps: { noDiscovery: true },
});
const load = (file: string) => vite.ssrLoadModule(`/${file}`);

// Before anything that draws.
await load('src/engine/headless.ts');
for (const file of ['src/main.ts', 'src/rest.ts', 'practice/frame/index.ts']) await load(file);

for (const [i, name] of names.entries()) {
  if (wanted.length && !wanted.includes(name)) continue;
  const { missing } = (await load(inProject(topics[i]))) as { missing: Missing };
  for (const [title, all] of Object.entries(await missing())) {
    // Whole lists only for those who ask for them.
    const shown = wanted.length ? all : all.slice(0, FIRST);
    console.log(`\n${title}: ${all.length}`);
    for (const one of shown) console.log(`  ${one}`);
    if (shown.length < all.length) console.log(`  ... npm run missing -- ${name}`);
  }
}
await vite.close();
process.exit();
