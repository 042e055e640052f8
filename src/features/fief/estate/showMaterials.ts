/*
 * Pairs each slot with the needed item of the same index. Slots left over are hidden, and items
 * beyond the last slot are not shown.
 */
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { Grid } from '../../../gamekit/cells/Grid';
import { amountOf, moneyOf } from '../../../gamekit/widgets/moneySources';
import type { ItemInfo } from '../../../net/records';
import { ink, lack } from '../../../uikit/kit/colours';

/** Tells how much is needed, and by its colour whether that is there. */
export function showMaterials(slots: readonly (Node & { cell: Grid; txtCnt: Label })[], needed: readonly ItemInfo[]) {
  slots.forEach((slot, i) => {
    const item = needed[i];
    slot.visible = !!item;
    if (!item) return;
    slot.cell.setItemData(item);
    slot.cell.setCount(0);
    slot.txtCnt.rawText = item.cnt;
    // Just enough counts as enough: with 5 needed, 5 give `ink` and 4 give `lack`.
    slot.txtCnt.color = amountOf(moneyOf(item.id)) < item.cnt ? lack : ink;
  });
}
