// What scenes, messages and ids name that nobody has written yet: `npm run missing -- [scenes] [messages] [panels] [texts]`.
import { createServer } from 'vite';
import type { Part } from '../src/engine/scene';
import { chineseTexts } from './chineseTexts';
import { clientConfig } from './client';
import { englishTexts } from './languages';
import { allScenes } from './scenes';
import { isUnheard } from './unheard';
import { writeWire } from './wire';

await writeWire();
const vite = await createServer({
  ...clientConfig,
  server: { middlewareMode: true, hmr: false, ws: false, watch: null },
  appType: 'custom',
  optimizeDeps: { noDiscovery: true },
});
const load = <T>(file: string) => vite.ssrLoadModule(file) as Promise<T>;

await load('/src/engine/headless.ts');
const { knownWidgets } = await load<typeof import('../src/engine/view')>('/src/engine/view.ts');
const { isReceived } = await load<typeof import('../src/net/receive')>('/src/net/receive.ts');
const { places, ways } = await load<typeof import('../src/uikit/panels/registry')>('/src/uikit/panels/registry.ts');
const { panelTable, wayTable } = await load<typeof import('../src/uikit/panels/panelTable')>(
  '/src/uikit/panels/panelTable.ts',
);
const { schema } = await load<typeof import('../src/net/generated/schema')>('/src/net/generated/schema.ts');
await load('/src/main.ts');
await load('/src/game.ts');
const { answerTo } = await load<typeof import('../practice/frame/answer')>('/practice/frame/answer.ts');
await load('/practice/frame/index.ts');

async function missingClasses() {
  const known = new Set(knownWidgets());
  const missing = new Map<string, string>();
  const look = (part: Part, path: string) => {
    if (part.runtime && !known.has(part.runtime)) missing.set(part.runtime, path);
    for (const child of part.child) look(child, path);
  };
  for (const [path, file] of (await allScenes()).files) look(file, path);
  return [...missing].map(([name, path]) => `${name} (${path})`);
}

async function missingEnglish() {
  const { client } = englishTexts();
  return [...(await chineseTexts())]
    .filter(([text]) => !client[text.replace(/[\r\n]/g, '')])
    .map(([text, place]) => `${text} (${place})`);
}

const missingIds = (table: typeof panelTable, known: ReadonlyMap<number, unknown>) =>
  Object.entries(table).flatMap(([name, ids]) => {
    const missing = ids.filter((id) => !known.has(id));
    return missing.length ? [`${name}: ${missing.join(', ')}`] : [];
  });

const messages = Object.entries(schema);
const lists: Record<string, [title: string, names: () => string[] | Promise<string[]>][]> = {
  scenes: [['Classes that scenes place and nobody has defined', missingClasses]],
  messages: [
    [
      'Server messages that nobody receives',
      () =>
        messages
          .filter(([name, { kind }]) => kind === 'received' && !isReceived(name) && !isUnheard(name))
          .map(([name]) => name),
    ],
    [
      'Client messages that the practice server does not answer',
      () => messages.filter(([name, { kind }]) => kind === 'sent' && !answerTo(name)).map(([name]) => name),
    ],
  ],
  panels: [
    ['Panels that ids stand for', () => missingIds(panelTable, places)],
    ['Ways in which ids open', () => missingIds(wayTable, ways)],
  ],
  texts: [['Chinese texts without English', missingEnglish]],
};

const wanted = process.argv.slice(2);
for (const [topic, parts] of Object.entries(lists)) {
  if (wanted.length && !wanted.includes(topic)) continue;
  for (const [title, names] of parts) {
    const all = await names();
    // Whole lists only for those who ask for them.
    const shown = wanted.length ? all : all.slice(0, 5);
    console.log(`\n${title}: ${all.length}`);
    for (const name of shown) console.log(`  ${name}`);
    if (shown.length < all.length) console.log(`  ... npm run missing -- ${topic}`);
  }
}
await vite.close();
process.exit();
