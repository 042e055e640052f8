import { PlatformManager } from '../../boot/PlatformManager';
import { Alert } from '../../uikit/Alert';
import { inApp } from './inApp';

/** What apps call it. */
const ways = ['exitMiniProgram', 'exitProgram', 'exitApplication', 'exit'];

export const wayOut = () => ways.map(inApp).find((way) => way);

export function leaveApp() {
  const leave = wayOut();
  if (leave) leave({});
  else PlatformManager.exitMiniProgram();
}

/** Asks the app whether it still knows the player, without whom nobody could pay. */
export function withLogin(pay: () => void) {
  const check = inApp('checkSession');
  const fail = () => Alert.show('充值失败，登录已过期，请重新登录', leaveApp, Alert.ONE);
  if (check) check({ success: pay, fail });
  else pay();
}
