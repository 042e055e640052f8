import { expect, test } from 'vitest';
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { startServer } from '../../test/server';
import { playerOf, start } from '../frame';
import { heroBag } from '../heroes';
import { armiesAt } from '../people/armies';
import { crowdOf } from '../people/crowd';
import { armyAt, neighbours } from '../people/neighbours';
import { fight, type Order } from '.';
import { keepFights, keptFights } from './archive';
import { teamOf } from './lineups';
import { rivals } from './rivals';

/** The player's file is read again. */
function returnWith(saved: object) {
  start({
    address: '',
    saved: new Map([['me', JSON.parse(JSON.stringify(saved))]]),
    now: () => 1e12,
    after() {},
    failed(error) {
      throw error;
    },
  });
  return playerOf('me');
}

test('old fights are the same whenever they are seen, however far the player has come, and take little room', () => {
  const { player } = startServer();
  const others = [
    armiesAt(player, crowdOf(1)[40], Combat.LADDER, 3)[2],
    armyAt(player, neighbours[7].role.uuid)!,
    rivals('山贼', 3, { lv: 40, boss: 3 }),
  ];
  const orders = others.map((defenders, seed): Order => {
    const attackers = { ...teamOf(player, Combat.LEAGUE), bonus: [{ key: 201, value: 3000 }], beast: 90_001 };
    return { attackers, defenders, seed, type: Combat.LEAGUE, mapId: 3 };
  });
  const shown = (all: readonly Order[]) =>
    all.map((order) => {
      const { begin, frames, isWon } = fight(order);
      const nameOf = ({ role }: Order['attackers']) => [role?.name, role?.lv, role?.zhandouli];
      return { begin, frames, isWon, names: [order.attackers, order.defenders].map(nameOf) };
    });
  const first = shown(orders);
  const id = keepFights(player, 'league', orders, Panel.LEAGUE);
  expect(JSON.stringify(player.saved.keptFights).length).toBeLessThan(7000);

  for (const hero of heroBag(player).owned) Object.assign(hero, { lv: hero.lv + 20, star: 10 });
  expect(shown(keptFights(returnWith(player.saved), id))).toEqual(first);
  // Files once had them with all that can be told of everybody.
  const older = {
    ...player.saved,
    keptFights: undefined,
    archive: { next: 8, kept: [{ id: 7, orders, panelIDs: [] }] },
  };
  const me = returnWith(older);
  expect(shown(keptFights(me, 7))).toEqual(first);
  expect([keepFights(me, 'league', orders), me.saved.archive]).toEqual([8, undefined]);
});
