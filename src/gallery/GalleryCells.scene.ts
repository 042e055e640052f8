import { cells, grid, insetDown, page, scene } from '../gamekit/kit';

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
