import { at, banner, each, type Pictures, picture, things } from '../../../art/draw';

const ingot = (x: number, y: number, size = 0.62) => at(x, y, things.ingot('#ffc53a'), size);
/** From a single ingot to a chest that can't hold them all. */
const heaps: readonly string[] = [
  ingot(36, 26, 0.8),
  ingot(12, 36) + ingot(74, 36) + ingot(44, 52),
  ingot(44, 12) + ingot(12, 36) + ingot(76, 36) + ingot(44, 56),
  at(32, 0, things.pouch('#c8402f', '#ffc53a'), 0.9) + ingot(4, 54) + ingot(44, 62) + ingot(84, 54),
  at(24, -4, things.chest('#d99a4c', '#ffc53a'), 1) + ingot(0, 56) + ingot(44, 64) + ingot(88, 56),
  ingot(10, 0) +
    ingot(78, 0) +
    at(20, 0, things.chest('#e8503c', '#ffc53a'), 1.1) +
    ingot(-4, 58) +
    ingot(42, 64) +
    ingot(90, 58),
];

export const pictures: Pictures = {
  'vip/banner.jpg': banner('treasure', { hero: '曹操', width: 648, height: 160 }),
  ...each('vip/*.png', [1, 2, 3, 4, 5, 6], (heap) => picture(150, 120, () => heaps[heap - 1]!)),
  'sevengift/offer.jpg': banner('market', { hero: '貂蝉', light: 'dusk', width: 580, height: 250 }),
};
