import { Global } from '../../../base/Global';
import { Lang } from '../../../base/Lang';
import type { LoginFailure, ShellLogin, ShellLoginResult } from '../../../boot/nativeShell';
import { sayClosed } from '../../../boot/platform/payment';
import { settings } from '../../../boot/platform/settings';
import { below, jsonOf, serviceAt, withQuery } from '../../../boot/web';
import { guard, reportFailure } from '../../../engine/errors';
import { http } from '../../../engine/http';
import type { BuyItemInfo } from '../../../net/records';
import { sayNotOpen } from '../../../uikit/entry';
import { ifSure } from '../../../uikit/ifSure';
import { Toast } from '../../../uikit/Toast';
import { orderId, orderNo, orderQuery, paymentRecord, roleRecord } from './records';
import { type ShellObject, shellClasses } from './shellClasses';

interface Channel {
  readonly serverUrl: string;
  /** Where it says who the player is: on Android and, if that is elsewhere, on iOS. */
  readonly authUrl: readonly string[];
  /** What goes into the places there, before the client's version. */
  readonly values: readonly (keyof ShellLogin)[];
}

const channel = (name: keyof typeof settings.shellServices, authUrl: string[], ...values: (keyof ShellLogin)[]) => ({
  get serverUrl() {
    return settings.shellServices[name];
  },
  authUrl,
  values,
});

/** What the shell has to do after a login that its channel did not accept. */
const REFUSED = 1;

/** The phone app around the game: it knows the player, takes his money and tells its channel about him. */
export class SdkBridge {
  /** The shell's own object. Without it nothing reaches the shell. */
  static bridge?: ShellObject;
  static isIos = false;

  static readonly PLATFORM_CONFIG: Readonly<Record<string, Channel>> = {
    vo: channel(
      'vo',
      ['vo/auth.php?cchid={1}&appid={2}&access_token={3}&v={4}', 'vo/ios/auth.php?uid={1}&appid={2}&token={3}&v={4}'],
      'gid',
      'appid',
      'access_token',
    ),
    ul: channel('ul', ['ult/auth.php?token={1}&v={2}'], 'token'),
  };

  /** Calls the shell, which may answer. Where it can't do that, `otherwise` runs. */
  static NM(method: string, argument?: string, otherwise = () => {}): unknown {
    const { bridge, isIos } = SdkBridge;
    const given = argument === undefined ? [] : [argument];
    if (!bridge) return undefined;
    try {
      return bridge.call(isIos ? `${method}:` : method, ...given);
    } catch (error) {
      reportFailure(error);
      return otherwise();
    }
  }
  private static tell = (method: string, what: object, otherwise?: () => void) =>
    void SdkBridge.NM(method, JSON.stringify(what), otherwise);

  // Start and login

  static create(isIos: boolean) {
    SdkBridge.isIos = isIos;
    const classes = shellClasses();
    if (!classes) console.warn('SdkBridge init method only used by native!!');
    SdkBridge.bridge = classes && guard(() => classes.create(isIos ? 'JSBridge' : 'demo.JSBridge'));
  }

  static initGame() {
    console.log('initGame:::');
    Global.GAME_PLATFORM = String(SdkBridge.NM('initedGameEngine', '') || 'vo');
  }

  static getLoginVerifyUrl(login: ShellLogin): string {
    const { serverUrl, authUrl, values } = SdkBridge.PLATFORM_CONFIG[Global.GAME_PLATFORM];
    const given = [...values.map((name) => login[name]), Global.GLOBAL_MINI_GAME_VERSION];
    const path = (SdkBridge.isIos && authUrl[1]) || authUrl[0];
    const query = path.replace(/\{([1-9]\d*)\}/g, (_, place) => encodeURIComponent(given[place - 1] || ''));
    return below(serverUrl, query);
  }

  static async login(
    login: ShellLogin,
    onSuccess: (result: ShellLoginResult) => void,
    failed: (why: LoginFailure) => void,
  ) {
    console.log('sdklogin:::');
    // Some keys open only once.
    const reply = await http.get(SdkBridge.getLoginVerifyUrl(login));
    const answer = (reply.ok && jsonOf(reply.text)) as Partial<ShellLoginResult & { result: number }> | undefined;
    if (answer?.result === 0 && (answer.data?.openid || answer.data?.id)) {
      console.log('sdklogin success::');
      onSuccess(answer as ShellLoginResult);
      SdkBridge.NM('startLogin', login.channel_num);
    } else if (answer?.result) {
      SdkBridge.logout(REFUSED);
      failed('refused');
    } else failed('silent');
  }

  static logout(code = 0) {
    SdkBridge.NM('logout', String(code));
  }
  static onLoginError() {
    SdkBridge.logout();
  }
  static changeAccount() {
    SdkBridge.NM('changeAccount', undefined, sayNotOpen);
  }
  static swithServer() {
    SdkBridge.NM('switchServer', undefined, sayNotOpen);
  }
  static deleteAccount() {
    SdkBridge.NM('deleteAccount', undefined, sayNotOpen);
  }
  static cancleAccount() {
    SdkBridge.NM('cancleAccount');
  }
  /** The way out is the way out for good. */
  static onExitGame() {
    ifSure(['注销账号后，角色和道具都无法恢复。确定注销吗？'], SdkBridge.deleteAccount);
  }

  // Payment

  static async pay(item: BuyItemInfo) {
    if (!Lang.checkVI()) {
      SdkBridge.tell('pay', paymentRecord(item, orderId(item), item.name), sayClosed);
      return;
    }
    const order = orderNo(item);
    const address = withQuery(serviceAt('ult/sync_order.php'), orderQuery(item, order, SdkBridge.isIos));
    // Asked for twice, it would be two orders.
    const reply = await http.get(address);
    const answer = (reply.ok && jsonOf(reply.text)) as { status?: unknown } | undefined;
    const ipa = item.desc || item.name;
    if (answer?.status === 'success') SdkBridge.tell('pay', { ...paymentRecord(item, order, ipa), ipa }, sayClosed);
    else Toast.show('获取订单失败');
  }

  /** In the stores of other countries. */
  static sdkPay(sku: string, customer: string, serverId: number, addition: string, level: number, cmd: string) {
    SdkBridge.tell('sdkPay', { sku, customer, serverId, addition, level, cmd });
  }

  // Reports and services

  static report(action: string) {
    SdkBridge.tell('uploadRole', roleRecord(action));
  }
  static reportCreate() {
    SdkBridge.report('create_role');
  }
  static reportLevelUp() {
    SdkBridge.report('level_up');
  }
  static reportLogin() {
    SdkBridge.report('enterGame');
  }
  static reportChangeName() {
    SdkBridge.report('change_name');
  }
  static fcm() {
    SdkBridge.NM('realName', '', sayNotOpen);
  }
  static versionInfo() {
    const { recordLookup: url } = settings;
    if (url) SdkBridge.tell('event', { event: 'openUrl', data: { url } });
  }
  static log(text: string) {
    SdkBridge.NM('log', text);
  }

  // What shells with a tracking service can be told

  static event_custom(name: string, value: unknown) {
    SdkBridge.tell('event_custom', { name, value });
  }
  static event_login(data: object) {
    SdkBridge.tell('event_login', data);
  }
  static event_complete_registration(data: object) {
    SdkBridge.tell('event_complete_registration', data);
  }
  static event_Role_vipLevelUp(data: object) {
    SdkBridge.tell('event_vip_achieved', data);
  }
  static event_level_achieved(data: object) {
    SdkBridge.tell('event_level_achieved', data);
  }
  static event_start_trial(price: number, currency: string) {
    SdkBridge.tell('event_start_trial', { price, currency });
  }
  static event_add_to_wishlist(...goods: Goods) {
    SdkBridge.tell('event_add_to_wishlist', named(goods));
  }
  static event_add_to_cart(...goods: Goods) {
    SdkBridge.tell('event_add_to_cart', named(goods));
  }
  static event_purchase(...goods: Goods) {
    SdkBridge.tell('event_purchase', named(goods));
  }
  static event_tutorial_completion() {
    SdkBridge.tell('event_tutorial_completion', {});
  }
  static event_achievement_unlocked() {
    SdkBridge.tell('event_achievement_unlocked', {});
  }
  static event_add_payment_info() {
    SdkBridge.tell('event_add_payment_info', {});
  }
}

type Goods = [price: number, content_id: string, currency: string, quantity: number];
const named = ([price, content_id, currency, quantity]: Goods) => ({ price, content_id, currency, quantity });
