/*
 * Measures what the open campaign page costs while nobody touches it: the time of a frame in
 * milliseconds and its garbage in bytes.
 */
import { startGame } from '../../../test/game';
import { garbageOfFrame } from '../../../test/memory';
import { clock } from '../../engine/clock';
import { stage } from '../../engine/stage';
import { ZhengZhanPanel } from './page/ZhengZhanPanel';

const FRAMES = 6000;

/** It runs in a corner of the eye, for minutes. */
export async function benchCampaign() {
  const game = await startGame();
  await game.open(ZhengZhanPanel);
  await game.step(20_000);
  const times: number[] = [];
  for (let i = 0; i < FRAMES; i++) {
    const began = performance.now();
    stage.tick(16, clock.now + 16);
    times.push(performance.now() - began);
    if (i % 10 === 0) await new Promise(setImmediate);
  }
  // Sorted upwards, index 5700 of 6000 is the 95th percentile, so a few slow frames above it do
  // not count.
  times.sort((a, b) => a - b);
  return [
    { name: 'A frame of the idle campaign', value: times[Math.floor(FRAMES * 0.95)], limit: 1, unit: 'ms' },
    { name: 'Garbage of a frame of it', value: await garbageOfFrame(), limit: 2048, unit: 'bytes' },
  ];
}
