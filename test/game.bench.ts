import { Global } from '../src/base/Global';
import { GalleryKit } from '../src/gallery/GalleryKit';
import { startGame } from './game';
import { collect, garbageOfFrame, growth, idle } from './memory';

const OPENINGS = 200;

export async function benchGame() {
  const game = await startGame();
  // In the city people walk about, which has a figure of its own.
  Global.mapLayer.active = false;
  const garbage = await garbageOfFrame();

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
