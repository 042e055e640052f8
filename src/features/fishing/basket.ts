import { grid } from '../../gamekit/cells/parts';
import { cells, mark, middle, type Props } from '../../gamekit/kit';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';

const CELL = 78;
const COUNT = 26;

/** Fish side by side, each with its count below: 104 high. `showBasket` fills it. */
export const basket = <const N extends string>(name: N, place: Props<ScrollViewRoll>) =>
  cells(
    name,
    {
      height: CELL + COUNT,
      direction: 'horizontal',
      cellWidth: CELL,
      cellHeight: CELL + COUNT,
      spacingX: 8,
      elastic: 40,
      pullsWhenFits: false,
      ...place,
    },
    grid({ name: 'cell', scale: CELL / 110 }),
    mark({ name: 'txtCnt', y: CELL - 2, width: CELL, height: COUNT, ...middle, fontSize: 20 }),
  );
