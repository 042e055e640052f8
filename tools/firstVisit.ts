// What a new player waits for, with a phone on a slow line and nothing in its store.
import type { Browser, Page } from 'playwright-core';
import { findBrowser, openBrowser } from './camera';
import { buildClient } from './client';
import type { Figure } from './pageFrames';
import { resourceAt } from './resources';
import { openServer } from './server';

const PHONE = { width: 390, height: 844 };
const LINE = { offline: false, latency: 150, downloadThroughput: 1_600_000 / 8, uploadThroughput: 750_000 / 8 };
/** How many times slower than this machine. */
const SLOWNESS = 4;
const LONGEST_WAIT = 120_000;

/** The screens of a first visit, each with the control that can be touched when it is there. */
const screens = [
  { name: 'Until the login can be pressed', control: 'btnEnter', size: 1000, time: 6 },
  { name: 'From there into the city', control: 'btnBag', size: 1500, time: 9 },
  { name: 'From there into the first fight', control: 'btnSpeed', size: 600, time: 5 },
] as const;

/** Runs in the page before everything else: tells where something can be touched, once nothing covers it any more. */
const looking = `
  globalThis.placeOf = (name) => {
    const stage = globalThis.Global?.uiLayer?.parent;
    if (!stage || stage.children.some((child) => child.name === 'LoadingPanel')) return undefined;
    const find = (node) => node.visible && (node.name === name ? node : node.children.map(find).find(Boolean));
    const found = find(stage);
    const place = found && found.toStage(found.width / 2, found.height / 2);
    return place && stage.toPage(place.x, place.y);
  };
`;

/** Kilobytes and seconds until each screen is there. */
export async function visitFigures(): Promise<Figure[]> {
  const path = findBrowser();
  if (!path) return [];
  const [browser, { address, close }] = await Promise.all([
    openBrowser(path),
    buildClient().then((built) => openServer({ port: 0, built })),
  ]);
  try {
    // What nobody has drawn yet is drawn for the first one.
    await visit(browser, address, false);
    return [...(await visit(browser, address, true)), await tune()];
  } finally {
    await Promise.all([browser.close(), close()]);
  }
}

async function visit(browser: Browser, address: string, isSlow: boolean): Promise<Figure[]> {
  const page = await browser.newPage({ viewport: PHONE });
  page.setDefaultTimeout(LONGEST_WAIT);
  await page.addInitScript({ content: looking });
  const devtools = await page.context().newCDPSession(page);
  let bytes = 0;
  devtools.on('Network.dataReceived', ({ encodedDataLength }) => {
    bytes += encodedDataLength;
  });
  await devtools.send('Network.enable');
  if (isSlow) {
    await devtools.send('Network.emulateNetworkConditions', LINE);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });
  }
  const figures: Figure[] = [];
  const go = steps(page, address, isSlow ? 'slow' : 'fast');
  for (const [i, { name, control, size, time }] of screens.entries()) {
    const [before, begun] = [bytes, performance.now()];
    await go[i]();
    await page.waitForFunction(`placeOf('${control}')`);
    figures.push(
      { name, value: (bytes - before) / 1000, limit: size, unit: 'kB' },
      { name, value: (performance.now() - begun) / 1000, limit: time, unit: 's' },
    );
  }
  await page.close();
  return figures;
}

async function tune(): Promise<Figure> {
  const file = await resourceAt('res/sound/bgm/main.mp3');
  return { name: 'A tune', value: (await file!.bytes()).length / 1000, limit: 250, unit: 'kB' };
}

/** What leads to each of the screens. */
function steps(page: Page, address: string, account: string) {
  const host = address.slice(0, -1);
  // Nothing to read and to agree to before the login.
  const query = new URLSearchParams({ host, platform: 'tornveil', account, 'login.consent': '2' });
  return [
    () => page.goto(`${address}?${query}`, { waitUntil: 'commit' }),
    async () => {
      const { x, y } = await page.evaluate<{ x: number; y: number }>(`placeOf('btnEnter')`);
      await page.mouse.click(x, y);
    },
    () =>
      fetch(`${address}practice`, { method: 'POST', body: new URLSearchParams({ name: 'fight.start', value: '' }) }),
  ];
}
