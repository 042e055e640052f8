/** Sizes in cells, columns by rows. */
export const HrdPieceType = {
  /** 2 by 2. */ BOSS: 0,
  /** 2 by 1. */ GENERAL: 1,
  /** 1 by 2. */ GENERAL2: 2,
  /** 1 by 1. */ SOLDIERS: 3,
} as const;

/** The vertical ones come first. */
export const HrdMoveDir = { UP: 0, DOWN: 1, LEFT: 2, RIGHT: 3 } as const;

/** Ten puzzles. Each piece is the column and row of its top left cell, its kind and its picture. */
const levels = [
  '0,0,2,5 1,0,2,2 2,0,2,4 3,1,2,3 0,2,3,6 1,2,1,1 0,3,3,6 1,3,3,6 2,3,0,0 0,4,3,6',
  '0,0,3,6 1,0,0,0 3,0,3,6 0,1,3,6 3,1,3,6 0,2,1,2 2,2,1,3 0,3,1,4 2,3,1,5 1,4,1,1',
  '0,0,1,1 2,0,0,0 0,1,1,2 0,2,1,3 2,2,1,4 0,3,3,6 2,3,3,6 3,3,2,5 0,4,3,6 2,4,3,6',
  '0,0,3,6 1,0,0,0 3,0,3,6 0,1,3,6 3,1,3,6 1,2,1,1 3,2,2,5 0,3,2,4 1,3,2,2 2,3,2,3',
  '0,0,2,4 1,0,0,0 3,0,2,5 0,2,2,2 1,2,1,1 3,2,2,3 1,3,3,6 2,3,3,6 0,4,3,6 2,4,3,6',
  '0,0,2,4 1,0,0,0 3,0,3,6 3,1,3,6 0,2,2,5 1,2,1,1 1,3,1,3 3,2,2,2 0,4,3,6 3,4,3,6',
  '0,0,2,4 1,0,0,0 3,0,2,5 0,2,3,6 1,2,2,2 3,2,3,6 0,3,3,6 3,3,3,6 0,4,1,1 2,4,1,3',
  '1,0,2,4 2,0,3,6 3,0,2,5 0,1,3,6 0,2,2,2 1,2,3,6 2,2,0,0 1,3,3,6 0,4,1,1 2,4,1,3',
  '0,0,2,4 1,0,3,6 2,0,3,6 3,0,2,5 1,1,0,0 0,2,3,6 3,2,2,3 0,3,2,2 1,3,1,1 3,4,3,6',
  '0,0,2,4 1,0,0,0 3,0,2,2 0,2,2,3 1,2,1,1 3,2,2,5 1,3,3,6 2,3,3,6 0,4,3,6 3,4,3,6',
];

/** The sliding-block puzzle: the boss has to come to the middle of the lower edge. */
export const HrdConfig = {
  /** Side of a cell. */
  HERO_ITEM_WIDTH: 150,
  /** Columns and rows of the board. */
  MAP_X: 4,
  MAP_Y: 5,
  CONFIG_LIST: levels.map((pieces, i) => ({ id: i + 1, level: '东海', siteModel: pieces.split(' ') })),
} as const;

const cells = [
  [2, 2],
  [2, 1],
  [1, 2],
  [1, 1],
] as const;

/** A piece of a level, in cells. */
export function pieceOf(text: string) {
  const [col, row, type, picture] = text.split(',').map(Number);
  const [cols, rows] = cells[type];
  const ending = type === HrdPieceType.GENERAL2 ? '_2' : '';
  return { col, row, type, cols, rows, skin: `hrdGame/${picture}${ending}.png` };
}

/** The boss has come out. */
export const isSolved = (boss: { col: number; row: number }) => boss.col === 1 && boss.row === 3;
