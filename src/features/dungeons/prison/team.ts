import type { DataHero } from '../../../gamekit/cells/GridData';
import { isNamesake, isSame, placed, type Team } from '../../../gamekit/fights/teams';

export const nobody: Team = Array(5).fill(undefined);

/** Whoever is touched leaves the team or takes its first free place; or else there is a reason why not. */
export function touched(team: Team, hero: DataHero): { place: number; team: Team } | { refusal: string } {
  const own = team.findIndex((other) => isSame(hero, other));
  if (own >= 0) return { place: own, team: placed(team, own, undefined) };
  if (team.some((other) => isNamesake(hero, other))) return { refusal: '同一队伍中不能上阵两个同名武将' };
  const free = team.indexOf(undefined);
  return free < 0 ? { refusal: '出战队伍已满' } : { place: free, team: placed(team, free, hero) };
}
