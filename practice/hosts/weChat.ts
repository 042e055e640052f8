import { Channel, HostKind, SELVANE_2 } from '../../src/boot/platform/codes';
import { settings } from '../../src/boot/platform/settings';
import { chatApp } from './chatApp';
import { dombiBuilds, OWN, zuBuilds } from './programs';

export const weChat = chatApp({
  name: 'WeChat',
  kind: HostKind.WX_MINI_GAME,
  object: 'wx',
  channels: [
    OWN,
    Channel.PARDOMEL,
    Channel.SOBRANT,
    Channel.KP,
    Channel.DALVERN,
    Channel.KELZAN,
    Channel.PIVORN,
    ...zuBuilds.filter((build) => build !== Channel.ZU_QQ),
    ...dombiBuilds,
    Channel.NK,
    Channel.TFWX,
    Channel.RBWX,
    Channel._Selvane,
    SELVANE_2,
    Channel.VO,
    Channel.PELV2_DM,
  ],
  coins: (app) => (app === settings.appIds.PDM2_APP_ID ? 100 : 10),
});

export const qq = chatApp({
  name: 'QQ',
  kind: HostKind.QQ_MINI_GAME,
  object: 'qq',
  channels: [OWN, Channel.ZU_QQ, Channel.PELV11],
  more: () => ({ setUserCloudStorage() {} }),
});
