import { GridPreset } from '../../../data/GridPreset';
import type { Image } from '../../../engine/Image';
import { at, grid, group, image, insetDown, list, middle, note, type Props, piece, text } from '../../../gamekit/kit';
import { LINE } from './sizes';

const WIDTH = 260;
const line = { height: LINE, valign: 'middle' } as const;

/** A crystal, its name, and up to four attributes. 260 by 344. `showCrystal` fills it. */
export const crystalCard = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: WIDTH, height: 344, ...props },
    piece('common/glow.png', { x: 25, y: -46, width: 210, height: 210 }),
    grid({ name: 'cell', x: 75, y: 4, type: GridPreset.ITEM2 }),
    text({ name: 'txtName', ...at(0, 118, WIDTH, 34), ...middle, fontSize: 26 }),
    note({ text: '基础属性', ...at(0, 152, WIDTH, 26), ...middle }),
    list(
      {
        name: 'attributes',
        y: 182,
        width: WIDTH,
        height: 4 * LINE,
        cellWidth: WIDTH,
        cellHeight: LINE,
        pullsWhenFits: false,
      },
      image({ name: 'icon', x: 6, y: 3, width: 34, height: 34 }),
      note({ name: 'txtKey', x: 46, width: 110, fontSize: 21, ...line }),
      text({ name: 'txtValue', x: 164, width: 96, ...line }),
      text({ name: 'txtHidden', text: '???', width: WIDTH, height: LINE, ...middle, fontSize: 26 }),
    ),
  );

/** A crystal as it is and what becomes of it, side by side in a dialog. `below` is left of that. */
export const crystalPair = (below: number) =>
  [
    insetDown(36, 146, 344, below),
    insetDown(344, 146, 36, below),
    crystalCard('now', { x: 46, y: 170 }),
    crystalCard('next', { x: 354, y: 170 }),
    piece('common/arrow_right.png', { x: 308, y: 214 }),
  ] as const;
