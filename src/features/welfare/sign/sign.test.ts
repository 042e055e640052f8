/*
 * Tests signing in within a started game, and on its own the choice of the day to claim again. The
 * steps of the first test build on each other: the offer to recharge appears only after the day's
 * reward was claimed.
 */
import { expect, test } from 'vitest';
import { day } from '../../../../practice/kit';
import { startGame } from '../../../../test/game';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { VipPanel } from '../../recharge/vip/VipPanel';
import { DailySignPanel } from './DailySignPanel';
import { dayToClaimAgain } from './signDays';

test('the player signs in once a day, and may pay for another reward', async () => {
  const game = await startGame();
  await game.open(DailySignPanel, () => PanelManager.open(36));
  // Two presses in one go must still send a single claim.
  await game.pressAtOnce('btnSign', 'btnSign');
  expect(game.sent.filter(([name]) => name === 'CG_ABS_ACT_GET')).toHaveLength(1);
  await game.step(500);
  RewardCommonPanel.instance.close();
  expect(game.text('btnSign')).toBe('再领一次');
  await game.press('btnSign');
  expect(game.text()).toMatch(/充值任意金额.*额外领取.*是否前往充值/);
  await game.press('btnConfirm');
  await game.step(500);
  expect(VipPanel.instance.inStage()).toBe(true);

  day.next();
  await game.open(DailySignPanel, () => PanelManager.open(36));
  expect(game.text('btnSign')).toBe('签到');
});

// In the second case the search passes over day 0 and stops at day 1, which gives 0. In the third
// no day is to come, so the last one, 2, is taken.
test.each([
  [[2, 2, 0, 0], 1],
  [[0, 0, 0], 0],
  [[2, 2, 2], 2],
])('of the days %j, number %i can be claimed again', (states, day) => {
  expect(dayToClaimAgain(states.map((state) => ({ state })))).toBe(day);
});
