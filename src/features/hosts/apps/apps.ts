import { ChannelTests } from '../../../boot/platform/ChannelTests';
import { HostKind } from '../../../boot/platform/codes';
import type { App } from './appHost';
import { onePlayer } from './music';

/** The apps with mini-games, by their host kinds. */
export const apps: Readonly<Record<string, App>> = {
  [HostKind.WX_MINI_GAME]: {
    object: 'wx',
    coins: () => (ChannelTests.isWxPdm2() ? 100 : 10),
    music: onePlayer,
    publisher: () => undefined,
  },
};
