import { writeFileSync } from 'node:fs';
import { findBrowser, openBrowser, openPage } from './camera';

const [addr, lang, size, out, ...steps] = process.argv.slice(2);
const [width, height] = size.split('x').map(Number);
const browser = await openBrowser(findBrowser()!);
const { page, errors } = await openPage(browser, { width, height });
page.on('console', (m) => {
  if (m.type() === 'error' || m.type() === 'warning') console.log('console', m.text().slice(0, 300));
});
await page.route('**/@vite/client', (r) => r.fulfill({ contentType: 'text/javascript', body: 'export const createHotContext=()=>({accept(){},dispose(){},prune(){},on(){},send(){}});export const injectQuery=(a)=>a;export const updateStyle=()=>{};export const removeStyle=()=>{}' }));
await page.goto(`${addr}${addr.includes('?') ? '&' : '?'}lang=${lang}`);
let n = 0;
const shot = async () => {
  const f = `/tmp/${out}${n++}.png`;
  writeFileSync(f, await page.screenshot());
  console.log(f);
};
for (const s of steps) {
  const [k, v] = s.split('=');
  if (k === 'wait') await page.waitForTimeout(Number(v));
  else if (k === 'tap') {
    const [x, y] = v.split(',').map(Number);
    await page.mouse.click(x, y);
    await page.waitForTimeout(2500);
  } else if (k === 'shot') await shot();
}
if (errors.length) console.log('ERR', errors.join('\n').slice(0, 2000));
await browser.close();
