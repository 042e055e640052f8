import { at, box, head, mark, middle, piece, several } from '../../../gamekit/kit';

const score = <const N extends string, const S extends string>(name: N, points: S, x: number) =>
  [
    mark({ name, ...at(x, 122, 280, 34), ...middle, fontSize: 24 }),
    mark({ name: points, ...at(x, 156, 280, 34), ...middle, fontSize: 24 }),
  ] as const;

/** Three of a team, side by side. */
const team = <const N extends string>(name: N, x: number) =>
  several(name, 3, (i) => head({ x: x + i * 84, y: 28, scale: 0.72, visible: false }));

/** Both players or teams with their heads, names and points, 720 by 196. */
export const sides = box(
  { name: 'simple', width: 720, height: 196 },
  piece('common/vs.png', { ...at(300, 14, 120, 96) }),
  head({ name: 'headMy', x: 115, y: 6 }),
  team('teamMy', 42),
  ...score('txtNameMy', 'txtScoreMy', 30),
  head({ name: 'headEn', x: 495, y: 6 }),
  team('teamEn', 431),
  ...score('txtNameEn', 'txtScoreEn', 410),
);
