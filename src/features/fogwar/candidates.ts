import { GridPreset } from '../../data/GridPreset';
import type { Props } from '../../engine/scene';
import { at, cells, grid, image, note, piece, press, signButton, text } from '../../gamekit/kit';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';

const CARD = { width: 320, height: 106 };
const GAP = 8;

/** Four cards, two in a row: 648 by 220. */
export const GROUP = { width: 2 * CARD.width + GAP, height: 2 * CARD.height + GAP };

/** A group of the draft, of whom one can be taken: `candidates('list', { x: 20, y: 60 })`, and a `GroupChoice`. */
export const candidates = <const N extends string>(name: N, props: Props<ScrollViewRoll>) =>
  cells(
    name,
    {
      ...GROUP,
      cellWidth: CARD.width,
      cellHeight: CARD.height,
      columns: 2,
      spacingX: GAP,
      spacingY: GAP,
      pullsWhenFits: false,
      ...props,
    },
    press(),
    piece('common/row.png', { name: 'card', ...CARD }),
    grid({ name: 'cell', x: 8, y: 6, scale: 0.85, type: GridPreset.HERO2, through: true }),
    text({ name: 'txtName', ...at(112, 14, 140, 36), valign: 'middle', fontSize: 24 }),
    image({ name: 'imgJob', ...at(110, 54, 36, 36) }),
    note({ name: 'txtJob', ...at(150, 54, 100, 36), valign: 'middle', fontSize: 20 }),
    signButton('search', { name: 'btnLook', x: 252, y: 23 }),
  );
