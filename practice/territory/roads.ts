// The three roads to the treasure, and the members of the player's guild who stand on them.
import { guildOf } from '../guild/guild';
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
const kept = relic.state('territoryRoads', (player) => ({ guild: guildOf(player).uuid, roads: begin(player) }));
function begin(player: Player) {
  const others = guildOf(player).members.filter(({ uuid }) => uuid !== player.account);
  return spreadOut(
    others.map(({ uuid }) => uuid),
    OTHERS,
  );
}

/** Whoever has left the guild stands there no more. */
export function roadsOf(player: Player): string[][] {
  const mine = kept(player);
  const { uuid, members } = guildOf(player);
  if (mine.guild !== uuid) Object.assign(mine, { guild: uuid, roads: begin(player) });
  const isHere = (one: string) => members.some((member) => member.uuid === one);
  mine.roads = mine.roads.map((road) => road.filter(isHere));
  return mine.roads;
}

/** Where the player's own team stands; 0 is nowhere. */
export const ownWay = (player: Player) => 1 + roadsOf(player).findIndex((road) => road.includes(player.account));

/** The player's team goes to the end of a road. False when there is no room for it. */
export function takeWay(player: Player, way: number) {
  const roads = roadsOf(player);
  const road = roads[way - 1];
  if (road.includes(player.account)) return true;
  if (road.length >= MOST) return false;
  kept(player).roads = roads.map((one, i) => [
    ...one.filter((uuid) => uuid !== player.account),
    ...(i === way - 1 ? [player.account] : []),
  ]);
  return true;
}

/** `order` names all teams of the road by their places before, from 1 on. False when it does not. */
export function orderWay(player: Player, way: number, order: readonly number[]) {
  const roads = roadsOf(player);
  const road = roads[way - 1];
  const isWhole = order.length === road.length && road.every((_, i) => order.includes(i + 1));
  if (isWhole) roads[way - 1] = order.map((place) => road[place - 1]);
  return isWhole;
}
