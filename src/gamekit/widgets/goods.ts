import { GridPreset } from '../../data/GridPreset';
import type { Props } from '../../engine/scene';
import { piece } from '../../uikit/kit/frames';
import { cells } from '../../uikit/kit/lines';
import { plate, ribbon, stamp } from '../../uikit/kit/plates';
import { priceButton } from '../../uikit/kit/rewards';
import { at, middle } from '../../uikit/kit/sizes';
import { note, text } from '../../uikit/kit/texts';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { grid } from '../cells/parts';

const WIDTH = 196;
const HEIGHT = 274;

/** Of what says how many there are. How long there are any stands beside it. */
export const LIMIT = { alone: WIDTH - 32, besideTime: 76 };
const TIME = at(WIDTH - 98, 168, 86, 28);

/** What a shop sells, three in a row of 624: `goods('goods', { x: 48, y: 184, width: 624, height: 900 })`. `showGoods` fills a card. */
export const goods = <const N extends string>(name: N, props: Props<ScrollViewRoll>) =>
  cells(
    name,
    { cellWidth: WIDTH, cellHeight: HEIGHT, spacingX: 18, spacingY: 16, paddingTop: 10, ...props },
    piece('common/card.png', { width: WIDTH, height: HEIGHT }),
    text({ name: 'txtName', ...at(20, 11, WIDTH - 40, 38), ...middle, fontSize: 20, wrap: true, leading: 0 }),
    grid({ name: 'cell', x: (WIDTH - 110) / 2, y: 56, type: GridPreset.ITEM1 }),
    note({ name: 'txtLeft', ...at(16, 170, LIMIT.alone, 26), ...middle }),
    priceButton('buy', { x: (WIDTH - 132) / 2, y: 200, small: true }),
    stamp({ name: 'soldOut', label: '已售罄', x: WIDTH / 2, y: 228, visible: false }),
    ribbon({ name: 'discount', x: 0, y: 48, width: 84, height: 36, labelSize: 18, visible: false }),
    plate({ name: 'condition', tone: 'jade', ...at(WIDTH - 96, 54, 90, 32), labelSize: 18, visible: false }),
    plate({ name: 'time', ...TIME, labelSize: 18, labelMargin: -3, visible: false }),
  );
