import { beforeEach, expect, test } from 'vitest';
import { Combat } from '../../src/data/Combat';
import { fight } from '../fight';
import { playerOf, start } from '../frame';
import { guildOf, guildsAtWar } from '../guild/guild';
import { found, join } from '../guild/membership';
import { armiesAt } from './armies';
import { crowdOf, serverOf } from './crowd';
import { personAt } from './neighbours';
import { peopleHere } from './players';

beforeEach(() =>
  start({
    address: 'ws://here/',
    saved: new Map(),
    now: () => 1e12,
    after: () => {},
    failed(error) {
      throw error;
    },
  }),
);
const me = () => playerOf('me');

test('sixteen guilds of several servers have twenty members each, and everybody is in one only', () => {
  const guilds = guildsAtWar(me());
  expect(guilds.map(({ members }) => members.length)).toEqual(Array(16).fill(20));
  expect(new Set(guilds.map(({ server }) => server)).size).toBe(6);
  const known = guilds.flatMap(({ uuid, server, members }) =>
    members.map((member) => {
      const { role } = personAt(me(), member.uuid)!;
      expect([role.unionUuid, serverOf(member.uuid)]).toEqual([uuid, server]);
      return role.name;
    }),
  );
  expect(new Set(known).size).toBe(16 * 20);
  const names = peopleHere(me()).map(({ role }) => role.name);
  expect(new Set(names).size).toBe(names.length);
});

test('the player’s guild goes to war with those who are in it now', () => {
  join(me(), 'guild2');
  expect(guildsAtWar(me())[0]).toMatchObject({ uuid: 'guild2', members: { length: 21 } });
  expect(guildsAtWar(me())).toHaveLength(16);
  found(me(), '龙吟阁', 1, '');
  const friend = 'neighbour3';
  guildOf(me()).members.push({ uuid: friend, post: 3, left: 0 });
  const guilds = guildsAtWar(me());
  expect(guilds.filter(({ members }) => members.some(({ uuid }) => uuid === friend))).toEqual([guilds[0]]);
  expect([guilds[0].name, guilds[0].members.length, guilds.length]).toEqual(['龙吟阁', 21, 16]);
});

test('anybody has as many teams as a contest wants, and the stronger ones win', () => {
  const { members } = guildsAtWar(me())[0];
  const [[first], weak] = [members[0].uuid, crowdOf(1).at(-1)!].map((uuid) => armiesAt(me(), uuid, Combat.LADDER, 3));
  expect(weak.map(({ heros }) => heros.length)).toEqual([6, 6, 6]);
  expect(new Set(weak.flatMap(({ heros }) => heros.map(({ id }) => id))).size).toBe(18);
  expect(fight({ attackers: first, defenders: weak[0], seed: 1, type: Combat.LADDER }).isWon).toBe(true);
});

test('in contests across servers there are some from the player’s own', () => {
  const own = crowdOf(1).filter((uuid) => serverOf(uuid) === 'S1');
  expect(own.length).toBeGreaterThan(20);
  expect(own.length).toBeLessThan(crowdOf(1).length / 2);
});
