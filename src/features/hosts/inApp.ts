import { Global } from '../../base/Global';
import { offered } from '../../base/offered';
import { ChannelTests } from '../../boot/platform/ChannelTests';
import { objects, quickGames } from './apps/objects';

export function appObject() {
  if (!ChannelTests.isMinGame()) return objects[Global.GLOBAL_PF];
  if (ChannelTests.isDOMBIMeituan()) return 'mt';
  return ChannelTests.isZUKS() ? 'ks' : quickGames[Global.CHANNEL_ID];
}

export const pathInApp = (name: string) => `${appObject()}.${name}`;

/** What the app can do that the game runs in: `inApp('setClipboardData')?.({ data: text })`. */
export const inApp = (name: string) => offered(pathInApp(name));

/** The same where apps call it by one name or another. */
export const inAppAs = (...names: readonly string[]) => names.map(inApp).find((one) => one);
