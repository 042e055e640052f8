// The game in a page of its own.
import './main';
import { Global } from './base/Global';
import { Lang } from './base/Lang';
import { offered } from './base/offered';
import { readQuery, takeQuery } from './boot/pageQuery';
import { loader } from './engine/loader';
import { page } from './engine/page';
import { surround } from './engine/surroundings';

declare const first: () => void;
/** Of a page that was built with its resources: lists of them by language, and whether AVIF can be read. */
declare const fileLists: Readonly<Record<string, string>> | null;
declare const readsAvif: Promise<boolean>;

surround(page);

// The game has come, and speaks for itself.
document.getElementById('missing')?.remove();

// Whoever serves the page is the first to ask for a game server.
const { protocol, host, hostname, port } = location;
Global.GLOBAL_IP = `${protocol.replace('http', 'ws')}//${host}/`;
Global.DEFAULT_LOGIN_IP = hostname;
Global.DEFAULT_LOGIN_PORT = Number(port) || Global.DEFAULT_LOGIN_PORT;

if (typeof fileLists !== 'undefined' && fileLists) {
  loader.listPath = () => fileLists[Lang.getAssetsLang()];
  loader.readsTight = readsAvif;
}

readQuery(takeQuery());
// The host's own script has the last word. It finds `Global` and `PlatformManager` by their names.
offered('beforeGame')?.();
first();
