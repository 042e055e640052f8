import type { Plan } from './plan';

/** A picture, and where its upper left corner is from the middle of the cell that it stands on. */
export interface PlacedThing {
  id: number;
  x: number;
  y: number;
}

/** Clients turn the measures of map files into pixels like this. */
const SCALE = 0.7;
const written = (x: number, y: number) => [Math.round((x + 27) / SCALE + 63), Math.round((y + 13) / SCALE + 31.5)];

const WALKABLE = 1;
const STANDS = 1;
const LAYER = 1;

/** A map file: where one can walk, what there is to stand on it, and what lies and stands on every cell. */
export function mapBytes(
  plan: Plan,
  things: readonly PlacedThing[],
  cells: readonly { ground: number; thing: number }[],
): Uint8Array {
  const numbers: (readonly [bytes: 1 | 2 | 4, value: number])[] = [
    [2, plan.cols],
    [2, plan.rows],
    ...plan.cells().map(({ col, row }) => [2, plan.isOpen(col, row) ? WALKABLE : 0] as const),
    [2, things.length],
    ...things.flatMap(({ id, x, y }) =>
      [id, 0, 0, 0, 0, ...written(x, y), STANDS, LAYER].map((value) => [4, value] as const),
    ),
    ...cells.flatMap(({ ground, thing }) =>
      thing
        ? ([
            [4, ground],
            [4, thing],
            [1, 0],
          ] as const)
        : ([
            [4, ground],
            [4, 0],
          ] as const),
    ),
  ];
  const view = new DataView(new ArrayBuffer(numbers.reduce((sum, [bytes]) => sum + bytes, 0)));
  let at = 0;
  for (const [bytes, value] of numbers) {
    if (bytes === 1) view.setInt8(at, value);
    else if (bytes === 2) view.setInt16(at, value);
    else view.setInt32(at, value);
    at += bytes;
  }
  return new Uint8Array(view.buffer);
}
