import { Global } from '../../base/Global';
import { guard } from '../../engine/errors';
import type { BuyItemInfo } from '../../net/records';
import { sayNotOpen } from '../../uikit/entry';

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
  versionInfo: takes(),

  // The way into the game
  sendShare2Php: takes(),
  onConnect: takes(),
  onLoginError: takes(),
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

  // For the host's own script
  requestSubscribeMessage: takes<[what?: unknown]>(),
  openCustomerService: takes<[item?: BuyItemInfo]>(),
  openOnlineUrl: takes<[url: string, how?: unknown]>(),
  openUrl: takes<[url: string]>(),
  showSocialView: takes(),
  requestStoreReview: takes(),
  openCs: takes(),
  bindEmail: takes(),

  isBindPhone: takes<[done: Take<boolean>]>(),
  /** What the player writes. */
  checkFennickUic: takes<[text: string, source: string, done: Take<CheckedText>]>(),
};

/** What players want of their host by pressing a button. Where it has nothing of the kind, they read that. */
const wanted = {
  changeAccount: takes(),
  swithServer: takes(),
  fcm: takes(),
  share: takes<[how?: unknown]>(),
  platCustomerService: takes(),
  platORCode: takes(),
  miniGameToH5: takes(),
  showGameRecommend: takes(),
  startH5Download: takes(),
  appSvip: takes(),
  addDesktop: takes<[done?: Take<unknown>]>(),
  bindPhone: takes(),
  /** `failed` where none was sent. */
  getPhoneCode: takes<[phone: string, failed: () => void]>(),
  bindPhoneWithYzm: takes<[phone: string, code: string]>(),
};

type Told = typeof told & typeof wanted;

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

/** Adapters by host kind. They put themselves here. */
export const logics: Record<string, HostAdapter | undefined> = {};

/** What the host that the client runs in offers. Call it by `askHost`. */
export const adapter = () => logics[Global.GLOBAL_PF];

/** Hosts are no part of the game: whatever fails there is reported and counts as no answer, and the game goes on. */
export const askHost = <T>(ask: (host: HostAdapter) => T): T | undefined => {
  const host = adapter();
  return host && guard(() => ask(host));
};

type Hooks = { [Hook in keyof Told]: (...given: Told[Hook]) => void };

/** Asks for one thing that not every host has. */
export const passOn =
  <Hook extends keyof HostAdapter>(hook: Hook, otherwise = () => {}) =>
  (...given: Parameters<NonNullable<HostAdapter[Hook]>>) => {
    const run = askHost((host) => host[hook]) as ((...all: unknown[]) => void) | undefined;
    if (run) askHost((host) => run.apply(host, given));
    else otherwise();
  };
const namesOf = <Named extends object>(named: Named) => Object.keys(named) as (keyof Named)[];

/** `hooks.share()` asks the adapter of the host that the client runs in, if it offers that. */
export const hooks = Object.fromEntries([
  ...namesOf(told).map((hook) => [hook, passOn(hook)]),
  ...namesOf(wanted).map((hook) => [hook, passOn(hook, sayNotOpen)]),
]) as unknown as Hooks;
