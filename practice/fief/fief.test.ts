import { expect, test } from 'vitest';
import { DAY, HOUR } from '../../src/base/durations';
import { Building, Plot } from '../../src/features/fief/kinds';
import { startServer } from '../../test/server';
import { turn } from '../frame';
import { guildAt } from '../guild/guild';
import { role } from '../role';
import { ORDER } from './orders';
import { capture } from './ships';
import { estate, keyOf } from './state';

/** Orders that come in an hour to an estate with so many relay stations. */
function ordersWith(stations: number) {
  const server = startServer();
  for (let i = 1; i <= stations; i++) {
    estate(server.player).built[keyOf(Plot.GARDEN_BUILD, i)] = { kind: Building.GARDEN_VIOLET_WELL, lv: 10, since: 0 };
  }
  server.ask('CG_GARDEN_QUERY');
  role(server.player).items[ORDER] = 0;
  server.pass(3600);
  server.ask('CG_GARDEN_QUERY');
  return role(server.player).items[ORDER];
}

test('every relay station sends couriers, and each level of the office loads the ships with more', () => {
  const [none, one, two] = [0, 1, 2].map(ordersWith);
  expect([one > none, two - one]).toEqual([true, one - none]);

  const loads = [1, 15].map((lv) => {
    const server = startServer();
    estate(server.player).lv = lv;
    server.pass(DAY);
    const before = role(server.player).gold;
    server.ask('CG_GARDEN_TREASURE_GET_RESOURCE', 1, 1);
    return role(server.player).gold - before;
  });
  expect(loads[1] / loads[0]).toBeCloseTo(2.4);
});

test.each([8, 36, 90])('at level %i the sea has others to fight, under the banners of their guilds', (lv) => {
  const server = startServer();
  role(server.player).lv = lv;
  const { roles } = server.ask('CG_GARDEN_TREASURE_TARGET_QUERY').GC_GARDEN_TREASURE_TARGET_QUERY!;
  expect(new Set(roles.map(({ uuid }) => uuid)).size).toBe(5);
  for (const { uuid } of roles) {
    const ship = server.ask('CG_GARDEN_TREASURE_TARGET_COPY', uuid, 1).GC_GARDEN_TREASURE_TARGET_COPY!;
    expect(ship.ownerBannerId).toBe(guildAt(server.player, uuid)?.flag ?? -1);
  }
});

test('ships that others have captured come home with their load, and a captured one is paid for before it goes', () => {
  const { player, ask, pass, hear } = startServer();
  const ships = () => ask('CG_GARDEN_TREASURE_QUERY').GC_GARDEN_TREASURE_QUERY!;
  const [before] = ships().ownShips;
  hear(() => turn('fief.raid', ''));
  expect([before.state, ships().ownShips[0].state]).toEqual([0, 1]);
  capture(player, 1, 'crowd5', 1);
  pass(8 * HOUR);
  const { ownShips, capturedShips } = ships();
  expect([ownShips[0].state, ownShips[0].attackTime, capturedShips[0].state]).toEqual([0, 0, 0]);
  const [letter] = (player.saved.mail as { mails: { title: string }[] }).mails;
  expect(letter.title).toBe('战舫货物');
});
