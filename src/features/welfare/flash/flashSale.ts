import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import type { MiaoshaGiftInfo } from '../../../net/records';

const priceOf = ({ buyItem }: MiaoshaGiftInfo) => PurchaseFlow.getPriceNumber(buyItem[0]);

/** What can't be bought is free. The others begin with the cheapest. */
export const sortOut = (gifts: readonly MiaoshaGiftInfo[]) => ({
  free: gifts.findLast(({ buyItem }) => !buyItem.length),
  packs: gifts
    .filter(({ buyItem }) => buyItem.length)
    .sort((a, b) => priceOf(a) - priceOf(b))
    .slice(0, 3),
});

/** One by one. */
export const oldPriceOf = (packs: readonly MiaoshaGiftInfo[]) =>
  packs.reduce((sum, pack) => sum + 100 * priceOf(pack), 0) / 100;
