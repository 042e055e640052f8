// What the members of a guild hear of its war for the treasure.
import type { UnionTerrTeamInfo, UnionTerrWarSituationInfo, UnionTerrWarUnionInfo } from '../../src/net/records';
import { inPlaces } from '../arena/people';
import type { Team } from '../fight';
import { powerIn } from '../fight/rivals';
import { guildsAtWar, type OtherGuild } from '../guild/guild';
import { type Given, inPieces, type Player } from '../kit';
import { MOST, ownWay, roadsOf, WAYS } from './roads';
import { rivalOf, roadNow, Stage, stageOf, teamAt } from './war';

const UNKNOWN = WAYS.map(() => -1);
/** Fights in one message. */
const PAGE = 5;
const IS_OVER = -1;

const powerOf = (teams: readonly Team[]) => teams.reduce((sum, team) => sum + powerIn(team), 0);

const lineUp = (teams: readonly Team[]): Given<UnionTerrTeamInfo>[] =>
  teams.map((team, i) => ({
    index: i + 1,
    roleBase: team.role,
    heroInfo: inPlaces(team.heros).defence,
    zhanli: powerIn(team),
  }));
/** While they still prepare. */
const teamsOn = (player: Player, way: number) => roadsOf(player)[way - 1].map((uuid) => teamAt(player, uuid));

const nameOf = ({ name, server, flag }: OtherGuild) => ({ name, svrName: server, bannerID: flag });

/** Both guilds; nobody knows the other one before they meet. */
function sides(player: Player): Record<'ourUnion' | 'enemyUnion', Given<UnionTerrWarUnionInfo>> {
  const own = nameOf(guildsAtWar(player)[0]);
  if (stageOf(player).stage < Stage.FIGHTING) {
    const counts = roadsOf(player).map(({ length }) => length);
    const zdl = powerOf(WAYS.flatMap((way) => teamsOn(player, way)));
    return {
      ourUnion: { ...own, teamCnt: counts, teamAllCnt: counts, result: UNKNOWN, zdl },
      enemyUnion: { teamCnt: UNKNOWN, teamAllCnt: UNKNOWN, result: UNKNOWN },
    };
  }
  const roads = WAYS.map((way) => roadNow(player, way));
  const sideOf = (side: 'ours' | 'theirs') => ({
    teamCnt: roads.map(({ left }) => left[side]),
    teamAllCnt: roads.map((road) => road[side].length),
    result: roads.map(({ result }) => result),
    zdl: powerOf(roads.flatMap((road) => road[side])),
  });
  return { ourUnion: { ...own, ...sideOf('ours') }, enemyUnion: { ...nameOf(rivalOf(player)), ...sideOf('theirs') } };
}

export function sendWar(player: Player) {
  const { stage, left } = stageOf(player);
  const isNext = stage === Stage.PREPARATION;
  player.send.GC_UNION_TERR_WAR_QUERY({
    ourTeamStatus: ownWay(player),
    startTime: stage === Stage.OVER ? IS_OVER : isNext ? left : 0,
    endTime: stage === Stage.FIGHTING ? left : 0,
    maxTeamCnt: WAYS.length * MOST,
    nowTeamCnt: roadsOf(player).flat().length,
    matchTime: stage === Stage.MATCHING ? left : 0,
    ...sides(player),
  });
}

export function sendWay(player: Player, way: number) {
  const teams = teamsOn(player, way);
  player.send.GC_UNION_TERR_WAY_QUERY({ way, teams: lineUp(teams), zhandouli: powerOf(teams) });
}

export const sendAllWays = (player: Player) =>
  player.send.GC_UNION_TERR_WAR_ALL_WAY_QUERY({
    ways: WAYS.map((way) => ({ terrTeamList: lineUp(teamsOn(player, way)) })),
  });

const bodyOf = (team: Team) => Number(team.role?.body) || team.heros[0]?.id;

/** Who fights where at this moment. */
export function sendLive(player: Player) {
  if (stageOf(player).stage < Stage.FIGHTING) return;
  const roads = WAYS.map((way) => roadNow(player, way));
  player.send.GC_UNION_TERR_WAR_ONLINE_MSG({
    lives: roads.map(({ duel, rest }) =>
      duel
        ? {
            fightBody: { ourBody: bodyOf(duel.order.attackers), enemyBody: bodyOf(duel.order.defenders) },
            result: duel.isWon ? 1 : 2,
            honor: Number(duel.isGreat),
            leftTime: rest,
          }
        : {},
    ),
    troops: roads.map(({ ours, theirs, left }) => ({
      ourMaxCnt: ours.length,
      ourNowCnt: left.ours,
      enemyMaxCnt: theirs.length,
      enemyNowCnt: left.theirs,
    })),
    results: roads.map(({ result }) => result),
  });
}

export function sendSituation(player: Player, way: number) {
  const { ourUnion, enemyUnion } = sides(player);
  const lined = (union: Given<UnionTerrWarUnionInfo>, teams: readonly Team[]): Given<UnionTerrWarSituationInfo> => {
    const { zdl: _zdl, teamAllCnt: _all, result: _result, ...rest } = union;
    return { ...rest, teamList: lineUp(teams), nowIndex: teams.length - (union.teamCnt?.[way - 1] ?? 0) };
  };
  const isMet = stageOf(player).stage >= Stage.FIGHTING;
  const { ours, theirs } = isMet ? roadNow(player, way) : { ours: teamsOn(player, way), theirs: [] };
  player.send.GC_UNION_TERR_WAR_LOGBUCH_QUERY({
    way,
    ourUnion: lined(ourUnion, ours),
    enemyUnion: lined(enemyUnion, theirs),
  });
}

/** The newest page comes first, and in each page the oldest fight. */
export function sendRecords(player: Player, way: number) {
  const { done, duel, result } = roadNow(player, way);
  const fights = done.map(({ order: { attackers, defenders }, isWon }, i) => ({
    ourTeam: { roleBase: attackers.role, heroList: inPlaces(attackers.heros).defence, result: Number(isWon) },
    enemyTeam: { roleBase: defenders.role, heroList: inPlaces(defenders.heros).defence, result: Number(!isWon) },
    index: i + 1,
  }));
  const now = duel && {
    ourMem: duel.order.attackers.role,
    enemyMem: duel.order.defenders.role,
    ourTeam: inPlaces(duel.order.attackers.heros).defence,
    enemyTeam: inPlaces(duel.order.defenders.heros).defence,
  };
  const both = sides(player);
  inPieces(
    fights.toReversed(),
    (page, isFirst, isEnd) =>
      player.send.GC_UNION_TERR_WAR_RECORD_QUERY({
        ...{ way, result, ...both, duel: now, isFirst, isEnd },
        records: page.toReversed(),
      }),
    PAGE,
  );
}
