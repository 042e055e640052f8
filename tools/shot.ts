// Pictures of panels and flows: `npm run shot -- ShopPanel [more ...] [--size 720x1280] [--lang en] [--out shop.png]`.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseArgs } from 'node:util';
import { findBrowser, openBrowser, openStudio } from './camera';
import { buildForShots } from './client';
import { root } from './project';
import { openServer } from './server';
import { writeWire } from './wire';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', default: '720x1280' },
    lang: { type: 'string', default: 'cn' },
    out: { type: 'string' },
  },
});
const [width, height] = values.size.split('x').map(Number);
const browserPath = findBrowser();

if (!positionals.length || !width || !height) {
  console.error('npm run shot -- NAME [more ...] [--size 720x1280] [--lang en] [--out FILE]');
  process.exit(2);
}
if (!browserPath) {
  console.error('Pictures need Chromium: apt-get install chromium, or set CHROMIUM to its path.');
  process.exit(2);
}

await writeWire();
const [browser, server] = await Promise.all([
  openBrowser(browserPath),
  buildForShots().then((built) => openServer({ port: 0, built })),
]);
try {
  const studio = await openStudio(browser, { address: server.address, lang: values.lang, width, height });
  for (const name of positionals) {
    const picture = await studio.take(name);
    const usual = join(root, '.cache/shots', `${name}${values.lang === 'cn' ? '' : `.${values.lang}`}.png`);
    const file = positionals.length === 1 && values.out ? values.out : usual;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, picture);
    console.log(file);
    for (const fault of studio.faults) console.log(`  ${fault}`);
  }
} finally {
  await Promise.all([browser.close(), server.close()]);
}
