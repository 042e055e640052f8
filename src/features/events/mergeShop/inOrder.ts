import type { ItemExchangeInfo } from '../../../net/records';

/** What can still be had comes first. */
export const inOrder = (offers: readonly ItemExchangeInfo[]) =>
  offers.toSorted((a, b) => Number(a.cnt <= 0) - Number(b.cnt <= 0) || a.id - b.id);
