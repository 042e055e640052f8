import { clock } from '../../engine/clock';
import type { Owner } from '../../engine/owner';
import { eachFrame, isRunning } from '../../engine/timers';

const STEP = 1000 / 60;
/** A page that was busy makes up for so many. */
const MOST = 6;

/** Runs sixty times in a second, however many frames the screen shows: `eachStep(this.shown, 'flight', () => step(this.flight))` */
export function eachStep(owner: Owner, name: string, run: () => void) {
  let due = 0;
  eachFrame(owner, name, () => {
    const steps = clock.delta / STEP;
    // Frames of a screen with sixty are never quite alike, and have one each.
    due += Math.abs(steps - 1) < 0.3 ? 1 : Math.min(steps, MOST);
    // A step may have been the last one.
    for (; due > 0.99 && isRunning(owner, name); due--) run();
  });
}
