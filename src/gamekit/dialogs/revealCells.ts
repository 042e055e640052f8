import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { every, stop } from '../../engine/timers';
import { centerCells } from '../../uikit/places';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { Grid } from '../cells/Grid';
import { shineOn, splendourOf } from './splendour';

const NEXT = 80;

/** Shows things in a list, in the middle if one row is enough. They burst open one after another. */
export function revealCells<T>(
  owner: Owner,
  list: ScrollViewRoll<Node & { grid: Grid }>,
  things: readonly T[],
  fill: (cell: Grid, thing: T) => void,
) {
  const { cellWidth: size } = list;
  centerCells(list, things.length);
  let last = 0;
  const burst = () => {
    const row = list.rowOf(last);
    if (!row) return false;
    row.grid.visible = true;
    row.grid.playAni();
    const reward = row.grid.getData();
    if (reward) shineOn(row, size / 2, size / 2, splendourOf(reward));
    return true;
  };
  list.show(
    things,
    ({ grid }, thing, i) => {
      fill(grid, thing);
      grid.visible = i <= last;
    },
    'top',
  );
  burst();
  every(owner, 'reveal', NEXT, () => {
    last++;
    if (burst()) return;
    // The player comes to the others by scrolling; they need not wait.
    last = things.length;
    stop(owner, 'reveal');
  });
}
