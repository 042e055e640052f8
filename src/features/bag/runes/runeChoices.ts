import { cells, lack, type Part, plainButton, press, text } from '../../../gamekit/kit';

export const WIDTH = 600;

export const ROW = 520;

/** Offers below each other, of which one can be marked by a touch anywhere on it. */
export const offers = <const C extends Part[]>(y: number, height: number, cellHeight: number, ...row: C) =>
  cells(
    'list',
    { x: 40, y, width: ROW, height, cellWidth: ROW, cellHeight, spacingY: 8, paddingTop: 8, paddingBottom: 8 },
    plainButton(
      {
        name: 'rbtnSel',
        width: ROW,
        height: cellHeight,
        slice: '24,24,24,24',
        skin: 'common/row.png',
        skinOn: 'common/row_on.png',
      },
      press(),
    ),
    ...row,
  );

export const warning = (content: string, y: number) =>
  text({ text: content, x: 40, y, width: ROW, height: 30, align: 'center', fontSize: 20, color: lack });
