/*
 * Checks SdkBridge against a fake bridge that records each call in `calls` instead of reaching a
 * shell. Before each test the game is prepared anew, the record is emptied, and the ids, version
 * and service addresses that the expected texts contain are set. Some tests call the bridge
 * directly; others start a whole game, step its time and press its buttons.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { prepareGame, startGame } from '../../../../test/game';
import { settings } from '../../../boot/platform/settings';
import { clock } from '../../../engine/clock';
import { http } from '../../../engine/http';
import { BuyItemInfo, Global, set } from '../../../uikit/panel';
import { SdkBridge } from './SdkBridge';

const calls: (readonly [method: string, argument?: string])[] = [];
beforeEach(() => {
  prepareGame();
  // Emptied in place, because the fake bridge and the tests share this one array.
  calls.length = 0;
  set(SdkBridge, { isIos: false, bridge: { call: (...call: [string, string?]) => calls.push(call) } });
  set(Global, { GLOBAL_SERVER_ID: 7, GLOBAL_ACCOUNT: 'guan&yu', GLOBAL_MINI_GAME_VERSION: 3 });
  set(settings.shellServices, { vo: 'https://vo/', ul: 'https://ul/' });
  // Vitest runs the returned function after each test, so no later test meets this bridge or a
  // mocked clock.
  return () => {
    SdkBridge.bridge = undefined;
    vi.restoreAllMocks();
  };
});

test.each([
  ['vo', false, 'https://vo/vo/auth.php?cchid=&appid=a&access_token=k%261&v=3'],
  ['vo', true, 'https://vo/vo/ios/auth.php?uid=&appid=a&token=k%261&v=3'],
  ['ul', true, 'https://ul/ult/auth.php?token=t&v=3'],
])('where %s checks a login, on iOS: %s', (channel, isIos, expected) => {
  Global.GAME_PLATFORM = channel;
  SdkBridge.isIos = isIos;
  // Both tokens are given, so each row shows which one is taken: vo sends access_token, on iOS
  // under the name token, while ul sends token itself. `k&1` has to come out as k%261, or the &
  // would begin another parameter.
  const login = { channel_num: channel, version: 3, appid: 'a', access_token: 'k&1', token: 't' };
  expect(SdkBridge.getLoginVerifyUrl(login)).toBe(expected);
});

test('methods end with a colon on iOS, and are given something only when there is something', () => {
  SdkBridge.changeAccount();
  SdkBridge.isIos = true;
  SdkBridge.changeAccount();
  SdkBridge.event_add_to_cart(6, 'gem', 'CNY', 2);
  expect(calls).toEqual([
    ['changeAccount'],
    ['changeAccount:'],
    ['event_add_to_cart:', '{"price":6,"content_id":"gem","currency":"CNY","quantity":2}'],
  ]);
});

/**
 * With isFirst set, the price expected below is firstCost, 6, and not cost, 30.
 */
const card = set(new BuyItemInfo(), { buyID: 9, region: 'CN', cost: 30, firstCost: 6, isFirst: 1, name: '月卡' });
const paid = () => calls.map(([method, what]) => [method, JSON.parse(what ?? '{}')]);

test('an order is known by who buys what in which second', async () => {
  // The 999 are cut off: floor(1700000000999 / 1000) * 1000 = 1700000000000, so another order of
  // this card within the same second would get the same order_id.
  vi.spyOn(clock, 'now', 'get').mockReturnValue(1_700_000_000_999);
  await SdkBridge.pay(card);
  const order = { price: 6, order_id: '7-guan&yu.1700000000000.9.CN', goods_id: 9, subject: '月卡' };
  expect(paid()).toEqual([['pay', expect.objectContaining(order)]]);
});

test.each(['{"status":"success"}', '{"status":"failed"}', 'sorry', undefined])(
  'where orders are announced first, an answer of %s decides, and nobody asks twice',
  async (answer) => {
    const game = await startGame();
    Global.GLOBAL_LANG = 'vi';
    set(Global, { GLOBAL_SERVER_ID: 7, GLOBAL_ACCOUNT: 'guan&yu', GLOBAL_ENTRY_DOMAIN: 'https://ul/' });
    const asked: string[] = [];
    http.transport = async ({ url }) => {
      asked.push(url);
      return { status: answer === undefined ? 500 : 200, text: answer ?? '' };
    };
    // Not awaited: the request and its answer need the game's time, which passes only in the steps
    // below.
    SdkBridge.pay(card);
    await game.step(100);
    // The text is read after 100, while a message would still be on show. The 5000 after it leave
    // room for a second request, which would then be counted in `asked`.
    const said = game.text();
    await game.step(5000);
    const query = new URL(asked[0]).searchParams;
    expect([asked.length, query.get('account'), query.get('cnt')]).toEqual([1, '7-guan&yu', '1']);
    // Undefined for the answer with status 500 and false for the other refusals; `!isTaken` turns
    // both into true, so the message is expected in each of them.
    const isTaken = answer?.includes('success');
    expect(paid()).toEqual(
      isTaken ? [['pay', expect.objectContaining({ order_id: query.get('orderNo'), ipa: '月卡' })]] : [],
    );
    expect(said.includes('获取订单失败')).toBe(!isTaken);
  },
);

test('an account is deleted only after a question', async () => {
  const game = await startGame();
  SdkBridge.onExitGame();
  await game.press('btnCancel');
  expect(calls).toEqual([]);
  SdkBridge.onExitGame();
  await game.press('btnConfirm');
  expect(calls).toEqual([['deleteAccount']]);
});
