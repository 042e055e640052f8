import { expect, test } from 'vitest';
import { startGame } from '../../../test/game';
import { BattleEndPanel } from '../lineup/result/BattleEndPanel';

test('a stage is won from the city, brings its rewards, and leads on to the next one or home', async () => {
  const game = await startGame({ player: { gold: 0 } });
  await game.press('btnZhengZhan', 'btnQuick', 'btnFight');
  expect(game.player.gold).toBe(2000);
  await game.press('btnNext', 'btnBack');
  expect(BattleEndPanel.instance.inStage()).toBe(false);
  expect(game.player.gold).toBe(4000);
  await game.press('btnZhengZhan');
  expect(game.text('txtName')).toBe('第3关');
});
