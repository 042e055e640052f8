// The matches of the tournament: three teams against three. They are fought again whenever somebody wants to see them.
import { AttrId } from '../../../src/data/attributes';
import { Combat } from '../../../src/data/Combat';
import type { KingWarGodTeamInfo, KingWarRoleInfo } from '../../../src/net/records';
import { inPlaces, roleAt } from '../../arena/people';
import { fight, isWonBy, type Order, type Team } from '../../fight';
import { Field } from '../../fight/fields';
import { type PackedTeam, packTeam, unpackTeam } from '../../fight/packed';
import { seedOf } from '../../frame/random';
import type { Given, Player } from '../../kit';
import { armiesAt } from '../../people/armies';
import { serverOf } from '../../people/crowd';
import { OWN_SERVER } from '../../people/guilds';
import { cheeredOn, timesCheered } from './cheers';
import { contestants, drawn, isUnbeatable } from './field';
import { nowIn, Phase, Stage, tournament, whenReached } from './stages';

const TEAMS = 3;
/** In ten-thousandths. */
const OVERWHELMING = 400_000;

/** One match of a stage, by its place in the tree. */
export interface Match {
  stage: number;
  pair: number;
}

const kept = tournament.state('tournamentMatches', () => ({
  /** Stage by stage. */
  winners: {} as Record<number, string[]>,
  /** The player's teams, as they fight in each stage. */
  teams: {} as Record<number, PackedTeam[]>,
}));

const ownTeams = (player: Player) => armiesAt(player, player.account, Combat.TOURNAMENT_LINEUP, TEAMS);
function keepTeams(player: Player, stage: number) {
  const { teams } = kept(player);
  teams[stage] ??= ownTeams(player).map((team) => packTeam(player, team));
  return teams[stage].map((team) => unpackTeam(player, team));
}
whenReached((player, { stage, phase }) => {
  if (phase === Phase.BETS && playersIn(player, stage).includes(player.account)) keepTeams(player, stage);
});

/** Line-ups can change until the bets begin. */
function teamsAt(player: Player, uuid: string, stage: number): readonly Team[] {
  if (uuid !== player.account) return armiesAt(player, uuid, Combat.TOURNAMENT_LINEUP, TEAMS);
  const now = nowIn(player);
  return now.stage === stage && now.phase === Phase.LINEUPS ? ownTeams(player) : keepTeams(player, stage);
}

function strengthened(player: Player, uuid: string, team: Team): Team {
  const isGreat = uuid === player.account && isUnbeatable(player);
  const great = isGreat ? [AttrId.ATK_RATE, AttrId.HP_RATE].map((key) => ({ key, value: OVERWHELMING })) : [];
  return { ...team, bonus: [...(team.bonus ?? []), ...cheeredOn(player, uuid), ...great] };
}

/** Who fights in a stage, in the order of the tree. */
export const playersIn = (player: Player, stage: number): readonly string[] =>
  stage <= Stage.FIRST ? drawn(player) : winnersOf(player, stage - 1);

export const rivalsIn = (player: Player, { stage, pair }: Match) =>
  playersIn(player, stage).slice(2 * pair, 2 * pair + 2);

export function ordersOf(player: Player, match: Match): Order[] {
  const [left, right] = rivalsIn(player, match).map((uuid) =>
    teamsAt(player, uuid, match.stage).map((team) => strengthened(player, uuid, team)),
  );
  const { passed } = tournament(player);
  return left.map((attackers, team) => ({
    attackers,
    defenders: right[team],
    seed: seedOf([passed, match.stage, match.pair, team].join()).at,
    type: Combat.TOURNAMENT_44,
    mapId: Field.TOWN,
  }));
}

/** Whoever has won, match by match. They are known to others only when the fights are over. */
export function winnersOf(player: Player, stage: number): readonly string[] {
  const { winners } = kept(player);
  winners[stage] ??= settle(player, stage);
  return winners[stage];
}
function settle(player: Player, stage: number) {
  const players = playersIn(player, stage);
  return Array.from({ length: players.length / 2 }, (_, pair) => {
    const isWon = isWonBy(ordersOf(player, { stage, pair }).map(fight));
    return players[2 * pair + (isWon ? 0 : 1)];
  });
}

/** 1 for the first, 2 for the second. */
export const winnerOf = (player: Player, match: Match) =>
  1 + rivalsIn(player, match).indexOf(winnersOf(player, match.stage)[match.pair]);

/** Everybody, when all is over: whoever came further stands higher, and else whoever was better on the ladder. */
export function placed(player: Player): readonly string[] {
  const stages = Array.from({ length: Stage.OVER - Stage.FIRST }, (_, i) => Stage.FIRST + i);
  const wins = (uuid: string) => stages.filter((stage) => winnersOf(player, stage).includes(uuid)).length;
  return contestants(player).toSorted((a, b) => wins(b) - wins(a));
}

export const roleOf = (player: Player, uuid: string): Given<KingWarRoleInfo> => ({
  svrName: uuid === player.account ? OWN_SERVER : serverOf(uuid),
  roleBase: roleAt(player, uuid),
});

/** Both sides of a match with their teams. */
export const sidesOf = (player: Player, match: Match): Given<KingWarGodTeamInfo>[] =>
  rivalsIn(player, match).map((uuid) => ({
    roleBase: roleOf(player, uuid),
    zhuWeiCnt: timesCheered(player, uuid),
    teamList: teamsAt(player, uuid, match.stage).map(({ heros }) => ({ heroList: inPlaces(heros).defence })),
  }));
