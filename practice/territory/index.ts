// The war of two guilds for the treasures of their relics: prepared while those are explored, and fought in the evening.

import { Combat } from '../../src/data/Combat';
import { Help } from '../../src/data/Help';
import { Panel } from '../../src/data/Panel';
import { fight } from '../fight';
import { battles } from '../fight/kinds';
import { play } from '../fight/play';
import { answerMembers, guildOf, mayLead, playersIn } from '../guild/guild';
import { Invitation, invite } from '../guild/invitations';
import { answer, helps, type Player, state } from '../kit';
import { listOf } from '../role';
import { orderWay, takeWay, WAYS } from './roads';
import { chestAt } from './spoils';
import { sendAllWays, sendLive, sendRecords, sendSituation, sendWar, sendWay } from './tell';
import { roadNow, Stage, stageOf } from './war';

const Result = { WELCOME: 1, REFUSED: 2, TOO_LATE: 3 } as const;
const OWN = 1;

/** Replays don't say on which road the fight was: it is the one whose fights were told last. */
const told = state('territoryTold', () => ({ way: 1 }));

const isWay = (way: number) => WAYS.some((one) => one === way);

/** Roads and orders are chosen before the fight. */
function canPrepare(player: Player) {
  const isEarly = stageOf(player).stage === Stage.PREPARATION;
  if (!isEarly) player.refuse('该活动进行中或者已结束时无法进行该操作');
  return isEarly;
}

/** Whoever else looks at the roads sees them as they are now. */
function tellRoads(player: Player) {
  for (const one of playersIn(player)) {
    sendWar(one);
    for (const way of WAYS) sendWay(one, way);
  }
}

answerMembers({
  CG_UNION_TERR_WAR_QUERY: sendWar,
  CG_UNION_TERR_WAR_ONLINE_MSG: sendLive,
  CG_UNION_TERR_WAR_ALL_WAY_QUERY: sendAllWays,
  CG_UNION_TERR_WAY_QUERY(player, way) {
    if (isWay(way)) sendWay(player, way);
  },
  CG_UNION_TERR_CHANGE_WAY(player, way) {
    if (!isWay(way) || !canPrepare(player)) return;
    if (takeWay(player, way)) tellRoads(player);
    else player.refuse('这条路的队伍已满');
  },
  CG_UNION_TERR_CHANGE_ORDER(player, way, order) {
    if (isWay(way) && mayLead(player) && canPrepare(player) && orderWay(player, way, order)) tellRoads(player);
  },
  CG_UNION_TERR_WAR_LOGBUCH_QUERY(player, way) {
    if (isWay(way)) sendSituation(player, way);
  },
  CG_UNION_TERR_WAR_RECORD_QUERY(player, way) {
    if (!isWay(way)) return;
    if (stageOf(player).stage < Stage.FIGHTING) {
      player.refuse('此路无战斗');
      return;
    }
    told(player).way = way;
    sendRecords(player, way);
  },
  CG_UNION_TERR_REWARD_QUERY(player, side, way) {
    if (isWay(way)) player.send.GC_UNION_TERR_REWARD_QUERY({ items: listOf(chestAt(player, side === OWN, way)) });
  },
  CG_UNION_TERR_WAR_INVITE(player) {
    if (mayLead(player)) invite(player, Invitation.TERRITORY_WAR, '宝藏争夺需要你！快来布阵！');
  },
});

answer({
  CG_UNION_TERR_WAR_GET_INVITE(player) {
    const tell = (result: number, message = '') => player.send.GC_UNION_TERR_WAR_GET_INVITE({ result, message });
    if (!guildOf(player).uuid) tell(Result.REFUSED, '尚未加入公会');
    else if (stageOf(player).stage === Stage.OVER) tell(Result.TOO_LATE, '活动已结束');
    else tell(Result.WELCOME);
  },
});

/** The client counts the fights from 1, and asks for one more. */
export function playDuel(player: Player, number: number) {
  const isMet = stageOf(player).stage >= Stage.FIGHTING;
  const duel = isMet ? roadNow(player, told(player).way).done[number - 2] : undefined;
  if (duel) play(player, fight(duel.order), { isVideo: 1, panelIDs: [Panel.TERRITORY_WAR] });
  else player.refuse('录像已不存在');
}

battles({
  [Combat.TERRITORY_WAR]: { about: () => ({ isAttack: 0, isQuick: -1, combatName: '宝藏争夺' }) },
});

helps({
  [Help.TERRITORY_WAR]: [
    '宝藏争夺',
    '秘境探索期间布阵：选好自己的队伍，再选择上、中、下三路中的一路。',
    '探索结束后匹配对手，每条路上的队伍依次交锋，胜者带伤继续迎战。',
    '对方一路无人可战时，那一路的宝箱就归我方公会；失守的一路，宝箱会被夺走。',
    '会长和官员可以调整每条路上的出战顺序。',
  ],
});
