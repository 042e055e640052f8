import { checkItemMove, move, type Piece, type Way } from './board';
import { HrdMoveDir, HrdPieceType, isSolved } from './HrdConfig';

/** Pieces of one kind are alike. */
const drawn = (pieces: readonly Piece[]) =>
  pieces
    .map(({ col, row, type }) => `${type}${col}${row}`)
    .sort()
    .join('');

interface Board {
  pieces: readonly Piece[];
  last?: Board;
  piece?: number;
  way?: Way;
}

/** The fewest steps that bring the boss out: which piece of the list goes one cell where. Nothing where there is no way. */
export function solve(start: readonly Piece[]) {
  const seen = new Set([drawn(start)]);
  const boards: Board[] = [{ pieces: start }];
  for (const board of boards) {
    if (isSolved(board.pieces.find(({ type }) => type === HrdPieceType.BOSS)!)) return stepsTo(board);
    for (let piece = 0; piece < start.length; piece++) {
      for (const way of Object.values(HrdMoveDir)) {
        if (!checkItemMove(board.pieces, board.pieces[piece], way)) continue;
        const moved = { ...board.pieces[piece] };
        move(moved, way);
        const pieces = board.pieces.with(piece, moved);
        const name = drawn(pieces);
        if (seen.has(name)) continue;
        seen.add(name);
        boards.push({ pieces, last: board, piece, way });
      }
    }
  }
  return undefined;
}

function stepsTo(end: Board) {
  const steps: { piece: number; way: Way }[] = [];
  for (let board = end; board.last; board = board.last) steps.unshift({ piece: board.piece!, way: board.way! });
  return steps;
}
