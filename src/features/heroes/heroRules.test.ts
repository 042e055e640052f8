import { expect, test } from 'vitest';
import { Attr } from '../../data/Attr';
import { betterOf } from '../../gamekit/bags/betterGear';
import { attributeCells } from './equip/attributeCells';
import { bookRows } from './list/bookRows';

const hero = { camp: 2, job: 3 };
const piece = (rare: number, level: number, camp = 0, job = 0) => ({ rare, level, camp, job });

test.each([
  ['what is rarer', piece(5, 1), piece(4, 9, 2, 3), true],
  ['of two equally rare ones that of the higher level', piece(4, 2), piece(4, 1, 2, 3), true],
  ['then that of the own camp', piece(4, 2, 2, 1), piece(4, 2, 1, 3), true],
  ['then that of the own job', piece(4, 2, 2, 3), piece(4, 2, 2, 1), true],
  ['nothing that is only as good', piece(4, 2, 1, 1), piece(4, 2, 3, 2), false],
  ['nothing worse', piece(4, 2, 1, 3), piece(4, 2, 2, 1), false],
])('a hero changes his equipment for %s', (_, candidate, worn, isBetter) => {
  const lesser = piece(1, 1, 2, 3);
  expect(betterOf(hero, [lesser, candidate], worn)).toBe(isBetter ? candidate : undefined);
  expect(betterOf(hero, [lesser, candidate])).toBe(candidate);
});

test('attributes with long names take a whole line, and what finds no place is left out', () => {
  const short = { key: Attr.ATK, value: 1 };
  const long = { key: Attr.BAOJI_HURT_RATE, value: 2 };
  expect(attributeCells([short, short])).toEqual([short, short, undefined, undefined, undefined, undefined]);
  expect(attributeCells([long, short, short])).toEqual([long, undefined, short, short, undefined, undefined]);
  // The next one stands beside a long name that had to go on to a line of its own.
  expect(attributeCells([short, long, short, long])).toEqual([short, undefined, long, short, long, undefined]);
  expect(attributeCells([long, long, long, short]).filter(Boolean)).toEqual([long, long, long]);
});

test('the book shows four grades, five heroes in a row, and takes the stars of those without a grade', () => {
  const graded = (weightLv: number, star = 1) => ({ weightLv, star });
  const [SSS, S, A, B] = [3, 1, 4, 5].map((weightLv) => graded(weightLv));
  const rows = bookRows([S, graded(0, 3), graded(0, 5), graded(0, 6), A, B, SSS, S, S, S, S]);
  expect(rows.map(({ grade, heroes }) => grade ?? heroes.length)).toEqual(['SSS', 1, 'S', 5, 2, 'A', 1]);
  expect(bookRows([B, graded(0, 1)])).toEqual([]);
});
