import { disconnected, Moment } from '../base/moments';
import type { Node } from '../engine/Node';
import type { Owner } from '../engine/owner';
import { after, stop } from '../engine/timers';
import { Toast } from './Toast';

export const LONGEST_WAIT = 10_000;
/** Runs when something need not wait any longer. Without an answer, things are as they were before it asked. */
type Release = (isAnswered: boolean) => void;
const waiting = new Map<Owner, { owner: Owner; release: Release }>();

/**
 * Something waits for the server, until there is an answer for its owner, a refusal, a lost connection, or silence for too
 * long. When it asks again meanwhile, only that counts.
 */
export function awaitServer(what: Owner, owner: Owner, release: Release) {
  goOn(what, true);
  waiting.set(what, { owner, release });
  after(what, 'server', LONGEST_WAIT, () => {
    Toast.show('服务器没有回应，请重试');
    unlockAll();
  });
}

export const isWaiting = (what: Owner) => waiting.has(what);
/** Whether anything does, whatever it is. */
export const isAnythingAwaited = () => waiting.size > 0;

/** A control that has asked the server for something: it can't be pressed again until there is an answer. */
export function lock(control: Node, owner: Owner) {
  awaitServer(control, owner, () => {
    control.locked = false;
  });
  control.locked = true;
}

function goOn(what: Owner, isAnswered: boolean) {
  const wait = waiting.get(what);
  if (!wait) return;
  waiting.delete(what);
  stop(what, 'server');
  wait.release(isAnswered);
}

/** An answer has come for one of them. */
export function unlockOf(owner: Owner) {
  for (const [what, wait] of [...waiting]) if (wait.owner === owner) goOn(what, true);
}

/** Something that waited was not answered, and can be tried again. */
export const refused = new Moment();

/** The server has refused something; it does not say what. Everything can be tried again. */
export function unlockAll() {
  if (waiting.size) refused.come();
  for (const what of [...waiting.keys()]) goOn(what, false);
}

// What was asked over a connection that is gone is never answered.
disconnected.add(unlockAll);
