import { GridType } from '../../data/GridPreset';
import type { Node } from '../../engine/Node';
import { group, lineGrids, type Props } from '../../gamekit/kit';

const { GRID_TYPE2, GRID_TYPE3, GRID_TYPE7, GRID_TYPE9, GRID_TYPE10 } = GridType;
const FOES = GRID_TYPE2 | GRID_TYPE3 | GRID_TYPE7 | GRID_TYPE9 | GRID_TYPE10;
const SCALE = 0.85;
/** After those in front, there is a wider gap. */
const BEHIND = 236;

/** Six who fight together with their wounds, 642 by 130: `showFoes` fills it. */
export const foeRow = <const N extends string>(name: N, props: Props<Node>) =>
  group(
    name,
    { width: 642, height: 130, ...props },
    lineGrids({ name: 'front', type: FOES, scale: SCALE, spaceX: -6 }),
    lineGrids({ name: 'behind', x: BEHIND, type: FOES, scale: SCALE, spaceX: -6 }),
  );
