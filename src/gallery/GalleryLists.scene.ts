import {
  at,
  cells,
  head,
  image,
  inset,
  layer,
  mark,
  note,
  page,
  piece,
  progress,
  rows,
  scene,
  smallButton,
  text,
} from '../gamekit/kit';

/** Lists in all their forms. */
export const GalleryListsScene = scene(
  'gallery/GalleryLists',
  page(
    '清单',
    {},
    // A strip that goes sideways.
    inset(36, 108, 648, 148),
    cells(
      'heads',
      { ...at(46, 118, 628, 128), direction: 'horizontal', cellWidth: 110, cellHeight: 128, spacingX: 10 },
      head({ name: 'head', y: 9 }),
    ),
    // Cells of five parts, each drawn with its like: the numbers lie above the light of the cell beside them.
    inset(36, 268, 648, 412),
    cells(
      'bag',
      {
        ...at(46, 278, 628, 388),
        cellWidth: 110,
        cellHeight: 110,
        spacingX: 14,
        spacingY: 16,
        paddingTop: 10,
        paddingLeft: 11,
      },
      image({ name: 'imgFrame' }),
      layer({}, image({ name: 'imgIcon', x: 8, y: 8, width: 94, height: 94 })),
      layer({ level: 2 }, piece('common/cell_on.png', { name: 'imgChosen', x: -8, y: -8 })),
      layer({ level: 3 }, mark({ name: 'txtCount', x: 8, y: 78, width: 94, align: 'right', fontSize: 22 })),
      layer({ level: 4 }, piece('common/dot.png', { name: 'dot', x: 88, y: -8 })),
    ),
    // Rows on paper.
    rows(
      'ranks',
      { x: 36, y: 692, width: 648, height: 446, rowHeight: 104 },
      mark({ name: 'txtPlace', x: 14, y: 30, width: 60, align: 'center', fontSize: 32 }),
      head({ name: 'head', x: 84, y: 6, scale: 0.82 }),
      text({ name: 'txtName', x: 190, y: 16, fontSize: 26 }),
      progress({ name: 'bar', x: 190, y: 60, width: 220, tone: 'gold' }),
      note({ name: 'txtPower', x: 424, y: 62, width: 80 }),
      smallButton({ name: 'btnFight', label: '挑战', tone: 'red', x: 502, y: 22 }),
    ),
  ),
);
