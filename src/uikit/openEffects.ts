import type { Node } from '../engine/Node';
import { tween } from '../engine/tweens';

export const ZOOM = 1;
export const SLIDE = 2;

/** How a dialog's frame comes onto the stage; any other kind is simply there. */
export function playOpenEffect(kind: number, frame: Node, done: () => void) {
  if (kind === ZOOM) {
    frame.swell = 0.5;
    tween(frame, frame, { swell: 1.05 }, 80, {
      done: () => tween(frame, frame, { swell: 1 }, 10, { done }),
    });
  } else if (kind === SLIDE) {
    frame.centerX = -670;
    tween(frame, frame, { centerX: 30 }, 80, {
      done: () => tween(frame, frame, { centerX: 0 }, 20, { done }),
    });
  } else {
    done();
  }
}
