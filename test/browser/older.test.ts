/*
 * Checks who gets into the game and what the others read: an old browser, a busy server, a browser
 * that lacks something, and an error at the start. The tests share one browser and one web server,
 * whose troubles are mended and whose pages are closed after each test. Whatever changes the page
 * or the server has to be set before goto, since the scripts of the game run from then on.
 */
import type { Browser, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { openBrowser, openPage } from '../../tools/browser/camera';
import { findBrowser } from '../../tools/browser/installed';
import { playedClient } from '../../tools/browser/keptBuilds';
import { placeOf } from '../../tools/browser/placeOf';
import { asOldest } from './older';
import { openWeb } from './web';

const LONGEST = 100_000;

let browser: Browser;
let web: Awaited<ReturnType<typeof openWeb>>;
beforeAll(async () => {
  [browser, web] = await Promise.all([openBrowser(findBrowser()!), playedClient().then(openWeb)]);
});
afterAll(() => Promise.all([browser.close(), web.close()]));
afterEach(async () => {
  // Also lets go of requests that are still held, before their pages close.
  web.mend();
  for (const context of browser.contexts()) await context.close();
});

async function open(width = 390, height = 844) {
  const { page, errors } = await openPage(browser, { width, height });
  page.setDefaultTimeout(LONGEST);
  await page.addInitScript({ content: `globalThis.placeOf = ${placeOf}` });
  return { page, errors };
}

/** What comes in from the side stands still by then. */
const MOVING = 500;

/**
 * Asks for the place twice: first to know that the control is there, then for where it has come to
 * rest. A click at the first place could miss it.
 */
async function press(page: Page, control: string) {
  await page.waitForFunction(`placeOf('${control}')`);
  await page.waitForTimeout(MOVING);
  const { x, y } = await page.evaluate<{ x: number; y: number }>(`placeOf('${control}')`);
  await page.mouse.click(x, y);
}

test('the oldest browser that players have comes by a link into the city, and to the end of a fight', async () => {
  const { page, errors } = await open(393, 659);
  await asOldest(page);
  await page.goto(web.login('login.consent=0'));
  await press(page, 'btnEnter');
  await page.waitForFunction('globalThis.Global?.isFirst');
  await web.turn('fight.start');
  await press(page, 'btnExit');
  await press(page, 'btnOK');
  await page.waitForFunction(`placeOf('btnBag')`);
  expect(errors).toEqual([]);
});

test('a busy server that refuses each file once keeps nobody out', async () => {
  // The set goes on growing while the page loads, and is read at the end. Paths without a file
  // ending are not refused, so the page itself comes at once.
  const refused = web.refuseAll();
  const { page } = await open();
  await page.goto(web.login('login.direct=true'));
  await page.waitForFunction(`placeOf('btnBag')`);
  // Makes sure that the start was really disturbed: exactly two such paths must have met a 503
  // before the game came through.
  expect([...refused].filter((path) => /^client\/(files|index-)/.test(path))).toHaveLength(2);
});

test('browsers that are older still read what the game needs, whatever they lack', async () => {
  for (const lacking of ['createImageBitmap', 'structuredClone']) {
    const { page } = await open();
    // Runs before the page's own scripts, so they find the function missing from the beginning.
    await page.addInitScript(`delete globalThis.${lacking}`);
    await page.goto(web.login());
    await page.waitForSelector('text=The game needs a newer browser');
    expect(await page.locator('canvas').count()).toBe(0);
  }
});

test('whoever is kept out by an error reads so', async () => {
  // Stays with the server until runFirst is called again, because mend() leaves it alone.
  web.runFirst(`function beforeGame() {
    PlatformManager.init = () => { throw new Error('Something is missing'); };
  }`);
  const { page } = await open();
  await page.goto(web.login());
  await page.waitForSelector('text=The game does not start');
  web.runFirst('');
});
