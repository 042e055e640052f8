import { writeFileSync } from 'node:fs';
import { findBrowser, openBrowser, openPage } from './camera';
import { buildClient } from './client';
import { openServer } from './server';

console.time('build');
await buildClient('.cache/client');
console.timeEnd('build');
const server = await openServer({ port: 0, built: '.cache/client' });
const b = await openBrowser(findBrowser()!);
for (const q of ['', `?host=${server.address.slice(0, -1)}&platform=tornveil&account=test&lang=en`]) {
  console.time('page');
  const { page, errors, settled } = await openPage(b, { width: 360, height: 780 });
  page.on('console', (m) => console.log('console', m.text().slice(0, 300)));
  await page.goto(server.address + q);
  await page.waitForSelector('canvas');
  await settled();
  console.timeEnd('page');
  writeFileSync(`/tmp/p${q.length ? 2 : 1}.png`, await page.screenshot());
  console.log(errors);
}
await b.close();
await server.close();
