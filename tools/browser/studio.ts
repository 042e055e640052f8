// The real client in Chromium, with a practice server and a clock of its own, for scripts and for `npm run shot`:
//
//     const studio = await openStudio({ lang: 'en' });
//     const game = await studio.begin({ player: { gold: 500 } });
//     await game.give({ 203: 10 });
//     await game.show('ShopPanel');
//     await game.press('goods[0].btnBuy');
//     writeFileSync('shop.png', await game.picture());
//     writeFileSync('buying.jpg', await game.film(1500, 'goods[1].btnBuy'));
//     console.log(await game.faults(), await game.sounds(), await game.sent());
//     await studio.close();
import type { Page } from 'playwright-core';
import { isGuess } from '../../art';
import type { GameOptions } from '../../test/game';
import type { PageTools } from '../../test/page';
import type { Line } from '../../test/source.page';
import { openFiles } from '../server/files';
import { writeWire } from '../wire';
import { openBrowser, type Size } from './camera';
import { findBrowser, NO_BROWSER } from './installed';
import { shotClient } from './keptBuilds';
import { contactSheet, type Picture } from './sheet';

interface StudioOptions {
  /** 720 by 1280, unless it says otherwise. */
  size?: Size;
  lang?: string;
}

export interface Start extends GameOptions {
  /** How slowly files and answers come; `slowLine` is a phone's. */
  line?: Line;
}

export const slowLine: Line = { ms: 150, kbps: 1600 };

const USUAL: Size = { width: 720, height: 1280 };
const LONGEST_START = 60_000;
const LONGEST_CALL = 60_000;
const FRAME = 100;

/** The files of the client as they are now, and a browser. Games play side by side, each in a page of its own. */
export async function openStudio({ size = USUAL, lang = 'cn' }: StudioOptions = {}) {
  const path = findBrowser();
  if (!path) throw new Error(NO_BROWSER);
  await writeWire();
  const [browser, server] = await Promise.all([openBrowser(path), shotClient().then(openFiles)]);
  return {
    /** A page in which games can begin. */
    async open() {
      const context = await browser.newContext({ viewport: size, timezoneId: 'Asia/Shanghai' });
      const page = await context.newPage();
      const told = listenTo(page);
      await page.goto(server.address);
      await page.waitForFunction(() => 'studio' in globalThis, undefined, { polling: 20, timeout: LONGEST_START });
      return gameIn(page, told, lang);
    },
    /** A game that has just come into the city. */
    async begin(start?: Start) {
      const game = await this.open();
      await game.begin(start);
      return game;
    },
    async close() {
      await browser.close();
      server.close();
    },
  };
}
export type Game = ReturnType<typeof gameIn>;

/** Errors of the page and files that did not come, since somebody last asked. */
function listenTo(page: Page) {
  const told = new Set<string>();
  page.on('pageerror', (error) => told.add(error.stack ?? error.message));
  page.on('console', (message) => {
    if (message.type() === 'error' && !message.text().startsWith('Failed to load')) told.add(message.text());
  });
  page.on('response', (response) => {
    if (response.status() >= 400) told.add(`${new URL(response.url()).pathname.slice(1)} is not there`);
  });
  return () => {
    const all = [...told];
    told.clear();
    return all;
  };
}

type Remote<T> = {
  [K in keyof T]: T[K] extends (...how: infer H) => infer R ? (...how: H) => Promise<Awaited<R>> : never;
};

const remote =
  (page: Page, name: string) =>
  (...how: unknown[]) => {
    const work = page.evaluate(
      ([what, all]) => (globalThis.studio[what as keyof PageTools] as (...all: unknown[]) => unknown)(...all),
      [name, how] as const,
    );
    let timer: NodeJS.Timeout;
    const tooLong = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error(`${name}(${how.join()}) does not come to an end`)), LONGEST_CALL);
    });
    return Promise.race([work, tooLong]).finally(() => clearTimeout(timer));
  };

/** What the page can do, from here, and what is done with its pictures. */
function gameIn(page: Page, told: () => string[], lang: string) {
  const inPage = new Proxy({} as Remote<PageTools>, { get: (_, name) => remote(page, String(name)) });
  const own = {
    page,
    /** Another game in place of this one, of which nothing is left. */
    async begin({ line, url = '', ...start }: Start = {}) {
      const address = `?${new URLSearchParams([['lang', lang], ...new URLSearchParams(url)])}`;
      await inPage.begin({ ...start, url: address }, line);
    },
    async picture(type: 'png' | 'jpeg' = 'png') {
      await inPage.draw();
      return page.screenshot({ type });
    },
    /** What happens within so many milliseconds, a picture for every tenth of a second, after a tap if there is one. */
    async film(ms: number, path?: string) {
      const frames: Picture[] = [];
      if (path) await inPage.tap(path);
      await inPage.step();
      for (let at = 0; at <= ms; at += FRAME) {
        frames.push({ name: `${at} ms`, bytes: await own.picture('jpeg') });
        await inPage.step(FRAME);
      }
      return contactSheet(frames);
    },
    close: () => page.context().close(),
    /** What a player would frown at now, and what has gone wrong on the way. */
    async faults() {
      const undrawn = (await inPage.pictures()).filter((skin) => isGuess(skin) && isGuess(`cn/${skin}`));
      return [...(await inPage.faults()), ...undrawn.map((skin) => `Nobody has drawn ${skin}`), ...told()];
    },
  };
  return new Proxy(own as typeof own & Omit<Remote<PageTools>, keyof typeof own>, {
    // Nobody waits for the game itself.
    get: (_, name) =>
      name in own ? own[name as keyof typeof own] : name === 'then' ? undefined : remote(page, String(name)),
  });
}
