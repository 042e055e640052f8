import { startGame } from '../../../test/game';
import { garbageOfFrame } from '../../../test/memory';
import { stage } from '../../engine/stage';
import { CityScene } from './CityScene';

const FRAMES = 3000;
/** Until everybody has come out of their houses. */
const ARRIVAL = 2000;

/** The city with all of its life, at rest and dragged to and fro. */
export async function benchCity() {
  const game = await startGame();
  await game.step(ARRIVAL);
  const city = CityScene.cityLayer!;
  const measure = (before = (_frame: number) => {}) => {
    const run = () => {
      const began = performance.now();
      for (let i = 0; i < FRAMES; i++) {
        before(i);
        stage.tick(16, 0);
      }
      return (performance.now() - began) / FRAMES;
    };
    run();
    return run();
  };
  return [
    // A number for each place that somebody walks to.
    { name: 'Garbage of a frame of the city', value: await garbageOfFrame(), limit: 1024, unit: 'bytes' },
    { name: 'A frame of the city', value: measure(), limit: 1.5, unit: 'ms' },
    {
      name: 'A frame of the city while it is dragged',
      value: measure((frame) => {
        city.scrollX = (frame * 9) % city.endX;
      }),
      limit: 1.5,
      unit: 'ms',
    },
  ];
}
