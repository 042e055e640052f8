import { expect, test } from 'vitest';
import { startGame } from '../../../../test/game';
import { Panel } from '../../../data/Panel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { ShenGongPanel } from './ShenGongPanel';

test('the palace', async () => {
  const game = await startGame();
  await game.open(ShenGongPanel, () => PanelManager.open(Panel.EVENTS_289));
  expect(game.faults()).toEqual([]);
});
