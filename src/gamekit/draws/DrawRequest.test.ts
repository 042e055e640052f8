import { expect, test } from 'vitest';
import { connection } from '../../../practice/frame/server';
import { startGame } from '../../../test/game';
import { Msg } from '../../uikit/panel';
import { DrawRequest } from './DrawRequest';

test('news of an earlier draw let nobody pay for another one before the server has dealt with this one', async () => {
  const game = await startGame();
  const request = new DrawRequest();
  const draw = () => request.send(() => Msg.CG_CLIENT_LOAD_ERROR(''));
  connection.late = 3000;
  expect(draw()).toBe(true);
  await game.step(2000);
  request.answered();
  expect([request.isOpen, draw()]).toEqual([false, false]);
  await game.step(1500);
  expect(draw()).toBe(true);
});
