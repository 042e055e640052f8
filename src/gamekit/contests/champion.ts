import { GridPreset } from '../../data/GridPreset';
import type { Image } from '../../engine/Image';
import { image } from '../../engine/parts';
import { group, type Props } from '../../engine/scene';
import { button } from '../../uikit/kit/buttons';
import { heading, ribbon, stamp } from '../../uikit/kit/plates';
import { at, middle } from '../../uikit/kit/sizes';
import { mark, text } from '../../uikit/kit/texts';
import { head } from '../cells/headPart';
import { lineGrids } from '../widgets/parts';

const WIDTH = 632;

/**
 * The best of all in a picture of 632 by 232, above a ranking: others bow to whoever it is. `showChampion(ui.best, role,
 * hasBowed)`, `this.ask(ui.best.btnGood, ...)`
 */
export const champion = <const N extends string>(name: N, title: string, skin: string, props: Props<Image>) =>
  group(
    name,
    { width: WIDTH, height: 232, ...props },
    image({ skin, width: WIDTH, height: 232 }),
    ribbon({ label: title, tone: 'gold', ...at(-6, 10, 210, 50) }),
    image({ name: 'seat', skin: 'common/head_empty.png', ...at(258, 44, 116, 116) }),
    head({ name: 'head', x: 258, y: 44, scale: 1.06 }),
    mark({ name: 'txtName', ...at(176, 172, 280, 40), ...middle, fontSize: 24 }),
    button({ name: 'btnGood', label: '膜拜', tone: 'gold', ...at(458, 138, 160, 72) }),
  );

/** What waits for those who get to the end, 632 by 216: `showGrandPrize(ui.great, items, isTaken)`. */
export const grandPrize = <const N extends string>(
  name: N,
  { deed, hint, ...props }: Props<Image> & { deed: string; hint: string },
) =>
  group(
    name,
    { width: WIDTH, height: 216, ...props },
    heading({ label: '终极大奖', ...at((WIDTH - 480) / 2, 0, 480, 40) }),
    text({ name: 'txtDeed', text: deed, ...at(20, 44, WIDTH - 40, 30), ...middle }),
    lineGrids({ name: 'grids', y: 80, scale: 0.86, type: GridPreset.ITEM1 }),
    text({ name: 'txtRewardDes', text: hint, ...at(20, 178, WIDTH - 40, 32), ...middle, fontSize: 20 }),
    stamp({ name: 'taken', label: '已领取', x: WIDTH / 2, y: 124, visible: false }),
  );
