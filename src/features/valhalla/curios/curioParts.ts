import type { Image } from '../../../engine/Image';
import {
  at,
  box,
  cells,
  cream,
  grid,
  group,
  heading,
  image,
  middle,
  note,
  type Props,
  starRow,
  text,
} from '../../../gamekit/kit';

/** A curio with its name, its stars and whose it is: 200 by 190. `showCurio` fills it. */
export const curioItem = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: 200, height: 190, ...props },
    box({ name: 'light', x: 100, y: 62 }),
    grid({ name: 'cell', x: 45, y: 6, through: true }),
    box({ name: 'shine', x: 100, y: 61 }),
    box({ x: 100, y: 120 }, starRow({ name: 'stars' })),
    // They stand on paper and on shelves.
    text({ name: 'txtName', ...at(0, 146, 200, 36), ...middle, fontSize: 22, stroke: 4, strokeColor: cream }),
    image({ name: 'head', ...at(138, 66, 56, 56) }),
  );

const ROW = 36;
const lines = <const N extends string>(name: N, y: number) =>
  cells(
    name,
    { ...at(16, y, 528, 4 * ROW), cellWidth: 528, cellHeight: ROW, columns: 1, pullsWhenFits: false },
    image({ name: 'icon', y: 2, width: 32, height: 32 }),
    text({ name: 'txtWhat', ...at(42, 0, 330, ROW), valign: 'middle', fontSize: 21 }),
    note({ name: 'txtNote', width: 150, height: ROW, valign: 'middle', fontSize: 18 }),
  );

/** What a curio gives, 560 wide. `showCurioBonuses` fills it, and makes it as high as that. */
export const curioBonuses = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: 560, ...props },
    heading({ name: 'txtFirst', x: 40, width: 480 }),
    lines('first', 44),
    heading({ name: 'txtSecond', x: 40, y: 196, width: 480 }),
    lines('second', 240),
  );
