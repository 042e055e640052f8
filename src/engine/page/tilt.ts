import type { Tilted } from '../tilt';

/** Some phones ask the player first, and only when they are asked from a tap. */
interface AskingEvent {
  requestPermission?(): Promise<'granted' | 'denied'>;
}

let tell: Tilted;
const turned = ({ alpha, beta, gamma }: DeviceOrientationEvent) => tell(alpha ?? 0, beta ?? 0, gamma ?? 0);

export async function followTilt(tilted: Tilted): Promise<boolean> {
  if (typeof DeviceOrientationEvent === 'undefined') return false;
  const { requestPermission } = DeviceOrientationEvent as AskingEvent;
  const answer = await requestPermission?.call(DeviceOrientationEvent).catch(() => 'denied');
  if (answer === 'denied') return false;
  tell = tilted;
  window.addEventListener('deviceorientation', turned);
  return true;
}

export const restTilt = () => window.removeEventListener('deviceorientation', turned);
