// What clients show until they hear otherwise: red dots, icons, what is open.
import { whenDone } from './deeds';
import { greet } from './greet';
import type { Player } from './Player';
import { after, playersHere, whenStirred } from './server';
import { whenTurned, withSwitches } from './switches';

/** Milliseconds until what has changed elsewhere is told, and until time alone may have changed it. */
const SOON = 20;
const LATER = 10_000;

const all: ((player: Player) => void)[] = [];
const due = new WeakSet<Player>();
const watched = new WeakSet<Player>();

function look(player: Player) {
  if (!player.line) return;
  withSwitches(player.switches, () => {
    for (const tell of all) tell(player);
  });
}
function lookSoon(player: Player) {
  if (due.has(player)) return;
  due.add(player);
  after(SOON, () => {
    due.delete(player);
    look(player);
  });
}
whenStirred(lookSoon);
whenDone(lookSoon);
whenTurned(() => playersHere().forEach(lookSoon));

function watch(player: Player) {
  if (!player.line) {
    watched.delete(player);
    return;
  }
  after(LATER, () => watch(player));
  look(player);
}

/**
 * Clients hear of it when they come, and again whenever it is another, whatever the reason. `before` is what they show until
 * then. Whoever can't wait is told at once by what this returns:
 *
 *     follow(dotsOf, (player, dots) => player.send.GC_SHOP_DOT({ dots }));
 *
 * Where only some of it makes a difference, `partOf` says what.
 */
export function follow<T>(
  now: (player: Player) => T,
  tell: (player: Player, now: T, before?: T) => void,
  partOf: (state: T) => unknown = (state) => state,
) {
  const told = new WeakMap<Player, { state: T; text: string }>();
  function check(player: Player, isHere = told.has(player)) {
    if (!isHere) return;
    const state = now(player);
    const text = JSON.stringify(partOf(state));
    const before = told.get(player);
    if (before?.text === text) return;
    told.set(player, { state, text });
    tell(player, state, before?.state);
  }
  greet((player) => {
    told.delete(player);
    check(player, true);
    if (watched.has(player)) return;
    watched.add(player);
    after(LATER, () => watch(player));
  });
  all.push(check);
  return (player: Player) => check(player);
}
