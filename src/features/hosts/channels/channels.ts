import { Global } from '../../../base/Global';
import type { ChannelCode, SELVANE_2 } from '../../../boot/platform/codes';
import type { HostAdapter } from '../../../boot/platform/hooks';
import { DalvernChannel } from './DalvernChannel';
import { DombiChannel, dombiPhones } from './DombiChannel';
import { KelzanChannel } from './KelzanChannel';
import { KpChannel, SobrantChannel } from './KpChannel';
import { NkChannel } from './NkChannel';
import { PardomelChannel } from './PardomelChannel';
import { PelvDmChannel } from './PelvDmChannel';
import { PivornChannel } from './PivornChannel';
import { RbChannel } from './RbChannel';
import { SelvaneChannel } from './SelvaneChannel';
import { TfChannel } from './TfChannel';
import { VoChannel } from './VoChannel';
import { ZuChannel, zuMove, zuPhones } from './ZuChannel';
import { ZuQQChannel } from './ZuQQChannel';
import './zuWords';

/** By the codes themselves: by their names, the login would have to bring the table of all names. */
type Channels = Readonly<Partial<Record<ChannelCode | typeof SELVANE_2, HostAdapter>>>;
const here = (channels: Channels) => () => channels[Global.GAME_PLATFORM as ChannelCode];

/** The builds that have the program of dombi. */
export const dombiFamily: Channels = {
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

/** ... and on QQ. */
export const onQQ = here({
  zusq: ZuQQChannel,
  pelv11: DombiChannel,
});
