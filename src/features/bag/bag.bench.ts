import { startGame } from '../../../test/game';
import { tap } from '../../../test/screen';
import { stage } from '../../engine/stage';
import { ItemBag } from '../../gamekit/bags/ItemBag';
import { ItemInfo } from '../../net/records';
import { BagPanel } from './page/BagPanel';

const ITEMS = 1000;
const OPENINGS = 100;

/** As many pieces of equipment, all under the bag's first tab. */
function fillBag() {
  const gear = ItemBag.getDatasByBagMainIndex(BagPanel.MAIN_TYPE_1);
  const items = Array.from({ length: ITEMS }, (_, i) =>
    Object.assign(new ItemInfo(), gear[i % gear.length].source, { id: 900_000 + i }),
  );
  ItemBag.GC_BAG_LIST(items, 1);
}

/** From the touch on the menu to the bag's first picture. */
export async function benchBag() {
  const game = await startGame();
  fillBag();
  await game.open(BagPanel);
  const openings: number[] = [];
  for (let i = 0; i < OPENINGS; i++) {
    await game.press('btnCity');
    await game.step(500);
    const began = performance.now();
    tap('btnBag');
    stage.tick(16, 0);
    openings.push(performance.now() - began);
    if (!BagPanel.instance.inStage()) throw new Error('The bag did not open');
    await game.step(500);
  }
  openings.sort((a, b) => a - b);
  const name = `Opening a bag of ${ITEMS} items from the menu again`;
  return [{ name, value: openings[openings.length >> 1], limit: 16, unit: 'ms' }];
}
