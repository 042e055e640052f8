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
/** Where the server never says that it has dealt with something, it has by then. */
const SOON = 2000;

/**
 * Runs when something need not wait any longer. Without an answer, things are as they were before it asked; once the server
 * has dealt with the question, none will come any more.
 */
type Release = (isAnswered: boolean, isDealtWith: boolean) => void;

interface Wait {
  owner: Owner;
  release: Release;
  since: number;
  isDeed: boolean;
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
export const awaitServer = (what: Owner, release: Release = () => {}, owner = what) =>
  wait(what, owner, release, false);

/** The same for what need not have an answer: it is over once the server has dealt with it. */
export const awaitDeed = (what: Owner, release: Release = () => {}) => wait(what, what, release, true);

function wait(what: Owner, owner: Owner, release: Release, isDeed: boolean) {
  goOn(what, true);
  const one: Wait = { owner, release, since: clock.time, isDeed, isDealtWith: false, hasWords: false };
  waiting.set(what, one);
  follow(what, one);
  if (isDeed && !Heartbeat.isAnswered) after(what, 'server', SOON, () => goOn(what, true));
  else {
    after(what, 'server', LONGEST_WAIT, () => {
      Toast.show('服务器没有回应，请重试');
      refuse(({ since }) => clock.time - since > LONGEST_WAIT - AT_ONCE);
    });
  }
}

/** Until the server has dealt with it. An answer may have led to another question, and then it waits for that one too. */
function follow(what: Owner, one: Wait) {
  const { asked } = Heartbeat;
  Heartbeat.send(() => {
    if (waiting.get(what) !== one) return;
    if (!one.isDeed && Heartbeat.asked > asked) {
      follow(what, one);
      return;
    }
    one.isDealtWith = true;
    if (one.hasWords) refuse((other) => other === one);
    else if (one.isDeed) goOn(what, true);
  });
}

export const isWaiting = (what: Owner) => waiting.has(what);
/** Whether anything does, whatever it is. */
export const isAnythingAwaited = () => waiting.size > 0;

/** A control that has asked the server to do something can't be pressed again until that is dealt with. */
export function lock(control: Node) {
  awaitDeed(control, () => {
    control.locked = false;
  });
  control.locked = true;
}

function goOn(what: Owner, isAnswered: boolean) {
  const one = waiting.get(what);
  if (!one) return;
  waiting.delete(what);
  stop(what, 'server');
  one.release(isAnswered, one.isDealtWith);
}

/** An answer has come for one of them. */
export function unlockOf(owner: Owner) {
  for (const [what, one] of [...waiting]) if (one.owner === owner) goOn(what, true);
}

/** Something that waited was not answered, and can be tried again. */
export const refused = new Moment();

function refuse(isMeant: (one: Wait) => boolean) {
  const vain = [...waiting].filter(([, one]) => isMeant(one));
  if (vain.length) refused.come();
  for (const [what, one] of vain) if (waiting.get(what) === one) goOn(what, false);
}

/** Nobody gets an answer any more: everything can be tried again. */
export const unlockAll = () => refuse(() => true);

/**
 * The server has said something in words, which is either news or a refusal. Whatever waits goes on waiting until the server
 * has dealt with it: if its answer is not there by then, the words were a refusal.
 */
export function hearWords() {
  for (const one of waiting.values()) one.hasWords = true;
  refuse(({ isDealtWith }) => isDealtWith);
}

// What was asked over a connection that is gone is never answered.
disconnected.add(() => {
  Heartbeat.forget();
  unlockAll();
});
