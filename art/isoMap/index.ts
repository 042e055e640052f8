// Maps of diamonds: what a feature has written down becomes the file that the client reads, and the pictures for it.
import { type Drawing, picture } from '../rules/rule';
import { at, dice } from '../svg';
import { mapBytes, type PlacedThing } from './file';
import { EDGE, type Ground, groundOf } from './ground';
import { HALF_HEIGHT, HALF_WIDTH } from './iso';
import { type Cell, Plan } from './plan';
import { type Piece, preview } from './preview';

export type { Ground } from './ground';
export * from './iso';
export { Plan } from './plan';
export * from './signs';
export * from './sprinkled';
export * from './things';

/** What a thing knows of where it stands. */
export interface Place {
  /** The same thing goes on there: to the upper left, lower right, upper right and lower left. */
  joins: { before: boolean; after: boolean; above: boolean; below: boolean };
  next: () => number;
}

/** Something that stands on a map: its foot is 0,0, in the middle of its cell. */
export interface Standing {
  width: number;
  /** Above its foot, and below. */
  above: number;
  below?: number;
  /** It looks different from cell to cell, in so many ways. */
  looks?: number;
  /** It also depends on its neighbours: a wall goes on where they are walls. */
  isJoined?: boolean;
  draw(place: Place): string;
}

export interface World extends Ground {
  /**
   * By their signs on the map. `x` is taken up by what stands before it, and what stands for ' ' lies beside the map on both
   * sides: clouds for one.
   */
  things: Readonly<Record<string, Standing>>;
}

/** Taken up by what stands before it. */
const TAKEN = 'x';
const BELOW = 40;
/** The pictures of a map have numbers from the map's own one, times this, on; those of things come behind all ground. */
const MOST_PICTURES = 10_000;
const THINGS = 5000;
const ABOVE_GROUND = 1e6;

function joinsAt(plan: Plan, { col, row }: Cell, sign: string) {
  const isSame = (x: number, y: number) => plan.signAt(x, y) === sign;
  return {
    before: isSame(col - 1, row),
    after: isSame(col + 1, row),
    above: isSame(col, row - 1),
    below: isSame(col, row + 1),
  };
}

/**
 * Where one can walk and what is to be seen there: `{ plan: valley, land: '#8fb85a', ..., things: { T: tree, ... } }`. The plan
 * is a text, which the practice server reads as well.
 */
export interface IsoMap extends World {
  plan: string;
}

const isLand = (plan: Plan, col: number, row: number) => plan.terrainAt(col, row) !== ' ';
/** Nothing, with the map to its right or left. Some such cells stay empty. */
const isBeside = (plan: Plan, { col, row }: Cell) =>
  !isLand(plan, col, row) &&
  (isLand(plan, col + 1, row - 1) || isLand(plan, col - 1, row + 1)) &&
  dice(`beside ${col}/${row}`)() < 0.6;

/** Something that stands there, as it looks in that place. */
function standingOn(plan: Plan, { things }: World, cell: Cell) {
  const sign = plan.thingAt(cell.col, cell.row) ?? (things[' '] && isBeside(plan, cell) ? ' ' : '');
  if (!sign || sign === TAKEN) return undefined;
  const standing = things[sign];
  if (!standing) throw new Error(`Nobody has drawn what ${sign} stands for`);
  const joins = joinsAt(plan, cell, sign);
  const look = Math.floor(dice(`${sign}${cell.col}/${cell.row}`)() * (standing.looks ?? 1));
  const draw = () => standing.draw({ joins, next: dice(`${sign}${look}`) });
  const name = [sign, look, ...(standing.isJoined ? Object.values(joins).map(Number) : [])].join();
  return { name, standing, draw };
}

/** The file of a map, and its pictures by their names. */
export function made(number: number, { plan: text, ...world }: IsoMap) {
  const plan = new Plan(text);
  const first = number * MOST_PICTURES;
  const pictures = new Map<number, () => Drawing>();
  const known = new Map<string, PlacedThing>();
  const cells = plan.cells().map((cell, i) => {
    const ground = isLand(plan, cell.col, cell.row) ? first + 1 + i : 0;
    if (ground) pictures.set(ground, () => groundOf(plan, world, cell));
    const one = standingOn(plan, world, cell);
    if (!one) return { ground, thing: 0 };
    const { below = BELOW, ...standing } = one.standing;
    const [width, above] = [Math.ceil(standing.width / 2) * 2, Math.ceil(standing.above)];
    const thing = known.get(one.name) ?? { id: first + THINGS + known.size, x: -width / 2, y: -above };
    known.set(one.name, thing);
    pictures.set(thing.id, () => picture(width, above + below, () => at(width / 2, above, one.draw())));
    return { ground, thing: thing.id };
  });
  return {
    data: () => mapBytes(plan, [...known.values()], cells),
    pictures: () => Object.fromEntries([...pictures].map(([id, draw]) => [`${id}.png`, draw()])),
  };
}

/** A map as a whole, to look at while it is being drawn. */
export function drawMap({ plan: text, ...world }: IsoMap) {
  const plan = new Plan(text);
  const pieces = plan.cells().flatMap((cell, i): Piece[] => {
    const { col, row } = cell;
    const [x, y] = [HALF_WIDTH * (col - row), HALF_HEIGHT * (col + row)];
    const pieces: Piece[] = [];
    if (isLand(plan, col, row)) {
      const { width, height, body } = groundOf(plan, world, cell);
      pieces.push({ x: x - EDGE, y: y - EDGE, order: i, body: body(width, height, 'cn') });
    }
    const standing = standingOn(plan, world, cell);
    if (standing)
      pieces.push({ x: x + HALF_WIDTH, y: y + HALF_HEIGHT, order: ABOVE_GROUND + y, body: standing.draw() });
    return pieces;
  });
  return preview(plan.cols, plan.rows, pieces);
}
