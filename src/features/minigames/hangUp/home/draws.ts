import { randomInt } from '../../../../engine/clock';
import { type HangUpHero, heroes } from '../tables';

/** All copies that the player has of a hero in one grade. */
export interface HangUpBagEntry {
  id: number;
  num: number;
  /** One of them is on an expedition, or about to go. The others wait for him. */
  isDis: boolean;
}

/** Up to which number of a hundred a grade is drawn, by its weight: from one star to five. */
const bands = [
  [40, 40],
  [67, 27],
  [85, 18],
  [95, 10],
  [100, 5],
] as const;

export function getHero(): HangUpHero {
  const chance = randomInt(1, 100);
  const [, weight] = bands.find(([last]) => chance <= last)!;
  const rows = heroes.rows.filter((hero) => hero.weight === weight);
  return rows[randomInt(0, rows.length - 1)];
}

export function addBag(bag: HangUpBagEntry[], drawn: readonly HangUpHero[]) {
  for (const { id } of drawn) {
    const held = bag.find((entry) => entry.id === id);
    if (held) held.num++;
    else bag.push({ id, num: 1, isDis: false });
  }
}
