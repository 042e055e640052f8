import { scene } from '../engine/scene';
import { grid } from '../gamekit/cells/parts';
import { insetDown, page } from '../uikit/kit/frames';
import { cells } from '../uikit/kit/lines';

export const GalleryCellsScene = scene(
  'gallery/GalleryCells',
  page(
    '格子',
    {},
    insetDown(36, 108, 36, 130),
    cells(
      'cells',
      {
        left: 50,
        right: 50,
        top: 116,
        bottom: 136,
        paddingTop: 16,
        paddingBottom: 30,
        paddingLeft: 8,
        cellWidth: 110,
        cellHeight: 110,
        spacingX: 12,
        spacingY: 50,
      },
      grid({ name: 'cell' }),
    ),
  ),
);
