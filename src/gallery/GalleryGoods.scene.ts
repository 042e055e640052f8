import { clockLine, goods, insetDown, page, scene } from '../gamekit/kit';

/** What a shop is furnished with. */
export const GalleryGoodsScene = scene(
  'gallery/GalleryGoods',
  page(
    '商店',
    {},
    clockLine({ name: 'txtLeft', x: 48, y: 112, width: 624, align: 'center' }),
    insetDown(36, 150, 36, 130),
    goods('goods', { x: 48, top: 154, bottom: 134, width: 624 }),
  ),
);
