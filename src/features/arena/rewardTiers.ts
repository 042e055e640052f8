import { GridPreset } from '../../data/GridPreset';
import type { Node } from '../../engine/Node';
import type { Props } from '../../engine/scene';
import { lineGrids, place, rows } from '../../gamekit/kit';

const ROW = 116;

/** What each place in a ranking brings: `showTiers` fills it. */
export const rewardTiers = (props: Props<Node> & { width: number }) =>
  rows(
    'tiers',
    { ...props, rowHeight: ROW },
    place('place', props.width, ROW),
    lineGrids({ name: 'rewards', x: 118, y: 14, scale: 0.8, type: GridPreset.ITEM1 }),
  );
