import type { Props } from '../../engine/scene';
import { cells } from '../../uikit/kit/lines';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { grid } from '../cells/parts';

/** Rewards side by side, 88 high. More than fit can be pulled along. `showDrops` fills it. */
export const rewardStrip = <const N extends string>(name: N, place: Props<ScrollViewRoll>) =>
  cells(
    name,
    {
      height: 96,
      direction: 'horizontal',
      cellWidth: 88,
      cellHeight: 88,
      spacingX: 8,
      elastic: 40,
      pullsWhenFits: false,
      ...place,
    },
    grid({ name: 'cell', scale: 0.8 }),
  );
