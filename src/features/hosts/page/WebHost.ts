/*
 * Connects the game with the page around it through functions that the page offers by name.
 * afterEngineInit and onConnect hand callbacks to the page, whose answers go into hostTold, into
 * Global or on to the server. The remaining methods carry wishes, reports and texts outward. A
 * function is looked up at the moment of each call, so the page may lack it without breaking the
 * game.
 */
import { Global } from '../../../base/Global';
import { Lang } from '../../../base/Lang';
import { offered } from '../../../base/offered';
import { ServerMainPanel } from '../../../boot/login/ServerMainPanel';
import { ChannelTests } from '../../../boot/platform/ChannelTests';
import type { CheckedText } from '../../../boot/platform/hooks';
import { hostTold } from '../../../boot/platform/hostTold';
import { settings } from '../../../boot/platform/settings';
import { judge, SENSITIVE, type Verdict } from '../../../boot/platform/wordChecks';
import { jsonOf, withQuery } from '../../../boot/web';
import { http } from '../../../engine/http';
import { Msg } from '../../../net/Msg';
import { sayNotOpen } from '../../../uikit/entry';
import { fieldsOf, say } from '../answers';
import { ANSWER } from '../sdk';
import { wordCheck, written } from '../words';
import { hoursOnline, roleReports } from './reports';

/** Tells the page, or asks it for something that it may not have. */
const ask = (name: string, ...given: unknown[]) => void offered(name)?.(...given);
/**
 * Takes no arguments, so whatever a caller passes is kept from the page.
 */
const asks = (name: string) => () => ask(name);
/** What the player wants to see there. */
const open = (name: string, ...given: unknown[]) => void offered(name, sayNotOpen)(...given);
/**
 * Unlike asks, this falls back to sayNotOpen when the page lacks the function, as a player who
 * pressed something expects a reply.
 */
const opens = (name: string) => () => open(name);

/** A state as the page tells it; -1 is none. */
const stateOf = (value: unknown) => (Number.isInteger(Number(value ?? -1)) ? Number(value ?? -1) : -1);
/** Hands on a state that is one. */
const told = (moment: { come(state: number): void }) => (value: unknown) => {
  // "2" gives 2, while null, "x" and 1.5 give -1 and are dropped. 0 is a state and is handed on.
  const state = stateOf(value);
  if (state > -1) moment.come(state);
};

/**
 * These events share one function of the page, which tells them apart by its first argument.
 */
const toldByName = (name: string) => () => ask('postMessageByIdentify', name);

const UNFIT = '内容中包含敏感字符';
/**
 * The list gives the page's function and its arguments in order, with ANSWER in the place of the
 * callback. pass must be the boolean true; the text "true" is a refusal, told with the page's msg
 * or else SENSITIVE.
 */
const checkContent = wordCheck(['checkContent', written.text, written.scene, ANSWER], ({ data, msg }, text) =>
  fieldsOf(data).pass === true ? { text } : String(msg || SENSITIVE),
);

/** The publisher's page around the game. Whatever it offers stands there as a function, and each may be missing. */
export class WebHost {
  static afterEngineInit() {
    // getFocusState decides for the whole group: without it, the functions asked for below are
    // left alone too.
    if (!offered('getFocusState')) return;
    ask('showChangeAccount', (state: unknown) => ServerMainPanel.instance.onShowChangeAccount(stateOf(state)));
  }

  static onConnect() {
    // Comes before the check for getFocusState, so it is asked on every page that has it. Here -1
    // is not dropped but stored and sent to the server.
    ask('getAdultState', (state: unknown) => {
      Global.fcmState = stateOf(state);
      Msg.CG_FMC_STATE(Global.fcmState);
    });
    if (!offered('getFocusState')) return;
    ask('getFocusState', told(hostTold.follows));
    ask('showBindPhone', told(hostTold.hasPhone));
    ask('openShare', (isOffered: unknown) => {
      // The channel is tested when the page answers, not when it is asked, so a later answer goes
      // by the app id of that time.
      if (!ChannelTests.isZUDurnak()) hostTold.offersSharing.come(!!isOffered);
    });
    ask('setShareBack', (isDone: unknown) => {
      if (isDone) WebHost.onShared();
    });
    ask('showVipService', (state: unknown, info: unknown) => {
      // Without the first half, a missing setting would match a missing app id.
      const isMeant = !!settings.vipServiceApp && settings.vipServiceApp === Global.GLOBAL_APPID;
      if (isMeant) hostTold.service.come(stateOf(state), String(fieldsOf(info).vipText ?? ''));
    });
    // No told() here: -1 reaches the listeners and they must expect it.
    ask('showDownloadCLient', (state: unknown) => hostTold.hasClient.come(stateOf(state)));
    // Just the number 1 is a yes; 2 or true comes through as false.
    ask('isShowVIP', (flag: unknown) => hostTold.offersSuperVip.come(flag === 1));
  }

  /**
   * Those who listen in the client hear of it before the server does.
   */
  private static onShared() {
    hostTold.hasShared.come();
    Msg.CG_DAILYSHARE_SET(1, Global.GAME_PLATFORM, Global.GLOBAL_APPID, 2);
  }

  static share = opens('showShare');
  static appSvip = opens('showVIP');
  static changeAccount = opens('changeAccount');
  static platORCode = opens('showCode');
  /**
   * Calls the same function as platORCode, but stays silent when it is missing.
   */
  static bookmark = asks('showCode');
  static fcm = opens('showAdult');
  static loginout = asks('logout');
  static startH5Download = opens('startMicroDownload');
  static getEventMethod = asks('getEventMethod');
  static onLoginError = asks('loginError');
  static onExitGame = asks('loginError');
  static openOnlineUrl(url: string) {
    ask('openOnlineUrl', url);
  }

  static showSocialView = toldByName('showSocialView');
  static requestStoreReview = toldByName('requestStoreReview');
  static openCs = toldByName('openCs');
  static bindEmail = toldByName('bindEmail');
  static openUrl(url: string) {
    ask('postMessageByIdentify', 'openUrl', { url });
  }
  /**
   * Type 13 with value 2 sends { vip_level: 2 }, and level 0 counts too. Otherwise the spread of
   * an empty list leaves the argument out altogether.
   */
  static breakPoint(type: number, name: string, value: number) {
    const isVip = type === 13 && value >= 0;
    ask('postMessageByIdentify', name, ...(isVip ? [{ vip_level: value }] : []));
  }

  static bindPhone() {
    open('bindPhone', (result: unknown) => {
      const { code, showMessage, message } = fieldsOf(result);
      // Code 0 is success and sets the state to 1; any other code, or none, shows what the page
      // said.
      if (code === 0) hostTold.hasPhone.come(1);
      else say(showMessage, message);
    });
  }
  /** The page calls this itself. */
  static onBindkEmailCallback(_state: unknown, answer: unknown) {
    // The answer arrives as JSON text, and its msg goes through Lang before it is shown.
    const { code, msg } = fieldsOf(jsonOf(String(answer)));
    if (code !== 0) say(Lang.getLang(String(msg ?? '')));
  }

  // Reports

  static reportEnterCreate() {
    ask('ferbReport', roleReports.enterCreate());
  }
  static reportCreate() {
    ask('ferbReport', roleReports.create());
  }
  static reportLogin() {
    ask('ferbReport', roleReports.enterGame());
  }
  static reportLevelUp() {
    ask('ferbReport', roleReports.levelUp());
  }
  static reportOnlineTime(seconds: number) {
    // Seconds become half-hour steps: 5400 are three half hours, reported as 1.5.
    ask('ferbReport', roleReports.online(hoursOnline(seconds)));
  }
  static reportChatMessage(text: string, chatType: number) {
    const { GLOBAL_REPORT_CHAT: address } = Global;
    // The service's address takes precedence, and then the page hears nothing. The two count
    // places differently: chat type 5 goes to the service as 3, but to the page as 5.
    if (address) http.get(withQuery(address, roleReports.chat(text, chatType)));
    else ask('reportChat', { msg: text, cType: chatType });
  }
  static dombiChatContent(text: string) {
    ask('dombiChatContent', roleReports.written(text));
  }

  // What players write

  static dombiCheckChatContent(text: string, done: (result: CheckedText) => void, scene = 2) {
    checkContent(text, done, scene);
  }
  static checkFennickUic(content: string, source: string, done: (result: CheckedText) => void) {
    const question = { openId: Global.GLOBAL_APPID, group: String(Global.GLOBAL_SERVER_ID), content, source };
    // Turns the page's callback into a promise for judge(). A missing function settles it with
    // undefined, which is neither a pass nor a refusal text. Just the number 1 passes the content.
    const verdict = new Promise<Verdict>((tell) => {
      const miss = () => tell(undefined);
      const take = (_info: unknown, isFine: unknown) => tell(isFine === 1 ? { text: content } : UNFIT);
      offered('checkFennickUic', miss)(question, take);
    });
    judge(verdict, done);
  }
}
