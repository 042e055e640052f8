import { Channel, HostKind } from '../../src/boot/platform/codes';
import type { HostPlan } from './Host';

type Tell = (...told: unknown[]) => void;
const ignore = () => {};

/** A publisher's page: functions that stand there by their names. */
export const publisherPage: HostPlan = {
  name: 'A publisher’s page',
  kind: HostKind.TORNVEIL,
  channels: [Channel.ZUHF, Channel.KP, Channel.DOMBI, Channel.ZU, Channel.NK],
  open({ page, server, account, known, app, tellServer, openCashier }) {
    /** Whom the page tells when something has changed. */
    const listeners: Record<string, Tell> = {};
    const state = (name: string) => (tell: Tell) => {
      listeners[name] = tell;
      tell(known[name] ?? 0);
    };
    const done = (name: string) => {
      known[name] = 1;
      tellServer(`practice/done?what=${name}&account=${encodeURIComponent(page.Global.getAccount() || account)}`);
    };
    const yesOrNo = { agrees: (tell: Tell) => tell(1), refuses: (tell: Tell) => tell(0) };
    return {
      functions: {
        showChangeAccount: yesOrNo,
        getAdultState: yesOrNo,
        getFocusState: state('follows'),
        showBindPhone: state('hasPhone'),
        openShare: { agrees: (tell: Tell) => tell(true), refuses: (tell: Tell) => tell(false) },
        setShareBack(tell: Tell) {
          listeners.shared = tell;
        },
        showVipService: {
          agrees: (tell: Tell) => tell(1, { vipText: 'QQ:10001' }),
          refuses: (tell: Tell) => tell(0),
        },
        showDownloadCLient: state('hasClient'),
        isShowVIP: yesOrNo,
        bindPhone: {
          agrees(tell: Tell) {
            done('hasPhone');
            tell({ code: 0 });
          },
          refuses: (tell: Tell) => tell({ code: 1, message: 'This <b>code</b> is wrong' }),
        },
        checkContent: {
          agrees: (_text: string, _scene: number, tell: Tell) => tell({ data: { pass: true } }),
          refuses: (_text: string, _scene: number, tell: Tell) =>
            tell({ data: { pass: false }, msg: 'Mind your words' }),
        },
        checkFennickUic: {
          agrees: (_question: object, tell: Tell) => tell('', 1),
          refuses: (_question: object, tell: Tell) => tell('', 0),
        },
        loadPayPage: (purchase: string) => openCashier(Object.fromEntries(new URLSearchParams(purchase))),
        showVIP: ignore,
        changeAccount: ignore,
        showCode: ignore,
        showShare: ignore,
        showAdult: ignore,
        logout: ignore,
        loginError: ignore,
        startMicroDownload() {
          done('hasClient');
          listeners.hasClient?.(1);
        },
        getEventMethod: ignore,
        ferbReport: ignore,
        reportChat: ignore,
        dombiChatContent: ignore,
        openOnlineUrl: ignore,
        postMessageByIdentify: ignore,
      },
      beforeGame() {
        const { Global, PlatformManager } = page;
        Global.GLOBAL_APPID = app || Global.GLOBAL_APPID;
        Global.GLOBAL_ENTRY_DOMAIN = server;
        PlatformManager.settings.vipServiceApp = Global.GLOBAL_APPID;
      },
      reports: {
        'The player follows the publisher': () => {
          done('follows');
          listeners.follows?.(1);
        },
        'His phone is bound': () => {
          done('hasPhone');
          listeners.hasPhone?.(1);
        },
        'He has told his friends': () => listeners.shared?.(true),
      },
    };
  },
};
