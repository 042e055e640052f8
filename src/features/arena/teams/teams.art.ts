import { type Figures, figure, go, loop, type Pictures, petal, range, view } from '../../../../art/draw';

const WIDTH = 720;
const FALL = 330;

/** Down through the air, each from another place and at another time. */
const falling = range(16).map((i) => {
  const x = ((i * 0.618) % 1) * (WIDTH + 160);
  const size = 0.7 + (i % 3) * 0.25;
  const start = ((i * 0.37) % 1) * 0.6;
  return go(
    'petal',
    [
      [start, { x, y: -20, s: size, a: 0, r: i * 40 }],
      [start + 0.05, { a: 1 }],
      [start + 0.34, { a: 1 }],
      [start + 0.4, { x: x - 160, y: FALL, a: 0, r: i * 40 + 300 }, 'line'],
    ],
    { y: 0 },
  );
});

/** Where three swore to be brothers, in the days of the peach blossom. */
export const pictures: Pictures = {
  'jingji/bg_team.jpg': view('garden', { light: 'dawn' }),
};

export const figures: Figures = {
  'jingji/petals': () => figure({ petal: petal('#ff9ebb', 12) }, { animation: loop(14_000, ...falling) }),
};
