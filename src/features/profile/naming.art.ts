import { drawHero, type Pictures, view } from '../../../art/draw';

export const pictures: Pictures = {
  // Where a new player is asked for his name: before the gate, at dawn
  'changeName/frame_chuangjianjuese.png': view('city', {
    width: 572,
    height: 380,
    light: 'autumn',
    things: [
      [0.16, 0.9, drawHero('张飞')],
      [0.86, 0.9, drawHero('刘备')],
    ],
  }),
};
