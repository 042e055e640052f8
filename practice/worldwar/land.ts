// How far the player's server has come in taking the land, this week.
import { BuildType } from '../../src/features/worldwar/buildings/kinds';
import { neighboursOf, towns } from '../../src/features/worldwar/land/towns';
import { BuildState } from '../../src/features/worldwar/map/states';
import type { WorldWarMapBuildInfo } from '../../src/net/records';
import type { Given, Player } from '../kit';
import { type City, cities, cityIds } from './cities';
import { war } from './week';

/** Where others have been before the player came, as a share of what is needed. */
const before: Readonly<Record<number, number>> = { 1: 1, 2: 0.9, 3: 0.94, 4: 1 };
/** The first siege of each week. */
const START = 1;
/** Where the player's army has won already. */
const KNOWN = 3;

const land = war.state('worldWarLand', () => ({
  /** By the ids of cities. */
  done: Object.fromEntries(
    cityIds.map((id) => [id, Math.round(cities[id].most * (before[id] ?? (cities[id].ring > 1 ? 0.3 : 0)))]),
  ) as Record<number, number>,
  beaten: [KNOWN],
  claimed: [START],
}));

export const doneAt = (player: Player, id: number) => land(player).done[id] ?? 0;
export const hasFallen = (player: Player, id: number) => cities[id].most > 0 && doneAt(player, id) >= cities[id].most;
export const fallen = (player: Player) => cityIds.filter((id) => hasFallen(player, id));
export const isClaimed = (player: Player, id: number) => land(player).claimed.includes(id);

/** Which places of the treasury the player has drawn. */
export const drawn = war.state('worldWarTreasury', () => ({ slots: [] as number[] }));
const DRAWS = 3;
export const drawsLeft = (player: Player) => DRAWS - drawn(player).slots.length;

/** Bandits can be met at any time; everything else lies behind a city that has fallen. */
const isReached = (player: Player, id: number) =>
  cities[id].type === BuildType.SHUAGUAI || neighboursOf(id).some((other) => hasFallen(player, other));

export function stateAt(player: Player, id: number): number {
  const { type } = cities[id];
  if (hasFallen(player, id)) return isClaimed(player, id) ? BuildState.CLAIMED : BuildState.REWARD;
  if (!isReached(player, id)) return BuildState.SHUT;
  if (type === BuildType.BAOKU && drawsLeft(player) > 0) return BuildState.REWARD;
  if (type === BuildType.SHOP || type === BuildType.BAOKU) return BuildState.IDLE;
  return land(player).beaten.includes(id) ? BuildState.BEATEN : BuildState.OPEN;
}
export const canFight = (player: Player, id: number) =>
  !!cities[id] && ([BuildState.OPEN, BuildState.BEATEN] as number[]).includes(stateAt(player, id));

/** Somebody has won there. True when that has taken the city. */
export function advance(player: Player, id: number, by: number) {
  if (!cities[id].most || hasFallen(player, id)) return false;
  land(player).done[id] = Math.min(cities[id].most, doneAt(player, id) + by);
  return hasFallen(player, id);
}
/** The player's own army knows the way. */
export function remember(player: Player, id: number) {
  const { beaten } = land(player);
  if (!beaten.includes(id)) beaten.push(id);
}
export const claimed = (player: Player, id: number) => land(player).claimed.push(id);

export const mapOf = (player: Player, id: number): Given<WorldWarMapBuildInfo> => {
  const { name, source }: City = cities[id];
  const { x, y } = towns[id];
  return { id, x, y, source, name, state: stateAt(player, id) };
};
