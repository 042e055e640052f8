// The three roads to the treasure, and the members of the player's guild who stand on them.
import { decided } from '../guild/decided';
import { guildOf, madeUpMates } from '../guild/guild';
import type { Player } from '../kit';
import { relic } from '../relic/run';

export const WAYS = [1, 2, 3] as const;
/** On each road. */
export const MOST = 6;
/** Others have chosen theirs before the player does. */
const OTHERS = 5;

/** As many of them as want to, one after another on the next road. */
export const spreadOut = (uuids: readonly string[], most: number) =>
  WAYS.map((_, road) => uuids.filter((_, i) => i % WAYS.length === road).slice(0, most));

/** Until the next exploration, by uuids in the order in which they fight. */
const roads = decided('territoryRoads', relic, (player) =>
  spreadOut(
    madeUpMates(player).map(({ uuid }) => uuid),
    OTHERS,
  ),
);

/** Whoever has left the guild stands there no more. */
export function roadsOf(player: Player): string[][] {
  const { members } = guildOf(player);
  const isHere = (one: string) => members.some((member) => member.uuid === one);
  return roads(player).map((road) => road.filter(isHere));
}

/** Where the player's own team stands; 0 is nowhere. */
export const ownWay = (player: Player) => 1 + roadsOf(player).findIndex((road) => road.includes(player.account));

/** The player's team goes to the end of a road. False when there is no room for it. */
export function takeWay(player: Player, way: number) {
  const all = roadsOf(player);
  const road = all[way - 1];
  if (road.includes(player.account)) return true;
  if (road.length >= MOST) return false;
  const left = all.map((one) => one.filter((uuid) => uuid !== player.account));
  roads.decide(
    player,
    left.map((one, i) => (i === way - 1 ? [...one, player.account] : one)),
  );
  return true;
}

/** `order` names all teams of the road by their places before, from 1 on. False when it does not. */
export function orderWay(player: Player, way: number, order: readonly number[]) {
  const all = roadsOf(player);
  const road = all[way - 1];
  const isWhole = order.length === road.length && road.every((_, i) => order.includes(i + 1));
  const ordered = order.map((place) => road[place - 1]);
  if (isWhole) roads.decide(player, all.with(way - 1, ordered));
  return isWhole;
}
