// The arena of the teams: three players of any servers look for each other, and fight together.
import { ArenaKind } from '../../../src/data/ArenaKind';
import { fight } from '../../fight';
import { keptFights } from '../../fight/archive';
import { guildAt } from '../../guild/guild';
import { answer, type Player, seconds } from '../../kit';
import { isName } from '../../people/names';
import { writtenTo } from '../../people/neighbours';
import { answerFor } from '../kinds';
import { inPlaces, roleAt } from '../people';
import { contest, rewards, sendLastSeason, sendOpponents, sendRanking } from './contest';
import { change, found, handIn, isRanked, isWhole, join, leave, welcome, without } from './membership';
import {
  armyOf,
  comrades,
  defendersOf,
  freeOnes,
  infoOf,
  leads,
  membersOf,
  teamAt,
  tellApplicants,
  tellInvitations,
} from './own';
import { champions, type Team } from './world';

/** What a player does about his team, or about somebody in it. */
const Deed = { EXPEL: 1, HAND_OVER: 2, DISSOLVE: 3, LEAVE: 4, HAND_IN: 5, REFUSE_ALL: 9 } as const;
const APPLICATION = 1;
const PAGE = 5;
const CANDIDATES = 12;

const shownTeam = (player: Player, team: Team) => {
  const { places, own } = contest.board(player);
  const isOwn = team === comrades(player).own;
  const place = isOwn ? own : places.find(({ uuid }) => uuid === String(team.id));
  return { ...infoOf(player, team), rank: place?.rank, jifen: place?.rank && place.value };
};

answerFor(ArenaKind.TEAM, {
  CG_JJC_CROSS_QUERY(player, isLastSeason) {
    comrades(player).isKnown = true;
    if (isLastSeason) sendLastSeason(player);
    else sendRanking(player);
  },
  CG_JJC_CROSS_REWARD_QUERY: (player) =>
    player.send.GC_JJC_CROSS_DAY_REWARD_QUERY({ rank: contest.rankOf(player), rewards: rewards.tiers }),
  CG_JJC_CROSS_TARGET_FIND: sendOpponents,
  CG_JJC_CROSS_TARGET_DETAIL(player, uuid) {
    const { name, identity, zhandouli } = roleAt(player, uuid);
    player.send.GC_JJC_CROSS_TARGET_DETAIL({
      ...{ kind: ArenaKind.TEAM, uuid, name, identity, zhandouli },
      unionName: guildAt(player, uuid)?.name,
      teams: [inPlaces(armyOf(player, uuid).heros)],
    });
  },
  CG_JJC_CROSS_RECORD_QUERY: (player) =>
    player.send.GC_JJC_CROSS_RECORD_QUERY_TEAM({
      records: contest.stateOf(player).records.flatMap(({ id, uuid, isWon, change: jifenChange, time }) => {
        const team = champions.find((one) => String(one.id) === uuid);
        if (!team) return [];
        return {
          identityMax: id,
          name: writtenTo(player, team.name),
          member: membersOf(player, team),
          result: isWon ? 1 : 2,
          jifenChange,
          teamIdent: team.id,
          time: seconds() - time,
        };
      }),
    }),
  CG_JJC_CROSS_RECORD_QUERY_LIST(player, recordId) {
    const orders = keptFights(player, recordId);
    if (!orders.length) player.refuse('录像已不存在');
    else
      player.send.GC_JJC_CROSS_RECORD_QUERY_LIST_TEAM({
        members: orders.map(({ attackers }) => ({ roleBase: attackers.role })),
        targetMembers: orders.map(({ defenders }) => ({ roleBase: defenders.role })),
        teams: orders.map(({ attackers }) => inPlaces(attackers.heros)),
        targetTeams: orders.map(({ defenders }) => inPlaces(defenders.heros)),
        results: orders.map((order) => ({ result: Number(fight(order).isWon) })),
      });
  },
});

/** What only the leader may do, and only before the team was handed in. */
const canManage = (player: Player) => {
  if (!leads(player)) player.refuse('只有队长可以这样做');
  else if (isRanked(player)) player.refuse('队伍已提交，不可更改');
  else return true;
  return false;
};

function accept(player: Player, uuid: string) {
  const mine = comrades(player);
  if (!mine.applicants.includes(uuid)) player.refuse('该玩家已不在申请列表中');
  else {
    mine.applicants = without(mine.applicants, uuid);
    welcome(player, uuid);
  }
}

function answerInvitation(player: Player, first: string, isAccepted: boolean) {
  const mine = comrades(player);
  const team = mine.forming.find(({ id, members }) => mine.invitations.includes(id) && members[0] === first);
  mine.invitations = mine.invitations.filter((id) => id !== team?.id);
  if (!isAccepted) tellInvitations(player);
  else if (mine.own) player.refuse('您已有队伍');
  else if (!team || isWhole(team)) player.refuse('队伍已满');
  else join(player, team);
}

answer({
  CG_JJC_CROSS_TARGET_DETAIL_TEAM(player) {
    const { own } = comrades(player);
    if (own) player.send.GC_JJC_CROSS_TARGET_DETAIL_TEAM({ members: defendersOf(player, own) });
    else player.refuse('您还没有队伍');
  },
  CG_JJC_CROSS_TARGET_DETAIL_TEAM_INFO(player, teamId) {
    const team = teamAt(player, teamId);
    if (!team) player.refuse('没有找到该队伍');
    else
      player.send.GC_JJC_CROSS_TARGET_DETAIL_TEAM_INFO({
        team: { ...shownTeam(player, team), member: defendersOf(player, team) },
      });
  },

  // Without a team
  CG_JJC_CROSS_TEAM_QUERY_LIST: (player, start) =>
    player.send.GC_JJC_CROSS_TEAM_QUERY_LIST({
      teams: comrades(player)
        .forming.slice(start, start + PAGE)
        .map((team) => infoOf(player, team)),
    }),
  CG_JJC_CROSS_QUEST_INIV_LIST: tellInvitations,
  CG_JJC_CROSS_TEAM_CREATE(player, name, needed) {
    if (comrades(player).own) player.refuse('您已有队伍');
    else if (!isName(name) || name.length > 8) player.refuse('请输入队伍名称');
    else found(player, name, Math.max(1, needed));
  },
  CG_JJC_CROSS_TEAM_APPLY(player, teamId) {
    const mine = comrades(player);
    const team = teamAt(player, teamId);
    if (mine.own) player.refuse('您已有队伍');
    else if (!team) player.refuse('没有找到该队伍');
    else if (isWhole(team)) player.refuse('队伍已满');
    else if ((roleAt(player, player.account).zhandouli ?? 0) < team.needed) player.refuse('您的战力不足');
    else if (mine.applied.includes(teamId)) player.refuse('已经申请过了，请等待队长答复');
    else {
      mine.applied = [...mine.applied, teamId];
      player.send.GC_BROADCAST({ content: '申请已送出，请等待队长答复' });
    }
  },

  // In one
  CG_JJC_CROSS_QUEST_APPLY_LIST: tellApplicants,
  CG_JJC_CROSS_QUEST_MAY_LIST: (player) =>
    player.send.GC_JJC_CROSS_QUEST_MAY_LIST({
      players: freeOnes(player)
        .slice(0, CANDIDATES)
        .map((uuid) => ({ roleBase: roleAt(player, uuid) })),
    }),
  CG_JJC_CROSS_TEAM_INV(player, uuid) {
    const mine = comrades(player);
    if (!mine.own || isWhole(mine.own)) player.refuse('队伍已满');
    else if (!freeOnes(player).includes(uuid)) player.refuse('该玩家已有队伍');
    else {
      mine.invited = [...mine.invited, uuid];
      player.send.GC_BROADCAST({ content: '邀请已送出' });
    }
  },
  CG_JJC_CROSS_TEAM_AGREE(player, uuid, isAgree, kind) {
    const mine = comrades(player);
    if (kind !== APPLICATION) answerInvitation(player, uuid, isAgree === 1);
    else if (!canManage(player)) return;
    else if (isAgree === 1) accept(player, uuid);
    else {
      mine.applicants = without(mine.applicants, uuid);
      tellApplicants(player);
    }
  },
  CG_JJC_CROSS_TEAM_CHANGE(player, ...uuids) {
    const { own } = comrades(player);
    const isSame = own?.members.every((uuid) => uuids.includes(uuid)) && own.members.length === uuids.length;
    if (!leads(player)) player.refuse('只有队长可以这样做');
    else if (isSame) change(player, { members: uuids });
    else player.refuse('队伍成员已变动');
  },
  CG_JJC_CORSS_OPER_TEAM(player, uuid, op) {
    const mine = comrades(player);
    const { own } = mine;
    if (!own) player.refuse('您还没有队伍');
    else if (op === Deed.LEAVE) {
      if (isRanked(player)) player.refuse('队伍已提交，不可更改');
      else leave(player, '您已退出队伍');
    } else if (op === Deed.HAND_OVER) {
      if (leads(player) && own.members.includes(uuid)) change(player, { leader: uuid });
      else player.refuse('只有队长可以这样做');
    } else if (!canManage(player)) return;
    else if (op === Deed.DISSOLVE) leave(player, '队伍已解散', true);
    else if (op === Deed.HAND_IN) {
      if (isWhole(own)) handIn(player);
      else player.refuse('队伍需要三名成员');
    } else if (op === Deed.REFUSE_ALL) {
      mine.applicants = [];
      tellApplicants(player);
    } else if (op === Deed.EXPEL && uuid !== player.account) {
      change(player, { members: without(own.members, uuid) });
    }
  },
});
