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

/** An enemy with that share of the hero's strength by then, an item that doubles it, or one that adds a third. */
type Deed = number | 'x' | '+';

/** A row of deeds that leads to the end of a stage. */
interface Plan {
  deeds: readonly Deed[];
  /** On which floors the enemies stand, from below. */
  order: readonly number[];
  /** Which deeds are seen only when the enemy before them is beaten. */
  late?: readonly number[];
}

const plans: readonly (readonly Plan[])[] = [
  // The nearest enemy is not always the weakest.
  [
    { deeds: [0.6, 0.7], order: [0, 1] },
    { deeds: [0.5, '+', 0.6], order: [0, 1] },
    { deeds: [0.5, 0.6, 0.7], order: [0, 1, 2] },
    { deeds: [0.8, 0.9], order: [1, 0] },
    { deeds: [0.8, '+', 0.96, 0.7], order: [1, 0, 2] },
    { deeds: [0.9, 'x', 0.96], order: [1, 0] },
    { deeds: [0.8, 0.9, 0.95], order: [2, 0, 1] },
    { deeds: [0.9, '+', 0.9, 'x', 0.97], order: [2, 1, 0] },
    { deeds: [0.85, 0.9, 'x', 0.98, 0.9], order: [3, 1, 0, 2], late: [1] },
    { deeds: [0.9, '+', 0.92, 0.94, 'x', 0.98], order: [3, 2, 0, 1], late: [2] },
  ],
  // More lies there than stands there: whoever adds before he doubles has most of it.
  [
    { deeds: [0.5, '+'], order: [0] },
    { deeds: [0.6, 'x', 0.4], order: [0, 1] },
    { deeds: [0.5, '+', 0.5, '+', 0.4], order: [0, 1, 2] },
    { deeds: ['+', 'x', 0.95], order: [0] },
    { deeds: [0.8, '+', 'x', 0.97], order: [1, 0] },
    { deeds: ['+', '+', 'x', 0.98], order: [0] },
    { deeds: ['+', 0.9, 'x', 0.97, 0.6], order: [1, 0, 2] },
    { deeds: [0.9, '+', 'x', 0.96, '+', 0.97], order: [1, 2, 0] },
    { deeds: [0.9, '+', 'x', 0.95, '+', 'x', 0.985], order: [2, 0, 1] },
    { deeds: ['+', 0.95, '+', 'x', 0.97, 0.9], order: [1, 2, 0] },
  ],
  // Others are on their way: whoever has used up everything by then is lost.
  [
    { deeds: [0.5, 0.6], order: [0, 1], late: [1] },
    { deeds: [0.6, '+', 0.5, 0.5], order: [0, 1, 2], late: [1, 3] },
    { deeds: [0.6, 0.6, 'x', 0.6], order: [0, 1, 2], late: [3] },
    { deeds: [0.8, 0.9, 'x', 0.97], order: [1, 0, 2], late: [3] },
    { deeds: [0.9, '+', 0.9, 'x', 0.97], order: [1, 0, 2], late: [1, 4] },
    { deeds: [0.9, 0.95, 'x', 0.95, 0.96], order: [1, 0, 2, 3], late: [3, 4] },
    { deeds: [0.9, '+', 0.93, 'x', 0.98, 0.9], order: [1, 0, 2, 3], late: [4, 5] },
    { deeds: [0.85, 0.95, '+', 'x', 0.96, 0.97], order: [1, 0, 2, 3], late: [4, 5] },
    { deeds: [0.9, '+', 0.95, '+', 'x', 0.97, 0.97], order: [1, 0, 2, 3], late: [3, 5, 6] },
    { deeds: [0.95, '+', 0.95, 0.94, '+', 'x', 0.98, 0.98], order: [2, 1, 0, 3, 4], late: [4, 6, 7] },
  ],
];

export const MAPS = plans.length;

/** Maps begin with heroes of another strength. */
export function boardOf(map: number, stage: number): Board {
  const { deeds, order, late = [] } = plans[map][stage - 1];
  const start = 10 + 7 * map + 2 * stage;
  let strength = start;
  const enemies: Occupant[] = [];
  const items: Occupant[] = [];
  const comes: Comes[] = [];
  deeds.forEach((deed, i) => {
    const isEnemy = typeof deed === 'number';
    const zhandouli = isEnemy ? Math.floor(strength * deed) : deed === 'x' ? -2 : Math.ceil(strength / 3);
    const body = isEnemy
      ? bodies[(map * 3 + stage + enemies.length) % bodies.length]
      : deed === 'x'
        ? DOUBLES
        : ADDS[(map + stage) % ADDS.length];
    // The hero's own cell is the first one of his side.
    const cell = { gidID: (isEnemy ? enemies : items).length + (isEnemy ? 1 : 2), zhandouli, body };
    if (late.includes(i)) {
      comes.push({ after: enemies.at(-1)!.gidID, side: isEnemy ? Side.ENEMY : Side.PLAYER, cell });
    }
    (isEnemy ? enemies : items).push(cell);
    strength = grown(strength, cell);
  });
  const isThere = (cell: Occupant) => comes.every((one) => one.cell !== cell);
  return {
    strength: start,
    [Side.PLAYER]: items.filter(isThere),
    [Side.ENEMY]: order.map((place) => enemies[place]).filter(isThere),
    comes,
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
