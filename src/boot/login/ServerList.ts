import { Global, type ServerEntry } from '../../base/Global';
import { http } from '../../engine/http';
import { store } from '../../engine/store';
import { after, stop } from '../../engine/timers';
import { LoadingScreen } from '../LoadingScreen';
import { jsonOf, withQuery } from '../web';
import { cmp, make, pagesOf, STATUS3 } from './serverEntry';

/** Until it asks again by itself. */
const PAUSE = 3000;

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** The servers that the player can choose from, and the one to begin with. */
export const ServerList = store(
  class {
    all: readonly ServerEntry[] = [];
    /** Those played last, the latest first. */
    last: readonly ServerEntry[] = [];
    private index2datas = pagesOf([]);
    private turn = 0;

    /** Asks for both lists until they are there, and at once when the player wants to. Then it calls `ready`. */
    async query(ready: () => void) {
      const screen = LoadingScreen.instance;
      const turn = ++this.turn;
      stop(this, 'again');
      if (!screen.inStage()) screen.open('', '', false, true);
      const [all, last] = await Promise.all([
        this.fetch('all', Global.GLOBAL_ALL_SERVER_LIST),
        this.fetch('last', Global.GLOBAL_LAST_SERVER_LIST),
      ]);
      if (turn !== this.turn) return;
      if (all && last && this.take(all, last)) {
        screen.recover();
        ready();
        return;
      }
      const again = () => this.query(ready);
      screen.fail('服务器列表加载失败，请检查网络后重试', again);
      after(this, 'again', PAUSE, again);
    }

    /** 0 is for those played last, then come the areas. */
    getDatas(page: number): readonly ServerEntry[] | undefined {
      return page === 0 ? this.last : this.index2datas.get(page);
    }

    /** Tells the login service where the player plays. */
    sendLogin2php(server: number) {
      const { GLOBAL_LOG_LOGIN: address, GLOBAL_ACCOUNT: ac, GLOBAL_APPID: appid } = Global;
      if (address) http.get(withQuery(address, { ac, sid: server, appid }), { retries: 2 });
    }

    private async fetch(lst: 'all' | 'last', address: string): Promise<ServerEntry[] | undefined> {
      const query = {
        lst,
        ac: Global.GLOBAL_ACCOUNT,
        plt: Global.getPfString(),
        v: Global.GLOBAL_MINI_GAME_VERSION,
        platform: Global.GAME_PLATFORM,
        appid: Global.GLOBAL_APPID,
      };
      const reply = await http.get(withQuery(address, query));
      const servers = reply.ok ? jsonOf(reply.text) : undefined;
      return Array.isArray(servers) ? servers.filter(isRecord).map(make) : undefined;
    }

    /** False when there is no server to begin with. Those who have not played yet get the latest that is open. */
    private take(all: readonly ServerEntry[], last: readonly ServerEntry[]) {
      this.all = all;
      this.last = last;
      this.index2datas = pagesOf(all);
      const latest = all.toSorted(cmp);
      const first =
        last[0] ?? latest.find(({ isCreaterRole, status }) => isCreaterRole && status !== STATUS3) ?? latest[0];
      if (!first) return false;
      Global.last0 = first;
      Global.setServerData(first);
      return true;
    }
  },
);
