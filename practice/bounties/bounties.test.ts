import { expect, test } from 'vitest';
import { Panel } from '../../src/data/Panel';
import { startServer } from '../../test/server';
import { privileges } from '../privileges/held';
import { role } from '../role';

/** How often the board changes for nothing, and how many good tasks come in many changes. */
function luckWith(bought: Panel[]) {
  const { ask, player } = startServer();
  Object.assign(privileges(player), { bought });
  const { powers } = ask('CG_BARTASK_POWER_QUERY').GC_BARTASK_POWER_QUERY!;
  const { freeCnt, hasRefreshPower } = ask('CG_BARTASK_QUERY').GC_BARTASK_QUERY_BASE!;
  let free = 0;
  let good = 0;
  for (let times = 0; times < 200; times++) {
    Object.assign(role(player), { diamonds: 1000, items: {} });
    const { GC_BARTASK_QUERY_LIST } = ask('CG_BARTASK_REFRESH');
    if (role(player).diamonds === 1000) free++;
    good += GC_BARTASK_QUERY_LIST!.tasks.filter(({ star }) => star > 4).length;
  }
  expect(free).toBe(freeCnt);
  expect(hasRefreshPower).toBe(powers[0].isActive);
  return { free, good, active: powers.map(({ isActive }) => isActive), texts: powers.map(({ desc }) => desc) };
}

test('the privileges of the wall of bounties bring what they promise', () => {
  const without = luckWith([]);
  const held = luckWith([Panel.SUPREME_CARD, Panel.HONOUR_CARD]);
  expect([without.active, held.active]).toEqual([
    [0, 0],
    [1, 1],
  ]);
  expect(held.texts[0]).toContain(String(held.free - without.free));
  expect(held.good).toBeGreaterThan(1.2 * without.good);
});
