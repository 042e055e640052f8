// The contest of the teams: its season, how all stand, and member against member.
import { DAY } from '../../../src/base/durations';
import { ArenaKind } from '../../../src/data/ArenaKind';
import { BillboardType } from '../../../src/data/billboard';
import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { ItemConst } from '../../../src/data/ItemConst';
import { Panel } from '../../../src/data/Panel';
import { type Fight, fight } from '../../fight';
import { Field } from '../../fight/fields';
import { battles } from '../../fight/kinds';
import { isSkipped } from '../../fight/play';
import { type Goods, give, helps, type Player, seasons, state } from '../../kit';
import { prizes } from '../../mail/prizes';
import { serverOf } from '../../people/crowd';
import { writtenTo } from '../../people/neighbours';
import { boards } from '../../rankings';
import type { Place as Ranked } from '../../rankings/places';
import { listOf } from '../../role';
import { standings } from '../standings';
import { armyOf, attempts, comrades, infoOf, leads, membersOf, tellTeam } from './own';
import { champions, type Team } from './world';

const SHOWN = 20;
const { ITEM_JJC_TICKET_ID: TICKET, ITEM_ZUANSHI, ITEM_GOLD } = ItemConst;

export const rewards = prizes([1, 2, 3, 10, 20, champions.length + 1], (share) => ({
  [ITEM_ZUANSHI]: 250 * share,
  [TICKET]: 5 * share,
  [ITEM_GOLD]: 80_000 * share,
}));

interface Place {
  team: Team;
  rank: number;
  jifen: number;
}

/** Who stood where when the last season ended. */
const before = state('arenaTeamsBefore', () => ({
  places: champions.slice(3, 3 + SHOWN).map((team, i): Place => ({ team, rank: i + 1, jifen: 2400 - 15 * i })),
}));

function endSeason(player: Player) {
  before(player).places = placesOf(player);
  const text = '赛季已经结束，您的队伍最终排名第{1}，这是您的奖励。';
  rewards.send(player, contest.rankOf(player), '组队竞技赛季奖励', text);
}

/** A day of rest lies between two seasons. The teams stay together, but each has to be handed in anew. */
export const teamSeason = seasons('arena.teams', {
  about: 'the season of the team arena',
  phases: [
    { phase: 'fights', lasts: 6 * DAY, ends: endSeason, begins: sendRanking },
    { phase: 'rest', lasts: DAY, begins: sendRanking },
  ],
});

/** The player's team stands there under his own name, the others under their numbers. */
export const contest = standings('arenaTeamsContest', {
  season: teamSeason,
  others: champions.map(({ id }) => String(id)),
  back: [Panel.ARENA, Panel.TEAM_ARENA, Panel.TEAM_ARENA_FIGHTS],
  raid: (player, id) => clash(player, rivalAt(id)!.members, ownMembers(player)),
});

/** Only those that were handed in can be fought. */
const rivalAt = (id: string) => champions.find((team) => String(team.id) === id);
const ownMembers = (player: Player) => comrades(player).own?.members ?? [];

/** The first against the first, the second against the second ... */
const clash = (player: Player, attackers: readonly string[], defenders: readonly string[]): Fight[] =>
  attackers.map((uuid, i) =>
    fight({
      attackers: armyOf(player, uuid),
      defenders: armyOf(player, defenders[i]),
      seed: player.seed(),
      type: Combat.TEAM_ARENA,
      mapId: Field.ENEMY_CAMP,
    }),
  );

/** A team that somebody else leads attacks without the player. */
export function attackOthers(player: Player) {
  const [{ uuid: id }] = contest.offer(player, 6, 6, 1);
  attempts.spend(player);
  contest.fought(player, id, clash(player, ownMembers(player), rivalAt(id)!.members));
}

const teamIn = (player: Player, uuid: string) => (uuid === player.account ? comrades(player).own : rivalAt(uuid));
/** A line of the ranking as its team is now. */
const placeOf = (player: Player, { uuid, rank, value: jifen }: Ranked): Place => ({
  team: teamIn(player, uuid)!,
  rank,
  jifen,
});
const placesOf = (player: Player) =>
  contest
    .board(player)
    .places.slice(0, SHOWN)
    .map((place) => placeOf(player, place));

const linesOf = (player: Player, places: readonly Place[]) =>
  places.map(({ team, rank, jifen }) => ({ ...infoOf(player, team), rank, jifen }));

/** The ranking says nothing of the player's team but how it stands. */
export function sendRanking(player: Player) {
  const { phase, left } = teamSeason(player);
  const { own } = comrades(player);
  const { rank, value } = contest.board(player).own;
  tellTeam(player);
  player.send.GC_JJC_CROSS_QUERY_TEAM({
    kind: ArenaKind.TEAM,
    leftTime: phase === 'rest' ? 0 : left,
    teams: linesOf(player, placesOf(player)),
    jifen: rank && value,
    rank,
    zhandouli: own && infoOf(player, own).zhandouli,
  });
}

export const sendLastSeason = (player: Player) =>
  player.send.GC_JJC_CROSS_QUERY_TEAM({
    kind: ArenaKind.TEAM,
    isLastSeason: 1,
    teams: linesOf(player, before(player).places),
  });

/** Some near the player's team, the strongest first. */
const OFFERED = 4;
export function sendOpponents(player: Player) {
  const { count: leftCnt, next: leftTime } = attempts(player);
  player.send.GC_JJC_CROSS_TEAM_TARGET_FIND({
    kind: ArenaKind.TEAM,
    teams: linesOf(
      player,
      contest.offer(player, 8, 4, OFFERED).map((line) => placeOf(player, line)),
    ),
    leftCnt,
    leftTime,
    isQuick: Number(isSkipped(player, Combat.TEAM_ARENA)),
  });
}

boards({
  [BillboardType.ROLE_JJC_ZUDUI]: {
    of: contest.board,
    members: (player, uuid) => teamIn(player, uuid)?.members ?? [player.account],
    more(player, { uuid }) {
      const team = teamIn(player, uuid);
      return team ? { name: writtenTo(player, team.name), svrName: serverOf(team.leader) } : {};
    },
  },
});

/** Why the player can't attack now; nothing if he can. */
function obstacle(player: Player) {
  if (!leads(player)) return '只有队长可以发起挑战';
  if (!contest.stateOf(player).isRanked) return '队伍尚未提交';
  if (teamSeason(player).phase === 'rest') return '活动未开始';
  return attempts(player).count ? '' : '挑战次数不足';
}

/** The first one is the player's, whichever box is opened. */
const boxes: readonly Goods[] = [{ [TICKET]: 2 }, { [ITEM_ZUANSHI]: 80 }, { [ITEM_GOLD]: 20_000 }];

battles({
  [Combat.TEAM_ARENA_LINEUP]: {
    about: () => ({ isAttack: 0, isQuick: -1, combatName: '防守阵容' }),
  },
  [Combat.TEAM_ARENA]: {
    field: Field.ENEMY_CAMP,
    attackers: (player) => ownMembers(player).map((uuid) => armyOf(player, uuid)),
    opponent(player, id, member) {
      const uuid = rivalAt(id)?.members[member];
      if (!uuid) player.refuse('没有找到该队伍');
      return uuid ? armyOf(player, uuid) : undefined;
    },
    begins(player) {
      const reason = obstacle(player);
      if (reason) player.refuse(reason);
      else attempts.spend(player);
      return !reason;
    },
    matched(player, { isWon, fights }, id) {
      const { own } = comrades(player);
      const target = rivalAt(id);
      if (!own || !target) return;
      const { own: jifen, other: targetJifen, change, otherChange } = contest.fought(player, id, fights);
      if (isWon) give(player, boxes[0]);
      player.send.GC_JJC_CROSS_AFTER_FIGHT_TEAM({
        result: Number(isWon),
        teamName: infoOf(player, own).teamName,
        targetTeamName: infoOf(player, target).teamName,
        jifen,
        jifenChange: change,
        targetJifen,
        targetJifenChange: otherChange,
        members: membersOf(player, own),
        targetMembers: membersOf(player, target),
        items: isWon ? boxes.flatMap(listOf) : [],
        // Who skips fights sees the result of the whole match.
        fightCnt: isSkipped(player, Combat.TEAM_ARENA) ? 0 : fights.length,
      });
    },
  },
});

helps({
  [Help.TEAM_ARENA]: [
    '组队竞技',
    '三位玩家组成一队，可以来自不同的服务器。',
    '每位成员带着自己的防守阵容出战，三场中胜两场者胜。',
    '队长提交队伍后参加排名，并由他发起挑战。挑战次数会慢慢恢复。',
    '赛季结束时按排名发放奖励，新赛季需要重新提交队伍。',
  ],
});
