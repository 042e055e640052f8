import { expect, test } from 'vitest';
import { connection as practice } from '../../practice/frame/server';
import { prepareGame } from '../../test/game';
import { until } from '../../test/time';
import { Global } from '../base/Global';
import { lateCode } from '../base/lateCode';
import { clock } from '../engine/clock';
import { onCodeWanted } from '../engine/loader';
import { set } from '../engine/set';
import { ReceiveOrder, receive } from '../net/receive';
import { entry } from '../uikit/entry';
import { cityEntered } from './cityEntry';
import { first } from './entry';

/**
 * A player in the city whose game lacks some features. They come when `line.bring` is done. It may have begun by now: then
 * `come` and `fail` end it. The others have come with the game, such as those of `known`.
 */
async function begin(features: () => void, known = () => {}) {
  const game = prepareGame();
  known();
  const line = {
    come: () => {},
    fail: (_: Error) => {},
    bring: () => new Promise<void>((come, fail) => void set(line, { come, fail })),
  };
  lateCode.isAwaited = true;
  onCodeWanted(async () => {
    await line.bring();
    features();
    lateCode.hasCome();
  });
  set(Global, { SHOW_DEBUG_LOGIN: false, GLOBAL_IP: 'ws://practice/', GLOBAL_ACCOUNT: 'test' });
  first();
  await until('the city', () => Global.isFirst);
  return { game, line };
}

async function loseConnection() {
  practice.cut();
  await until('the loss', () => !Global.isFirst);
  await until('the city', () => Global.isFirst);
}

test('features that come late hear all that they have missed, once, in order, and as of then', async () => {
  const told: [what: string, at: number][] = [];
  const hear = (what: string) => () => void told.push([what, clock.now]);
  const early: string[] = [];
  const { game, line } = await begin(
    () => {
      receive({ GC_ENTER_CITY: hear('panel'), GC_ZZ_HUMAN_INFO: hear('login') });
      receive({ GC_ENTER_CITY: hear('store') }, ReceiveOrder.STORES);
      cityEntered.add(hear('moment'));
    },
    () => receive({ GC_ENTER_CITY: () => early.push('city') }),
  );
  const now = clock.now;
  await loseConnection();
  await game.step(200);
  line.bring = async () => {};
  line.come();
  await until('the features', () => told.length, 20_000);
  await game.step();
  expect(told.map(([what]) => what)).toEqual(['login', 'store', 'panel', 'moment']);
  const times = told.map(([, at]) => at);
  expect(times).toEqual(times.toSorted());
  expect(times[0]).toBeGreaterThan(now);
  expect(times[3]).toBeLessThan(clock.now - 100);
  expect(early).toHaveLength(2);
});

test('whoever wants something of them too early waits, and may try again after a failure', async () => {
  const openShop = entry<[type: number]>();
  const opened: number[] = [];
  const { game, line } = await begin(() => openShop.fill((type) => opened.push(type)));
  const offline = new Error('offline');
  line.bring = () => Promise.reject(offline);
  line.fail(offline);
  expect(openShop(1)).toBe(true);
  await until('the word', () => game.text().includes('加载失败，请重试'), 20_000);

  let come = () => {};
  line.bring = () =>
    new Promise((done) => {
      come = done;
    });
  openShop(2);
  await loseConnection();
  openShop(3);
  await game.step(100);
  expect(game.text()).not.toContain('功能尚未开放');
  come();
  await game.step(100);
  expect(opened).toEqual([3]);
});
