import type { Node } from '../engine/node';
import { after, stop } from '../engine/timers';

const LONGEST_WAIT = 10_000;
const waiting = new Set<Node>();

/** A control that has asked the server for something: it can't be pressed again until there is an answer. */
export function lock(control: Node) {
  waiting.add(control);
  control.deaf = true;
  after(control, 'locked', LONGEST_WAIT, () => unlock(control));
}

export function unlock(control: Node) {
  if (!waiting.delete(control)) return;
  control.deaf = false;
  stop(control, 'locked');
}

/** The server has refused something; it does not say what. Everything can be tried again. */
export function unlockAll() {
  for (const control of waiting) unlock(control);
}
