import { Global } from '../../../base/Global';
import { offered } from '../../../base/offered';
import { HostKind } from '../../../boot/platform/codes';

/** The objects that apps with mini-games put into the page. */
const objects: Readonly<Record<string, string>> = {
  [HostKind.WX_MINI_GAME]: 'wx',
  [HostKind.QQ_MINI_GAME]: 'qq',
};

/** What the app can do that the game runs in: `inApp('setClipboardData')?.({ data: text })`. */
export const inApp = (name: string) => offered(`${objects[Global.GLOBAL_PF]}.${name}`);
