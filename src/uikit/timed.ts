import { condition } from '../base/registers';
import type { Owner } from '../engine/owner';
import { Input } from '../engine/text/Input';
import { every, stop } from '../engine/timers';

/** Owners that do something by themselves when a countdown of theirs is over: those of what panels show. */
export interface Timed {
  timeIsUp(): void;
}

/** The player is in the middle of something that nothing may change under his fingers. */
export const isPlayerBusy = condition();
isPlayerBusy.when(() => Input.isWriting);

const LOOK = 500;

/** Now, or as soon as the player has come to the end of what he does. */
export function whenIdle(owner: Owner, run: () => void) {
  const isIdle = () => {
    if (isPlayerBusy()) return false;
    stop(owner, 'idle');
    run();
    return true;
  };
  if (!isIdle()) every(owner, 'idle', LOOK, isIdle);
}
