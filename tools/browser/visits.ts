// What players wait for, with a phone on a slow line: the first time, and whenever they come again.
import { join } from 'node:path/posix';
import type { Browser, BrowserContext, Page } from 'playwright-core';
import { writeDist } from '../client/dist';
import { resourceAt } from '../client/resources';
import { inProject, root } from '../project';
import { type OpenServer, openServer } from '../server/server';
import { openBrowser } from './camera';
import { findBrowser } from './installed';
import type { Figure } from './pageFrames';
import { playOnPhone } from './phone';
import { placeOf } from './placeOf';

const PHONE = { width: 390, height: 844 };
const KBPS = 1600;
const LINE = { offline: false, latency: 150, downloadThroughput: (KBPS * 1000) / 8, uploadThroughput: 750_000 / 8 };
/**
 * The city's evening takes the most files: one sky turns into the next, and the lamps are lit. This is where it is past seven
 * now. Signs in such names count the other way.
 */
const evening = () => {
  const west = (new Date().getUTCHours() + 24 - 19) % 24;
  return west <= 12 ? `Etc/GMT+${west}` : `Etc/GMT-${24 - west}`;
};
/** How many times slower than this machine. */
const SLOWNESS = 4;
const LONGEST_WAIT = 120_000;

interface Screen {
  name: string;
  /** It can be touched when the screen is there. */
  control: string;
  size: number;
  time: number;
  timeAgain?: number;
}
const screens: readonly Screen[] = [
  { name: 'until the login can be pressed', control: 'btnEnter', size: 700, time: 6, timeAgain: 2 },
  { name: 'from there into the city', control: 'btnBag', size: 900, time: 9, timeAgain: 2 },
  { name: 'from there into the first fight', control: 'btnSpeed', size: 400, time: 5 },
];
/** Of a later visit, until the player stands in the city. */
const MOST_REQUESTS = 9;

const languages = { cn: 'Chinese', en: 'English' };

/** Kilobytes and seconds until each screen is there. */
export async function visitFigures(): Promise<Figure[]> {
  const path = findBrowser();
  if (!path) return [];
  const folder = join(root, '.cache/visits');
  const { missing } = await writeDist(folder);
  if (missing.length) throw new Error(`${inProject(folder)} lacks ${missing.join(', ')}`);
  const [browser, server] = await Promise.all([openBrowser(path), openServer({ port: 0, folder })]);
  try {
    const figures: Figure[] = [];
    for (const language of ['cn', 'en'] as const) figures.push(...(await visits(browser, server, language)));
    return [...figures, ...(await appVisit(browser, server)), await tune()];
  } finally {
    await Promise.all([browser.close(), server.close()]);
  }
}

async function visits(browser: Browser, server: OpenServer, language: keyof typeof languages): Promise<Figure[]> {
  const context = await browser.newContext({ viewport: PHONE, timezoneId: evening() });
  await context.addInitScript({ content: `globalThis.placeOf = ${placeOf}` });
  const figures: Figure[] = [];
  const tell = (name: string, value: number, limit: number, unit: string) =>
    figures.push({ name: `${languages[language]}, ${name}`, value, limit, unit });

  const first = await visit(context, server, language, `${language}-first`, screens.length);
  for (const [i, { name, size, time }] of screens.entries()) {
    tell(name, first[i].bytes / 1000, size, 'kB');
    tell(name, first[i].time / 1000, time, 's');
  }
  const again = await visit(context, server, language, `${language}-again`, screens.length - 1);
  for (const [i, { time }] of again.entries()) {
    tell(`${screens[i].name} the next day`, time / 1000, screens[i].timeAgain ?? 0, 's');
  }
  const requests = again.reduce((sum, one) => sum + one.requests, 0);
  tell('requests the next day', requests, MOST_REQUESTS, 'requests');
  await context.close();
  return figures;
}

/** The first visit of somebody who plays in an app without a page. */
async function appVisit(browser: Browser, { address, turn }: OpenServer): Promise<Figure[]> {
  // As in the page, there is nothing to read before the login, and nobody interrupts.
  await turn('login.consent', '2');
  await turn('hosts.code', '-1');
  const page = await browser.newPage({ viewport: PHONE, timezoneId: evening() });
  const game = await playOnPhone(page, address, 'WeChat', `account=app&kbps=${KBPS}`);
  const figures: Figure[] = [];
  let before = 0;
  for (const [i, { name, control, size }] of screens.entries()) {
    if (i === 1) await game.tap(screens[0].control);
    if (i === 2) await turn('fight.start');
    await game.see(control);
    const received = await game.received();
    figures.push({ name: `In an app, ${name}`, value: (received - before) / 1000, limit: size, unit: 'kB' });
    before = received;
  }
  await page.close();
  return figures;
}

interface Step {
  bytes: number;
  /** Those that the browser could not answer by itself. */
  requests: number;
  time: number;
}

async function visit(context: BrowserContext, server: OpenServer, lang: string, account: string, count: number) {
  const page = await context.newPage();
  page.setDefaultTimeout(LONGEST_WAIT);
  const devtools = await context.newCDPSession(page);
  let now: Step = { bytes: 0, requests: 0, time: 0 };
  const cached = new Set<string>();
  devtools.on('Network.dataReceived', ({ encodedDataLength }) => {
    now.bytes += encodedDataLength;
  });
  devtools.on('Network.requestServedFromCache', ({ requestId }) => cached.add(requestId));
  devtools.on('Network.responseReceived', ({ requestId, response }) => {
    if (!response.fromDiskCache && !cached.has(requestId)) now.requests++;
  });
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', LINE);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });
  const done: Step[] = [];
  for (const [i, go] of steps(page, server, account, lang).slice(0, count).entries()) {
    now = { bytes: 0, requests: 0, time: 0 };
    const begun = performance.now();
    await go();
    await page.waitForFunction(`placeOf('${screens[i].control}')`);
    done.push({ ...now, time: performance.now() - begun });
  }
  await page.close();
  return done;
}

async function tune(): Promise<Figure> {
  const file = await resourceAt('res/sound/bgm/main.mp3');
  return { name: 'A tune', value: (await file!.bytes()).length / 1000, limit: 250, unit: 'kB' };
}

/** What leads to each of the screens. */
function steps(page: Page, { address, turn }: OpenServer, account: string, lang: string) {
  const host = address.slice(0, -1);
  // Nothing to read and to agree to before the login.
  const query = new URLSearchParams({ host, platform: 'tornveil', account, 'login.consent': '2', lang });
  return [
    () => page.goto(`${address}?${query}`, { waitUntil: 'commit' }),
    async () => {
      const { x, y } = await page.evaluate<{ x: number; y: number }>(`placeOf('btnEnter')`);
      await page.mouse.click(x, y);
    },
    () => turn('fight.start'),
  ];
}
