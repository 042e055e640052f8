import { expect, test, vi } from 'vitest';
import { startGame } from '../../../test/game';
import { SessionHandler } from '../../boot/SessionHandler';
import { ManhuaPanel } from './ManhuaPanel';

test.each([
  [true, 'at once when it is skipped'],
  [false, 'when it has been read'],
])('the city and the guide go on once (skipped: %s): %s', async (isSkipped) => {
  const game = await startGame();
  const showMain = vi.spyOn(SessionHandler, 'showMain').mockImplementation(() => {});
  const next = vi.fn();
  await game.open(ManhuaPanel, (panel) => {
    panel.next = next;
    panel.open();
  });
  if (isSkipped) await game.press('btn');
  expect(next).toHaveBeenCalledTimes(isSkipped ? 1 : 0);
  await game.step(9000);
  expect([next.mock.calls.length, showMain.mock.calls.length]).toEqual([1, 1]);
  expect(ManhuaPanel.instance.inStage()).toBe(false);
  showMain.mockRestore();
});
