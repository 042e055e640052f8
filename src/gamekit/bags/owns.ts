import { ItemBag } from './ItemBag';

/** Whether the player has so many of an item, be it money or a thing: `if (!owns(ItemConst.ITEM_ZUANSHI, price)) ...` */
export const owns = (id: number, count = 1) => ItemBag.getCountByID(id) >= count;
