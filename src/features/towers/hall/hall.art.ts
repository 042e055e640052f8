/*
 * Paints the hall's sky, the great tower, the camps' towers in an open and a shut state, and the
 * trial tower, each with its foot hidden in clouds. Shapes come from `house` and from the trial
 * tower's own `storey`, colours from the same `looks` as the storeys on the tower pages. It also
 * holds the sparks that play around an open entrance.
 */
import {
  at,
  circle,
  cloud,
  clouds,
  down,
  each,
  type Figures,
  fade,
  figure,
  fromTo,
  glow,
  goldDown,
  halo,
  house,
  inside,
  line,
  loop,
  mist,
  mountains,
  type Pictures,
  palettes,
  picture,
  range,
  rect,
  rise,
  spark,
  sun,
  tint,
} from '../../../../art/draw';
import { looks } from '../floors/looks';
import { storey } from '../trial/keep.draw';
import { ENTRANCE, KEEP, SKY_VIEW } from './places';

/**
 * Four clouds in a row that starts 60 left of the edge. For a width of 236 they stand 74 apart, at
 * -60, 14, 88 and 162, and the odd ones lie 8 lower.
 */
const bank = (width: number, y: number, size: number, colour = '#ffffff') =>
  range(4)
    .map((i) => at((i / 4) * (width + 60) - 60, y + (i % 2) * 8, cloud(colour, tint(colour, -0.14), 2), size))
    .join('');

/** Seven roofs above the clouds, with a golden top. */
const great = picture(236, 640, () => {
  const tower = house({ width: 150, floors: 7, storey: 62, roof: looks[0]!.roof, taper: 12, steps: false });
  const top = 46;
  return [
    circle(118, 130, 118, glow('#fff3c099', '#fff3c000')),
    `<path d="M118 ${top} V8" ${line(8)}/><path d="M118 ${top} V8" ${line(3.6, '#f3cb66')}/>`,
    circle(118, 24, 8, goldDown, line(3)),
    at(118, 560, tower, 0.86),
    bank(236, 520, 1.1),
  ].join('');
});

/** On a cloud of its own; nobody is at home before it opens. */
const small = (isOpen: boolean) => (id: number) =>
  picture(ENTRANCE.width, 170, (width, height) => {
    // `id` is the number of the camp, and a row of `looks` must exist for it.
    const { roof, wall } = looks[id]!;
    const tower = house({ width: 96, floors: 3, storey: 40, roof, wall, taper: 20, lit: isOpen });
    const whole = at(width / 2, height - 24, tower, 0.94) + bank(width, height - 40, 0.72);
    return isOpen ? whole : fade(0.62, whole);
  });

/** Three storeys of the trial tower. */
const keep = picture(KEEP.width, KEEP.height, (width, height) => {
  const { body } = storey(true);
  // Scaled by 0.26, a body of 600 by 312 becomes 156 by about 81. Half of 156 is the 78 that
  // centres it, and steps of 80 let each storey overlap the one above by about 1.
  const storeys = [0, 1, 2].map((i) => at(width / 2 - 78, 2 + i * 80, body(600, 312, 'cn'), 0.26));
  // The third storey would reach down to about 243. The cut at 198 ends it, and the clouds, added
  // after the cut, cover the edge.
  const shape = `<rect width="${width}" height="${height - 22}"/>`;
  return inside(shape, storeys.join('')) + bank(width, height - 44, 0.9);
});

/**
 * Starts at 1, because row 0 of `looks` is the sky tower, which has `great` for its picture.
 */
const camps = fromTo(1, 6);

export const pictures: Pictures = {
  'huanjing/ttt_frame_kaikuang.png': picture(SKY_VIEW.width, SKY_VIEW.height, (width, height) =>
    [
      rect(0, 0, width, height, 18, down('#2f7fc4', '#86c8ea', '#f6e8c4', '#f8efd4')),
      sun(width / 2, 150, 60, '#fff3c0'),
      clouds(width, 40, 420, 9, 5, '#ffffff', 0.55),
      mountains(width, height * 0.82, 330, '#9dbfc8', '#f4ecd0', 8),
      mist(width, height * 0.68, 160, '#f4ecd0'),
      mountains(width, height * 0.9, 190, '#7fa8b4', '#f4ecd0', 9),
      mist(width, height * 0.8, 150, '#f4ecd0'),
      ...range(4).map((i) => bank(width, height * 0.82 + i * 54, 1.8 + i * 0.3, i % 2 ? '#fff9ec' : '#ffffff')),
    ].join(''),
  ),
  'huanjing/great.png': great,
  'huanjing/keep.png': keep,
  ...each('huanjing/image_rukou*.png', camps, small(false)),
  ...each('huanjing/image_rukou*_1.png', camps, small(true)),
};

/**
 * The key is `OPEN_LIGHT` of `HuanjingMainPanel`, written as text.
 */
export const figures: Figures = {
  // Sparks that rise around an open tower
  '2017': () =>
    figure(
      { light: halo(palettes.gold, 60), glint: spark(palettes.gold, 9) },
      { animation: loop(2600, rise('glint', 7, 70, 110)) },
    ),
};
