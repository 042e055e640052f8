import { Global } from '../base/Global';
import { offered } from '../base/offered';
import { clipboard } from '../engine/clipboard';
import { clock, randomInt } from '../engine/clock';
import { store } from '../engine/store';
import { surroundings } from '../engine/surroundings';
import { receive } from '../net/receive';
import type { PfSystemCloseInfo } from '../net/records';
import { Toast } from '../uikit/Toast';
import { ChannelTests } from './platform/ChannelTests';
import { HostKind } from './platform/codes';
import { askHost, type CheckedText, hooks, logics } from './platform/hooks';
import { pay } from './platform/payment';
import { settings } from './platform/settings';
import { chatFilterDurnak, chatFilterKP, chatFilterRuntel, checkWords } from './platform/wordChecks';

/** Hosts hear of a change of power at most this often. */
const POWER_PAUSE = 15_000;

const state = store(
  class {
    pfSystemCloseList: readonly PfSystemCloseInfo[] = [];
    lastPowerReport = Number.NEGATIVE_INFINITY;
  },
);

/** Where the loading screen shows the channel's own logo. */
interface LogoPlace {
  x: number;
  y: number;
  path: string;
}

/** How hosts of each kind end the game. */
const exits: Readonly<Record<string, string>> = {
  [HostKind.WX_MINI_GAME]: 'wx.exitMiniProgram',
  [HostKind.QQ_MINI_GAME]: 'qq.exitMiniProgram',
  [HostKind.BILI_MINI_GAME]: 'bl.exitMiniProgram',
  [HostKind.KS_MINI_GAME]: 'ks.exitMiniProgram',
  [HostKind.ALIPAY_GAME]: 'my.exitProgram',
};

class Platform extends ChannelTests {
  static readonly logics = logics;
  static readonly settings = settings;
  static pay = pay;
  static checkWords = checkWords;
  static chatFilterKP = chatFilterKP;
  static chatFilterRuntel = chatFilterRuntel;
  static chatFilterDurnak = chatFilterDurnak;
  /** Some pages check texts themselves, and put this here. */
  static textFilter?: (text: string, done: (text: string, flag: number) => void, server: number, scene: number) => void;

  // Pictures and colours of the channel

  static getServerPath() {
    return `server/${Platform.serverPicture()}.jpg`;
  }

  private static serverPicture() {
    const inWx = Platform.isWxgame();
    if (Platform.iswxSelvane()) return 'Selvane';
    if (Platform.isDombi()) return 'dombi';
    if (Platform.isPELV2() || Platform.isPELV2DM()) return inWx ? 'pelv2' : 'pelv2_h5';
    if (Platform.isPELV8()) return Platform.isPELV8_2() ? 'pelv8_2' : Platform.isPELV8_3() ? 'pelv8_3' : 'pelv8';
    if (Platform.isPELV7()) return 'pelv7';
    if (Platform.isPELV6()) return inWx ? 'pelv6' : 'pelv6_h5';
    if (Platform.isPELV13()) return 'pelv13';
    return Platform.isMy() ? 'my' : 'bg';
  }

  static getServerTextColor() {
    return Platform.iswxSelvane() || Platform.isPELV8() ? '#d9cccc' : '#5a5a5a';
  }

  static getServerText5Color() {
    return Platform.isPELV9() ? '#d45647' : '#5a5a5a';
  }

  static getLoadingPathHead() {
    const own = Platform.loadingPicture();
    return own ? `assets/image/${own}.jpg` : 'assets/image/login1.jpg';
  }

  private static loadingPicture() {
    if (Platform.iswxSelvane()) return 'Selvane';
    if (Platform.isPELV8()) return `pelv8_${randomInt(1, 2)}`;
    if (Platform.isPELV7()) return 'pelv7';
    if (Platform.isPELV5() && Platform.isIOS()) return 'pelv5';
    return Platform.isVo() ? 'vo' : undefined;
  }

  static getLoadingLogoPath(): LogoPlace | undefined {
    return Platform.isDYPELV8() ? { x: 20, y: 30, path: 'assets/image/logo_dy_pelv8.png' } : undefined;
  }

  // Panels that the server closes for the channel

  static GC_PF_SYTEM_CLOSE(systems: readonly PfSystemCloseInfo[]) {
    state.pfSystemCloseList = systems;
  }

  static isInCloseList(panel: number) {
    return state.pfSystemCloseList.some(({ panelID }) => panelID === panel);
  }

  // Services of the host

  static onShareAppMessage() {
    return askHost((host) => host.onShareAppMessage?.()) ?? {};
  }

  static onShareTimeline() {
    return askHost((host) => host.onShareTimeline?.()) ?? {};
  }

  static reportPowerChange() {
    if (clock.time - state.lastPowerReport < POWER_PAUSE) return;
    state.lastPowerReport = clock.time;
    askHost((host) => host.reportPowerChange?.());
  }

  /** What players say in public, for channels that keep a record. */
  static dombiChatContent(text: string) {
    if (Platform.isDOMBISDK()) askHost((host) => host.dombiChatContent?.(text));
  }

  static dombiCheckChatContent(text: string, done: (result: CheckedText) => void, kind = 2) {
    askHost((host) => host.dombiCheckChatContent?.(text, done, kind));
  }

  /** Answers whether the game has to load the font by itself. */
  static loadFont(path: string, done: (family?: string) => void) {
    return !askHost((host) => host.loadFont?.(path, done));
  }

  static exitMiniProgram() {
    const exit = offered(exits[Global.GLOBAL_PF] ?? '');
    if (exit) exit();
    else if (surroundings.leave) surroundings.leave();
    else globalThis.location?.reload();
  }

  static async webCopyString(value: unknown) {
    const copied = await clipboard.copy(String(value));
    if (copied) Toast.show('复制成功');
    return copied;
  }
}

/** Knows the host and the channel that the client runs in, and passes on what the game wants of them. */
export const PlatformManager = Object.assign(Platform, hooks);

receive({ GC_PF_SYTEM_CLOSE: ({ systems }) => PlatformManager.GC_PF_SYTEM_CLOSE(systems) });
