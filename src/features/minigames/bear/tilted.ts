import { device } from '../../../engine/device';

/**
 * How far a phone is tilted to the left or right, in degrees. Some are turned like a wheel: `turned` says how far since the
 * game began, wherever the player sat then.
 */
export function degreesOf(turned: number, tilted: number, isWheel = device.system === 'ios') {
  const left = (((turned % 360) + 540) % 360) - 180;
  return isWheel && Math.abs(left) >= Math.abs(tilted) ? -left : tilted;
}
