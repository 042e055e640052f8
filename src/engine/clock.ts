/** The one source of time and chance. The stage's loop moves it; tests move it themselves. */
export const clock = {
  /** Wall clock in milliseconds, as of this frame. It never goes back. */
  now: 0,
  /** Milliseconds since the engine started; stands still while the page sleeps. */
  time: 0,
  /** Milliseconds since the last frame. */
  delta: 0,
  frame: 0,
  random: Math.random as () => number,
};

let setBack = 0;

/**
 * Whoever sets the clock of his device back would wait so much longer for all that takes its time: the game's goes on from
 * where it was.
 */
export function wallClock() {
  const told = Date.now();
  setBack = Math.max(setBack, clock.now - told);
  return told + setBack;
}

/** A whole number from `low` up to and including `high`. */
export const randomInt = (low: number, high: number) => low + Math.floor(clock.random() * (high - low + 1));
