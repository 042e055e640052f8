import { at, drawFigure, drawPlace, glow, type Pictures, picture } from '../../../../art/draw';

/** Who drills today, from the left. */
const drilling = [203001, 201003, 101006, 301002, 401001];

export const pictures: Pictures = {
  'heroSystem/bg_drill.jpg': picture(648, 128, (width, height) => {
    const camp = drawPlace('camp', { width, height, light: 'dawn', horizon: 0.46, seed: 11 });
    const heroes = drilling.map((body, i) =>
      at(250 + i * 58, 132 + (i % 2) * 8, drawFigure(body, { arm: i % 2 ? 70 : 24, weapon: i % 2 ? -70 : -14 }), 0.36),
    );
    return `${camp}${heroes.join('')}<rect width="${width}" height="${height}" fill="${glow('#ffffff00', '#2a120c55')}"/>`;
  }),
};
