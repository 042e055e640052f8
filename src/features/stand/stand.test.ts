import { expect, test } from 'vitest';
import { startGame } from '../../../test/game';
import { Panel, PanelManager } from '../../uikit/panel';
import { LineupPanel } from '../lineup/LineupPanel';
import { DianJiangTaiPanel } from './DianJiangTaiPanel';
import { Fighters } from './fighters';

test('who fights somewhere is known as soon as the stand opens, and no line-up opens for that', async () => {
  const game = await startGame();
  // The line-up panel has shown the same one before.
  await game.open(LineupPanel, (panel) => panel.show(1));
  LineupPanel.instance.close();
  await game.open(DianJiangTaiPanel, () => PanelManager.open(Panel.HERO_PROMOTION));
  await game.step(1000);
  expect([Fighters.teamList.length, Fighters.teamList1.length]).toEqual([6, 6]);
  expect(LineupPanel.instance.inStage()).toBe(false);
  expect(game.faults()).toEqual([]);
  // Later ones open as ever.
  DianJiangTaiPanel.instance.close();
  await game.open(LineupPanel, (panel) => panel.show(1));
});
