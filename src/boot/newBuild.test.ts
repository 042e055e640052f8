import { expect, test, vi } from 'vitest';
import { startGame } from '../../test/game';
import { offerLoad } from './newBuild';

test('whoever plays loads a new build when he likes, and is not asked again for each file that is missing', async () => {
  const load = vi.fn();
  const game = await startGame();
  const isAsked = async () => {
    offerLoad(load, true);
    await game.step(2000);
    return game.text().includes('游戏已更新');
  };
  expect(await isAsked()).toBe(true);
  expect(await isAsked()).toBe(true);
  await game.press('btnCancel');
  expect(await isAsked()).toBe(false);
  await game.step(5 * 60_000);
  expect(await isAsked()).toBe(true);
  expect(load).not.toHaveBeenCalled();
  await game.press('btnConfirm');
  expect(load).toHaveBeenCalledOnce();
});
