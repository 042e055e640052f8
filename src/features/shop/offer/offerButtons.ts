import { allows, ItemConst } from '../../../data/ItemConst';
import type { ItemInfo } from '../../../net/records';

export const OfferButton = { BUY: 0, DETAIL: 1, YULAN: 2 } as const;
export type OfferButton = (typeof OfferButton)[keyof typeof OfferButton];

/** Heroes of three stars have no page of their own. */
const hasPage = ({ suipian: [fragment] }: ItemInfo) => fragment?.star !== 3;

/** From the left. */
export const buttonsFor = (item: ItemInfo): OfferButton[] => [
  ...(allows(item, ItemConst.ITEM_OP_DETAIL) && hasPage(item) ? [OfferButton.DETAIL] : []),
  ...(allows(item, ItemConst.ITEM_OP_YULAN) ? [OfferButton.YULAN] : []),
  OfferButton.BUY,
];
