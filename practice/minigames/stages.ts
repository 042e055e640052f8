// The stages of the board game: whom the hero meets, and what he finds.
import { grown, isStronger, type Occupant } from '../../src/features/minigames/stages/strength';

export const STAGES = 10;
/** From this one on the hero can lose. */
export const FIRST_HARD = 4;

/** Somebody who comes, or something that is found, when a cell was won. */
interface Comes {
  after: number;
  side: Side;
  cell: Occupant;
}
export const Side = { PLAYER: 1, ENEMY: 2 } as const;
export type Side = (typeof Side)[keyof typeof Side];

export interface Board {
  strength: number;
  /** Without the hero's own cell. */
  [Side.PLAYER]: readonly Occupant[];
  [Side.ENEMY]: readonly Occupant[];
  comes: readonly Comes[];
}

const bodies = [204015, 304015, 305010, 205033, 405035, 305011, 305012, 305008] as const;
const DOUBLES = 50002;
const ADDS = [50003, 50004, 50005, 50006] as const;

/**
 * Each stage is a row of deeds that leads to the end: a number is an enemy with that share of the hero's strength by then,
 * 'x' an item that doubles it, '+' one that adds a third. `order` says on which floors the enemies stand, from below.
 */
const plans: readonly { deeds: readonly (number | 'x' | '+')[]; order: readonly number[] }[] = [
  { deeds: [0.6, 0.7], order: [0, 1] },
  { deeds: [0.5, '+', 0.6], order: [0, 1] },
  { deeds: [0.5, 0.6, 0.7], order: [0, 1, 2] },
  { deeds: [0.8, 0.9], order: [1, 0] },
  { deeds: [0.8, '+', 0.96, 0.7], order: [1, 0, 2] },
  { deeds: [0.9, 'x', 0.96], order: [1, 0] },
  { deeds: [0.8, 0.9, 0.95], order: [2, 0, 1] },
  { deeds: [0.9, '+', 0.9, 'x', 0.97], order: [2, 1, 0] },
  { deeds: [0.85, 0.9, 'x', 0.98, 0.9], order: [3, 1, 0, 2] },
  { deeds: [0.9, '+', 0.92, 0.94, 'x', 0.98], order: [3, 2, 0, 1] },
];

/** Maps begin with heroes of another strength. */
export function boardOf(map: number, stage: number): Board {
  const { deeds, order } = plans[stage - 1];
  const start = 10 + 7 * map + 2 * stage;
  let strength = start;
  const enemies: Occupant[] = [];
  const items: Occupant[] = [];
  for (const deed of deeds) {
    const isEnemy = typeof deed === 'number';
    const zhandouli = isEnemy ? Math.floor(strength * deed) : deed === 'x' ? -2 : Math.ceil(strength / 3);
    const body = isEnemy
      ? bodies[(map * 3 + stage + enemies.length) % bodies.length]
      : deed === 'x'
        ? DOUBLES
        : ADDS[(map + stage) % ADDS.length];
    // The hero's own cell is the first one of his side.
    const cell = { gidID: (isEnemy ? enemies : items).length + (isEnemy ? 1 : 2), zhandouli, body };
    (isEnemy ? enemies : items).push(cell);
    strength = grown(strength, cell);
  }
  const stands = order.map((place) => enemies[place]);
  // Large armies do not come at once.
  const late = stands.length > 3 ? stands.pop() : undefined;
  return {
    strength: start,
    [Side.PLAYER]: items,
    [Side.ENEMY]: stands,
    comes: late ? [{ after: enemies[0].gidID, side: Side.ENEMY, cell: late }] : [],
  };
}

/** What becomes of a hero who goes there. */
export const isLost = (strength: number, side: Side, cell: Occupant) =>
  side === Side.ENEMY && !isStronger(strength, cell);

/** A way to beat everybody, as the cells in their order; nothing where there is none. */
export function wayThrough(board: Board): readonly (readonly [Side, number])[] | undefined {
  const sides = [Side.PLAYER, Side.ENEMY] as const;
  const go = (strength: number, left: Pick<Board, 1 | 2>): readonly (readonly [Side, number])[] | undefined => {
    if (!left[Side.ENEMY].length) return [];
    for (const side of sides.toReversed()) {
      for (const cell of left[side]) {
        if (isLost(strength, side, cell)) continue;
        const next = { ...left, [side]: left[side].filter((one) => one !== cell) };
        for (const { after, side: where, cell: more } of board.comes) {
          if (side === Side.ENEMY && after === cell.gidID) next[where] = [...next[where], more];
        }
        const rest = go(grown(strength, cell), next);
        if (rest) return [[side, cell.gidID], ...rest];
      }
    }
    return undefined;
  };
  return go(board.strength, board);
}
