import { expect, test } from 'vitest';
import { listSwitches, turn } from '../practice/frame/switches';
import { Global } from '../src/base/Global';
import { List } from '../src/engine/controls/List';
import type { Node } from '../src/engine/Node';
import { BattlePlayer } from '../src/features/battle/BattlePlayer';
import { BattleTop } from '../src/features/battle/BattleTop';
import { SceneSwitcher } from '../src/gamekit/fights/SceneSwitcher';
import { PanelStack } from '../src/uikit/PanelStack';
import { Panel, PanelManager } from '../src/uikit/panel';
import { startGame } from './game';
import { until } from './time';

/** For a page, what it asks the server, and all that comes in with an effect. */
const COMING = 1000;
const ANSWER = 100;
/** How pages come and go does not hang on each frame. */
const FRAME = 100;
/** Fewer pages would mean that they do not open any more. */
const MANY = 80;

/** All that is on the stage, by its names, but for notices that pass above everything. */
const seen = () =>
  [...Global.ui2panel]
    .filter(([view, panel]) => panel.inStage() && view.parent !== Global.broadcastLayer)
    .map(([, panel]) => panel.constructor.name);
const page = () => PanelStack.panels.findLast((panel) => panel.getFull() && panel.inStage());

test('whoever has paid finds the page from which he came as he left it, with its own bars', async () => {
  const game = await startGame();
  const visited = new Set<string>();
  const faults: string[] = [];
  const recharge = PanelManager.getPanel(Panel.RECHARGE);
  const elsewhere = [page(), recharge];
  for (const [name, id] of Object.entries(Panel)) {
    PanelManager.open(id);
    await game.step(COMING, FRAME);
    const below = page();
    const before = seen().sort().join();
    if (!elsewhere.includes(below) && !visited.has(before)) {
      visited.add(before);
      const known = game.faults();
      PanelManager.open(Panel.RECHARGE);
      await game.step(COMING, FRAME);
      expect(page(), name).toBe(recharge);
      recharge?.close();
      await game.step(COMING, FRAME);
      const after = seen().sort().join();
      if (after !== before) faults.push(`${name}: ${before} became ${after}`);
      faults.push(...game.faults().flatMap((fault) => (known.includes(fault) ? [] : [`${name}: ${fault}`])));
    }
    SceneSwitcher.enterCity();
    await game.step(COMING, FRAME);
  }
  expect(visited.size).toBeGreaterThan(MANY);
  expect(faults).toEqual([]);
});

const listsIn = (node: Node): List[] => [...(node instanceof List ? [node] : []), ...node.children.flatMap(listsIn)];
const FINGER = 60;

test.each(['BAG', 'HEROES', 'SILVER_DUNGEON', 'SHOP', 'EXCHANGE_SHOP', 'TASKS', 'RECHARGE_EVENTS'] as const)(
  '%s: lists are where the player has left them when he comes back from another page',
  async (name) => {
    const game = await startGame();
    PanelManager.open(Panel[name]);
    await game.step(COMING);
    const views = [...Global.ui2panel].flatMap(([view, panel]) => (panel.inStage() ? [view] : []));
    const lists = views.flatMap(listsIn).filter((list) => list.endY > FINGER);
    expect(lists).not.toEqual([]);
    for (const list of lists) list.scrollY = FINGER;
    const shop = PanelManager.getPanel(Panel.RECHARGE)!;
    await game.open({ instance: shop });
    shop.close();
    await game.step(COMING);
    expect(lists.map(({ scrollY }) => scrollY)).toEqual(lists.map(() => FINGER));
  },
);

/** They end the fight, or ask about what the player has just done. */
const meant = /^(connection|session)\.|^profile\.question$/;

test('whatever else happens, nothing opens over a fight by itself', async () => {
  const game = await startGame();
  await game.press('btnZhengZhan', 'btnFightBoss', 'LineupPanel.btnFight');
  await until('the fight', () => BattleTop.instance.inStage());
  const before = seen();
  // In an order of their own, whatever has been loaded first.
  const others = listSwitches()
    .filter((one) => !('value' in one) && !meant.test(one.name))
    .map(({ name }) => name)
    .sort();
  const faults: string[] = [];
  for (const name of others) {
    turn(name, '');
    await game.step(ANSWER);
    const more = seen().filter((panel) => !before.includes(panel));
    if (more.length) faults.push(`${name}: ${more}`);
  }
  expect([BattlePlayer.isPlaying, faults]).toEqual([true, []]);
});
