import { HostKind } from '../../../boot/platform/codes';

/** The objects that apps with mini-games give to the game. */
export const objects: Readonly<Record<string, string>> = {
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
export const quickGames: Readonly<Record<number, string>> = {
  1000: 'ks',
  1001: 'tt',
  1002: 'mt',
  1003: 'qg',
  1004: 'swan',
  1005: 'uc',
  1006: 'qg',
  1007: 'qg',
};
