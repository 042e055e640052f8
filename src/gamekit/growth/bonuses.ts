import { image } from '../../engine/parts';
import type { Props } from '../../engine/scene';
import { gain } from '../../uikit/kit/colours';
import { cells } from '../../uikit/kit/lines';
import { at } from '../../uikit/kit/sizes';
import { note, text } from '../../uikit/kit/texts';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';

/** What something gives, and how much more it would: attributes in two columns, 608 wide. `showBonuses` fills it. */
export const bonuses = <const N extends string>(name: N, props: Props<ScrollViewRoll>) =>
  cells(
    name,
    { width: 608, cellWidth: 300, cellHeight: 44, columns: 2, spacingX: 8, pullsWhenFits: false, ...props },
    image({ name: 'icon', y: 4, width: 36, height: 36 }),
    note({ name: 'txtKey', ...at(44, 0, 100, 44), valign: 'middle', fontSize: 20, wrap: true, leading: 0 }),
    text({ name: 'txtValue', ...at(146, 0, 74, 44), valign: 'middle' }),
    text({ name: 'txtAdd', ...at(228, 0, 72, 44), valign: 'middle', color: gain, fontSize: 20 }),
  );
