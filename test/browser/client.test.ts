import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Panel } from '../../src/data/Panel';
import { findBrowser, openBrowser, openPage } from '../../tools/camera';
import { buildClient, type ClientFiles } from '../../tools/client';
import { unlisted } from '../../tools/listedFiles';
import { OWN_SCRIPT } from '../../tools/publisher';
import { openServer } from '../../tools/server';
import { openStudio } from '../../tools/studio';
import { coloursIn } from './pixels';
import { soundsIn } from './sounds';

const PHONE = { width: 360, height: 780 };

let browser: Browser;
/** What players get. */
let built: ClientFiles;
beforeAll(async () => {
  [browser, built] = await Promise.all([openBrowser(findBrowser()!), buildClient()]);
});
afterAll(() => browser.close());

test('the client that players get shows the way in, by both roads', async () => {
  const server = await openServer({ port: 0, built });
  for (const query of ['', `?host=${server.address.slice(0, -1)}&platform=tornveil&account=test&lang=en`]) {
    const { page, errors, settled } = await openPage(browser, PHONE);
    await page.goto(server.address + query);
    await page.waitForSelector('canvas');
    await settled();
    await expect.poll(async () => coloursIn(await page.screenshot()), { timeout: 20_000 }).toBeGreaterThan(100);
    expect(errors).toEqual([]);
    await page.close();
  }
  await server.close();
});

test('browsers accept the typefaces, in parts and as a whole', async () => {
  const { address, close } = await openServer({ port: 0, built });
  const { page } = await openPage(browser, PHONE);
  await page.goto(address);
  for (const name of ['text.first', 'text.more', 'title.first', 'title.more', 'title']) {
    const url = `${address}${name}.ttf`;
    expect(
      await page.evaluate((url) => new FontFace('new', `url(${url})`).load().then(({ status }) => status), url),
    ).toBe('loaded');
  }
  await page.close();
  await close();
});

test('a page whose game does not come says so, and tries again until it does', async () => {
  const { address, close } = await openServer({ port: 0, built });
  const { page } = await openPage(browser, PHONE);
  await page.route('**/client/*.js', (route) => route.abort());
  await page.goto(address);
  await page.waitForSelector('text=The game could not be loaded');
  await page.unroute('**/client/*.js');
  await page.waitForSelector('canvas');
  expect(await page.locator('#missing').count()).toBe(0);
  await page.close();
  await close();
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
  const withScript = await buildClient(undefined, { ...unlisted, has: (path) => path === OWN_SCRIPT });
  const { address, close } = await openServer({ port: 0, built: withScript });
  const { page } = await openPage(browser, PHONE);
  await page.route('**/publisher.js', (route) => route.abort());
  await page.goto(address);
  await page.waitForSelector('text=The game could not be loaded');
  await page.unroute('**/publisher.js');
  await page.route('**/publisher.js', (route) => route.fulfill({ contentType: 'text/javascript', body: ownScript }));
  await page.waitForSelector('text=The login has failed');
  expect(await page.locator('canvas').count()).toBe(0);
  await page.evaluate(() => sessionStorage.setItem('player', 'test'));
  await page.click('#missing button');
  await page.waitForFunction('globalThis.Global?.serverData');
  expect(await page.locator('#missing').count()).toBe(0);
  await page.close();
  await close();
});

test('players who lose the server are back as soon as it is, without a reload', async () => {
  const { address, close } = await openServer({ port: 0, built });
  const { page } = await openPage(browser, PHONE);
  // The server draws the city when it is first asked for.
  page.setDefaultTimeout(100_000);
  await page.goto(`${address}?host=${address.slice(0, -1)}&platform=tornveil&account=test&login.direct=true`);
  await page.waitForFunction('globalThis.Global?.isFirst');
  await page.evaluate('samePage = true');
  await close();
  await page.waitForFunction('!Global.isFirst');
  const again = await openServer({ port: Number(new URL(address).port), built });
  await page.waitForFunction('Global.isFirst && samePage');
  await page.close();
  await again.close();
});

test('the city’s music takes the place of the login’s, and rests while nobody looks', async () => {
  const { address, close } = await openServer({ port: 0, built });
  const { page } = await openPage(browser, PHONE);
  const sounds = await soundsIn(page);
  const music = (names: string[]) => expect.poll(sounds, { timeout: 20_000 }).toEqual(names);
  await page.goto(`${address}?host=${address.slice(0, -1)}&platform=tornveil&account=test&login.consent=0`);
  await music(['bgm/login']);
  // The way into the game is the large button below the middle.
  await page.mouse.click(PHONE.width / 2, PHONE.height * 0.8);
  await page.waitForFunction('Global.isFirst', undefined, { timeout: 100_000 });
  await music(['bgm/main']);
  for (const hidden of [true, false]) {
    await page.evaluate((value) => {
      Object.defineProperty(document, 'hidden', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
    await music(hidden ? [] : ['bgm/main']);
  }
  await page.close();
  await close();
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
  const { address, close } = await openServer({ port: 0, built });
  const { page, errors } = await openPage(browser, PHONE);
  page.setDefaultTimeout(100_000);
  const rest = built.find(({ fileName }) => /\/rest-/.test(fileName))!.fileName;
  let bring = () => {};
  const code = new Promise<void>((done) => {
    bring = done;
  });
  await page.route(`**/${rest}`, (route) => code.then(() => route.continue()));
  await page.goto(`${address}?host=${address.slice(0, -1)}&platform=tornveil&account=test&login.direct=true`);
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
  bring();
  await page.waitForFunction(isOpen(Panel.GROCERY));
  expect(errors).toEqual([]);
  await page.close();
  await close();
});
