import { disconnected, Moment } from '../base/moments';
import { clock } from '../engine/clock';
import type { Node } from '../engine/Node';
import type { Owner } from '../engine/owner';
import { onReset } from '../engine/store';
import { after, stop } from '../engine/timers';
import { Heartbeat } from '../net/Heartbeat';
import { Toast } from './Toast';

export const LONGEST_WAIT = 10_000;
/** What was asked within this time before an unanswered question has no answer either. */
const AT_ONCE = 1000;

/**
 * Runs when something need not wait any longer. Without an answer, things are as they were before it asked; once the server
 * has dealt with the question, none will come any more.
 */
type Release = (isAnswered: boolean, isDealtWith: boolean) => void;

interface Wait {
  owner: Owner;
  release: Release;
  since: number;
  /** Of a button: it need not wait for its answer, only for the server to have dealt with what it has asked. */
  free?: () => void;
  isDealtWith: boolean;
  /** The server has said something in words since. */
  hasWords: boolean;
}
const waiting = new Map<Owner, Wait>();
onReset(() => waiting.clear());

/**
 * Something waits for the server, until there is an answer for its owner, a refusal, a lost connection, or silence for too
 * long. When it asks again meanwhile, only that counts.
 */
export function awaitServer(what: Owner, owner: Owner, release: Release, free?: () => void) {
  goOn(what, true);
  const wait = { owner, release, since: clock.time, free, isDealtWith: false, hasWords: false };
  waiting.set(what, wait);
  Heartbeat.send(() => {
    wait.isDealtWith = true;
    if (wait.hasWords) refuse((one) => one === wait);
    else if (free && waiting.get(what) === wait) goOn(what, true);
  });
  after(what, 'server', LONGEST_WAIT, () => {
    Toast.show('服务器没有回应，请重试');
    refuse((wait) => clock.time - wait.since > LONGEST_WAIT - AT_ONCE);
  });
}

export const isWaiting = (what: Owner) => waiting.has(what);
/** Whether anything does, whatever it is. */
export const isAnythingAwaited = () => waiting.size > 0;

/** A control that has asked the server for something: it can't be pressed again until there is an answer. */
export function lock(control: Node, owner: Owner) {
  const free = () => {
    control.locked = false;
  };
  awaitServer(control, owner, free, free);
  control.locked = true;
}

function goOn(what: Owner, isAnswered: boolean) {
  const wait = waiting.get(what);
  if (!wait) return;
  waiting.delete(what);
  stop(what, 'server');
  wait.release(isAnswered, wait.isDealtWith);
}

/** An answer has come for one of them. */
export function unlockOf(owner: Owner) {
  for (const [what, wait] of [...waiting]) if (wait.owner === owner) goOn(what, true);
}

/** What a panel shows is new, so whatever was pressed there can be pressed again. */
export function unlockButtonsOf(panel: Owner) {
  for (const [what, wait] of [...waiting]) if (wait.owner === panel && wait.free) goOn(what, true);
}

/** Something that waited was not answered, and can be tried again. */
export const refused = new Moment();

function refuse(isMeant: (wait: Wait) => boolean) {
  const vain = [...waiting].filter(([, wait]) => isMeant(wait));
  if (vain.length) refused.come();
  for (const [what, wait] of vain) if (waiting.get(what) === wait) goOn(what, false);
}

/** Nobody gets an answer any more: everything can be tried again. */
export const unlockAll = () => refuse(() => true);

/**
 * The server has said something in words, which is either news or a refusal. Buttons are free at once. A question stays open
 * until the server has dealt with it: if its answer is not there by then, the words were a refusal.
 */
export function hearWords() {
  for (const wait of waiting.values()) {
    wait.hasWords = true;
    wait.free?.();
  }
  refuse(({ isDealtWith }) => isDealtWith);
}

// What was asked over a connection that is gone is never answered.
disconnected.add(() => {
  Heartbeat.forget();
  unlockAll();
});
