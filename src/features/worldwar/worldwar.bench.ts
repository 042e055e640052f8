/*
 * Measures how many milliseconds one tick of the stage takes while the land is pulled about and
 * left to glide. A first tour warms everything up, and its time is thrown away.
 */
import { startGame } from '../../../test/game';
import { stage } from '../../engine/stage';
import { WorldWarPanel } from './map/WorldWarPanel';

const FRAME = 16;
const STEPS = 24;

/** A finger pulls the land to and fro, and lets it glide. */
export async function benchWorldWar() {
  const game = await startGame({ player: { lv: 60 } });
  await game.open(WorldWarPanel);
  await game.step(3000);
  const { pointer } = stage;

  let frames = 0;
  const pull = (byX: number, byY: number) => {
    const began = performance.now();
    pointer.press(360, 640);
    for (let i = 1; i <= STEPS; i++, frames++) {
      pointer.move(360 + byX * i, 640 + byY * i);
      stage.tick(FRAME, 0);
    }
    pointer.release(360 + byX * STEPS, 640 + byY * STEPS);
    // Twice as many frames without a finger: one pull counts 72, a tour of four 288.
    for (let i = 0; i < 2 * STEPS; i++, frames++) stage.tick(FRAME, 0);
    return performance.now() - began;
  };
  const tour = () => [pull(30, 40), pull(-40, 30), pull(20, -50), pull(-10, 40)].reduce((sum, ms) => sum + ms, 0);
  tour();
  // Otherwise the frames of the warm-up would halve the result.
  frames = 0;
  const time = tour();
  return [{ name: 'A frame of the land of the great war under a finger', value: time / frames, limit: 1, unit: 'ms' }];
}
