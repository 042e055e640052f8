import { Channel, SELVANE_2 } from '../../../boot/platform/codes';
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

type Channels = Readonly<Record<string, HostAdapter | undefined>>;

/** The builds that have the program of dombi. */
export const dombiFamily: Channels = {
  [Channel.DOMBI]: DombiChannel,
  [Channel.PELV3]: DombiChannel,
  [Channel.PELV4]: DombiChannel,
  [Channel.PELV6]: DombiChannel,
  [Channel.PELV7]: { ...DombiChannel, ...dombiPhones },
  [Channel.PELV8]: DombiChannel,
  [Channel.PELV10]: DombiChannel,
  [Channel.PELV11]: DombiChannel,
  [Channel.PELV13]: DombiChannel,
  [Channel.PELV14]: DombiChannel,
};

/** Who speaks for the publisher of each build on WeChat ... */
export const onWeChat: Channels = {
  ...dombiFamily,
  [Channel.PARDOMEL]: PardomelChannel,
  [Channel.SOBRANT]: SobrantChannel,
  [Channel.KP]: KpChannel,
  [Channel.DALVERN]: DalvernChannel,
  [Channel.KELZAN]: KelzanChannel,
  [Channel.PIVORN]: PivornChannel,
  [Channel.ZU_WEMP]: { ...ZuChannel, ...zuPhones },
  [Channel.ZU_WEMP2]: ZuChannel,
  [Channel.ZU_OB]: { ...ZuChannel, ...zuMove },
  [Channel.ZU_OB2]: ZuChannel,
  [Channel.ZU_QE]: ZuChannel,
  [Channel.ZU_YY]: ZuChannel,
  [Channel.ZU_FX]: ZuChannel,
  [Channel.NK]: NkChannel,
  [Channel.TFWX]: TfChannel,
  [Channel.RBWX]: RbChannel,
  [Channel._Selvane]: SelvaneChannel,
  [SELVANE_2]: SelvaneChannel,
  [Channel.VO]: VoChannel,
  [Channel.PELV2_DM]: PelvDmChannel,
};

/** ... and on QQ. */
export const onQQ: Channels = {
  [Channel.ZU_QQ]: ZuQQChannel,
  [Channel.PELV11]: DombiChannel,
};
