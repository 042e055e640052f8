// The tournament of the king war: how far it has come, its tree, and the fights of each match.

import { Combat } from '../../../src/data/Combat';
import { Help } from '../../../src/data/Help';
import { fight } from '../../fight';
import { battles } from '../../fight/kinds';
import { play } from '../../fight/play';
import { answer, helps, type Player, seconds } from '../../kit';
import { hasFame, places } from './fame';
import { contestants } from './field';
import { type Match, ordersOf, playersIn, rivalsIn, roleOf, sidesOf, winnerOf, winnersOf } from './matches';
import {
  isDecided,
  isFought,
  nowIn,
  Stage,
  stageNames,
  timeUntil,
  timeUntilNext,
  toldNow,
  whenReached,
} from './stages';

/**
 * The `actState` sent from the cheers to the final; otherwise the door sends 0.
 */
const RUNS = 1;
/**
 * The last group number: 1 to 16 split the 128 starters into eights, 17 and 18 hold the sixteen
 * who are left, and this one the last four.
 */
const FINALS = 19;

/**
 * Indexed by stage, so it needs ten entries in the order of `stageNames`: 1 + 1 + 7 + 1.
 */
const about = [
  '常规赛的前128名将在这里一决高下',
  '为本服的选手助威，让他们更加强大',
  ...Array.from({ length: 7 }, () => '三队对三队，胜者晋级'),
  '本届巅峰赛已经结束',
];

/** The stages of each group, and which of those who fight in the first one belong to it. */
function groupAt(group: number) {
  // `from` and `count` are places among the players of the group's first stage. Group 3 starts at
  // 8 * 2 = 16 and takes places 16 to 23; group 18 takes 8 to 15 of the sixteen in stage 5.
  if (group === FINALS) return { stages: [7, 8], from: 0, count: 4 };
  return group > 16
    ? { stages: [5, 6], from: 8 * (group - 17), count: 8 }
    : { stages: [2, 3, 4], from: 8 * (group - 1), count: 8 };
}

/** Who has come how far in a group, as far as everybody knows, and where its matches stand in their stages. */
function treeOf(player: Player, group: number) {
  const { stages, from, count } = groupAt(group);
  // A stage that has not come must not be asked for its players: `playersIn` would settle the
  // fights before it and keep their winners too early.
  const isReached = stages[0] <= nowIn(player).stage;
  const uuids = isReached ? playersIn(player, stages[0]).slice(from, from + count) : [];
  const pairIndexes: number[] = [];
  for (const [i, stage] of stages.entries()) {
    const pairs = count / 2 ** (i + 1);
    // A winner stands in the next stage at the number of his pair, so places halve with each
    // stage. For group 3 the pairs are 8 to 11, then 4 and 5, then 2.
    const first = from / 2 ** (i + 1);
    pairIndexes.push(...Array.from({ length: pairs }, (_, pair) => first + pair));
    if (isDecided(player, stage)) uuids.push(...winnersOf(player, stage).slice(first, first + pairs));
  }
  return { roles: uuids.map((uuid) => roleOf(player, uuid)), pairIndexes };
}

/** Where the player fights, or has fought last; nothing if he has not. */
function lastMatchOf(player: Player, now: number): Match | undefined {
  // Goes backwards, so the first hit is his latest match. Before `Stage.FIRST` the loop does not
  // run at all.
  for (let stage = now; stage >= Stage.FIRST; stage--) {
    const place = playersIn(player, stage).indexOf(player.account);
    // Neighbours fight each other: places 4 and 5 are both in pair 2.
    if (place >= 0) return { stage, pair: Math.floor(place / 2) };
  }
  return undefined;
}

/** Nobody may see a fight before it is fought. */
function isToBeSeen(player: Player, { stage, pair }: Match) {
  // Stage and pair come from the client. The range and `isFought` are checked before `rivalsIn`,
  // which would otherwise settle a stage ahead of its time; a pair past the end of the tree has
  // fewer than two rivals.
  const isThere = stage >= Stage.FIRST && stage <= Stage.FINAL && isFought(player, stage);
  const isSeen = isThere && rivalsIn(player, { stage, pair }).length === 2;
  if (!isSeen) player.refuse('比赛尚未开始');
  return isSeen;
}

function sendDoor(player: Player) {
  const { stage } = nowIn(player);
  const isOn = stage >= Stage.CHEERS && stage < Stage.OVER;
  // Behind `Stage.OVER` the timetable ends, so the wait there also includes the quiet days before
  // the next cheers.
  const stateLeftTS = stage === Stage.OVER ? timeUntilNext(player) : timeUntil(player, stage + 1);
  // What has not begun tells of the time when it will.
  const [begins, ends] = stage ? [timeUntil(player, stage), stateLeftTS] : [stateLeftTS, timeUntil(player, Stage.OVER)];
  // `begins` is negative for a stage that is under way. With 10 minutes of the bets left it is 10
  // - (15 + 30) = -35 minutes, which puts `stateStartTS` in the past.
  player.send.GC_KINGWAR_GOD_DOOR_QUERY({
    season: {
      actState: isOn ? RUNS : 0,
      actLeftTime: isOn ? timeUntil(player, Stage.OVER) : timeUntilNext(player),
      state: stage,
      stateName: stageNames[stage],
      stateDesc: about[stage],
      stateStartTS: seconds() + begins,
      stateEndTS: seconds() + ends,
      stateLeftTS,
    },
    hasMingren: Number(hasFame(player)),
  });
}
// Whoever looks at it sees it go on.
whenReached(sendDoor);

answer({
  CG_KINGWAR_GOD_DOOR_QUERY: sendDoor,
  CG_KINGWAR_GOD_MYMATCH_QUERY(player) {
    const { state, phase: round, leftTime } = toldNow(player);
    // When all is over, the final is still to be seen.
    const stage = Math.min(state, Stage.FINAL);
    const match = lastMatchOf(player, stage);
    // During the cheers there is no match to go by, only the list of contestants. Later, whoever
    // has lost keeps an older match, whose stage differs from this one: he still gets its pair,
    // but no teams.
    const isIn = stage === Stage.CHEERS ? contestants(player).includes(player.account) : match?.stage === stage;
    player.send.GC_KINGWAR_GOD_MYMATCH_QUERY({
      ...{ state, leftTime, round, in32: Number(isIn) },
      ...(match && { pairsIndex: match.pair, pairsState: match.stage }),
      ...(match && isIn && { teams: sidesOf(player, match) }),
      end32Win: match && isIn && isDecided(player, stage) ? winnerOf(player, match) : 0,
    });
  },
  CG_KINGWAR_GOD_MATCH_SCHEDULE_QUERY(player, groupId) {
    if (groupId < 1 || groupId > FINALS) return;
    player.send.GC_KINGWAR_GOD_MATCH_SCHEDULE_QUERY({ groupId, ...treeOf(player, groupId), ...toldNow(player) });
  },
  CG_KINGWAR_GOD_COMBATVIDEO_QUERY(player, state, pairIndex) {
    const match = { stage: state, pair: pairIndex };
    if (!isToBeSeen(player, match)) return;
    // The fights can be watched from `Phase.FIGHTS` on, but `win` stays 0 until the results are
    // out.
    player.send.GC_KINGWAR_GOD_COMBATVIDEO_QUERY({
      ...{ state, pairIndex },
      roles: rivalsIn(player, match).map((uuid) => roleOf(player, uuid)),
      win: isDecided(player, state) ? winnerOf(player, match) : 0,
    });
  },
  CG_KINGWAR_GOD_COMBATVIDEO(player, state, pairIndex, team) {
    const match = { stage: state, pair: pairIndex };
    if (!isToBeSeen(player, match)) return;
    // Clients count teams from 1. A number outside 1 to 3 finds no order and is refused below.
    const order = ordersOf(player, match)[team - 1];
    if (order) play(player, fight(order), { isVideo: 1 });
    else player.refuse('录像已不存在');
  },
  CG_KINGWAR_SAICHENG_QUERY: (player) =>
    player.send.GC_KINGWAR_SAICHENG_QUERY({
      days: stageNames.flatMap((desc, day) => (day ? { day, startTS: seconds() + timeUntil(player, day), desc } : [])),
      nowDay: nowIn(player).stage,
    }),
  CG_KINGWAR_GOD_RANK_REWARD: (player) =>
    player.send.GC_KINGWAR_GOD_RANK_REWARD({
      rewards: places.tiers.map(({ items: rewards, ...tier }) => ({ ...tier, rewards })),
    }),
});

// The three teams must agree with `TEAMS` in the matches, where each team meets the one with the
// same number on the other side.
battles({
  [Combat.TOURNAMENT_LINEUP]: {
    teams: 3,
    about: () => ({
      isAttack: 0,
      isQuick: -1,
      combatName: '巅峰赛阵容',
      combatDesc: '准备阶段保存的阵容将参加本轮比赛',
    }),
  },
});

helps({
  [Help.TOURNAMENT]: [
    '巅峰赛',
    '常规赛结束时的前128名自动参赛，败者淘汰，直至决出王者。',
    '每一轮分为准备、竞猜、战斗、展示四个阶段。准备阶段可以调整阵容。',
    '双方各派三支队伍，胜两场者晋级。',
  ],
  [Help.TOURNAMENT_BETS]: [
    '竞猜',
    '竞猜阶段可以为看好的一方下注，每轮一次。',
    '猜中后按下注时的赔率获得竞猜币，猜错则失去押注。',
  ],
  [Help.TOURNAMENT_NEXT_BETS]: ['竞猜', '当前没有可以竞猜的比赛，请留意赛程。'],
});
