import type { CombatPosTeamInfo } from '../../net/records';
import type { DataHero } from '../cells/GridData';

// Who fights, as plain data: teams with six places each, where nothing else is said.

export const PLACES = 6;
export type Team = readonly (DataHero | undefined)[];

export const emptyTeam: Team = Array(PLACES).fill(undefined);
export const isEmpty = (team: Team) => team.every((hero) => !hero);

/** Lent heroes have numbers of their own, which may be those of others. */
export const isSame = (hero: DataHero, other: DataHero | undefined) =>
  hero.id === other?.id && hero.index === other.index && hero.helphero === other.helphero;

/** Two copies of one person, however far each has grown. */
export const isNamesake = (hero: DataHero, other: DataHero | undefined) => hero.fatherID === other?.fatherID;

/** A team as the server has it. Who is not among the heroes that can be chosen leaves an empty place. */
export function storedTeam({ netList }: CombatPosTeamInfo, heroes: readonly DataHero[]): Team {
  const team = [...emptyTeam];
  for (const { pos, bagIndex, helpIndex } of netList) {
    const isMeant = ({ helphero, index }: DataHero) => index > 0 && index === (helphero ? helpIndex : bagIndex);
    if (pos >= 1 && pos <= PLACES) team[pos - 1] = heroes.find(isMeant);
  }
  return team;
}

const written = (team: Team, isHelper: boolean) =>
  team.map((hero) => (hero?.helphero === isHelper ? hero.index : 0)).join('|');

/** As it travels to the server: the places of the player's own heroes in their bag ... */
export const getBagIdx = (team: Team) => written(team, false);
/** ... and the numbers of those who help. */
export const getHelpIdx = (team: Team) => written(team, true);

export const swapped = (team: Team, from: number, to: number): Team =>
  team.map((hero, i) => (i === from ? team[to] : i === to ? team[from] : hero));

export const placed = (team: Team, place: number, hero: DataHero | undefined): Team =>
  team.map((other, i) => (i === place ? hero : other));

export const powerOf = (team: Team) => team.reduce((sum, hero) => sum + (hero?.zhandouli ?? 0), 0);
export const campsOf = (team: Team) => team.map((hero) => hero?.camp ?? -1);

/** The strongest who can stand together: nobody twice, nobody whom another team has, all of one camp if that is asked. */
export function strongest(heroes: readonly DataHero[], others: readonly Team[], camp = -1): Team {
  const chosen: DataHero[] = [];
  const isFree = (hero: DataHero) =>
    hero.camp !== 0 &&
    (camp <= 0 || hero.camp === camp) &&
    !(hero.hpMax > 0 && hero.hp <= 0) &&
    ![...chosen, ...others.flat()].some((other) => isNamesake(hero, other));
  for (const hero of heroes.toSorted((a, b) => b.zhandouli - a.zhandouli)) {
    if (chosen.length < PLACES && isFree(hero)) chosen.push(hero);
  }
  return emptyTeam.map((_, i) => chosen[i]);
}
