/*
 * Measures what a frame costs with 64 playing figures on the stage: each frame ticks the stage by
 * 16 ms and then poses the figures, and the average over 1000 frames is returned in milliseconds
 * with its limit.
 */
import { skeletonResource } from '../../art/skeletons';
import { pictureAt } from './pictures';
import { poseFigures, Skeleton, SkeletonTemplate } from './Skeleton';
import { stage } from './stage';

const FIGURES = 64;
const FRAMES = 1000;

/** A crowd of generals, each in the middle of something. */
export async function benchSkeletons() {
  const sheet = pictureAt('res/spine/hero/201001.png');
  sheet.fill({ width: 512, height: 512 });
  const template = SkeletonTemplate.read(await skeletonResource('res/spine/hero/201001.sk')!.bytes(), sheet)!;
  const figures = Array.from({ length: FIGURES }, (_, i) => {
    const figure = stage.add(new Skeleton(template));
    figure.play(['idle', 'run', 'attack1', 'skill1'][i % 4]);
    return figure;
  });
  const frames = () => {
    for (let i = 0; i < FRAMES; i++) {
      stage.tick(16, 0);
      poseFigures();
    }
  };
  // This round is not measured, so that work done only the first time stays out of the average.
  frames();
  const began = performance.now();
  frames();
  const value = (performance.now() - began) / FRAMES;
  for (const figure of figures) figure.destroy();
  return [{ name: `Moving ${FIGURES} figures, a frame`, value, limit: 1.5, unit: 'ms' }];
}
