import { expect, test, vi } from 'vitest';
import { startGame } from '../../test/game';
import { Alert } from '../uikit/Alert';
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

test('the new build waits until the player has answered what he is asked', async () => {
  const game = await startGame();
  const answered = vi.fn();
  Alert.show('花费500元宝？', answered);
  await game.step(500);
  offerLoad(() => {}, true);
  await game.step(3000);
  await game.press('btnConfirm');
  expect(answered).toHaveBeenCalledOnce();
  await game.step(2000);
  expect(game.text()).toContain('游戏已更新');
});
