import { expect, test } from 'vitest';
import { campaign } from '../../../../practice/campaign';
import { playerOf } from '../../../../practice/frame';
import { startGame } from '../../../../test/game';
import { ZhengZhanPanel } from '../page/ZhengZhanPanel';
import { BattlePassRewardPanel } from './BattlePassRewardPanel';

test('the campaign calls to rewards as long as there are any', async () => {
  const game = await startGame();
  campaign(playerOf('test')).stage = 2;
  await game.press('btnZhengZhan');
  const { dot } = ZhengZhanPanel.instance.ui.btnReward;
  expect(dot.visible).toBe(true);
  await game.press('btnReward', 'list[0].btnGet', 'btnGuide');
  BattlePassRewardPanel.instance.close();
  ZhengZhanPanel.instance.refresh();
  expect(dot.visible).toBe(false);
});

test('stages that are cleared give their rewards once, and the next one shows the way', async () => {
  const game = await startGame({ player: { diamonds: 0 } });
  campaign(playerOf('test')).stage = 4;
  await game.open(BattlePassRewardPanel);
  expect(game.text('list[0]')).toContain('通关1关');
  await game.press('list[0].btnGet', 'btnGuide');
  await game.press('list[0].btnGet', 'btnGuide');
  expect(game.player.diamonds).toBe(21 + 23);
  // Only the first one leads there.
  expect(game.text('list[1]')).not.toContain('前往');
  for (const way of ['list[0].btnGo', 'btnClose']) {
    const panel = await game.open(BattlePassRewardPanel);
    await game.press(way);
    expect(panel.inStage()).toBe(false);
  }
});
