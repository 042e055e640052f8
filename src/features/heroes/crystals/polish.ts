import type { Owner } from '../../../engine/owner';
import { after } from '../../../engine/timers';
import type { Grid } from '../../../gamekit/cells/Grid';
import { playMagicOnce } from '../../../uikit/figures/playMagic';

const WORKED_ON = 10171;
const CHANGED = 10172;
const CROSSES = 300;
/** When the light has gone, the player may see what has come of it. */
export const SHOWN_AFTER = CROSSES + 1000;

/** Light bursts from the crystal as it was, and then from what it becomes. */
export function polish(owner: Owner, { now, next }: Record<'now' | 'next', { cell: Grid }>) {
  playMagicOnce(now.cell, 55, 55, WORKED_ON, { scale: 0.5 });
  after(owner, 'polish', CROSSES, () => playMagicOnce(next.cell, 55, 55, CHANGED, { scale: 0.35 }));
}
