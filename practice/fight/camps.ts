import { AttrId } from '../../src/data/attributes';

/** Which camp each one is strong against. */
const prey: Readonly<Record<number, number>> = { 1: 2, 2: 3, 3: 4, 4: 1, 5: 6, 6: 5 };
const MORE_DAMAGE = 1.3;

/** By how much harder the first camp hits the second. */
export const restraint = (camp: number, other: number) => (prey[camp] === other ? MORE_DAMAGE : 1);

const bonus = (num: number, life: number, attack: number) => ({
  num,
  attrs: [
    { key: AttrId.HP_RATE, value: life * 100 },
    { key: AttrId.ATK_RATE, value: attack * 100 },
  ],
});

/** What heroes of one camp give each other when so many of them stand together, in percent. */
export const campBonuses = [bonus(2, 4, 3), bonus(3, 8, 6), bonus(4, 12, 9), bonus(5, 16, 12), bonus(6, 20, 15)];

/** The bonus of a whole line-up: the one of its largest camp. */
export function bonusOf(camps: readonly number[]) {
  const largest = Math.max(0, ...camps.map((camp) => camps.filter((one) => one === camp).length));
  return campBonuses.findLast(({ num }) => num <= largest)?.attrs ?? [];
}
