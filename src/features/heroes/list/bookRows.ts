import { GetHeroWeightLv } from '../../../gamekit/cells/cellRules';
import type { DataHero } from '../../../gamekit/cells/GridData';

/** A row of heads, and the line that names their grade. */
export const BOOK_ROW = 136;
export const BOOK_LINE = 66;

/** The lesser ones are not in the book. */
const GRADES = ['SSS', 'SS', 'S', 'A'];
const BY_STARS = ['S', 'D', 'C', 'B', 'A'];
const IN_ROW = 5;

type Entry = Pick<DataHero, 'weightLv' | 'star'>;

/** For heroes without a grade their stars stand for it. */
const gradeOf = ({ weightLv, star }: Entry) => (weightLv ? GetHeroWeightLv(weightLv) : (BY_STARS[star] ?? 'S'));

export interface BookRow<E> {
  /** On the line above its heroes. */
  grade?: string;
  heroes: readonly E[];
}

/** The book of a camp, line by line: each grade, and five of its heroes at a time. */
export const bookRows = <E extends Entry>(entries: readonly E[]): BookRow<E>[] =>
  GRADES.flatMap((grade) => {
    const heroes = entries.filter((one) => gradeOf(one) === grade);
    const lines = Array.from({ length: Math.ceil(heroes.length / IN_ROW) }, (_, i) => ({
      heroes: heroes.slice(i * IN_ROW, (i + 1) * IN_ROW),
    }));
    return heroes.length ? [{ grade, heroes: [] }, ...lines] : [];
  });
