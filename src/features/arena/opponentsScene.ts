import { at, button, dialog, gold, inset, type Part, piece, rows, scene, text } from '../../gamekit/kit';

const WIDTH = 640;
const GAP = 10;
const TOP = 142;

interface Size {
  /** So many opponents are in sight. */
  count: number;
  rowHeight: number;
}

/** Against whom the player can fight. Below them, `more` is told of the fights that are left, beside the way to others. */
export const opponentsScene = <const R extends Part[], const C extends Part[]>(
  path: string,
  { count, rowHeight }: Size,
  row: R,
  more: (end: number) => C,
) => {
  const list = count * (rowHeight + GAP) - GAP;
  const end = TOP + list + 34;
  return scene(
    path,
    dialog(
      '请选择对手',
      WIDTH,
      end + 112,
      text({ text: '队伍战力', ...at(46, 70, 130, 50), valign: 'middle' }),
      piece('common/icon_power.png', at(180, 78, 34, 34)),
      text({ name: 'txtZdl', ...at(220, 70, 170, 50), valign: 'middle', fontSize: 26, color: gold }),
      inset(34, TOP - 12, WIDTH - 68, list + 24),
      rows('scroll', { x: 46, y: TOP, width: WIDTH - 92, height: list, rowHeight, spacingY: GAP }, ...row),
      button({ name: 'btnRefresh', label: '刷新', tone: 'blue', x: WIDTH - 246, y: end }),
      ...more(end),
    ),
  );
};
