import { expect, test } from 'vitest';
import { startGame } from '../../../test/game';
import { aimAt } from '../../engine/Pointer';
import { stage } from '../../engine/stage';
import { GuideManager } from './GuideManager';
import { GuideOverlay } from './GuideOverlay';

type Game = Awaited<ReturnType<typeof startGame>>;

/** Until the end of a fight. */
const LONGEST = 120_000;
/** Far more steps than there are. */
const MANY = 60;

/** Waits until the guide shows something. False when it is over. */
async function isLed(game: Game) {
  for (let waited = 0; waited < LONGEST; waited += 100) {
    if (!GuideManager.isRunning || GuideOverlay.instance.teaches) return GuideManager.isRunning;
    await game.step(100);
  }
  throw new Error(`Nothing is shown in step ${GuideManager.data?.id}: ${GuideManager.data?.behavior}`);
}

/** Presses what the hand points at, or anywhere while there are only words. */
async function follow(game: Game) {
  const { target, ui } = GuideOverlay.instance;
  const { x, y } = aimAt(target ?? ui.boxContent);
  stage.pointer.press(x, y);
  stage.pointer.release(x, y);
  await game.step(100);
}

test.each(['cn', 'en'])('whoever touches only what the hand points at comes to the end (%s)', async (lang) => {
  const game = await startGame({ isNewcomer: true, url: `?lang=${lang}` });
  let steps = 0;
  for (; (await isLed(game)) && steps < MANY; steps++) {
    await game.step(400);
    expect(game.faults(), `Step ${GuideManager.data?.id}`).toEqual([]);
    await follow(game);
  }
  expect(steps).toBeGreaterThan(15);
  expect(steps).toBeLessThan(MANY);
  expect(game.player.lv).toBeGreaterThan(1);
});
