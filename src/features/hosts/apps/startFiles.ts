import { offered } from '../../../base/offered';
import { PlatformManager } from '../../../boot/PlatformManager';

const FIRST = 'assets/image/pelv8_1.jpg';
const SECOND = 'assets/image/pelv8_2.jpg';

/**
 * Apps come with a package, and keep on the device what they have fetched: its script puts `gameFiles` into the page for
 * that. Everything may be another version now but the picture of the loading screen, which is there before any network.
 */
export function keepStartFiles() {
  const picture = PlatformManager.getLoadingPathHead();
  const other = picture === FIRST ? SECOND : FIRST;
  const packed = PlatformManager.isPELV8() ? [picture, other] : [picture];
  offered('gameFiles.forgetAll')?.();
  offered('gameFiles.takeFromPackage')?.(packed);
  return packed;
}
