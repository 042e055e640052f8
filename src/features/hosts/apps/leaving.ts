import { PlatformManager } from '../../../boot/PlatformManager';
import { inApp } from './inApp';

/** What apps call it. */
const ways = ['exitMiniProgram', 'exitProgram', 'exitApplication', 'exit'];

export function leaveApp() {
  const leave = ways.map(inApp).find((way) => way);
  if (leave) leave({});
  else PlatformManager.exitMiniProgram();
}
