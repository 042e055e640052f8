import { Global } from '../../base/Global';
import { guard } from '../../engine/errors';
import type { BuyItemInfo } from '../../net/records';

/** A text that may be posted, as the check has left it. */
export interface CheckedText {
  text: string;
  /** How many words the check did not like. It has masked them. */
  count?: number;
}
type Take<T> = (result: T) => void;

const takes = <Given extends unknown[] = []>() => [] as unknown as Given;

/** What the game tells its host or asks of it, and what it hands over with that. */
const told = {
  // The page
  init: takes(),
  afterEngineInit: takes(),
  onShow: takes<[info: unknown]>(),
  onHide: takes<[info: unknown]>(),
  onOpenID: takes(),
  onExitGame: takes(),
  loginout: takes(),
  bookmark: takes(),
  changeAccount: takes(),
  swithServer: takes(),
  versionInfo: takes(),

  // The way into the game
  sendShare2Php: takes(),
  onConnect: takes(),
  onLoginError: takes(),
  fcm: takes(),
  enterCity: takes(),
  isshowService: takes(),
  getEventMethod: takes(),

  // Reports
  reportLoading: takes(),
  reportCreate: takes(),
  reportEnterCreate: takes(),
  reportLogin: takes(),
  reportLevelUp: takes(),
  reportChangeName: takes(),
  reportChatMessage: takes<[text: string, chatType: number]>(),
  reportOnlineTime: takes<[seconds: number]>(),
  breakPoint: takes<[type: number, name: string, value: number]>(),

  // Sharing
  share: takes<[how?: unknown]>(),
  requestSubscribeMessage: takes<[what?: unknown]>(),

  // Services of the host that open from the game
  platCustomerService: takes(),
  openCustomerService: takes<[item?: BuyItemInfo]>(),
  platORCode: takes(),
  miniGameToH5: takes(),
  showGameRecommend: takes(),
  startH5Download: takes(),
  appSvip: takes(),
  addDesktop: takes<[done?: Take<unknown>]>(),
  openOnlineUrl: takes<[url: string, how?: unknown]>(),
  openUrl: takes<[url: string]>(),
  showSocialView: takes(),
  requestStoreReview: takes(),
  openCs: takes(),

  // Who the player is
  bindPhone: takes(),
  getPhoneCode: takes<[phone: string]>(),
  bindPhoneWithYzm: takes<[phone: string, code: string]>(),
  isBindPhone: takes<[done: Take<boolean>]>(),
  bindEmail: takes(),

  // What the player writes
  checkFennickUic: takes<[text: string, source: string, done: Take<CheckedText>]>(),
};

type Told = typeof told;

/** What the adapter of a host kind may offer. */
export type HostAdapter = { [Hook in keyof Told]?: (...given: Told[Hook]) => void } & {
  onShareAppMessage?(): object;
  onShareTimeline?(): object;
  reportPowerChange?(): void;
  dombiChatContent?(text: string): void;
  dombiCheckChatContent?(text: string, done: Take<CheckedText>, kind: number): void;
  pay?(item: BuyItemInfo, count: number): void;
  /** Answers whether it loads the font. */
  loadFont?(path: string, done: (family?: string) => void): boolean;
};

/** Adapters by host kind. They put themselves here; without one nothing happens. */
export const logics: Record<string, HostAdapter | undefined> = {};

/** What the host that the client runs in offers. Call it by `askHost`. */
export const adapter = () => logics[Global.GLOBAL_PF];

/** Hosts are no part of the game: whatever fails there is reported and counts as no answer, and the game goes on. */
export const askHost = <T>(ask: (host: HostAdapter) => T): T | undefined => {
  const host = adapter();
  return host && guard(() => ask(host));
};

type Hooks = { [Hook in keyof Told]: (...given: Told[Hook]) => void };

/** `hooks.share()` asks the adapter of the host that the client runs in, if it offers that. */
export const hooks = Object.fromEntries(
  Object.keys(told).map((hook) => [
    hook,
    (...given: never[]) =>
      askHost((host) => (host[hook as keyof Told] as ((...all: never[]) => void) | undefined)?.apply(host, given)),
  ]),
) as unknown as Hooks;
