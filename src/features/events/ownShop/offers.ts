import type { OwnShopGoodsInfo } from '../../../net/records';

/** By the kind of limit that the server tells. */
const limits: Readonly<Record<number, string>> = {
  1: '限购:{1}',
  2: '每日限购:{1}',
  3: '每周限购:{1}',
  4: '每月限购:{1}',
  5: '终生限购:{1}',
};
export const limitText = (kind: number) => limits[kind] ?? '{1}';

const hasLeft = ({ maxCanBuy, nowCnt }: OwnShopGoodsInfo) => maxCanBuy > nowCnt;

/** What is limited and can still be had comes first. */
export const inOrder = (offers: readonly OwnShopGoodsInfo[]) =>
  offers.toSorted(
    (a, b) => Number(hasLeft(b)) - Number(hasLeft(a)) || (a.order && b.order ? a.order - b.order : a.index - b.index),
  );
