import { clock } from '../engine/clock';
import type { Owner } from '../engine/owner';
import { every, stop } from '../engine/timers';

/**
 * Shows the seconds that are left, now and every second, until none is left.
 * `countdown(this.shown, 'refresh', seconds, (left) => ..., () => ...)`
 */
export function countdown(
  owner: Owner,
  name: string,
  seconds: number,
  show: (left: number) => void,
  done?: () => void,
) {
  const end = clock.now + seconds * 1000;
  const tick = () => {
    const left = Math.max(0, Math.ceil((end - clock.now) / 1000));
    show(left);
    if (left) return;
    stop(owner, name);
    done?.();
  };
  every(owner, name, 1000, tick);
  tick();
}
