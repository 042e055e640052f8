import { drawHero, house, type Pictures, view } from '../../../art/draw';

const home = house({ width: 190, floors: 1, roof: '#5a3440', wall: '#b5734e' });

export const pictures: Pictures = {
  // The three who swore to put an end to it
  'manhua/story.jpg': view('city', {
    light: 'fire',
    horizon: 0.46,
    things: [
      [0.12, 0.16, home, 1.35],
      [0.9, 0.22, home, 1.35],
      [0.5, 0.42, drawHero('刘备'), 0.86],
      [0.25, 0.54, drawHero('关羽'), 0.86],
      [0.76, 0.54, drawHero('张飞', { mood: 'fierce' }), 0.86],
    ],
  }),
};
