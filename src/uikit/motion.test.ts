import { expect, test } from 'vitest';
import { step } from '../../test/time';
import { Global } from '../base/Global';
import { Node } from '../engine/Node';
import { pageSource } from '../engine/page/source';
import { set } from '../engine/set';
import { setSource } from '../engine/source';
import { stage } from '../engine/stage';
import { nextDue } from '../engine/timers';
import { isMoving } from '../engine/tweens';
import { effectList, playFlyAnim, setShake } from './motion';

test('a control shakes, rests and shakes again, until it is told to stop or leaves the stage', async () => {
  const node = stage.add(new Node());
  setShake(node, true);
  const moves: boolean[] = [];
  for (const ms of [500, 600, 1100]) {
    await step(ms);
    moves.push(isMoving(node));
  }
  expect(moves).toEqual([true, false, true]);
  node.remove();
  expect([isMoving(node), nextDue()]).toEqual([false, Number.POSITIVE_INFINITY]);
  stage.add(node);
  expect(isMoving(node)).toBe(true);
  setShake(node, false);
  await step(3000);
  expect([isMoving(node), node.rotation]).toEqual([false, 0]);
});

test('what comes in twice still ends in its place', async () => {
  const node = set(new Node(), { y: 100, height: 80 });
  effectList(node);
  await step(50);
  effectList(node);
  await step(300);
  expect([node.y, node.alpha]).toEqual([100, 1]);
});

test('a flying picture arrives and is gone', async () => {
  setSource({ ...pageSource, sizeOf: () => ({ width: 36, height: 36 }) });
  const places = [0, 300].map((x) => Global.broadcastLayer.add(set(new Node(), { x, width: 40, height: 40 })));
  let arrived = false;
  playFlyAnim('common/star.png', places[0], places[1], () => {
    arrived = true;
  });
  const picture = Global.broadcastLayer.children[2];
  expect([picture.x, picture.y]).toEqual([20, 20]);
  await step(790);
  expect(picture.x).toBeGreaterThan(290);
  await step(50);
  expect([arrived, picture.isDestroyed]).toEqual([true, true]);
});
