import { GridType } from '../../data/GridPreset';
import type { Image } from '../../engine/Image';
import { group, type Props } from '../../engine/scene';
import { text } from '../../uikit/kit/texts';
import { grid } from '../cells/parts';

/**
 * A place for heroes that are given for something, 110 by 144. `MaterialSlots` fills them:
 * `several('slots', 3, (i, name) => materialSlot(name, { x: 40 + 122 * i, y: 300 }))`
 */
export const materialSlot = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: 110, height: 144, ...props },
    grid({ name: 'cell', type: GridType.GRID_TYPE2 | GridType.GRID_TYPE3 }),
    text({ name: 'txtName', x: -8, y: 116, width: 126, height: 28, align: 'center', valign: 'middle', fontSize: 20 }),
  );
