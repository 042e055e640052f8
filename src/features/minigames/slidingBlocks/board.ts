import { HrdConfig, HrdMoveDir, type pieceOf } from './HrdConfig';

export type Piece = ReturnType<typeof pieceOf>;
export type Way = (typeof HrdMoveDir)[keyof typeof HrdMoveDir];

const { UP, DOWN, LEFT, RIGHT } = HrdMoveDir;
const { HERO_ITEM_WIDTH: CELL, MAP_X, MAP_Y } = HrdConfig;

/** Where the board lies on the table. */
export const BOARD = { x: 60, y: 316, width: MAP_X * CELL, height: MAP_Y * CELL };

/** Columns and rows that a way leads on. */
export const steps = { [UP]: [0, -1], [DOWN]: [0, 1], [LEFT]: [-1, 0], [RIGHT]: [1, 0] } as const;

/** What a beginner is shown on the first board: the cell of a piece, and where it goes. */
export const lessons = [
  [3, 1, UP],
  [1, 2, RIGHT],
  [1, 3, UP],
  [2, 3, LEFT],
] as const;
export type Lesson = (typeof lessons)[number];

/** Whether a piece can go one cell that way. While somebody is taught, only as he is shown. */
export function checkItemMove(pieces: readonly Piece[], piece: Piece, way: Way, lesson?: Lesson) {
  if (lesson && (lesson[0] !== piece.col || lesson[1] !== piece.row || lesson[2] !== way)) return false;
  const col = piece.col + steps[way][0];
  const row = piece.row + steps[way][1];
  if (col < 0 || row < 0 || col + piece.cols > MAP_X || row + piece.rows > MAP_Y) return false;
  return pieces.every(
    (other) =>
      other === piece ||
      col >= other.col + other.cols ||
      other.col >= col + piece.cols ||
      row >= other.row + other.rows ||
      other.row >= row + piece.rows,
  );
}

export function move(piece: Piece, way: Way) {
  piece.col += steps[way][0];
  piece.row += steps[way][1];
}

/** A finger that trembles moves nothing. */
const SLACK = 3;

/** A finger on a piece. The piece follows it through open cells, also round corners, and is drawn `shift` beside its cell. */
export class Drag {
  shift = { x: 0, y: 0 };
  /** It has left the cell on which the finger found it. */
  isMoved = false;
  private way?: Way;

  constructor(
    readonly piece: Piece,
    private readonly canMove: (way: Way) => boolean,
    private x: number,
    private y: number,
  ) {}

  to(x: number, y: number) {
    for (;;) {
      const [dx, dy] = [x - this.x, y - this.y];
      this.way = this.wayOf(dx, dy);
      this.shift = { x: 0, y: 0 };
      if (this.way === undefined) return;
      const along = this.way < LEFT ? 'y' : 'x';
      const far = along === 'y' ? dy : dx;
      if (Math.abs(far) < CELL) {
        this.shift[along] = far;
        return;
      }
      this.go(this.way);
      this[along] += Math.sign(far) * CELL;
    }
  }

  /** However little it has left its first cell, it comes to the next one. After that it comes to the nearest. */
  end() {
    const far = Math.abs(this.shift.x + this.shift.y);
    if (this.way !== undefined && (!this.isMoved || far > CELL / 2)) this.go(this.way);
    this.way = undefined;
    this.shift = { x: 0, y: 0 };
  }

  private go(way: Way) {
    move(this.piece, way);
    this.isMoved = true;
  }

  /** It goes on along its line as long as it can. Otherwise it goes where the finger does, rather sideways when in doubt. */
  private wayOf(dx: number, dy: number) {
    const open = (far: number, back: Way, on: Way) => {
      const way = far < 0 ? back : on;
      return Math.abs(far) >= SLACK && this.canMove(way) ? way : undefined;
    };
    const across = () => open(dx, LEFT, RIGHT);
    const along = () => open(dy, UP, DOWN);
    const ahead = this.way === undefined ? undefined : this.way < LEFT ? along() : across();
    if (ahead !== undefined) return ahead;
    const [wide, high] = [Math.abs(dx), Math.abs(dy)];
    return (2 * wide >= high ? across() : undefined) ?? (2 * high >= wide ? along() : undefined);
  }
}
