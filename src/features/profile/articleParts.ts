import { group, image, longText, piece, press, rows, story } from '../../uikit/kit';

const ROW = 84;
const title = { y: 22, height: 40, fontSize: 24, valign: 'middle' } as const;

/** Titles to choose from, and in their place the text of the one that was chosen. `articles.ts` goes with it. */
export const articles = <const L extends string, const D extends string>(
  list: L,
  detail: D,
  place: { x: number; y: number; width: number; height: number },
) =>
  [
    rows(
      list,
      { ...place, rowHeight: ROW },
      press(),
      story({ name: 'txtName', x: 26, width: place.width - 100, ...title }),
      image({ skin: 'common/arrow_right.png', x: place.width - 56, y: 26, width: 32, height: 32 }),
    ),
    group(
      detail,
      { ...place, visible: false },
      group(
        'btnDetailTitle',
        { width: place.width, height: ROW },
        press(),
        piece('common/row_on.png', { width: place.width, height: ROW }),
        image({ skin: 'common/arrow_left.png', x: 22, y: 26, width: 32, height: 32 }),
        story({ name: 'txtTargetTitle', x: 72, width: place.width - 100, ...title }),
      ),
      longText(16, ROW + 20, place.width - 32, place.height - ROW - 24),
    ),
  ] as const;
