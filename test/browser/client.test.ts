import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { findBrowser, openBrowser, openPage, takeShot } from '../../tools/camera';
import { buildClient } from '../../tools/client';
import { openServer } from '../../tools/server';
import { coloursIn } from './pixels';

const PHONE = { width: 360, height: 780 };

let browser: Browser;
beforeAll(async () => {
  browser = await openBrowser(findBrowser()!);
});
afterAll(() => browser.close());

test('the client that players get shows the way in, by both roads', async () => {
  await buildClient('.cache/client');
  const server = await openServer({ port: 0, built: '.cache/client' });
  for (const query of ['', `?host=${server.address.slice(0, -1)}&platform=tornveil&account=test&lang=en`]) {
    const { page, errors, settled } = await openPage(browser, PHONE);
    await page.goto(server.address + query);
    await page.waitForSelector('canvas');
    await settled();
    expect(await coloursIn(await page.screenshot())).toBeGreaterThan(100);
    expect(errors).toEqual([]);
    await page.close();
  }
  await server.close();
});

test('a panel can be photographed in the game', async () => {
  const { address, close } = await openServer({ port: 0 });
  const picture = await takeShot(browser, { address, name: 'GalleryKit', lang: 'en', ...PHONE });
  expect(await coloursIn(picture)).toBeGreaterThan(100);
  await close();
});
