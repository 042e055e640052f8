import { GridPreset } from '../../data/GridPreset';
import type { Part, Props } from '../../engine/scene';
import { rows } from '../../uikit/kit/lines';
import { claim } from '../../uikit/kit/rewards';
import { note, text } from '../../uikit/kit/texts';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { lineGrids } from './parts';

const ROW = 148;
const EDGE = 18;
const CLAIM = 132;

/**
 * Tasks and targets: what is to be done, what it brings, and the button that takes it. `showRewardRow` fills a row; `more`
 * stands on each of them as well.
 */
export const rewardRows = <const N extends string, const C extends Part[]>(
  name: N,
  { width = 620, ...props }: Props<ScrollViewRoll>,
  ...more: C
) => {
  const right = width - CLAIM - EDGE;
  return rows(
    name,
    { ...props, width, rowHeight: ROW },
    text({ name: 'txtTask', x: EDGE, y: 8, width: right - 2 * EDGE, height: 40, valign: 'middle', fontSize: 24 }),
    lineGrids({ name: 'rewards', x: EDGE, y: 52, scale: 0.76, room: right - 2 * EDGE, type: GridPreset.ITEM1 }),
    note({
      name: 'txtDone',
      x: right,
      y: 18,
      width: CLAIM,
      height: 30,
      align: 'center',
      valign: 'middle',
      fontSize: 20,
    }),
    claim('claim', { x: right, y: 60 }),
    ...more,
  );
};
