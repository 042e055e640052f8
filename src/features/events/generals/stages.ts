/** Of a stage. Only one that is open can be fought. */
export const Stage = { OPEN: 1, CLEARED: 2 } as const;

/** They stand in the order of their ids. The first one that is open is the next; after it, and before any is, the last. */
export function nextStage<T extends { id: number; state: number }>(stages: readonly T[]) {
  const all = stages.toSorted((a, b) => a.id - b.id);
  const open = all.findIndex(({ state }) => state === Stage.OPEN);
  const place = open < 0 ? all.length - 1 : open;
  return { stage: all[place], number: place + 1, of: all.length };
}
