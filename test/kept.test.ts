// Who looks at the same things for an hour has no more of them in memory than after a minute.
import { queryObjects } from 'node:v8';
import { expect, test } from 'vitest';
import { Node } from '../src/engine/Node';
import { PanelStack } from '../src/uikit/PanelStack';
import { startGame } from './game';
import { step } from './time';
import { lookAt, shotViews } from './views';

const seen = ['caveFoes', 'grain', 'weekly', 'weeklyRewards', 'mergePacks', 'drillGate', 'fieldFoe', 'blessingCard'];

test('what was seen is gone when it has left the stage', async () => {
  const views = (await shotViews(() => {})).filter(({ name }) => seen.includes(name));
  await startGame();
  const [...usual] = PanelStack.panels;
  async function look(times: number) {
    for (let i = 0; i < times * views.length; i++) {
      await lookAt(views[i % views.length]);
      for (const panel of [...PanelStack.panels]) if (!usual.includes(panel)) panel.close();
      await step(1500, 100);
    }
    return Number(queryObjects(Node, { format: 'count' }));
  }
  // Until then, what is drawn again and again is made.
  const before = await look(2);
  const nodes = (await look(2)) - before;
  expect(nodes).toBeLessThan(15);
});
