import { findBrowser, openBrowser } from './camera';
import { openServer } from './server';

const server = await openServer({ port: 0 });
const browser = await openBrowser(findBrowser()!);
const page = await browser.newPage();
page.on('console', (m) => console.log('console', m.text().slice(0, 500)));
page.on('pageerror', (e) => console.log('error', e.message.slice(0, 800)));
page.on('response', (r) => {
  if (r.status() >= 400) console.log(r.status(), r.url());
});
let n = 0;
page.on('requestfinished', () => n++);
const t = Date.now();
await page.goto(`${server.address}?shot=cells`).catch((e) => console.log(String(e)));
for (let i = 0; i < 12; i++) {
  await page.waitForTimeout(5000);
  const has = await page.evaluate(() => 'shot' in globalThis);
  console.log(Date.now() - t, n, has);
  if (has) {
    await page.waitForTimeout(9000);
    await page.screenshot({ path: '/tmp/dbg/a.png' });
    break;
  }
}
process.exit(0);
