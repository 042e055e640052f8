import type { Browser } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import { Panel } from '../../src/data/Panel';
import { openBrowser, openPage } from '../../tools/browser/camera';
import { findBrowser } from '../../tools/browser/installed';
import { playedClient } from '../../tools/browser/keptBuilds';
import { openStudio } from '../../tools/browser/studio';
import { coloursIn } from './pixels';
import { soundsIn } from './sounds';
import { openWeb } from './web';

const PHONE = { width: 360, height: 780 };
/** The server draws the city when it is first asked for. */
const LONGEST = 100_000;

let browser: Browser;
let web: Awaited<ReturnType<typeof openWeb>>;
beforeAll(async () => {
  [browser, web] = await Promise.all([openBrowser(findBrowser()!), playedClient().then(openWeb)]);
});
afterAll(() => Promise.all([browser.close(), web.close()]));
afterEach(async () => {
  web.mend();
  for (const context of browser.contexts()) await context.close();
});

async function open(address = web.address) {
  const { page, ...more } = await openPage(browser, PHONE);
  page.setDefaultTimeout(LONGEST);
  await page.goto(address);
  return { page, ...more };
}

test('the client that players get shows the way in, by both roads', async () => {
  for (const address of [web.address, web.login('lang=en')]) {
    const { page, errors, settled } = await open(address);
    await page.waitForSelector('canvas');
    await settled();
    await expect.poll(async () => coloursIn(await page.screenshot()), { timeout: 20_000 }).toBeGreaterThan(100);
    expect(errors).toEqual([]);
  }
});

test('browsers accept the typefaces, in parts and as a whole', async () => {
  const { page } = await open();
  for (const name of ['text.first', 'text.more', 'title.first', 'title.more', 'title']) {
    const load = `new FontFace('new', 'url(${web.address}${name}.ttf)').load().then(({ status }) => status)`;
    expect(await page.evaluate(load)).toBe('loaded');
  }
});

test('a page whose game does not come says so, and tries again until it does', async () => {
  web.lose(/^client\/.*\.js/);
  const { page } = await open();
  await page.waitForSelector('text=The game could not be loaded');
  web.mend();
  await page.waitForSelector('canvas');
  expect(await page.locator('#missing').count()).toBe(0);
});

/** Asks who plays, and fails when nobody says it. */
const ownScript = `
  async function beforeGame() {
    await new Promise((resolve) => setTimeout(resolve, 300));
    if (!sessionStorage.getItem('player')) throw new Error('Nobody says who plays');
    Object.assign(Global, {
      GLOBAL_PLATEFORM: true,
      GLOBAL_ACCOUNT: sessionStorage.getItem('player'),
      GLOBAL_ALL_SERVER_LIST: 'game/getServerList.php',
      GLOBAL_LAST_SERVER_LIST: 'game/getServerList.php',
    });
  }`;

test('no game starts without its publisher’s script, nor before that has found out who plays', async () => {
  web.lose(/publisher/);
  const { page } = await open();
  await page.waitForSelector('text=The game could not be loaded');
  web.runFirst(ownScript);
  web.mend();
  await page.waitForSelector('text=The login has failed');
  expect(await page.locator('canvas').count()).toBe(0);
  await page.evaluate(() => sessionStorage.setItem('player', 'test'));
  await page.click('#missing button');
  await page.waitForFunction('globalThis.Global?.serverData');
  expect(await page.locator('#missing').count()).toBe(0);
  web.runFirst('');
});

test('players who lose the server are back as soon as it is, without a reload', async () => {
  const first = await openWeb(await playedClient());
  const { page } = await open(first.login('login.direct=true'));
  await page.waitForFunction('globalThis.Global?.isFirst');
  await page.evaluate('samePage = true');
  await first.close();
  await page.waitForFunction('!Global.isFirst');
  const again = await openWeb(await playedClient(), Number(new URL(first.address).port));
  await page.waitForFunction('Global.isFirst && samePage');
  await page.close();
  await again.close();
});

test('the city’s music takes the place of the login’s, and rests while nobody looks', async () => {
  const { page } = await openPage(browser, PHONE);
  const sounds = await soundsIn(page);
  const music = (names: string[]) => expect.poll(sounds, { timeout: 20_000 }).toEqual(names);
  await page.goto(web.login('login.consent=0'));
  await music(['bgm/login']);
  // The way into the game is the large button below the middle.
  await page.mouse.click(PHONE.width / 2, PHONE.height * 0.8);
  await page.waitForFunction('Global.isFirst', undefined, { timeout: LONGEST });
  await music(['bgm/main']);
  for (const hidden of [true, false]) {
    await page.evaluate((value) => {
      Object.defineProperty(document, 'hidden', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
    await music(hidden ? [] : ['bgm/main']);
  }
});

test('a panel can be photographed in the game, and nothing of it is left in the next picture', async () => {
  const studio = await openStudio({ lang: 'en', size: PHONE });
  const game = await studio.begin();
  const city = await game.picture();
  await game.show('GalleryKit');
  expect(await coloursIn(await game.picture())).toBeGreaterThan(100);
  await game.begin();
  expect((await game.picture()).equals(city)).toBe(true);
  await studio.close();
});

test('the city is there before most of the game, and whoever wants that at once only waits', async () => {
  web.hold(/rest-/);
  const { page, errors } = await open(web.login('login.direct=true'));
  await page.waitForFunction('globalThis.Global?.isFirst');
  const isOpen = (id: number) => `PanelManager.getPanel(${id})?.inStage()`;
  for (const id of [Panel.HEROES, Panel.RECRUITING, Panel.BAG, Panel.CAMPAIGN]) {
    await page.evaluate(`PanelManager.open(${id})`);
    await page.waitForFunction(isOpen(id));
  }
  expect(await page.evaluate(`[PanelManager.open(${Panel.SHOP}), ${isOpen(Panel.GROCERY)}]`)).toEqual([
    true,
    undefined,
  ]);
  web.mend();
  await page.waitForFunction(isOpen(Panel.GROCERY));
  expect(errors).toEqual([]);
});
