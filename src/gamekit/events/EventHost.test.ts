import { expect, test } from 'vitest';
import { Panel, startGame } from '../../../test/game';
import { ActionName } from '../../data/ActionName';
import { QYLoginPanel } from '../../features/events/logins/QYLoginPanel';
import type { EventHost } from './EventHost';

test('whoever invites to an event waves when the player has taken something', async () => {
  const game = await startGame();
  const page = await game.open(QYLoginPanel, Panel.FESTIVAL);
  const host = page.ui.ground.children[0] as EventHost;
  expect([host.bodyID, host.action]).toEqual(['host/fuli/dlyl_bg', ActionName.STAND]);
  await game.press('tasks[0].claim.take', 'btnGuide');
  expect(host.action).toBe(ActionName.SUCCEED);
  await game.step(3000);
  expect(host.action).toBe(ActionName.STAND);
});
