import { startGame } from '../../../test/game';
import { listFigures } from '../../../test/listFigures';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { HeroBriefInfo } from '../../net/records';
import { HeroBagPanel } from './list/HeroBagPanel';

const HEROES = 600;
const ROW = 160;

function fillBag() {
  const known = HeroBag.getActiveHeros();
  const heroes = Array.from({ length: HEROES }, (_, i) =>
    Object.assign(new HeroBriefInfo(), known[i % known.length].source, { index: i + 1, uuid: `hero${i}` }),
  );
  HeroBag.GC_HERO_BAG_LIST(heroes, 1);
}

export async function benchHeroes() {
  const game = await startGame();
  fillBag();
  const panel = await game.open(HeroBagPanel, (one) => one.show());
  await game.step(2000);
  return listFigures(`a bag of ${HEROES} heroes`, panel.ui.box, ROW, () => panel.refresh());
}
