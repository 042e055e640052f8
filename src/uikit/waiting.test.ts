import { expect, test } from 'vitest';
import { playerOf } from '../../practice/frame';
import { connection } from '../../practice/frame/server';
import { startGame } from '../../test/game';
import { SampleServerDialog } from '../gallery/SampleServerDialog';
import { LoadingOverlay } from './LoadingOverlay';
import { Msg } from './panel';
import { Toast } from './Toast';
import { awaitServer, isWaiting } from './waiting';

const isLoading = () => !!LoadingOverlay.instance.parent;
const tell = (content: string) => playerOf('test').send.GC_BROADCAST({ content });

test('news let a question go on, a refusal ends it as soon as it is there', async () => {
  const game = await startGame();
  connection.late = 500;
  const dialog = SampleServerDialog.instance;
  tell('曹操攻下了洛阳');
  dialog.show(1);
  await game.step(450);
  tell('刘备攻下了成都');
  await game.step(100);
  expect([dialog.inStage(), isLoading()]).toEqual([true, false]);

  dialog.close();
  connection.refuse = '不行';
  dialog.show(2);
  await game.step(400);
  expect(isLoading()).toBe(true);
  await game.step(200);
  expect([dialog.inStage(), isLoading()]).toEqual([false, false]);
  connection.refuse = '';
  dialog.show(3);
  await game.step(600);
  expect(dialog.inStage()).toBe(true);
});

test('what the server answers with silence is given up, and only that', async () => {
  const game = await startGame();
  const [deaf, late] = [{}, {}];
  const ended: boolean[] = [];
  // Nothing is ever said to this one, though the server has heard it.
  Msg.CG_CLIENT_LOAD_ERROR('');
  awaitServer(deaf, (isAnswered) => ended.push(isAnswered));
  await game.step(5000);
  awaitServer(late, (isAnswered) => ended.push(isAnswered));
  await game.step(5000);
  expect([ended, isWaiting(late), Toast.now.length]).toEqual([[false], true, 1]);
});
