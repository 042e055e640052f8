/*
 * Checks that the goals page accepts an answer naming another panel id.
 */
import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame';
import { Panel, startGame } from '../../../../test/game';
import { FestivalDabiaoPanel } from './FestivalDabiaoPanel';

test('goals are those that were asked for, whichever panel they name', async () => {
  const game = await startGame();
  await game.open(FestivalDabiaoPanel, Panel.FESTIVAL_GOALS);
  const tasks = [{ id: 1, desc: '登录' }];
  // The page was opened as FESTIVAL_GOALS, yet the answer names FESTIVAL_GOALS_3772. Its task must
  // still appear.
  playerOf('test').send.GC_ABS_DABIAO_QUERY({ panelId: Panel.FESTIVAL_GOALS_3772, tasks, leftTime: 9 });
  await game.step(100);
  expect(game.text('tasks')).toMatch(/^登录/);
});
