import { at, chenghao, figure, group, image, mark, middle, piece, press } from '../../../gamekit/kit';

export const SEAT = { width: 220, height: 376 };

/** A throne and whoever holds it, with his title above: `showSeat` fills it. */
export const seat = <const N extends string>(
  name: N,
  throne: 1 | 2 | 3,
  place: { x: number; y: number; scale?: number },
) =>
  group(
    name,
    { ...SEAT, ...place },
    press({ downscale: 1.04 }),
    image({ name: 'imgTai', skin: `thrones/throne${throne}.png`, ...at(0, 76, 220, 270) }),
    figure({ name: 'imgRole', x: 110, y: 306 }),
    chenghao({ name: 'chenghao', x: 10 }),
    piece('common/plate.png', at(14, 330, 192, 42)),
    mark({ name: 'txtName', ...at(22, 330, 176, 40), ...middle }),
  );
