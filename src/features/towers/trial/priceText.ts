import { PurchaseFlow } from '../../../gamekit/purchase/PurchaseFlow';
import { type BuyItemInfo, Global, Lang } from '../../../uikit/panel';

/** Regions whose players write the sign of their money before the amount. */
const SIGNED = ['TW', 'HK', 'EN', 'KR', 'RU', 'TL', 'JP'];

/** A price in words: '68元' */
export const priceText = (product: BuyItemInfo) =>
  SIGNED.includes(Global.GLOBAL_REGION)
    ? PurchaseFlow.getPrice(product)
    : Lang.fill('{1}元', [PurchaseFlow.getPriceNumber(product)]);
