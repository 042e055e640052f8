import { describe, expect, test } from 'vitest';
import { HrdConfig, HrdPieceType, isSolved, pieceOf } from './HrdConfig';

const { MAP_X, MAP_Y, CONFIG_LIST } = HrdConfig;
type Piece = ReturnType<typeof pieceOf>;

/** The board as a text, a letter a cell: pieces of one kind are alike. */
function drawn(pieces: readonly Piece[]) {
  const board = Array<string>(MAP_X * MAP_Y).fill('.');
  for (const { col, row, cols, rows, type } of pieces) {
    for (let i = 0; i < cols * rows; i++) {
      const [x, y] = [col + (i % cols), row + Math.floor(i / cols)];
      if (x < 0 || y < 0 || x >= MAP_X || y >= MAP_Y || board[y * MAP_X + x] !== '.') return undefined;
      board[y * MAP_X + x] = i ? '-' : String(type);
    }
  }
  return board.join('');
}

function canBeSolved(start: readonly Piece[]) {
  const seen = new Set([drawn(start)]);
  let boards = [start];
  while (boards.length) {
    const next: (readonly Piece[])[] = [];
    for (const pieces of boards) {
      if (isSolved(pieces.find(({ type }) => type === HrdPieceType.BOSS)!)) return true;
      pieces.forEach((piece, i) => {
        for (const [x, y] of [
          [0, -1],
          [0, 1],
          [-1, 0],
          [1, 0],
        ]) {
          const moved = pieces.with(i, { ...piece, col: piece.col + x, row: piece.row + y });
          const board = drawn(moved);
          if (!board || seen.has(board)) continue;
          seen.add(board);
          next.push(moved);
        }
      });
    }
    boards = next;
  }
  return false;
}

describe.each(CONFIG_LIST)('puzzle $id', ({ siteModel }) => {
  const pieces = siteModel.map(pieceOf);

  test('has its pieces side by side, each picture where it belongs', () => {
    expect(drawn(pieces)?.match(/\./g)).toHaveLength(2);
    const { BOSS, GENERAL2, SOLDIERS } = HrdPieceType;
    const names = pieces.map(({ type, skin }) => {
      const [, picture, ending] = /(\d)(_2)?\.png$/.exec(skin)!;
      expect(!!ending).toBe(type === GENERAL2);
      expect([type === BOSS, type === SOLDIERS]).toEqual([picture === '0', picture === '6']);
      return picture;
    });
    expect(names.sort().join('')).toBe('0123456666');
  });

  test('can be solved', () => expect(canBeSolved(pieces)).toBe(true));
});
