import {
  at,
  dialog,
  emptyState,
  gold,
  head,
  inset,
  type Part,
  piece,
  rows,
  scene,
  text,
} from '../../../../gamekit/kit';

const WIDTH = 620;
const ROW = 106;
const LIST = 5 * (ROW + 10) - 10;
/** Where the list ends. */
const END = 82 + LIST + 24;

/**
 * Players who may join a team, with `room` for their names, and what can be said to each of them. Below them stand other
 * `parts`, which take a `height`.
 */
export const playersScene = <const R extends Part[], const C extends Part[]>(
  path: string,
  { title, empty, room }: { title: string; empty: string; room: number },
  row: R,
  { height, parts }: { height: number; parts: (width: number, y: number) => C },
) =>
  scene(
    path,
    dialog(
      title,
      WIDTH,
      END + 26 + height,
      inset(34, 70, WIDTH - 68, LIST + 24),
      emptyState('empty', empty, { centerX: 0, y: 260 }),
      rows(
        'scroll',
        { ...at(46, 82, WIDTH - 92, LIST), rowHeight: ROW, spacingY: 10 },
        head({ name: 'head', x: 12, y: 10, scale: 0.78 }),
        text({ name: 'txtName', ...at(112, 14, room, 40), valign: 'middle', fontSize: 24 }),
        piece('common/icon_power.png', at(110, 58, 28, 28)),
        text({ name: 'txtZdl', ...at(144, 56, room - 32, 32), valign: 'middle', color: gold }),
        ...row,
      ),
      ...parts(WIDTH, END + 10),
    ),
  );
