// What a floor of the relic is made of. It is another one each day.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { RelicCell, relicPlaces } from '../../src/data/RelicCell';
import type { Member } from '../fight';
import type { Goods } from '../kit';
import { gives } from '../kit';

const { DARK, BRIGHT, BARE, ENTRY, ITEM, HEALING, STAMINA, MERCHANT, MONSTER, WEAK_GUARDS } = RelicCell;
const { STATUE, HERO_STATUE, DOOR, OPEN_DOOR, KEY, CHEST, LOCKED_CHEST } = RelicCell;
const { ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZUANSHI, ITEM_UNION_COIN, ITEM_HUFU_COIN } = ItemConst;

export const LAST_FLOOR = 3;

export interface Cell {
  id: number;
  status: RelicCell;
  /** What is there once it is turned. */
  hidden?: RelicCell;
  /** A statue or a door that can be seen from afar, but not reached yet. */
  isFar?: boolean;
  goods?: Goods;
  /** Who stands there, with the wounds of earlier fights. */
  team?: readonly Member[];
}

type Dice = () => number;

const isNextTo = ([column, row]: readonly [number, number], [other, otherRow]: readonly [number, number]) => {
  const far = Math.abs(column - other);
  return far <= 1 && Math.abs(row - otherRow) === 2 - far;
};
const neighbours = relicPlaces.map((place) =>
  relicPlaces.flatMap((other, i) => (isNextTo(place, other) ? [i + 1] : [])),
);
export const neighboursOf = ({ id }: Pick<Cell, 'id'>) => neighbours[id - 1];

/** Whoever stands there lets nobody pass. */
const bars: readonly number[] = [DARK, BRIGHT, MONSTER, WEAK_GUARDS, STATUE, HERO_STATUE, DOOR, OPEN_DOOR];
const isPassable = ({ status }: Cell) => !bars.includes(status);

const pick = <T>(all: readonly T[], dice: Dice) => all[Math.floor(dice() * all.length)];
function shuffled<T>(all: readonly T[], dice: Dice) {
  return all
    .map((one) => [dice(), one] as const)
    .sort(([a], [b]) => a - b)
    .map(([, one]) => one);
}

const lying = (floor: number, dice: Dice): Goods =>
  pick<Goods>(
    [{ [ITEM_GOLD]: 30_000 * floor }, { [ITEM_YINGHUN]: 2000 * floor }, { [ITEM_JINJIEGUO]: 30 * floor }],
    dice,
  );
const inChest = (floor: number): Goods => ({
  [ITEM_HUFU_COIN]: 30 * floor,
  [ITEM_ZUANSHI]: 15 * floor,
  [ITEM_UNION_COIN]: 40 * floor,
});
export const forMonsters = (floor: number): Goods => ({ [ITEM_HUFU_COIN]: 10 * floor, [ITEM_GOLD]: 8000 * floor });
export const forStatue = (floor: number): Goods => ({ [ITEM_HUFU_COIN]: 25 * floor, [ITEM_UNION_COIN]: 40 * floor });
export const forFloor = (floor: number): Goods => ({ [ITEM_ZUANSHI]: 20 * floor, [ITEM_UNION_COIN]: 50 * floor });

const entries = [1, 2];
const ends = [8, 9, 10];

/** The way in lies at the left; at the right stand the statue and the door. `guards` says who stands somewhere. */
export function layFloor(floor: number, dice: Dice, guards: (status: RelicCell) => readonly Member[]): Cell[] {
  const entry = pick(entries, dice);
  const [statue, door] = shuffled(ends, dice);
  const others = shuffled(
    [
      MONSTER,
      MONSTER,
      floor < LAST_FLOOR ? WEAK_GUARDS : MONSTER,
      HEALING,
      STAMINA,
      dice() < 0.5 ? MERCHANT : ITEM,
      LOCKED_CHEST,
    ],
    dice,
  );
  const statueKind = dice() < 0.5 ? STATUE : HERO_STATUE;
  const cells = relicPlaces.map((_, i): Cell => {
    const id = i + 1;
    if (id === entry) return { id, status: ENTRY };
    if (id === door) return { id, status: DOOR, isFar: true };
    if (id === statue) return { id, status: statueKind, isFar: true, team: guards(statueKind) };
    const hidden = others.pop()!;
    const goods = hidden === ITEM ? lying(floor, dice) : hidden === LOCKED_CHEST ? inChest(floor) : undefined;
    const isHeld = hidden === MONSTER || hidden === WEAK_GUARDS;
    return { id, status: DARK, hidden, goods, team: isHeld ? guards(hidden) : undefined };
  });
  light(cells);
  return cells;
}

/** Lets light fall on all that can be reached now, and says which cells that has changed. */
export function light(cells: readonly Cell[]): Cell[] {
  const canReach = (cell: Cell) => neighboursOf(cell).some((id) => isPassable(cells[id - 1]));
  const lit = cells.filter((cell) => (cell.status === DARK || cell.isFar) && canReach(cell));
  for (const cell of lit) {
    if (cell.isFar) cell.isFar = false;
    else cell.status = BRIGHT;
  }
  return lit;
}

const hasKey = (cells: readonly Cell[]) => cells.some(({ status }) => status === OPEN_DOOR);

/** Shows what is there. */
export function reveal(cells: readonly Cell[], cell: Cell): Cell[] {
  cell.status = cell.hidden ?? BARE;
  cell.hidden = undefined;
  if (cell.status === LOCKED_CHEST && hasKey(cells)) cell.status = CHEST;
  return [cell, ...light(cells)];
}

/** Nothing is left there, or what somebody has guarded. */
export function clear(cells: readonly Cell[], cell: Cell): Cell[] {
  const isStatue = cell.status === STATUE || cell.status === HERO_STATUE;
  cell.status = isStatue ? KEY : BARE;
  cell.team = undefined;
  return [cell, ...light(cells)];
}

/** The key opens the door, and every chest that was found. */
export function unlock(cells: readonly Cell[], key: Cell): Cell[] {
  const locked = cells.filter(({ status }) => status === DOOR || status === LOCKED_CHEST);
  for (const cell of locked) {
    cell.status = cell.status === DOOR ? OPEN_DOOR : CHEST;
    cell.isFar = false;
  }
  return [...clear(cells, key), ...locked];
}

gives(Panel.GUILD_RELIC_FLOOR, () => [forMonsters(1), forStatue(1), forFloor(1)]);
