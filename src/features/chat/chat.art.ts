import { down, drawPlace, line, type Pictures, picture } from '../../../art/draw';

/** Where a bubble points at who speaks. */
const tail = (colour: string, edge: string) =>
  picture(16, 24, () => `<path d="M15 2 L2 10 L15 20" fill="${down(colour, colour)}" ${line(2, edge)}/>`);
const ownTail = (colour: string, edge: string) =>
  picture(16, 24, () => `<path d="M1 2 L14 10 L1 20" fill="${down(colour, colour)}" ${line(2, edge)}/>`);

export const pictures: Pictures = {
  // Where people meet, seen faintly through the paper.
  'chat/ground.png': picture(600, 420, (width, height) => {
    const market = drawPlace('market', { width, height, light: 'dusk', horizon: 0.5, seed: 5 });
    return `${market}<rect width="${width}" height="${height}" fill="${down('#e8d3a5', '#e8d3a5d8')}"/>`;
  }),
  'chat/tail.png': tail('#fffaf0', '#d9bf94'),
  'chat/tail_own.png': ownTail('#ffe7a6', '#c99a3c'),
};
