import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { ItemInfo } from '../../net/records';
import { numberFix } from '../../uikit/numbers';
import type { Grid } from '../cells/Grid';

interface Plate {
  bubble: Node;
  cell: Grid;
  count: Label;
}

/** What can be won at a `prizeWheel`. */
export function showPrizes(plates: readonly Plate[], items: readonly ItemInfo[], isUsedUp = (_place: number) => false) {
  plates.forEach(({ bubble, cell, count }, i) => {
    const item = items[i];
    cell.visible = bubble.visible = count.visible = !!item;
    if (!item) return;
    cell.setItemData(item);
    cell.setCount(0);
    cell.setGray(isUsedUp(i));
    count.rawText = item.cnt > 1 ? numberFix(item.cnt) : '';
  });
}
