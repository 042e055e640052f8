import { GridPreset } from '../../data/GridPreset';
import { rect } from '../../engine/parts';
import { type Props, several, widget } from '../../engine/scene';
import { box, piece } from '../../uikit/kit';
import { rows } from '../../uikit/kit/lines';
import { claim } from '../../uikit/kit/rewards';
import { at } from '../../uikit/kit/sizes';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { grid } from '../cells/parts';
import type { ThemeBarItem } from './ThemeBarItem';
import { CELL, GAP, PASS_COLUMNS, ROW } from './track';

const MIDDLE = ROW / 2;
const CLAIM = 132;
/** More things than usual get smaller. */
const MOST_CELLS = 6;

const stage = widget<ThemeBarItem>('module/yunying/themeToken/ThemeBarItem', 'yuying/themeToken/ThemeBarItem');

/**
 * The levels of a pass along a track, each with rewards for everybody, and more for whoever has bought it:
 * `passLevels('levels', { x: 40, y: 300, width: 620, height: 700 })`. `showPassLevel` fills a row.
 */
export const passLevels = <const N extends string>(name: N, props: Props<ScrollViewRoll> & { width: number }) =>
  rows(
    name,
    { ...props, rowHeight: ROW, spacingY: GAP },
    rect({ name: 'track', x: PASS_COLUMNS.level + 32, width: 14, fill: '#cfae78' }),
    rect({ name: 'way', x: PASS_COLUMNS.level + 35, width: 8, fill: '#f0b52e' }),
    stage({ name: 'stage', x: PASS_COLUMNS.level + 1, y: MIDDLE - 38 }),
    several('cells', MOST_CELLS, () =>
      box(
        { width: CELL, height: CELL },
        grid({ name: 'item', scale: 0.94, type: GridPreset.ITEM1 }),
        piece('common/lock.png', { name: 'lock', ...at(2, 64, 34, 38) }),
        piece('common/tick.png', { name: 'taken', ...at(26, 32, 52, 44) }),
      ),
    ),
    claim('claim', { x: props.width - CLAIM - 14, y: MIDDLE - 28 }),
  );
