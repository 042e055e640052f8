import { ItemConst } from '../../../data/ItemConst';
import type { ItemInfo } from '../../../net/records';
import { Claim } from '../../../uikit/rewards';

type Days = readonly { status: number; id: number }[];

/** What the button does: it takes the first gift that is ready, leads to where ingots are bought, or has nothing to do today. */
export function deedOf(days: Days) {
  const ready = days.find(({ status }) => status === Claim.READY);
  if (ready) return { label: '领取', giftId: ready.id };
  return days.some(({ status }) => status === Claim.TAKEN) ? { label: '已领取', isDone: true } : { label: '前往充值' };
}

/** All that the days bring together. */
export const ingotsIn = (days: readonly { items: readonly ItemInfo[] }[]) =>
  days.flatMap(({ items }) => items).reduce((sum, { id, cnt }) => sum + (id === ItemConst.ITEM_ZUANSHI ? cnt : 0), 0);
