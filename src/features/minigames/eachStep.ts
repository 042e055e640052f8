import type { Owner } from '../../engine/owner';
import { eachFrame, isRunning } from '../../engine/timers';

const STEP = 1000 / 60;
/** A page that was busy, or away, makes up for so many. */
const MOST = 6;

/** Runs sixty times in a second, however many frames the screen shows: `eachStep(this.shown, 'flight', () => step(this.flight))` */
export function eachStep(owner: Owner, name: string, run: () => void) {
  /** How far the steps are behind the time. */
  let behind = 0;
  eachFrame(owner, name, (ms) => {
    const passed = Math.min(ms / STEP, MOST);
    // Frames are never quite alike. Each has its whole steps, until these are a whole one ahead or behind.
    let steps = Math.round(passed);
    behind += passed - steps;
    const missing = Math.trunc(behind);
    behind -= missing;
    steps += missing;
    // A step may have been the last one.
    for (; steps > 0 && isRunning(owner, name); steps--) run();
  });
}
