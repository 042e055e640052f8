import { GridPreset } from '../../data/GridPreset';
import type { Part, Props } from '../../engine/scene';
import { rows } from '../../uikit/kit/lines';
import { ribbon, stamp } from '../../uikit/kit/plates';
import { priceButton } from '../../uikit/kit/rewards';
import { at, middle } from '../../uikit/kit/sizes';
import { note, text } from '../../uikit/kit/texts';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { lineGrids } from './parts';

const ROW = 150;
const EDGE = 18;
const BUY = 132;

/**
 * Packs of several things that are sold together: `showPack` fills a row. `isNamed` keeps room for what each is called, and
 * `before` so much at the left of the things; `more` stands on each of them as well.
 */
export const packRows = <const N extends string, const C extends Part[]>(
  name: N,
  {
    width = 620,
    isNamed = false,
    before = 0,
    ...props
  }: Props<ScrollViewRoll> & { isNamed?: boolean; before?: number },
  ...more: C
) => {
  const right = width - BUY - EDGE;
  return rows(
    name,
    { ...props, width, rowHeight: ROW },
    text({ name: 'txtName', ...at(EDGE, 10, right - 2 * EDGE, 38), valign: 'middle', fontSize: 24 }),
    lineGrids({
      name: 'items',
      x: EDGE + before,
      ...(isNamed ? { y: 54, scale: 0.76 } : { y: 25, scale: 0.9 }),
      room: right - EDGE - 10 - before,
      spaceX: -12,
      type: GridPreset.ITEM1,
    }),
    note({ name: 'txtLeft', ...at(right - 10, 22, BUY + 20, 30), ...middle, fontSize: 20 }),
    priceButton('buy', { x: right, y: 62, small: true }),
    stamp({ name: 'soldOut', label: '已售罄', x: right + BUY / 2, y: 82, visible: false }),
    ribbon({ name: 'mark', ...at(-6, 0, 84, 36), labelSize: 18, visible: false }),
    ...more,
  );
};
