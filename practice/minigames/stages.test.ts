import { expect, test } from 'vitest';
import { grown } from '../../src/features/minigames/stages/strength';
import { boardOf, FIRST_HARD, isLost, MAPS, Side, STAGES, wayThrough } from './stages';

const all = Array.from({ length: MAPS * STAGES }, (_, i) => [Math.floor(i / STAGES), (i % STAGES) + 1] as const);

test.each(all)('map %d, stage %d can be won, and from the fourth on not by taking whoever is nearest', (map, stage) => {
  const board = boardOf(map, stage);
  expect(wayThrough(board)).toBeDefined();
  let { strength } = board;
  const isBeaten = board[Side.ENEMY].some((enemy) => {
    if (isLost(strength, Side.ENEMY, enemy)) return true;
    strength = grown(strength, enemy);
    return false;
  });
  expect(isBeaten).toBe(stage >= FIRST_HARD);
});

test('an item that doubles is worth most when it is taken late', () => {
  const board = boardOf(0, 6);
  const [item] = board[Side.PLAYER];
  const strongest = board[Side.ENEMY].toSorted((a, b) => b.zhandouli - a.zhandouli)[0];
  const others = board[Side.ENEMY].filter((one) => one !== strongest);
  const early = [item, ...others].reduce(grown, board.strength);
  const late = [...others, item].reduce(grown, board.strength);
  expect([isLost(early, Side.ENEMY, strongest), isLost(late, Side.ENEMY, strongest)]).toEqual([true, false]);
});
