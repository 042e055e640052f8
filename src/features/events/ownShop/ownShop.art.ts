import { banner, type Pictures } from '../../../../art/draw';

export const pictures: Pictures = {
  'shop/own_shop.jpg': banner('treasure', { hero: '貂蝉', width: 632, height: 200 }),
};
