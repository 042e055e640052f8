import { Global } from '../base/Global';
import { isWelcome } from './hosts';

/**
 * Takes what a publisher's page says about the player. Without a host nobody has logged the player in, and the debug
 * login comes.
 */
export function readQuery(search: string) {
  // Keys and tokens hold a plus that stands for itself.
  const query = new URLSearchParams(search.replaceAll('+', '%2B'));
  const value = (name: string) => query.get(name) ?? '';
  if (query.has('lang')) Object.assign(globalThis, { GLOBAL_LANG: value('lang') });
  const host = value('host');
  if (!host || !isWelcome(host)) return;
  Global.GLOBAL_LOG_LOGIN = `${host}/game/login.php`;
  Global.GLOBAL_ALL_SERVER_LIST = Global.GLOBAL_LAST_SERVER_LIST = `${host}/game/getServerList.php`;
  Global.GLOBAL_PF = value('pf');
  Global.GAME_PLATFORM = value('platform');
  Global.GLOBAL_ACCOUNT = value('account');
  Global.GLOBAL_TIMESTAMP = value('timestamp');
  Global.GLOBAL_USER_IP = value('ip');
  Global.GLOBAL_AUTHKEY = value('authkey');
  Global.GLOBAL_MINI_GAME_VERSION = Number.parseInt(value('v'), 10) || 1;
  Global.GLOBAL_PLATEFORM = true;
}

/** For another language: texts, fonts and pictures are all loaded for one. It is the player's choice from now on. */
export function loadPageAgain() {
  const page = globalThis.location;
  if (!page) return;
  const address = new URL(page.href);
  address.searchParams.delete('lang');
  page.replace(address);
}
