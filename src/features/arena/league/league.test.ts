import { expect, test } from 'vitest';
import { startGame } from '../../../../test/game';
import { BattleBoxRewardDialog } from '../../lineup/result/BattleBoxRewardDialog';
import { QunYingJJPanel } from './QunYingJJPanel';

test('a player climbs from no rank at all to the top of the league', async () => {
  const game = await startGame();
  await game.press('house301', 'btnQy');
  expect(game.text('own')).toContain('未上榜');
  for (let fights = 0; fights < 40 && game.text('podium.first.txtName') !== 'test'; fights++) {
    await game.press('btnCombat', 'scroll[0].btnFight');
    if (!fights) await game.press('btnQuick');
    await game.press('btnFight');
    await game.step(500);
    if (BattleBoxRewardDialog.instance.inStage()) {
      await game.press('box2');
      await game.step(1000);
      BattleBoxRewardDialog.instance.close();
    }
    await game.press('btnOK');
    await game.step(300);
  }
  expect(QunYingJJPanel.instance.inStage()).toBe(true);
  expect(game.text('podium.first.txtName')).toBe('test');
  expect(game.faults()).toEqual([]);
});
