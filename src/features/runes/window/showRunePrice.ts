import { ItemConst } from '../../../data/ItemConst';
import type { Grid } from '../../../gamekit/cells/Grid';
import { hasItems } from '../../../gamekit/growth/neededItems';
import type { MoneyItem3 } from '../../../gamekit/widgets/MoneyItem3';
import type { ItemInfo } from '../../../net/records';

const WIDTH = 600;

/** What something costs: a material in its cell, and money in the middle below. Tells whether the player has both. */
export function showRunePrice({ grid, gold }: { grid: Grid; gold: MoneyItem3 }, costs: readonly ItemInfo[]) {
  const money = costs.find(({ id }) => id === ItemConst.ITEM_GOLD);
  const material = costs.findLast(({ id }) => id !== ItemConst.ITEM_GOLD);
  grid.visible = !!material;
  gold.visible = !!money;
  if (material) {
    grid.setItemData(material);
    grid.setNeedNum(material.cnt);
  }
  if (money) gold.setCost(money.id, money.cnt);
  gold.x = (WIDTH - gold.width) / 2;
  return !!material && hasItems(costs);
}
