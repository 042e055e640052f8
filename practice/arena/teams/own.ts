// The player's team, and what he hears of it and of others.
import { HALF_HOUR } from '../../../src/base/durations';
import { Combat } from '../../../src/data/Combat';
import { System } from '../../../src/data/System';
import type { JjcCrossMemberDefenceInfo, JjcCrossTeamInfo } from '../../../src/net/records';
import type { Team as Army } from '../../fight';
import { teamOf } from '../../fight/lineups';
import { type Given, type Player, regrowing, state, switches } from '../../kit';
import { dotAt } from '../../notices';
import { serverOf } from '../../people/crowd';
import { armyAt, writtenTo } from '../../people/neighbours';
import { inPlaces, roleAt } from '../people';
import { champions, FIRST_FREE, firstTeams, seekers, type Team } from './world';

const settings = switches('arena.teams', {
  attempt: { about: 'Seconds until a team may attack once more, or 0 for half an hour', value: 0 },
});
export const attempts = regrowing('arenaTeamAttempts', { most: 5, each: () => settings.attempt || HALF_HOUR });

export const comrades = state('arenaTeams', () => ({
  /** The player has been there: others know of him. */
  isKnown: false,
  own: undefined as Team | undefined,
  /** Teams that look for members. */
  forming: firstTeams(),
  founded: FIRST_FREE,
  /** Who wants to join the player, and the teams that want him. */
  applicants: [] as string[],
  invitations: [] as number[],
  /** Whom he has asked, and the teams that he would like to join. */
  invited: [] as string[],
  applied: [] as number[],
}));

export const leads = (player: Player) => comrades(player).own?.leader === player.account;

export function teamAt(player: Player, id: number): Team | undefined {
  const { own, forming } = comrades(player);
  return [own, ...forming, ...champions].find((team) => team?.id === id);
}

/** Players who belong to nobody yet, nor have been asked. */
export function freeOnes(player: Player) {
  const { own, forming, applicants, invited } = comrades(player);
  const taken = new Set([own, ...forming].flatMap((team) => team?.members ?? []).concat(applicants, invited));
  return seekers.filter((uuid) => !taken.has(uuid));
}

/** With whom a member fights: everybody chooses his own heroes. */
export const armyOf = (player: Player, uuid: string): Army =>
  uuid === player.account ? teamOf(player, Combat.TEAM_ARENA_LINEUP) : armyAt(player, uuid)!;

const isMaster = (team: Team, uuid: string) => Number(uuid === team.leader);
export const membersOf = (player: Player, team: Team) =>
  team.members.map((uuid) => ({ roleBase: roleAt(player, uuid), isMaster: isMaster(team, uuid) }));
export const defendersOf = (player: Player, team: Team): Given<JjcCrossMemberDefenceInfo>[] =>
  team.members.map((uuid) => ({
    roleBase: roleAt(player, uuid),
    isMaster: isMaster(team, uuid),
    defence: inPlaces(armyOf(player, uuid).heros).defence,
  }));

export const powerOf = (player: Player, { members }: Team) =>
  members.reduce((sum, uuid) => sum + (roleAt(player, uuid).zhandouli ?? 0), 0);

export const infoOf = (player: Player, team: Team) =>
  ({
    identityMax: team.id,
    zhandouli: powerOf(player, team),
    teamName: writtenTo(player, team.name),
    joinZdl: team.needed,
    svrName: serverOf(team.leader),
    member: membersOf(player, team),
  }) satisfies Given<JjcCrossTeamInfo>;

/** Without members the player has no team. */
export function tellTeam(player: Player) {
  const { own } = comrades(player);
  player.send.GC_JJC_CROSS_TEAM_QUERY(
    own && {
      teamId: own.id,
      zhandouli: powerOf(player, own),
      name: writtenTo(player, own.name),
      members: membersOf(player, own),
      leftCnt: attempts(player).count,
    },
  );
}

// Who waits for the player's answer

export function tellApplicants(player: Player) {
  const players = comrades(player).applicants.map((uuid) => ({ roleBase: roleAt(player, uuid) }));
  player.send.GC_JJC_CROSS_QUEST_APPLY_LIST({ players });
}

export function tellInvitations(player: Player) {
  const teams = comrades(player).invitations.flatMap((id) => teamAt(player, id) ?? []);
  player.send.GC_JJC_CROSS_QUEST_INIV_LIST({ teams: teams.map((team) => infoOf(player, team)) });
}

dotAt(System.TEAM_ARENA, (player) => {
  const { applicants, invitations } = comrades(player);
  return leads(player) ? applicants.length > 0 : invitations.length > 0;
});
