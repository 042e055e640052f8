// Leads through what stands behind the panels' numbers, each view once: those where most can be chosen, or all of them with
// `VIEWS=all npm test -- left taps`.
import { expect } from 'vitest';
import { Global } from '../src/base/Global';
import type { Node } from '../src/engine/Node';
import type { BasePanel } from '../src/uikit/BasePanel';
import { PanelStack } from '../src/uikit/PanelStack';
import { Panel, PanelManager } from '../src/uikit/panel';
import { step } from './time';

const usual: readonly (keyof typeof Panel)[] = [
  'BAG',
  'HEROES',
  'HERO_TRAINING',
  'SMITHY',
  'RUNE_SYNTHESIS',
  'STRENGTHENING',
  'PENDANTS',
  'GEMS',
  'RUNE_REFINING',
  'DIVINE_WEAPONS',
  'PETS',
  'SILVER_DUNGEON',
  'ORIGIN_SUMMONS',
  'CHAT',
  'FRIENDS',
  'TASKS',
  'TACTICS_SHOP',
  'EXCHANGE_SHOP',
  'RECRUITING',
  'VIP',
  'LEVEL_GIFTS',
  'SEVEN_DAY_TARGETS',
];
const names = process.env.VIEWS === 'all' ? (Object.keys(Panel) as typeof usual) : usual;

/** For a view, what it asks the server, and all that comes in with an effect. */
const COMING = 700;
const LEAVING = 100;
/** Nobody looks at how things come: a frame is longer than on a screen. */
const FRAME = 50;

export const onStage = (): BasePanel[] =>
  [...Global.ui2panel.values()].filter((panel) => panel.inStage()) as BasePanel[];
export const nameOf = (node: Node) => node.name || node.constructor.name;

/** Everything is closed, and the player stands in the city. */
export async function goHome() {
  PanelStack.clear();
  PanelManager.getPanel(Panel.MAIN_SCREEN)?.open();
  await step(LEAVING, FRAME);
}

/** Tells `visit` what is there; `open` goes there once more. */
export async function tour(visit: (panels: readonly BasePanel[], open: () => Promise<unknown>) => Promise<void>) {
  const always = new Set(onStage());
  const seen = new Set<string>();
  for (const name of names) {
    const open = async () => {
      await goHome();
      PanelManager.open(Panel[name]);
      await step(COMING, FRAME);
      return onStage().filter((panel) => !always.has(panel));
    };
    const panels = await open();
    const key = panels.map((panel) => panel.constructor.name).join();
    if (!key || seen.has(key)) continue;
    seen.add(key);
    await visit(panels, open);
  }
  // Fewer would mean that they do not open any more.
  expect(seen.size).toBeGreaterThan(names.length / 3);
}
