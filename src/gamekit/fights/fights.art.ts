import { at, drawFigure, flag, type Look, type Pictures, picture } from '../../../art/draw';

const WIDTH = 330;
const HEIGHT = 400;

const soldier = (main: string, dark: string, cape: string): Look => ({
  camp: 2,
  job: 1,
  woman: false,
  skin: '#f2c79a',
  hair: '#2f211c',
  eyes: '#2b1d1a',
  main,
  dark,
  cape,
  trim: '#e9b949',
  head: 'helmet',
  beard: 'none',
  weapon: 'spear',
});

/** Where they stand under their flag, and how large, those behind first. */
const places = [
  [152, 326, 0.66],
  [78, 384, 0.78],
  [214, 392, 0.78],
] as const;

/** Soldiers under a great flag, looking to the right. */
const army = (who: Look, cloth: string) =>
  at(58, 320, flag(cloth, '', 150), 1.9) +
  places
    .map(([x, y, size]) =>
      at(x, y, drawFigure(who, { mood: 'fierce', weapon: -52, shadow: false }), `-${size} ${size}`),
    )
    .join('');

export const pictures: Pictures = {
  'fights/army.png': picture(WIDTH, HEIGHT, () => army(soldier('#2f7a5c', '#1d4a3c', '#4aa583'), '#2f8a6a')),
  'fights/army_other.png': picture(WIDTH, HEIGHT, (width) =>
    at(width, 0, army(soldier('#b3382c', '#7c231c', '#e0573c'), '#b8321f'), '-1 1'),
  ),
};
