/**
 * Whoever starts a timer, a tween or a listener answers for it. `end(owner)` stops everything that the owner has
 * running, wherever it runs.
 */
export type Owner = object;

export interface Holder {
  drop(owner: Owner): void;
}

const holders = new WeakMap<Owner, Set<Holder>>();

export function holds(owner: Owner, holder: Holder) {
  const known = holders.get(owner);
  if (known) known.add(holder);
  else holders.set(owner, new Set([holder]));
}

export function forgets(owner: Owner, holder: Holder) {
  holders.get(owner)?.delete(holder);
}

export function end(owner: Owner) {
  const all = holders.get(owner);
  if (!all) return;
  holders.delete(owner);
  for (const holder of all) holder.drop(owner);
}
