import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openBrowser } from '../../tools/browser/camera';
import { findBrowser } from '../../tools/browser/installed';
import { playOnPhone } from '../../tools/browser/phone';
import { type OpenServer, openServer } from '../../tools/server/server';
import { coloursIn } from './pixels';

const PHONE = { width: 360, height: 780 };
const LONG = 400_000;

let browser: Browser;
let server: OpenServer;
beforeAll(async () => {
  browser = await openBrowser(findBrowser()!);
  server = await openServer({ port: 0, built: [], newcomers: true });
  // Nothing to agree to before the login, and nobody who interrupts.
  await server.turn('login.consent', '0');
  await server.turn('hosts.code', '-1');
});
afterAll(() => Promise.all([browser.close(), server.close()]));

/** None of it is there, so nothing in the game has asked for it. */
const missing = ['document', 'window', 'location', 'fetch', 'WebSocket', 'Image', 'fonts', 'eval', 'importScripts'];
const whatIsThere = `[${missing.map((name) => `'${name}' in globalThis`)}].includes(true)`;
const makesCode = `(() => { try { return !!new Function('return 1'); } catch { return false; } })()`;

test('a newcomer in WeChat plays on after his first fight, a call and a lost line', { timeout: LONG }, async () => {
  const page = await browser.newPage({ viewport: PHONE });
  const game = await playOnPhone(page, server.address, 'WeChat', 'account=newcomer');
  await game.tap('btnEnter');
  await game.tap('txtInput');
  await page.waitForSelector('textarea', { state: 'visible' });
  await page.keyboard.press('Control+A');
  await page.keyboard.type('Weiwei');
  await page.keyboard.press('Enter');
  await game.tap('btnConfirm');
  await game.follow('btnFight');
  await game.read('Weiwei');
  await game.follow('btnOK');
  await expect.poll(game.music, { timeout: LONG }).toEqual(['bgm/main']);

  const lines = async () => (await game.calls()).filter((name) => name === 'wx.connectSocket').length;
  await game.report('The game goes to the background');
  await expect.poll(game.music).toEqual([]);
  await server.turn('connection.cut');
  await game.report('The game comes back');
  await expect.poll(lines, { timeout: LONG }).toBe(2);
  await game.follow('btnHero');
  await expect.poll(game.music).toEqual(['bgm/main']);

  expect(await coloursIn(await page.screenshot())).toBeGreaterThan(100);
  expect([await game.ask(whatIsThere), await game.ask(makesCode)]).toEqual([false, false]);
  expect(await game.errors()).toEqual([]);
  await page.close();
});

test('quick games, whose object has another name, are played as well', { timeout: LONG }, async () => {
  await server.turn('newcomers.rich', 'true');
  const page = await browser.newPage({ viewport: PHONE });
  const game = await playOnPhone(page, server.address, 'Xiaomi, quick games', 'lang=en');
  await game.tap('btnEnter');
  await game.tap('btnBag');
  await game.read('Gear');
  await expect.poll(game.music).toEqual(['bgm/main']);
  expect(await game.errors()).toEqual([]);
  await page.close();
});
