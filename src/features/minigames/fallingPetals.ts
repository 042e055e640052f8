import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { tween } from '../../engine/tweens';
import { BEYOND } from '../../uikit/kit/room';
import { Global, set } from '../../uikit/panel';

const FALL = 9000;

/** Petals on their way from the trees, each at its own pace. */
export function fallingPetals(owner: Owner, petals: readonly Node[]) {
  const times = Number.POSITIVE_INFINITY;
  petals.forEach((petal, i) => {
    const x = ((i * 277) % Global.STAGE_WIGTH) - 40;
    const ms = FALL + (i % 5) * 1700;
    set(petal, { x, y: -BEYOND, rotation: 0, scale: 0.6 + (i % 4) * 0.18 });
    // They have been falling for a while.
    const delay = (-ms * i) / petals.length;
    tween(owner, petal, { y: Global.SIGHT_HEIGHT + BEYOND, rotation: 360 + 90 * i }, ms, { times, delay });
    tween(owner, petal, { x: x + 90 }, 1900 + 130 * i, { times, back: true, ease: 'sineInOut' });
  });
}
