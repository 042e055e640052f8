// How far the player's server has come in taking the land, this week.
import { HOUR } from '../../src/base/durations';
import { BuildType } from '../../src/features/worldwar/buildings/kinds';
import { neighboursOf, towns } from '../../src/features/worldwar/land/towns';
import { BuildState } from '../../src/features/worldwar/map/states';
import { quoted } from '../../src/net/quoted';
import type { WorldWarMapBuildInfo } from '../../src/net/records';
import { roleAt } from '../arena/people';
import { filled } from '../items/template';
import { type Given, meanwhile, type Player } from '../kit';
import { crowdOf } from '../people/crowd';
import { type City, cities, cityIds } from './cities';
import { war } from './week';

/** Where others have been before the player came, as a share of what is needed. */
const before: Readonly<Record<number, number>> = { 1: 1, 2: 0.9, 3: 0.94, 4: 1 };
/** The first siege of each week. */
const START = 1;
/** Where the player's army has won already. */
const KNOWN = 3;

const kept = war.state('worldWarLand', () => ({
  /** By the ids of cities. */
  done: Object.fromEntries(
    cityIds.map((id) => [id, Math.round(cities[id].most * (before[id] ?? (cities[id].ring > 1 ? 0.3 : 0)))]),
  ) as Record<number, number>,
  beaten: [KNOWN],
  claimed: [START],
}));

/** What all others together add in an hour: cities hold out for 500 and more. */
const HOURLY = 60;
const others = meanwhile('worldWar', {
  every: HOUR,
  season: war,
  happens(player) {
    const front = player.oneOf(frontsOf(player));
    if (front) advance(player, front, HOURLY, player.oneOf(crowdOf(0)));
  },
});
/** Others fight whether the player looks or not. */
function land(player: Player) {
  others(player);
  return kept(player);
}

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

/** Where armies can win something for all. */
export const frontsOf = (player: Player) =>
  cityIds.filter((id) => canFight(player, id) && cities[id].most && cities[id].type !== BuildType.QA);

const LONGEST = 30;
const log = war.state('worldWarLog', () => ({
  lines: [
    { txt: '零陵开城归顺', buildID: 4 },
    { txt: '桂阳是我军的根据地', buildID: 1 },
    { txt: '新的一周，群雄再起，剑指皇城！', buildID: 0 },
  ],
}));
export const logOf = (player: Player) => log(player).lines;

/** Somebody has won there, the player or anybody else. */
export function advance(player: Player, id: number, by: number, uuid = player.account) {
  if (!cities[id].most || hasFallen(player, id)) return;
  land(player).done[id] = Math.min(cities[id].most, doneAt(player, id) + by);
  if (!hasFallen(player, id)) return;
  const { lines } = log(player);
  lines.unshift({
    txt: filled('{1}攻下了{2}', quoted(roleAt(player, uuid).name ?? ''), cities[id].name),
    buildID: id,
  });
  lines.length = Math.min(lines.length, LONGEST);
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
