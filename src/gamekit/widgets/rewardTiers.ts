import { GridPreset } from '../../data/GridPreset';
import type { Node } from '../../engine/Node';
import type { Props } from '../../engine/scene';
import { rows } from '../../uikit/kit/lines';
import { place } from '../../uikit/kit/ranking';
import { lineGrids } from './parts';

const ROW = 116;

/** What the places of a ranking bring: `rewardTiers('tiers', { x: 48, y: 120, width: 560, height: 700 })`, `showTiers(ui.tiers, ...)`. */
export const rewardTiers = <const N extends string>(name: N, props: Props<Node> & { width: number }) =>
  rows(
    name,
    { ...props, rowHeight: ROW },
    place('place', props.width, ROW),
    lineGrids({ name: 'rewards', x: 118, y: 14, scale: 0.8, room: props.width - 134, type: GridPreset.ITEM1 }),
  );
