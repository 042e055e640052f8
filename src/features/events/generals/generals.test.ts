/*
 * Checks how the next stage is chosen, then plays a victory and a defeat through the page. The
 * defeat is handed to the panel directly, and the clock is moved by steps to see the rest run out.
 */
import { expect, test } from 'vitest';
import { Panel, startGame } from '../../../../test/game';
import { LineupPanel } from '../../lineup/LineupPanel';
import { MJFightPanel } from './MJFightPanel';
import { nextStage } from './stages';

// With 2, 2, 1, 0 the first open one is third. With 2, 0, 0, 0 none is open, so the search gives
// -1 and the last, number 4, is taken.
test.each([
  ['the open one', [2, 2, 1, 0], 3],
  ['the last when all are cleared', [2, 2, 2, 2], 4],
  ['the last when none is open', [2, 0, 0, 0], 4],
])('the next stage is %s', (_, states, number) => {
  // Servers may tell them in any order.
  const stages = states.map((state, i) => ({ id: i + 1, state })).reverse();
  expect(nextStage(stages)).toEqual({ stage: { id: number, state: states[number - 1] }, number, of: 4 });
});

test('a victory leads to the next general, and a defeat costs ten seconds by the clock', async () => {
  const game = await startGame();
  await game.open(MJFightPanel, Panel.FAMOUS_GENERALS);
  expect([game.text('txtStage'), ...game.faults()]).toEqual(['第 1/12 关']);
  await game.press('btnFight');
  expect(await game.fight('btnFight')).toContain('获得奖励');
  expect(game.text('txtStage')).toBe('第 2/12 关');

  MJFightPanel.instance.getFightResult(false);
  await game.step(3000);
  // Whatever the server tells in between.
  MJFightPanel.instance.present();
  MJFightPanel.instance.present();
  await game.step(300);
  // After 3.3 of 10 seconds 6.7 are left, shown as 7. Presenting the page twice must not restart
  // the rest.
  expect(game.text('btnFight')).toBe('7s');
  await game.press('btnFight');
  expect([LineupPanel.instance.inStage(), game.text()]).toEqual([false, expect.stringContaining('7s后可挑战')]);
  await game.step(7000);
  await game.press('btnFight');
  expect(LineupPanel.instance.inStage()).toBe(true);
});
