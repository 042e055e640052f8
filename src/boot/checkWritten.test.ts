/*
 * Writes texts through checkWritten in a running test game with several kinds of channel set up.
 * Fake checks give the verdicts, and the tests look at what reaches the `send` callback and which
 * toast the player reads. Global, the text filter and the registered checks decide who is asked,
 * so they are set before a text is written.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { startGame } from '../../test/game';
import { Global } from '../base/Global';
import { http } from '../engine/http';
import { set } from '../engine/set';
import { checkWritten } from './checkWritten';
import { PlatformManager } from './PlatformManager';
import { logics } from './platform/hooks';
import { settings } from './platform/settings';
import { wordChecks } from './platform/wordChecks';

// Vitest runs the function that a beforeEach returns once the test is over. A check or filter left
// behind could otherwise answer in the next test.
beforeEach(() => () => {
  delete logics.x;
  delete wordChecks.zu;
  PlatformManager.textFilter = undefined;
});

/** A channel whose check masks "bad", and whether it calls that a fault. */
const channels: Record<string, (count: number) => void> = {
  'a mini game': (count) => {
    set(Global, { GLOBAL_PF: 'miniGame', GAME_PLATFORM: 'zuh5' });
    wordChecks.zu = (text, done) => done({ text: text.replace('bad', '***'), count });
  },
  'a page with its own program': (count) => {
    set(Global, { GLOBAL_PF: '', GAME_PLATFORM: 'zuks' });
    wordChecks.zu = (text, done) => done({ text: text.replace('bad', '***'), count });
  },
  'a page that filters': (count) => {
    // verdictOf turns the flag into a count: 1 becomes 0, which is liked, and 2 becomes 1, which
    // is not.
    PlatformManager.textFilter = (text, done) => done(text.replace('bad', '***'), count ? 2 : 1);
  },
  'a host that checks': (count) => {
    set(Global, { GLOBAL_PF: 'x', GLOBAL_APPID: settings.appIds.FENNICK_CHECK_APPID });
    logics.x = { checkFennickUic: (text, _source, done) => done({ text: text.replace('bad', '***'), count }) };
  },
};

test.each(Object.keys(channels))('what the check hands back is sent: %s', async (channel) => {
  const game = await startGame();
  const sent: string[] = [];
  // A new owner for each call, so that a mail written right after a chat does not replace it.
  const write = (place: 'chat' | 'mail') => checkWritten({}, place, 'not bad', (text) => sent.push(`${place} ${text}`));
  channels[channel](0);
  write('mail');
  // What it does not like is masked in the chat, and refused where it would stay.
  channels[channel](1);
  write('chat');
  write('mail');
  await game.step();
  expect(sent).toEqual(['mail not ***', 'chat not ***']);
  expect(game.text()).toContain('包含敏感词');
});

test('two presses send once, and a check that is missing sends nothing', async () => {
  const game = await startGame();
  const answers: (() => void)[] = [];
  PlatformManager.textFilter = (text, done) => answers.push(() => done(text, 1));
  const sent = vi.fn();
  const owner = {};
  checkWritten(owner, 'chat', 'first', sent);
  checkWritten(owner, 'chat', 'second', sent);
  // Both checks answer, and then both again. The first text is no longer the one its owner waits
  // for and is dropped; the second is sent, and its repeated answer finds its promise already
  // settled.
  for (const answer of [...answers, ...answers]) answer();
  await game.step();
  expect(sent.mock.calls).toEqual([['second']]);

  // The filter is still set but is not asked: this app id leads checkIn into an earlier branch,
  // whose adapter method is absent here.
  set(Global, { GLOBAL_APPID: settings.appIds.CHECK_CHAT_APPID_1 });
  checkWritten(owner, 'chat', 'third', sent);
  await game.step();
  expect(sent).toHaveBeenCalledOnce();
  expect(game.text()).toContain('内容没有发出');
});

test.each([
  ['1', 1, ''],
  ['-1', 0, '包含敏感词'],
  ['?', 0, '接口错误'],
])('a service that answers %j', async (text, count, toast) => {
  const game = await startGame();
  set(Global, { GAME_PLATFORM: 'gd' });
  settings.words.runtel = 'http://runtel';
  http.transport = async () => ({ status: 200, text });
  const sent = vi.fn();
  checkWritten({}, 'mail', 'hello', sent);
  await game.step(100);
  expect(sent).toHaveBeenCalledTimes(count);
  expect(game.text()).toContain(toast);
});
