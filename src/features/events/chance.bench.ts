/*
 * Measures the memory behind four games of chance. For each one a game is started, its panel
 * opened and given time to arrive, and the figures gathered under its name.
 */
import { startGame } from '../../../test/game';
import { figuresOf } from '../../../test/memory';
import { Panel } from '../../data/Panel';
import { PanelManager } from '../../uikit/panels/PanelManager';

/**
 * Milliseconds that pass before anything is measured.
 */
const ARRIVAL = 3000;
const games = {
  'the palace of 35 doors': Panel.EVENTS_289,
  'the old dragon': Panel.DRAGON_TREASURE,
  'the ring of the sea': Panel.DRAGON_TREASURE_307,
  'the wheel in the forge': Panel.DIVINE_CRAFT_DRAW,
};

export async function benchGamesOfChance() {
  const figures = [];
  for (const [name, panel] of Object.entries(games)) {
    const game = await startGame();
    PanelManager.open(panel);
    await game.step(ARRIVAL);
    figures.push(...(await figuresOf(name)));
  }
  return figures;
}
