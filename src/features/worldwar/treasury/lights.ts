interface Slot {
  index: number;
  isGet: number;
}

/**
 * Over which slots the light runs: once over all that are left, and then on to the one that was won. `position` is its place
 * in the list, from 1.
 */
export function pathTo(slots: readonly Slot[], position: number): number[] {
  const left = (some: readonly Slot[]) => some.filter(({ isGet }) => !isGet).map(({ index }) => index);
  return [...left(slots), ...left(slots.slice(0, position))];
}
