import { inset } from '../../uikit/kit/frames';
import { cells, emptyState } from '../../uikit/kit/lines';
import { at } from '../../uikit/kit/sizes';
import { cellLayers } from '../cells/layers';

/** Heroes of whom some are chosen, four in a line, for dialogs 660 wide: the `list` and what is said when it is `empty`. */
export const heroChoice = (y: number, height: number, type: number) =>
  [
    inset(32, y, 596, height),
    cells(
      'list',
      {
        ...at(40, y + 6, 580, height - 12),
        cellWidth: 110,
        cellHeight: 146,
        columns: 4,
        spacingX: 24,
        spacingY: 16,
        paddingTop: 18,
        paddingBottom: 14,
        paddingLeft: 34,
      },
      ...cellLayers(type),
    ),
    emptyState('empty', '没有合适的武将', { x: 130, y: y + (height - 160) / 2 }),
  ] as const;
