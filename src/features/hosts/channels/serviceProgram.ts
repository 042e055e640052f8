import { Global } from '../../../base/Global';
import { settings } from '../../../boot/platform/settings';
import { withQuery } from '../../../boot/web';
import { sayNotOpen } from '../../../uikit/entry';
import { inApp } from '../inApp';

/** The customer service of some publishers is an app of its own, inside the same one. */
export const serviceProgram = (publisher: keyof typeof settings.servicePrograms) => () => {
  const appId = settings.servicePrograms[publisher];
  const who = { appid: Global.GLOBAL_APPID, game_openid: Global.GLOBAL_ACCOUNT };
  const open = appId ? inApp('navigateToMiniProgram') : undefined;
  if (open) open({ appId, path: withQuery('pages/index/index', who) });
  else sayNotOpen();
};
