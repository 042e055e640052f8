import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { Panel } from '../../src/data/Panel';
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

/** The page that knows whether the player has bound his phone: the device remembers it. */
const binding = `[...Global.ui2panel.values()].find((panel) => 'isBound' in panel)`;

test.concurrent.each([
  'QQ',
  'Douyin',
  'bilibili',
  'Kuaishou',
  'Alipay',
  'Taobao',
  'Meituan',
  ...['Xiaomi', 'OPPO', 'vivo', 'Honor', 'Huawei'].map((maker) => `${maker}, quick games`),
])('the package for %s leads into the city, keeps what it should, and takes money', { timeout: LONG }, async (app) => {
  const account = app.replace(/\W/g, '');
  const kept = `phone.phone 45-${account}`;
  const context = await browser.newContext({ viewport: { width: 240, height: 520 } });
  await context.addInitScript(`localStorage['${kept}'] ??= '1'`);
  const page = await context.newPage();
  const game = await playOnPhone(page, server.address, app, `lang=en&newcomers.rich=true&account=${account}`);
  await game.tap('btnEnter');
  await game.see('btnBag');

  await game.ask(`PanelManager.open(${Panel.RECHARGE})`);
  await game.tap('txtPrice');
  // Not with what he has already.
  await game.tap('btnCancel');
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay' }).click({ timeout: LONG });
  await game.read('Tap anywhere to close');

  await game.ask(`PanelManager.open(${Panel.PHONE_BINDING_291})`);
  await game.until('what was kept', `${binding}?.isBound`);
  await game.ask(`${binding}.isBound = false`);
  expect(await page.evaluate((place) => place in localStorage, kept)).toBe(false);
  expect((await game.calls()).includes('bl.launchSuccess')).toBe(app === 'bilibili');
  expect(await game.errors()).toEqual([]);
  await context.close();
});
