import { ItemConst } from '../../../data/ItemConst';
import type { DilaoShopItemInfo } from '../../../net/records';

/** What a box costs: ingots, or else silver. */
export const priceOf = ({ zuanshi, jinbi }: DilaoShopItemInfo) =>
  zuanshi > 0 ? { price: zuanshi, money: ItemConst.ITEM_ZUANSHI } : { price: jinbi, money: ItemConst.ITEM_GOLD };
