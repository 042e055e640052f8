import { beforeEach, expect, test, vi } from 'vitest';
import { turn } from '../../../practice/frame';
import { prepareGame } from '../../../test/game';
import { until } from '../../../test/time';
import { Global } from '../../base/Global';
import { http } from '../../engine/http';
import { first } from '../entry';
import { PlatformManager } from '../PlatformManager';
import { readQuery } from '../pageQuery';
import { ReadMePanel } from './ReadMePanel';
import { ServerList } from './ServerList';
import { ServerMainPanel } from './ServerMainPanel';
import { ServerNoticePanel } from './ServerNoticePanel';
import { areasOf, getIcon, getTitle, make, pagesOf } from './serverEntry';

beforeEach(() => () => {
  vi.restoreAllMocks();
});

const serversUpTo = (count: number) => Array.from({ length: count }, (_, id) => make({ id, sid: id }));

test.each([
  [0, []],
  [20, ['1-20: 19..0']],
  [21, ['21-40: 20..20', '1-20: 19..0']],
  [45, ['41-60: 44..40', '21-40: 39..20', '1-20: 19..0']],
])('%i servers in areas of twenty, the latest first', (count, expected) => {
  const pages = pagesOf(serversUpTo(count));
  const [, ...areas] = areasOf(count);
  const shown = areas.map(([from, to], i) => {
    const page = pages.get(i + 1) ?? [];
    return `${from}-${to}: ${page[0]?.id}..${page.at(-1)?.id}`;
  });
  expect(shown).toEqual(expected);
  expect(pages.get(areas.length + 1)).toBeUndefined();
});

test('what the login service says of a server', () => {
  const looks = [0, 1, 2, 3].map((status) => [getIcon(make({ status })), getTitle(make({ status }))]);
  expect(looks).toEqual([
    [3, 0],
    [1, 1],
    [2, 2],
    [3, 0],
  ]);
  expect(['0', 0, undefined, 1].map((can_create_role) => make({ can_create_role }).isCreaterRole)).toEqual([
    ...[true, false, false, true],
  ]);
  expect(make({ sid: '19999', cadpa: undefined })).toMatchObject({ sid: 19999, cadpa: 1, channel: '' });
});

/** The page of a publisher whose player is logged in, up to the login screen. */
async function arrive(switches: Record<string, string> = {}, account = 'test') {
  const game = prepareGame({ account: `45-${account}` });
  for (const [name, value] of Object.entries({ 'login.consent': '0', ...switches })) turn(name, value);
  const host = encodeURIComponent('http://practice');
  readQuery(`?host=${host}&platform=tornveil&account=${encodeURIComponent(account)}`);
  first();
  await until('the login screen', () => ServerMainPanel.instance.inStage());
  await game.step(200);
  return game;
}

const arrival = () => until('the city', () => Global.isFirst);

test('a player chooses a server and comes into the city', async () => {
  const game = await arrive();
  expect(game.text('btnSelect')).toBe('45服 五丈原');
  await game.press('btnSelect');
  expect(game.text('btnList')).toBe('最近登录\n41-60区\n21-40区\n1-20区');
  await game.press('btnList[2]', 'list[1]');
  expect(game.text('btnSelect')).toBe('39服 水淹七军');
  await game.press('btnEnter');
  await arrival();
  expect(game.sent[0].slice(0, 2)).toEqual(['CG_ASK_LOGIN', '39-test']);
});

test('with direct entry nobody asks', async () => {
  const game = prepareGame();
  turn('login.direct', 'true');
  readQuery('?host=http%3A%2F%2Fpractice&account=test');
  first();
  await arrival();
  expect(game.sent[0].slice(0, 2)).toEqual(['CG_ASK_LOGIN', '45-test']);
});

test('accounts can not change what the login service is asked', async () => {
  const get = vi.spyOn(http, 'get');
  const game = await arrive({}, 'a&lst=x#b');
  await game.press('btnEnter');
  await game.step(100);
  const asked = get.mock.calls.map(([url]) => new URL(url).searchParams);
  expect(asked.map((query) => [query.get('lst'), query.get('ac')])).toEqual([
    ['all', 'a&lst=x#b'],
    ['last', 'a&lst=x#b'],
    // That of the login itself.
    [null, 'a&lst=x#b'],
  ]);
});

test('lists that do not come can be asked for again', async () => {
  const game = prepareGame();
  turn('login.broken', 'true');
  readQuery('?host=http%3A%2F%2Fpractice&account=test');
  first();
  await until('the failure', () => game.text().includes('服务器列表加载失败'));
  turn('login.broken', 'false');
  turn('login.consent', '0');
  await game.press('btnRetry');
  await until('the login screen', () => ServerMainPanel.instance.inStage());
});

test('those who have not played yet begin on the latest server that takes them', async () => {
  const game = await arrive({ 'login.fresh': 'true', 'login.servers': '42' });
  // The last one has just opened.
  expect(game.text('btnSelect')).toContain('42服');
  await game.press('btnSelect');
  expect(game.text()).toContain('还没有登录过');
  expect(ServerList.getDatas(0)).toEqual([]);
});

test.each([
  [19, 'closed for repairs', '服务器维护中，请稍候再试。', true],
  [18, 'closed to new players', '服务器维护中，请稍候再试', false],
])('row %i: a server that is %s says so', async (row, _, text, withNotices) => {
  const game = await arrive();
  await game.press('btnSelect');
  await game.press('btnList[2]', `list[${row}]`);
  await game.press('btnEnter');
  expect(game.text().split('\n')).toContain(text);
  expect(ServerNoticePanel.instance.inStage()).toBe(withNotices);
  expect(ServerMainPanel.instance.inStage()).toBe(true);
});

/** Whether the prompt opens, and whether the box is ticked at first and after agreeing. */
test.each([
  [0, false, false, false],
  [1, true, false, true],
  [2, false, true, true],
  [3, false, false, false],
  [4, true, false, false],
])('consent in mode %i', async (mode, isAsked, isTicked, isTickedThen) => {
  const game = await arrive({ 'login.consent': String(mode) });
  const ticked = () => ServerMainPanel.instance.ui.btnAgree.selected;
  expect([ReadMePanel.instance.inStage(), ticked()]).toEqual([isAsked, isTicked]);
  if (isAsked) await game.press('btnAgree');
  expect(ticked()).toBe(isTickedThen);
  await game.press('btnEnter');
  const mayEnter = mode === 0 || isTickedThen;
  expect(game.text().includes('请先同意用户协议及隐私政策')).toBe(!mayEnter);
  if (mayEnter) return;
  await game.press('btnAgree', 'btnEnter');
  await arrival();
});

test.each([
  ['android', 'exitMiniProgram'],
  ['wx', 'onExitGame'],
] as const)('refusing leaves the game and nothing more, in the host %s', async (pf, expected) => {
  const leave = vi.spyOn(PlatformManager, 'exitMiniProgram').mockImplementation(() => {});
  // What a host does then is its own.
  const hook = vi.spyOn(PlatformManager, 'onExitGame').mockImplementation(() => {});
  const game = await arrive({ 'login.consent': '1' });
  Global.GLOBAL_PF = pf;
  await game.press('btnRefuse');
  const called = { exitMiniProgram: leave, onExitGame: hook };
  expect(Object.entries(called).filter(([, spy]) => spy.mock.calls.length)).toHaveLength(1);
  expect(called[expected]).toHaveBeenCalledOnce();
});

test('agreements, notices and the age rating are read; what does not come can be asked for again', async () => {
  const game = await arrive({ 'login.consent': '2' });
  await game.press('lblPrivate');
  expect(game.text('txtTitle')).toBe('隐私协议');
  expect(game.text('txtContent')).toContain('不出售你的个人信息');
  await game.press('btnClose', 'btnAge16');
  expect(game.text('txtContent')).toContain('12周岁');
  await game.press('btnClose');
  turn('login.broken', 'true');
  await game.press('btnNotice');
  expect(game.text()).toContain('内容加载失败');
  turn('login.broken', 'false');
  await game.press('btnConfirm');
  expect(game.text('txtContent')).toContain('桃园再聚');
});

test('the host decides whether the account can be changed', async () => {
  const game = await arrive();
  const panel = ServerMainPanel.instance;
  const places = () =>
    [panel.ui.btnNotice, panel.ui.btnSwitch, panel.ui.btnExit].filter(({ visible }) => visible).map(({ y }) => y);
  expect(places()).toEqual([33]);
  panel.onShowChangeAccount(1);
  expect(places()).toEqual([33, 122]);
  panel.close();
  panel.onShowChangeAccount(0);
  panel.open();
  await game.step(100);
  expect(places()).toEqual([33]);
});
