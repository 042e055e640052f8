import type { Node } from '../../../../engine/Node';
import type { Owner } from '../../../../engine/owner';
import { tween } from '../../../../engine/tweens';
import { Global, set } from '../../../../uikit/panel';

const RISE = 11_000;

/** Dust in the lamp's light: it rises slowly, glows and goes out. */
export function floatingSparks(owner: Owner, sparks: readonly Node[]) {
  const times = Number.POSITIVE_INFINITY;
  sparks.forEach((spark, i) => {
    const x = 90 + ((i * 211) % (Global.STAGE_WIGTH - 180));
    const ms = RISE + (i % 4) * 1900;
    set(spark, { x, y: Global.SIGHT_HEIGHT * 0.86, alpha: 0, scale: 0.4 + (i % 3) * 0.25 });
    // Some have been on their way for a while.
    const delay = (-ms * i) / sparks.length;
    tween(owner, spark, { y: Global.SIGHT_HEIGHT * 0.16 }, ms, { times, delay });
    tween(owner, spark, { x: x + 46 }, 2600 + 170 * i, { times, back: true, ease: 'sineInOut' });
    tween(owner, spark, { alpha: 0.9 }, ms / 2, { times, delay, back: true, ease: 'sineInOut' });
  });
}
