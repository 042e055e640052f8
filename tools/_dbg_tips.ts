import { findBrowser, openBrowser } from './camera';
import { openServer } from './server';

const s = await openServer({ port: 0 });
const b = await openBrowser(findBrowser()!);
const p = await b.newPage();
p.on('console', (m) => console.log('C', m.text()));
p.on('pageerror', (e) => console.log('E', e, e.message, e.stack));
p.on('response', (r) => r.status() >= 400 && console.log(r.status(), r.url()));
p.on('requestfailed', (r) => console.log('F', r.url()));
await p.goto(`${s.address}?shot=${process.argv[2] ?? 'tip'}&lang=cn`);
await p.waitForTimeout(12000);
await b.close();
await s.close();
