/*
 * Measures the places one after the other, each in a game of its own, and returns the figures in
 * one list.
 */
import { turn } from '../../../practice/frame/switches';
import { startGame } from '../../../test/game';
import { figuresOf } from '../../../test/memory';
import { Panel, PanelManager } from '../../uikit/panel';

const ARRIVAL = 3000;
const places = [
  ['the whole fief', Panel.FIEF],
  ['the sea with twenty boats', Panel.FIEF_EXPEDITIONS],
] as const;

/** With everything that can be there. */
export async function benchFief() {
  const figures = [];
  for (const [name, panel] of places) {
    const game = await startGame();
    // Switched before the panel opens, so that it opens on the changed fief.
    turn('fief.grow', '');
    PanelManager.open(panel);
    await game.step(ARRIVAL);
    figures.push(...(await figuresOf(name)));
  }
  return figures;
}
