import { beforeEach, expect, test, vi } from 'vitest';
import { prepareGame, startGame } from '../../test/game';
import { Global } from '../base/Global';
import { clock } from '../engine/clock';
import { http, type Transport } from '../engine/http';
import { set } from '../engine/set';
import { resetStores } from '../engine/store';
import { BuyItemInfo, PfSystemCloseInfo } from '../net/records';
import { ErrorReporter } from './ErrorReporter';
import { PlatformManager } from './PlatformManager';
import { ChannelTests } from './platform/ChannelTests';
import { logics } from './platform/hooks';
import { settings } from './platform/settings';
import { wordChecks } from './platform/wordChecks';

beforeEach(() => {
  const adapters = { ...logics };
  for (const kind of Object.keys(logics)) delete logics[kind];
  return () => {
    // Other tests in the same process run in these hosts.
    Object.assign(logics, { wx: undefined, '': undefined }, adapters);
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  };
});

type TestName = {
  [K in keyof typeof ChannelTests]: (typeof ChannelTests)[K] extends () => boolean ? K : never;
}[keyof typeof ChannelTests];
interface Place {
  pf?: string;
  code?: string;
  app?: keyof typeof settings.appIds;
  channel?: number;
  test?: boolean;
}

/** Where the client runs, and all that is so there. */
const places: [Place, string][] = [
  [{}, 'isRandomLoading'],
  [{ pf: 'tornveil', code: 'kp' }, 'isTornveil isKP isRandomLoading'],
  [{ pf: 'wx', code: 'kp' }, 'isWxgame checkMinGamePlatform isRvWx isRv isRandomLoading'],
  [{ pf: 'wx', code: 'pelv2' }, 'isWxgame checkMinGamePlatform isPELV2DM isRandomLoading'],
  [{ pf: 'wx', code: '932f' }, 'isWxgame checkMinGamePlatform iswxSelvane isRandomLoading'],
  [{ pf: 'tornveil', code: 'Selvane' }, 'isTornveil isSelvane isRandomLoading'],
  [
    { pf: 'wx', code: 'pardomel', app: 'PDM3_APP_ID' },
    'isWxgame checkMinGamePlatform isWxPdm isWxPdm3 isRandomLoading',
  ],
  [
    { pf: 'dyminiGame', code: 'dombi' },
    'isDYGame checkMinGamePlatform isDombi isDYDOMBI isDOMBIDY isDOMBISDK isRandomLoading',
  ],
  [{ code: 'pelv8', app: 'PELV8_WXAPPID_3' }, 'isPELV8 isPELV8_3 isDOMBISDK isRandomLoading'],
  [{ code: 'zusg', channel: 1001 }, 'isZUXYX isZUKSDY isDYXYX isFennickReport isRandomLoading'],
  [{ code: 'zuks' }, 'isZUKS isRandomLoading'],
  [
    { pf: 'miniGame', code: 'zuh5', channel: 1005 },
    'isMinGame checkMinGamePlatform isZUUC isFennickReport isRandomLoading',
  ],
  [{ pf: 'miniGame', code: 'zuh5' }, 'isMinGame checkMinGamePlatform isZUH5 isRandomLoading'],
  [{ code: 'zuqe', app: 'QE_APPID_HN' }, 'isZUQE isFennickReport'],
  [{ code: 'nk' }, 'isNK isNKPF isReportLoginAfterCreate'],
  [{ pf: 'ios', code: 'pelv5', test: true }, 'isIOS isNative isPELV5 isIosTest isRandomLoading'],
  [{ pf: 'wx', code: 'vo', test: true }, 'isWxgame checkMinGamePlatform isVo isIosTest checkChargeIos isRandomLoading'],
  [{ code: 'dombi', app: 'DOMBI_MT_APPID' }, 'isDombi isDOMBIMeituan isDOMBISDK checkMinGamePlatform isRandomLoading'],
];

function moveTo({ pf = '', code = 'tornveil', app, channel = 0, test: isTest = false }: Place) {
  set(Global, { GLOBAL_PF: pf, GAME_PLATFORM: code, CHANNEL_ID: channel, isTest: Number(isTest) });
  Global.GLOBAL_APPID = app ? settings.appIds[app] : 'local';
}

test.each(places)('%o: %s', (place, expected) => {
  vi.spyOn(Global, 'getPlatform').mockReturnValue(1);
  moveTo(place);
  const names = Object.getOwnPropertyNames(ChannelTests).filter(
    (name) => /^(is|check)/.test(name) && !['isZuplat', 'isShowChargeAdd'].includes(name),
  );
  const holding = names.filter((name) => ChannelTests[name as TestName]());
  expect(holding.sort()).toEqual(expected.split(' ').sort());
});

test('the zu family makes some of its builds itself', () => {
  const own = (place: Place) => {
    moveTo(place);
    return PlatformManager.isZuplat;
  };
  expect(['zuyy', 'zufx', 'wemp2', 'ob2'].map((code) => own({ code }))).toEqual([true, false, false, false]);
  expect(own({ code: 'zufx', app: 'ZU_QUELM_APPID' })).toBe(true);
});

test.each([
  [{}, 'bg', 'login1'],
  [{ pf: 'wx', code: '932f' }, 'Selvane', 'Selvane'],
  [{ pf: 'wx', code: 'pelv2' }, 'pelv2', 'login1'],
  [{ pf: 'tornveil', code: 'pelv2' }, 'pelv2_h5', 'login1'],
  [{ code: 'pelv8', app: 'PELV8_WXAPPID_2' }, 'pelv8_2', 'pelv8_1'],
  [{ pf: 'ios', code: 'pelv5' }, 'bg', 'pelv5'],
] as [Place, string, string][])('the pictures of %o are %s and %s', (place, login, loading) => {
  vi.spyOn(clock, 'random').mockReturnValue(0);
  moveTo(place);
  expect(PlatformManager.getServerPath()).toBe(`server/${login}.jpg`);
  expect(PlatformManager.getLoadingPathHead()).toBe(`assets/image/${loading}.jpg`);
});

test('a build may bring its publisher’s settings', () => {
  vi.stubEnv('VITE_SETTINGS', '{"recordLookup":"https://record","appIds":{"ZEMB":"17"}}');
  resetStores();
  expect(settings).toMatchObject({ recordLookup: 'https://record', appIds: { ZEMB: '17', MIP_APPID_1: 'mip.1' } });
  vi.unstubAllEnvs();
  resetStores();
});

test('panels that the server closes for the channel: each list replaces the last', () => {
  const closed = (...ids: number[]) => {
    PlatformManager.GC_PF_SYTEM_CLOSE(ids.map((panelID) => set(new PfSystemCloseInfo(), { panelID })));
    return [7, 8].map((id) => PlatformManager.isInCloseList(id));
  };
  prepareGame();
  expect(PlatformManager.isInCloseList(7)).toBe(false);
  expect([closed(7), closed(8)]).toEqual([
    [true, false],
    [false, true],
  ]);
});

test('hooks reach the adapter of the host that the client runs in, if there is one', () => {
  const share = vi.fn();
  logics.wx = { share, onShareAppMessage: () => ({ title: '来战' }) };
  moveTo({ pf: 'qq' });
  PlatformManager.share('city');
  expect(PlatformManager.onShareAppMessage()).toEqual({});
  moveTo({ pf: 'wx' });
  PlatformManager.share('city');
  PlatformManager.bookmark();
  expect(share.mock.calls).toEqual([['city']]);
  expect(PlatformManager.onShareAppMessage()).toEqual({ title: '来战' });
});

test('hosts hear of the power at most every 15 seconds', async () => {
  const game = prepareGame();
  const reportPowerChange = vi.fn();
  logics.wx = { reportPowerChange };
  moveTo({ pf: 'wx' });
  const heard = [];
  for (const pause of [10, 10_000, 4980, 20]) {
    await game.step(pause);
    PlatformManager.reportPowerChange();
    heard.push(reportPowerChange.mock.calls.length);
  }
  expect(heard).toEqual([1, 1, 1, 2]);
});

test('leaving the game asks the host, or loads the page again', () => {
  const reload = vi.fn();
  const exitProgram = vi.fn();
  vi.stubGlobal('location', { reload });
  vi.stubGlobal('my', { exitProgram });
  moveTo({ pf: 'AlipayGame' });
  PlatformManager.exitMiniProgram();
  expect([exitProgram.mock.calls.length, reload.mock.calls.length]).toEqual([1, 0]);
  // Half a host is none.
  vi.stubGlobal('my', {});
  PlatformManager.exitMiniProgram();
  moveTo({ pf: 'android' });
  PlatformManager.exitMiniProgram();
  expect(reload).toHaveBeenCalledTimes(2);
});

const sword = set(new BuyItemInfo(), { buyID: 1001, name: '月卡 A+B', desc: '100% 返还', cost: 30 });

test('a payment goes out once in three seconds, to the first that takes it', async () => {
  const game = await startGame();
  const payByHost = vi.fn();
  logics[''] = { pay: payByHost };
  for (const pause of [0, 2980, 40]) {
    await game.step(pause);
    PlatformManager.pay(sword);
  }
  expect(payByHost.mock.calls).toEqual([
    [sword, 1],
    [sword, 1],
  ]);
  const sent = async () => {
    await game.step(3000);
    PlatformManager.pay(sword);
    await game.step();
    return game.sent.at(-1);
  };
  moveTo({ code: 'qqgame' });
  expect(await sent()).toEqual(['CG_BUY_TOKEN', 1001]);
  ErrorReporter.isDebug = true;
  expect(await sent()).toEqual(['CG_CHAT', 1, 'buy 1001']);
  expect(payByHost).toHaveBeenCalledTimes(2);
});

test('names can not change what the payment page reads', async () => {
  await startGame({ player: { name: 'x&money=1#阿斗' } });
  const loadPayPage = vi.fn<(purchase: string) => void>();
  vi.stubGlobal('loadPayPage', loadPayPage);
  PlatformManager.pay(sword, 2);
  const [[purchase]] = loadPayPage.mock.calls;
  expect(purchase).toContain('&role=x%26money%3D1%23阿斗&money=30&cnt=2&name=月卡%20A%2BB&');
  expect(Object.fromEntries(new URLSearchParams(purchase))).toMatchObject({
    role: 'x&money=1#阿斗',
    money: '30',
    desc: '100% 返还',
  });
});

/** What a word service was asked, and what the player reads afterwards. */
async function filter(answer: string | undefined, check: (done: (result: unknown) => void) => void) {
  const game = prepareGame();
  set(settings.words, {
    kp: 'http://kp',
    runtel: 'http://runtel',
    durnak: 'http://durnak',
    durnakApp: 'sanguo',
  });
  const transport = vi.fn<Transport>(async () => ({ status: answer === undefined ? 500 : 200, text: answer ?? '' }));
  http.transport = transport;
  const done = vi.fn();
  check(done);
  await game.step(5000);
  const [{ url, method }] = transport.mock.calls[0];
  return { query: Object.fromEntries(new URL(url).searchParams), url, method, posted: done.mock.calls.flat(), game };
}

const TEXT = '你好&msg=x#藏 100%';

test.each([
  ['{"code":200,"data":{"code":200}}', [{ text: TEXT }]],
  ['{"code":200,"data":{"code":500}}', []],
  ['{"code":500}', []],
  ['<html>sorry</html>', []],
  [undefined, []],
])('the kp filter reads the whole text; answer %s', async (answer, expected) => {
  const { query, method, posted } = await filter(answer, (done) => PlatformManager.chatFilterKP(TEXT, done));
  expect([method, query.msg, posted]).toEqual(['POST', TEXT, expected]);
});

test('the other filters read the whole text too', async () => {
  const runtel = await filter('1', (done) => PlatformManager.chatFilterRuntel(TEXT, done));
  expect([runtel.query.msg, runtel.posted]).toEqual([TEXT, ['1']]);
  const passed = await filter('{}', (done) => PlatformManager.chatFilterDurnak(TEXT, done));
  // No secret goes with it: the publisher's server adds that.
  expect(passed.query).toEqual({ app: 'sanguo', byPinyin: 'false', toCheck: TEXT });
  expect(passed.posted).toEqual([TEXT]);
  expect((await filter('{"0":"x"}', (done) => PlatformManager.chatFilterDurnak(TEXT, done))).posted).toEqual([]);
});

test('texts go through the check of their channel; where it is missing nothing is posted, and the player knows', async () => {
  const game = await startGame();
  const zu = vi.fn();
  wordChecks.zu = zu;
  const done = vi.fn();
  const check = (place: Place) => {
    moveTo(place);
    PlatformManager.checkWords('你好', done, 'mail');
  };
  check({ code: 'qqgame' });
  expect(done.mock.calls).toEqual([[{ text: '你好' }]]);
  check({ code: 'wemp2' });
  check({ code: 'dombi', app: 'DOMBI_ALIPAY_APPID' });
  expect(zu.mock.calls).toEqual([
    ['你好', done, 'mail'],
    ['你好', done, 'mail'],
  ]);
  check({ code: 'dombi' });
  await game.step();
  expect(game.text()).toContain('内容没有发出');
  moveTo({});
  // Nobody has said where it is.
  PlatformManager.chatFilterDurnak('你好', done);
  await game.step();
  expect(done).toHaveBeenCalledOnce();
  delete wordChecks.zu;
});
