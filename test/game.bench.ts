import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { stage } from '../src/engine/stage';
import { GalleryKit } from '../src/gallery/GalleryKit';
import { startGame } from './game';

const FRAMES = 500;
const OPENINGS = 200;

setFlagsFromString('--expose-gc');
const collect: () => void = runInNewContext('gc');

const idle = (frames: number) => {
  for (let i = 0; i < frames; i++) stage.tick(16, 0);
};

/** Bytes on the heap after something was done, beyond those before it. */
async function growth(run: () => unknown) {
  collect();
  const before = process.memoryUsage().heapUsed;
  await run();
  return process.memoryUsage().heapUsed - before;
}

export async function benchGame() {
  const game = await startGame();
  idle(FRAMES * 4);
  // Measuring leaves some as well, and so does the compiler now and then.
  let garbage = Number.POSITIVE_INFINITY;
  for (let round = 0; round < 5; round++) {
    const few = await growth(() => idle(FRAMES));
    const many = await growth(() => idle(FRAMES * 11));
    garbage = Math.min(garbage, Math.max(0, many - few) / FRAMES / 10);
  }

  const panel = await game.open(GalleryKit);
  const openings: number[] = [];
  const openAgain = async () => {
    for (let i = 0; i < OPENINGS; i++) {
      panel.close();
      await game.step(100);
      const began = performance.now();
      panel.open();
      idle(1);
      openings.push(performance.now() - began);
    }
    collect();
  };
  await openAgain();
  // The compiler keeps notes of whatever runs for the first thousand times.
  let kept = Number.POSITIVE_INFINITY;
  for (let round = 0; round < 10; round++) kept = Math.min(kept, await growth(openAgain));
  openings.sort((a, b) => a - b);

  return [
    { name: 'Opening a full panel again', value: openings[openings.length >> 1], limit: 16, unit: 'ms' },
    { name: 'Garbage of an idle frame', value: garbage, limit: 64, unit: 'bytes' },
    {
      name: 'Memory that an opened and closed panel keeps',
      value: Math.max(0, kept / OPENINGS),
      limit: 512,
      unit: 'bytes',
    },
  ];
}
