import { Global } from '../../base/Global';
import { offered } from '../../base/offered';
import { ChannelTests } from '../../boot/platform/ChannelTests';
import { HostKind } from '../../boot/platform/codes';

/** The objects that apps with mini-games put into the page. */
const objects: Readonly<Record<string, string>> = {
  [HostKind.WX_MINI_GAME]: 'wx',
  [HostKind.QQ_MINI_GAME]: 'qq',
  [HostKind.DY_MINI_GAME]: 'tt',
  [HostKind.BILI_MINI_GAME]: 'bl',
  [HostKind.KS_MINI_GAME]: 'ks',
  [HostKind.ALIPAY_GAME]: 'my',
  [HostKind.TAOBAO_GAME]: 'my',
  [HostKind.OPPO_QUICK_GAME]: 'qg',
};
/** Quick games are one kind of host in many apps: `CHANNEL_ID` of `Global` tells them apart. */
const quickGames: Readonly<Record<number, string>> = {
  1000: 'ks',
  1001: 'tt',
  1002: 'mt',
  1003: 'qg',
  1004: 'swan',
  1005: 'uc',
  1006: 'qg',
  1007: 'qg',
};

function appObject() {
  if (!ChannelTests.isMinGame()) return objects[Global.GLOBAL_PF];
  if (ChannelTests.isDOMBIMeituan()) return 'mt';
  return ChannelTests.isZUKS() ? 'ks' : quickGames[Global.CHANNEL_ID];
}

export const pathInApp = (name: string) => `${appObject()}.${name}`;

/** What the app can do that the game runs in: `inApp('setClipboardData')?.({ data: text })`. */
export const inApp = (name: string) => offered(pathInApp(name));
