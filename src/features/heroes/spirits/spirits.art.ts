/*
 * Draws two backgrounds as SVG text, each an altar under a tinted rectangle.
 */
import { at, drawPlace, glow, type Pictures, picture } from '../../../../art/draw';

export const pictures: Pictures = {
  'heroSystem/spirits.jpg': picture(720, 1100, (width, height) => {
    const altar = drawPlace('altar', { width, height, light: 'night', horizon: 0.42, seed: 7 });
    return `${altar}<rect width="${width}" height="${height}" fill="${glow('#3a1c5200', '#12081cb0')}"/>`;
  }),
  'heroSystem/spiritFire.jpg': picture(628, 196, (width, height) => {
    // Drawn 160 taller than the picture and moved up by 60, so that rows 60 to 256 of its 356 fill
    // the visible 196.
    const altar = at(
      0,
      -60,
      drawPlace('altar', { width, height: height + 160, light: 'night', horizon: 0.5, seed: 3 }),
    );
    return `${altar}<rect width="${width}" height="${height}" fill="${glow('#ffb45030', '#12081cc0')}"/>`;
  }),
};
