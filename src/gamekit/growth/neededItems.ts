import { GridPreset } from '../../data/GridPreset';
import { ItemConst } from '../../data/ItemConst';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { ItemInfo } from '../../net/records';
import { owns } from '../bags/owns';
import type { Grid } from '../cells/Grid';

export type MaterialSlot = Node & { cell: Grid; txtName: Label };

/** Whether the player has enough of all. */
export const hasItems = (items: readonly ItemInfo[]) => items.every(({ id, cnt }) => owns(id, cnt));

/**
 * Items that something takes, in the same slots as heroes: how many there are, and how many are needed. A tap tells where
 * they come from. `showNeededItems(ui.slots, answer.costs)`
 */
export function showNeededItems(slots: readonly MaterialSlot[], items: readonly ItemInfo[]) {
  slots.forEach((slot, i) => {
    const item = items[i];
    slot.visible = !!item;
    if (!item) return;
    const { cell, txtName } = slot;
    cell.setType(GridPreset.ITEM2);
    cell.setItemData(item);
    cell.setNeedNum(item.cnt);
    cell.setGray(!hasItems([item]));
    cell.showRedPoint(false);
    cell.setClick(() => ItemConst.CG_ITEM_PATH(item.id));
    txtName.text = item.name;
  });
}
