import { Global } from '../base/Global';
import { isSpoken, loadLanguage } from '../base/words';
import { reportFailure } from '../engine/errors';
import { store } from '../engine/store';
import { after, stop } from '../engine/timers';
import { GameWorld } from './GameWorld';
import { LoadingScreen } from './LoadingScreen';
import { loadHost } from './loginRoads';
import {
  type LoginFailure,
  nativeShell,
  type ShellConfig,
  type ShellLogin,
  type ShellLoginResult,
  shellConfig,
} from './nativeShell';
import { PlatformManager } from './PlatformManager';
import { jsonOf } from './web';

/** A host's adapter is asked for again after this time, whether the player presses the button or not. */
const HOST_PAUSE = 3000;

/** A channel whose players have accounts of their own there. */
const OWN_ACCOUNTS = 'ul';

const failures: Record<LoginFailure, string> = {
  silent: '登录服务没有回应，请检查网络后重试',
  refused: '登录已失效，请重新登录',
};

const state = store(
  class {
    /** The last start or login that was tried: what comes of others is too late. */
    turn = 0;
    /** With which the player has come into the game. */
    login = '';
  },
);

/** The start. What the host has to say comes with its adapter; in the native shell the login waits for `enterGame`. */
export async function first() {
  const shell = shellConfig();
  GameWorld.instance.chooseLanguage();
  if (Global.GLOBAL_PF || shell) await bringHost();
  if (shell) startInShell(shell);
  else GameWorld.instance.init();
}

/** Without it nobody could pay, share or log in there: it is asked for until it comes. */
async function bringHost(): Promise<void> {
  try {
    await loadHost();
  } catch (error) {
    reportFailure(error);
    GameWorld.instance.firstShow();
    await new Promise<void>((again) => {
      after(state, 'host', HOST_PAUSE, again);
      fail('游戏加载失败，请检查网络后重试', again);
    });
    stop(state, 'host');
    await bringHost();
    LoadingScreen.instance.recover();
  }
}

function startInShell({ system }: ShellConfig) {
  state.turn++;
  console.log(`原生调用：${system}`);
  const { bridge } = nativeShell;
  bridge?.create(system === 'iOS');
  const isThere = !!bridge?.bridge;
  if (isThere) bridge.initGame();
  GameWorld.instance.firstShow();
  if (isThere) return;
  console.warn('SdkBridge初始化失败');
  fail('无法连接应用，请重试', first);
}

/** The native shell knows who plays. Its text also holds the player's tokens, so only harmless parts are logged. */
export function enterGame(text: string) {
  const { bridge } = nativeShell;
  if (!bridge?.bridge || text === state.login) return;
  if (state.login) {
    // Somebody else plays now: nothing of the first player may stay. The shell tells it again when the page is back.
    PlatformManager.exitMiniProgram();
    return;
  }
  const turn = ++state.turn;
  const again = () => enterGame(text);
  const login = (jsonOf(text) ?? {}) as ShellLogin;
  const { channel_num: channel, version, lang, region, appid } = login;
  Global.GLOBAL_PF = bridge.isIos ? 'ios' : 'android';
  Global.GAME_PLATFORM = channel;
  Global.GLOBAL_MINI_GAME_VERSION = version;
  Global.GLOBAL_LANG = lang || 'cn';
  Global.GLOBAL_REGION = channel === OWN_ACCOUNTS ? 'VI' : region || 'CN';
  Global.GLOBAL_APPID = appid ?? Global.GLOBAL_APPID;
  bridge.log(`native 调用 ${JSON.stringify({ channel, version, lang, region })}`);
  const config = bridge.PLATFORM_CONFIG[channel];
  if (!config?.serverUrl) {
    console.log('ios 调用没有配置渠道信息');
    fail('这个渠道暂时无法登录', again);
    return;
  }
  Global.GLOBAL_ENTRY_DOMAIN = config.serverUrl;
  LoadingScreen.instance.recover();
  bridge.login(
    login,
    (result) => {
      if (turn !== state.turn) return;
      state.login = text;
      console.log('native login success');
      takeLogin(result, channel);
      GameWorld.instance.init();
    },
    (why) => {
      if (turn === state.turn) fail(failures[why], again);
    },
  );
}

/** On the loading screen. The player's words may not be there yet: then it says the same again as soon as they are. */
export function fail(text: string, retry: () => void) {
  const { turn } = state;
  const say = () => {
    if (turn === state.turn) LoadingScreen.instance.fail(text, retry);
  };
  say();
  if (!isSpoken()) loadLanguage(say);
}

function takeLogin(result: ShellLoginResult, channel: string) {
  const { id, openid } = result.data;
  Global.GLOBAL_ACCOUNT = Global.GLOBAL_OPENID = String((channel === OWN_ACCOUNTS ? id : openid) ?? '');
  Global.GLOBAL_RESOURCE_HOST = result.resourceHost;
  // The server list brings the right address.
  Global.GLOBAL_IP = Global.GLOBAL_USER_IP = result.userIp;
  Global.GLOBAL_LOG_LOGIN = result.log_login;
  Global.GLOBAL_ALL_SERVER_LIST = result.all_server_list;
  Global.GLOBAL_LAST_SERVER_LIST = result.last_server_list;
  Global.GLOBAL_NOTICE_QUERY = result.notice_query;
  Global.GLOBAL_VERSION = result.version;
  Global.GLOBAL_AGE_QUERY = result.cadpa;
  Global.GLOBAL_PLATEFORM = true;
}

/** The shell wants to end the game. */
export function exitGame() {
  const { bridge } = nativeShell;
  if (!bridge?.bridge) return;
  bridge.log('native 退出游戏');
  PlatformManager.exitMiniProgram();
}

/** For hosts that need the engine before `first`. */
export function vivoinit() {
  GameWorld.instance.engineInit();
}
