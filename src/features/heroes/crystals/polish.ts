import type { Owner } from '../../../engine/owner';
import { after, isRunning } from '../../../engine/timers';
import type { Grid } from '../../../gamekit/cells/Grid';
import { playMagicOnce } from '../../../uikit/figures/playMagic';

const WORKED_ON = 10171;
const CHANGED = 10172;
const CROSSES = 300;
const SHOWN_AFTER = CROSSES + 1000;

/** Light bursts from the crystal as it was, and then from what it becomes. When it has gone, the player sees what that is. */
export function polish(owner: Owner, { now, next }: Record<'now' | 'next', { cell: Grid }>, done: () => void) {
  playMagicOnce(now.cell, 55, 55, WORKED_ON, { scale: 0.5 });
  after(owner, 'crosses', CROSSES, () => playMagicOnce(next.cell, 55, 55, CHANGED, { scale: 0.35 }));
  after(owner, 'polished', SHOWN_AFTER, done);
}

/** The crystal in sight is not the one that the server has by now. */
export const isBeingPolished = (owner: Owner) => isRunning(owner, 'polished');
