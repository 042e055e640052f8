import type { BasePanel } from '../../uikit/BasePanel';

interface HeldCount {
  updateNeedNum(): void;
}

/** Cells on the stage that show how many the player has of what is needed. */
export const heldCounts = new Set<HeldCount>();

/** Money or the bag has changed. */
export function updateHeldCounts() {
  for (const cell of heldCounts) cell.updateNeedNum();
}

/** A panel with such counts hears of every change for as long as it can be seen: `followBag(this)`, in `onFirst`. */
export function followBag(panel: BasePanel & HeldCount) {
  panel.pushShowedCallback(() => heldCounts.add(panel));
  panel.pushHidedCallback(() => heldCounts.delete(panel));
}
