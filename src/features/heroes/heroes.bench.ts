import { startGame } from '../../../test/game';
import { stage } from '../../engine/stage';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { HeroBriefInfo } from '../../net/records';
import { HeroBagPanel } from './list/HeroBagPanel';

const HEROES = 600;
const TIMES = 100;
const ROW = 160;

function fillBag() {
  const known = HeroBag.getActiveHeros();
  const heroes = Array.from({ length: HEROES }, (_, i) =>
    Object.assign(new HeroBriefInfo(), known[i % known.length].source, { index: i + 1, uuid: `hero${i}` }),
  );
  HeroBag.GC_HERO_BAG_LIST(heroes, 1);
}

/** What it takes until it can be seen. */
function median(run: (i: number) => void) {
  const times = Array.from({ length: TIMES }, (_, i) => {
    const began = performance.now();
    run(i);
    stage.tick(16, 0);
    return performance.now() - began;
  });
  return times.sort((a, b) => a - b)[TIMES >> 1];
}

export async function benchHeroes() {
  const game = await startGame();
  fillBag();
  const panel = await game.open(HeroBagPanel, (one) => one.show());
  await game.step(2000);
  const { box } = panel.ui;
  return [
    { name: `Showing a bag of ${HEROES} heroes`, value: median(() => panel.refresh()), limit: 16, unit: 'ms' },
    {
      name: 'Scrolling through it, by row',
      value: median((i) => {
        box.scrollY = i * ROW;
      }),
      limit: 8,
      unit: 'ms',
    },
  ];
}
