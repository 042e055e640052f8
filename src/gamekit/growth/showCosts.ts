/*
 * Tells whether a list of costs can be paid, and writes its first two entries into a view, with
 * what the bag holds of the first at that moment.
 */
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { ItemInfo } from '../../net/records';
import { ink, lack } from '../../uikit/kit/colours';
import { numberFix } from '../../uikit/numbers';
import { ItemBag } from '../bags/ItemBag';
import type { Grid } from '../cells/Grid';
import { TipRouter } from '../tips/TipRouter';
import type { MoneyItem3 } from '../widgets/MoneyItem3';
import { hasItems } from './neededItems';

/** What can't be done costs nothing, and is not affordable either. */
export const canAfford = (costs: readonly ItemInfo[]) => costs.length > 0 && hasItems(costs);

type CostView = Node & { CostGrid1: Grid; txtCostCnt1: Label; imgNeed1: MoneyItem3 };

/** Call it again when the bag has changed. */
export function showCosts(view: CostView, [material, money]: readonly ItemInfo[]) {
  const { CostGrid1, txtCostCnt1, imgNeed1 } = view;
  // The place in the list decides: a single entry is taken for the material, even if it is money,
  // and without a first one the view is hidden.
  view.visible = !!material;
  imgNeed1.visible = !!money;
  if (material) {
    const held = ItemBag.getCountByID(material.id);
    CostGrid1.setItemData(material);
    CostGrid1.setCount(0);
    txtCostCnt1.rawText = `${numberFix(held)}/${numberFix(material.cnt)}`;
    // Compares the plain counts, not the written ones. Exactly enough is no lack: 5 of 5 is in
    // `ink`, 4 of 5 in `lack`.
    txtCostCnt1.color = held < material.cnt ? lack : ink;
  }
  if (money) {
    imgNeed1.setIcon(money.icon);
    imgNeed1.setCount(money.id, money.cnt);
    imgNeed1.on('tap', imgNeed1, () => TipRouter.show(money));
  }
}
