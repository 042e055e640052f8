import { Global } from '../../../base/Global';
import { offered } from '../../../base/offered';
import { SkeletonCache } from '../../../base/SkeletonCache';
import type { HostMusic } from '../../../base/SoundManager';
import { PlatformManager } from '../../../boot/PlatformManager';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { priceOf } from '../../../boot/platform/payment';
import { queryOf } from '../../../boot/web';
import { http } from '../../../engine/http';
import { stage } from '../../../engine/stage';
import { store } from '../../../engine/store';
import { after } from '../../../engine/timers';
import { Msg } from '../../../net/Msg';
import type { BuyItemInfo } from '../../../net/records';
import { type Cashier, payInChat, payInCoins, withLogin } from './cashier';
import { loadFont } from './fonts';
import { resumeMusic } from './music';
import { keepStartFiles } from './startFiles';

/** What differs from one app with mini-games to the next. */
export interface App extends Cashier {
  music(object: string): HostMusic;
  /** Who has published the build that runs there. What the app can't do, he may; what both can, both do. */
  publisher(): HostAdapter | undefined;
}

/** The server counts a share with all friends once the sheet for it is there. */
const SHEET_TIME = 200;

const state = store(
  class {
    /** For which the customer service can be asked. */
    item?: BuyItemInfo;
  },
);

/** The adapter of an app with mini-games. */
export function appHost(app: App): HostAdapter {
  const { object, publisher } = app;
  const own = {
    afterEngineInit: keepStartFiles,
    loadFont: (path, done) => loadFont(object, path, done),
    onShow(info) {
      SkeletonCache.stamp = Global.now;
      publisher()?.onShow?.(info);
      resumeMusic();
    },
    onExitGame: () => PlatformManager.exitMiniProgram(),

    pay(item, count) {
      state.item = item;
      const pays = publisher()?.pay;
      if (pays) pays(item, count);
      else if (Global.BUY_CODE) payInChat(object, item, priceOf(item));
      else withLogin(object, () => payInCoins(app, item));
    },
    openCustomerService() {
      if (state.item) payInChat(object, state.item, priceOf(state.item));
    },

    share(how) {
      Msg.CG_SHARE_PLATFORM_FIRST_INVATE();
      publisher()?.share?.(how);
    },
    onShareTimeline() {
      after(state, 'shared', SHEET_TIME, () => Msg.CG_SHARE_PLATFORM_GROUP_SHAREOK());
      return publisher()?.onShareTimeline?.() ?? {};
    },
    sendShare2Php: tellInviter,

    // For the app's own script.

    setClipBoard(text: string) {
      offered(`${object}.setClipboardData`)?.({ data: text });
    },
    /** The app's button for the players' club, which lies above the game. */
    showClub() {
      const share = stage.screenWidth / Global.STAGE_WIGTH;
      offered('showClup')?.(...[520, 670, 80].map((length) => length * share));
    },
    hideClup: () => offered('hideClup')?.(),
  } satisfies HostAdapter & Record<string, unknown>;
  return new Proxy<HostAdapter>(own, {
    get: (_, hook) => Reflect.get(own, hook) ?? Reflect.get(publisher() ?? {}, hook),
  });
}

/** Whoever has sent the link that the player has followed hears that he is here. */
function tellInviter() {
  if (!Global.ownerOpenID) return;
  const invitation = {
    fxID: Global.ownerOpenID,
    fxSID: Global.ownerShareSid ?? '',
    sid: Global.GLOBAL_SERVER_ID,
    openidB: Global.GLOBAL_ACCOUNT,
    plt: Global.GAME_PLATFORM,
  };
  http.post(`${Global.GLOBAL_ENTRY_DOMAIN}game/checkWxShare.php`, queryOf(invitation), {
    type: 'application/x-www-form-urlencoded',
  });
}
