/*
 * Follows the two ways into the game: a page address that says who plays, and a native shell that
 * hands over a login. The page tests read Global after readQuery, and a fake tab keeps address and
 * history state together as a browser does. In the shell tests `first` must come before enterGame,
 * since it creates the bridge without which enterGame does nothing.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Global } from '../base/Global';
import { set } from '../engine/set';
import { resetStores } from '../engine/store';
import { enterGame, first } from './entry';
import { GameWorld } from './GameWorld';
import { nativeShell, type ShellBridge, type ShellLoginResult } from './nativeShell';
import { loadPageAgain, readQuery, takeQuery } from './pageQuery';

// entry.ts keeps the last login in a store. If it outlived a test, the next enterGame would take
// its player for somebody else and leave the game instead of logging in.
beforeEach(resetStores);
afterEach(() => {
  nativeShell.bridge = undefined;
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('a page of a host says who plays and where the servers are listed', () => {
  readQuery('?lang=en&account=x');
  expect(Global.GLOBAL_PLATEFORM).toBe(false);
  // The plus sign in the key has to survive: read as a form field, `k+1%3D` would become `k 1=`.
  readQuery('?host=https://a.example&platform=kp&account=%E5%85%B3%E7%BE%BD&timestamp=17&authkey=k+1%3D&ip=9.9.9.9');
  expect(Global).toMatchObject({
    GLOBAL_PLATEFORM: true,
    GLOBAL_ALL_SERVER_LIST: 'https://a.example/game/getServerList.php',
    GLOBAL_LOG_LOGIN: 'https://a.example/game/login.php',
    GAME_PLATFORM: 'kp',
    GLOBAL_ACCOUNT: '关羽',
    GLOBAL_TIMESTAMP: '17',
    GLOBAL_AUTHKEY: 'k+1=',
    GLOBAL_MINI_GAME_VERSION: 1,
  });
  readQuery('?host=h&v=7');
  expect(Global.GLOBAL_MINI_GAME_VERSION).toBe(7);
});

test('a page may name a small game, and only one that there is', () => {
  // A range check or parseInt would not do: 6 lies between games that exist and is refused, and so
  // is `2x`, which parseInt reads as 2.
  const games = ['2', '0', '14', '6', '15', '-1', '', '2x', '1e0'].map((id) => {
    readQuery(`?smallGame=${id}`);
    return Global.SMALL_GAME_ID;
  });
  expect(games).toEqual([2, 0, 14, -1, -1, -1, -1, -1, -1]);
});

/** A tab that shows the game, and what it can load again. */
function openTab(address: string) {
  const tab = { state: null as unknown, address: new URL(address), loads: 0 };
  vi.stubGlobal('history', {
    get state() {
      return tab.state;
    },
    replaceState(state: unknown, _: string, to: string) {
      set(tab, { state, address: new URL(to, tab.address) });
    },
  });
  const parts = ['href', 'pathname', 'search', 'hash'] as const;
  const page = { reload: () => tab.loads++ };
  // Getters, because replaceState puts a new URL into the tab; copied values would go on showing
  // the old address.
  for (const part of parts) Object.defineProperty(page, part, { get: () => tab.address[part] });
  vi.stubGlobal('location', page);
  return tab;
}

test('the login’s key leaves the address, and stays with the tab that came with it', () => {
  const tab = openTab('https://game.example/?host=https://a.example&account=a%20b&authkey=k+1%3D&v=7#x');
  const query = takeQuery();
  expect(tab.address.href).toBe('https://game.example/?host=https://a.example&account=a%20b&v=7#x');
  const keyIn = (search: string) => new URLSearchParams(search).get('authkey');
  // The second call no longer finds the key in the address and has to get it from the history
  // state. URLSearchParams reads the plus as a space.
  expect([query, takeQuery()].map(keyIn)).toEqual(['k 1=', 'k 1=']);
  // The cleaned address in a new tab, whose history state is null: a copied link carries no key.
  openTab(tab.address.href);
  expect(keyIn(takeQuery())).toBeNull();
});

test('another language loads the page again, whatever its address ends with', () => {
  const tab = openTab('https://game.example/?lang=en&account=a%20b#x');
  tab.state = 'authkey=k';
  // The first call takes `lang` out of the address. The second has nothing left to change there
  // and must still reload.
  loadPageAgain();
  loadPageAgain();
  expect(tab).toMatchObject({ state: 'authkey=k', loads: 2 });
  expect(tab.address.href).toBe('https://game.example/?account=a%20b#x');
});

test.each([
  ['https://game.example', 'https://game.example/', 0],
  ['/host', 'https://game.example/host/', 0],
  ['/', 'https://game.example/', 0],
  ['?a#', 'https://game.example/play/', 0],
  ['https://evil.example', undefined, 1],
  ['//game.example.evil.example', undefined, 1],
  ['data:application/json,[]//', undefined, 0],
  ['https://', undefined, 0],
])('a link to %s logs the player in at %s, after %i questions', (host, asked, questions) => {
  const confirm = vi.fn(() => false);
  vi.stubGlobal('location', new URL('https://game.example/play/?x'));
  vi.stubGlobal('confirm', confirm);
  readQuery(`?host=${encodeURIComponent(host)}&account=x`);
  expect([Global.GLOBAL_PLATEFORM, confirm.mock.calls.length]).toEqual([!!asked, questions]);
  expect(Global.GLOBAL_ALL_SERVER_LIST).toBe(asked ? `${asked}game/getServerList.php` : '');
});

const result: ShellLoginResult = {
  data: { id: 'id-1', openid: 'secret-openid' },
  resourceHost: 'https://res.example/',
  userIp: '9.9.9.9',
  log_login: 'log',
  all_server_list: 'all',
  last_server_list: 'last',
  notice_query: 'notice',
  version: '1.2',
  cadpa: 'age',
};

/** A native shell whose login service knows everybody. */
function inShell(system = 'iOS') {
  const heard: string[] = [];
  vi.stubGlobal('shellConfig', { system });
  for (const way of ['log', 'warn'] as const) vi.spyOn(console, way).mockImplementation((text) => heard.push(text));
  const bridge: ShellBridge & { isIos: boolean; bridge?: object } = {
    isIos: false,
    PLATFORM_CONFIG: { vo: { serverUrl: 'https://vo.example' }, ul: { serverUrl: 'https://ul.example' } },
    // startInShell looks for the inner `bridge` only after this call; without it the shell would
    // count as unreachable.
    create(isIos) {
      set(bridge, { isIos, bridge: {} });
    },
    initGame() {},
    // Answers at once, so the login is complete when enterGame returns and the tests need not
    // wait.
    login: (_, done) => done(result),
    log: (text) => heard.push(text),
  };
  nativeShell.bridge = bridge;
  const start = vi.spyOn(GameWorld.instance, 'init').mockImplementation(() => {});
  vi.spyOn(GameWorld.instance, 'firstShow').mockImplementation(() => {});
  return { heard, start };
}

test('the native shell starts the game with the login that it brings, and no token is logged', async () => {
  const { heard, start } = inShell();
  await first();
  expect(start).not.toHaveBeenCalled();
  enterGame(JSON.stringify({ channel_num: 'vo', version: 3, lang: '', region: '', access_token: 'secret-token' }));
  expect(start).toHaveBeenCalledOnce();
  expect(Global).toMatchObject({
    GLOBAL_PF: 'ios',
    GLOBAL_LANG: 'cn',
    GLOBAL_REGION: 'CN',
    GLOBAL_APPID: 'local',
    GLOBAL_ACCOUNT: 'secret-openid',
    GLOBAL_ENTRY_DOMAIN: 'https://vo.example',
    GLOBAL_RESOURCE_HOST: 'https://res.example/',
    GLOBAL_PLATEFORM: true,
  });
  expect(heard.join()).toContain('"channel":"vo"');
  // Both the access token and the openid contain this word, so one check covers what came from the
  // shell and what the login service returned.
  expect(heard.join()).not.toContain('secret');
});

test('one channel has accounts and a region of its own; an unknown one can not log in', async () => {
  const { start } = inShell('Android');
  await first();
  // This attempt fails before a login is remembered, so the next enterGame is a first login and
  // not a change of player.
  enterGame(JSON.stringify({ channel_num: 'gone', version: 1 }));
  expect(start).not.toHaveBeenCalled();
  enterGame(JSON.stringify({ channel_num: 'ul', version: 1, lang: 'vi', region: 'US', appid: 'mine' }));
  // For `ul` the account is the `id` and not the `openid`, and the region is VI although the shell
  // said US.
  expect(Global).toMatchObject({
    GLOBAL_PF: 'android',
    GLOBAL_ACCOUNT: 'id-1',
    GLOBAL_REGION: 'VI',
    GLOBAL_APPID: 'mine',
  });
});
