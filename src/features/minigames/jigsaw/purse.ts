import { storage } from '../../../engine/storage';
import { between, storedNumber } from '../stored';

export const LEVELS = 4;

export const coins = storedNumber('coinNum', between(0, Number.MAX_SAFE_INTEGER));
/** How many levels are open. */
export const unlocked = storedNumber('lvsNum', between(1, LEVELS, 1));
/** The one that is played. */
export const chosen = storedNumber('GameNum', between(1, LEVELS, 1));

/** On a device that has never seen the game. */
export function setUp() {
  if (storage.get('isFrist')) return;
  storage.set('isFrist', 'true');
  coins.value = 0;
  unlocked.value = 1;
}
