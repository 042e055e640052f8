// What stands on the corner of a thing in a pack, so that it is true.
import type { GiftCornerMarkInfo } from '../../../src/net/records';
import type { Given, Goods } from '../../kit';

export const GREAT = 1;
export const DOUBLE = 2;

/** By the places of the packs, from 1: where one brings more of an item for the money than the first that has it. */
export function marksOf(packs: readonly { cost: number; goods: Goods }[], item: number): Given<GiftCornerMarkInfo>[] {
  const perMoney = packs.map(({ cost, goods }) => (goods[item] ?? 0) / cost);
  const usual = perMoney.find((count) => count > 0) ?? 0;
  return perMoney.flatMap((count, i) =>
    count > usual ? [{ id: i + 1, jiaoBiao: [{ itemID: item, jiaoBiao: count >= 2 * usual ? DOUBLE : GREAT }] }] : [],
  );
}
