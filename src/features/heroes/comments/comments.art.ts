import { drawPlace, glow, type Pictures, picture } from '../../../../art/draw';

export const pictures: Pictures = {
  'heroSystem/comment.jpg': picture(628, 176, (width, height) => {
    const garden = drawPlace('garden', { width, height, light: 'dusk', horizon: 0.4, seed: 5 });
    return `${garden}<rect width="${width}" height="${height}" fill="${glow('#2a120c66', '#2a120c22')}"/>`;
  }),
};
