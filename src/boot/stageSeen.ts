import type { Owner } from '../engine/owner';
import { eachFrame, stop } from '../engine/timers';
import { Curtain } from '../uikit/Curtain';
import { LoadingOverlay } from '../uikit/LoadingOverlay';
import { LoadingScreen } from './LoadingScreen';

/** Nothing that stands between two views keeps the stage from the player. */
export const isStageSeen = () =>
  !LoadingScreen.instance.inStage() && !Curtain.instance.isDown && !LoadingOverlay.instance.keepsLast;

let waits = 0;

/** Runs as soon as the player can see the stage, unless its owner has ended by then. */
export function whenStageSeen(owner: Owner, run: () => void) {
  if (isStageSeen()) {
    run();
    return;
  }
  const name = `stageSeen${++waits}`;
  eachFrame(owner, name, () => {
    if (!isStageSeen()) return;
    stop(owner, name);
    run();
  });
}
