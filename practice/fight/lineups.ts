import type { CombatPosInfo } from '../../src/net/records';
import type { Player } from '../frame/Player';
import { state } from '../frame/state';
import type { Given } from '../frame/wire';
import { briefOf, heroAt, heroBag } from '../heroes';
import { baseOf } from '../role';
import type { Team } from '.';
import { watching } from './play';

const PLACES = 6;

/** Hero indexes by place, 0 for nobody; for each kind of battle with a line-up of its own. */
const lineups = state('lineups', () => ({}) as Record<number, number[][]>);

/** Others fight in the main line-up. */
const teamsOf = (player: Player, type: number) => lineups(player)[type] ?? [heroBag(player).lineup];

const membersOf = (player: Player, indexes: readonly number[]) =>
  indexes.flatMap((index, i) => {
    const hero = heroAt(player, index);
    return hero ? [{ ...briefOf(player, hero), index: i + 1 }] : [];
  });

const BEAST = 90_001;

/** Who fights for a player in a kind of battle. `team` counts from 0 where there are several. */
export const teamOf = (player: Player, type: number, team = 0): Team => ({
  heros: membersOf(player, teamsOf(player, type)[team] ?? []),
  role: baseOf(player),
  beast: BEAST,
});

export function lineupOf(player: Player, type: number): Given<CombatPosInfo> {
  const teams = teamsOf(player, type);
  const power = teams.flatMap((team) => membersOf(player, team)).reduce((sum, { zhandouli = 0 }) => sum + zhandouli, 0);
  return {
    list: teams.map((team) => ({
      netList: team.flatMap((bagIndex, i) => (heroAt(player, bagIndex) ? [{ pos: i + 1, bagIndex }] : [])),
    })),
    moshouBody: BEAST,
    zhandouli: power,
    isQuick: Number(watching(player).quick.includes(type)),
  };
}

/** As clients send it: "3|0|7|0|0|0", with "," between teams. False when that is no line-up of this player. */
export function setLineup(player: Player, type: number, text: string) {
  const teams = text.split(',').map((team) => (team ? team.split('|').map(Number) : []));
  const placed = teams.flat().filter((index) => index !== 0);
  const isFine =
    teams.every((team) => team.length <= PLACES) &&
    new Set(placed).size === placed.length &&
    placed.every((index) => heroAt(player, index));
  if (isFine) lineups(player)[type] = teams.filter((team, i) => team.length || !i);
  return isFine;
}
