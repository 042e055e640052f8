// Talents are signs in jewels: each slot has its own stone.
import { at, down, each, glow, glyph, goldDown, line, type Pictures, picture, tint } from '../../../../art/draw';

const FIRST = 1001;
const stones = ['#c8503c', '#3f8fd8', '#8a5cd0', '#e0922a'];
const signs = [
  ...['crossed-swords', 'armor-vest', 'heart-plus'],
  ...['wingfoot', 'targeted', 'shield-bash'],
  ...['bordered-shield', 'eye-target', 'drop'],
  ...['winged-sword', 'burning-embers', 'rally-the-troops'],
];

const jewel = '<path d="M50 5 L82 16 L95 50 L82 84 L50 95 L18 84 L5 50 L18 16z"/>';

export const pictures: Pictures = each(
  'ui/talent/*.png',
  signs.map((_, i) => FIRST + i),
  (icon) =>
    picture(100, 100, () => {
      const colour = stones[Math.floor((icon - FIRST) / 3)]!;
      const sign = glyph(signs[icon - FIRST]!, 56, { fill: down('#ffffff', tint(colour, 0.6)), width: 4 });
      return [
        `<g fill="${goldDown}" ${line(4.6)}>${jewel}</g>`,
        at(9, 9, `<g fill="${glow(tint(colour, 0.45), colour, tint(colour, -0.45))}" ${line(3)}>${jewel}</g>`, 0.82),
        at(14, 12, `<path d="M14 12 L42 3 L62 8 L24 20z" fill="#fff" opacity=".35"/>`, 0.9),
        at(22, 22, sign),
      ].join('');
    }),
);
