/*
 * Checks the rules of the battlefield on small drawings instead of long lists of codes. `corner`
 * turns a drawing into a field, `strike` or `step` changes it, and `drawn` turns the same corner
 * back for comparison. What lies outside a drawing is free ground, up to the real edges of the
 * board.
 */
import { expect, test } from 'vitest';
import { HangUpDirection } from '../HangUpNotice';
import { Cell, COLUMNS, type Field, fieldOf, monsterAt, starsFor, step, strike, type Weapon } from './field';

const { Up, Right, Down, Left } = HangUpDirection;
const WEAPON = { sword: 0, spear: 1, glaive: 2, bow: 3 } as const satisfies Record<string, Weapon>;

/** The upper left corner of a field: `#` is a block, a digit a monster, `@` the hero. */
function corner(...rows: string[]): Field {
  // Eight columns by nine rows.
  const grid = new Array<number>(72).fill(Cell.FREE);
  const codes: Record<string, number> = { '.': Cell.FREE, '#': Cell.BLOCK, '@': Cell.ROLE };
  rows.forEach((row, y) => {
    [...row].forEach((sign, x) => {
      // A digit has no entry in `codes` and becomes a monster: `2` gives 10 + 2 = 12.
      grid[x + y * COLUMNS] = codes[sign] ?? Cell.MONSTER + Number(sign);
    });
  });
  return fieldOf(grid);
}
const drawn = ({ grid }: Field, width: number, height: number) =>
  Array.from({ length: height }, (_, y) =>
    Array.from({ length: width }, (_, x) => {
      const cell = x + y * COLUMNS;
      // `monsterAt` gives 0 for all but monsters, and only then is the sign looked up.
      return monsterAt(grid, cell) || { [Cell.FREE]: '.', [Cell.BLOCK]: '#', [Cell.ROLE]: '@' }[grid[cell]];
    }).join(''),
  );

test.each<[string, keyof typeof WEAPON, dir: number, before: string[], after: string[]]>([
  [
    'the sword hits the next cell and drives on whoever still stands',
    'sword',
    Up,
    ['...', '.2.', '.@.'],
    ['.1.', '...', '.@.'],
  ],
  ['nobody is driven into a block, or into somebody else', 'sword', Up, ['.#.', '.2.', '.@.'], ['.#.', '.1.', '.@.']],
  ['nobody is driven over the edge', 'sword', Left, ['2@.'], ['1@.']],
  ['the spear hits whoever it has driven on once more', 'spear', Right, ['@2..'], ['@...']],
  ['and a third hit drives him further', 'spear', Right, ['@3...'], ['@..1.']],
  ['two behind each other are both hit, and only the second has room', 'spear', Right, ['@22..'], ['@1.1.']],
  ['the glaive hits three side by side', 'glaive', Down, ['.@..', '121.', '....'], ['.@..', '....', '.1..']],
  ['and what of them is on the field', 'glaive', Left, ['2@', '1.'], ['1@', '..']],
  ['the bow hits behind a block', 'bow', Up, ['1..', '#..', '@..'], ['...', '#..', '@..']],
  ['and not over the edge, which is no way round', 'bow', Left, ['.@.', '..1'], ['.@.', '..1']],
])('%s', (_, weapon, dir, before, after) => {
  const field = corner(...before);
  field.dir = dir as Field['dir'];
  const hits = strike(field, WEAPON[weapon]);
  expect(drawn(field, before[0].length, before.length)).toEqual(after);
  // A blow must report hits exactly when the drawing has changed.
  expect(hits.length > 0).toBe(before.join() !== after.join());
});

test('the hero goes where it is free, and only turns where it is not', () => {
  const field = corner('#.1', '.@.');
  // One field goes through all six moves, so each result builds on the one before.
  const ways = [Right, Up, Left, Up, Left, Left].map((dir) => [step(field, dir), drawn(field, 3, 2).join('/')]);
  expect(ways).toEqual([
    [true, '#.1/..@'],
    [false, '#.1/..@'],
    [true, '#.1/.@.'],
    [true, '#@1/...'],
    [false, '#@1/...'],
    [false, '#@1/...'],
  ]);
  expect(field.dir).toBe(Left);
});

test('a price that is just met still counts', () => {
  const prices = { star1: 200, star2: 140, star3: 70 };
  expect([70, 71, 140, 141, 200, 201].map((cost) => starsFor(cost, prices))).toEqual([3, 2, 2, 1, 1, 0]);
});
