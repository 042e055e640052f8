import { Global } from '../base/Global';
import { GameWorld } from './GameWorld';
import { nativeShell, type ShellLogin, type ShellLoginResult, shellConfig } from './nativeShell';
import { PlatformManager } from './PlatformManager';

/** A channel whose players have accounts of their own there. */
const OWN_ACCOUNTS = 'ul';

/** The start. In the native shell the login waits for `enterGame`. */
export function first() {
  const shell = shellConfig();
  if (!shell) {
    GameWorld.instance.init();
    return;
  }
  console.log(`原生调用：${shell.system}`);
  const { bridge } = nativeShell;
  bridge?.create(shell.system === 'iOS');
  if (!bridge?.bridge) {
    console.warn('SdkBridge初始化失败');
    return;
  }
  bridge.initGame();
  GameWorld.instance.firstShow();
}

/** The native shell knows who plays. Its text also holds the player's tokens, so only harmless parts are logged. */
export function enterGame(text: string) {
  const { bridge } = nativeShell;
  if (!bridge?.bridge) return;
  const login = JSON.parse(text) as ShellLogin;
  const { channel_num: channel, version, lang, region, appid } = login;
  Global.GLOBAL_PF = bridge.isIos ? 'ios' : 'android';
  Global.GAME_PLATFORM = channel;
  Global.GLOBAL_MINI_GAME_VERSION = version;
  Global.GLOBAL_LANG = lang || 'cn';
  Global.GLOBAL_REGION = channel === OWN_ACCOUNTS ? 'VI' : region || 'CN';
  Global.GLOBAL_APPID = appid ?? Global.GLOBAL_APPID;
  bridge.log(`native 调用 ${JSON.stringify({ channel, version, lang, region })}`);
  const config = bridge.PLATFORM_CONFIG[channel];
  if (!config) {
    console.log('ios 调用没有配置渠道信息');
    return;
  }
  Global.GLOBAL_ENTRY_DOMAIN = config.serverUrl;
  bridge.login(login, (result) => {
    console.log('native login success');
    takeLogin(result, channel);
    GameWorld.instance.init();
  });
}

function takeLogin(result: ShellLoginResult, channel: string) {
  const { id, openid } = result.data;
  Global.GLOBAL_ACCOUNT = Global.GLOBAL_OPENID = channel === OWN_ACCOUNTS ? id : openid;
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
