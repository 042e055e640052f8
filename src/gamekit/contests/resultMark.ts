import { group, image, mark, middle } from '../../uikit/kit';

/** A banner that says who has won: `resultMark('result', { x: 8, y: 30 })`, `showMark(row.result, isWon)`. 56 by 66. */
export const resultMark = <const N extends string>(name: N, place: { x: number; y: number }) =>
  group(
    name,
    { ...place, width: 56, height: 66 },
    image({ name: 'imgResult', width: 56, height: 66 }),
    mark({ name: 'txtResult', x: 7, y: 6, width: 42, height: 42, ...middle, fontSize: 26 }),
  );
