import type { Props } from '../../../engine/scene';
import { at, box, head, note, type Part, piece, plate, rows, text } from '../../../gamekit/kit';
import type { ScrollViewRoll } from '../../../uikit/scroll/ScrollViewRoll';

const WIDTH = 592;
const LINE = 40;
const HEAD = 88;

/** Members of a guild, with more on each row. `showMember` fills one. */
export const members = <const N extends string, const C extends Part[]>(
  name: N,
  { rowHeight, ...props }: Props<ScrollViewRoll> & { rowHeight: number },
  ...more: C
) =>
  rows(
    name,
    { width: WIDTH, rowHeight, spacingY: 8, ...props },
    piece('common/row_gold.png', { name: 'ground', width: WIDTH, height: rowHeight }),
    head({ name: 'head', x: 18, y: Math.round((rowHeight - HEAD) / 2), scale: 0.8 }),
    box(
      { name: 'line', x: 122, y: (rowHeight - LINE) / 2, width: WIDTH - 140, height: LINE },
      text({ name: 'txtName', ...at(0, 0, 206, LINE), valign: 'middle', fontSize: 24 }),
      plate({ name: 'post', x: 212, y: 2, width: 100, height: 36 }),
      note({ name: 'txtSeen', ...at(318, 0, 134, LINE), align: 'right', valign: 'middle', fontSize: 20 }),
    ),
    ...more,
  );
