// Maps as text. Columns run to the lower right of the screen and rows to the lower left, so a drawing lies there with its
// upper left corner at the top:
//
//     '.' ground   ',' road   '_' paved   '~' water   '=' bridge   ' ' nothing at all
//
// Empty rows and columns come first, or its top would lie under the title of the page.
//
// Capitals and digits are places that a story knows, and everything else is a thing that stands in the way.

export interface Cell {
  col: number;
  row: number;
}

export type Terrain = '.' | ',' | '_' | '~' | '=' | ' ';
const isTerrain = (sign: string): sign is Terrain => '.,_~= '.includes(sign);
const isPlace = (sign: string) => /[A-Z\d]/.test(sign);

const around = [
  [-1, 0],
  [1, 0],
  [0, -1],
  [0, 1],
] as const;

/** A map as its text says: where one can walk, and where everything stands. */
export class Plan {
  readonly rows: number;
  readonly cols: number;
  private readonly lines: readonly string[];

  constructor(text: string) {
    this.lines = text.replace(/^\n|\n$/g, '').split('\n');
    this.rows = this.lines.length;
    this.cols = Math.max(...this.lines.map((line) => line.length));
  }

  signAt(col: number, row: number) {
    return this.lines[row]?.[col] ?? ' ';
  }

  isOpen(col: number, row: number) {
    const sign = this.signAt(col, row);
    return isPlace(sign) || '.,_='.includes(sign);
  }

  /** What stands in the way there, if anything does. */
  thingAt(col: number, row: number) {
    const sign = this.signAt(col, row);
    return isTerrain(sign) || isPlace(sign) ? undefined : sign;
  }

  /** Places and things stand on what lies around them. */
  terrainAt(col: number, row: number): Terrain {
    const sign = this.signAt(col, row);
    if (isTerrain(sign)) return sign;
    const beside = around.map(([x, y]) => this.signAt(col + x, row + y));
    const paved = beside.filter((one) => one === '_').length;
    if (paved > 1 || (paved && isPlace(sign))) return '_';
    return isPlace(sign) && beside.includes(',') ? ',' : '.';
  }

  /** The places of a story, by their signs. Each is there once. */
  get places(): ReadonlyMap<string, Cell> {
    const found = new Map<string, Cell>();
    for (const { col, row } of this.cells()) {
      const sign = this.signAt(col, row);
      if (!isPlace(sign)) continue;
      if (found.has(sign)) throw new Error(`There are two places ${sign}`);
      found.set(sign, { col, row });
    }
    return found;
  }

  /** In the order of map files. */
  cells(): Cell[] {
    return Array.from({ length: this.cols * this.rows }, (_, i) => ({
      col: Math.floor(i / this.rows),
      row: i % this.rows,
    }));
  }
}
