/*
 * Measures what a frame of the lair's map costs while it is dragged. A player with a line-up opens
 * the map, a pointer pulls it in four directions, and the time of the whole tour is divided by the
 * frames it ticked.
 */
import { setLineup } from '../../../practice/fight/lineups';
import { playerOf } from '../../../practice/frame/server';
import { startGame } from '../../../test/game';
import { Combat } from '../../data/Combat';
import { stage } from '../../engine/stage';
import { DragonLairMainPanel } from './map/DragonLairMainPanel';

const FRAME = 16;
const STEPS = 40;

/** A finger pulls the map to and fro while every vein glows. */
export async function benchLair() {
  const game = await startGame({ player: { lv: 60 } });
  setLineup(playerOf('test'), Combat.DRAGON_LAIR, '1|2|3|0|0|0');
  await game.open(DragonLairMainPanel);
  await game.step(3000);
  const { pointer } = stage;
  let frames = 0;
  const pull = (byX: number, byY: number) => {
    const began = performance.now();
    pointer.press(360, 800);
    for (let i = 1; i <= STEPS; i++, frames++) {
      pointer.move(360 + byX * i, 800 + byY * i);
      stage.tick(FRAME, 0);
    }
    pointer.release(360 + byX * STEPS, 800 + byY * STEPS);
    for (let i = 0; i < STEPS; i++, frames++) stage.tick(FRAME, 0);
    return performance.now() - began;
  };
  const tour = () => [pull(-8, -12), pull(8, 6), pull(-8, 8), pull(8, -6)].reduce((sum, ms) => sum + ms, 0);
  // The first tour only warms up and its frames are thrown away. The second counts 4 pulls of 40
  // frames under the finger and 40 after the release, 320 in all.
  tour();
  frames = 0;
  const time = tour();
  return [
    {
      name: 'A frame of the dragon lair under a finger, with all veins aglow',
      value: time / frames,
      limit: 1,
      unit: 'ms',
    },
  ];
}
