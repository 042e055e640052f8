import { GridPreset } from '../../data/GridPreset';
import type { Node } from '../../engine/Node';
import type { ItemInfo } from '../../net/records';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import type { Grid } from '../cells/Grid';

/** In the corner where heroes have no badge. */
const BESIDE_CAMP = { x: 49, width: 54 };

/** Fills a `rewardStrip` with what is certain, and behind it what may drop: `showDrops(row.rewards, rewards, randomRewards)` */
export function showDrops(
  strip: ScrollViewRoll<Node & { cell: Grid }>,
  certain: readonly ItemInfo[],
  probable: readonly ItemInfo[],
) {
  strip.show([...certain, ...probable], ({ cell }, item, place) => {
    cell.setType(GridPreset.ITEM1);
    cell.setItemData(item);
    if (place >= certain.length) cell.setTopText('概率', '#ffe07a', 'right', BESIDE_CAMP);
  });
}
