import { offered } from '../../base/offered';
import { PlatformManager } from '../../boot/PlatformManager';
import { after } from '../../engine/timers';
import { Alert } from '../../uikit/Alert';
import { inAppAs, pathInApp } from './inApp';

export const wayOut = () => inAppAs('exitMiniProgram', 'exitProgram', 'exitApplication', 'exit');

export function leaveApp() {
  const leave = wayOut();
  if (leave) leave({});
  else PlatformManager.exitMiniProgram();
}

/** By then the app has said whether it knows the player, or the cashier finds out by itself. */
const PATIENCE = 3000;

/** Asks the app whether it still knows the player, without whom nobody could pay. */
export function withLogin(pay: () => void) {
  let isAsking = true;
  const answer = (run: () => void) => () => {
    if (isAsking) run();
    isAsking = false;
  };
  const success = answer(pay);
  const fail = answer(() => Alert.show('充值失败，登录已过期，请重新登录', leaveApp, Alert.ONE));
  offered(pathInApp('checkSession'), success)({ success, fail });
  after({}, 'login', PATIENCE, success);
}
