import type { List } from '../../engine/controls/List';
import { image, list } from '../../engine/parts';
import type { Props } from '../../engine/scene';
import { gain } from '../../uikit/kit/colours';
import { piece } from '../../uikit/kit/frames';
import { note, text } from '../../uikit/kit/texts';

const LINE = 44;

/**
 * What grows, from which value to which: `growth('growth', 420, { x: 90, y: 220 })`. `showGrowth` fills it, and makes it as
 * high as its lines.
 */
export const growth = <const N extends string>(name: N, width: number, props: Props<List>) => {
  const line = { height: LINE, valign: 'middle' } as const;
  const now = Math.round(width * 0.44);
  const arrow = Math.round(width * 0.68);
  return list(
    { ...props, name, width, cellWidth: width, cellHeight: LINE, pullsWhenFits: false },
    image({ name: 'icon', y: 4, width: 36, height: 36 }),
    note({ name: 'txtKey', x: 44, width: now - 52, fontSize: 22, ...line }),
    text({ name: 'txtNow', x: now, width: arrow - now - 8, ...line }),
    piece('common/arrow_right.png', { name: 'arrow', x: arrow, y: 10, width: 24, height: 24 }),
    text({ name: 'txtNext', x: arrow + 34, width: width - arrow - 34, color: gain, ...line }),
  );
};
