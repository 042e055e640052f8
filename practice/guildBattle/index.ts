// The battle of the guilds: their officers sign up, choose teams and look for rivals, and everybody can watch.

import { Combat } from '../../src/data/Combat';
import { Help } from '../../src/data/Help';
import { ItemConst } from '../../src/data/ItemConst';
import type { UnionWarDuelInfo, UnionWarReplayTeamInfo, UnionWarUnionInfo } from '../../src/net/records';
import { inPlaces } from '../arena/people';
import { fight, type Order, type Team } from '../fight';
import { keptFights, playKept } from '../fight/archive';
import { battles } from '../fight/kinds';
import { isChosen } from '../fight/lineups';
import { powerIn } from '../fight/rivals';
import { guildDot } from '../guild/dots';
import { answerMembers, guildOf, mayLead, ownPost, Post, playersIn } from '../guild/guild';
import { Invitation, invite } from '../guild/invitations';
import { after, type Given, helps, inPieces, type Player } from '../kit';
import { prizes } from '../mail/prizes';
import { guildNames } from '../people/guilds';
import { type Place, told } from '../rankings/places';
import { playDuel } from '../territory';
import { bannerAt, finalRank, matchesOf, matchKept, pairsOf } from './final';
import { boardOf, entryOf, fightRival, findRival, MOST_STAMINA, signUp, stamina, standingOf } from './league';
import { battle, keeperOf, Phase } from './season';
import {
  allTeams,
  choose,
  chosenOf,
  guildAt,
  isHiddenAt,
  LEAST,
  MOST,
  MOST_HIDDEN,
  OWN,
  teamAt,
  teamsOf,
} from './teams';

const { ITEM_ZUANSHI, ITEM_UNION_COIN, ITEM_GOLD } = ItemConst;
/** What a fight takes that nobody watches. */
const FIGHT = 1600;
/** Duels in one message. */
const PIECE = 5;
/** Of details that nobody has asked for. */
const JUST_FOUGHT = 0;

const rewards = prizes([1, 2, 3, 10, 20, 50, 100, 200, 500, 1000, 3000, 9999], (share) => ({
  [ITEM_ZUANSHI]: 60 * share,
  [ITEM_UNION_COIN]: 80 * share,
  [ITEM_GOLD]: 20_000 * share,
}));
battle.ends((player) => {
  if (guildOf(player).uuid)
    rewards.send(player, finalRank(player), '公会战赛季奖励', '公会战赛季已经结束，您的公会排名第{1}，这是您的奖励。');
}, Phase.LAST);

const phaseOf = (player: Player) => battle(player).phase ?? Phase.OVER;
const isEarly = (player: Player) => phaseOf(player) <= Phase.LEAGUE;

function isInLeague(player: Player) {
  const isOn = phaseOf(player) === Phase.LEAGUE && entryOf(player).isAsked;
  if (!isOn) player.refuse('联赛尚未开始');
  return isOn;
}

function sendCouncil(player: Player) {
  const { isAsked } = entryOf(player);
  const chosen = chosenOf(player);
  const members = allTeams(player).map((uuid) => teamAt(player, uuid));
  player.send.GC_UNION_WAR_QUERY({
    leftTime: battle(player).left,
    score: isAsked ? standingOf(player).jifen : 0,
    rank: isAsked ? boardOf(player).own.rank : 0,
    isApplied: Number(isAsked),
    members: members.map((team) => ({
      roleBase: team.role,
      team: inPlaces(team.heros).defence,
      zhanli: powerIn(team),
    })),
    teamCnt: MOST,
    fightTeamCnt: chosen.length,
    zhandouli: members.slice(0, chosen.length).reduce((sum, team) => sum + powerIn(team), 0),
    fightFlag: Number(isAsked),
  });
}

const unionAt = (player: Player, place: number): Given<UnionWarUnionInfo> => {
  const { name, server, flag } = guildAt(player, place);
  const rank = boardOf(player).places.find(({ guild }) => guild === place)?.rank ?? 0;
  return { name, server, bannerId: flag, rank, rankArea: String(rank) };
};
const lineUp = (teams: readonly Team[], isHidden: (i: number) => boolean) =>
  teams.map((team, i) => ({
    heroInfo: inPlaces(team.heros).defence,
    hide: Number(isHidden(i)),
    zhandouli: powerIn(team),
  }));
const rivalTeams = (player: Player, place: number) =>
  lineUp(teamsOf(player, place, chosenOf(player).length), isHiddenAt);

function sendLeague(player: Player) {
  const { rival } = entryOf(player);
  const chosen = chosenOf(player);
  player.send.GC_UNION_WAR_NORMOL_QUERY({
    tili: stamina(keeperOf(player)).count,
    maxTili: MOST_STAMINA,
    union: unionAt(player, OWN),
    teams: lineUp(teamsOf(player, OWN), (i) => chosen[i].isHidden),
    ...(rival ? { rivalUnion: unionAt(player, rival), rivalTeams: rivalTeams(player, rival) } : {}),
  });
}

/** Until the league begins, and before the final, there is only something to wait for. */
function sendRest(player: Player) {
  const pairs = phaseOf(player) === Phase.REST ? pairsOf(player, Phase.FINAL) : [];
  player.send.GC_UNION_WAR_REST_QUERY({
    pairs: pairs.map(([left, right]) => ({ leftMsg: bannerAt(player, left), rightMsg: bannerAt(player, right) })),
    leftTime: battle(player).left,
  });
}

const sideOf = (team: Team, isWon: boolean): Given<UnionWarReplayTeamInfo> => ({
  roleBase: team.role,
  heroList: inPlaces(team.heros).defence,
  result: Number(isWon),
});
const duelOf = (order: Order): Given<UnionWarDuelInfo> => {
  const { isWon } = fight(order);
  return { ourTeam: sideOf(order.attackers, isWon), enemyTeam: sideOf(order.defenders, !isWon) };
};

/** A fight of the league is told with the player's guild first, whoever has attacked. */
function sendFight(player: Player, id: number, origin: number) {
  const orders = keptFights(player, id, keeperOf(player));
  const match = matchKept(player, id);
  const record = standingOf(player).records.find((one) => one.id === id);
  if (!orders.length || (!match && !record)) {
    player.refuse('录像已不存在');
    return;
  }
  const rival = Number(record?.uuid);
  const attacker = orders[0].attackers.role?.uuid;
  const isDefended = !!record && !guildOf(player).members.some(({ uuid }) => uuid === attacker);
  const fought = orders.map(duelOf);
  const duels = isDefended
    ? fought.map(({ ourTeam, enemyTeam }) => ({ ourTeam: enemyTeam, enemyTeam: ourTeam }))
    : fought;
  const winCnt = duels.filter(({ ourTeam }) => ourTeam?.result).length;
  const [left, right] = match?.pair ?? [OWN, rival];
  player.send.GC_UNION_WAR_REPLAY_DETAIL_QUERY({
    origin,
    vestId: String(id),
    ourUnion: bannerAt(player, left),
    enemyUnion: bannerAt(player, right),
    winCnt,
    loseCnt: duels.length - winCnt,
    result: Number(match ? match.winner === left : record?.isWon),
  });
  inPieces(duels, (piece, _, isEnd) => player.send.GC_UNION_WAR_REPLAY_DETAIL_FENBAO({ isEnd, duels: piece }), PIECE);
}

function sendRanking(player: Player) {
  const lineOf = ({ guild, value, rank }: Place & { guild: number }) => {
    const { name, server, flag } = guildAt(player, guild);
    return { unionName: name, srvName: server, bannerID: flag, score: rank && value, rank };
  };
  player.send.GC_UNION_WAR_RANK_QUERY(told(boardOf(player), guildNames.length, lineOf));
}

function saveTeams(player: Player, uuids: readonly string[], hides: readonly number[]) {
  const known = allTeams(player);
  const isFine =
    uuids.length >= LEAST &&
    uuids.length <= MOST &&
    new Set(uuids).size === uuids.length &&
    uuids.every((uuid) => known.includes(uuid)) &&
    hides.filter(Boolean).length <= MOST_HIDDEN;
  if (!isFine) player.refuse('阵容不正确');
  else if (phaseOf(player) > Phase.REST) player.refuse('决赛期间不能更换阵容');
  else
    choose(
      player,
      uuids.map((uuid, i) => ({ uuid, isHidden: !!hides[i] })),
    );
}

answerMembers({
  CG_UNION_WAR_QUERY: sendCouncil,
  CG_UNION_WAR_APPLIED(player) {
    if (!mayLead(player)) return;
    if (!isEarly(player)) player.refuse('报名已经结束');
    else if (chosenOf(player).length < LEAST) player.refuse('请至少出战5个队伍');
    else {
      signUp(player);
      for (const one of playersIn(player)) one.send.GC_UNION_WAR_APPLIED({ isApplied: 1, fightFlag: 1 });
    }
  },
  CG_UNION_WAR_HALL_QUERY(player) {
    const { phase = Phase.OVER, left } = battle(player);
    if (!entryOf(player).isAsked) player.refuse('没有报名');
    else if (phase === Phase.LEAGUE) sendLeague(player);
    else if (phase <= Phase.REST) sendRest(player);
    else player.send.GC_UNION_WAR_FINAL_MATCH({ stage: phase, leftTime: phase > Phase.LAST ? 0 : left });
  },

  CG_UNION_WAR_SET_TEAM: (player) =>
    player.send.GC_UNION_WAR_SET_TEAM({
      members: chosenOf(player).map(({ uuid, isHidden }) => ({ uuid, hide: Number(isHidden) })),
    }),
  CG_UNION_WAR_SELECT_TEAM(player, uuids, hides) {
    if (mayLead(player)) saveTeams(player, uuids.split('|'), hides);
  },

  CG_UNION_WAR_RIVAL(player) {
    if (!mayLead(player) || !isInLeague(player)) return;
    const rival = findRival(player);
    player.send.GC_UNION_WAR_RIVAL({ union: unionAt(player, rival), teams: rivalTeams(player, rival) });
  },
  CG_UNION_WAR_BATTLE(player) {
    if (!mayLead(player) || !isInLeague(player)) return;
    if (!entryOf(player).rival) player.refuse('请先匹配对手');
    else if (!stamina(keeperOf(player)).count) player.refuse('公会战体力不足');
    else {
      const record = fightRival(player);
      player.send.GC_FIGHT_START_FLAG();
      after(FIGHT, () => {
        if (record) sendFight(player, record.id, JUST_FOUGHT);
        player.send.GC_FIGHT_FINISH_FLAG();
      });
    }
  },

  CG_UNION_WAR_REPLAY_QUERY: (player) =>
    player.send.GC_UNION_WAR_REPLAY_QUERY({
      records: standingOf(player).records.map(({ id, uuid, isWon, change }) => {
        const { name, server, flag } = guildAt(player, Number(uuid));
        return { vestId: String(id), bannerID: flag, serName: server, name, result: Number(isWon), score: change };
      }),
    }),
  CG_UNION_WAR_REPLAY_DETAIL_QUERY: (player, vestId, _guild, origin) => sendFight(player, Number(vestId), origin),
  CG_UNION_WAR_REPLAY_PLAY(player, vestId, number) {
    // Without a name it is a duel of the war for the treasure.
    if (!vestId) playDuel(player, number);
    else if (!playKept(player, Number(vestId), number, keeperOf(player))) player.refuse('录像已不存在');
  },
  CG_UNION_WAR_FINAL_RECORD_QUERY: (player, stage) =>
    player.send.GC_UNION_WAR_FINAL_RECORD_QUERY({ stage, matches: matchesOf(player, stage) }),

  CG_UNION_WAR_RANK_QUERY: sendRanking,
  CG_UNION_WAR_REWARD_QUERY(player) {
    const isOver = phaseOf(player) === Phase.OVER;
    const leagueRank = entryOf(player).isAsked ? boardOf(player).own.rank : 0;
    // By then the letter has come.
    const rank = isOver ? finalRank(player) : leagueRank;
    player.send.GC_UNION_WAR_REWARD_QUERY({
      bestRank: rank ? String(rank) : '未上榜',
      leftTime: battle.untilEndOf(player, Phase.LAST),
      rewards: rewards.tiers.map(({ items }) => ({ item: items })),
    });
  },

  CG_UNION_WAR_INVITE(player) {
    if (mayLead(player)) invite(player, Invitation.BATTLE, '公会战即将开始，快来布阵！');
  },
  CG_UNION_WAR_GET_INVITE: (player) => player.send.GC_UNION_WAR_GET_INVITE({ post: ownPost(player) }),
});

battles({
  [Combat.GUILD_BATTLE]: { about: () => ({ isAttack: 0, isQuick: -1, combatName: '公会战' }) },
});

/** Somebody has still to say with whom he fights, or that his guild does. */
guildDot('unionWarDot', (player) => {
  const canSignUp = ownPost(player) <= Post.OFFICER && !entryOf(player).isAsked;
  return !!guildOf(player).uuid && isEarly(player) && (canSignUp || !isChosen(player, Combat.GUILD_BATTLE));
});

helps({
  [Help.GUILD_BATTLE]: [
    '公会战',
    '每位成员先设置自己的队伍，会长和官员再选出5至15支队伍出战，并可隐藏其中3支。',
    '报名后进入联赛：匹配对手公会，队伍一一对阵，存活队伍多的一方获胜并获得积分。',
    '出战的队伍越多，胜利时获得的积分越多。',
    '联赛结束后，积分最高的16个公会进入决赛，四轮淘汰决出冠军。',
    '赛季结束后，根据排名以邮件发放奖励。',
  ],
});
