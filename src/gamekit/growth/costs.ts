import { GridPreset } from '../../data/GridPreset';
import type { Node } from '../../engine/Node';
import { group, type Props } from '../../engine/scene';
import { at } from '../../uikit/kit/sizes';
import { text } from '../../uikit/kit/texts';
import { grid } from '../cells/parts';
import { costLine } from '../widgets/moneyParts';

/** What something takes, 250 by 100: a material in its cell, and money. `showCosts` fills it. */
export const costs = <const N extends string>(name: N, props: Props<Node>) =>
  group(
    name,
    { width: 250, height: 100, ...props },
    grid({ name: 'CostGrid1', type: GridPreset.ITEM1, scale: 0.8, y: 6 }),
    text({ name: 'txtCostCnt1', ...at(104, 6, 146, 40), valign: 'middle', fontSize: 24 }),
    costLine({ name: 'imgNeed1', x: 100, y: 52, showsHeld: true }),
  );
