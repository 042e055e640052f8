/*
 * Checks WebHost against a page made of stubbed globals: how its answers are read, what is passed
 * out to it, and how refused texts are told. prepareGame() is enough where messages and states are
 * checked; the word checks start a whole game, because they look at the text on screen.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { prepareGame, startGame } from '../../../../test/game';
import { hostTold } from '../../../boot/platform/hostTold';
import { settings } from '../../../boot/platform/settings';
import { http } from '../../../engine/http';
import { escapeText } from '../../../engine/text/markup';
import { Global } from '../../../uikit/panel';
import { hoursOnline } from './reports';
import { WebHost } from './WebHost';

afterEach(() => {
  vi.unstubAllGlobals();
});

test('time online counts in whole half hours', () => {
  // One second short of a half hour counts for nothing: 1799 gives 0 and 1800 gives 0.5.
  expect([0, 1799, 1800, 3599, 3600].map(hoursOnline)).toEqual([0, 0, 0.5, 0.5, 1]);
});

test('what is said reaches the publisher’s service as it is, or else the page', async () => {
  prepareGame();
  const reportChat = vi.fn();
  vi.stubGlobal('reportChat', reportChat);
  const asked: URLSearchParams[] = [];
  // Replaces the network and keeps the parsed query of each address.
  http.transport = async ({ url }) => {
    asked.push(new URL(url).searchParams);
    return { status: 200, text: '' };
  };
  WebHost.reportChatMessage('a&b=1', 5);
  expect(reportChat.mock.calls).toEqual([[{ msg: 'a&b=1', cType: 5 }]]);
  Global.GLOBAL_REPORT_CHAT = 'https://chat';
  for (const type of [1, 3, 4, 5]) WebHost.reportChatMessage('a&b=1', type);
  // Types 1, 3, 4 and 5 arrive as 2, 4, 5 and 3, and the text survives although it contains & and
  // =.
  expect(asked.map((query) => [query.get('channel_type'), query.get('body')])).toEqual(
    ['2', '4', '5', '3'].map((type) => [type, 'a&b=1']),
  );
});

test('states that are none change nothing, and only one flag is a yes', () => {
  prepareGame();
  const heard: unknown[] = [];
  for (const name of ['follows', 'offersSuperVip', 'offersSharing'] as const) {
    hostTold[name].add((state: unknown) => heard.push([name, state]));
  }
  // The stubs keep the callbacks, so the test can answer several times and in its own order.
  const answers: Record<string, (...told: unknown[]) => void> = {};
  for (const name of ['getFocusState', 'isShowVIP', 'openShare']) {
    vi.stubGlobal(name, (tell: () => void) => {
      answers[name] = tell;
    });
  }
  WebHost.onConnect();
  // Of these four, 0 alone is heard.
  for (const state of [-1, undefined, 'x', 0]) answers.getFocusState(state);
  for (const flag of [0, 2, 1]) answers.isShowVIP(flag);
  answers.openShare(true);
  // The app id changes between two equal answers, and the second must not be heard.
  Global.GLOBAL_APPID = settings.appIds.ZU_DURNAK_APPID;
  answers.openShare(true);
  expect(heard).toEqual([
    ['follows', 0],
    ...[false, false, true].map((flag) => ['offersSuperVip', flag]),
    ['offersSharing', true],
  ]);
});

test('refused texts are not posted, and the page’s words are no markup', async () => {
  const game = await startGame();
  const done = vi.fn();
  const check = async (result?: object) => {
    // Without a result the global is undefined, as on a page that lacks the function.
    vi.stubGlobal(
      'checkContent',
      result && ((_text: string, _scene: number, tell: (result: object) => void) => tell(result)),
    );
    WebHost.dombiCheckChatContent('你好', done);
    await game.step();
    return game.text();
  };
  // The text "true" is no pass, and the page's words must appear escaped.
  expect(await check({ data: { pass: 'true' }, msg: '<b>no</b>' })).toContain(escapeText('<b>no</b>'));
  expect(await check()).toContain('内容没有发出');
  // Lets the earlier message vanish, or the check for its absence below would find it.
  await game.step(5000);
  // This page has the function but never answers. Nothing is said after a step of 9000; 1000 more,
  // and the text counts as not sent.
  vi.stubGlobal('checkContent', () => {});
  WebHost.dombiCheckChatContent('你好', done);
  await game.step(9000);
  expect(game.text()).not.toContain('内容没有发出');
  await game.step(1000);
  expect(game.text()).toContain('内容没有发出');
  expect(done).not.toHaveBeenCalled();
  await check({ data: { pass: true } });
  expect(done).toHaveBeenCalledWith({ text: '你好' });
});

test('named events carry a value only when they tell of a VIP level', () => {
  const post = vi.fn();
  vi.stubGlobal('postMessageByIdentify', post);
  for (const [type, value] of [
    [13, 2],
    [13, -1],
    [4, 2],
  ]) {
    WebHost.breakPoint(type, 'vip', value);
  }
  // A negative level and another type both send the name alone, with no second argument.
  expect(post.mock.calls).toEqual([['vip', { vip_level: 2 }], ['vip'], ['vip']]);
});
