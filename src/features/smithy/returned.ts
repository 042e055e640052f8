import { GridPreset } from '../../data/GridPreset';
import { cellLayers } from '../../gamekit/cells/layers';
import { cells, heading, inset } from '../../gamekit/kit';

/** What comes back, in a dialog 640 wide: from `y` on, 330 high. */
export const returned = (y: number) =>
  [
    heading({ label: '返还材料预览', x: 80, y }),
    inset(40, y + 48, 560, 270),
    cells(
      'returned',
      { x: 56, y: y + 60, width: 528, height: 246, cellWidth: 110, cellHeight: 110, spacingX: 28, spacingY: 16 },
      ...cellLayers(GridPreset.ITEM1),
    ),
  ] as const;
