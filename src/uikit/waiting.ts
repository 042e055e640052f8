import { disconnected } from '../base/moments';
import type { Node } from '../engine/Node';
import type { Owner } from '../engine/owner';
import { after, stop } from '../engine/timers';
import { Toast } from './Toast';

const LONGEST_WAIT = 10_000;
const waiting = new Map<Node, Owner>();

/** A control that has asked the server for something: it can't be pressed again until there is an answer. */
export function lock(control: Node, owner: Owner) {
  waiting.set(control, owner);
  control.locked = true;
  after(control, 'locked', LONGEST_WAIT, () => {
    if (control.live) Toast.show('服务器没有回应，请重试');
    unlock(control);
  });
}

function unlock(control: Node) {
  if (!waiting.delete(control)) return;
  control.locked = false;
  stop(control, 'locked');
}

/** An answer has come for one of them. */
export function unlockOf(owner: Owner) {
  for (const [control, waits] of waiting) if (waits === owner) unlock(control);
}

/** The server has refused something; it does not say what. Everything can be tried again. */
export function unlockAll() {
  for (const control of waiting.keys()) unlock(control);
}

// What was asked over a connection that is gone is never answered.
disconnected.add(0, unlockAll);
