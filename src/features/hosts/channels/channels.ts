/*
 * Pairs the code of a build with the adapter that answers for its publisher, in one table for each
 * kind of host. The exported `on…` members are functions, so the build is looked up at the call
 * and not as the module loads; `zuOnAlipay` is an adapter by itself. Variants are made by
 * spreading, where the later member wins, so the order inside the braces matters. The bare import
 * of `./zuWords` is needed for its effect: it sets `wordChecks.zu`.
 */
import { Global } from '../../../base/Global';
import { ChannelTests } from '../../../boot/platform/ChannelTests';
import type { ChannelCode, SELVANE_2 } from '../../../boot/platform/codes';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { settings } from '../../../boot/platform/settings';
import { checkBy } from '../../../boot/platform/wordChecks';
import { sdk } from '../sdk';
import { DalvernChannel } from './DalvernChannel';
import { DombiChannel, dombiPhones } from './DombiChannel';
import { KelzanChannel } from './KelzanChannel';
import { KpChannel, SobrantChannel } from './KpChannel';
import { MeituanChannel } from './MeituanChannel';
import { NkChannel } from './NkChannel';
import { PardomelChannel } from './PardomelChannel';
import { PelvDmChannel } from './PelvDmChannel';
import { PivornChannel } from './PivornChannel';
import { RbChannel } from './RbChannel';
import { SelvaneChannel } from './SelvaneChannel';
import { sideBar } from './sideBar';
import { TfChannel } from './TfChannel';
import { VoChannel } from './VoChannel';
import { ZuChannel, zuMove, zuPhones, zuPower } from './ZuChannel';
import { ZuQQChannel } from './ZuQQChannel';
import './zuWords';

/** By the codes themselves: by their names, the login would have to bring the table of all names. */
type Channels = Readonly<Partial<Record<ChannelCode | typeof SELVANE_2, HostAdapter>>>;
/**
 * The cast promises more than is known: a build that a table lacks gives undefined, and callers
 * have to be ready for it.
 */
const here = (channels: Channels) => () => channels[Global.GAME_PLATFORM as ChannelCode];

/** The builds that have the program of dombi. */
const dombiFamily: Channels = {
  dombi: DombiChannel,
  pelv3: DombiChannel,
  pelv4: DombiChannel,
  pelv6: DombiChannel,
  pelv7: { ...DombiChannel, ...dombiPhones },
  pelv8: DombiChannel,
  pelv10: DombiChannel,
  pelv11: DombiChannel,
  pelv13: DombiChannel,
  pelv14: DombiChannel,
};

/** Who speaks for the publisher of each build on WeChat ... */
export const onWeChat = here({
  ...dombiFamily,
  pardomel: PardomelChannel,
  sobrant: SobrantChannel,
  kp: KpChannel,
  dalvern: DalvernChannel,
  kelzan: KelzanChannel,
  pivorn: PivornChannel,
  zu: { ...ZuChannel, ...zuPhones },
  wemp2: ZuChannel,
  zuob: { ...ZuChannel, ...zuMove },
  ob2: ZuChannel,
  zuqe: ZuChannel,
  zuyy: ZuChannel,
  zufx: ZuChannel,
  nk: NkChannel,
  tfwx: TfChannel,
  rb: RbChannel,
  Selvane: SelvaneChannel,
  '932f': SelvaneChannel,
  vo: VoChannel,
  pelv2: PelvDmChannel,
});

/** ... on QQ ... */
export const onQQ = here({
  zusq: ZuQQChannel,
  pelv11: DombiChannel,
});

/** ... on Douyin ... */
const douyin: HostAdapter = {
  ...DombiChannel,
  ...sideBar,
  requestSubscribeMessage: sdk('tt.requestSubscribeMessage', { tmplIds: () => settings.newsTemplates }),
};
/**
 * Both builds share one object. `sideBar` is spread after `DombiChannel`, so its `onShow` and
 * `enterCity` replace any of the same name there.
 */
export const onDouyin = here({ dombi: douyin, pelv8: douyin });

/** ... in apps where some publishers leave most to the app itself ... */
export const onApps = here({
  ...dombiFamily,
  pelv14: { ...DombiChannel, ...sideBar },
  pardomel: {
    onOpenID: PardomelChannel.onOpenID,
    // Looked up at each access, while `onOpenID` above is read once, as the module loads. A plain
    // `pay: PardomelChannel.pay` would keep whatever stood there at that moment.
    get pay() {
      return PardomelChannel.pay;
    },
  },
  nk: { reportLoading: NkChannel.reportLoading },
});
/** ... and what one of them has given into other hands. */
export const zuOnAlipay: HostAdapter = {
  ...ZuChannel,
  // The hook gives the source before the callback, `checkBy` takes it after.
  checkFennickUic: (text, source, done) => checkBy('zu', text, done, source),
  dombiChatContent: DombiChannel.dombiChatContent,
};

/** Only one of its apps shows cards. */
const zuAlone: HostAdapter = { ...ZuChannel, onShareAppMessage: undefined };
/**
 * `pelv11` has to follow the spread of the family, or the plain `DombiChannel` from there would
 * win.
 */
const quickGames = here({
  ...dombiFamily,
  pelv11: { ...DombiChannel, onShareAppMessage: VoChannel.onShareAppMessage },
  zuks: ZuChannel,
  zusg: zuAlone,
  zuh5: { ...zuAlone, ...zuPower },
});
/**
 * The test goes first and is made at each call: where it holds, the table is not asked, whatever
 * the build's code.
 */
export const onQuickGames = () => (ChannelTests.isDOMBIMeituan() ? MeituanChannel : quickGames());

export { meituanShortcut } from './MeituanChannel';
