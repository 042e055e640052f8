import type { ItemInfo } from '../../../net/records';

/** Rows of doors, and doors in each of them. */
export const ROWS = 5;
export const COLUMNS = 7;

export interface Floor {
  level: number;
  /** The last one: no way leads on from there. */
  top: number;
  /** What the player looks for. Without it, all doors are locked. */
  prize?: ItemInfo;
  /** Behind which door it was; 0 until then. */
  prizeAt: number;
  /** What lay behind the open doors, by their numbers from 1. */
  found: ReadonlyMap<number, ItemInfo>;
}

export type DoorState = 'locked' | 'closed' | 'open' | 'way';

/** `way` leads to the next floor. */
export function doorState({ level, top, prize, prizeAt, found }: Floor, door: number): DoorState {
  if (door === prizeAt && level < top) return 'way';
  if (found.has(door)) return 'open';
  return prize ? 'closed' : 'locked';
}

export const withFind = (floor: Floor, door: number, item: ItemInfo, isPrize: boolean): Floor => ({
  ...floor,
  prizeAt: isPrize ? door : floor.prizeAt,
  found: new Map(floor.found).set(door, item),
});
