import { describe, expect, test } from 'vitest';
import { checkItemMove, Drag, lessons, type Piece } from './board';
import { HrdConfig, HrdMoveDir, pieceOf } from './HrdConfig';

const { UP, DOWN, LEFT, RIGHT } = HrdMoveDir;
const places = (pieces: readonly Piece[]) => pieces.map(({ col, row }) => `${col}${row}`).join(' ');

describe('a finger', () => {
  // A soldier in the upper left corner, and a wall that leaves one way round it.
  const board = () => ['0,0,3,6', '0,1,3,6', '1,1,3,6', '3,1,2,1'].map(pieceOf);
  test.each<[string, path: [x: number, y: number][], lands: string, shift?: [number, number]]>([
    ['that moves a little takes a piece to the next cell', [[8, 0]], '10', [8, 0]],
    ['takes it over several cells at once', [[320, 0]], '20', [20, 0]],
    [
      'leads it round a corner',
      [
        [300, 0],
        [300, 150],
        [300, 290],
      ],
      '22',
      [0, 140],
    ], // prettier-ignore
    [
      'that comes back takes it back',
      [
        [170, 0],
        [10, 0],
      ],
      '00',
      [-140, 0],
    ],
    ['takes it sideways when it goes between two ways', [[40, 40]], '10', [40, 0]],
    ['that goes where nothing is free moves nothing', [[4, 60]], '00'],
    ['that trembles moves nothing', [[2, 1]], '00'],
    ['does not get past the edge', [[-80, -90]], '00'],
  ])('%s', (_, path, lands, shift = [0, 0]) => {
    const pieces = board();
    const drag = new Drag(pieces[0], (way) => checkItemMove(pieces, pieces[0], way), 500, 500);
    for (const [x, y] of path) drag.to(500 + x, 500 + y);
    expect([drag.shift.x, drag.shift.y]).toEqual(shift);
    drag.end();
    expect(places(pieces.slice(0, 1))).toBe(lands);
    expect(drag.isMoved).toBe(lands !== '00' || path.length > 1);
  });
});

test('whoever is taught can only do what he is shown, and that solves the first board', () => {
  const pieces = HrdConfig.CONFIG_LIST[0].siteModel.map(pieceOf);
  for (const lesson of lessons) {
    const open = pieces.flatMap((piece) =>
      [UP, DOWN, LEFT, RIGHT].filter((way) => checkItemMove(pieces, piece, way, lesson)).map((way) => ({ piece, way })),
    );
    expect(open).toHaveLength(1);
    const [{ piece, way }] = open;
    const drag = new Drag(piece, (to) => checkItemMove(pieces, piece, to, lesson), 0, 0);
    drag.to(way === RIGHT ? 700 : way === LEFT ? -700 : 0, way === UP ? -700 : 0);
    drag.end();
  }
  expect(places(pieces.filter(({ type }) => type === 0))).toBe('13');
});
