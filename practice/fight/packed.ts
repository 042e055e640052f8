// Fights are kept for long, and there are many: of those who fought there is only left what does not follow from the rest.

import type { AttrInfo } from '../../src/net/records';
import { roleAt } from '../arena/people';
import { briefOf, effectsOf, grownAs } from '../heroes/heroes';
import type { Given, Player } from '../kit';
import { teamsFor } from '../people/teams';
import type { Member, Order, Team } from '.';
import type { Effects } from './effects';

type Packed<T> = Partial<Record<keyof T, unknown>>;
export interface PackedTeam extends Omit<Team, 'heros' | 'role'> {
  /** Others send the same ones again, as long as they are as strong: then this says which of their teams it was. */
  heros: readonly Packed<Member>[] | number;
  role?: Packed<NonNullable<Team['role']>>;
}
export interface PackedOrder extends Omit<Order, 'attackers' | 'defenders'> {
  attackers: PackedTeam;
  defenders: PackedTeam;
}

/** Contests want no more of anybody. */
const TEAMS = 3;

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);
/** What differs from the usual, and what may be another in the end. */
const without = <T extends object>(one: T, usual: Partial<T>, ...changing: (keyof T)[]): Packed<T> =>
  Object.fromEntries(
    Object.entries(one).filter(
      ([key, value]) => changing.includes(key as keyof T) || !isSame(value, usual[key as keyof T]),
    ),
  ) as Packed<T>;

/** A hero whom nobody has dressed. */
function plain(player: Player, { id, index = 0, lv, star, quality }: Member): Member {
  const hero = { ...grownAs({ id, lv, star, quality }), index };
  return { ...briefOf(player, hero), effects: effectsOf(hero) };
}

const attributesIn = (attrs: readonly Given<AttrInfo>[] = []) =>
  Object.fromEntries(attrs.map(({ key = 0, value = 0 }) => [key, value]));

function packHero(player: Player, { attrs, effects, ...hero }: Member): Packed<Member> {
  const usual = plain(player, hero);
  return {
    ...without(hero, usual, 'id', 'index', 'lv', 'star', 'quality'),
    ...(attrs && { attrs: attributesIn(attrs) }),
    // Nobody forgets what comes with his stars and grades.
    ...(effects && { effects: without(effects, usual.effects ?? {}) }),
  };
}
function unpackHero(player: Player, { attrs, effects, ...hero }: Packed<Member>): Member {
  const usual = plain(player, hero as Member);
  const whole = { ...usual, ...(hero as Member), effects: { ...usual.effects, ...(effects as Effects) } };
  if (!attrs) return whole;
  // Older files have them as they are.
  const all = Array.isArray(attrs) ? attrs : Object.entries(attrs).map(([key, value]) => ({ key: Number(key), value }));
  return { ...whole, attrs: all };
}

export function packTeam(player: Player, { heros, role, ...team }: Team): PackedTeam {
  const { uuid = '', lv = 1 } = role ?? {};
  const known = uuid && uuid !== player.account ? teamsFor(player, uuid, lv, TEAMS) : [];
  const place = known.findIndex((one) => isSame(one, heros));
  return {
    ...team,
    heros: place < 0 ? heros.map((hero) => packHero(player, hero)) : place,
    role: role && without(role, roleAt(player, uuid), 'uuid', 'lv', 'maxLv', 'zhandouli'),
  };
}
export function unpackTeam(player: Player, { heros, role, ...team }: PackedTeam): Team {
  const { uuid = '', lv = 1 } = (role ?? {}) as NonNullable<Team['role']>;
  return {
    ...team,
    heros:
      typeof heros === 'number'
        ? teamsFor(player, uuid, lv, TEAMS)[heros]
        : heros.map((hero) => unpackHero(player, hero)),
    role: role && { ...roleAt(player, uuid), ...(role as Team['role']) },
  };
}

export const packed = (player: Player, { attackers, defenders, ...order }: Order): PackedOrder => ({
  ...order,
  attackers: packTeam(player, attackers),
  defenders: packTeam(player, defenders),
});
export const unpacked = (player: Player, { attackers, defenders, ...order }: PackedOrder): Order => ({
  ...order,
  attackers: unpackTeam(player, attackers),
  defenders: unpackTeam(player, defenders),
});
