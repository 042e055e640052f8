/*
 * Measures the figures of the ladder in a started game, then those behind the tab item1. Each time
 * it first lets 3000 pass, so that whatever moves only on arrival has time to finish.
 */
import { startGame } from '../../../test/game';
import { figuresOf } from '../../../test/memory';
import { KingWarMainPanel } from './main/KingWarMainPanel';

const ARRIVAL = 3000;

/** Wind, light and wings never rest there. */
export async function benchKingWar() {
  const game = await startGame();
  await game.open(KingWarMainPanel);
  await game.step(ARRIVAL);
  const ladder = await figuresOf('the ladder');
  await game.press('tabs.item1');
  await game.step(ARRIVAL);
  return [...ladder, ...(await figuresOf('the tournament’s door'))];
}
