import { HostKind } from '../../boot/platform/codes';

const shell = () => import('./shell/adapter');
const app = () => import('./apps/install');

/**
 * Who speaks with which kind of host. Each comes before the game starts, and only in its own host: it may need what the
 * login needs, and nothing of the features. README.md beside this says how the next one is added.
 */
export const adapters: Readonly<Record<string, (() => Promise<unknown>) | undefined>> = {
  [HostKind.TORNVEIL]: () => import('./page/adapter'),
  [HostKind.IOS]: shell,
  [HostKind.ANDROID]: shell,
  [HostKind.WX_MINI_GAME]: app,
  [HostKind.QQ_MINI_GAME]: app,
  [HostKind.DY_MINI_GAME]: app,
  [HostKind.BILI_MINI_GAME]: app,
  [HostKind.KS_MINI_GAME]: app,
  [HostKind.ALIPAY_GAME]: app,
  [HostKind.TAOBAO_GAME]: app,
  [HostKind.MINI_GAME]: app,
  [HostKind.OPPO_QUICK_GAME]: app,
};
