import { expect, test } from 'vitest';
import { Global } from '../src/base/Global';
import { SceneSwitcher } from '../src/gamekit/fights/SceneSwitcher';
import { PanelStack } from '../src/uikit/PanelStack';
import { Panel, PanelManager } from '../src/uikit/panel';
import { startGame } from './game';

/** For a page, what it asks the server, and all that comes in with an effect. */
const COMING = 1000;
/** Fewer pages would mean that they do not open any more. */
const MANY = 80;

/** All that is on the stage, by its names. */
const seen = () =>
  [...Global.ui2panel.values()].filter((panel) => panel.inStage()).map(({ constructor: { name } }) => name);
const page = () => PanelStack.panels.findLast((panel) => panel.getFull() && panel.inStage());

test('whoever has paid finds the page from which he came as he left it, with its own bars', async () => {
  const game = await startGame();
  const visited = new Set<string>();
  const faults: string[] = [];
  const recharge = PanelManager.getPanel(Panel.RECHARGE);
  const elsewhere = [page(), recharge];
  for (const [name, id] of Object.entries(Panel)) {
    PanelManager.open(id);
    await game.step(COMING);
    const below = page();
    const before = seen().sort().join();
    if (!elsewhere.includes(below) && !visited.has(before)) {
      visited.add(before);
      const known = game.faults();
      PanelManager.open(Panel.RECHARGE);
      await game.step(COMING);
      expect(page(), name).toBe(recharge);
      recharge?.close();
      await game.step(COMING);
      const after = seen().sort().join();
      if (after !== before) faults.push(`${name}: ${before} became ${after}`);
      faults.push(...game.faults().flatMap((fault) => (known.includes(fault) ? [] : [`${name}: ${fault}`])));
    }
    SceneSwitcher.enterCity();
    await game.step(COMING);
  }
  expect(visited.size).toBeGreaterThan(MANY);
  expect(faults).toEqual([]);
});
