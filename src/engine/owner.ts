/**
 * Whoever starts a timer, a tween or a listener answers for it. `end(owner)` stops everything that the owner has
 * running, wherever it runs.
 */
export type Owner = object;

export interface Holder {
  drop(owner: Owner): void;
}

/**
 * Weak, or a panel would keep all that it has ever listened to: what has left the stage often goes without a word, and is heard
 * by nobody then.
 */
const holders = new WeakMap<Owner, Set<WeakRef<Holder>>>();
const refs = new WeakMap<Holder, WeakRef<Holder>>();

function refOf(holder: Holder) {
  let ref = refs.get(holder);
  if (!ref) {
    ref = new WeakRef(holder);
    refs.set(holder, ref);
  }
  return ref;
}

export function holds(owner: Owner, holder: Holder) {
  const ref = refOf(holder);
  const known = holders.get(owner);
  if (!known) holders.set(owner, new Set([ref]));
  else if (!known.has(ref)) {
    sweep(known);
    known.add(ref);
  }
}

/** Looks at two for each one that comes, the oldest first, so that those without a holder never are the most. */
function sweep(known: Set<WeakRef<Holder>>) {
  const [first, second] = known;
  for (const ref of [first, second]) {
    if (!ref) continue;
    known.delete(ref);
    if (ref.deref()) known.add(ref);
  }
}

export function forgets(owner: Owner, holder: Holder) {
  holders.get(owner)?.delete(refOf(holder));
}

export function end(owner: Owner) {
  const all = holders.get(owner);
  if (!all) return;
  holders.delete(owner);
  for (const ref of all) ref.deref()?.drop(owner);
}
