import { Global } from '../../../base/Global';
import { offered } from '../../../base/offered';
import { SkeletonCache } from '../../../base/SkeletonCache';
import type { HostMusic } from '../../../base/SoundManager';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { type HostService, hostTold } from '../../../boot/platform/hostTold';
import { priceOf, sayClosed } from '../../../boot/platform/payment';
import { queryOf, serviceAt } from '../../../boot/web';
import { http } from '../../../engine/http';
import { stage } from '../../../engine/stage';
import { store } from '../../../engine/store';
import { after } from '../../../engine/timers';
import { Msg } from '../../../net/Msg';
import type { BuyItemInfo } from '../../../net/records';
import { leaveApp, withLogin } from '../appLogin';
import { plainCard, sendCard } from '../cards';
import { inApp } from '../inApp';
import { onPaid, payInCoins } from './cashier';
import { addShortcut, lookForShortcut } from './desktop';
import { loadFont } from './fonts';
import { pauseMusic, resumeMusic } from './music';
import { notePurchase } from './paidReports';
import { keepStartFiles } from './startFiles';

/** What differs from one app with mini-games to the next. */
export interface App {
  /** Its own way to play music, if the game can't. */
  music?: HostMusic;
  /** Music plays on while the player is away, unless it is ended. */
  playsOn?: true;
  /** How many of the app's own coins are a yuan. Without them only publishers take money. */
  coins?(): number;
  /** Says why there are no coins on this device. */
  refuse?(): void;
  /** Asks the customer service for a way to pay. */
  chat?(item: BuyItemInfo): void;
  /** Which cards the server counts: those that the player sends to friends, and those that all of them see. */
  counts?: readonly ('sent' | 'seen by all')[];
  /** What else it does when the player comes, also again. */
  onShow?(): void;
  /** How it is told which game it puts on the player's desktop, if it does not know. */
  shortcut?(): object;
  /** Who speaks for the publisher of the build. What both can do the app does, and leaves his part to him. */
  publisher(): HostAdapter | undefined;
  /** What its rules don't allow. */
  lacks?: readonly (keyof HostAdapter)[];
  /** What some channels have for everybody. */
  services?: readonly (readonly [isThere: () => boolean, service: HostService])[];
}

/** The server counts a card that all friends see once the app has asked where to put it. */
const CARD_TIME = 200;

const state = store(
  class {
    /** For which the customer service can be asked. */
    item?: BuyItemInfo;
  },
);

/** The adapter of an app with mini-games. */
export function appHost(app: App): HostAdapter {
  const { coins, refuse, chat = sayClosed, counts = [], shortcut, publisher, lacks = [], services = [] } = app;
  const own = {
    afterEngineInit: keepStartFiles,
    loadFont,
    onShow(info) {
      SkeletonCache.stamp = Global.now;
      app.onShow?.();
      publisher()?.onShow?.(info);
      lookForShortcut(shortcut?.());
      resumeMusic();
    },
    onHide() {
      if (app.playsOn) pauseMusic();
    },
    onConnect() {
      for (const [isThere, service] of services) if (isThere()) hostTold.offersService.come(service);
    },
    onExitGame: leaveApp,

    pay(item, count) {
      state.item = item;
      const pays = publisher()?.pay;
      if (pays) pays(item, count);
      else if (Global.BUY_CODE || !coins) chat(item);
      else withLogin(() => payInCoins(item, coins(), refuse));
    },
    openCustomerService(item = state.item) {
      if (item) chat(item);
    },
    /** The app's own script may know it sooner. */
    onPaySuccess() {
      if (state.item && coins) onPaid(notePurchase(priceOf(state.item) * coins(), state.item.buyID));
    },

    /** Publishers may do all of this themselves; most only say what is on the card. */
    share(how) {
      const { share, onShareAppMessage = plainCard } = publisher() ?? {};
      if (share) share(how);
      else if (sendCard(onShareAppMessage()) && counts.includes('sent')) Msg.CG_SHARE_PLATFORM_FIRST_INVATE();
    },
    onShareTimeline() {
      if (counts.includes('seen by all')) {
        after(state, 'shared', CARD_TIME, () => Msg.CG_SHARE_PLATFORM_GROUP_SHAREOK());
      }
      return publisher()?.onShareAppMessage?.() ?? {};
    },
    sendShare2Php: tellInviter,
    addDesktop: (done) => addShortcut(shortcut?.(), done),

    // For the app's own script.

    setClipBoard(text: string) {
      inApp('setClipboardData')?.({ data: text });
    },
    /** The app's button for the players' club, which lies above the game. */
    showClub() {
      const share = stage.screenWidth / Global.STAGE_WIGTH;
      offered('showClup')?.(...[520, 670, 80].map((length) => length * share));
    },
    hideClup: () => offered('hideClup')?.(),
  } satisfies HostAdapter & Record<string, unknown>;
  return new Proxy<HostAdapter>(own, {
    get(_, hook) {
      if (lacks.some((lacking) => lacking === hook)) return undefined;
      return Reflect.get(own, hook) ?? Reflect.get(publisher() ?? {}, hook);
    },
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
  http.post(serviceAt('game/checkWxShare.php'), queryOf(invitation), {
    type: 'application/x-www-form-urlencoded',
  });
}
