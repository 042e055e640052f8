// What the game leaves on the heap.
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { end } from '../src/engine/owner';
import { stage } from '../src/engine/stage';
import { server } from './game';

const FRAMES = 500;

setFlagsFromString('--expose-gc');
export const collect: () => void = runInNewContext('gc');

export const idle = (frames: number) => {
  for (let i = 0; i < frames; i++) stage.tick(16, 0);
};

/** Bytes on the heap after something was done, beyond those before it. */
export async function growth(run: () => unknown) {
  collect();
  const before = process.memoryUsage().heapUsed;
  await run();
  return process.memoryUsage().heapUsed - before;
}

/** Bytes that a frame leaves behind while nobody touches anything. */
export async function garbageOfFrame() {
  idle(FRAMES * 4);
  // It looks now and then whether there is news to tell, in the same memory.
  end(server);
  // Measuring leaves some as well, and so does the compiler now and then.
  let garbage = Number.POSITIVE_INFINITY;
  for (let round = 0; round < 5; round++) {
    const few = await growth(() => idle(FRAMES));
    const many = await growth(() => idle(FRAMES * 11));
    garbage = Math.min(garbage, Math.max(0, many - few) / FRAMES / 10);
  }
  return garbage;
}

/** Milliseconds that it takes. */
export function timeOfFrame() {
  idle(FRAMES * 4);
  const began = performance.now();
  idle(FRAMES * 4);
  return (performance.now() - began) / FRAMES / 4;
}

/** What a frame of a place may cost, garbage and time: `figures.push(...(await figuresOf('the whole fief')))` */
export const figuresOf = async (place: string) => [
  { name: `Garbage of a frame of ${place}`, value: await garbageOfFrame(), limit: 1024, unit: 'bytes' },
  { name: `A frame of ${place}`, value: timeOfFrame(), limit: 1, unit: 'ms' },
];
