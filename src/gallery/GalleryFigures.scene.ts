import { box, page, piece, scene } from '../gamekit/kit';

/** Forty figures at once. */
export const GalleryFiguresScene = scene(
  'gallery/GalleryFigures',
  page(
    '众将',
    {},
    piece('common/inset_dark.png', { x: 36, y: 108, width: 648, height: 1030 }),
    box({ name: 'field' }),
    box({ name: 'captions' }),
  ),
);
