interface HeldCount {
  updateNeedNum(): void;
}

/** Cells on the stage that show how many the player has of what is needed. */
export const heldCounts = new Set<HeldCount>();

/** Money or the bag has changed. */
export function updateHeldCounts() {
  for (const cell of heldCounts) cell.updateNeedNum();
}
