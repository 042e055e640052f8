import { at, circle, colours, down, each, glow, line, type Pictures, picture, things, view } from '../../../art/draw';

const shapes = { sanjiao: 'trilliant', fang: 'emerald', yuan: 'roundel' } as const;
const shapeColours = { sanjiao: colours.red, fang: colours.jade, yuan: colours.blue } as const;

/** Where the gems lie around the treasure. */
const holes = [
  [33, 59],
  [567, 59],
  [91, 225],
  [509, 225],
] as const;
const MIDDLE = [300, 142] as const;

/** Golden channels in which light runs from the gems to the treasure. */
const channels = (width: number, colour: string) =>
  holes
    .map(
      ([x, y]) =>
        `<path d="M${x} ${y} Q${(x + MIDDLE[0]) / 2} ${y + 34} ${MIDDLE[0]} ${MIDDLE[1]}" fill="none" ${line(width, colour)}/>`,
    )
    .join('');
const ring = (radius: number, width: number) =>
  circle(...MIDDLE, radius, 'none', line(width + 6)) + circle(...MIDDLE, radius, 'none', line(width, '#e9b949'));

export const pictures: Pictures = {
  'smithy/image_bg.jpg': view('forge', { light: 'dusk' }),
  ...each('common/img_*.png', Object.keys(shapes) as (keyof typeof shapes)[], (name) =>
    picture(40, 40, () => at(1, 1, things[shapes[name]](shapeColours[name], ''), 0.38)),
  ),
  'smithy/gem_ring.png': picture(600, 320, () =>
    [
      circle(...MIDDLE, 150, glow('#ffe9a855', '#ffb84722', '#ffb84700')),
      channels(16, '#3b2118'),
      channels(9, '#c98a2c'),
      channels(3, '#fff0b8'),
      circle(...MIDDLE, 118, down('#6b3d26', '#3b2118'), line(5)),
      ring(118, 7),
      ring(98, 3),
    ].join(''),
  ),
};
