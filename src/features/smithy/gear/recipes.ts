import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { owns } from '../../../gamekit/bags/owns';
import type { EquipHechengInfo } from '../../../net/records';

/** What the player has of the material, and for how many products that is enough. */
export function stockFor({ itemData: [, material], cnt }: EquipHechengInfo) {
  const held = ItemBag.getCountByID(material.id);
  return { held, products: Math.floor(held / cnt) };
}

export const isAffordable = (recipe: EquipHechengInfo) =>
  stockFor(recipe).products > 0 && owns(ItemConst.ITEM_GOLD, recipe.price);
