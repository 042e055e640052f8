import { at, drawHero, drawPlace, glow, type Pictures, picture } from '../../../art/draw';

export const pictures: Pictures = {
  // The keeper of the stores greets whoever looks into the bag; there is room for what he says beside him.
  'bag/ck_bg_banner.jpg': picture(648, 128, (width, height) => {
    const stores = drawPlace('treasure', { width, height, light: 'day', horizon: 0.45, seed: 7 });
    return `${stores}<rect width="${width}" height="${height}" fill="${glow('#ffffff00', '#2a120c55')}"/>${at(86, 176, drawHero('鲁肃', { arm: 60, weapon: -60, shadow: false }), 0.56)}`;
  }),
};
