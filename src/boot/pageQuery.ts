import { Global } from '../base/Global';
import { smallGameOf } from '../data/SmallGame';
import { welcomed } from './hosts';
import { below } from './web';

/**
 * Takes what a publisher's page says about the player. Without a host nobody has logged the player in, and the debug
 * login comes.
 */
export function readQuery(search: string) {
  // Keys and tokens hold a plus that stands for itself.
  const query = new URLSearchParams(search.replaceAll('+', '%2B'));
  const value = (name: string) => query.get(name) ?? '';
  if (query.has('lang')) Object.assign(globalThis, { GLOBAL_LANG: value('lang') });
  if (query.has('smallGame')) Global.SMALL_GAME_ID = smallGameOf(value('smallGame'));
  const host = value('host') && welcomed(value('host'));
  if (!host) return;
  Global.GLOBAL_LOG_LOGIN = below(host, 'game/login.php');
  Global.GLOBAL_ALL_SERVER_LIST = Global.GLOBAL_LAST_SERVER_LIST = below(host, 'game/getServerList.php');
  Global.GLOBAL_PF = value('pf');
  Global.GAME_PLATFORM = value('platform');
  Global.GLOBAL_ACCOUNT = value('account');
  Global.GLOBAL_TIMESTAMP = value('timestamp');
  Global.GLOBAL_USER_IP = value('ip');
  Global.GLOBAL_AUTHKEY = value('authkey');
  Global.GLOBAL_MINI_GAME_VERSION = Number.parseInt(value('v'), 10) || 1;
  Global.GLOBAL_PLATEFORM = true;
}

const KEY = /([?&])(authkey=[^&]*)&?/;

/**
 * What the page's address says, with the login's key. From then on the key is no longer there: whoever shows friends the
 * address of his game does not give them his account. This tab keeps it for when the page is loaded again.
 */
export function takeQuery(): string {
  const { pathname, search, hash } = location;
  const [, , given] = KEY.exec(search) ?? [];
  if (given) history.replaceState(given, '', pathname + search.replace(KEY, '$1') + hash);
  return `${search}&${given ?? history.state ?? ''}`;
}

/** For another language: texts, fonts and pictures are all loaded for one. It is the player's choice from now on. */
export function loadPageAgain() {
  const { location: page, history: visits } = globalThis;
  if (!page) return;
  const { pathname, search, hash } = page;
  // Going to an address that differs in nothing, or only behind its "#", would load nothing.
  visits.replaceState(visits.state, '', pathname + search.replace(/([?&])lang=[^&]*&?/, '$1') + hash);
  page.reload();
}
