import { AttrId } from '../../src/data/attributes';
import type { AttrInfo } from '../../src/net/records';

/** Which camp each one is strong against. */
const prey: Readonly<Record<number, number>> = { 1: 2, 2: 3, 3: 4, 4: 1, 5: 6, 6: 5 };
const MORE_DAMAGE = 1.3;
const MORE_PRECISION = 0.15;

/** By how much harder the first camp hits the second. */
export const restraint = (camp: number, other: number) => (prey[camp] === other ? MORE_DAMAGE : 1);

/** And by how much less often it is blocked. */
export const precision = (camp: number, other: number) => (prey[camp] === other ? MORE_PRECISION : 0);

type Bonus = readonly AttrInfo[];

/** In percent. */
const bonus = (life: number, attack: number): Bonus => [
  { key: AttrId.HP_RATE, value: life * 100 },
  { key: AttrId.ATK_RATE, value: attack * 100 },
];

/** What heroes of one camp give each other when so many of them stand together. */
export const campBonuses = [bonus(0, 1), bonus(4, 3), bonus(8, 6), bonus(12, 9), bonus(16, 12), bonus(20, 15)].map(
  (attrs, i) => ({ num: i + 1, attrs }),
);
/** What each hero of a camp adds by itself. */
export const campGifts = [
  bonus(1, 0),
  bonus(0, 1),
  bonus(1, 0),
  bonus(0, 1),
  bonus(0, 2),
  bonus(2, 0),
  bonus(1, 1),
].map((attrs, i) => ({ camp: i + 1, attrs }));

const FULL = 6;

/** The bonus of a whole line-up. One that is not full has none. */
export function bonusOf(camps: readonly number[]): Bonus {
  const gained = [...new Set(camps)].flatMap((camp) => {
    const count = camps.filter((one) => one === camp).length;
    const own = campGifts[camp - 1]?.attrs ?? [];
    return [...campBonuses[count - 1].attrs, ...own.map(({ key, value }) => ({ key, value: value * count }))];
  });
  const sum = (wanted: number) => gained.reduce((all, { key, value }) => all + (key === wanted ? value : 0), 0);
  return camps.length < FULL ? [] : [AttrId.HP_RATE, AttrId.ATK_RATE].map((key) => ({ key, value: sum(key) }));
}
