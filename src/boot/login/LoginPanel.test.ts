import { expect, test, vi } from 'vitest';
import { inMemory } from '../../../test/connection';
import { prepareGame } from '../../../test/game';
import { until } from '../../../test/time';
import { Global } from '../../base/Global';
import { storage } from '../../engine/storage';
import { Msg } from '../../net/Msg';
import { first } from '../entry';
import { readQuery } from '../pageQuery';
import { LoginPanel } from './LoginPanel';

/** Starts the client as on a page without a host. */
async function arrive(prepare = () => {}) {
  const game = prepareGame();
  prepare();
  first();
  await until('the login', () => LoginPanel.instance.inStage());
  await game.step(100);
  const { txtAccount, boxIP } = LoginPanel.instance.ui;
  const written = [txtAccount, boxIP.txtIP, boxIP.txtPort];
  return { game, written, texts: written.map(({ text }) => text) };
}

test('a player types account and server, and comes into the city; both are there the next time', async () => {
  const { game, written, texts } = await arrive();
  expect(texts).toEqual(['test', '127.0.0.1', '8192']);
  Msg.transport = vi.fn(inMemory);
  ['阿斗', 'shu.example', '9000'].forEach((text, i) => {
    written[i].text = text;
  });
  await game.press('btnEnter');
  await until('the city', () => Global.isFirst);
  expect(vi.mocked(Msg.transport).mock.calls[0][0]).toBe('ws://shu.example:9000/');
  expect(game.sent[0].slice(0, 2)).toEqual(['CG_ASK_LOGIN', '阿斗']);

  const kept = ['quorName', 'quorIp', 'quorPort'].map((key) => [key, storage.get(key) ?? '']);
  const again = await arrive(() => {
    for (const [key, value] of kept) storage.set(key, value);
  });
  expect(again.texts).toEqual(['阿斗', 'shu.example', '9000']);
});

test('without an address to choose the client connects to the one that it has', async () => {
  const { game } = await arrive(() => {
    Global.GLOBAL_SHOW_IP = false;
    Global.GLOBAL_IP = 'wss://fixed.example/';
  });
  expect(game.text()).not.toContain('服务器');
  Msg.transport = vi.fn(inMemory);
  await game.press('btnEnter');
  await until('the city', () => Global.isFirst);
  expect(vi.mocked(Msg.transport).mock.calls[0][0]).toBe('wss://fixed.example/');
});

test('language and currency are as they were chosen, unless the page names another language', async () => {
  const { game } = await arrive();
  await game.press('r1.item7', 'r2.item1');
  const kept = ['lang', 'region'].map((key) => storage.get(key) ?? '');
  const again = async (url = '') => {
    await arrive(() => {
      storage.set('lang', kept[0]);
      storage.set('region', kept[1]);
      readQuery(url);
    });
    const { r1, r2 } = LoginPanel.instance.ui;
    return [Global.GLOBAL_LANG, r1.selected, Global.GLOBAL_REGION, r2.selected];
  };
  expect(await again()).toEqual(['en', 7, 'TW', 1]);
  expect(await again('?lang=tw')).toEqual(['tw', 1, 'TW', 1]);
});
