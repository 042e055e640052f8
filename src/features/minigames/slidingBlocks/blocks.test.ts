import { expect, test } from 'vitest';
import { drag } from '../../../../test/screen';
import { enterBy, pageSeen } from '../../../../test/smallGame';
import { until } from '../../../../test/time';
import { storage } from '../../../engine/storage';
import { steps } from './board';
import { HRDGamePanel } from './HRDGamePanel';
import { HRDLoadPanel } from './HRDLoadPanel';
import { HRDResultPanel } from './HRDResultPanel';
import { HrdConfig } from './HrdConfig';
import { solve } from './solver';

const { HERO_ITEM_WIDTH: CELL } = HrdConfig;
const board = HRDGamePanel;

async function begin(solved?: number) {
  const game = await enterBy('?smallGame=4&lang=en', () => {
    if (solved) storage.set('hrdLevel', String(solved));
  });
  await pageSeen(HRDLoadPanel.instance);
  await game.press('btnStart');
  await until('the board', () => board.instance.inStage());
  return game;
}

test('all ten boards are solved by dragging, and the next visit goes on where the last one ended', async () => {
  const game = await begin();
  expect(game.control('hand').children).toHaveLength(1);
  for (let level = 1; level <= 10; level++) {
    expect([game.text('labName'), game.faults()]).toEqual([`Stage ${level}`, []]);
    for (const { piece, way } of solve(board.instance.pieces)!) {
      const [x, y] = steps[way];
      drag(`boxContent[${piece}]`, x * CELL, y * CELL);
    }
    await until(`board ${level} to be solved`, () => HRDResultPanel.instance.inStage());
    expect(storage.get('hrdLevel')).toBe(String(level));
    if (level === 4) {
      await begin(4);
      expect(game.text('labName')).toBe('Stage 5');
    } else await game.press('btnGame');
  }
  expect(game.text('labName')).toBe('Stage 1');
  expect(game.control('hand').children).toEqual([]);
});

test('a board can be begun anew, and nothing moves while the boss goes out', async () => {
  const game = await begin(1);
  const before = JSON.stringify(board.instance.pieces);
  const [first, ...rest] = solve(board.instance.pieces)!;
  drag(`boxContent[${first.piece}]`, steps[first.way][0] * 20, steps[first.way][1] * 20);
  expect(JSON.stringify(board.instance.pieces)).not.toBe(before);
  await game.step(2000);
  expect(game.text('labCountdown')).toContain('00:00:02');
  await game.press('btnReset');
  expect([JSON.stringify(board.instance.pieces), game.text('labCountdown')]).toEqual([before, 'Time: 00:00:00']);
  for (const { piece, way } of [first, ...rest]) {
    drag(`boxContent[${piece}]`, steps[way][0] * CELL, steps[way][1] * CELL);
  }
  const solved = JSON.stringify(board.instance.pieces);
  for (const [x, y] of Object.values(steps)) drag('boxContent[0]', x * CELL, y * CELL);
  expect(JSON.stringify(board.instance.pieces)).toBe(solved);
});
