import type { List } from '../../engine/controls/List';
import { image, list } from '../../engine/parts';
import type { Props } from '../../engine/scene';
import { cream, gain } from '../../uikit/kit/colours';
import { piece } from '../../uikit/kit/frames';
import { note, text } from '../../uikit/kit/texts';

const LINE = 44;
const ON_DARK = { key: { color: '#e8cf9a' }, now: { color: cream }, next: { color: '#84f0a0', fontSize: 26 } };

/**
 * What grows, from which value to which: `growth('growth', 420, { x: 90, y: 220 })`. `showGrowth` fills it, and makes it as
 * high as its lines. `isDark` is for lacquered boards. A tap on it is meant for what it lies on.
 */
export const growth = <const N extends string>(
  name: N,
  width: number,
  { isDark = false, ...props }: Props<List> & { isDark?: boolean },
) => {
  const line = { height: LINE, valign: 'middle' } as const;
  const colours = isDark ? ON_DARK : { key: {}, now: {}, next: { color: gain } };
  const now = Math.round(width * 0.44);
  const arrow = Math.round(width * 0.68);
  return list(
    { ...props, name, width, cellWidth: width, cellHeight: LINE, pullsWhenFits: false, ghost: true },
    image({ name: 'icon', y: 4, width: 36, height: 36 }),
    note({ name: 'txtKey', x: 44, width: now - 52, fontSize: 22, ...line, ...colours.key }),
    text({ name: 'txtNow', x: now, width: arrow - now - 8, ...line, ...colours.now }),
    piece('common/arrow_right.png', { name: 'arrow', x: arrow, y: 10, width: 24, height: 24 }),
    text({ name: 'txtNext', x: arrow + 34, width: width - arrow - 34, ...line, ...colours.next }),
  );
};
