import { at, box, head, mark, middle, piece } from '../../../gamekit/kit';

const score = <const N extends string, const S extends string>(name: N, points: S, x: number) =>
  [
    mark({ name, ...at(x, 122, 280, 34), ...middle, fontSize: 24 }),
    mark({ name: points, ...at(x, 156, 280, 34), ...middle, fontSize: 24 }),
  ] as const;

/** Three of a team, side by side. */
const member = <const N extends string>(name: N, x: number, i: number) =>
  head({ name, x: x + i * 92, y: 24, scale: 0.78, visible: false });

/** Both players or teams with their heads, names and points, 720 by 196. */
export const sides = box(
  { name: 'simple', width: 720, height: 196 },
  piece('common/vs.png', { ...at(300, 14, 120, 96) }),
  head({ name: 'headMy', x: 115, y: 6 }),
  member('headMy1', 34, 0),
  member('headMy2', 34, 1),
  member('headMy3', 34, 2),
  ...score('txtNameMy', 'txtScoreMy', 30),
  head({ name: 'headEn', x: 495, y: 6 }),
  member('headEn1', 414, 0),
  member('headEn2', 414, 1),
  member('headEn3', 414, 2),
  ...score('txtNameEn', 'txtScoreEn', 410),
);
