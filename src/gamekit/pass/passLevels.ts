import { GridPreset } from '../../data/GridPreset';
import { rect } from '../../engine/parts';
import { type Props, several } from '../../engine/scene';
import { box, piece } from '../../uikit/kit';
import { rows } from '../../uikit/kit/lines';
import { claim } from '../../uikit/kit/rewards';
import { at, middle } from '../../uikit/kit/sizes';
import { mark } from '../../uikit/kit/texts';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { grid } from '../cells/parts';

const ROW = 132;
const CELL = 106;
const CLAIM = 132;

/** Where the columns begin, so that words can stand above them: the level, the reward for all, those that are bought. */
export const PASS_COLUMNS = { level: 12, free: 104, bought: 236 };

/**
 * The levels of a pass, each with a reward for everybody and two for whoever has bought it: `passLevels('levels', { x: 40,
 * y: 300, width: 620, height: 700 })`. `showPassLevel` fills a row.
 */
export const passLevels = <const N extends string>(name: N, props: Props<ScrollViewRoll> & { width: number }) =>
  rows(
    name,
    { ...props, rowHeight: ROW },
    // A line joins the levels that were reached.
    rect({ name: 'way', ...at(PASS_COLUMNS.level + 33, 0, 12, ROW), fill: '#edbf52', visible: false }),
    piece('common/medal.png', { name: 'badge', ...at(PASS_COLUMNS.level, 28, 78, 76) }),
    mark({ name: 'txtLevel', ...at(PASS_COLUMNS.level, 28, 78, 72), ...middle, fontSize: 26 }),
    several('cells', 3, (i) =>
      box(
        at((i ? PASS_COLUMNS.bought + (i - 1) * (CELL + 6) : PASS_COLUMNS.free) + 4, 14, CELL, CELL),
        grid({ name: 'item', scale: 0.94, type: GridPreset.ITEM1 }),
        piece('common/lock.png', { name: 'lock', ...at(2, 64, 34, 38) }),
        piece('common/tick.png', { name: 'taken', ...at(26, 32, 52, 44) }),
      ),
    ),
    claim('claim', { x: props.width - CLAIM - 14, y: 38 }),
  );
