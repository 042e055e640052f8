import type { AttrInfo, CampAttrInfo, CampCountBonusInfo } from '../../net/records';

const CAMPS = 7;

/** The camps of a side's six places; -1 is nobody. */
export type Camps = readonly number[];

const findSameCamp = (camp: number, camps: Camps = []) => camps.filter((other) => other === camp).length;

/** How many there are of each camp, the first camp first. */
export const countsOf = (camps: Camps) => Array.from({ length: CAMPS }, (_, i) => findSameCamp(i + 1, camps));

type Bonus = Pick<AttrInfo, 'key' | 'value'>;

/** Tables have all attributes, also those that they add nothing to. */
export const helpful = <B extends Bonus>(bonuses: readonly B[]) => bonuses.filter(({ value }) => value !== 0);

/** What heroes of one camp give each other, and each hero by itself: added up by attribute. */
export function bonusOf(camps: Camps, basic: readonly CampCountBonusInfo[], expand: readonly CampAttrInfo[]): Bonus[] {
  const sums = new Map<number, number>();
  const add = (attrs: readonly Bonus[]) => {
    for (const { key, value } of attrs) sums.set(key, (sums.get(key) ?? 0) + value);
  };
  for (const count of countsOf(camps)) for (const { num, attrs } of basic) if (num === count) add(attrs);
  for (const camp of camps) for (const row of expand) if (row.camp === camp) add(row.attrs);
  return helpful([...sums].map(([key, value]) => ({ key, value })));
}

const FULL = 6;
export const isFull = (camps: Camps) => camps.filter((camp) => camp > 0).length >= FULL;

/** A full line-up has the sign of its largest camp, or of balance; any other one has none. */
export function formationSign(camps: Camps): number | 'quan' {
  const counts = countsOf(camps);
  if (counts.reduce((sum, count) => sum + count, 0) !== FULL) return 0;
  const [largest, second] = counts.toSorted((a, b) => b - a);
  return largest === second ? 'quan' : counts.indexOf(largest) + 1;
}

export const formationPicture = (camps: Camps) => {
  const sign = formationSign(camps);
  return `zhengzhan/team/icon_zhenfa${sign}.png`;
};
