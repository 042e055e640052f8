import { drawPlace, glow, type Pictures, picture } from '../../../../art/draw';

export const pictures: Pictures = {
  'heroSystem/wardrobe.jpg': picture(720, 1100, (width, height) => {
    const hall = drawPlace('hall', { width, height, light: 'dusk', horizon: 0.4, seed: 12 });
    return `${hall}<rect width="${width}" height="${height}" fill="${glow('#3a101800', '#1c080cb0')}"/>`;
  }),
};
