/*
 * Plays the built game in a real browser and checks what belongs to the device: a lost drawing
 * context, a clock set back, missing WebGL, a keyboard, insets, mouse buttons and zoom. One
 * browser and one web server are started before the tests and shared by them, while open() gives a
 * test its own page. Code given as a string runs inside that page and reads the game's state from
 * Global.
 */
import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { HOUR } from '../../src/base/durations';
import { openBrowser, openPage } from '../../tools/browser/camera';
import { findBrowser } from '../../tools/browser/installed';
import { playedClient } from '../../tools/browser/keptBuilds';
import { placeOf } from '../../tools/browser/placeOf';
import { blackIn } from './pixels';
import { openWeb } from './web';

const PHONE = { width: 360, height: 780 };
/**
 * In milliseconds, and below the 120,000 of a whole test, so that a wait that fails ends with its
 * own error.
 */
const LONGEST = 100_000;

let browser: Browser;
let web: Awaited<ReturnType<typeof openWeb>>;
beforeAll(async () => {
  [browser, web] = await Promise.all([openBrowser(findBrowser()!), playedClient().then(openWeb)]);
});
afterAll(() => Promise.all([browser.close(), web.close()]));

async function open() {
  const { page, ...more } = await openPage(browser, PHONE);
  page.setDefaultTimeout(LONGEST);
  return { page, ...more };
}

test('the city is whole again after its drawing was lost, and the line after the clock was set back', async () => {
  const { page, errors, settled } = await open();
  await page.goto(web.login('login.direct=true'));
  await page.waitForFunction('globalThis.Global?.isFirst');
  await settled();
  // Drawing takes time, so this looks again for up to 20 seconds. A pixel counts as black when
  // red, green and blue are each below 16; of 10,000 pixels at most 199 may be so.
  const isWhole = () =>
    expect.poll(async () => blackIn(await page.screenshot()), { timeout: 20_000 }).toBeLessThan(0.02);
  await isWhole();
  await page.evaluate(async () => {
    // Asking a canvas again for the same kind of context returns the one it has, so this is the
    // game's own.
    const gl = document.querySelector('canvas')!.getContext('webgl2')!;
    const device = gl.getExtension('WEBGL_lose_context')!;
    const told = (event: string) => new Promise((done) => gl.canvas.addEventListener(event, done, { once: true }));
    // Listened for before the loss, so that it can not be missed. It comes only if some listener
    // of the loss prevents the default, which told() does not do.
    const restored = told('webglcontextrestored');
    device.loseContext();
    await told('webglcontextlost');
    // Not before everybody has heard of it.
    setTimeout(() => device.restoreContext());
    await restored;
  });
  await isWhole();

  // HOUR is in seconds and Date.now in milliseconds, so this is one hour back. The braces keep the
  // old function out of the page's globals.
  await page.evaluate(`{ const { now } = Date; Date.now = () => now() - ${1000 * HOUR}; }`);
  const then = await page.evaluate<number>('Global.now');
  await web.turn('connection.cut');
  // Without this wait the next one could be content with the state from before the cut.
  await page.waitForFunction('!Global.isFirst');
  await page.waitForFunction('Global.isFirst');
  expect(await page.evaluate('Global.now')).toBeGreaterThan(then);
  expect(errors).toEqual([]);
});

test('a device that can not draw the game says why', async () => {
  const { page } = await open();
  await page.addInitScript('HTMLCanvasElement.prototype.getContext = () => null');
  await page.goto(web.login());
  await page.waitForSelector('text=The game needs WebGL');
});

test('a keyboard leaves the game its size and the field in sight, and an island its place', async () => {
  const { page } = await open();
  await page.addInitScript({ content: `globalThis.placeOf = ${placeOf}` });
  await page.goto(web.address);
  const seen = () =>
    page.evaluate<number[]>(`(({ height, freeHeight }) => [height, freeHeight])(Global.uiLayer.parent)`);
  await page.waitForFunction(`placeOf('txtAccount')`);
  const before = await seen();
  const { x, y } = await page.evaluate<{ x: number; y: number }>(`placeOf('txtAccount')`);
  await page.mouse.click(x, y);
  await page.waitForSelector('input');
  // The page now ends 50 px above the point that was clicked: with y at 500 it is 450 high. A
  // field that stayed there would be out of sight.
  const height = Math.round(y) - 50;
  await page.setViewportSize({ ...PHONE, height });
  const end = () => page.locator('input').evaluate((field) => field.getBoundingClientRect().bottom);
  await expect.poll(end).toBeLessThan(height);
  expect(await seen()).toEqual(before);
  await page.setViewportSize(PHONE);
  await page.mouse.click(5, 5);

  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59, bottom: 34 } });
  // One pixel more makes it a real change of size. The free height becomes 781 - 59 - 34 = 688.
  await page.setViewportSize({ ...PHONE, height: PHONE.height + 1 });
  await expect.poll(async () => (await seen())[1]).toBe(PHONE.height + 1 - 59 - 34);
});

test('only the first button of a mouse touches, and a page that was zoomed is as sharp as before', async () => {
  const { page } = await open();
  await page.goto(web.address);
  await page.waitForSelector('canvas');
  const touches = () => page.evaluate('Global.uiLayer.parent.pointer.isDown');
  await page.mouse.move(100, 100);
  for (const [button, isTouch] of [
    ['right', false],
    ['left', true],
  ] as const) {
    await page.mouse.down({ button });
    // The button stands in the comparison so that a failure tells which one it was.
    expect([button, await touches()]).toEqual([button, isTouch]);
    await page.mouse.up({ button });
  }
  const devtools = await page.context().newCDPSession(page);
  // Half the size at twice the density: 180 by 390 with factor 2, so the canvas needs 180 * 2 =
  // 360 pixels across.
  const zoomed = { width: PHONE.width / 2, height: PHONE.height / 2, deviceScaleFactor: 2, mobile: false };
  await devtools.send('Emulation.setDeviceMetricsOverride', zoomed);
  await expect
    .poll(() => page.locator('canvas').evaluate((canvas: HTMLCanvasElement) => canvas.width))
    .toBe(PHONE.width);
});
