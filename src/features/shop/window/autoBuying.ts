import type { ShopAutoItemInfo, ShopAutoRecordInfo } from '../../../net/records';

/** What shall be bought by itself, in the order in which it was ticked. */
export const tickedIn = (items: readonly ShopAutoItemInfo[]) =>
  items.filter(({ state }) => state === 1).map(({ shopIndex }) => shopIndex);

export const toggled = (ticked: readonly number[], one: number) =>
  ticked.includes(one) ? ticked.filter((other) => other !== one) : [...ticked, one];

/** The latest day first. */
export function byDay(records: readonly ShopAutoRecordInfo[]) {
  const days = new Map<number, string[]>();
  for (const { day, record } of records) {
    const known = days.get(day);
    if (known) known.push(record);
    else days.set(day, [record]);
  }
  return [...days].reverse();
}

/** Second of the purchase, what happened, and what it has brought in three pieces. */
export function readRecord(record: string) {
  const [second, deed = '', ...gain] = record.split('|');
  return { second: Number(second), deed, gain: gain.slice(0, 3) };
}
