import { HangUpDirection } from '../HangUpNotice';
import type { HangUpChapter } from '../tables';

export type Direction = (typeof HangUpDirection)[keyof typeof HangUpDirection];

export const COLUMNS = 8;
export const ROWS = 9;

/** What a cell holds. A monster is its hits, from 1 to 3, beyond `MONSTER`. */
export const Cell = { FREE: 0, BLOCK: 1, MONSTER: 10, ROLE: 20 } as const;

/** What one blow with each weapon costs. */
export const weaponCosts = [50, 70, 80, 60] as const;
export type Weapon = 0 | 1 | 2 | 3;
export const weapons: readonly Weapon[] = [0, 1, 2, 3];

/** A battlefield, cell by cell and row by row, and where the hero stands and looks. */
export interface Field {
  readonly grid: number[];
  role: number;
  dir: Direction;
}

/** Somebody who was hit, where he stood, and where he stands now with so many hits left. */
export interface Hit {
  from: number;
  to: number;
  left: number;
}

const { Up, Right, Down, Left } = HangUpDirection;
const steps = { [Up]: [0, -1], [Right]: [1, 0], [Down]: [0, 1], [Left]: [-1, 0] } as const;

/** The cell so many columns and rows from another one, or -1 outside. */
function beside(cell: number, columns: number, rows: number) {
  const column = (cell % COLUMNS) + columns;
  const row = Math.floor(cell / COLUMNS) + rows;
  return column < 0 || column >= COLUMNS || row < 0 || row >= ROWS ? -1 : column + row * COLUMNS;
}

export function ahead(cell: number, dir: Direction, far = 1) {
  const [x, y] = steps[dir];
  return beside(cell, x * far, y * far);
}

export const monsterAt = (grid: readonly number[], cell: number) => {
  const hits = grid[cell] - Cell.MONSTER;
  return hits > 0 && hits <= 3 ? hits : 0;
};

export const isCleared = ({ grid }: Field) => !grid.some((_, cell) => monsterAt(grid, cell));

export function fieldOf(grid: readonly number[]): Field {
  return { grid: [...grid], role: grid.indexOf(Cell.ROLE), dir: Up };
}

/** The hero looks there, and goes one cell if it is free. Whoever can't go only turns, which is how he aims. */
export function step(field: Field, dir: Direction): boolean {
  field.dir = dir;
  const next = ahead(field.role, dir);
  if (next < 0 || field.grid[next] !== Cell.FREE) return false;
  field.grid[field.role] = Cell.FREE;
  field.grid[next] = Cell.ROLE;
  field.role = next;
  return true;
}

/** The cells that a weapon strikes, one after another. */
export function targetsOf(weapon: Weapon, role: number, dir: Direction): number[] {
  const front = ahead(role, dir);
  const across = steps[dir][0] === 0;
  const cells = [
    [front],
    [front, ahead(role, dir, 2)],
    front < 0
      ? []
      : across
        ? [front, beside(front, -1, 0), beside(front, 1, 0)]
        : [beside(front, 0, -1), front, beside(front, 0, 1)],
    [ahead(role, dir, 2)],
  ][weapon];
  return cells.filter((cell) => cell >= 0);
}

/** Whoever is hit and still stands is driven one cell back, if it is free. He may be hit again there. */
export function strike({ grid, role, dir }: Field, weapon: Weapon): Hit[] {
  const hits: Hit[] = [];
  for (const from of targetsOf(weapon, role, dir)) {
    const left = monsterAt(grid, from) - 1;
    if (left < 0) continue;
    const back = ahead(from, dir);
    const to = left && back >= 0 && grid[back] === Cell.FREE ? back : from;
    grid[from] = Cell.FREE;
    if (left) grid[to] = Cell.MONSTER + left;
    hits.push({ from, to, left });
  }
  return hits;
}

/** What an attempt that has cost so much is worth. */
export const starsFor = (cost: number, { star1, star2, star3 }: Pick<HangUpChapter, 'star1' | 'star2' | 'star3'>) =>
  cost <= star3 ? 3 : cost <= star2 ? 2 : cost <= star1 ? 1 : 0;
