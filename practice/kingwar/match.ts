// A match of the ladder: an equal is found, the teams fight, and the client shows one fight after another.
import { Combat } from '../../src/data/Combat';
import { inPlaces, roleAt } from '../arena/people';
import { fight, isWonBy, type Team } from '../fight';
import { keptFights } from '../fight/archive';
import { Field } from '../fight/fields';
import { battles, beginBattle } from '../fight/kinds';
import { isChosen } from '../fight/lineups';
import { leaveMatch, playMatch, playNext } from '../fight/play';
import { powerIn } from '../fight/rivals';
import { PEAK_COIN } from '../items/money';
import { filled } from '../items/template';
import { answer, give, type Player, state, switches } from '../kit';
import { armiesAt } from '../people/armies';
import { crowdOf } from '../people/crowd';
import { fought, ladder, ladderSeason, placeOf, standingOf } from './ladder';
import { earnOrder } from './order';
import { teamsIn } from './ranks';
import { strength } from './strength';

const TEAMS = 3;
const NEAR = 5;
const NO_LINEUP = 1;

const meeting = switches('kingwar', {
  opponent: {
    about: 'Whom everybody meets on the ladder',
    value: 'equal',
    choices: ['equal', 'weakest', 'strongest'],
  },
});

/** Whom the player is about to fight. */
const found = state('kingwarFound', () => ({ uuid: '' }));

function sideOf(player: Player, uuid: string) {
  const { icon, name, score } = placeOf(player, uuid);
  return { roleBase: roleAt(player, uuid), lvIcon: icon, lvName: name, score };
}

/** Somebody who stands where the player does. */
function rivalOf(player: Player) {
  const others = crowdOf(2);
  if (meeting.opponent === 'weakest') return others.at(-1)!;
  if (meeting.opponent === 'strongest') return others[0];
  return ladder.offer(player, NEAR, NEAR, 1)[0].uuid;
}

answer({
  CG_KINGBATTLE_MATCH(player) {
    if (ladderSeason(player).phase === 'rest') player.refuse('活动未开始');
    else if (!isChosen(player, Combat.LADDER_LINEUP)) player.send.GC_KINGBATTLE_MATCH_ERR({ code: NO_LINEUP });
    else if (!strength(player).count) player.refuse('体力不足');
    else {
      const uuid = rivalOf(player);
      found(player).uuid = uuid;
      player.send.GC_KINGBATTLE_MATCH({ role: sideOf(player, player.account), target: sideOf(player, uuid) });
    }
  },
  CG_KINGBATTLE_MATCH_OK(player) {
    const { uuid } = found(player);
    found(player).uuid = '';
    if (uuid) beginBattle(player, Combat.LADDER, uuid);
    else player.refuse('没有找到对手');
  },
  CG_KINGBATTLE_LOGS(player) {
    player.send.GC_KINGBATTLE_LOGS({
      logs: ladder.stateOf(player).records.map(({ id, uuid, isWon, change, time }) => ({
        time,
        roleBase: roleAt(player, uuid),
        isWin: Number(isWon),
        videoUuid: String(id),
        jifenChange: change,
        teamCnt: keptFights(player, id).length,
      })),
    });
  },
  CG_KINGBATTLE_LOG_QUERY(player, videoUuid) {
    leaveMatch(player);
    const orders = keptFights(player, Number(videoUuid));
    if (!orders.length) {
      player.refuse('录像已不存在');
      return;
    }
    const [{ attackers, defenders }] = orders;
    player.send.GC_KINGBATTLE_LOG_QUERY({
      role: attackers.role,
      target: defenders.role,
      teams: orders.map((order) => inPlaces(order.attackers.heros)),
      targetTeams: orders.map((order) => inPlaces(order.defenders.heros)),
      results: orders.map((order) => ({ result: Number(fight(order).isWon) })),
    });
  },
});

const teamsOf = (player: Player) => teamsIn(standingOf(player).rank);

/** Each team shows its own power. */
const byItself = (team: Team): Team => ({
  ...team,
  role: { ...team.role, zhandouli: powerIn(team) },
});

const EARNED = { won: { coins: 60, points: 40 }, lost: { coins: 30, points: 25 } };

battles({
  [Combat.LADDER_LINEUP]: {
    teams: TEAMS,
    fighting: teamsOf,
    about: (player) => ({
      ...{ isAttack: 0, isQuick: -1, combatName: '巅峰阵容' },
      combatDesc: filled('当前段位有{1}支队伍出战', teamsOf(player)),
    }),
  },
  [Combat.LADDER]: {
    field: Field.WINTER_HILLS,
    attackers: (player) =>
      armiesAt(player, player.account, Combat.LADDER_LINEUP, TEAMS).slice(0, teamsOf(player)).map(byItself),
    opponent: (player, uuid, team) => armiesAt(player, uuid, Combat.LADDER, TEAMS).map(byItself)[team],
    begins(player) {
      const canFight = strength(player).count > 0;
      if (canFight) strength.spend(player);
      else player.refuse('体力不足');
      return canFight;
    },
    matched(player, { fights }, uuid) {
      const isWon = isWonBy(fights);
      const before = standingOf(player);
      const { own, other, change, otherChange } = fought(player, uuid, fights);
      const after = standingOf(player);
      const { coins, points } = isWon ? EARNED.won : EARNED.lost;
      give(player, { [PEAK_COIN]: coins * fights.length });
      earnOrder(player, points);
      const isDecided = before.bouts.length > 0 && !after.bouts.length;
      const param = [
        Number(isWon),
        own,
        other,
        change,
        otherChange,
        ...(isDecided ? [Number(after.rank > before.rank)] : []),
      ].join('|');
      const [{ id }] = ladder.stateOf(player).records;
      const name = String(id);
      playMatch(
        player,
        fights.map(({ order }) => order),
        { param },
        name,
      );
      player.send.GC_KINGBATTLE_AFTER_FIGHT_TEAM({ videoUuid: name, fightCnt: fights.length });
      playNext(player, 1);
    },
  },
});
