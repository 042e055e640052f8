/*
 * Plays whole games through the real page, once by finger to a win and once by tilt to a loss, and
 * checks that each can be left for a new start.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { enterBy, pageSeen } from '../../../../test/smallGame';
import { until } from '../../../../test/time';
import { clock } from '../../../engine/clock';
import { stage } from '../../../engine/stage';
import { tilt } from '../../../engine/tilt';
import { BearGameMain } from './BearGameMain';
import { aimOf } from './steerWell';

/**
 * One step at 60 frames a second, in milliseconds.
 */
const FRAME = 1000 / 60;

async function start() {
  const game = await enterBy('?smallGame=12&lang=en');
  const page = BearGameMain.instance;
  await pageSeen(page);
  expect(game.faults()).toEqual([]);
  await game.press('start_startMenu');
  await game.step(2500);
  expect(game.faults()).toEqual([]);
  // The count and the flood run before play exists, so it is waited for rather than stepped to.
  await until('the sea', () => page.play, 20_000);
  await game.step(500);
  return { game, page, play: page.play! };
}

test('with a finger beside him the bear comes home, and may begin again', async () => {
  const { game, page, play } = await start();
  stage.pointer.press(300, 900);
  while (play.climb.phase !== 'won') {
    expect(play.climb.phase).not.toBe('lost');
    // Ice that has gone by must have lost its node, and new ice must have one.
    if (play.climb.phase === 'falls') expect(game.control('floes').children).toHaveLength(play.climb.floes.length);
    // The 35 is the bear's middle; play takes it off again, so he is steered towards the aim
    // itself.
    stage.pointer.move(aimOf(play.climb) + 35, 900);
    await game.step(FRAME);
  }
  stage.pointer.release(300, 900);
  await until('the feast', () => page.ui.boxWin.visible, 10_000);
  await game.step(300);
  expect(game.faults()).toEqual([]);
  await game.press('btnBack2');
  expect([page.play, game.text('box')]).toEqual([undefined, '']);
});

test('a tilted phone leads him over the edge, and he may begin again', async () => {
  // All ice drifts on the left: some at the edge would carry him for ever.
  const chance = vi.spyOn(clock, 'random').mockReturnValue(0);
  onTestFinished(() => chance.mockRestore());
  // Begun only after chance is fixed, so the first ice is subject to it too.
  const { game, page, play } = await start();
  stage.pointer.press(300, 900);
  // The press starts the leap; once released, the tilt steers.
  stage.pointer.release(300, 900);
  // This first alpha becomes the starting one, so only the 30 counts.
  tilt.emit('turn', 0, 0, 30);
  await game.step(500);
  expect(play.climb.bear.x).toBeGreaterThan(500);
  await until('the end', () => page.ui.boxFail.visible, 60_000);
  await game.press('btnBack');
  expect(page.ui.boxFail.visible).toBe(false);
});
