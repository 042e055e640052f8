import type { Point } from '../connect/paths';

/** The game comes with two sets of pictures. */
export const sets = { ptyx: 'MiniGame/ptyx', ptyx2: 'MiniGame/ptyx2' } as const;

/** Of each picture, and the seconds in which it has to be whole. */
export const PICTURE = { width: 600, height: 400 };
/** Where the picture belongs, and where its pieces lie at first, on the table that they are moved on. */
export const MAP = { width: 720, height: 892 };
export const FRAME = { x: 60, y: 16 };
export const TRAY = { x: 60, y: 456 };
/** So near it is in place. */
const NEAR = 10;

interface Level {
  seconds: number;
  /** How many pieces stand side by side, row by row. */
  rows: readonly number[];
  /** The place of each piece when it lies right. */
  targets: readonly (readonly [x: number, y: number])[];
  /** At first each lies where another one of its size belongs. */
  mixed: readonly number[];
}

export const levels: readonly Level[] = [
  {
    seconds: 30,
    rows: [3],
    targets: [
      [280, 51],
      [198, 133],
      [198, 51],
    ],
    mixed: [1, 2, 0],
  },
  {
    seconds: 35,
    rows: [2, 2],
    targets: [
      [389, 15],
      [190, 20],
      [189, 84],
      [189, 23],
    ],
    mixed: [3, 2, 0, 1],
  },
  {
    seconds: 40,
    rows: [2, 3],
    targets: [
      [189, 36],
      [185, 202],
      [185, 33],
      [238, 38],
      [184, 138],
    ],
    mixed: [1, 0, 3, 4, 2],
  },
  {
    seconds: 50,
    rows: [3, 3],
    targets: [
      [225, 135],
      [162, 135],
      [484, 135],
      [287, 135],
      [98, 135],
      [355, 135],
    ],
    mixed: [4, 5, 3, 2, 0, 1],
  },
];

/** The parts into which a picture is cut, without what reaches into others. */
export const cellsOf = ({ rows }: Level) =>
  rows.flatMap((columns, row) =>
    Array.from({ length: columns }, (_, column) => {
      const [width, height] = [PICTURE.width / columns, PICTURE.height / rows.length];
      return { x: column * width, y: row * height, width, height };
    }),
  );

type Cell = ReturnType<typeof cellsOf>[number];

/** The pieces of a level, with the place that each has at first and when it lies right. */
export const piecesOf = (level: Level) => {
  const cells = cellsOf(level);
  return cells.map((cell, i) => {
    const [x, y] = level.targets[i];
    const lies = cells[level.mixed[i]];
    const start = { x: x + TRAY.x - FRAME.x + lies.x - cell.x, y: y + TRAY.y - FRAME.y + lies.y - cell.y };
    return { cell, target: { x, y }, start };
  });
};

type Dot = readonly [x: number, y: number];
/** What reaches from one piece into the next. */
const KNOB = 17;
/** On cuts that lie, where none of those that stand meets them. */
const KNOBS = [100, 250, 350, 500];

const knob = (side: number): Dot[] => {
  const round = Array.from({ length: 11 }, (_, i): Dot => {
    const angle = ((215 - i * 25) * Math.PI) / 180;
    return [Math.cos(angle) * KNOB, -side * (Math.sin(angle) * KNOB + 12)];
  });
  return [[round[0][0], 0], ...round, [round[10][0], 0]];
};

const lying = (x1: number, x2: number, y: number): Dot[] => [
  [x1, y],
  ...KNOBS.filter((x) => y > 0 && y < PICTURE.height && x > x1 && x < x2).flatMap((x) =>
    knob(x % 200 ? 1 : -1).map(([dx, dy]): Dot => [x + dx, y + dy]),
  ),
  [x2, y],
];

const standing = (x: number, y1: number, y2: number): Dot[] => [
  [x, y1],
  ...(x > 0 && x < PICTURE.width ? knob(x % 200 ? 1 : -1) : []).map(([dx, dy]): Dot => [x + dy, (y1 + y2) / 2 + dx]),
  [x, y2],
];

/** The edge of a piece, as x, y, x, y ... in its picture. Neighbours share theirs. */
export const edgeOf = ({ x, y, width, height }: Cell) =>
  [
    ...lying(x, x + width, y),
    ...standing(x + width, y, y + height),
    ...lying(x, x + width, y + height).reverse(),
    ...standing(x, y, y + height).reverse(),
  ].flat();

export const isInPlace = (piece: Point, target: Point) =>
  Math.abs(piece.x - target.x) <= NEAR && Math.abs(piece.y - target.y) <= NEAR;
