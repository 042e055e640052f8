/*
 * Checks every puzzle of the list for overlapping pieces and for pictures that don't fit their
 * kind.
 */
import { describe, expect, test } from 'vitest';
import { HrdConfig, HrdPieceType, pieceOf } from './HrdConfig';

const { MAP_X, MAP_Y, CONFIG_LIST } = HrdConfig;

/** The cells that pieces cover, each once. */
const covered = (pieces: readonly ReturnType<typeof pieceOf>[]) =>
  new Set(
    pieces.flatMap(({ col, row, cols, rows }) =>
      Array.from({ length: cols * rows }, (_, i) => `${col + (i % cols)},${row + Math.floor(i / cols)}`),
    ),
  );

describe.each(CONFIG_LIST)('puzzle $id', ({ siteModel }) => {
  const pieces = siteModel.map(pieceOf);

  test('has its pieces side by side, each picture where it belongs', () => {
    // 4 * 5 - 2 = 18 cells, leaving two free to move in. Cells that overlap count once, so an
    // overlap would make the set too small.
    expect(covered(pieces).size).toBe(MAP_X * MAP_Y - 2);
    const { BOSS, GENERAL2, SOLDIERS } = HrdPieceType;
    const names = pieces.map(({ type, skin }) => {
      const [, picture, ending] = /(\d)(_2)?\.png$/.exec(skin)!;
      expect(!!ending).toBe(type === GENERAL2);
      expect([type === BOSS, type === SOLDIERS]).toEqual([picture === '0', picture === '6']);
      return picture;
    });
    // The boss, five different generals and four soldiers.
    expect(names.sort().join('')).toBe('0123456666');
  });
});
