import { GridPreset } from '../../data/GridPreset';
import { cellLayers } from '../../gamekit/cells/layers';
import { cells, heading, inset } from '../../gamekit/kit';

const CELL = 110;
const GAP = 14;

/** What comes back, in a dialog 640 wide, in so many rows: the first needs 190, each of the others 124. */
export const returned = (y: number, rows: number) => {
  const height = rows * (CELL + GAP) + GAP;
  return [
    heading({ label: '返还材料预览', x: 80, y }),
    inset(40, y + 48, 560, height),
    cells(
      'returned',
      {
        x: 56,
        y: y + 48 + GAP,
        width: 528,
        height: height - 2 * GAP,
        cellWidth: CELL,
        cellHeight: CELL,
        spacingX: 28,
        spacingY: GAP,
      },
      ...cellLayers(GridPreset.ITEM1),
    ),
  ] as const;
};
