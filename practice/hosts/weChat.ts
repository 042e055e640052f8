import { HostKind } from '../../src/boot/platform/codes';
import { settings } from '../../src/boot/platform/settings';
import { chatApp } from './chatApp';

/** A build without a publisher. */
const OWN = 'tornveil';

export const weChat = chatApp({
  name: 'WeChat',
  kind: HostKind.WX_MINI_GAME,
  object: 'wx',
  channels: [OWN],
  coins: (app) => (app === settings.appIds.PDM2_APP_ID ? 100 : 10),
});
