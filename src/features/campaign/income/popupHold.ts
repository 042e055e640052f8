import { arePopupsHeld, PopupQueue } from '../../../data/PopupQueue';
import { store } from '../../../engine/store';

/** Level-ups and other pop-ups wait while a gain is on its way or in sight. */
const Hold = store(
  class {
    readonly holders = new Set<object>();
  },
);
arePopupsHeld.when(() => Hold.holders.size > 0);

export const holdPopups = (holder: object) => Hold.holders.add(holder);

export function releasePopups(holder: object) {
  if (Hold.holders.delete(holder)) PopupQueue.goOn();
}
